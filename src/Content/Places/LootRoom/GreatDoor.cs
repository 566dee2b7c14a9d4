/*
 * Models the vault's door from discs and rings that share one axis along z. Leaf is a single fixed
 * mesh, while the wheel is an object of its own so that its Rotor turns it without the door. Disc
 * and Ring tip upright shapes by 90 degrees to lie along z, and Around repeats a part about that
 * axis.
 */
using Content.Things;
using static Content.Places.LootRoom.Vault;
using static Content.Things.Lights;
using static Content.Things.Placing;

namespace Content.Places.LootRoom;

/// <summary>Round, with sixteen bolts and a wheel that turns by itself. Its middle is the origin, it looks towards -z.</summary>
static class GreatDoor
{
    public const float Radius = 3.15f;

    const int Bolts = 16, Spokes = 5;

    /// <summary>
    /// The seam shows through the slit between the disc (2.66) and the outer ring (2.7), 0.06
    /// behind their front faces. The wheel hangs at -0.75, clear of the hub, which ends at -0.6.
    /// </summary>
    public static SceneObject Build() => Piece("Great door", Leaf(), Gold)
        .With(Shining("Seam", Ring(2.75f, 2.66f, 0.06f, Palette.Gold.Lighter(0.3f))).At(0, 0, -0.16f))
        .With(new SceneObject("Wheel")
        {
            Components = { new MeshRenderer { mesh = Wheel(), material = Gold }, new Rotor { degreesPerSecond = 8 } },
        }.At(0, 0, -0.75f));

    /// <summary>
    /// The parts share z = 0 as their middle, so a greater depth stands out farther: the faces lie
    /// at 0.25, 0.375, 0.425 and 0.6.
    /// </summary>
    static Mesh Leaf() => Shapes.Combine(
        Ring(Radius, 2.7f, 0.5f, Palette.Gold.Darker(0.25f)), Disc(2.66f, 0.5f, Palette.Steel.Darker(0.35f)),
        Disc(1.85f, 0.75f, Palette.Steel.Darker(0.2f)), Ring(1.5f, 1.4f, 0.85f, Palette.Gold.Darker(0.1f)),
        Disc(0.5f, 1.2f, Palette.Gold),
        Around(Bolts, Shapes.Cylinder(0.13f, 0.5f, 8).Turned(pitch: 90).Moved(0, 2.2f, -0.25f)).Tinted(Palette.Steel));

    static Mesh Wheel() => Shapes.Combine(
        Ring(1.05f, 0.93f, 0.12f, Color.White),
        Around(Spokes, Shapes.Cylinder(0.05f, 1.35f, 8).Moved(0, 0.68f, 0)),
        Around(Spokes, Shapes.Sphere(0.11f, 8).Moved(0, 1.38f, 0)))
        .Tinted(Palette.Gold.Lighter(0.1f));

    static Mesh Disc(float radius, float depth, Color color) =>
        Shapes.Cylinder(radius, depth, 40).Turned(pitch: 90).Tinted(color);

    static Mesh Ring(float radius, float innerRadius, float depth, Color color) =>
        Shapes.Pipe(radius, innerRadius, depth, 40).Turned(pitch: 90).Tinted(color);

    /// <summary>
    /// Rolls copies about the origin, so a part must be moved off the axis before it comes here.
    /// Five spokes stand 72 degrees apart, the first pointing up.
    /// </summary>
    static Mesh Around(int count, Mesh mesh) =>
        Shapes.Combine([.. Enumerable.Range(0, count).Select(i => mesh.Turned(roll: i * 360f / count))]);
}
