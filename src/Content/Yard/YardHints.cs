using Content.Ui;
using static Content.Ui.UiKit;

namespace Content.Yard;

/// <summary>The keys of the yard, in a corner of the picture, and what helps whoever tries the engine. All go with the cart.</summary>
static class YardHints
{
    public static SceneObject Build() => Screen("Hints", Keys(), FrameRate()).With(new takeScreenShot());

    static SceneObject Keys() => Placement.At(
        Column(
            KeyHint("W A S D", "drive"),
            KeyHint("Space", "brake"),
            KeyHint("Mouse", "look around"),
            KeyHint("F or click", "throw a ball"),
            KeyHint("R", "stack the boxes"),
            KeyHint("G", "save a picture"),
            KeyHint("Enter", "out to the range on foot, and back")).Sized(320, 210),
        x: 0, y: 0, right: UiStyle.Large, up: UiStyle.Large);

    static SceneObject FrameRate()
    {
        var words = Floating("", UiStyle.CaptionSize).With(new showFPS());
        words.Find<Label>()!.alignment = new(1, 0.5f);
        return Placement.At(words.Sized(160, 20), x: 1, y: 1, right: -UiStyle.Large, up: -UiStyle.Large);
    }
}
