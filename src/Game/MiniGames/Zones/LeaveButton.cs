namespace App.Minigames.TriggerZones;

/// <summary>Takes the scene's way back, for places without a hero who could walk out. Escape presses it.</summary>
public sealed class LeaveButton : Component, IPointerClick
{
    public void OnPointerClick(PointerEvent pointer) => Leave();

    protected override void OnFrame()
    {
        if (Input.Pressed(Key.Escape))
            Leave();
    }

    public static void Leave()
    {
        var wayBack = ServiceLocator.Get<MiniGameTriggerZoneManager>(showError: true).OrNull()?.GetPingPongExitZone();
        if (wayBack.Exists())
            wayBack.Enter(ServiceLocator.Get<SceneLoadManager>(showError: true)!);
    }
}
