/*
 * Measures what a tornado costs per frame, in time and in allocated memory. Both benchmarks build
 * the same scene of limp people and cars with BuildScene, call CallUpStorm on it and let frames
 * pass before they measure. Milliseconds also times the scene before the storm and subtracts that,
 * so that physics and limp bodies don't count as the storm's work.
 */
using App.Core;
using App.Player;
using App.Powers;
using App.Util;

namespace Benchmarks;

/// <summary>Forty people and ten cars in a tornado.</summary>
static class PowersMilliseconds
{
    const int People = 40, Cars = 10, Frames = 120, Rounds = 4;

    /// <summary>What the storm adds to a frame in which the same ones lie limp.</summary>
    [Benchmark("powers_milliseconds")]
    static double Milliseconds()
    {
        BuildScene();
        // 360 frames, or 5.76 s of game time, let the bodies come to rest before the baseline is
        // taken.
        Play(Frames * 3);
        var lying = Best();
        CallUpStorm();
        Play(Frames * 3);
        return Best() - lying;
    }

    /// <summary>Once all are caught.</summary>
    [Benchmark("powers_allocated_bytes_per_frame")]
    static double Allocated()
    {
        BuildScene();
        CallUpStorm();
        Play(Frames * 6);
        // Counts what this thread allocates; work on other threads is not in the number.
        var before = GC.GetAllocatedBytesForCurrentThread();
        Play(Frames);
        return (GC.GetAllocatedBytesForCurrentThread() - before) / (double)Frames;
    }

    /// <summary>
    /// The mean frame of the quickest of four rounds. The world is not rebuilt between them, so
    /// each round goes on where the last one stopped.
    /// </summary>
    static double Best()
    {
        var best = double.MaxValue;
        for (var round = 0; round < Rounds; round++)
            best = Math.Min(best, Measure.BestMilliseconds(1, () => Play(Frames)) / Frames);
        return best;
    }

    static void Play(int frames)
    {
        for (var frame = 0; frame < frames; frame++)
            Loop.Frame(0.016f);
    }

    static void BuildScene()
    {
        World.Place(new SceneObject("Services") { Components =
        {
            new ConfigContainer { gameConfig = Resources.Load<GameConfigAsset>("Editions/Practice")! }, new SaveEntities(),
            new SmartPooler(), new EffectsManager(), new AddressableAssetsManager(), new FragmentableObjectCache(),
        } });
        World.Place(new SceneObject("Eye") { Tag = Tags.MainCamera, Transform = { LocalPosition = new(0, 8, -30) },
            Components = { new Camera(), new AudioListener() } });
        Resources.Load<SceneObject>("Scenes/Fighting")!.Instantiate();
        World.Place(new SceneObject("Ground")
        {
            Layer = Layers.Ground, Transform = { LocalPosition = new(0, -0.5f, 0) },
            Components = { new BoxCollider { size = new(300, 1, 300) } },
        });
        // Each one stands 0.14 farther out than the last and 137.5 degrees round from it, which
        // spreads them in a spiral: people from 2 to 7.46 from the centre, cars from 7.6 to 8.86.
        for (var i = 0; i < People + Cars; i++)
            Resources.Load<SceneObject>(i < People ? "Yard/Sparring" : "Vehicles/hatchback")!.Instantiate(
                Vector3.Transform(new(0, 0.2f, 2 + i * 0.14f), Maths.Euler(0, i * 137.5f)), Maths.Euler(0, i * 40));
        Play(2);
        foreach (var person in World.FindAll<RagdollInteractor>())
        {
            // Standing up is blocked before they go limp, so that they are still lying when the
            // baseline is timed.
            person.standUpBlocked = true;
            person.Find<RagdollHelper>()!.Ragdolled = true;
        }
    }

    static void CallUpStorm()
    {
        var storm = Resources.Load<SceneObject>("Powers/Storms/Tornado")!.Instantiate(Vector3.Zero, Quaternion.Identity).Find<Tornado>()!;
        storm.Initialize(WhoIsMasks.MergeMasks(WhoIs.Masks.AllHumans, WhoIs.Masks.AllRagdollableHumans), Vector3.Zero, new(),
            storm.Object, 17, 9, 0);
        storm.Activate();
    }
}
