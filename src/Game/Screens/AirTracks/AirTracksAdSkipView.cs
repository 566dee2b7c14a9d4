namespace App.GUI;

/// <summary>Offers to whoever falls again and again a way past, for a video.</summary>
public sealed class AirTracksAdSkipView : AdOfferView
{
    public override PanelType GetViewType() => PanelType.AirTracksAdSkipView;
}
