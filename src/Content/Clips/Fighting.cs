/*
 * Builds the clips of unarmed fighting from one pose, guard: each blow starts and ends in it, so
 * blows can follow one another or fall back to the Guard loop without a jump. In between a blow
 * winds up, reaches its peak pose with Ease.Strike, goes a little beyond it and comes back. Keys
 * and events share a scale from 0 to 1 of the clip's length, and OnStrike sits on the very time of
 * the peak key. Its number tells the blow: 0 jab, 1 cross, 2 uppercut, 3 front kick, 4 round kick.
 */
namespace Content.Clips;

/// <summary>
/// Bare hands. Every blow gathers strength in hips and legs, lands fast and swings through; <c>OnStrike</c> tells the moment
/// of the hit, <c>OnSwing</c> the rush of air before it.
/// </summary>
static class Fighting
{
    /// <summary>
    /// Must stay above the clips, since static initialisers run in the order of the text and the
    /// clips read it while they are built. The turns of hips, torso and head add up, 26 + 2 - 26 =
    /// 2, so the face looks ahead though the body stands sideways. Keep that sum near zero in new
    /// poses, or the fighter looks away from the opponent.
    /// </summary>
    static readonly Pose guard = new()
    {
        Move = new(0, -0.09f, 0), Hips = new(4, 26), Torso = new(10, 2), Head = new(-8, -26),
        LeftLeg = new(26, 16, 20, 0, -8), RightLeg = new(-10, 17, 26, -14, 24),
        LeftArm = new(56, 12, 104, -22), RightArm = new(40, 8, 132, -26, Shrug: 4),
    };

    /// <summary>
    /// Breathes between two keys: by the middle, 0.6 s in, the hips have sunk from -0.09 to -0.115
    /// and the hands have dropped slightly. There is no key at 1, because the loop leads back to
    /// the first.
    /// </summary>
    public static AnimationClip Guard { get; } = new PoseClip("Guard", 1.2f)
    {
        loop = true, ownPace = true,
        Keys = { { 0, guard }, { 0.5f, guard with { Move = new(0.012f, -0.115f, 0.01f), Torso = new(12, 4),
            LeftArm = new(52, 13, 106, -22), RightArm = new(37, 9, 133, -26, Shrug: 2) } } },
    };

    /// <summary>Quick, from the front hand.</summary>
    public static AnimationClip Jab { get; } = new PoseClip("Jab", 0.5f)
    {
        Keys =
        {
            { 0, guard },
            { 0.16f, guard with { Move = new(0, -0.1f, -0.03f), Hips = new(4, 22), Torso = new(9, -6),
                LeftArm = new(46, 14, 124, -22) } },
            { 0.36f, guard with { Move = new(0, -0.1f, 0.07f), Hips = new(7, 34), Torso = new(12, 18), Head = new(-12, -46),
                LeftArm = new(92, 46, 4, -10, -60, Shrug: 8) }, Ease.Strike },
            { 0.46f, guard with { Move = new(0, -0.1f, 0.075f), Hips = new(7, 35), Torso = new(12, 20), Head = new(-12, -48),
                LeftArm = new(94, 48, 2, -10, -60, Shrug: 9) } },
            { 1, guard },
        },
        Events = { { 0.2f, "OnSwing" }, { 0.36f, "OnStrike", 0 } },
    };

    /// <summary>Straight from the back hand, out of the turning hips.</summary>
    public static AnimationClip Cross { get; } = new PoseClip("Cross", 0.6667f)
    {
        Keys =
        {
            { 0, guard },
            { 0.22f, guard with { Move = new(0.02f, -0.12f, -0.05f), Hips = new(2, 38), Torso = new(6, 16), Head = new(-6, -44),
                RightArm = new(20, 22, 136, -16), LeftArm = new(66, 10, 96, -22) } },
            { 0.4f, crossed, Ease.Strike },
            { 0.52f, crossed with { Torso = new(16, -36), Move = new(-0.02f, -0.14f, 0.13f) } },
            { 0.74f, guard with { Move = new(0, -0.11f, 0.04f), Hips = new(5, 12), Torso = new(12, -8), Head = new(-8, -4),
                RightArm = new(60, 16, 96, -20) } },
            { 1, guard },
        },
        Events = { { 0.26f, "OnSwing" }, { 0.4f, "OnStrike", 1 } },
    };

