using Bots;

namespace Benchmarks;

/// <summary>Through every place that has a door, and back to the city: what one round more leaves behind.</summary>
static class RoundTripBenchmark
{
    /// <summary>In each place.</summary>
    const int Frames = 100;

    [Benchmark("round_through_all_places_megabytes")]
    static double Growth()
    {
        // The first round meets everything for the first time.
        Travel();
        var before = Travel();
        return Travel() - before;
    }

    /// <returns>What the city holds afterwards.</returns>
    static float Travel()
    {
        foreach (var type in Enum.GetValues<SceneType>().Where(type => type != SceneType.Game))
            if (type.GetSceneName() is { } name && SceneLoader.Knows(name))
                Visit(name);
        Visit(SceneNames.GameScene);
        return Scales.Weigh();
    }

    static void Visit(string scene)
    {
        Chance.Seed(1);
        SceneLoader.Load(scene);
        for (var frame = 0; frame < Frames; frame++)
            Loop.Frame(Time.PhysicsStep);
    }
}
