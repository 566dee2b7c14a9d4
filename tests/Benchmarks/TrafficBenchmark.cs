using Bots;

namespace Benchmarks;

/// <summary>The traffic around the busiest corners and all over the city, a few minutes at each, with strict eyes on every car.</summary>
static class TrafficBenchmark
{
    static readonly int[] seeds = [.. (Environment.GetEnvironmentVariable("SEEDS") ?? "1 2 3").Split(' ').Select(int.Parse)];
    static readonly float seconds = float.Parse(Environment.GetEnvironmentVariable("SECONDS_EACH") ?? "1200");

    /// <summary>On the pavement beside the crossings of the avenue and the streets of the old town, and further out.</summary>
    static readonly Vector3[] corners =
        [new(668, 0.3f, 598), new(642, 0.3f, 498), new(558, 0.3f, 693), new(668, 0.3f, 793), new(768, 0.3f, 482),
        .. StreetCorners.All.Select(static corner => corner.Place)];

    [Benchmark("traffic_faults")]
    static double Faults()
    {
        var count = 0;
        foreach (var seed in seeds)
        {
            World.Reset();
            Preferences.DeleteAll();
            Preferences.SetInt("SaveRoot>settingsSave|Param:graphicQuality", 3);
            Time.IsScripted = true;
            Chance.Seed(seed);
            SceneLoader.Load(SceneNames.GameScene);
            var watch = new TrafficWatch();
            foreach (var corner in Environment.GetEnvironmentVariable("CORNER") is { } one ? [corners[int.Parse(one)]] : corners)
            {
                ServiceLocator.GetPlayerModel().Transform!.Position = corner;
                for (var frame = 0; frame < seconds / corners.Length / Time.PhysicsStep; frame++)
                {
                    Loop.Frame(Time.PhysicsStep);
                    watch.Look();
                }
            }
            foreach (var fault in watch.Faults)
                Console.WriteLine($"  {seed}: {fault}");
            Console.WriteLine($"  {seed}: {watch.Summary}");
            count += watch.Count;
        }
        return count;
    }
}
