using Content.Ui;
using static Content.Ui.UiKit;

namespace Content.Yard;

/// <summary>The keys of the yard, in a corner of the picture.</summary>
static class YardHints
{
    public static SceneObject Build() => Screen("Hints", Placement.At(
        Column(
            KeyHint("W A S D", "drive"),
            KeyHint("Space", "brake"),
            KeyHint("Mouse", "look around"),
            KeyHint("F or click", "throw a ball"),
            KeyHint("R", "stack the boxes"),
            KeyHint("Enter", "out to the range on foot, and back")).Sized(320, 180),
        x: 0, y: 0, right: UiStyle.Large, up: UiStyle.Large));
}
