/*
 * Draws the same thirty cars from one of two template folders and returns the best time for a
 * picture. Measured builds a bare scene, times the loading of the templates and the appearance of
 * the cars, and lets the picture settle before it measures. Place is also used by other benchmarks
 * to fill a street.
 */
using System.Diagnostics;

namespace Benchmarks;

/// <summary>
/// What a street with thirty cars takes in their full and in their light form. Also tells how many draw calls and triangles each
/// needs, and what one car costs when it appears.
/// </summary>
static class VehicleForms
{
    const int Cars = 30;

    [Benchmark("full_cars_milliseconds_per_picture")]
    static double Full() => Measured("Vehicles");

    [Benchmark("light_cars_milliseconds_per_picture")]
    static double Light() => Measured("PlainVehicles");

    /// <summary>In two rows before the camera.</summary>
    public static void Place(string folder, Vector3 start, float length)
    {
        string[] kinds = ["hatchback", "saloon", "pickup", "hatchback", "taxi", "sportsCar", "saloon", "policeCar", "ambulance",
            "garbageTruck"];
        // Odd and even cars stand 2 m to either side of the start. With a length of 90 they are 3
        // m apart along Z, from 6 to 93 m.
        for (var i = 0; i < Cars; i++)
            Resources.Load<SceneObject>($"{folder}/{kinds[i % kinds.Length]}")!
                .Instantiate(start + new Vector3(i % 2 * 4 - 2, 0.05f, 6 + i * length / Cars), Quaternion.Identity);
    }

    static double Measured(string folder)
    {
        var window = SharedWindow.Open();
        World.Place(new SceneObject("Ground") { Components = { new BoxCollider { center = new(0, -1, 0), size = new(900, 2, 900) } } });
        World.Place(new SceneObject("Viewer") { Tag = App.Tags.MainCamera, Transform = { LocalPosition = new(0, 2, 0) },
            Components = { new Camera() } });
        World.Place(new SceneObject("Services") { Components = { new App.Util.FragmentableObjectCache(), new App.Core.SmartPooler() } });
        var template = Stopwatch.GetTimestamp();
        Resources.LoadAll<SceneObject>(folder);
        var loaded = Stopwatch.GetElapsedTime(template);
        // A first set far behind the camera bears the costs that come only once, so that the
        // second set, timed below, shows what a further car takes.
        Place(folder, new(0, 0, -400), 90);
        var (start, memory) = (Stopwatch.GetTimestamp(), GC.GetAllocatedBytesForCurrentThread());
        Place(folder, default, 90);
        var (each, bytes) = (Stopwatch.GetElapsedTime(start) / Cars, (GC.GetAllocatedBytesForCurrentThread() - memory) / Cars);
        // The counters printed below are read only after these pictures, when the new cars have
        // been through some frames.
        for (var picture = 0; picture < 60; picture++)
        {
            Loop.Frame(Time.PhysicsStep);
            window.Draw();
        }
        Console.WriteLine($"  {folder}: {RenderStatistics.DrawCalls} draw calls, {RenderStatistics.Triangles:N0} triangles; "
            + $"a new car takes {each.TotalMilliseconds:0.00} ms and {bytes / 1024} KB; all templates took {loaded.TotalMilliseconds:0} ms");
        // Only drawing is repeated, without Loop.Frame, so the game does not add to the time.
        return Measure.BestMilliseconds(60, () => window.Draw());
    }
}
