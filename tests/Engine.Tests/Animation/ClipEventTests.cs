/*
 * Tests when clip events and state scripts are called, and what happens when a listener changes
 * the animator meanwhile. AnimatorFixture plays a controller frame by frame, and its Diary writes
 * down each event it hears, so that most tests compare one line of text. Reporter notes the calls
 * to a state script, and JumpsAway switches state from inside an event.
 */
namespace Engine.Tests.Animation;

public sealed class ClipEventTests
{
    /// <summary>
    /// Times are shares of the clip, which lasts one second, and the names are those of the methods
    /// called on the components beside the animator.
    /// </summary>
    static PartClip Clip(bool loop) => new("Clip", 1)
    {
        loop = loop,
        Events = { { 0, "OnPlain" }, { 0.25f, "OnNumber", 7 }, { 0.5f, "OnShare", 0.5f }, { 1, "OnWord", "end" } },
    };

    /// <summary>
    /// With frames of 0.1 the event at 0.25 falls between two frames and still has to come. After
    /// exactly two rounds the text ends with "end plain": the last event of a round goes before the
    /// first of the next. Without a loop nothing comes again, even after three seconds.
    /// </summary>
    [Theory]
    [InlineData(false, 0.02f, 1, "plain number7 share0.5 end")]
    [InlineData(false, 0.1f, 3, "plain number7 share0.5 end")]
    [InlineData(true, 0.02f, 1.5f, "plain number7 share0.5 end plain number7 share0.5")]
    [InlineData(true, 0.1f, 2, "plain number7 share0.5 end plain number7 share0.5 end plain")]
    public void Every_event_is_called_once_a_round_and_in_order(bool loop, float frame, float seconds, string expected)
    {
        using var test = new AnimatorFixture(AnimatorFixture.Controller([new("A", Clip(loop))]));

        test.Run(seconds, frame);

        Assert.Equal(expected, test.Diary.Text);
    }

    /// <summary>
    /// One frame of 0.1 seconds at speed 20 makes two seconds, thus two whole rounds and the start
    /// of a third.
    /// </summary>
    [Fact]
    public void A_fast_state_calls_what_it_skips_in_one_frame()
    {
        using var test = new AnimatorFixture(AnimatorFixture.Controller([new("A", Clip(true)) { speed = 20 }]));

        test.Run(0.1f, 0.1f);

        Assert.Equal("plain number7 share0.5 end plain number7 share0.5 end plain", test.Diary.Text);
    }

    /// <summary>
    /// Both animators share one controller, but scripts holds a factory, so each makes its own
    /// Reporter. A and B follow each other in turn, so only the first seven lines are compared, one
    /// stay in B.
    /// </summary>
    [Fact]
    public void State_scripts_belong_to_one_animator_and_hear_of_entering_updates_and_leaving()
    {
        var controller = AnimatorFixture.Controller(
            [new("A") { length = 0.04f }, new("B") { length = 0.08f, scripts = [() => new Reporter()] }],
            new("A", "B", Over: 0.04f), new("B", "A", Over: 0.04f));
        using var test = new AnimatorFixture(controller);
        var other = new Animator { controller = controller };
        World.Place(new SceneObject("Other") { Components = { other } });

        test.Run(0.2f);

        var script = Assert.Single(test.Animator.FindScripts<Reporter>());
        Assert.NotSame(script, other.FindScripts<Reporter>().Single());
        Assert.Equal("enter update update update update update leave", string.Join(" ", script.Lines.Take(7)));
    }

    /// <summary>
    /// OnNumber comes at 0.25 seconds, in the midst of the animator's own update, which mustn't
    /// overwrite the new state afterwards. State would show an arrow if a fade were still going on.
    /// </summary>
    [Fact]
    public void What_a_listener_does_to_the_animator_holds()
    {
        using var test = new AnimatorFixture(AnimatorFixture.Controller([new("A", Clip(false)), new("B") { length = 5 }]));
        test.Person.Components.Add(new JumpsAway());

        test.Run(0.5f);

        Assert.Equal("B", test.State);
    }

    sealed class Reporter : StateScript
    {
        public List<string> Lines { get; } = [];

        public override void OnEnter(Animator animator, PlayingState state, int layer) => Lines.Add("enter");

        public override void OnUpdate(Animator animator, PlayingState state, int layer) => Lines.Add("update");

        public override void OnExit(Animator animator, PlayingState state, int layer) => Lines.Add("leave");
    }

    sealed class JumpsAway : Component
    {
        void OnNumber(int number) => Find<Animator>()!.Play("B");
    }
}
