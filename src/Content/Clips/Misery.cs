/*
 * Makes looping and one-way clips of people who choke, crawl, revive somebody or look at something
 * on the ground. Each clip varies a base pose, and a loop runs from its last key back to its
 * first, so it needs no closing key. Poses kept in readonly fields have to stand above the clips
 * that use them, because static initialisers run from top to bottom.
 */
namespace Content.Clips;

/// <summary>What powers and weapons do to people who live on, or not for long.</summary>
static class Misery
{
    /// <summary>
    /// Both choking clips begin with this pose, so one can take over from the other without a jump
    /// at the first key.
    /// </summary>
    static readonly Pose choking = new()
    {
        Move = new(0, -0.1f, 0), Hips = new(8), Torso = new(24), Head = new(-6, 0, 6), LeftLeg = new(20, 6, 28, 0, 8),
        RightLeg = new(8, 8, 24, 0, 12), Arms = new(66, 10, 138, -36),
    };

    public static AnimationClip Choke { get; } = new PoseClip("Choke", 0.7f)
    {
        loop = true,
        Keys = { { 0, choking }, { 0.5f, choking with { Torso = new(36, 6), Head = new(10, -8, -6), Move = new(0.02f, -0.14f, 0) } } },
    };

    /// <summary>
    /// Plays once and ends on the knees with the head hanging. The feet are held for the first 2 of
    /// 4 seconds only, because between 1.8 and 2.8 s the hips sink from 0.2 to 0.5 below standing
    /// and the feet have to tip over.
    /// </summary>
    public static AnimationClip ChokeToDeath { get; } = new PoseClip("ChokeToDeath", 4)
    {
        Keys =
        {
            { 0, choking }, { 0.15f, choking with { Torso = new(38, 8) } },
            { 0.3f, choking with { Torso = new(22, -10), Head = new(-20, 10) } },
            { 0.45f, choking with { Torso = new(40, 4), Move = new(0, -0.2f, 0) } },
            { 0.7f, new() { Move = new(0, -0.5f, -0.05f), Hips = new(8), Torso = new(34), Head = new(10), LeftLeg = new(50, 8, 120, -40),
                RightLeg = new(40, 8, 118, -40), Arms = new(66, 10, 138, -36) } },
            { 1, new() { Move = new(0, -0.5f, -0.05f), Hips = new(14), Torso = new(60), Head = new(30), LeftLeg = new(56, 8, 124, -40),
                RightLeg = new(46, 8, 122, -40), Arms = new(40, 10, 40) } },
        },
        Steps = { { HumanBone.LeftFoot, 0, 0.5f }, { HumanBone.RightFoot, 0, 0.5f } },
    };

    /// <summary>
    /// The left arm reaches past the head while the right arm and right knee are drawn up; the
    /// chest stays as low as in the lying pose.
    /// </summary>
    static readonly Pose crawlReach = Lying.OnBelly with
    {
        Head = new(-34), Torso = new(-8, 0, -8), LeftArm = new(168, 20, 16), RightArm = new(100, 26, 110),
        LeftLeg = new(4, 8, 10, -60, 10), RightLeg = new(30, 34, 76, -40, 30),
    };

    public static AnimationClip LieWounded { get; } =
        Flying.Floating("Crawl", 1.8f, Lying.OnBelly with { Head = new(-20, 20), Arms = new(120, 30, 96) }, 0.005f);

    /// <summary>
    /// Only one side's reach has keys, and mirroring supplies the other. At 0.45 a second, a round
    /// of 1.6 s covers 0.72, so a new length needs a new velocity if hands and ground are to agree.
    /// </summary>
    public static AnimationClip CrawlAhead { get; } = new PoseClip("CrawlForward", 1.6f)
    {
        loop = true, mirrored = true, feetFree = true, velocity = new(0, 0, 0.45f),
        Keys = { { 0, crawlReach },
            { 0.25f, crawlReach with { LeftArm = new(130, 24, 80), RightArm = new(130, 24, 80), Legs = new(14, 18, 40, -50, 20) } } },
    };

    /// <summary>On the knees beside somebody who lies there, pressing the heart.</summary>
    public static AnimationClip Rescue { get; } = new PoseClip("Rescue", 0.55f)
    {
        loop = true, feetFree = true, Keys = { { 0, kneeling }, { 0.5f, kneeling with { Torso = new(44), Arms = new(52, 2, 4, 0, -40) } } },
    };

    /// <summary>
    /// Worked out at each use, so it may stand below the clip that needs it; a readonly field here
    /// would still be unset when that clip is built.
    /// </summary>
    static Pose kneeling => new()
    {
        Move = new(0, -0.46f, 0), Hips = new(10), Torso = new(36), Head = new(2), Legs = new(8, 12, 96, -50), Arms = new(62, 2, 12, 0, -40),
    };

    public static AnimationClip Investigate { get; } = new PoseClip("Investigate", 4)
    {
        loop = true,
        Keys = { { 0, bowed }, { 0.4f, bowed with { Head = new(20, -26) } },
            { 0.7f, bowed with { Torso = new(30, 12), Head = new(24, 20), RightArm = new(40, 14, 90) } } },
    };

    /// <summary>Squats down to it.</summary>
    public static AnimationClip InvestigateClosely { get; } = new PoseClip("InvestigateClosely", 4)
    {
        loop = true,
        Keys = { { 0, squatting }, { 0.35f, squatting with { Head = new(26, 18), RightArm = new(62, 6, 10) } },
            { 0.7f, squatting with { Torso = new(34, -8), Head = new(22, -20) } } },
    };

    static Pose squatting => new()
    {
        Move = new(0, -0.46f, -0.12f), Hips = new(12), Torso = new(28), Head = new(20), Legs = new(60, 12, 110, 0, 8),
        LeftArm = new(36, 10, 70), RightArm = new(58, 6, 40),
    };

    /// <summary>
    /// Hips, chest and head add up to 10 + 26 + 22 = 58 degrees, so he looks down steeply though he
    /// hardly bends his knees.
    /// </summary>
    static Pose bowed => Stance.Relaxed with { Move = new(0, -0.04f, -0.04f), Hips = new(10), Torso = new(26), Head = new(22),
        Legs = new(14, 5, 16, 0, 10), LeftArm = new(30, 12, 60), RightArm = new(60, 8, 130, -30) };
}
