/*
 * Holds the meshes for large roof signs, each put together from simple shapes and coloured when
 * the class is first used. The private methods make parts that occur more than once, or that a
 * sign needs in two mirrored or scaled versions. No sign is built from another, so their order is
 * free. Callers share these meshes and place them with a pose of their own.
 */
namespace Content.City.Buildings.Purposes;

/// <summary>Large things on roofs that say from afar what is sold below. They stand on height 0 and look towards -z.</summary>
static class Emblems
{
    /// <summary>
    /// The discs get smaller by steps and each stands 0.12 m further forward, so the rings of the
    /// larger ones stay visible around them.
    /// </summary>
    public static readonly Mesh Target = Shapes.Combine(
        Post(1.2f), Disc(2.2f, 0, Palette.Chalk), Disc(1.75f, 0.12f, Palette.Red), Disc(1.2f, 0.24f, Palette.Chalk),
        Disc(0.65f, 0.36f, Palette.Red),
        Shapes.Box(0.12f, 0.12f, 2.4f).Turned(pitch: -12, yaw: 20).Moved(0.4f, 3.55f, -1.6f).Tinted(Palette.Wood),
        Shapes.Wedge(0.5f, 0.4f, 0.5f).Moved(0.85f, 3.8f, -2.7f).Tinted(Palette.Yellow));

    /// <summary>
    /// The thread fills exactly the room between the two flanges, from 0.35 to 3 m, and is narrower
    /// than they are.
    /// </summary>
    public static readonly Mesh Spool = Shapes.Combine(
        Shapes.Cylinder(1.7f, 0.35f, 16).Standing().Tinted(Palette.Wood),
        Shapes.Lathe([new(1.15f, 3), new(1.45f, 2.4f), new(1.45f, 0.9f), new(1.15f, 0.35f)], 16)
            .Tinted(Palette.Rose.Darker(0.1f)),
        Shapes.Cylinder(1.7f, 0.35f, 16).Standing().Moved(0, 3, 0).Tinted(Palette.Wood),
        Shapes.Cylinder(0.06f, 5.4f, 6, 0.16f).Turned(roll: 28).Moved(0.6f, 2.6f, -1.7f).Tinted(Palette.Steel.Lighter(0.3f)));

    public static readonly Mesh Board = Shapes.Combine(
        Post(0.8f),
        Deck(1, Palette.Orange), Deck(0.82f, Palette.Yellow).Moved(0, 0, -0.12f),
        Axle(-1.9f), Axle(1.9f)).Turned(roll: -14);

    /// <summary>
    /// The pin sits at 2.6 m, the height around which Blade turns both halves.
    /// </summary>
    public static readonly Mesh Scissors = Shapes.Combine(
        Blade(1), Blade(-1),
        Shapes.Cylinder(0.2f, 0.5f, 8).Turned(pitch: 90).Moved(0, 2.6f, 0).Tinted(Palette.Gold));

    /// <summary>
    /// The body is turned to lie along x with its nose at +3.9, so the street sees it from the
    /// side. It is rolled before it is lifted; the other way round it would swing sideways around
    /// the foot.
    /// </summary>
    public static readonly Mesh Aeroplane = Shapes.Combine(
        Shapes.Lathe([new(0, 3.9f), new(0.55f, 3.6f), new(0.85f, 2.4f), new(0.75f, 0), new(0.2f, -4), new(0, -4.1f)], 10)
            .Turned(pitch: 90, yaw: 90)
            .Tinted(Palette.Red),
        Shapes.Block(1.7f, 0.18f, 9.5f, 0.06f).Moved(1.3f, 0.3f, 0).Tinted(Palette.Chalk),
        Shapes.Block(1, 0.12f, 3.2f, 0.04f).Moved(-3.5f, 0.2f, 0).Tinted(Palette.Chalk),
        Shapes.Extrusion([new(-4, 0.1f), new(-4.2f, 1.8f), new(-3.5f, 1.8f), new(-2.6f, 0.2f)], 0.14f).Tinted(Palette.Yellow),
        Shapes.Sphere(0.6f, 8).Scaled(1.5f, 1, 0.9f).Moved(0.7f, 0.7f, 0).Tinted(Palette.Haze),
        Shapes.Box(0.1f, 3, 0.25f).Turned(pitch: 25).Moved(3.95f, 0, 0).Tinted(Palette.DarkWood)).Turned(roll: 14)
            .Moved(0, 4.6f, 0);

