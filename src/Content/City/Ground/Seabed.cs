using Content.City.Landmarks;
using Content.City.Plan;

namespace Content.City.Ground;

/// <summary>What grows and lies before the beach, for those who dive.</summary>
static class Seabed
{
    const int Count = 260;

    /// <summary>Where the water is deep enough to swim in.</summary>
    static readonly Area bay = new(260, 100, 1040, 196);

    /// <summary>Light comes from all sides down here.</summary>
    static readonly Material living = new() { Name = "Living sea", glow = 0.3f };

    static readonly Mesh[] kinds =
    [
        Weed(Palette.Pine, 2.6f), Weed(Palette.Leaf.Darker(0.2f), 1.7f), Weed(Palette.Brick, 1.2f),
        Coral(Palette.Rose), Coral(Palette.Orange), Coral(Palette.Violet), Stone(1), Stone(1.8f), Star(Palette.Orange), Star(Palette.Red),
    ];

    public static SceneObject Build()
    {
        var (random, bed) = (new Random(7), new SceneObject("Seabed") { Layer = Layers.Water });
        for (var i = 0; i < Count; i++)
        {
            // Clumps of a kind, with bare sand between them.
            var (x, z) = (random.Between(bay.West, bay.East), random.Between(bay.South, bay.North));
            for (var more = random.Next(1, 6); more > 0; more--)
            {
                var thing = Thing(kinds[i % kinds.Length], x + random.Between(-3, 3), z + random.Between(-3, 3), random);
                if (!SeaTunnel.Ground.Contains(thing.Transform.LocalPosition))
                    bed.Children.Add(thing);
            }
        }
        return bed;
    }

    static SceneObject Thing(Mesh mesh, float x, float z, Random random) => new(mesh.Name)
    {
        Transform =
        {
            LocalPosition = new(x, Outskirts.HeightAt(x, z) - 0.05f, z), LocalEulerAngles = new(0, random.Next(360), 0),
            LocalScale = new(random.Between(0.7f, 1.5f)),
        },
        Components = { new MeshRenderer { mesh = mesh, material = living, isStatic = true, castsShadow = false } },
    };

    /// <summary>Ribbons that lean one way, as if a current went through them.</summary>
    static Mesh Weed(Color color, float height)
    {
        var builder = new MeshBuilder();
        for (var leaf = 0; leaf < 6; leaf++)
        {
            var (sin, cos) = MathF.SinCos(leaf * 2.4f);
            var (foot, side) = (new Vector3(cos, 0, sin) * 0.25f, new Vector3(-sin, 0, cos) * 0.07f);
            builder.Color = color.Lighter(leaf % 3 * 0.07f);
            for (var part = 0; part < 3; part++)
            {
                var (low, high) = (At(part), At(part + 1));
                builder.Quad(low - side, high - side, high + side, low + side).Quad(low + side, high + side, high - side, low - side);
            }

            Vector3 At(int knot) =>
                foot + new Vector3(0.12f * knot * knot, height * (1 - leaf * 0.08f) * knot / 3, 0.15f * MathF.Sin(knot * 2 + leaf));
        }
        return builder.Build("Weed");
    }

    static Mesh Coral(Color color)
    {
        var builder = new MeshBuilder();
        for (var branch = 0; branch < 7; branch++)
            builder.Add(Shapes.Cylinder(0.1f, 0.8f, 5, 0.05f).Moved(0, 0.4f, 0).Turned(pitch: 12 + branch * 6, yaw: branch * 51)
                .Tinted(color.Lighter(branch % 3 * 0.08f)));
        return builder.Build("Coral");
    }

    static Mesh Stone(float size) => Shapes.Sphere(size, 6).Scaled(1.3f, 0.6f, 1).Faceted()
        .Graded(Palette.Slate, Palette.Stone.Lighter(0.05f));

    static Mesh Star(Color color)
    {
        var builder = new MeshBuilder { Color = color };
        for (var arm = 0; arm < 5; arm++)
            builder.Add(Shapes.Cone(0.09f, 0.4f, 4).Turned(pitch: 90).Moved(0, 0.09f, 0.2f).Turned(yaw: arm * 72).Tinted(color));
        return builder.Build("Starfish");
    }
}
