/*
 * Builds one scene of burning capsules, splashes and breakable crates and plays it a second at a
 * time, once for the time of a frame and once for its allocations. BuildScene fills the two static
 * lists, and ThrowEverything restarts whatever is in them at the start of each round. So the scene
 * has to be built first, and the same crates and splashes are used again in all rounds.
 */
using App.Core;
using App.Effects;
using App.Util;

namespace Benchmarks;

/// <summary>A battle at its worst: forty things burn, twenty splash, and two hundred pieces fly through the air.</summary>
static class EffectsMilliseconds
{
    const int Fires = 40, Splashes = 20, Things = 25, Pieces = 8;

    /// <summary>A second of it.</summary>
    const int Frames = 60;

    /// <summary>
    /// Both lists outlive a benchmark, therefore BuildScene empties them before it adds anything.
    /// </summary>
    static readonly List<FragmentableObject> broken = [];
    static readonly List<GameplayEffect> splashes = [];

    [Benchmark("effects_milliseconds")]
    static double Frame()
    {
        BuildScene();
        // A round is one throw and sixty frames; dividing by sixty spreads the cost of the throw
        // over them.
        return Measure.BestMilliseconds(12, () =>
        {
            ThrowEverything();
            for (var frame = 0; frame < Frames; frame++)
                Loop.Frame(1f / Frames);
        }) / Frames;
    }

    [Benchmark("effects_allocated_bytes_per_frame")]
    static double Allocated()
    {
        BuildScene();
        // Fifteen rounds let pools and lists grow to their full size, so that growth is not taken
        // for a steady cost.
        for (var round = 0; round < 15; round++)
            Play();
        ThrowEverything();
        // The throw and its first frame stay outside the count. That leaves 59 frames, hence the
        // loop from 1 and the divisor Frames - 1.
        Loop.Frame(1f / Frames);
        var before = GC.GetAllocatedBytesForCurrentThread();
        for (var frame = 1; frame < Frames; frame++)
            Loop.Frame(1f / Frames);
        return (GC.GetAllocatedBytesForCurrentThread() - before) / (Frames - 1.0);

        static void Play()
        {
            ThrowEverything();
            for (var frame = 0; frame < Frames; frame++)
                Loop.Frame(1f / Frames);
        }
    }

    static void BuildScene()
    {
        broken.Clear();
        splashes.Clear();
        var (cache, effects) = (new FragmentableObjectCache(), new EffectsManager());
        World.Place(new SceneObject("Services") { Components = { new SmartPooler(), cache, effects } });
        World.Place(new SceneObject("Ground") { Components = { new BoxCollider { center = new(0, -1, 0), size = new(400, 2, 400) } } });
        var fire = Resources.Load<SceneObject>("Effects/HumanFire")!;
        // Rows of eight, three metres apart: number 13 burns at (15, 1, 3).
        for (var i = 0; i < Fires; i++)
            new LaidEffect().Begin(fire, World.Place(new SceneObject("Burning")
            {
                Transform = { LocalPosition = new(i % 8 * 3, 1, i / 8 * 3) },
                Components = { new MeshRenderer { mesh = Shapes.Capsule(0.3f, 1.8f), material = Palette.Red } },
            }), 1000);

        // One template serves for all 25 crates, and with eight pieces each that makes the two
        // hundred.
        var template = Broken();
        for (var i = 0; i < Things; i++)
            broken.Add(cache.Get(template));
        var splash = Resources.Load<SceneObject>("Effects/SeaSplash")!.Find<GameplayEffect>();
        for (var i = 0; i < Splashes; i++)
            splashes.Add(effects.GetEffect(splash)!);
    }

    static FragmentableObject Broken()
    {
        var thing = new FragmentableObject { explosionUpwardsMod = 1 };
        var template = new SceneObject("Crate") { Components = { thing } };
        // Two by two by two pieces of 0.4, set 0.5 apart so that they don't touch. Piece 5 lies at
        // (0.5, 0.5, 0).
        for (var i = 0; i < Pieces; i++)
            template.Children.Add(new SceneObject("Piece")
            {
                Transform = { LocalPosition = new(i % 2 * 0.5f, i / 4 * 0.5f, i / 2 % 2 * 0.5f) },
                Components = { new MeshRenderer { mesh = Shapes.Box(0.4f, 0.4f, 0.4f), material = Palette.Wood } },
            });
        return thing;
    }

    static void ThrowEverything()
    {
        // Crates stand in rows of five, eight metres apart: number 7 at (-44, 3, 8). Each is put
        // back with Spawn before it bursts, and the blast sits a metre below it, which drives the
        // pieces upwards.
        for (var i = 0; i < broken.Count; i++)
        {
            var place = new Vector3(i % 5 * 8 - 60, 3, i / 5 * 8);
            broken[i].Spawn(place, Quaternion.Identity, Vector3.One);
            broken[i].Explode(60, place - Vector3.UnitY, 5, 0);
        }
        for (var i = 0; i < splashes.Count; i++)
            splashes[i].Activate(new(i * 4, 0, -20));
    }
}
