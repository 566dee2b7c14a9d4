/*
 * Holds the meshes of what is thrown, shot or cast out, each built once and shared. Grenade and
 * bottle stand upright along y, while rocket and shells lie along z, the way a gun points.
 */
using static Content.Weapons.Models.Parts;

namespace Content.Weapons.Models;

static class Thrown
{
    public static Mesh Grenade { get; } = Shapes.Combine(
        Shapes.Sphere(0.05f, 10).Scaled(1, 1.2f, 1).Tinted(Olive), Shapes.Cylinder(0.052f, 0.012f, 10).Tinted(Palette.Yellow),
        Shapes.Cylinder(0.02f, 0.04f, 8).Moved(0, 0.07f, 0).Tinted(Silver), Part(Silver, 0.014f, 0.09f, 0.01f, 0.04f, 0.045f, pitch: 14),
        Shapes.Pipe(0.018f, 0.012f, 0.005f, 10).Turned(roll: 90).Moved(0.03f, 0.075f, 0).Tinted(Palette.Red));

    /// <summary>Green glass with a burning rag.</summary>
    public static Mesh Bottle { get; } = Shapes.Combine(
        Shapes.Lathe([new(0.014f, 0.13f), new(0.014f, 0.07f), new(0.042f, 0.03f), new(0.042f, -0.1f), new(0, -0.1f)], 10)
            .Tinted(Palette.Green.Darker(0.1f)),
        Shapes.Cylinder(0.043f, 0.05f, 10).Moved(0, -0.04f, 0).Tinted(Palette.Chalk),
        Part(Palette.Plaster, 0.02f, 0.06f, 0.02f, 0.15f, 0, pitch: 12));

    /// <summary>
    /// Untinted, so its renderer has to bring a material. It spans y from about 0.15 to 0.25 and so
    /// wraps the top of the bottle's rag.
    /// </summary>
    public static Mesh Flame { get; } = Shapes.Sphere(0.03f, 8).Scaled(1, 1.7f, 1).Moved(0, 0.2f, 0);

    /// <summary>
    /// The body ends at 0.2, where the nose begins and narrows to its tip at 0.36.
    /// </summary>
    public static Mesh Rocket { get; } = Shapes.Combine(
        Tube(Palette.Red, 0.06f, 0.2f, 0, 0.1f, sides: 12), Tube(Palette.Red, 0.06f, 0.16f, 0, 0.28f, sides: 12, end: 0.008f),
        Tube(Olive, 0.035f, 0.24f, 0, -0.1f),
        Part(Black, 0.16f, 0.01f, 0.08f, 0, -0.18f), Part(Black, 0.01f, 0.16f, 0.08f, 0, -0.18f));

    public static Mesh Snowball { get; } = Shapes.Sphere(0.09f, 10).Tinted(Color.White);

    /// <summary>
    /// The case for guns that name none of their own.
    /// </summary>
    public static Mesh Shell { get; } = Shapes.Cylinder(0.008f, 0.035f, 6).Turned(pitch: 90).Tinted(Palette.Gold);

    public static Mesh ShotShell { get; } =
        Shapes.Combine(Tube(Palette.Red, 0.012f, 0.05f, 0, 0, sides: 6), Tube(Palette.Gold, 0.013f, 0.015f, 0, -0.025f, sides: 6));
}
