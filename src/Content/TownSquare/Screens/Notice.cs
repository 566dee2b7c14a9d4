using Content.Ui;
using static Content.Ui.UiKit;

namespace Content.TownSquare.Screens;

/// <summary>A sheet with a few words that hangs in the world.</summary>
static class Notice
{
    public const float Width = 330, Height = 214;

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
                Card(Floating("<color=#ffc933>E</color>  try them", UiStyle.BodySize))).Filling(UiStyle.Large),
        },
    };
}
