/*
 * Builds a Ferris wheel whose stand stays still while a child object, the wheel, turns with its
 * Rotor and carries twelve cabins as children of its own. The wheel lies in the x-y plane with its
 * axle along z, and its meshes are modelled round the hub, so they need no offset. Each cabin has
 * a body, a collider and a trigger for riders, so that people can land on it and be carried.
 * Meshes are static fields shared by the cabins and by each wheel built.
 */
using Content.Things;
using static Content.Things.Crafting;
using static Content.Things.Placing;

namespace Content.City.Props.Grounds;

/// <summary>Turns slowly above the sea; seen along the whole avenue, at whose end it stands.</summary>
static class FerrisWheel
{
    /// <summary>
    /// The cabins' pivots come down to 22 - 16 = 6 and their floors, 2.6 lower, to 3.4, which
    /// clears the platform with its top at 1.35.
    /// </summary>
    const float Radius = 16, Middle = 22;

    /// <summary>
    /// Also the number of spokes and crossbars in rims, so that there is one at each cabin.
    /// </summary>
    const int Cabins = 12;

    static readonly Color[] paints = [Palette.Red, Palette.Yellow, Palette.Teal, Palette.Orange, Palette.Blue, Palette.Rose];

    /// <summary>
    /// Needs paints to be declared above it. One mesh per colour is made and shared.
    /// </summary>
    static readonly Mesh[] looks = Array.ConvertAll(paints, Look);

    public static SceneObject Build()
    {
        // At 3 degrees per second a full turn takes 120 seconds.
        var wheel = new SceneObject("Wheel")
        {
            Components =
            {
                new MeshRenderer { mesh = rims },
                new MeshRenderer { mesh = bulbs, material = Palette.LampLight, castsShadow = false },
                new Rotor { degreesPerSecond = 3 },
            },
        }.At(0, Middle, 0);
        // The first cabin is at the top. With twelve cabins and six colours, cabins i and i + 6
        // match, so equal colours face each other across the hub.
        for (var i = 0; i < Cabins; i++)
        {
            var (sin, cos) = MathF.SinCos(i * MathF.Tau / Cabins);
            wheel.Children.Add(Cabin(looks[i % looks.Length]).At(sin * Radius, cos * Radius, 0));
        }
        var stand = Shaped("Ferris wheel", legs).With(new BoxCollider { center = new(0, 0.6f, 0), size = new(12, 1.2f, 7) });
        stand.Children.Add(wheel);
        return stand;
    }

    /// <summary>A cabin up to its roof, which is flat: whoever stands on a slope is pushed off it on the way.</summary>
    static readonly Mesh solid = Post(Palette.Chalk, 1, 2.05f, 0, -2.6f, sides: 6, top: 1.1f);

    /// <summary>Carries whoever lands on it.</summary>
    static SceneObject Cabin(Mesh look) => new("Cabin")
    {
        Components =
        {
            new MeshRenderer { mesh = look }, new Hanging(), new Body { isKinematic = true },
            new MeshCollider { mesh = solid, convex = true },
        },
        Children =
        {
            new SceneObject("Riders")
            {
                // The trigger reaches from -0.8 to 1.6, while the flat roof of solid ends at -2.6
                // + 2.05 = -0.55. It therefore starts a little below the roof and takes in whoever
                // stands on it.
                Layer = Layers.IgnoreRaycast,
                Components =
                {
                    new Body { isKinematic = true }, new MovingPlatformGeneric(),
                    new BoxCollider { isTrigger = true, center = new(0, 0.4f, 0), size = new(2.5f, 2.4f, 2.5f) },
                },
            },
        },
    };

    static readonly Mesh legs = Shapes.Combine(
        Leg(-8, -3.4f), Leg(8, -3.4f), Leg(-8, 3.4f), Leg(8, 3.4f),
        Beam(Palette.Steel, new(0, Middle, -3), new(0, Middle, 3), 0.9f),
        Box(Palette.Wood, 12, 1.2f, 7), Box(Palette.Red, 12.2f, 0.25f, 7.2f, 0, 1.1f),
        Box(Palette.Yellow, 2, 2.6f, 1.6f, 7.6f, 0, -5), Box(Palette.Red, 2.4f, 0.3f, 2, 7.6f, 2.6f, -5));

    static readonly Mesh rims = Shapes.Combine(
        Rim(-1.6f), Rim(1.6f), Beam(Palette.Chalk, new(0, Radius, -1.6f), new(0, Radius, 1.6f), 0.2f).Around(Cabins),
        Shapes.Cylinder(1.5f, 4.2f, 10).Turned(pitch: 90).Tinted(Palette.Red));

    /// <summary>
    /// Set at 1.85, just outside the rims at 1.6, and on the wheel like them, so both turn
    /// together.
    /// </summary>
    static readonly Mesh bulbs = Shapes.Combine(
        Shapes.Box(0.35f, 0.35f, 0.2f).Moved(0, Radius, -1.85f).Around(36),
        Shapes.Box(0.35f, 0.35f, 0.2f).Moved(0, Radius, 1.85f).Around(36),
        Shapes.Box(0.25f, 0.25f, 0.2f).Moved(0, Radius * 0.55f, 1.75f).Around(24));

    /// <summary>
    /// Spreads the foot and draws in the top: z = 3.4 gives 4.42 on the ground and 2.89 at the
    /// axle, which ends at 3. The wheel needs the space between the pairs, as its hub reaches to
    /// 2.1.
    /// </summary>
    static Mesh Leg(float x, float z) => Beam(Palette.Chalk, new(x, 0, z * 1.3f), new(0, Middle, z * 0.85f), 0.6f);

    static Mesh Rim(float z)
    {
        // The 24 here belongs to the angle in Edge; change both or the circles will gap or
        // overlap.
        var (outer, inner) = (Edge(Radius), Edge(Radius * 0.55f));
        return Shapes.Combine(outer.Around(24), inner.Around(24),
            Beam(Palette.Chalk, Vector3.Zero, new(0, Radius, 0), 0.14f).Around(Cabins))
            .Moved(0, 0, z);
    }

    /// <summary>One of 24 pieces of a circle.</summary>
    static Mesh Edge(float radius)
    {
        // Half a piece's angle, 7.5 degrees, to each side of the top, so that 24 copies turned by
        // 15 degrees meet end to end.
        var (sin, cos) = MathF.SinCos(MathF.PI / 24);
        return Beam(Palette.Chalk, new(-sin * radius, cos * radius, 0), new(sin * radius, cos * radius, 0), 0.3f);
    }

    /// <summary>
    /// Copies the mesh about the z axis, the wheel's axle, starting with an unturned copy, so
    /// callers model a part at the top.
    /// </summary>
    static Mesh Around(this Mesh mesh, int count)
    {
        var builder = new MeshBuilder();
        for (var i = 0; i < count; i++)
            builder.Add(mesh, Matrix4x4.CreateRotationZ(i * MathF.Tau / count));
        return builder.Build(mesh.Name);
    }

    /// <summary>Hangs from its origin, and is seen from below.</summary>
    static Mesh Look(Color paint) => Shapes.Combine(
        Shapes.Cylinder(1, 1, 6, 1.15f).Moved(0, -2.1f, 0).Tinted(paint),
        Post(Palette.Haze.Lighter(0.2f), 0.95f, 0.8f, 0, -1.6f, sides: 6),
        Shapes.Cylinder(1.25f, 0.25f, 6, 1.1f).Moved(0, -0.675f, 0).Tinted(paint.Darker(0.15f)),
        Box(Palette.Steel, 0.1f, 0.6f, 0.1f, 0, -0.6f));
}
