/*
 * Measures two basic costs of the scene system: calling a frame callback on many components, and
 * loading a large scene together with its first frame. Both drive the loop through RunFrames at a
 * fixed step.
 */
namespace Benchmarks;

static class SceneBenchmarks
{
    const int Components = 5000;
    const int Frames = 200;

    [Benchmark("callbacks_per_microsecond")]
    static double CallbacksPerMicrosecond()
    {
        for (var i = 0; i < Components; i++)
            World.Place(new SceneObject { Components = { new Idle() } });
        RunFrames(Frames);
        var milliseconds = Measure.BestMilliseconds(10, () => RunFrames(Frames));
        // A million callbacks in all; if the best run takes 100 ms, that is 10 per microsecond.
        return Components * Frames / (milliseconds * 1000);
    }

    [Benchmark("scene_of_10000_objects_milliseconds")]
    static double SceneOfManyObjects()
    {
        // 100 blocks of one parent and 99 children make the 10,000 objects.
        SceneLoader.Register("many", -1, () => Enumerable.Repeat((Func<SceneObject>)Block, 100).ToArray());
        return Measure.BestMilliseconds(5, () =>
        {
            SceneLoader.Load("many");
            RunFrames(1);
        });
    }

    static SceneObject Block()
    {
        var block = new SceneObject("block");
        for (var i = 0; i < 99; i++)
            block.Children.Add(new SceneObject("thing")
            {
                Transform = { LocalPosition = new(i, 0, i) },
                Components = { new BoxCollider(), new MeshRenderer { mesh = Box } },
            });
        return block;
    }

    static readonly Mesh Box = Shapes.Box(1, 1, 1);

    static void RunFrames(int count)
    {
        for (var i = 0; i < count; i++)
            Loop.Frame(0.016f);
    }

    /// <summary>
    /// The empty override leaves nothing to time but the call itself and the loop round it.
    /// </summary>
    sealed class Idle : Component
    {
        protected override void OnFrame() { }
    }
}
