/*
 * Tests how playing clips move a person, and what else they drive: bones, parameters and step
 * events. Most tests build an AnimatorFixture, run it for some seconds and compare the position
 * with speed times time. The test of planted feet poses a skeleton directly, without an animator,
 * and Mover stands in for a component that takes the movement for itself.
 */
namespace Engine.Tests.Animation;

public sealed class MovementTests
{
    static readonly Blend walking = new("Speed") { { 0, SampleClips.Idle }, { 1, SampleClips.Walk }, { 2, SampleClips.Run } };

    /// <summary>
    /// At pace 1.5 walking and running have equal shares in the blend, yet the speed expected isn't
    /// halfway between theirs: they are weighted 1.05 to 0.64, so the longer stride counts for
    /// more.
    /// </summary>
    [Theory]
    [InlineData(0, 0.016f, 0)]
    [InlineData(1, 0.004f, SampleClips.WalkSpeed)]
    [InlineData(1, 0.1f, SampleClips.WalkSpeed)]
    [InlineData(1.5f, 0.016f, (1.05f * SampleClips.WalkSpeed + 0.64f * SampleClips.RunSpeed) / (1.05f + 0.64f))] // stride by time
    [InlineData(2, 0.033f, SampleClips.RunSpeed)]
    public void The_way_is_speed_times_time_at_any_frame_rate(float pace, float frame, float speed)
    {
        using var test = new AnimatorFixture(AnimatorFixture.Controller([new("Grounded", walking)]));
        test.Animator.SetFloat("Speed", pace);
        // Turned by 90 degrees, the person's forward is the world's X, so this also shows that the
        // way follows the rotation.
        test.Person.Transform.Rotation = Maths.Euler(0, 90);

        test.Run(6.6f, frame);

        // Run plays whole frames only: 6.6 seconds at 0.016 are 412 frames, or 6.592 seconds, and
        // the way has to be measured against those.
        var time = MathF.Round(6.6f / frame) * frame;
        Assert.Equal(speed * time, test.Person.Transform.Position.X, 0.01f);
        Assert.Equal(0, test.Person.Transform.Position.Z, 0.01f);
    }

    /// <summary>
    /// Each run of one second has 50 frames. Without root motion OnAnimatorMove is still called,
    /// hence 100 calls, but it adds nothing, so Way holds the first second alone. The person stays
    /// at zero because Mover only adds up the way and doesn't apply it.
    /// </summary>
    [Fact]
    public void A_component_can_take_the_way_for_itself_and_switch_it_off()
    {
        using var test = new AnimatorFixture(AnimatorFixture.Controller([new("Walk", SampleClips.Walk)]));
        var mover = new Mover();
        test.Person.Components.Add(mover);
        test.Run(1);
        test.Animator.rootMotion = false;
        test.Run(1);

        Assert.Equal(Vector3.Zero, test.Person.Transform.Position);
        Assert.Equal(SampleClips.WalkSpeed, mover.Way.Z, 0.001f);
        Assert.Equal(100, mover.Calls);
    }

    /// <summary>
    /// After 0.25 of 0.5 seconds the middle key holds, with the hips 0.4 above their usual height.
    /// At the end the 2 metres belong to the person, and the hips must stand above him at 2, not at
    /// 4 as they would if the move counted twice.
    /// </summary>
    [Fact]
    public void A_leap_carries_the_person_to_where_the_hips_land()
    {
        var leap = new PoseClip("Leap", 0.5f)
        {
            feetFree = true, carriedByHips = true,
            Keys = { { 0, new() }, { 0.5f, new() { Move = new(0, 0.4f, 1) } }, { 1, new() { Move = new(0, 0, 2) } } },
        };
        using var test = new AnimatorFixture(AnimatorFixture.Controller([new("Leap", leap)]));
        test.Run(0.25f, 0.05f);
        Assert.Equal(1.36f, test.Animator.GetBone(HumanBone.Hips)!.Position.Y, 0.01f);
        test.Run(1);

        Assert.Equal(new Vector3(0, 0, 2), test.Person.Transform.Position);
        Assert.Equal(2, test.Animator.GetBone(HumanBone.Hips)!.Position.Z, 0.001f);
    }

    /// <summary>
    /// From and to are shares of the stride between which the left foot is on the ground.
    /// </summary>
    public static TheoryData<string, float, float> Steps => new() { { "Walk", 0, 0.6f }, { "Run", 0.02f, 0.33f } };

