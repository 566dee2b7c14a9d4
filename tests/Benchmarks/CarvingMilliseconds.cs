using System.Diagnostics;

namespace Benchmarks;

/// <summary>25 cars stop at once in the streets of a city, stand for a while and drive on.</summary>
static class CarvingMilliseconds
{
    const int Cars = 25;

    /// <summary>They count as standing after half a second.</summary>
    const int Frames = 100, DriveOn = 70;

    /// <summary>The longest frame; each counts with the best of several rounds, since a busy machine holds up any single one.</summary>
    [Benchmark("carving_milliseconds")]
    static double LongestFrame()
    {
        var cars = Park();
        var frames = Enumerable.Repeat(double.MaxValue, Frames).ToArray();
        for (var round = 0; round < 5; round++)
            for (var i = 0; i < Frames; i++)
            {
                if (i is 0 or DriveOn)
                    foreach (var car in cars)
                        car.Transform.Position += new Vector3(i == 0 ? 4 : -4, 0, 0);
                var start = Stopwatch.GetTimestamp();
                Loop.Frame(0.016f);
                frames[i] = Math.Min(frames[i], Stopwatch.GetElapsedTime(start).TotalMilliseconds);
                // As long as a frame of the game takes: that is the time the other threads have.
                Thread.Sleep(15);
            }
        return frames.Max();
    }

    [Benchmark("parked_allocated_bytes_per_frame")]
    static double Allocated()
    {
        Park();
        for (var i = 0; i < Frames; i++)
        {
            Loop.Frame(0.016f);
            Thread.Sleep(2);
        }
        var before = GC.GetTotalAllocatedBytes(precise: true);
        for (var i = 0; i < Frames; i++)
            Loop.Frame(0.016f);
        return (GC.GetTotalAllocatedBytes(precise: true) - before) / (double)Frames;
    }

    static List<SceneObject> Park()
    {
        NavigationMesh.Bake(PathsPerSecond.City());
        var cars = new List<SceneObject>();
        for (var i = 0; i < Cars; i++)
        {
            NavigationMesh.SamplePosition(new(200 + i % 5 * 70, 0, 200 + i / 5 * 50), 50, out var road);
            cars.Add(World.Place(new SceneObject("Car")
            {
                Transform = { LocalPosition = road.Position + Vector3.UnitY * 0.7f, LocalRotation = Maths.Euler(0, i * 25) },
                Components = { new NavigationObstacle { size = new(2, 1.4f, 4.5f), carves = true } },
            }));
        }
        return cars;
    }
}
