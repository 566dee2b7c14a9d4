/*
 * Builds the looping clips that carry a person forward, from a creep to a sprint. Each gait has
 * four key poses for the step on the left foot, set in the first half of a round; times are shares
 * of the round, so the opposite step begins at 0.5. Ambling, Walk and Sprint leave that second
 * half to the mirrored flag, while Running writes it out, because its lean has to stay on one
 * side. Bending joins three such runs in a Blend. Static members are set in the order of the text,
 * so the poses must stand above the clips that read them.
 */
namespace Content.Clips;

/// <summary>Ways to get ahead. All begin with the left foot touching down, so that they blend in step.</summary>
static class Walking
{
    /// <summary>Metres a second.</summary>
    public const float CreepSpeed = 0.21f, AmbleSpeed = 0.6f, WalkSpeed = 1.5f, RunSpeed = 4.2f, SprintSpeed = 7.5f;

    /// <summary>As often as others put a foot down in the same time when they run: nobody in the street keeps up with him.</summary>
    const float HeroPace = 1.2f;

    /// <summary>
    /// Amble and Creep share this pose and the next three, so a change here shows in both.
    /// </summary>
    static readonly Pose ambleContact = new()
    {
        Move = new(-0.006f, -0.006f, 0), Hips = new(0, 4), Torso = new(1, -7), Head = new(-1, 3),
        LeftLeg = new(16, 3, 4, 12, 7), RightLeg = new(-9, 3, 8, -26, 7),
        LeftArm = new(-10, 8, 11, 3), RightArm = new(11, 8, 19, -5),
    };

    /// <summary>
    /// The body is at its lowest in this key, 0.014 below rest, as the left leg takes the load.
    /// </summary>
    static readonly Pose ambleWeight = new()
    {
        Move = new(-0.016f, -0.014f, 0), Hips = new(1, 3, -2), Torso = new(2, -6, 1), Head = new(-2, 3, 1),
        LeftLeg = new(12, 3, 10, 0, 7), RightLeg = new(9, 3, 50, -34, 7),
        LeftArm = new(-9, 8, 11, 3), RightArm = new(10, 8, 19, -5),
    };

    /// <summary>
    /// The body is furthest to the left here, over the only foot that stands, while the right one
    /// swings past.
    /// </summary>
    static readonly Pose amblePassing = new()
    {
        Move = new(-0.024f, 0.004f, 0), Hips = new(0, 0, 3), Torso = new(1, 0, -3), Head = new(-1),
        LeftLeg = new(0, 3, 4, 0, 7), RightLeg = new(22, 3, 54, 2, 7),
        LeftArm = new(-1, 8, 14, 0), RightArm = new(2, 8, 15, -2),
    };

    /// <summary>
    /// Hips and torso already turn the other way than at the contact, so that the swing runs on
    /// into the mirrored contact at 0.5. This key has to stay below 0.5 for that reason.
    /// </summary>
    static readonly Pose amblePush = new()
    {
        Move = new(-0.012f, 0.006f, 0), Hips = new(0, -3, 2), Torso = new(1, 5, -2), Head = new(-1, -2),
        LeftLeg = new(-6, 3, 4, -10, 7), RightLeg = new(27, 3, 36, 14, 7),
        LeftArm = new(7, 8, 17, -3), RightArm = new(-7, 8, 12, 2),
    };

    /// <summary>For a stick that is barely pushed: short, unhurried steps.</summary>
    public static AnimationClip Amble { get; } = Ambling("Amble", 1.4f, AmbleSpeed);

    /// <summary>Hardly gets anywhere, but lifts the feet all the same.</summary>
    public static AnimationClip Creep { get; } = Ambling("Creep", 1.8f, CreepSpeed);

    /// <summary>
    /// Only length and speed differ between the two clips: Amble covers 1.4 s * 0.6 = 0.84 m a
    /// round, Creep 1.8 s * 0.21 = 0.38 m. The left foot stays down until 0.56, past the opposite
    /// contact at 0.5, so both feet share the weight for a moment. Change length and speed
    /// together, or the feet no longer fit the ground covered.
    /// </summary>
    static PoseClip Ambling(string name, float length, float speed) => new(name, length)
    {
        loop = true, mirrored = true, velocity = new(0, 0, speed),
        Keys = { { 0, ambleContact }, { 0.08f, ambleWeight }, { 0.26f, amblePassing }, { 0.39f, amblePush } },
        Steps = { { HumanBone.LeftFoot, 0, 0.56f } },
    };

