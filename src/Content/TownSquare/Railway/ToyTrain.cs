/*
 * Models the train, houses, church, trees and tunnel mouths from simple tinted solids, each
 * combined into one mesh. Engine and Wagon share Frame, and Church is a House with a tower.
 * Details such as windows are boxes slightly larger than the body they pass through, so one box
 * shows on both sides without lying in the same plane as the wall.
 */
namespace Content.TownSquare.Railway;

/// <summary>Small things for small worlds. Trains look towards z and stand on the rails at height 0.</summary>
static class ToyTrain
{
    /// <summary>
    /// Taken in turn by car number: 1 to 3 are teal, orange and blue, and 4 comes round to yellow.
    /// </summary>
    static readonly Color[] wagons = [Palette.Yellow, Palette.Teal, Palette.Orange, Palette.Blue];

    public static Mesh Engine() => Shapes.Combine(
        Frame(),
        Shapes.Cylinder(0.085f, 0.3f, 12).Turned(pitch: 90).Moved(0, 0.19f, 0.08f).Tinted(Palette.Red),
        Shapes.Cylinder(0.09f, 0.03f, 12).Turned(pitch: 90).Moved(0, 0.19f, 0.22f).Tinted(Palette.Gold),
        Shapes.Cylinder(0.025f, 0.12f, 8, 0.045f).Moved(0, 0.31f, 0.14f).Tinted(Palette.Ink),
        Shapes.Sphere(0.03f, 8).Moved(0, 0.28f, 0.02f).Tinted(Palette.Gold),
        Shapes.Block(0.2f, 0.24f, 0.16f, 0.015f).Moved(0, 0.22f, -0.14f).Tinted(Palette.Red),
        Shapes.Block(0.25f, 0.025f, 0.22f, 0.01f).Moved(0, 0.35f, -0.14f).Tinted(Palette.Ink),
        Shapes.Box(0.205f, 0.08f, 0.09f).Moved(0, 0.27f, -0.14f).Tinted(Palette.Haze));

    /// <summary>
    /// The number picks the colour and must not be negative.
    /// </summary>
    public static Mesh Wagon(int number) => Shapes.Combine(
        Frame(),
        Shapes.Block(0.2f, 0.17f, 0.42f, 0.015f).Moved(0, 0.18f, 0).Tinted(wagons[number % wagons.Length]),
        Shapes.Box(0.205f, 0.07f, 0.09f).Moved(0, 0.2f, -0.12f).Tinted(Palette.Haze),
        Shapes.Box(0.205f, 0.07f, 0.09f).Moved(0, 0.2f, 0).Tinted(Palette.Haze),
        Shapes.Box(0.205f, 0.07f, 0.09f).Moved(0, 0.2f, 0.12f).Tinted(Palette.Haze),
        Shapes.Block(0.22f, 0.03f, 0.46f, 0.012f).Moved(0, 0.28f, 0).Tinted(Palette.Chalk));

    /// <summary>
    /// The roof is turned so that its ridge runs along x, and it juts out 0.03 at the gables and
    /// 0.06 at the eaves.
    /// </summary>
    public static Mesh House(Color wall) => Shapes.Combine(
        Shapes.Box(0.5f, 0.34f, 0.4f).Standing().Tinted(wall),
        Shapes.Extrusion([new(-0.26f, 0), new(0, 0.24f), new(0.26f, 0)], 0.56f).Turned(yaw: 90).Moved(0, 0.34f, 0)
            .Tinted(Palette.Terracotta),
        Shapes.Box(0.09f, 0.18f, 0.42f).Standing().Moved(0.1f, 0, 0).Tinted(Palette.DarkWood),
        Shapes.Box(0.1f, 0.1f, 0.42f).Moved(-0.12f, 0.2f, 0).Tinted(Palette.Slate));

    /// <summary>
    /// The four-sided spire is turned by 45 degrees to bring its edges over the corners of the
    /// square tower.
    /// </summary>
    public static Mesh Church() => Shapes.Combine(
        House(Palette.Chalk),
        Shapes.Box(0.22f, 0.75f, 0.22f).Standing().Moved(0.3f, 0, 0).Tinted(Palette.Chalk),
        Shapes.Cone(0.19f, 0.45f, 4).Turned(yaw: 45).Moved(0.3f, 0.97f, 0).Tinted(Palette.Teal));

    /// <summary>
    /// The height is that of the whole tree. At 0.5 the trunk ends at 0.15 and the crown reaches
    /// from 0.1 to 0.5, so the two overlap.
    /// </summary>
    public static Mesh Tree(float height) => Shapes.Combine(
        Shapes.Cylinder(0.02f, height * 0.3f, 5).Standing().Tinted(Palette.Bark),
        Shapes.Cone(height * 0.3f, height * 0.8f, 6).Faceted().Moved(0, height * 0.6f, 0)
            .Graded(Palette.Pine.Darker(0.15f), Palette.Leaf));

    /// <summary>The mouth of a tunnel, seen from either end.</summary>
    public static Mesh Gate() =>
        Shapes.Combine(Arch(0.27f, 0.56f, 0.16f).Tinted(Palette.Stone), Arch(0.18f, 0.46f, 0.19f).Tinted(Palette.Ink));

    /// <summary>
    /// Upright to 0.7 of the height, then slanting in to 0.55 of the half width. Gate puts a
    /// smaller, deeper dark arch into a stone one, so the dark shows at both ends.
    /// </summary>
    static Mesh Arch(float half, float height, float depth) => Shapes.Extrusion(
        [new(-half, 0), new(-half, height * 0.7f), new(-half * 0.55f, height),
         new(half * 0.55f, height), new(half, height * 0.7f), new(half, 0)], depth);

    static Mesh Frame()
    {
        var parts = new List<Mesh> { Shapes.Box(0.17f, 0.03f, 0.5f).Moved(0, 0.09f, 0).Tinted(Palette.Ink) };
        // A cylinder laid across makes both wheels of an axle. Its lowest point is 0.08 - 0.05 =
        // 0.03, the top of the rail.
        foreach (var z in (ReadOnlySpan<float>)[-0.15f, 0.15f])
            parts.Add(Shapes.Cylinder(0.05f, 0.23f, 10).Turned(roll: 90).Moved(0, 0.08f, z).Tinted(Palette.Iron));
        return Shapes.Combine([.. parts]);
    }
}
