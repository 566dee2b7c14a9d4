/*
 * Builds hairdos as meshes around the head and wraps some of them as pieces to wear. Mohawk,
 * Tower, Cloud and Curlers pass a finished mesh to Worn; the spikes are made here as a mesh only.
 * All builds its eight meshes anew at every read, so keep the result rather than reading it in a
 * loop. Nothing is drawn at random: the same colours give the same hair.
 */
using Content.People;
using static Content.Places.Salon.Customers.Locks;

namespace Content.Places.Salon;

/// <summary>Hair that needs help, or has had too much of it. Modelled around the joint of the head.</summary>
static class WildHair
{
    public static Piece Mohawk(Color color) => Worn("Mohawk", MohawkMesh(color));

    public static Piece Tower(Color color) => Worn("Tower", TowerMesh(color));

    public static Piece Cloud(Color color) => Worn("Cloud", CloudMesh(color));

    public static Piece Curlers(Color hair, Color curlers) => Worn("Curlers", CurlersMesh(hair, curlers));

    /// <summary>One of each, for the shelf.</summary>
    public static Mesh[] All =>
    [
        MohawkMesh(Palette.Green), TowerMesh(Palette.Rose), CloudMesh(Palette.Orange), SpikesMesh(Palette.Blue),
        CloudMesh(Palette.Lilac), SpikesMesh(Palette.Yellow), MohawkMesh(Palette.Red), TowerMesh(Palette.Haze),
    ];

    /// <summary>
    /// The mesh is built before the piece and held by the lambda, so dressing several heads with
    /// one piece doesn't build it again.
    /// </summary>
    static Piece Worn(string name, Mesh mesh) => new(name, Skin.None, (into, _) => into.Shell(HumanBone.Head, mesh));

    /// <summary>A row of blades from the forehead to the neck.</summary>
    public static Mesh MohawkMesh(Color color)
    {
        var blades = new List<Mesh>();
        for (var i = 0; i < 8; i++)
        {
            // Tallest between the third and fourth blade: 0.23 for i = 2 and 3, 0.19 for i = 0 and
            // 0.15 for i = 7.
            var height = 0.24f - MathF.Abs(i - 2.5f) * 0.02f;
            // The blade is raised before it is turned, so the turn fans it round the head instead
            // of tipping it on the spot. The pitch runs from 50 in front to -111 at the neck.
            blades.Add(Shapes.Cone(0.045f, height, 6).Standing().Scaled(0.45f, 1, 1).Moved(0, 0.08f, 0)
                .Turned(pitch: 50 - i * 23).Graded(color.Darker(0.2f), color.Lighter(0.15f)).Moved(Middle.X, Middle.Y, Middle.Z));
        }
        return Shapes.Combine([.. blades]);
    }

    /// <summary>Combed up, coil on coil, with a ribbon.</summary>
    public static Mesh TowerMesh(Color color)
    {
        // From the lowest coil to the top. One more entry adds a coil, 0.07 higher and a little
        // further back.
        float[] widths = [0.118f, 0.128f, 0.125f, 0.112f, 0.09f, 0.06f];
        var coils = new List<Mesh>();
        for (var i = 0; i < widths.Length; i++)
            coils.Add(Shapes.Sphere(widths[i], 10).Scaled(1, 0.5f, 1).Moved(0, 0.2f + i * 0.07f, -0.025f - i * 0.006f)
                .Tinted(i % 2 == 0 ? color : color.Darker(0.08f)));
        // The ribbon lies between the first two coils, at 0.2 and 0.27, and shows because its
        // 0.134 is wider than either.
        coils.Add(Shapes.Cylinder(0.134f, 0.022f, 14).Moved(0, 0.235f, -0.03f).Tinted(Palette.Red));
        // Covers the head itself, and reaches up into the lowest coil so that no gap shows.
        coils.Add(Shapes.Sphere(0.115f, 12).Scaled(0.9f, 1, 1).Moved(0, 0.15f, -0.008f).Tinted(color));
        return Shapes.Combine([.. coils]);
    }

    /// <summary>Far too many curls.</summary>
    static Mesh CloudMesh(Color color)
    {
        var puffs = new List<Mesh>();
        for (var i = 0; i < 34; i++)
        {
            // Evenly over a ball; the face stays free.
            var up = 1 - (i + 0.5f) / 34 * 1.65f;
            // About 137.5 degrees a step, the golden angle, so puffs don't line up in columns.
            var (sin, cos) = MathF.SinCos(i * 2.4f);
            var way = new Vector3(sin * MathF.Sqrt(1 - up * up), up, cos * MathF.Sqrt(1 - up * up));
            // Height alone spares the first nine puffs. The one at i = 13 is dropped: up is 0.34
            // and it points almost straight ahead.
            if (way.Z > 0.25f && up < 0.55f)
                continue;
            puffs.Add(Puff(Middle + way * 0.155f, 0.075f, i, color));
        }
        return Shapes.Combine([.. puffs]);
    }

    /// <summary>
    /// Spreads up to 22 cones over the upper half of the head, from upright to nearly level, on a
    /// ball that hides their feet.
    /// </summary>
    public static Mesh SpikesMesh(Color color)
    {
        var spikes = new List<Mesh> { Shapes.Sphere(0.112f, 10).Scaled(0.92f, 1, 1.02f).Moved(0, 0.145f,
            -0.03f).Tinted(color.Darker(0.15f)) };
        for (var i = 0; i < 22; i++)
        {
            // The height goes from 0.98 down to 0.07, so no spike points downwards.
            var (up, yaw) = (1 - (i + 0.5f) / 22 * 0.95f, i * 137.5f);
            // None before the eyes.
            if (up < 0.6f && MathF.Abs(Maths.DeltaAngle(yaw, 0)) < 55)
                continue;
            // The tilt must come before the yaw. The other way round, the yaw would only spin each
            // cone about its own axis and all would lean forwards.
            spikes.Add(Shapes.Cone(0.035f, 0.16f, 5).Standing().Moved(0, 0.08f, 0).Graded(color.Darker(0.1f),
                color.Lighter(0.25f))
                .Turned(pitch: MathF.Acos(up) * Maths.RadiansToDegrees).Turned(yaw: yaw).Moved(0, 0.14f, -0.03f));
        }
        return Shapes.Combine([.. spikes]);
    }

    /// <summary>Three rows of rollers, before the hood.</summary>
    static Mesh CurlersMesh(Color hair, Color curlers)
    {
        var parts = new List<Mesh> { Shapes.Sphere(0.112f, 12).Scaled(0.9f, 1, 1.04f).Moved(0, 0.138f, -0.028f).Tinted(hair) };
        // Fifteen rollers: five steps from front to back, three across. Each is laid across the
        // head, raised, rolled to its column and then pitched to its row, from 42 to -94 degrees.
        // The core is thinner but 0.004 longer than the roller, so hair shows at both ends.
        for (var row = 0; row < 5; row++)
            for (var column = -1; column <= 1; column++)
                parts.Add(Shapes.Combine(
                        Shapes.Cylinder(0.026f, 0.07f, 8).Tinted(curlers), Shapes.Cylinder(0.021f, 0.074f, 8).Tinted(hair))
                    .Turned(roll: 90).Moved(0, 0.118f, 0).Turned(roll: -column * 38).Turned(pitch: 42 - row * 34)
                    .Moved(Middle.X, Middle.Y, Middle.Z));
        return Shapes.Combine([.. parts]);
    }
}
