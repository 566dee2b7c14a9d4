namespace App.GUI;

/// <summary>A lost bout of the tournament can be fought again, for a video.</summary>
public sealed class PrisonFightAdContinueView : AdOfferView
{
    public override PanelType GetViewType() => PanelType.PrisonFightAdContinue;
}
