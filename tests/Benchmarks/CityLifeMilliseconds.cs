/*
 * Runs the game scene at graphics quality 3 until its streets have filled, times a stretch of
 * frames, switches off the people, vehicles and the roots that look after them, and times another.
 * The answer is the difference of the two means, so whatever both stretches cost alike drops out.
 * Each stretch goes through Mean, which simulates without drawing.
 */
using System.Diagnostics;

namespace Benchmarks;

/// <summary>What a frame costs for everybody who lives in the city: minds, steps, driving, sensing, and who comes and goes.</summary>
static class CityLifeMilliseconds
{
    /// <summary>Until the streets are full.</summary>
    const int SecondsBefore = 45;

    const int Frames = 400;

    [Benchmark("city_life_milliseconds")]
    static double Value()
    {
        Preferences.DeleteAll();
        // The highest quality: the largest crowd.
        Preferences.SetInt("SaveRoot>settingsSave|Param:graphicQuality", 3);
        SceneLoader.Load(SceneNames.GameScene);
        for (var frame = 0; frame < SecondsBefore / Time.PhysicsStep; frame++)
            Loop.Frame(Time.PhysicsStep);
        var (full, memory) = (Mean(), GC.GetAllocatedBytesForCurrentThread());
        // Only the bytes of this stretch count; its time is thrown away.
        Mean();
        Console.WriteLine(
            $"  {(GC.GetAllocatedBytesForCurrentThread() - memory) / Frames} bytes a frame, {Count(Tags.Enemy)} people, {Count(Tags.Vehicle)} cars");
        foreach (var root in World.Roots.ToArray())
            if (root.Tag is Tags.Enemy or Tags.Vehicle or Tags.Bicycle or Tags.Gyroboard or Tags.Skateboard
                || root.Name is "City life" or "People")
                root.Active = false;
        // A stretch nobody reads, so that one-off work after the switching off stays out of the
        // second mean.
        Mean();
        return full - Mean();
    }

    public static int Count(string tag)
    {
        List<SceneObject> found = [];
        World.FindAllByTag(tag, found);
        return found.Count(thing => thing.ActiveInHierarchy);
    }

    static double Mean()
    {
        var start = Stopwatch.GetTimestamp();
        for (var frame = 0; frame < Frames; frame++)
            Loop.Frame(Time.PhysicsStep);
        return Stopwatch.GetElapsedTime(start).TotalMilliseconds / Frames;
    }
}
