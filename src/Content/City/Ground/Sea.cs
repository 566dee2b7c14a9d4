using Content.City.Plan;

namespace Content.City.Ground;

/// <summary>Light where it is shallow, with foam along the beach.</summary>
static class Sea
{
    const float Reach = 1500, Depth = 20;

    /// <summary>Metres from the waterline, and the colour there.</summary>
    static readonly (float Distance, Color Color)[] bands =
    [
        (-2, Palette.Chalk), (0.5f, Palette.Chalk), (3, Palette.Sea.Lighter(0.45f)), (18, Palette.Sea.Lighter(0.25f)),
        (60, Palette.Sea), (200, Palette.Sea.Darker(0.12f)), (600, Palette.Sea.Darker(0.2f)), (Reach, Palette.Sea.Darker(0.2f)),
    ];

    static readonly Material water = new() { Name = "Sea", gloss = 0.8f };

    public static SceneObject Build()
    {
        var (border, line) = (CityPlan.Border, Waterline());
        var (from, width) = (border.West - Reach, border.Width + 2 * Reach);
        return new("Sea")
        {
            Layer = Layers.Water, Tag = Tags.Water,
            Components =
            {
                new Water(),
                new WaterSplashesDetector
                {
                    WaterSplashEffect = Resources.Load<SceneObject>("Effects/SeaSplash")!.Find<GameplayEffect>(),
                },
                new MeshRenderer { mesh = Surface(from, from + width, line), material = water, isStatic = true,
                    castsShadow = false },
                new BoxCollider
                {
                    isTrigger = true, center = new(from + width / 2, CityPlan.SeaLevel - Depth / 2, line - Reach / 2),
                    size = new(width, Depth, Reach),
                },
            },
            Children = { Surface(new(from + width / 2, line - Reach / 2), new(width, Reach)), Underside(from, from + width, line) },
        };
    }

    /// <summary>What shots and ropes meet.</summary>
    static SceneObject Surface(Vector2 center, Vector2 size) => new("Surface")
    {
        Layer = Layers.Water, Tag = Tags.WaterSplash,
        Components =
        {
            new BoxCollider { isTrigger = true, center = new(center.X, CityPlan.SeaLevel, center.Y), size = new(size.X, 0.04f, size.Y) },
        },
    };

    /// <summary>A bright ceiling for those who dive.</summary>
    static SceneObject Underside(float west, float east, float line)
    {
        var light = new MeshBuilder { Color = Palette.Haze.Lighter(0.35f) };
        light.Quad(new(west, 0, line - Reach), new(east, 0, line - Reach), new(east, 0, line), new(west, 0, line));
        return new("Underside")
        {
            Layer = Layers.Water, Transform = { LocalPosition = new(0, CityPlan.SeaLevel - 0.03f, 0) },
            Components = { new MeshRenderer { mesh = light.Build("Underside"), material = new Material { glow = 0.9f }, castsShadow = false } },
        };
    }

    /// <summary>Where the beach goes under.</summary>
    static float Waterline()
    {
        var (x, z) = (CityPlan.Surroundings[0].Ground.Center.X, CityPlan.Surroundings[0].Ground.South);
        while (Outskirts.HeightAt(x, z) > CityPlan.SeaLevel)
            z -= 0.5f;
        return z;
    }

    static Mesh Surface(float west, float east, float line)
    {
        const int Columns = 24;
        var builder = new MeshBuilder();
        foreach (var (distance, color) in bands)
            for (var column = 0; column <= Columns; column++)
            {
                builder.Color = color;
                builder.Vertex(new(Maths.Lerp(west, east, (float)column / Columns), CityPlan.SeaLevel, line - distance),
                    Vector3.UnitY);
            }
        for (var band = 1; band < bands.Length; band++)
            for (var column = 0; column < Columns; column++)
            {
                var (near, far) = ((band - 1) * (Columns + 1) + column, band * (Columns + 1) + column);
                builder.Face(far, near, near + 1).Face(far, near + 1, far + 1);
            }
        return builder.Build("Sea");
    }
}
