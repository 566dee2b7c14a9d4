/*
 * Checks the wrappers round an Animator on a small controller built in the constructor: state
 * queries during a cross-fade, and a float that is blended towards a goal.
 */
namespace Game.Tests.Core;

public sealed class AnimationTests : GameTest
{
    readonly Animator animator;

    public AnimationTests() => animator = Place(new Animator
    {
        controller = new("Door")
        {
            floats = ["Lean"],
            Layers = { new("Base Layer") { States = { new("Closed"), new("Open") { length = 1 } } } },
        },
    });

    [Fact]
    public void A_state_runs_next_while_it_fades_in_and_then_runs()
    {
        var open = new AnimatorState("Base Layer.Open", animator);
        var moving = new AnimatorMachine(new AnimatorState("Base Layer.Ajar", animator), open);
        open.RunCrossFixed(0.2f);
        Run(0.1f);
        // Halfway through a fade of 0.2 s the state counts as next but not yet as running.
        Assert.True(open is { Running: false, RunningNext: true } && moving.RunningNowOrNext);

        Run(0.3f);
        Assert.True(open is { Running: true, RunningNext: false } && moving.Running);
    }

    [Fact]
    public void A_blend_moves_steadily_and_lands_on_its_goal()
    {
        var lean = new AutoBlend(Animator.Hash("Lean"), speed: 2, animator);
        lean.BlendTo(1);
        for (var frame = 0; frame < 4; frame++)
            lean.Update(0.1f);
        // Speed is per second: four steps of 0.1 s at speed 2 make 0.8.
        Assert.Equal(0.8f, animator.GetFloat("Lean"), 0.001f);

        // This step would add 0.3 and reach 1.1; the blend has to stop at exactly 1.
        lean.Update(0.15f);
        Assert.True(lean.Done);
        Assert.Equal(1, animator.GetFloat("Lean"));
    }
}
