/*
 * Checks which state an Animator reports after each frame: when transitions are taken, how long
 * fades last, and how time carries over from one state to the next. Most tests use states that
 * have a length but no clip, since only time matters here. During a fade the fixture's State reads
 * "A > B", and afterwards just "B". Run advances in frames of 0.02 s unless told otherwise, and
 * the expected sequences count on that.
 */
namespace Engine.Tests.Animation;

/// <summary>The rules of the game read states; a wrong one for a single frame ends a car ride.</summary>
public sealed class StateTests
{
    static AnimatedState[] Lengths(params (string Name, float Length)[] states) =>
        [.. states.Select(state => new AnimatedState(state.Name) { length = state.Length })];

    /// <summary>
    /// A lasts 0.1 s, which is five frames, so "end" begins the fade in the fifth. "after 0.5"
    /// means half the length, 0.05 s, first passed in the third frame at 0.06 s. A condition true
    /// from the start fades at once, and the fade of 0.06 s is over in the third frame.
    /// </summary>
    [Theory]
    [InlineData("end", "", "A A A A A > B")]
    [InlineData("after 0.5", "", "A A A > B A > B A > B")]
    [InlineData("Go", "", "A A A A A")]
    [InlineData("Go", "Go=1", "A > B A > B B B B")]
    [InlineData("!Go", "", "A > B A > B B B B")]
    [InlineData("Speed > 0.5 & !Air", "Speed=0.6", "A > B A > B B B B")]
    [InlineData("Speed > 0.5 & !Air", "Speed=0.6 Air=1", "A A A A A")]
    [InlineData("Kind = 3", "Kind=3", "A > B A > B B B B")]
    [InlineData("Kind != 3", "Kind=3", "A A A A A")]
    [InlineData("end & Go", "Go=1", "A A A A A > B")]
    public void A_transition_is_taken_when_its_words_come_true(string when, string parameters, string expected)
    {
        using var test = new AnimatorFixture(AnimatorFixture.Controller(
            Lengths(("A", 0.1f), ("B", 9)), new AnimatorTransition("A", "B", when, 0.06f)));
        // Flags are set as numbers too: 1 makes "Go" true.
        foreach (var parameter in parameters.Split(' ', StringSplitOptions.RemoveEmptyEntries))
            test.Animator.SetFloat(parameter.Split('=')[0], float.Parse(parameter.Split('=')[1]));

        var seen = new List<string>();
        for (var i = 0; i < 5; i++)
        {
            test.Run(0.02f);
            seen.Add(test.State);
        }

        Assert.Equal(expected, string.Join(" ", seen));
    }

    /// <summary>
    /// The lengths do not fall on the ends of frames. What is left of a frame when a state ends
    /// must count for the next one, or the frames of 0.1 s would fall behind.
    /// </summary>
    [Theory]
    [InlineData(0.004f)]
    [InlineData(0.016f)]
    [InlineData(0.1f)]
    public void A_chain_of_states_takes_its_lengths_at_any_frame_rate(float frame)
    {
        using var test = new AnimatorFixture(AnimatorFixture.Controller(
            Lengths(("Open", 0.73f), ("GetIn", 1.31f), ("Close", 0.58f), ("Sit", 9)),
            new("Open", "GetIn", Over: 0), new("GetIn", "Close", Over: 0), new("Close", "Sit", Over: 0)));

        test.Run(4, frame);

        Assert.Equal("Sit", test.State);
        // The first three states take 2.62 s, which leaves 1.38 s in Sit. Multiplying by its
        // length of 9 turns the share back into seconds.
        Assert.Equal(4 - 0.73 - 1.31 - 0.58, test.Animator.GetState().NormalizedTime * 9, 0.01);
    }

