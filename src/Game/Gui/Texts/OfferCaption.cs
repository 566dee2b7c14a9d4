using App.Minigames.TriggerZones;

namespace App.GUI;

/// <summary>Writes beside the interact button where a door leads, and warns whoever would lose his errand by going there.</summary>
public sealed class OfferCaption : Component
{
    (InteractiveObject Offer, bool EndsErrand) shown;

    protected override void OnLateFrame()
    {
        if ((ServiceLocator.GetPlayerModel().PlayerMonitor.OrNull()?.InteractiveObjectSensor.InteractiveObject).OrNull() is not { } offered)
            return;
        var endsErrand = offered is EnterMiniGameTriggerZone && LostErrand.IsAtStake;
        if (shown == (offered, endsErrand))
            return;
        shown = (offered, endsErrand);
        var name = LocalizationManager.GetLocalizedText(offered.captionID);
        Find<Label>()!.text = endsErrand ? $"{name}\n{LostErrand.Warning()}" : name;
    }
}