    static readonly Pose walkContact = new()
    {
        Move = new(-0.004f, -0.012f, 0), Hips = new(1, 7), Torso = new(2, -13), Head = new(-2, 6),
        LeftLeg = new(27, 2, 4, 20, 6), RightLeg = new(-17, 2, 14, -46, 6),
        LeftArm = new(-20, 8, 10, 4), RightArm = new(20, 7, 26, -8),
    };

    /// <summary>
    /// Dips 2 cm below the contact and rises nearly 4 cm to the passing pose; this gives the walk
    /// its bounce.
    /// </summary>
    static readonly Pose walkWeight = new()
    {
        Move = new(-0.014f, -0.032f, 0), Hips = new(2, 5, -2), Torso = new(3, -10, 1), Head = new(-2, 5, 1),
        LeftLeg = new(21, 2, 16, 0, 6), RightLeg = new(-8, 2, 42, -50, 6),
        LeftArm = new(-19, 8, 9, 4), RightArm = new(19, 7, 26, -8),
    };

    static readonly Pose walkPassing = new()
    {
        Move = new(-0.022f, 0.006f, 0), Hips = new(1, 0, 3), Torso = new(2, 0, -3), Head = new(-2, 0, 0),
        LeftLeg = new(0, 2, 5, 0, 6), RightLeg = new(16, 2, 54, -14, 6),
        LeftArm = new(-4, 8, 13, 0), RightArm = new(3, 8, 17, -4),
    };

    static readonly Pose walkPush = new()
    {
        Move = new(-0.01f, 0.01f, 0), Hips = new(1, -5, 2), Torso = new(2, 9, -2), Head = new(-2, -4),
        LeftLeg = new(-10, 2, 5, -20, 6), RightLeg = new(31, 2, 32, 8, 6),
        LeftArm = new(13, 7, 20, -5), RightArm = new(-14, 8, 11, 3),
    };

    /// <summary>
    /// One round lasts a second and covers 1.5 m. Only the left step is listed, as mirrored gives
    /// the right one, but the splashes are named for both feet, half a round apart.
    /// </summary>
    public static AnimationClip Walk { get; } = new PoseClip("Walk", 1)
    {
        loop = true, mirrored = true, velocity = new(0, 0, WalkSpeed),
        Keys = { { 0, walkContact }, { 0.07f, walkWeight }, { 0.24f, walkPassing }, { 0.38f, walkPush } },
        Steps = { { HumanBone.LeftFoot, 0, 0.54f } }, Events = { { 0.02f, "LeftFootSplash" }, { 0.52f, "RightFootSplash" } },
    };

    static readonly Pose runContact = new()
    {
        Move = new(0, -0.03f, 0), Hips = new(5, 8), Torso = new(7, -18), Head = new(-9, 9),
        LeftLeg = new(32, 1, 22, 6, 3), RightLeg = new(-12, 1, 82, -30, 3),
        LeftArm = new(-38, 12, 78, 5), RightArm = new(34, 8, 92, -18),
    };

    /// <summary>
    /// The Lean of hips and torso given here never reaches a clip: Running passes this pose through
    /// Heavy, which sets them to 5 and -5.
    /// </summary>
    static readonly Pose runWeight = new()
    {
        Move = new(-0.008f, -0.07f, 0), Hips = new(6, 4, -2), Torso = new(9, -10, 1), Head = new(-11, 5),
        LeftLeg = new(12, 1, 42, 0, 3), RightLeg = new(18, 1, 112, -20, 3),
        LeftArm = new(-26, 12, 82, 5), RightArm = new(22, 8, 88, -16),
    };

    /// <summary>
    /// Keyed at 0.29, just when the left foot's step ends in Running.
    /// </summary>
    static readonly Pose runPush = new()
    {
        Move = new(0, 0.0f, 0), Hips = new(6, -7, 1), Torso = new(8, 15), Head = new(-10, -7),
        LeftLeg = new(-26, 1, 12, -40, 3), RightLeg = new(54, 1, 86, 0, 3),
        LeftArm = new(26, 9, 92, -14), RightArm = new(-32, 11, 80, 4),
    };

