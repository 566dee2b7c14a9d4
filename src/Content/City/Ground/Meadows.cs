using Content.City.Plan;
using Content.Plants;
using Content.Things;

namespace Content.City.Ground;

/// <summary>What grows between the last pavement and the woods: flowers in drifts, bushes, rocks and single trees.</summary>
static class Meadows
{
    const float Step = 9, Nearest = 2.5f, Farthest = 30;

    /// <summary>Of the waves that decide where something grows; the rest is plain grass.</summary>
    const float Bare = -0.25f;

    /// <summary>Of the twenty from which each plant is drawn; the rest are trees.</summary>
    const int SmallKinds = 18;

    public static SceneObject Build()
    {
        var meadows = new SceneObject("Meadows");
        var (random, land) = (new Random(11), CityPlan.Border);
        for (var x = land.West; x < land.East; x += Step)
            for (var z = CityLayout.Grid.South + Step; z < land.North; z += Step)
            {
                var (east, north) = (x + random.NextSingle() * Step, z + random.NextSingle() * Step);
                var remoteness = Outskirts.Remoteness(east, north);
                if (remoteness is < Nearest or > Farthest || MathF.Sin(east * 0.11f) + MathF.Cos(north * 0.09f) < Bare)
                    continue;
                var kind = random.Next(20);
                var plant = Crafting.Trimmed(Grown(kind, remoteness));
                plant.Transform.SetLocalPose(new(east, Outskirts.HeightAt(east, north) - 0.05f, north),
                    Maths.Euler(0, random.Next(360)));
                var quality = kind < SmallKinds ? SeenFrom(meadows.Children.Count) : GraphicsQuality.Medium;
                meadows.Children.Add(plant.With(new GraphicsQualityDrivenObject { minAllowedQuality = quality }));
            }
        return meadows;
    }

    /// <summary>The finer the picture, the denser small plants grow: one in ten, half of them, all.</summary>
    static GraphicsQuality SeenFrom(int number) => (number % 10) switch
    {
        0 => GraphicsQuality.Medium,
        < 5 => GraphicsQuality.High,
        _ => GraphicsQuality.VeryHigh,
    };

    static SceneObject Grown(int kind, float remoteness) => kind switch
    {
        < 11 => Greenery.WildFlowers(),
        < 14 => Greenery.Bush(),
        < 16 => Greenery.FlowerBush(),
        < 18 => Greenery.Rock(),
        _ when remoteness < 8 => Greenery.GrassTuft(),
        18 => Trees.Pine(),
        _ => Trees.Birch(),
    };
}
