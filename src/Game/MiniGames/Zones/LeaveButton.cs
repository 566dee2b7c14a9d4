namespace App.Minigames.TriggerZones;

/// <summary>Takes the scene's way back, for places without a hero who could walk out.</summary>
public sealed class LeaveButton : Component, IPointerClick
{
    public void OnPointerClick(PointerEvent pointer) => Leave();

    public static void Leave()
    {
        var wayBack = ServiceLocator.Get<MiniGameTriggerZoneManager>(showError: true).OrNull()?.GetPingPongExitZone();
        if (wayBack.Exists())
            wayBack.Enter(ServiceLocator.Get<SceneLoadManager>(showError: true)!);
    }
}
