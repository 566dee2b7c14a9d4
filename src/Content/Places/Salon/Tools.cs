using Content.Things;
using static Content.Things.Crafting;

namespace Content.Places.Salon;

/// <summary>What lies within a hairdresser's reach.</summary>
static class Tools
{
    /// <summary>In a glass of blue water.</summary>
    public static readonly Mesh Combs = Shapes.Combine(
        Post(Palette.Blue.Lighter(0.35f), 0.05f, 0.17f, sides: 10), Post(Palette.Steel, 0.055f, 0.015f, 0, 0.17f, sides: 10),
        Box(Palette.Ink, 0.035f, 0.12f, 0.008f).Turned(roll: 14).Moved(-0.02f, 0.17f, 0),
        Box(Palette.Red, 0.03f, 0.1f, 0.008f).Turned(roll: -12).Moved(0.025f, 0.17f, 0.01f));

    /// <summary>Lies on its side.</summary>
    public static readonly Mesh Dryer = Shapes.Combine(
        Shapes.Cylinder(0.05f, 0.2f, 10, 0.035f).Turned(roll: -90).Moved(0, 0.05f, 0).Tinted(Palette.Rose),
        Shapes.Cylinder(0.038f, 0.03f, 10).Turned(roll: -90).Moved(0.11f, 0.05f, 0).Tinted(Palette.Ink),
        Beam(Palette.Rose.Darker(0.1f), new(-0.05f, 0.04f, -0.02f), new(-0.08f, 0.025f, -0.17f), 0.035f));

    /// <summary>Open, along y; the handles are below.</summary>
    public static readonly Mesh Scissors = Shapes.Combine(
        Beam(Palette.Steel.Lighter(0.2f), new(-0.015f, -0.03f, 0), new(0.02f, 0.13f, 0), 0.012f),
        Beam(Palette.Steel.Lighter(0.2f), new(0.015f, -0.03f, 0), new(-0.02f, 0.13f, 0), 0.012f),
        Shapes.Pipe(0.026f, 0.016f, 0.01f, 10).Turned(pitch: 90).Moved(-0.024f, -0.05f, 0).Tinted(Palette.Red),
        Shapes.Pipe(0.026f, 0.016f, 0.01f, 10).Turned(pitch: 90).Moved(0.024f, -0.05f, 0).Tinted(Palette.Red));
}