    /// <summary>
    /// The peak of Cross. From the wind-up at 0.22 the hips turn from 38 to -14 and the torso from
    /// 16 to -32, 100 degrees together, which is where the reach of the back hand comes from; the
    /// head turns to 40 against it. As a getter it is worked out at each use, so it may stand below
    /// the clip; a field with an initialiser here would still be unset when Cross is built.
    /// </summary>
    static Pose crossed => guard with
    {
        Move = new(-0.02f, -0.14f, 0.12f), Hips = new(8, -14), Torso = new(15, -32), Head = new(-14, 40),
        RightLeg = new(-10, 8, 30, -34, 10), RightArm = new(92, 46, 3, -10, -60, Shrug: 10), LeftArm = new(40, 10, 130, -26),
    };

    /// <summary>From below to the chin; the legs lift it.</summary>
    public static AnimationClip Uppercut { get; } = new PoseClip("Uppercut", 0.8f)
    {
        Keys =
        {
            { 0, guard },
            { 0.28f, guard with { Move = new(0.03f, -0.24f, -0.01f), Hips = new(14, 36), Torso = new(24, 20, 10),
                Head = new(-26, -40), RightArm = new(-14, 14, 84, -10) } },
            { 0.46f, lifted, Ease.Strike },
            { 0.58f, lifted with { Move = new(-0.01f, 0, 0.09f), Torso = new(-12, -34),
                RightArm = new(126, 14, 74, -20, Shrug: 14) } },
            { 0.8f, guard with { Move = new(0, -0.1f, 0.03f), Hips = new(4, 10), Torso = new(8, -6), Head = new(-8, -4),
                RightArm = new(70, 14, 100, -22) } },
            { 1, guard },
        },
        Events = { { 0.32f, "OnSwing" }, { 0.46f, "OnStrike", 2 } },
    };

    /// <summary>
    /// The peak of Uppercut. The hips come up from -0.24 in the crouch at 0.28 to -0.02 here at
    /// 0.46, so the body rises 0.22 in about 0.14 s and carries the fist with it. The key at 0.58
    /// lifts them on to 0. A getter for the same reason as crossed.
    /// </summary>
    static Pose lifted => guard with
    {
        Move = new(-0.01f, -0.02f, 0.08f), Hips = new(-2, -10), Torso = new(-8, -30), Head = new(6, 34),
        RightLeg = new(-10, 8, 12, -38, 10), RightArm = new(112, 18, 78, -24, Shrug: 12),
    };

    /// <summary>A push with the sole, straight ahead.</summary>
    public static AnimationClip FrontKick { get; } = new PoseClip("FrontKick", 0.8667f)
    {
        Keys =
        {
            { 0, guard },
            { 0.14f, guard with { Move = new(-0.03f, -0.1f, 0.04f), Torso = new(14, -2) } },
            { 0.32f, guard with { Move = new(-0.07f, -0.05f, 0.08f), Hips = new(-6, 0), Torso = new(16, 0), Head = new(-8, 0),
                RightLeg = new(98, 6, 122, 10), Arms = new(44, 16, 110, -16) } },
            { 0.45f, kicked, Ease.Strike },
            { 0.54f, kicked with { Hips = new(-24, -12), RightLeg = new(104, 2, 2, 10) } },
            { 0.7f, guard with { Move = new(-0.06f, -0.06f, 0.06f), Hips = new(-4, 2), Torso = new(12), Head = new(-6),
                RightLeg = new(80, 6, 104, 0), Arms = new(44, 18, 100, -14) } },
            { 1, guard },
        },
        Steps = { { HumanBone.LeftFoot, 0, 1 }, { HumanBone.RightFoot, 0, 0.14f }, { HumanBone.RightFoot, 0.97f, 1 } },
        Events = { { 0.34f, "OnSwing" }, { 0.45f, "OnStrike", 3 } },
    };

