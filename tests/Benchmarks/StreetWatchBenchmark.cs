/*
 * Lets a sightseeing player loose in the city once for each seed and returns how many faults all
 * the runs saw together, printing each one. World and preferences are reset before every run, so
 * that none inherits anything from the one before.
 */
using Bots;

namespace Benchmarks;

/// <summary>Somebody who only stands, runs and flies about, and looks closely.</summary>
static class StreetWatchBenchmark
{
    /// <summary>
    /// SEEDS holds whole numbers with single spaces between them: "4 7" makes two runs, and an
    /// empty piece fails to parse.
    /// </summary>
    static readonly int[] seeds = [.. (Environment.GetEnvironmentVariable("SEEDS") ?? "1 2 3").Split(' ').Select(int.Parse)];
    static readonly float seconds = float.Parse(Environment.GetEnvironmentVariable("SECONDS_EACH") ?? "300");

    [Benchmark("tricks_seen")]
    static double Tricks()
    {
        var count = 0;
        foreach (var seed in seeds)
        {
            World.Reset();
            Preferences.DeleteAll();
            Preferences.SetInt("SaveRoot>settingsSave|Param:graphicQuality", 3);
            var play = new Playthrough(seed, sightseeing: true);
            play.Run(seconds);
            foreach (var fault in play.Faults)
                Console.WriteLine($"  {seed}: {fault}");
            Console.WriteLine($"  {seed}: {play.Company}");
            count += play.Faults.Count;
        }
        return count;
    }
}
