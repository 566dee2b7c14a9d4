/*
 * Builds a random city of boxes, bakes a navigation mesh from it, and measures baking, loading,
 * path search and walking agents. The mesh is shared through NavigationMesh, so Bake has to come
 * before Ways, whose OnStreet looks up places on it. City and Ways draw from Chance; they are
 * called outside the timed parts, so that all rounds of a benchmark get the same city and routes.
 */
using System.Diagnostics;
using Engine.Navigation.Baking;

namespace Benchmarks;

/// <summary>
/// A square kilometre of streets: 200 blocks with pavements, houses, some of them askew, and lamps, trees and parked cars,
/// 9,000 things in all.
/// </summary>
static class PathsPerSecond
{
    const float Size = 1000;
    const int Paths = 1000;
    const int Walkers = 200;

    static readonly Vector2 block = new(60, 80);

    [Benchmark("paths_per_second")]
    static double FromEndToEnd()
    {
        NavigationMesh.Bake(City());
        var path = new NavigationPath();
        var ways = Ways(Paths);
        // 1,000 paths in 500 ms make 2,000 a second.
        return Paths * 1000 / Measure.BestMilliseconds(3, () =>
        {
            // Before OnStreet moves them, the two ends lie at least 940 m apart, so a path under
            // 900 m counts as one that stops short.
            foreach (var (from, to) in ways)
                if (!NavigationMesh.CalculatePath(from, to, NavigationAreas.All, path) || path.Length < Size * 0.9f)
                    throw new InvalidOperationException($"No way through the city from {from} to {to}.");
        });
    }

    [Benchmark("ground_bake_seconds")]
    static double Bake()
    {
        var city = City();
        return Measure.BestMilliseconds(2, () => NavigationMesh.Bake(city)) / 1000;
    }

    [Benchmark("ground_load_milliseconds")]
    static double Load()
    {
        var (city, settings) = (City(), new NavigationSettings());
        var file = Path.GetTempFileName();
        // The temporary file starts out empty, so this call has nothing to load and is kept out of
        // the timing.
        BakeCache.LoadOrBake(file, city, settings);
        var best = Measure.BestMilliseconds(5, () => BakeCache.LoadOrBake(file, city, settings));
        File.Delete(file);
        return best;
    }

    /// <summary>
    /// 200 people who all want to cross the whole city at the same moment, and then walk. Each frame counts with the best of
    /// several identical runs, since a busy machine can hold up any single one.
    /// </summary>
    [Benchmark("worst_navigation_frame_milliseconds")]
    static double WorstFrame()
    {
        var walkers = Crowd();
        var ways = Ways(Walkers);
        // One slot for each frame of a round, holding its best time so far. If frame 3 takes 9, 4
        // and 6 ms in three rounds, 4 counts, and the result is the largest of these bests.
        var frames = Enumerable.Repeat(double.MaxValue, 150).ToArray();
        for (var round = 0; round < 8; round++)
        {
            // Puts everybody back at his start before he gets his destination, so that frame i
            // meets the same work in each round.
            for (var i = 0; i < Walkers; i++)
            {
                walkers[i].Warp(ways[i].From);
                walkers[i].Destination = ways[i].To;
            }
            for (var i = 0; i < frames.Length; i++)
                {
                var start = Stopwatch.GetTimestamp();
                Frames(1);
                frames[i] = Math.Min(frames[i], Stopwatch.GetElapsedTime(start).TotalMilliseconds);
            }
        }
        return frames.Max();
    }

    [Benchmark("walker_microseconds")]
    static double Walking()
    {
        Crowd();
        // 40 ms for 100 frames are 400 microseconds a frame, or 2 for each of the 200 walkers.
        return Measure.BestMilliseconds(10, () => Frames(100)) * 1000 / 100 / Walkers;
    }

