using App.GUI;

namespace Views.Screens;

/// <summary>The head-up display over the city.</summary>
public sealed class HudView : View
{
    public override string Scene => SceneNames.GameScene;

    public override IReadOnlyList<Step> Steps =>
    [
        Wait(1),
        Picture("noon"),
    ];
}