    /// <summary>
    /// Keyed at 0.4, between the end of one step at 0.29 and the next at 0.5, when neither foot is
    /// down; the body is at its highest.
    /// </summary>
    static readonly Pose runFlight = new()
    {
        Move = new(0, 0.035f, 0), Hips = new(5, -9), Torso = new(7, 18), Head = new(-9, -9),
        LeftLeg = new(-24, 1, 46, -38, 3), RightLeg = new(48, 1, 52, 4, 3),
        LeftArm = new(34, 8, 92, -18), RightArm = new(-38, 12, 78, 5),
    };

    /// <summary>Leans into bends.</summary>
    public static Motion Run { get; } = Bending("Run", run => run);

    /// <summary>Chest out, high knees, long push: the hero enjoys it.</summary>
    public static Motion HeroRun { get; } = Bending("HeroRun", Heroic, HeroPace);

    /// <summary>
    /// Broad alters all four sprint poses: the Out of the legs becomes 3 whatever is written here,
    /// and that of the arms grows by 12.
    /// </summary>
    static readonly Pose sprintContact = new()
    {
        Move = new(0, -0.05f, 0), Hips = new(10, 10), Torso = new(14, -24), Head = new(-20, 13),
        LeftLeg = new(36, 1, 26, -4, 2), RightLeg = new(-4, 1, 108, -30, 2),
        LeftArm = new(-62, 14, 72, 6), RightArm = new(62, 6, 100, -16),
    };

    /// <summary>
    /// Heavy replaces the Lean of hips and torso here too.
    /// </summary>
    static readonly Pose sprintWeight = new()
    {
        Move = new(-0.006f, -0.075f, 0), Hips = new(11, 4, -2), Torso = new(16, -10, 1), Head = new(-22, 6),
        LeftLeg = new(10, 1, 38, -10, 2), RightLeg = new(38, 1, 122, -16, 2),
        LeftArm = new(-34, 14, 84, 4), RightArm = new(30, 8, 94, -14),
    };

    static readonly Pose sprintPush = new()
    {
        Move = new(0, -0.01f, 0), Hips = new(11, -9, 1), Torso = new(15, 20), Head = new(-21, -10),
        LeftLeg = new(-36, 1, 8, -58, 2), RightLeg = new(72, 1, 94, 0, 2),
        LeftArm = new(42, 7, 100, -14), RightArm = new(-52, 13, 74, 6),
    };

    static readonly Pose sprintFlight = new()
    {
        Move = new(0, 0.04f, 0), Hips = new(10, -11), Torso = new(14, 24), Head = new(-20, -13),
        LeftLeg = new(-34, 1, 58, -40, 2), RightLeg = new(62, 1, 52, 4, 2),
        LeftArm = new(62, 6, 102, -16), RightArm = new(-64, 14, 72, 6),
    };

    /// <summary>
    /// A round covers 0.5333 s * 7.5 = 4 m, and a foot is down for only 0.19 of it. Heavy and Broad
    /// change different members, so their order does not matter; only the weight key needs Heavy.
    /// </summary>
    public static AnimationClip Sprint { get; } = new PoseClip("Sprint", 0.5333f)
    {
        loop = true, mirrored = true, velocity = new(0, 0, SprintSpeed),
        Keys = { { 0, Broad(sprintContact) }, { 0.07f, Broad(Heavy(sprintWeight)) }, { 0.22f, Broad(sprintPush) },
            { 0.35f, Broad(sprintFlight) } },
        Steps = { { HumanBone.LeftFoot, 0, 0.19f } }, Events = { { 0.02f, "LeftFootSplash" }, { 0.52f, "RightFootSplash" } },
    };

    /// <summary>
    /// The outer runs lean by 9 degrees to either side and belong to a Turn of -0.8 and 0.8. The
    /// straight one keeps the plain name.
    /// </summary>
    static Blend Bending(string name, Func<Pose, Pose> style, float pace = 1) => new("Turn")
    {
        { -0.8f, Running($"{name}Left", style, pace, -9) }, { 0, Running(name, style, pace, 0) },
        { 0.8f, Running($"{name}Right", style, pace, 9) },
    };