    [Benchmark("walkers_allocated_bytes_per_frame")]
    static double Allocated()
    {
        Crowd();
        // Lets 16 seconds go by, so that the first path searches aren't counted. After all 1,500
        // frames a walker at 1.5 m/s has come at most 36 m, so the count covers walking and not
        // arriving.
        Frames(1000);
        var before = GC.GetAllocatedBytesForCurrentThread();
        Frames(500);
        return (GC.GetAllocatedBytesForCurrentThread() - before) / 500.0;
    }

    static void Frames(int count)
    {
        for (var i = 0; i < count; i++)
            Loop.Frame(0.016f);
    }

    static List<NavigationAgent> Crowd()
    {
        NavigationMesh.Bake(City());
        var walkers = new List<NavigationAgent>();
        foreach (var (from, to) in Ways(Walkers))
        {
            var walker = new NavigationAgent { speed = 1.5f };
            World.Place(new SceneObject("Walker") { Transform = { LocalPosition = from }, Components = { walker } });
            walker.Destination = to;
            walkers.Add(walker);
        }
        return walkers;
    }

    /// <summary>From one side of the city to the opposite one.</summary>
    static List<(Vector3 From, Vector3 To)> Ways(int count)
    {
        var ways = new List<(Vector3, Vector3)>();
        for (var i = 0; i < count; i++)
        {
            var from = OnStreet(Chance.Range(0f, 30f), Chance.Range(0f, Size));
            var to = OnStreet(Chance.Range(Size - 30, Size), Chance.Range(0f, Size));
            // Odd ways swap x and z, so half of the people cross the city at right angles to the
            // others. The swapped spots may lie inside a house and are therefore looked up again.
            ways.Add(i % 2 == 0 ? (from, to) : (OnStreet(from.Z, from.X), OnStreet(to.Z, to.X)));
        }
        return ways;
    }

    static Vector3 OnStreet(float x, float z)
    {
        NavigationMesh.SamplePosition(new(x, 0, z), 50, out var hit);
        return hit.Position;
    }

    internal static NavigationGeometry City()
    {
        var city = new NavigationGeometry();
        city.AddBox(new(Size / 2, -1, Size / 2), new(Size, 2, Size), Quaternion.Identity);
        // Corners run from 10 to 970 both ways, 17 by 13, which makes 221 blocks. A pavement of 48
        // by 68 m in a step of 60 by 80 leaves streets 12 m wide.
        for (var x = 10f; x < Size - 20; x += block.X)
            for (var z = 10f; z < Size - 20; z += block.Y)
                AddBlock(city, new(x, 0, z));
        return city;
    }

    static void AddBlock(NavigationGeometry city, Vector3 corner)
    {
        city.AddBox(corner + new Vector3(24, 0.075f, 34), new(48, 0.15f, 68), Quaternion.Identity);
        // Two columns and three rows: house 3 stands at x 13 + 22 = 35 and z 13 + 21 = 34. One in
        // eight is left out as a gap.
        for (var i = 0; i < 6; i++)
            if (!Chance.OneIn(8))
                city.AddBox(
                    corner + new Vector3(13 + i % 2 * 22, 8, 13 + i / 2 * 21),
                    new(Chance.Range(14f, 20f), 16, Chance.Range(14f, 20f)),
                    Maths.Euler(0, Chance.OneIn(6) ? Chance.Range(0f, 60f) : 0));
        for (var i = 0; i < 36; i++)
        {
            var isLamp = Chance.OneIn(3);
            // Range(0, 2) gives 0 or 1, so things stand 1 m inside one of two opposite edges, at x
            // 1 or 47 or at z 1 or 67, and anywhere along it.
            var kerb = Chance.OneIn(2)
                ? new Vector3(Chance.Range(0, 2) * 46 + 1, 1.5f, Chance.Range(0f, 68f))
                : new Vector3(Chance.Range(0f, 48f), 1.5f, Chance.Range(0, 2) * 66 + 1);
            city.AddBox(corner + kerb, isLamp ? new(0.3f, 3, 0.3f) : new(1.8f, 3, 0.5f), Maths.Euler(0, Chance.Range(0f, 360f)));
        }
    }
}
