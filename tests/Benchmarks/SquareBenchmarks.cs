namespace Benchmarks;

/// <summary>The square with everybody on it, as it is played.</summary>
static class SquareBenchmarks
{
    const int Frames = 500;

    /// <summary>While people stroll, sit and play, with nothing thrown and nobody knocked over.</summary>
    [Benchmark("square_allocated_bytes_per_frame")]
    static double Allocated()
    {
        SceneLoader.Load("Square");
        // Until everybody has been everywhere and all buffers are as large as they get.
        for (var round = 0; round < 10; round++)
            Run();
        var before = GC.GetAllocatedBytesForCurrentThread();
        Run();
        return (GC.GetAllocatedBytesForCurrentThread() - before) / (double)Frames;
    }

    [Benchmark("square_frame_milliseconds")]
    static double Frame()
    {
        SceneLoader.Load("Square");
        return Measure.BestMilliseconds(10, Run) / Frames;
    }

    static void Run()
    {
        for (var i = 0; i < Frames; i++)
            Loop.Frame(0.016f);
    }
}
