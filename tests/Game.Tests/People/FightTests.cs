/*
 * Plays fighting animations on the hero and watches them picture by picture: which states follow
 * each other, how high the toes are, and which hits are told. Meet puts the hero on the ground and
 * State names where he is; both come from the base class.
 */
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
        for (var time = 0f; time < 3; time += Picture)
        {
            Run(Picture);
            // During a blend State already names the target, so a change is noted when its blend
            // begins. Repeats are dropped, which leaves the bare order of the states.
            var state = State(animator).Replace("AdvancedFightMachine.", "");
            if (states.Count == 0 || states[^1] != state)
                states.Add(state);
        }

        Assert.Equal(expected, string.Join(", ", states));
    }

    [Theory]
    [InlineData("AdvancedFightMachine.Jab", GunType.Unknown)]
    [InlineData("AdvancedFightMachine.Cross", GunType.Unknown)]
    [InlineData("MeleeMachine.ExtraAttack", GunType.DoubleKnives)]
    [InlineData("MeleeMachine.ExtraAttack", GunType.DoubleKatana)]
    public void Toes_stay_above_the_ground_when_one_lunges(string state, GunType weapon)
    {
        const float thrust = 1, tipOfShoe = 0.07f, halfAsThick = 0.004f;
        // Between these moments they may dip by a hair.
        PicturesASecond = StepsASecond;
        var animator = Meet("Hero");
        animator.SetFloat("MeleeWeaponID", (float)weapon);
        animator.SetFloat("MeleeAnimationID", thrust);
        animator.Play($"Base Layer.{state}");
        Run(Picture);

        // The look ends when the blend to the next state begins, or at 95% of the clip, so only
        // the lunge itself is measured.
        while (!animator.IsInTransition() && animator.GetState().NormalizedTime < 0.95f)
        {
            // The point measured lies 7 cm in front of the toe bone, and its height counts from
            // the hero's own position.
            foreach (var toes in (HumanBone[])[HumanBone.LeftToes, HumanBone.RightToes])
                Assert.True(animator.GetBone(toes)!.TransformPoint(new(0, 0, tipOfShoe)).Y - animator.Transform.Position.Y > halfAsThick);
            Run(Picture);
        }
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
            // Long enough for a blow to reach its hit before the next Play cuts it off.
            Run(1.2f);
        }

        // Kicks count from 0 again after the three punches. A hit told twice or not at all would
        // change the length of the list.
        Assert.Equal([0, 1, 2, 0, 1], witness.Strikes);
    }

    sealed class Witness : Component
    {
        public List<int> Strikes { get; } = [];

        /// <summary>
        /// No test calls this; it is reached through the animator's object, which is why the
        /// witness has to be among its components.
        /// </summary>
        void OnStrike(int blow) => Strikes.Add(blow);
    }
}
