using Content.Ui;
using static Content.Ui.Controls;
using static Content.Ui.UiKit;

namespace Content.TownSquare.Screens;

/// <summary>A sheet that hangs in the world and can be pressed there.</summary>
static class Notice
{
    public const float Width = 330, Height = 236;

    /// <param name="metres">The size of one of its units.</param>
    public static SceneObject Build(float metres) => new("Notice")
    {
        Transform = { LocalScale = new(metres) },
        Components = { new Canvas { kind = CanvasKind.World, sizeDelta = new(Width, Height) } },
        Children =
        {
            Piece("Sheet", new UiRect(), new Image { picture = UiStyle.SheetPanel, color = UiStyle.Sheet }).Filling(),
            Column(
                Title("Hello!"),
                Text("Every <color=#ffc933>button, slider and switch</color> of this city can be tried here."),
                TextButton("Try them  [E]", UiStyle.Primary, "Check")).Filling(UiStyle.Large),
        },
    };
}
