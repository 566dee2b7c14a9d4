using Bots;
using Platform;
using Platform.Graphics;

namespace Benchmarks;

/// <summary>Through every place that has a door, and back to the city: what further rounds leave behind.</summary>
static class RoundTripBenchmark
{
    const float Megabyte = 1 << 20;

    /// <summary>In each place.</summary>
    const int Frames = 100, Pictures = 20;

    /// <summary>With drawing.</summary>
    const int Rounds = 14;

    [Benchmark("round_through_all_places_megabytes")]
    static double Growth()
    {
        MeetEverything();
        Travel(Stay);
        var before = Scales.Weigh();
        Travel(Stay);
        return Scales.Weigh() - before;
    }

    /// <summary>What all but the first round add to the process, with what the driver keeps of meshes and pictures.</summary>
    [Benchmark("fourteen_drawn_rounds_megabytes")]
    static double DrawnGrowth()
    {
        var window = SharedWindow.Open();
        var sizes = new float[Rounds];
        for (var round = 0; round < Rounds; round++)
        {
            Travel(() => Watch(window));
            // First of all, this waits for songs that are being recorded.
            var managed = Scales.Weigh();
            sizes[round] = WeighProcess(window);
            Console.WriteLine($"  {round + 1}: {sizes[round]:0} MB, {managed:0} of them managed; "
                + $"{GlObject.Living} things on the graphics card");
        }
        return sizes[^1] - sizes[0];
    }

    /// <summary>What is only made in some place is there then.</summary>
    public static void MeetEverything() => Travel(Stay);

    static void Travel(Action stay)
    {
        foreach (var type in Enum.GetValues<SceneType>().Where(static type => type != SceneType.Game).Append(SceneType.Game))
            if (type.GetSceneName() is { } name && SceneLoader.Knows(name))
            {
                Chance.Seed(1);
                SceneLoader.Load(name);
                stay();
            }
    }

    static void Stay()
    {
        for (var frame = 0; frame < Frames; frame++)
            Loop.Frame(Time.PhysicsStep);
    }

    static void Watch(GameWindow window)
    {
        SharedWindow.WaitBehindCover();
        for (var picture = 0; picture < Pictures; picture++)
            window.Frame(Time.PhysicsStep);
    }

    /// <summary>In megabytes, without what nobody holds any more.</summary>
    static float WeighProcess(GameWindow window)
    {
        // What the collector finds on the graphics card is freed with the next picture.
        for (var time = 0; time < 2; time++)
        {
            GC.Collect(GC.MaxGeneration, GCCollectionMode.Aggressive, blocking: true, compacting: true);
            GC.WaitForPendingFinalizers();
            window.Draw();
        }
        return Environment.WorkingSet / Megabyte;
    }
}
