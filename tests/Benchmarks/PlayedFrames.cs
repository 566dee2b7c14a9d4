using System.Diagnostics;
using App.Util;

namespace Benchmarks;

/// <summary>A whole frame of the real game without a graphics card: the city's life at its fullest, physics and the picture.</summary>
static class PlayedFrames
{
    /// <summary>Until the streets are full.</summary>
    const int SecondsBefore = 45;

    const int Frames = 300;

    [Benchmark("lowest_quality_frame_milliseconds")]
    static double Lowest() => Median(GraphicsQuality.Low);

    /// <summary>What a player has who never opened the options.</summary>
    [Benchmark("first_start_frame_milliseconds")]
    static double FirstStart() => Median(GraphicsQuality.VeryHigh);

    static double Median(GraphicsQuality quality)
    {
        var window = SharedWindow.Open();
        Preferences.DeleteAll();
        Preferences.SetInt("SaveRoot>settingsSave|Param:graphicQuality", (int)quality);
        SceneLoader.Load(SceneNames.GameScene);
        World.FindAll<QualityManager>().First().SetQualityLevel((int)quality);
        for (var frame = 0; frame < SecondsBefore / Time.PhysicsStep; frame++)
            Loop.Frame(Time.PhysicsStep);
        var times = new List<double>();
        for (var frame = 0; frame < Frames; frame++)
        {
            var start = Stopwatch.GetTimestamp();
            window.Frame(1 / 30f);
            times.Add(Stopwatch.GetElapsedTime(start).TotalMilliseconds);
        }
        times.Sort();
        Console.WriteLine($"  one in ten takes {times[Frames * 9 / 10]:0.0} ms, the longest {times[^1]:0.0}; "
            + $"{RenderStatistics.DrawCalls} draw calls, {RenderStatistics.Triangles:N0} triangles");
        return times[Frames / 2];
    }
}
