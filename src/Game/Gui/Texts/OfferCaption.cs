namespace App.GUI;

/// <summary>Writes beside the interact button where a door leads.</summary>
public sealed class OfferCaption : Component
{
    InteractiveObject? shown;

    protected override void OnLateFrame()
    {
        var offered = ServiceLocator.GetPlayerModel().PlayerMonitor.OrNull()?.InteractiveObjectSensor.InteractiveObject;
        if (!offered.Exists() || offered == shown)
            return;
        shown = offered;
        Find<Label>()!.text = LocalizationManager.GetLocalizedText(offered.captionID);
    }
}
