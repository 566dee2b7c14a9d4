using App.Core;

namespace Views.Screens;

/// <summary>The great map with all that it shows, and its names.</summary>
public sealed class MapLegendView : View
{
    public override string Scene => SceneNames.GameScene;

    public override IReadOnlyList<Step> Steps => [Wait(1), Press(Key.M), Wait(1), Picture("map")];
}
