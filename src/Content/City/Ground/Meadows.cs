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
                var plant = Crafting.Trimmed(Grown(random, remoteness));
                plant.Transform.SetLocalPose(new(east, Outskirts.HeightAt(east, north) - 0.05f, north),
                    Maths.Euler(0, random.Next(360)));
                meadows.Children.Add(plant);
            }
        return meadows;
    }

    static SceneObject Grown(Random random, float remoteness) => random.Next(20) switch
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