    /// <param name="lean">To the right, in degrees.</param>
    static PoseClip Running(string name, Func<Pose, Pose> style, float pace, float lean)
    {
        // Pace shortens the round and raises the speed by the same factor, so the stride stays 2.8
        // m: 0.6667 s * 4.2 at pace 1, 0.5556 s * 5.04 at 1.2. Steps, events and keys are shares
        // of the round and need no change.
        var clip = new PoseClip(name, 0.6667f / pace)
        {
            loop = true, velocity = new(0, 0, RunSpeed * pace), Steps = { { HumanBone.LeftFoot, 0, 0.29f },
                { HumanBone.RightFoot, 0.5f, 0.79f } },
            Events = { { 0.02f, "LeftFootSplash" }, { 0.52f, "RightFootSplash" } },
        };
        (float At, Pose Pose)[] half = [(0, style(runContact)), (0.09f, style(Heavy(runWeight))), (0.29f, style(runPush)),
            (0.4f, style(runFlight))];
        // The step on the left foot, at 0, 0.09, 0.29 and 0.4.
        foreach (var (at, pose) in half)
            clip.Keys.Add(at, Leaning(pose));
        // The same step on the right foot, at 0.5, 0.59, 0.79 and 0.9. The style was put on before
        // the mirroring, so it changes sides with the legs; the lean is added after it and keeps
        // its side.
        foreach (var (at, pose) in half)
            clip.Keys.Add(at + 0.5f, Leaning(pose.Mirrored()));
        return clip;

        // Adds to what the pose has, so the swing of the run stays. For a lean of 9 the hips lean
        // 9 more, the torso 5.4 more on its own account, and the head 9 less, against the bend,
        // while it turns 9 towards it.
        Pose Leaning(Pose pose) => pose with
        {
            Hips = pose.Hips with { Lean = pose.Hips.Lean + lean },
            Torso = pose.Torso with { Lean = pose.Torso.Lean + lean * 0.6f, Turn = pose.Torso.Turn + lean * 0.8f },
            Head = pose.Head with { Lean = pose.Head.Lean - lean, Turn = pose.Head.Turn + lean },
        };
    }

    /// <summary>The whole weight on the left leg: the free side of the hips sinks, the chest stays upright.</summary>
    static Pose Heavy(Pose run) => run with { Hips = run.Hips with { Lean = 5 }, Torso = run.Torso with { Lean = -5 } };

    /// <summary>From behind, as the player sees him, arms and legs are seen beside each other.</summary>
    static Pose Broad(Pose run) => run with
    {
        LeftArm = run.LeftArm with { Out = run.LeftArm.Out + 12 }, RightArm = run.RightArm with { Out = run.RightArm.Out + 12 },
        LeftLeg = run.LeftLeg with { Out = 3 }, RightLeg = run.RightLeg with { Out = 3 },
    };

    /// <summary>
    /// What is set here starts from run and not from the result of Broad, so of Broad only the left
    /// leg's Out comes through. That is why the right leg sets its Out of 3 again, and the arms get
    /// 19 and not 12 more on top. The right leg is the free one in this half of the round, so it
    /// alone is lifted higher.
    /// </summary>
    static Pose Heroic(Pose run) => Broad(run) with
    {
        Torso = run.Torso with { Forward = run.Torso.Forward - 6, Turn = run.Torso.Turn * 1.2f },
        Head = run.Head with { Forward = run.Head.Forward + 5 },
        LeftArm = Heroic(run.LeftArm), RightArm = Heroic(run.RightArm),
        RightLeg = run.RightLeg with { Forward = run.RightLeg.Forward + 8, Out = 3, Knee = run.RightLeg.Knee + 8 },
    };

    /// <summary>
    /// Forward is multiplied, so the arm swings further both ways: 30 becomes 39, and -30 becomes
    /// -39.
    /// </summary>
    static ArmPose Heroic(ArmPose arm) => arm with { Forward = arm.Forward * 1.3f, Out = arm.Out + 19, Elbow = arm.Elbow + 8 };
}
