using Content.City.Plan;
using Content.Plants;

namespace Content.City.Ground;

/// <summary>Trees on the hills, to look at from below. Nobody bumps into them.</summary>
static class Woods
{
    /// <summary>Metres from tree to tree, and from flat land to the first and the last ones.</summary>
    const float Step = 13, Nearest = 22, Farthest = 125;

    /// <summary>Trees stand only on the crests of a slow wave, -1 to 1, that runs over the land: between them are glades.</summary>
    const float Glade = 0.15f;

    static readonly Mesh[] trees =
    [
        Shapes.Combine(Trunk(1.6f).Vanishing(), Shapes.Combine(Layer(2.3f, 5, 1.4f), Layer(1.6f, 4, 4.4f))
            .Graded(Palette.Pine.Darker(0.25f), Palette.Pine.Lighter(0.12f)).Yielding()),
        Shapes.Combine(Trunk(2.6f).Vanishing(), Leaves.Ball(2.3f, Palette.Leaf.Darker(0.12f), 0, 4, 0, 6),
            Leaves.Ball(1.5f, Palette.Leaf, 0.7f, 5.5f, 0.4f, 6)),
    ];

    public static SceneObject Build()
    {
        var woods = new Patchwork("Trees");
        var (random, land) = (new Random(7), CityPlan.Border);
        for (var x = land.West; x < land.East; x += Step)
            for (var z = CityLayout.Grid.South; z < land.North; z += Step)
            {
                // Two conifers for each leafy tree.
                var (at, size, kind) = (new Vector2(x, z) + new Vector2(random.NextSingle(), random.NextSingle()) * Step,
                    0.8f + random.NextSingle(), random.Next(3) / 2);
                var remoteness = Outskirts.Remoteness(at.X, at.Y);
                var wave = MathF.Sin(at.X * 0.03f) * MathF.Cos(at.Y * 0.037f + 1);
                if (remoteness is < Nearest or > Farthest || wave < Glade)
                    continue;
                woods.At(at.X, at.Y)
                    .Add(trees[kind], Matrix4x4.CreateScale(size) * Matrix4x4.CreateTranslation(at.X,
                        Outskirts.HeightAt(at.X, at.Y), at.Y));
            }
        return new("Woods")
        {
            Components = { new GraphicsQualityDrivenObject { minAllowedQuality = GraphicsQuality.Medium } },
            Children =
            {
                woods.Meshes.Select(trees => new SceneObject("Trees")
                {
                    Components = { new MeshRenderer { mesh = trees, isStatic = true, castsShadow = false } },
                }),
            },
        };
    }

    /// <summary>It goes on a little below the ground, which is steep here.</summary>
    static Mesh Trunk(float height) => Shapes.Box(0.5f, height + 1, 0.5f).Standing().Moved(0, -1, 0).Tinted(Palette.Bark);

    static Mesh Layer(float radius, float height, float from) =>
        Shapes.Cone(radius, height, 6).Standing().Moved(0, from, 0).Faceted();
}
