/*
 * Runs 500 frames in a small world without the hero and again with him, and returns the difference
 * for one frame. Both benchmarks pass Measured a way to measure, either time or allocated bytes;
 * it builds the world, measures, adds camera and hero, and measures again. Each measurement
 * therefore calls Run on a world that an earlier run has already moved on.
 */
using Content.Boot;

namespace Benchmarks;

/// <summary>The hero out for a run with his camera, his senses and all that he can do. What the
/// loop costs without him is taken off.</summary>
static class HeroMicroseconds
{
    const int Frames = 500;

    [Benchmark("hero_microseconds")]
    static double Time()
    {
        // 5 ms more for 500 frames come to 10 microseconds a frame.
        var (empty, full) = Measured(static () => Measure.BestMilliseconds(10, Run));
        return (full - empty) * 1000 / Frames;
    }

    [Benchmark("hero_bytes_a_frame")]
    static double Memory()
    {
        var (empty, full) = Measured(static () =>
        {
            var before = GC.GetAllocatedBytesForCurrentThread();
            Run();
            return GC.GetAllocatedBytesForCurrentThread() - before;
        });
        return (full - empty) / Frames;
    }

    static (double Empty, double Full) Measured(Func<double> measure)
    {
        GameConfigProvider.Instance.Initialize(Editions.Shipped);
        World.Place(new SceneObject("Ground") { Components =
            { new BoxCollider { center = new(0, -0.5f, 0), size = new(4000, 1, 4000) } } });
        World.Place(new SceneObject("Services") { Components =
        {
            new SettingsContainer { settings = [Resources.Load<DogSettings>("Settings/DogSettings")] }, new SaveEntities(),
        } });
        foreach (var part in (string[])["Scenes/Fighting", "Hud/WalkControls"])
            Resources.Load<SceneObject>(part)!.Instantiate();
        var hands = new ScriptedInput();
        Input.Source = hands;
        hands.Hold(Key.W);
        // This unmeasured run, repeated once the hero is in, keeps what happens only in the first
        // frames out of both figures; the byte count has no other warm-up.
        Run();
        var empty = measure();

        var rig = new CameraRigController();
        World.Place(new SceneObject("Eye") { Tag = Tags.MainCamera,
            Components = { new Camera(), new AudioListener(), rig, new RigCamera { cameraController = rig } } });
        Resources.Load<SceneObject>("Player/Hero")!.Instantiate();
        Run();
        return (empty, measure());
    }

    static void Run()
    {
        for (var i = 0; i < Frames; i++)
            Loop.Frame(0.016f);
    }
}
