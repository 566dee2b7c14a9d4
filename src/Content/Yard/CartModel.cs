/*
 * Builds two meshes for the cart: Body, with the duck in it, and a single Wheel. Both tint simple
 * shapes, turn and move them into place, and join them with Shapes.Combine. A shape is turned or
 * bent about its own middle first and moved afterwards; the other way round it would swing about
 * the cart's middle.
 */
namespace Content.Yard;

/// <summary>A soapbox racer with a duck at the wheel. It looks towards z; height 0 is the middle of the axles.</summary>
static class CartModel
{
    /// <summary>
    /// Wheel spells out the same 0.36 in its profile, so change both together.
    /// </summary>
    public const float WheelRadius = 0.36f;

    /// <summary>
    /// Side is modelled for positive x only, and scaling x by -1 gives its mirror image.
    /// </summary>
    public static Mesh Body() => Shapes.Combine(
        Shapes.Block(1.1f, 0.34f, 2.5f, 0.1f).Moved(0, 0.16f, -0.05f).Graded(Palette.Red.Darker(0.2f), Palette.Red),
        // The nose, narrower towards the front.
        Shapes.Block(1.1f, 0.32f, 1, 0.12f).Bent(Tapered).Moved(0, 0.46f, 0.68f).Tinted(Palette.Red.Lighter(0.04f)),
        Shapes.Block(0.2f, 0.02f, 2.42f, 0.01f).Moved(0, 0.335f, -0.05f).Tinted(Palette.Chalk),
        Shapes.Block(0.2f, 0.02f, 0.8f, 0.01f).Turned(pitch: 6).Moved(0, 0.605f, 0.66f).Tinted(Palette.Chalk),
        Side(), Side().Scaled(-1, 1, 1),
        Shapes.Block(0.94f, 0.36f, 0.12f, 0.05f).Turned(pitch: -10).Moved(0, 0.5f, -0.72f).Tinted(Palette.DarkWood),
        Shapes.Block(0.94f, 0.12f, 0.6f, 0.05f).Moved(0, 0.38f, -0.42f).Tinted(Palette.DarkWood),
        Shapes.Block(1.3f, 0.14f, 0.16f, 0.05f).Moved(0, 0.1f, 1.26f).Tinted(Palette.Steel),
        Shapes.Block(1.2f, 0.14f, 0.16f, 0.05f).Moved(0, 0.1f, -1.36f).Tinted(Palette.Steel),
        Axle(0.85f), Axle(-0.85f),
        Shapes.Pipe(0.19f, 0.15f, 0.04f, 12).Turned(pitch: -55).Moved(0, 0.82f, 0.13f).Tinted(Palette.Ink),
        Shapes.Cylinder(0.012f, 1.5f, 5).Standing().Moved(-0.42f, 0.3f, -1.2f).Tinted(Palette.Steel),
        Shapes.Extrusion([new(0, -0.17f), new(0, 0.17f), new(0.5f, 0)], 0.02f).Turned(yaw: 90)
            .Moved(-0.42f, 1.62f, -1.2f).Tinted(Palette.Yellow),
        Duck().Moved(0, 0.44f, -0.36f));

    /// <summary>
    /// The lathe spins its profile of radius and height about y; the last roll of 90 lays the
    /// wheel's axis along x. The hub's 0.21 overlaps the tyre's inner 0.2, so no gap is left.
    /// </summary>
    public static Mesh Wheel() => Shapes.Combine(
        Shapes.Lathe(
            [new(0.2f, 0.1f), new(0.31f, 0.11f), new(0.36f, 0.07f), new(0.36f, -0.07f), new(0.31f, -0.11f), new(0.2f, -0.1f)], 18)
            .Tinted(Palette.Rubber),
        Shapes.Cylinder(0.21f, 0.16f, 14).Tinted(Palette.Chalk),
        Shapes.Cylinder(0.07f, 0.22f, 8).Tinted(Palette.Red),
        Spoke(0), Spoke(60), Spoke(120)).Turned(roll: 90);

    static Mesh Duck() => Shapes.Combine(
        Shapes.Sphere(0.27f, 12).Scaled(1, 0.85f, 1.2f).Moved(0, 0.25f, 0).Tinted(Palette.Yellow),
        Shapes.Cone(0.12f, 0.26f, 7).Turned(pitch: -125).Moved(0, 0.36f, -0.34f).Tinted(Palette.Yellow.Darker(0.04f)),
        Shapes.Sphere(0.2f, 12).Moved(0, 0.62f, 0.12f).Tinted(Palette.Yellow),
        Shapes.Block(0.17f, 0.05f, 0.2f, 0.02f).Moved(0, 0.59f, 0.34f).Tinted(Palette.Orange),
        // A racing cap and goggles.
        Shapes.Lathe([new(0, 0.215f), new(0.12f, 0.18f), new(0.2f, 0.08f), new(0.215f, 0)], 12).Moved(0, 0.66f, 0.1f)
            .Tinted(Palette.Teal),
        Shapes.Cylinder(0.062f, 0.05f, 10).Turned(pitch: 90).Moved(0.085f, 0.69f, 0.3f).Tinted(Palette.Ink),
        Shapes.Cylinder(0.062f, 0.05f, 10).Turned(pitch: 90).Moved(-0.085f, 0.69f, 0.3f).Tinted(Palette.Ink),
        Shapes.Sphere(0.022f, 6).Moved(0.1f, 0.71f, 0.325f).Tinted(Palette.Chalk),
        Shapes.Sphere(0.022f, 6).Moved(-0.07f, 0.71f, 0.325f).Tinted(Palette.Chalk));

    static Mesh Side() => Shapes.Combine(
        Shapes.Block(0.08f, 0.3f, 1.2f, 0.03f).Moved(0.51f, 0.44f, -0.42f).Tinted(Palette.Red.Lighter(0.04f)),
        Shapes.Cylinder(0.12f, 0.1f, 12).Turned(pitch: 90).Moved(0.27f, 0.44f, 1.18f).Tinted(Palette.Chrome.color),
        Shapes.Cylinder(0.095f, 0.02f, 12).Turned(pitch: 90).Moved(0.27f, 0.44f, 1.24f).Tinted(Palette.LampLight.color));

    static Mesh Axle(float z) => Shapes.Cylinder(0.045f, 1.5f, 8).Turned(roll: 90).Moved(0, 0, z).Tinted(Palette.Iron);

    /// <summary>
    /// Goes right through the hub, so three of them 60 degrees apart look like six. Being 0.18
    /// thick in a hub of 0.16, it shows 0.01 on both faces.
    /// </summary>
    static Mesh Spoke(float degrees) => Shapes.Block(0.04f, 0.18f, 0.4f, 0.01f).Turned(yaw: degrees).Tinted(Palette.Red);

    static Vector3 Tapered(Vector3 point)
    {
        // Expects a block of depth 1 around its own origin, where z -0.5 to 0.5 becomes 0 to 1.
        var towardsNose = Math.Clamp(point.Z + 0.5f, 0, 1);
        // At the tip the nose's width goes from 1.1 to 0.748 and its height from 0.32 to 0.208.
        // The extra 0.05 downwards keeps the underside almost level, while the top falls by 0.106,
        // about 6 degrees like its stripe.
        return point * new Vector3(1 - 0.32f * towardsNose, 1 - 0.35f * towardsNose, 1) - new Vector3(0, 0.05f * towardsNose, 0);
    }
}
