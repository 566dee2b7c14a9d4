namespace App.GUI.InputHandling;

/// <summary>Shows the interact button while there is something to use, with its picture and, at a door, where it leads.</summary>
public sealed class InteractOffer : Component
{
    public SceneObject button = null!;
    public Image face = null!;
    public Label caption = null!;

    PlayerMonitor? player;
    InteractiveObject? shown;

    protected override void OnCreated() => player = ServiceLocator.Get<PlayerMonitor>();

    protected override void OnLateFrame()
    {
        var offered = player.OrNull()?.InteractiveObjectSensor.InteractiveObject.OrNull();
        button.Active = offered.Exists();
        if (!offered.Exists() || offered == shown)
            return;
        shown = offered;
        face.picture = (offered.icon ?? SettingsManager.GameSettings.Interactions.DefaultIcon)?.Rimmed;
        caption.text = LocalizationManager.GetLocalizedText(offered.captionID);
    }
}
