/*
 * Builds the unarmed blows from the guard pose, which the blades use too. Jab, Cross, Hook and
 * Knee move the fighter: they set carriedByHips and end in guard.Ahead, a guard shifted by the
 * length of the step, while Uppercut lunges and returns to its place. In the stepping punches
 * Steps put the front foot down just before OnStrike and let the back foot follow, so the fist
 * lands on a firm stance. The number of OnStrike is no key to the blow: Hook shares 0 with Jab,
 * and Knee shares 1 with Cross.
 */
namespace Content.Clips.Fighting;

/// <summary>
/// Bare hands. Every blow gathers strength in hips and legs, lands fast and swings through; the fighter steps in with it.
/// <c>OnStrike</c> tells the moment of the hit and which one of the movement it is, <c>OnSwing</c> the rush of air before it.
/// </summary>
static class Blows
{
    /// <summary>
    /// Has to be the first static of the class, since the clips below read it while they are built.
    /// Blades derives its own stance from it, so a change here reaches beyond bare hands. The turns
    /// add up to 26 + 2 - 26 = 2, which keeps the face ahead.
    /// </summary>
    internal static readonly Pose guard = new()
    {
        Move = new(0, -0.09f, 0), Hips = new(4, 26), Torso = new(10, 2), Head = new(-8, -26),
        LeftLeg = new(26, 16, 20, 0, -8), RightLeg = new(-10, 17, 26, -14, 24),
        LeftArm = new(56, 12, 104, -22), RightArm = new(40, 8, 132, -26, Shrug: 4),
    };