    [Fact]
    public void What_plays_within_a_state_is_seen_and_ends_with_it()
    {
        var controller = AnimatorFixture.Controller([new("Stand", SampleClips.Idle), new("Sit", SampleClips.Idle)],
            new("Stand", "Sit", "Go", 0.04f), new("Sit", "Stand", "!Go", 0.04f));
        // This layer plays only while the base layer is in Stand. Bow lasts 9 s and has no way
        // out, so nothing but leaving Stand can end it here.
        controller.Layers.Add(new("Gestures")
        {
            within = "Stand",
            States = { new("None"), new("Bow", new PoseClip("Bow", 9) { Keys = { { 0, new() { Torso = new(60) } } } }) },
            Transitions = { new("None", "Bow", "Speed > 0", 0) },
        });
        using var test = new AnimatorFixture(controller);
        test.Animator.SetFloat("Speed", 1);
        test.Run(0.1f);
        // Bent rounds to steps of 20, so the slight lean of the idle clip counts as 0.
        Assert.Equal(("Stand", 60), (test.State, Bent()));

        // Set to 0 before leaving, or the bow would start afresh on the return to Stand and hide
        // whether the old one had ended.
        test.Animator.SetFloat("Speed", 0);
        test.Animator.SetBool("Go", true);
        test.Run(0.2f);
        Assert.Equal(("Sit", 0), (test.State, Bent()));
        test.Animator.SetBool("Go", false);
        test.Run(0.2f);
        Assert.Equal(("Stand", 0), (test.State, Bent()));

        // The sample stands nearly upright.
        int Bent() => (int)MathF.Round(Maths.Angle(Vector3.UnitY, test.Animator.GetBone(HumanBone.Chest)!.Up) / 20) * 20;
    }

    [Fact]
    public void No_state_passes_unseen_however_short_it_is()
    {
        // One frame of 0.1 s is longer than A and B together, yet B must be reported. A frame goes
        // on by one state at most, so code that looks once a frame misses none.
        using var test = new AnimatorFixture(AnimatorFixture.Controller(
            Lengths(("A", 0.01f), ("B", 0.01f), ("C", 9)), new("A", "B", Over: 0), new("B", "C", Over: 0)));

        var seen = new List<string>();
        for (var i = 0; i < 3; i++)
        {
            test.Run(0.1f, 0.1f);
            seen.Add(test.State);
        }

        Assert.Equal(["B", "C", "C"], seen);
    }

    [Fact]
    public void A_flag_set_in_a_frame_callback_shows_in_the_same_frame()
    {
        using var test = new AnimatorFixture(AnimatorFixture.Controller(
            Lengths(("Walk", 1), ("Car.GetIn", 1)), new AnimatorTransition("Walk", "Car.GetIn", "Go")));
        // The flag is set in the callback of the third frame and must show at its end, so the
        // Animator has to read its parameters after OnFrame has run.
        test.Person.Components.Add(new GoesInThirdFrame());

        test.Run(0.04f);
        Assert.Equal("Walk", test.State);
        test.Run(0.02f);
        Assert.Equal("Walk > Car.GetIn", test.State);
    }

    [Fact]
    public void A_trigger_waits_for_its_transition_and_works_once()
    {
        using var test = new AnimatorFixture(AnimatorFixture.Controller(
            Lengths(("A", 0.1f), ("B", 0.1f)), new("A", "B", "Hit", 0), new("B", "A", Over: 0)));
        test.Run(0.04f);

        // The trigger is set between two frames and kept until the next one takes the transition.
        // That uses it up; otherwise A would leave for B again each time B ended.
        test.Animator.SetTrigger("Hit");
        test.Run(0.02f);
        Assert.Equal("B", test.State);
        test.Run(1);
        Assert.Equal("A", test.State);
    }

