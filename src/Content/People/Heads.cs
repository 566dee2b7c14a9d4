/*
 * Models a head as one mesh: a tube through the rings of Skull, with a face of small blocks and
 * spheres set on it. The places in Face are fixed numbers and do not follow from Skull, so whoever
 * changes the rings must move the features too.
 */
namespace Content.People;

/// <summary>Heads with simple, friendly faces, in the space of the head bone.</summary>
static class Heads
{
    /// <summary>
    /// A chain of the head bone alone, so that the skull moves as one stiff part.
    /// </summary>
    static readonly Chain skull = new(HumanBone.Head, 0, (HumanBone.Head, 0));

    /// <summary>From the chin up. Hair is cut from the same sections.</summary>
    public static readonly Ring[] Skull =
    [
        new(-0.022f, 0.07f, 0.05f, 0.056f),
        new(0.0f, 0.122f, 0.125f, 0.034f, Square: 2.7f),
        new(0.04f, 0.158f, 0.18f, 0.016f, Square: 2.7f),
        new(0.09f, 0.176f, 0.204f, 0.008f, Square: 2.5f),
        new(0.145f, 0.182f, 0.216f, 0.002f),
        new(0.20f, 0.17f, 0.204f, -0.002f),
        new(0.238f, 0.126f, 0.154f, -0.006f),
        new(0.254f, 0.056f, 0.072f, -0.008f),
    ];

    public static Mesh Head(Color skin, Color brows, bool feminine = false) => new SkinBuilder()
        .Tube(skull, skin, 12, Skull)
        .Piece(HumanBone.Head, Face(skin, brows, feminine))
        .Build("Head");

    static Mesh Face(Color skin, Color brows, bool feminine)
    {
        var lips = feminine ? Palette.Red.Darker(0.1f) : skin.Darker(0.3f);
        // Men get a box of no size here, so that the list below is the same for both.
        var lashes = feminine ? Shapes.Block(0.042f, 0.008f, 0.012f, 0.003f).Turned(roll: 10).Moved(0.043f, 0.128f, 0.1055f).Tinted(Palette.Ink) : Shapes.Box(0, 0, 0);
        return Shapes.Combine(
            Shapes.Block(0.028f, 0.052f, 0.036f, 0.01f).Turned(pitch: -18).Moved(0, 0.075f, 0.114f).Tinted(skin.Darker(0.04f)),
            Shapes.Block(feminine ? 0.046f : 0.06f, feminine ? 0.014f : 0.01f, 0.012f, 0.004f).Moved(0, 0.026f, 0.1035f).Tinted(lips),
            BothSides(Shapes.Sphere(0.019f, 10).Scaled(1.05f, 1.2f, 0.4f).Moved(0.04f, 0.106f, 0.1f).Tinted(Palette.Chalk)),
            BothSides(Shapes.Sphere(0.0135f, 8).Scaled(1, 1.3f, 0.4f).Moved(0.038f, 0.106f, 0.1055f).Tinted(Palette.Ink)),
            BothSides(lashes),
            BothSides(Shapes.Block(0.044f, feminine ? 0.007f : 0.013f, 0.014f, 0.003f).Turned(roll: 5).Moved(0.041f, 0.142f, 0.1045f).Tinted(brows)),
            BothSides(Shapes.Block(0.02f, 0.055f, 0.036f, 0.009f).Turned(yaw: 12).Moved(0.093f, 0.092f, -0.004f).Tinted(skin.Darker(0.05f))));
    }

    /// <summary>
    /// Mirrors across x = 0: an eye at 0.04 gets its twin at -0.04. Nose and mouth stand in the
    /// middle and go in without it, or they would be there twice.
    /// </summary>
    static Mesh BothSides(Mesh right) => Shapes.Combine(right, right.Scaled(-1, 1, 1));
}
