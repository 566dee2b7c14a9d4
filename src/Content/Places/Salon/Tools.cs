/*
 * Builds the small meshes of the salon: combs in their glass, dryer, trolley, scissors and cut
 * hair. All but the hair are static fields, made once when the class is first used and then shared
 * by whoever places them. The trolley takes copies of the combs and the dryer into its own mesh,
 * and static fields are filled from top to bottom, so both must stay declared above it. CutHair
 * builds a new mesh at each call, because its colour differs.
 */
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

    /// <summary>On wheels, with everything in it.</summary>
    public static readonly Mesh Trolley = Shapes.Combine(
        Tray(0.2f), Tray(0.48f), Tray(0.76f),
        Corner(-1, -1), Corner(1, -1), Corner(-1, 1), Corner(1, 1),
        Bottles.Row(new Random(3), 4, 0.42f).Moved(0, 0.5f, 0), Bottles.Row(new Random(4), 3, 0.3f).Moved(-0.05f, 0.22f, 0),
        Combs.Moved(-0.15f, 0.78f, 0), Dryer.Moved(0.08f, 0.78f, 0));

    /// <summary>
    /// The trolley sets things 0.02 above the height given here, so a tray and its load have to be
    /// moved together.
    /// </summary>
    static Mesh Tray(float height) => Shapes.Block(0.5f, 0.05f, 0.34f, 0.02f).Moved(0, height, 0).Tinted(Palette.Butter);

    /// <summary>
    /// Takes signs, not lengths: -1 or 1 on each axis picks the corner. The post then stands at
    /// 0.23 and 0.15 from the middle, 0.02 inside the edge of a tray of 0.5 by 0.34.
    /// </summary>
    static Mesh Corner(float x, float z) => Shapes.Combine(
        Post(Palette.Steel, 0.012f, 0.78f, x * 0.23f, 0.04f, z * 0.15f, 4),
        Shapes.Sphere(0.032f, 6).Moved(x * 0.23f, 0.03f, z * 0.15f).Tinted(Palette.Ink));

    /// <summary>Locks on the floor around a chair.</summary>
    public static Mesh CutHair(Color color)
    {
        // The fixed seed gives the same pattern at every call. One more draw, or another order of
        // draws, moves the locks that follow.
        var random = new Random(6);
        var locks = new MeshBuilder();
        for (var i = 0; i < 34; i++)
        {
            var (away, (sin, cos)) = (random.Between(0.4f, 0.95f), MathF.SinCos(random.Between(0, MathF.Tau)));
            // Just above the floor, so that the flat locks don't flicker against it.
            var (at, along) = (new Vector3(sin * away, 0.012f, cos * away), random.Between(0, MathF.Tau));
            var tip = new Vector3(MathF.Sin(along), 0, MathF.Cos(along)) * random.Between(0.05f, 0.1f);
            // Square to the lock's length and 0.3 times as long as tip.
            var side = new Vector3(tip.Z, 0, -tip.X) * 0.3f;
            locks.Color = color.Darker(random.Between(0, 0.2f));
            // The third corner is pushed sideways as well, which makes the lock lean instead of
            // being an even diamond.
            locks.Quad(at - tip, at - side, at + tip + side, at + side);
        }
        return locks.Build("Locks");
    }

    /// <summary>Open, along y; the handles are below.</summary>
    public static readonly Mesh Scissors = Shapes.Combine(
        Beam(Palette.Steel.Lighter(0.2f), new(-0.015f, -0.03f, 0), new(0.02f, 0.13f, 0), 0.012f),
        Beam(Palette.Steel.Lighter(0.2f), new(0.015f, -0.03f, 0), new(-0.02f, 0.13f, 0), 0.012f),
        Shapes.Pipe(0.026f, 0.016f, 0.01f, 10).Turned(pitch: 90).Moved(-0.024f, -0.05f, 0).Tinted(Palette.Red),
        Shapes.Pipe(0.026f, 0.016f, 0.01f, 10).Turned(pitch: 90).Moved(0.024f, -0.05f, 0).Tinted(Palette.Red));
}
