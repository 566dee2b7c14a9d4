using Bots;

namespace Benchmarks;

/// <summary>The busiest quality, after everything has been seen once.</summary>
static class SteadyLifeBenchmarks
{
    const float SecondsBefore = 300;

    /// <summary>Somebody strolls about: what a frame takes of new memory.</summary>
    [Benchmark("steady_life_bytes")]
    static double Bytes()
    {
        var play = Begin(sightseeing: true);
        play.Run(60);
        Console.WriteLine($"  {play.Frames.FrugalShare:P1} of the frames take nothing, the greediest {play.Frames.MostBytes:N0} bytes");
        return play.Frames.MeanBytes;
    }

    /// <summary>Somebody drives, fights and flees from the police for five minutes: the slowest frame but one in a hundred.</summary>
    [Benchmark("wild_life_milliseconds")]
    static double Milliseconds()
    {
        var play = Begin(sightseeing: false);
        play.Run(300);
        Console.WriteLine($"  half of the frames take {play.Frames.Milliseconds(0.5):0.0} ms, the longest {play.Frames.Milliseconds(1):0.0}; "
            + $"{play.Frames.MeanBytes:0} bytes a frame");
        return play.Frames.Milliseconds(0.99);
    }

    static Playthrough Begin(bool sightseeing)
    {
        Preferences.DeleteAll();
        Preferences.SetInt("SaveRoot>settingsSave|Param:graphicQuality", 3);
        var play = new Playthrough(seed: 1, sightseeing);
        play.Run(SecondsBefore);
        return play;
    }
}
