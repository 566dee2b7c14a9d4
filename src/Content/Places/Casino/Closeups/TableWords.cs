using Content.Ui;
using static Content.Things.Placing;
using static Content.Ui.UiKit;

namespace Content.Places.Casino.Closeups;

/// <summary>Words that stand over the cloth and face the player.</summary>
static class TableWords
{
    /// <summary>Of one unit of a sign.</summary>
    const float Metres = 0.0011f;

    /// <summary>A dark plate; its label is in the middle.</summary>
    /// <param name="pitch">The player looks down on it like that.</param>
    public static SceneObject Plate(float width, float height, float size, Color color, float pitch = 38)
    {
        var words = Floating("", size);
        words.Find<Label>()!.color = color;
        var plate = Bare(width, height, pitch);
        plate.Children.Add([Piece("Plate", new UiRect(), new Image { picture = UiStyle.CardPanel, color = UiStyle.Ink with { A = 0.72f },
            catchesPointer = false }).Filling(), words.Filling()]);
        return plate;
    }

    /// <summary>Letters alone.</summary>
    public static SceneObject Number(float size, float pitch = 38)
    {
        var sign = Bare(150, 40, pitch);
        sign.Children.Add(Floating("", size).Filling());
        return sign;
    }

    public static Label Words(this SceneObject sign) => sign.FindBelow<Label>(includeInactive: true)!;

    static SceneObject Bare(float width, float height, float pitch) => new("Sign")
    {
        Transform = { LocalScale = new(Metres), LocalRotation = Maths.Euler(pitch, 0) },
        Components = { new Canvas { kind = CanvasKind.World, sizeDelta = new(width, height) } },
    };

    /// <summary>Keeps the way it faces.</summary>
    public static SceneObject Standing(this SceneObject sign, float x, float y, float z)
    {
        sign.Transform.LocalPosition = new(x, y, z);
        return sign;
    }
}
