using Bots;

namespace Benchmarks;

/// <summary>The streets at the busiest quality.</summary>
static class SteadyLifeBenchmarks
{
    const float SecondsBefore = 300;

    /// <summary>Of somebody who strolls about, sits and flies.</summary>
    static readonly int[] sightseers = [1, 2, 3];

    /// <summary>The frames that took new memory in five minutes of each of them, who have just come into the city.</summary>
    [Benchmark("steady_life_greedy_frames")]
    static double GreedyFrames() => sightseers.Sum(static seed =>
    {
        World.Reset();
        using var play = Begin(seed, sightseeing: true);
        // Behind the loading screen, and the gift for a new player.
        play.Run(8);
        play.Run(300);
        Console.WriteLine(
            $"  {seed}: {play.Frames.FrugalShare:P3} of the frames take nothing, the greediest {play.Frames.MostBytes:N0} bytes");
        return play.Frames.GreedyCount;
    });

    /// <summary>Somebody drives, fights and flees from the police for five minutes: the slowest frame but one in a hundred.</summary>
    [Benchmark("wild_life_milliseconds")]
    static double Milliseconds()
    {
        using var play = Begin(seed: 1, sightseeing: false);
        play.Run(SecondsBefore);
        play.Run(300);
        Console.WriteLine(
            $"  half of the frames take {play.Frames.Milliseconds(0.5):0.0} ms, the longest {play.Frames.Milliseconds(1):0.0}; "
            + $"{play.Frames.MeanBytes:0} bytes a frame");
        return play.Frames.Milliseconds(0.99);
    }

    static Playthrough Begin(int seed, bool sightseeing)
    {
        Preferences.DeleteAll();
        Preferences.SetInt("SaveRoot>settingsSave|Param:graphicQuality", 3);
        return new(seed, sightseeing);
    }
}