    [Theory]
    [MemberData(nameof(Steps))]
    public void A_planted_foot_stays_on_its_spot_while_the_person_goes_on(string name, float from, float to)
    {
        var clip = name == "Walk" ? SampleClips.Walk : SampleClips.Run;
        var speed = name == "Walk" ? SampleClips.WalkSpeed : SampleClips.RunSpeed;
        var person = new SceneObject("Person") { Children = { HumanSkeleton.Build() } };
        var toes = HumanSkeleton.BonesBelow(person)[(int)HumanBone.LeftToes].Transform;

        var spots = new List<Vector3>();
        // A margin of 0.05 at both ends leaves out the moments of touching down and lifting off:
        // for walking it looks from 0.05 to just before 0.55.
        for (var time = from + 0.05f; time < to - 0.05f; time += 0.02f)
        {
            clip.Show(person, time * clip.Length);
            // Show only poses the bones and the person stays at the origin, so the way he would
            // have gone by then is added by hand. A planted foot slides back by just as much, and
            // the sum stays within 3 centimetres.
            spots.Add(toes.Position + new Vector3(0, 0, speed * time * clip.Length));
        }

        Assert.All(spots, spot => Assert.True(Maths.Flat(spot - spots[^1]).Length() < 0.03f, $"{spot} {spots[^1]}"));
    }

    /// <summary>
    /// The curve peaks at 2 in the middle of the one-second jump. A second later the jump is over,
    /// and Height must be back at exactly 0 rather than at some value from the way down.
    /// </summary>
    [Fact]
    public void Curves_of_the_playing_clips_write_parameters()
    {
        var jump = new PoseClip("Jump", 1) { feetFree = true, Keys = { { 0, new() } },
            Curves = { ["Height"] = new() { { 0, 0 }, { 0.5f, 2 }, { 1, 0 } } } };
        using var test = new AnimatorFixture(AnimatorFixture.Controller([new("Jump", jump), new("Land") { length = 1 }],
            new AnimatorTransition("Jump", "Land")));
        test.Run(0.5f);
        Assert.Equal(2, test.Animator.GetFloat("Height"), 0.01f);
        test.Run(1);
        Assert.Equal(0, test.Animator.GetFloat("Height"));
    }

    [Fact]
    public void Nobody_looking_changes_nothing_but_the_pose()
    {
        using var test = new AnimatorFixture(AnimatorFixture.Controller([new("Walk", SampleClips.Walk)]));
        // The camera stands behind the person and is turned round, so it looks away from him.
        World.Place(new SceneObject("Eye") { Transform = { LocalPosition = new(0, 1, -50), LocalRotation = Maths.Euler(0, 180) },
            Components = { new Camera() } });
        test.Run(0.02f);
        // This comes after the first frame and before the long run, so that the animator can learn
        // that no camera sees the person. From then on the leg keeps its rotation, while steps and
        // way go on for all 2.12 seconds.
        RenderWorld.Update();
        var leg = test.Animator.GetBone(HumanBone.LeftUpperLeg)!.LocalRotation;

        test.Run(2.1f);

        Assert.Equal("step1 step2 step1 step2 step1", test.Diary.Text);
        Assert.Equal(SampleClips.WalkSpeed * 2.12f, test.Person.Transform.Position.Z, 0.01f);
        Assert.Equal(leg, test.Animator.GetBone(HumanBone.LeftUpperLeg)!.LocalRotation);
    }

    /// <summary>
    /// The ten seconds beforehand let lists grow and code be compiled, so that only steady play is
    /// measured. Pace 0.5 mixes two clips, and the two transitions bring changes of state into it.
    /// The lambda is static, so it captures nothing that would have to be allocated.
    /// </summary>
    [Fact]
    public void Steady_play_allocates_nothing()
    {
        using var test = new AnimatorFixture(AnimatorFixture.Controller(
            [new("Grounded", walking), new("Punch", SampleClips.Fall)], new("Grounded", "Punch"), new("Punch", "Grounded")));
        test.Animator.SetFloat("Speed", 0.5f);
        test.Run(10);

        Assert.Equal(0, NewMemory.TakenBy(static () =>
        {
            for (var i = 0; i < 500; i++)
                AnimationWorld.Update();
        }));
    }

    /// <summary>
    /// Overriding OnAnimatorMove takes the movement over: DeltaPosition is the way of one frame,
    /// and the person moves only if the component applies it.
    /// </summary>
    sealed class Mover : Component
    {
        public Vector3 Way;
        public int Calls;

        protected override void OnAnimatorMove()
        {
            Way += Find<Animator>()!.DeltaPosition;
            Calls++;
        }
    }
}