    /// <summary>
    /// The peak of FrontKick. The knee is drawn up first, at 0.32, with a bend of 122 that opens to
    /// 4 here, so the sole travels straight ahead instead of swinging up. Hips at -22 lean the body
    /// back against the raised leg. Steps give the spans in which a foot stands: the left one
    /// throughout, the right one only up to 0.14 and from 0.97. Change the keys of the right leg
    /// and these spans must follow.
    /// </summary>
    static Pose kicked => guard with
    {
        Move = new(-0.07f, -0.04f, 0.12f), Hips = new(-22, -10), Torso = new(8, 4), Head = new(10, 6),
        LeftLeg = new(4, 4, 12, 0, 16), RightLeg = new(102, 2, 4, 8), LeftArm = new(30, 24, 96, -10), RightArm = new(-10, 34, 60),
    };

    /// <summary>Around with the shin, at the height of the ribs.</summary>
    public static AnimationClip RoundKick { get; } = new PoseClip("RoundKick", 1)
    {
        Keys =
        {
            { 0, guard },
            { 0.16f, guard with { Move = new(-0.03f, -0.12f, 0.03f), Hips = new(6, 40), Torso = new(12, 14), Head = new(-8, -48),
                LeftArm = new(60, 26, 80, -10) } },
            { 0.33f, guard with { Move = new(-0.08f, -0.04f, 0.08f), Hips = new(-4, -14, -16), Torso = new(10, 10, -6),
                Head = new(-4, 4, 12), LeftLeg = new(0, 2, 10, 0, 50), RightLeg = new(58, 52, 116, -30),
                RightArm = new(-6, 40, 60) } },
            { 0.46f, swept, Ease.Strike },
            { 0.57f, swept with { Hips = new(-6, -92, -28), RightLeg = new(56, 58, 20, -40) } },
            { 0.76f, guard with { Move = new(-0.04f, -0.08f, 0.05f), Hips = new(0, -30, -6), Torso = new(10, 4),
                Head = new(-6, 20), RightLeg = new(48, 20, 84, -20), RightArm = new(30, 26, 80) } },
            { 1, guard },
        },
        Steps = { { HumanBone.LeftFoot, 0, 0.2f }, { HumanBone.LeftFoot, 0.34f, 0.62f }, { HumanBone.LeftFoot, 0.8f, 1 },
            { HumanBone.RightFoot, 0, 0.16f }, { HumanBone.RightFoot, 0.94f, 1 } },
        Events = { { 0.34f, "OnSwing" }, { 0.46f, "OnStrike", 4 } },
    };

    /// <summary>
    /// The peak of RoundKick. The hips have come round from 40 at 0.16 to -76, and torso and head
    /// turn back by 26 and 44, which leaves -6, so the eyes stay on the target. The left foot
    /// carries the kick, yet its Steps have gaps at 0.2 to 0.34 and 0.62 to 0.8: there it may turn
    /// with the hips as they swing in and back, where one unbroken span would hold it while the
    /// body twists above. The right foot is off the ground from 0.16 to 0.94.
    /// </summary>
    static Pose swept => guard with
    {
        Move = new(-0.1f, -0.02f, 0.1f), Hips = new(-6, -76, -28), Torso = new(6, 26, -6), Head = new(0, 44, 18),
        LeftLeg = new(-4, 6, 8, 0, 40), RightLeg = new(62, 58, 6, -40), LeftArm = new(40, 20, 110, -16),
        RightArm = new(-34, 44, 24),
    };
}
