namespace App.GUI.Buttons;

/// <summary>Leads to the menu, through the scene's zone for it if there is one.</summary>
public sealed class MenuSceneButton : AbstractMessageButton
{
    protected override string GetMessageId() => MessageID.InputSignal.MenuSceneClicked;

    protected override void OnPointerClick_Internal()
    {
        var wayOut = ServiceLocator.Get<MiniGameTriggerZoneManager>(showError: true).OrNull()
            ?.GetZone(SceneType.Menu, TeleportSpawnPointType.MenuSpawnPoint, isTo: true);
        if (wayOut.Exists() && ServiceLocator.Get<SceneLoadManager>(showError: true).OrNull() is { } loader)
            wayOut.Enter(loader);
        else
            base.OnPointerClick_Internal();
    }
}
