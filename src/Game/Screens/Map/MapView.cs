/*
 * Identifies the map panel and leaves its behaviour to MapViewController.
 */
namespace App.GUI;

/// <summary>The great map.</summary>
public sealed class MapView : BaseView
{
    public override PanelType GetViewType() => PanelType.Map;

    public override bool IsGameplayView() => false;
}
