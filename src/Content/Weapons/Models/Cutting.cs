/*
 * Holds the meshes of the blades, each built once when the class is first used and then shared by
 * all who read it. They are put together from tinted parts and plates, with z and y given in
 * metres from the hand. Initializers run from top to bottom, so a mesh that is part of another has
 * to stand above it. Blade and sheath share one space and fit without being moved.
 */
using static Content.Weapons.Models.Parts;

namespace Content.Weapons.Models;

/// <summary>Blades run along z from the hand.</summary>
static class Cutting
{
    /// <summary>Orange motor, long toothed bar.</summary>
    public static Mesh Chainsaw { get; } = Shapes.Combine(
        Part(Palette.Orange, 0.15f, 0.15f, 0.28f, 0.03f, 0.16f), Part(Black, 0.155f, 0.05f, 0.2f, -0.04f, 0.16f),
        Part(Black, 0.035f, 0.035f, 0.16f, 0, -0.02f),
        Part(Palette.Chalk, 0.152f, 0.04f, 0.1f, 0.06f, 0.16f), Part(Black, 0.025f, 0.14f, 0.025f, 0.15f, 0.24f, x: 0.07f),
        Part(Black, 0.025f, 0.14f, 0.025f, 0.15f, 0.24f, x: -0.07f),
        Part(Black, 0.165f, 0.028f, 0.028f, 0.22f, 0.24f), Part(Silver, 0.022f, 0.1f, 0.5f, 0.02f, 0.54f),
        Tube(Silver, 0.012f, 0.01f, 0.02f, 0.8f),
        Shapes.Cylinder(0.05f, 0.022f, 12).Turned(roll: 90).Moved(0, 0.02f, 0.79f).Tinted(Silver), Teeth(0.075f), Teeth(-0.035f));

    /// <summary>All of a katana that is seen of it in its sheath.</summary>
    public static Mesh Hilt { get; } = Shapes.Combine(
        Tube(Palette.Red.Darker(0.25f), 0.017f, 0.26f, 0, 0), Tube(Palette.Gold, 0.018f, 0.02f, 0, -0.13f),
        Shapes.Cylinder(0.045f, 0.012f, 10).Turned(pitch: 90).Moved(0, 0, 0.135f).Tinted(Palette.Gold));

    /// <summary>
    /// Hilt must stay above this, or it would still be null here. At z = 0.5 the blade spans y from
    /// -0.01 to 0.026 and the sheath from -0.018 to 0.034, which leaves 0.008 on either side.
    /// </summary>
    public static Mesh Katana { get; } = Shapes.Combine(Hilt,
        Plate(Silver.Lighter(0.15f), 0.01f, new(0.14f, -0.018f), new(0.14f, 0.018f), new(0.5f, 0.026f), new(0.86f, 0.056f),
            new(0.92f, 0.058f), new(0.84f, 0.026f), new(0.5f, -0.01f)));

    /// <summary>Around the blade of a katana.</summary>
    public static Mesh Sheath { get; } = Shapes.Combine(
        Plate(Palette.Red.Darker(0.25f), 0.03f, new(0.145f, -0.026f), new(0.145f, 0.026f), new(0.5f, 0.034f), new(0.86f, 0.064f),
            new(0.94f, 0.066f), new(0.94f, 0.03f), new(0.5f, -0.018f)),
        Part(Palette.Gold, 0.034f, 0.056f, 0.03f, 0.001f, 0.16f), Part(Palette.Gold, 0.034f, 0.042f, 0.03f, 0.048f, 0.93f, pitch: -8));

    /// <summary>
    /// One straight box over nearly the same length as Sheath, from z = 0.145 to 0.945, without the
    /// curve and the gold.
    /// </summary>
    public static Mesh FarSheath { get; } = Shapes.Box(0.03f, 0.05f, 0.8f).Moved(0, 0.02f, 0.545f).Tinted(Palette.Red.Darker(0.25f));

    /// <summary>
    /// The blade begins at 0.08, just past the guard, and comes to its point at 0.32.
    /// </summary>
    public static Mesh Knife { get; } = Shapes.Combine(
        Part(Black, 0.03f, 0.034f, 0.13f, 0, 0), Part(Palette.Yellow, 0.034f, 0.05f, 0.016f, 0, 0.07f),
        Plate(Silver.Lighter(0.15f), 0.01f, new(0.08f, -0.02f), new(0.08f, 0.018f), new(0.26f, 0.018f), new(0.32f, 0.002f),
            new(0.24f, -0.022f)));

    /// <summary>
    /// A row of twelve along one edge of the chainsaw's bar. The bar spans y from -0.03 to 0.07, so
    /// rows at 0.075 and -0.035 sink 0.003 into it and leave no gap.
    /// </summary>
    static Mesh Teeth(float y)
    {
        var teeth = new Mesh[12];
        // The middles run from 0.34 to 0.34 + 11 * 0.04 = 0.78, and the bar ends at 0.79. A longer
        // bar needs more teeth.
        for (var i = 0; i < teeth.Length; i++)
            teeth[i] = Shapes.Box(0.028f, 0.016f, 0.02f).Moved(0, y, 0.34f + i * 0.04f).Tinted(Black);
        return Shapes.Combine(teeth);
    }
}
