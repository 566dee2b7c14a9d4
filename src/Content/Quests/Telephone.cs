/*
 * Puts together a phone box out of plain boxes as a single mesh, built once when the class is
 * first used, which Build then hands to a solid object of the booth's outer size.
 */
using static Content.Things.Crafting;
using static Content.Things.Placing;

namespace Content.Quests;

/// <summary>A public one, under a small roof. It is open towards z.</summary>
static class Telephone
{
    public const float Height = 2.4f;

    const float Width = 0.95f, Depth = 0.8f;

    /// <summary>
    /// The fifth to seventh numbers of a box are x, base height and z. The roof, 0.26 high, starts
    /// at 2.14 and so ends at Height.
    /// </summary>
    static readonly Mesh booth = Shapes.Combine(
        Box(Palette.Slate, Width, 0.06f, Depth), Box(Palette.Red, Width + 0.1f, 0.26f, Depth + 0.1f, 0, Height - 0.26f),
        Box(Palette.Chalk, Width - 0.1f, 0.14f, 0.02f, 0, Height - 0.2f, Depth / 2 + 0.06f),
        Box(Palette.Red, Width, Height - 0.26f, 0.06f, 0, 0, 0.03f - Depth / 2), Side(-1), Side(1),
        // The telephone with its hook, the receiver and the book below.
        Box(Palette.Ink, 0.34f, 0.46f, 0.16f, 0.06f, 1.15f, 0.14f - Depth / 2),
        Box(Palette.Steel, 0.2f, 0.2f, 0.02f, 0.1f, 1.24f, 0.23f - Depth / 2),
        Box(Palette.Ink, 0.07f, 0.3f, 0.08f, -0.17f, 1.24f, 0.2f - Depth / 2),
        Box(Palette.Steel, 0.7f, 0.04f, 0.3f, 0, 0.98f, 0.2f - Depth / 2),
        Box(Palette.Yellow, 0.26f, 0.06f, 0.2f, 0.12f, 1.02f, 0.2f - Depth / 2));

    public static SceneObject Build() => Solid("Telephone", booth, new(Width, Height, Depth));

    /// <summary>
    /// Takes -1 or 1 to mirror one wall. The red panel ends at 0.7 and the glass adds 1.44, which
    /// meets the roof at 2.14.
    /// </summary>
    static Mesh Side(int side) => Shapes.Combine(
        Box(Palette.Red, 0.06f, Height - 0.26f, 0.08f, side * (Width / 2 - 0.03f), 0, Depth / 2 - 0.04f),
        Box(Palette.Red, 0.06f, 0.7f, Depth, side * (Width / 2 - 0.03f)),
        Box(Palette.Glass.color, 0.03f, Height - 0.96f, Depth - 0.1f, side * (Width / 2 - 0.03f), 0.7f));
}
