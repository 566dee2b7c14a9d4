/*
 * Checks that the first run of a component's code allocates nothing. Swimmer and Arms use what C#
 * normally creates on first use, cached delegates and a static list, so these must exist before
 * NewMemory.TakenBy measures the call.
 */
namespace Engine.Tests.Scenes;

public sealed class FirstUseTests : IDisposable
{
    readonly TestWorld world = new();

    public void Dispose() => world.Dispose();

    [Fact]
    public void What_somebody_does_for_the_first_time_takes_no_new_memory()
    {
        var swimmer = new Swimmer();
        World.Place(new SceneObject("somebody") { Components = { swimmer } });
        world.Frames();

        var strokes = 0;
        var taken = NewMemory.TakenBy(() => strokes = swimmer.Swim());

        Assert.Equal(0, taken);
        Assert.Equal(6, strokes);
    }

    /// <summary>Has lambdas of its own, and a part with a shared list.</summary>
    sealed class Swimmer : Component
    {
        readonly int[] lengths = [1, 2, 3];
        readonly Arms arms = new();

        /// <summary>
        /// The delegate of a lambda that captures nothing is kept in a static field, which is
        /// normally filled when this line first runs.
        /// </summary>
        public int Swim() => Array.TrueForAll(lengths, static length => length > 0) ? arms.Strokes(lengths) : 0;
    }

    sealed class Arms
    {
        /// <summary>
        /// Room for eight, so adding three lengths never makes the list grow during the measured
        /// call.
        /// </summary>
        static readonly List<int> counted = new(8);

        public int Strokes(int[] lengths)
        {
            counted.Clear();
            counted.AddRange(lengths);
            var sum = 0;
            counted.ForEach(static _ => { });
            foreach (var length in counted)
                sum += length;
            return sum;
        }
    }
}