    public static readonly Mesh Meteor = Shapes.Combine(
        Shapes.Sphere(2, 9).Faceted().Graded(Palette.Red, Palette.Yellow),
        Tail(0.9f, 7.5f, 0), Tail(0.55f, 5.5f, 1.1f), Tail(0.5f, 5, -1.1f)).Turned(roll: -24).Moved(0, 3.2f, 0);

    /// <summary>
    /// Ten corners, 36 degrees apart, starting straight up. Even ones are tips at radius 1, odd
    /// ones notches at 0.45: corner 1 lies at 0.45 * (0.588, 0.809) = (0.26, 0.36). The star is
    /// centred on the origin, so whoever places it has to lift it.
    /// </summary>
    public static readonly Mesh Star = Shapes.Extrusion([.. Enumerable.Range(0, 10).Select(point =>
    {
        var (sin, cos) = MathF.SinCos(point * MathF.Tau / 10);
        return new Vector2(sin, cos) * (point % 2 == 0 ? 1 : 0.45f);
    })], 0.25f).Tinted(Palette.Gold);

    /// <summary>As on the landing pads of hospitals: a plain H, 3 m high.</summary>
    public static readonly Mesh Letter = Shapes.Combine(
        Shapes.Box(0.7f, 3, 0.2f).Moved(-0.95f, 0, 0), Shapes.Box(0.7f, 3, 0.2f).Moved(0.95f, 0, 0), Shapes.Box(1.4f, 0.7f, 0.2f))
            .Tinted(Palette.Chalk);

    /// <summary>
    /// Goes 0.6 m further up than asked, to end behind the sign it carries: for the target it
    /// reaches 1.8 m, while the lowest disc edge is at 1.1.
    /// </summary>
    static Mesh Post(float height) => Shapes.Box(0.25f, height + 0.6f, 0.25f).Standing().Tinted(Palette.Iron);

    static Mesh Disc(float radius, float outwards, Color color) =>
        Shapes.Cylinder(radius, 0.2f, 20).Turned(pitch: 90).Moved(0, 3.3f, -outwards).Tinted(color);

    /// <summary>
    /// Scaled before it is lifted, so decks of any size share the same middle at 2.2 m.
    /// </summary>
    static Mesh Deck(float scale, Color color) => Shapes.Combine(
        Shapes.Box(5.2f, 1.7f, 0.14f), Shapes.Cylinder(0.85f, 0.14f, 14).Turned(pitch: 90).Moved(2.6f, 0, 0),
        Shapes.Cylinder(0.85f, 0.14f, 14).Turned(pitch: 90).Moved(-2.6f, 0, 0)).Scaled(scale, scale, 1).Moved(0, 2.2f, 0)
            .Tinted(color);

    static Mesh Axle(float x) => Shapes.Combine(
        Shapes.Box(0.2f, 1.5f, 0.3f).Moved(x, 2.2f, -0.35f).Tinted(Palette.Steel),
        Shapes.Cylinder(0.38f, 0.35f, 10).Moved(x, 3, -0.6f).Tinted(Palette.Teal),
        Shapes.Cylinder(0.38f, 0.35f, 10).Moved(x, 1.4f, -0.6f)
            .Tinted(Palette.Teal));

    /// <summary>
    /// Side is 1 or -1 and mirrors the half. The blade is turned around its own origin and only
    /// then lifted to the pin. The halves lie 0.2 m apart in depth and are 0.16 m thick, so they
    /// cross without cutting into each other.
    /// </summary>
    static Mesh Blade(float side) => Shapes.Combine(
        Shapes.Pipe(0.75f, 0.45f, 0.25f, 14).Turned(pitch: 90).Moved(side * 0.85f, 0.9f, 0).Tinted(Palette.Rose.Darker(0.1f)),
        Shapes.Extrusion([new(-0.2f, -1.3f), new(-0.24f, 2.6f), new(0, 3.1f), new(0.24f, 2.2f), new(0.2f, -1.3f)], 0.16f)
            .Turned(roll: side * 16).Moved(0, 2.6f, side * 0.1f).Tinted(Palette.Steel.Lighter(0.25f)));

    /// <summary>
    /// Half the length goes into the shift, so the near end stays 0.9 m from the middle of the
    /// meteor, hidden in its ball, however long the tail is. One of 7.5 m has its middle at -4.65.
    /// </summary>
    static Mesh Tail(float radius, float length, float z) =>
        Shapes.Cone(radius, length, 6).Turned(roll: 90).Moved(-length / 2 - 0.9f, 0, z).Graded(Palette.Orange, Palette.Yellow);
}
