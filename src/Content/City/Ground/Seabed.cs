using App.Scenery;
using Content.City.Landmarks;
using Content.City.Plan;

namespace Content.City.Ground;

/// <summary>What grows, lies and swims before the beach, for those who dive. Most of it is around the pier and the tunnel.</summary>
static class Seabed
{
    /// <summary>Metres: so many are seen together at most.</summary>
    const float Square = 40;

    /// <summary>Where the water is deep enough to swim in.</summary>
    static readonly Area bay = new(260, 100, 1040, 196);

    /// <summary>To where people come: around pier and tunnel, and off the quay.</summary>
    static readonly Area[] reefs = [new(570, 90, 766, 214), new(925, 116, 1015, 186)];

    /// <summary>Light comes from all sides down here.</summary>
    static readonly Material living = new() { Name = "Living sea", glow = 0.3f };

    static readonly Mesh[] corals =
    [
        SeaLife.Coral(Palette.Rose), SeaLife.Coral(Palette.Orange), SeaLife.Coral(Palette.Violet.Lighter(0.2f)), SeaLife.Fan(Palette.Red),
        SeaLife.Fan(Palette.Lilac), SeaLife.Tubes(Palette.Yellow), SeaLife.Tubes(Palette.Rose.Lighter(0.2f)), SeaLife.Table(Palette.Teal),
        SeaLife.Table(Palette.Peach),
    ];

    static readonly Mesh[] weeds =
        [SeaLife.Weed(Palette.Pine, 2.6f), SeaLife.Weed(Palette.Leaf.Darker(0.2f), 1.7f), SeaLife.Weed(Palette.Brick, 1.2f)];

    static readonly Mesh[] stones = [SeaLife.Stone(1), SeaLife.Stone(1.8f), SeaLife.Stone(2.9f)];

    static readonly Mesh[] stars = [SeaLife.Star(Palette.Orange), SeaLife.Star(Palette.Red)];

    static readonly Mesh grass = SeaLife.Grass(), kelp = SeaLife.Kelp(6.2f), shortKelp = SeaLife.Kelp(4.4f);

    /// <param name="dense">On every thousand square metres.</param>
    public static int CountOf(this Area area, float dense) => (int)(area.Width * area.Depth / 1000 * dense);

    public static SceneObject Build()
    {
        var (random, bed) = (new Random(7), new Patchwork("Sea life", Square));
        // Nobody swims through them. They stay when their picture goes, for whatever sinks there.
        var rocks = new SceneObject("Rocks");
        for (var i = 0; i < 150; i++)
            Around(new(random.Between(bay.West, bay.East), random.Between(bay.South, bay.North)),
                [random.Pick(i % 3 == 0 ? stones : i % 3 == 1 ? weeds : corals)], random.Next(1, 5), 3);
        var life = new SceneObject("Life") { Layer = Layers.Water, Children = { SeaLight.Build() } };
        foreach (var reef in reefs)
        {
            Overgrow(reef);
            life.Children.Add(
            [
                Shoals.Build(reef).With(new GraphicsQualityDrivenObject { minAllowedQuality = GraphicsQuality.Medium }),
                SeaLife.Shafts(reef).With(new GraphicsQualitiesDrivenObject
                    { AllowedInQualities = [GraphicsQuality.Medium, GraphicsQuality.High, GraphicsQuality.VeryHigh] }),
            ]);
        }
        life.Children.Add(bed.Meshes.Select(static mesh => new SceneObject("Growth")
        {
            Layer = Layers.Water, Components = { new MeshRenderer { mesh = mesh, material = living, castsShadow = false } },
        }));
        return new("Seabed") { Components = { new SeenByDivers { things = life } }, Children = { life, rocks } };

        // Islands of rock, meadows, and woods between them.
        void Overgrow(Area reef)
        {
            foreach (var middle in Spread(reef, 19))
            {
                Around(middle, stones, 3, 1.8f);
                Around(middle, corals, 9, 3.6f);
                Around(middle, weeds, 3, 4.5f);
                Around(middle, stars, 1, 5);
            }
            foreach (var middle in Spread(reef, 14))
                Around(middle, [grass], random.Next(6, 17), 5);
            foreach (var middle in Spread(reef, 20))
                Around(middle, [kelp, shortKelp], random.Next(2, 6), 3);
        }

        // One place in each square of so many metres, so that no ground stays bare.
        IEnumerable<Vector2> Spread(Area area, float apart)
        {
            for (var x = area.West; x < area.East; x += apart)
                for (var z = area.South; z < area.North; z += apart)
                    yield return new(x + random.Between(0, apart), z + random.Between(0, apart));
        }

        void Around(Vector2 middle, Mesh[] kinds, int count, float reach)
        {
            for (; count > 0; count--)
            {
                var (x, z) = (middle.X + random.Between(-reach, reach), middle.Y + random.Between(-reach, reach));
                var (kind, ground) = (random.Pick(kinds), Outskirts.HeightAt(x, z) - 0.05f);
                // Nothing looks out of the water, and no stone is in the way of whoever swims above it.
                var below = stones.Contains(kind) ? 1.6f : 0.4f;
                var size = MathF.Min(random.Between(0.7f, 1.4f), (CityPlan.SeaLevel - below - ground) / kind.Bounds.Max.Y);
                var turn = random.Between(0, MathF.Tau);
                if (size <= 0 || SeaTunnel.Ground.Shrunk(-kind.Bounds.Extents.X).Contains(new(x, 0, z)))
                    continue;
                bed.At(x, z).Add(kind, Matrix4x4.CreateScale(size) * Matrix4x4.CreateRotationY(turn)
                    * Matrix4x4.CreateTranslation(x, ground, z));
                if (stones.Contains(kind))
                    rocks.Children.Add(new SceneObject("Rock")
                    {
                        Layer = Layers.Water, Components = { new MeshCollider { mesh = kind, convex = true } },
                        Transform =
                        {
                            LocalPosition = new(x, ground, z), LocalScale = new(size),
                            LocalRotation = Quaternion.CreateFromAxisAngle(Vector3.UnitY, turn),
                        },
                    });
            }
        }
    }
}