    [Fact]
    public void Groups_lead_out_of_all_their_states_but_not_into_themselves()
    {
        // "*" fits Fly as well. If it led into itself, Fly would start anew in each frame while
        // Air is set, and its time would stay near 0 instead of reaching about 0.5.
        using var test = new AnimatorFixture(AnimatorFixture.Controller(
            Lengths(("Walk", 1), ("Car.Sit", 1), ("Car.Drive", 1), ("Fly", 1)),
            new("*", "Fly", "Air", 0), new("Car.*", "Walk", "!Go", 0)));
        // Go was not set, so "!Go" is true in the first frame and the group's transition applies
        // to a state it does not name.
        test.Animator.Play("Car.Drive");
        test.Run(0.02f);
        Assert.Equal("Walk", test.State);

        test.Animator.SetBool("Air", true);
        test.Run(0.5f);
        Assert.Equal("Fly", test.State);
        Assert.InRange(test.Animator.GetState().NormalizedTime, 0.45f, 0.51f);
    }

    /// <summary>
    /// The share is of the state being left: 0.25 of A's 2 s is 0.5 s. Taken from B's 9 s it would
    /// be 2.25 s.
    /// </summary>
    [Theory]
    [InlineData(false, 0.5f, 0.5f)]
    [InlineData(true, 0.25f, 0.5f)]
    public void Cross_fades_last_seconds_or_a_share_of_the_state(bool share, float amount, float seconds)
    {
        using var test = new AnimatorFixture(AnimatorFixture.Controller(Lengths(("A", 2), ("B", 9))));
        if (share)
            test.Animator.CrossFade("Base.B", amount);
        else
            test.Animator.CrossFadeSeconds("Base.B", amount);

        Assert.Equal("A > B", test.State);
        test.Run(seconds - 0.02f);
        Assert.Equal("A > B", test.State);
        test.Run(0.02f);
        Assert.Equal("B", test.State);
        // B's clock starts with the fade and not at its end, so the whole 0.5 s has already passed
        // in it.
        Assert.Equal(seconds / 9, test.Animator.GetState().NormalizedTime, 0.001);
    }

    [Fact]
    public void A_fade_into_a_third_state_leaves_no_gap()
    {
        using var test = new AnimatorFixture(AnimatorFixture.Controller(Lengths(("A", 2), ("B", 2), ("C", 2))));
        test.Animator.CrossFadeSeconds("B", 0.4f);
        test.Run(0.2f);
        // Half way through the first fade, B becomes the state being left and A drops out of the
        // report at once.
        test.Animator.CrossFadeSeconds("C", 0.4f);

        Assert.Equal("B > C", test.State);
        test.Run(0.4f);
        Assert.Equal("C", test.State);
    }

    [Fact]
    public void Playing_at_once_holds_within_the_call_and_while_switched_off()
    {
        using var test = new AnimatorFixture(AnimatorFixture.Controller(Lengths(("A", 2), ("B", 2))));
        test.Animator.Enabled = false;
        // The hash is of the path with the layer's name; then come the layer and the share of the
        // state to start at.
        test.Animator.Play(Animator.Hash("Base.B"), 0, 0.5f);

        Assert.Equal("B", test.State);
        test.Run(1);
        Assert.Equal(0.5f, test.Animator.GetState().NormalizedTime);
        test.Animator.Enabled = true;
        test.Run(0.2f);
        // 0.2 s of a 2 s state adds 0.1 to the 0.5 that stood still while the Animator was off.
        Assert.Equal(0.6f, test.Animator.GetState().NormalizedTime, 0.001f);
    }

    [Theory]
    [InlineData("Nowhere", "end", "no state 'Nowhere'")]
    [InlineData("B", "Jump", "no parameter 'Jump'")]
    [InlineData("B", "Speed > fast", "no number")]
    public void Mistakes_in_the_tables_are_named(string to, string when, string message)
    {
        var controller = AnimatorFixture.Controller(Lengths(("A", 1), ("B", 1)), new AnimatorTransition("A", to, when));

        // Both the assignment and the first question are inside the lambda, so the mistake may be
        // reported by either.
        var mistake = Assert.ThrowsAny<Exception>(() => new Animator { controller = controller }.GetState());

        Assert.Contains(message, mistake.Message);
    }

    sealed class GoesInThirdFrame : Component
    {
        int frames;

        protected override void OnFrame()
        {
            if (++frames == 3)
                Find<Animator>()!.SetBool("Go", true);
        }
    }
}
