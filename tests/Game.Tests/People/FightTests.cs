namespace Game.Tests.People;

public sealed class FightTests : PeopleTest
{
    [Theory]
    [InlineData(true, "Jab, Cross, Uppercut, Grounded")]
    [InlineData(false, "Jab, Grounded")]
    public void A_combo_goes_on_while_the_attack_is_held(bool held, string expected)
    {
        var animator = Meet("Hero");
        animator.SetBool("ContinueFightCombo", held);
        animator.CrossFadeSeconds("Base Layer.AdvancedFightMachine.Jab", 0.1f);
        var states = new List<string>();
        for (var frame = 0; frame < 150; frame++)
        {
            Run(Time.PhysicsStep);
            var state = State(animator).Replace("AdvancedFightMachine.", "");
            if (states.Count == 0 || states[^1] != state)
                states.Add(state);
        }

        Assert.Equal(expected, string.Join(", ", states));
    }

    [Fact]
    public void Every_blow_tells_the_moment_of_its_hit_once()
    {
        var animator = Meet("Hero");
        var witness = new Witness();
        animator.Object.Components.Add(witness);
        foreach (var blow in (string[])["Jab", "Cross", "Uppercut", "FrontKick", "RoundKick"])
        {
            animator.Play($"Base Layer.AdvancedFightMachine.{blow}");
            Run(1.2f);
        }

        Assert.Equal([0, 1, 2, 0, 1], witness.Strikes);
    }

    sealed class Witness : Component
    {
        public List<int> Strikes { get; } = [];

        void OnStrike(int blow) => Strikes.Add(blow);
    }
}
