using App.Core;

namespace Views.Screens;

/// <summary>The great map with all that it shows, and its names.</summary>
public sealed class MapLegendView : View
{
    public override string Scene => SceneNames.GameScene;

    /// <summary>Both winter feasts have signs, so the legend is as long as it gets.</summary>
    public override DateTime Day => new(2026, 12, 28, 12, 0, 0);

    public override IReadOnlyList<Step> Steps => [Wait(1), Press(Key.M), Wait(1), Picture("map")];
}
