using Content.Ui;
using static Content.Ui.UiKit;

namespace Content.Yard;

/// <summary>The keys of the yard, in a corner of the picture.</summary>
static class YardHints
{
    public static SceneObject Build() => Screen("Hints", Placement.At(
        Column(
            Hint("W A S D", "drive"),
            Hint("Space", "brake"),
            Hint("Mouse", "look around"),
            Hint("F or click", "throw a ball"),
            Hint("R", "stack the boxes")).Sized(320, 150),
        x: 0, y: 0, right: UiStyle.Large, up: UiStyle.Large));

    public static SceneObject Hint(string key, string effect)
    {
        var hint = Floating($"<color=#ffc933>{key}</color>  {effect}", UiStyle.BodySize);
        hint.Find<Label>()!.alignment = new(0, 0.5f);
        return hint;
    }
}