    /// <summary>
    /// Sinks by 0.025 and sways by about a centimetre, then leaves the way back to the loop, which
    /// is why no key stands at 1.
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
        carriedByHips = true,
        Keys =
        {
            { 0, guard },
            { 0.16f, guard with { Move = new(0, -0.1f, 0.04f), Hips = new(4, 22), Torso = new(9, -6),
                LeftArm = new(46, 14, 124, -22) } },
            { 0.36f, guard with { Move = new(0, -0.1f, 0.17f), Hips = new(7, 34), Torso = new(12, 18), Head = new(-12, -46),
                LeftArm = new(120, 46, 4, -10, -60, Shrug: 8) }, Ease.Strike },
            { 0.46f, guard with { Move = new(0, -0.1f, 0.18f), Hips = new(7, 35), Torso = new(12, 20), Head = new(-12, -48),
                LeftArm = new(122, 48, 2, -10, -60, Shrug: 9) } },
            { 1, guard.Ahead(0.15f) },
        },
        Steps = { { HumanBone.LeftFoot, 0, 0.06f }, { HumanBone.LeftFoot, 0.34f, 1 }, { HumanBone.RightFoot, 0, 0.4f },
            { HumanBone.RightFoot, 0.72f, 1 } },
        Events = { { 0.2f, "OnSwing" }, { 0.36f, "OnStrike", 0 } },
    };

    /// <summary>Straight from the back hand, out of the turning hips.</summary>
    public static AnimationClip Cross { get; } = new PoseClip("Cross", 0.6667f)
    {
        carriedByHips = true,
        Keys =
        {
            { 0, guard },
            { 0.22f, guard with { Move = new(0.02f, -0.12f, -0.02f), Hips = new(2, 38), Torso = new(6, 16), Head = new(-6, -44),
                RightArm = new(20, 22, 136, -16), LeftArm = new(66, 10, 96, -22) } },
            { 0.4f, crossed.Ahead(0.06f), Ease.Strike },
            { 0.52f, crossed with { Torso = new(16, -36), Move = new(-0.02f, -0.14f, 0.17f) } },
            { 0.74f, guard with { Move = new(0, -0.11f, 0.14f), Hips = new(5, 12), Torso = new(12, -8), Head = new(-8, -4),
                RightArm = new(60, 16, 96, -20) } },
            { 1, guard.Ahead(0.12f) },
        },
        Steps = { { HumanBone.LeftFoot, 0, 0.1f }, { HumanBone.LeftFoot, 0.36f, 1 }, { HumanBone.RightFoot, 0, 0.54f },
            { HumanBone.RightFoot, 0.8f, 1 } },
        Events = { { 0.26f, "OnSwing" }, { 0.4f, "OnStrike", 1 }, { 0.4f, "OnPunch" } },
    };

    /// <summary>
    /// The peak of Cross, which uses it twice. At the hit Ahead(0.06) brings it from 0.12 to 0.18
    /// forward; the next key sets 0.17, then come 0.14 and 0.12, so the body lunges past its new
    /// place and settles into it. A getter, worked out at each use, because a field with an
    /// initialiser down here would still be unset when Cross is built. At the hit Cross sends
    /// OnPunch together with OnStrike.
    /// </summary>
    static Pose crossed => guard with
    {
        Move = new(-0.02f, -0.14f, 0.12f), Hips = new(8, -14), Torso = new(15, -32), Head = new(-14, 40),
        RightLeg = new(-10, 8, 30, -34, 10), RightArm = new(129, 46, 3, -10, -60, Shrug: 10), LeftArm = new(40, 10, 130, -26),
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
            { 0.58f, lifted with { Move = new(-0.01f, 0, 0.27f), Torso = new(-12, -34),
                RightArm = new(96, 10, 70, 0, Shrug: 14) } },
            { 0.8f, guard with { Move = new(0, -0.1f, 0.03f), Hips = new(4, 10), Torso = new(8, -6), Head = new(-8, -4),
                RightArm = new(70, 14, 100, -22) } },
            { 1, guard },
        },
        Events = { { 0.32f, "OnSwing" }, { 0.46f, "OnStrike", 2 } },
    };

    /// <summary>
    /// The peak of Uppercut: the hips rise from -0.24 to -0.02 and push 0.26 forward to bring the
    /// fist to the chin. As the clip ends in plain guard, without carriedByHips, this reach has to
    /// be given back: the keys at 0.8 and 1 bring it to 0.03 and 0.
    /// </summary>
    static Pose lifted => guard with
    {
        Move = new(-0.01f, -0.02f, 0.26f), Hips = new(-2, -10), Torso = new(-8, -30), Head = new(6, 34),
        RightLeg = new(-10, 8, 12, -38, 10), RightArm = new(58, 10, 62, 0, Shrug: 12),
    };

    /// <summary>Around the guard to the temple, with the front hand.</summary>
    public static AnimationClip Hook { get; } = new PoseClip("Hook", 0.6f)
    {
        carriedByHips = true,
        Keys =
        {
            { 0, guard },
            { 0.24f, guard with { Move = new(-0.03f, -0.13f, 0.06f), Hips = new(6, 8), Torso = new(12, -24, -6), Head = new(-10, 10),
                LeftArm = new(52, 58, 92, -6) } },
            { 0.44f, hooked, Ease.Strike },
            { 0.56f, hooked with { Torso = new(12, 6), Head = new(-10, -42), LeftArm = new(125, 64, 74, -85, -40, Shrug: 10) } },
            { 1, guard.Ahead(0.18f) },
        },
        Steps = { { HumanBone.LeftFoot, 0, 0.06f }, { HumanBone.LeftFoot, 0.4f, 1 }, { HumanBone.RightFoot, 0, 0.5f },
            { HumanBone.RightFoot, 0.82f, 1 } },
        Events = { { 0.28f, "OnSwing" }, { 0.44f, "OnStrike", 0 } },
    };

    /// <summary>
    /// The peak of Hook. The torso was turned away to -24 at 0.24 and has come back to -8, while
    /// the hips went from 8 to 46, so the elbow swings round with the body instead of the arm
    /// alone. It stands 0.2 ahead, and the clip ends at 0.18. The front foot is down from 0.4, the
    /// hit comes at 0.44.
    /// </summary>
    static Pose hooked => guard with
    {
        Move = new(0.02f, -0.12f, 0.2f), Hips = new(6, 46), Torso = new(12, -8), Head = new(-10, -28),
        LeftLeg = new(24, 14, 24, -10, 30), LeftArm = new(125, 70, 70, -85, -40, Shrug: 12),
    };

    /// <summary>Pulled into the ribs; the hands hold where a head would be.</summary>
    public static AnimationClip Knee { get; } = new PoseClip("Knee", 0.7667f)
    {
        carriedByHips = true,
        Keys =
        {
            { 0, guard },
            { 0.2f, guard with { Move = new(-0.03f, -0.1f, 0.08f), Hips = new(2, 10), Torso = new(14, 0), Head = new(-8, -8),
                Arms = new(96, 8, 36, -20) } },
            { 0.44f, kneed, Ease.Strike },
            { 0.54f, kneed with { Hips = new(-16, -12), RightLeg = new(112, 4, 128, -10) } },
            { 0.76f, guard with { Move = new(-0.03f, -0.08f, 0.18f), RightLeg = new(40, 8, 70, -10), Torso = new(12) } },
            { 1, guard.Ahead(0.12f) },
        },
        Steps = { { HumanBone.LeftFoot, 0, 1 }, { HumanBone.RightFoot, 0, 0.18f }, { HumanBone.RightFoot, 0.94f, 1 } },
        Events = { { 0.3f, "OnSwing" }, { 0.44f, "OnStrike", 1 } },
    };

    /// <summary>
    /// The peak of Knee. The left foot stands through the whole clip while the right is up from
    /// 0.18 to 0.94, so all the forward movement passes over the standing leg. Hips at -12 tip back
    /// as the torso bends 22 forward, which pulls the raised knee and the hands towards each other.
    /// </summary>
    static Pose kneed => guard with
    {
        Move = new(-0.06f, -0.03f, 0.18f), Hips = new(-12, -8), Torso = new(22, 4), Head = new(-4, 4),
        LeftLeg = new(6, 4, 10, 0, 14), RightLeg = new(106, 4, 124, -10), Arms = new(60, 8, 66, -20),
    };

    /// <summary>
    /// Gives a copy shifted along z; the pose passed in stays as it was. The shift adds to what
    /// Move already holds: guard.Ahead(0.15) ends at 0.15, but crossed.Ahead(0.06) at 0.18. The
    /// closing key of a stepping clip uses it so that the fighter stands in guard at the new place;
    /// a plain guard there would draw the body back to where the blow began.
    /// </summary>
    internal static Pose Ahead(this Pose pose, float metres) => pose with { Move = pose.Move + new Vector3(0, 0, metres) };
}
