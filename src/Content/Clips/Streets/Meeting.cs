/*
 * Builds the clips for meetings, from a handshake to a quarrel. Each begins with standing at 0 and
 * ends with it at 1, so that one can follow another without a jump; a new clip should keep to
 * that. Only Hail loops, and its equal first and last keys make the seam. Wave and Hail share
 * Waving, in which nothing but the fourth value of the right arm changes from swing to swing,
 * every 0.29 and 0.3 seconds.
 */
namespace Content.Clips.Streets;

/// <summary>What people do with each other when they meet.</summary>
static class Meeting
{
    /// <summary>
    /// Has the same numbers as the pose of that name in Talking, so that talk and greeting join
    /// without a jump; change both together. It has to stay above the clips, because their
    /// initializers read it from top to bottom.
    /// </summary>
    static readonly Pose standing = new()
    {
        Move = new(0.02f, -0.004f, 0), Hips = new(0, -4, -3), Torso = new(1, 3, 3), Head = new(0, 2, -1),
        LeftLeg = new(4, 5, 7, 0, 14), RightLeg = new(0, 3, 0, 0, 8), LeftArm = new(6, 10, 22, -4), RightArm = new(6, 10, 26, 0),
    };

    /// <summary>Shakes hands; the other one does the same.</summary>
    public static AnimationClip Greet { get; } = new PoseClip("Greet", 2.6f)
    {
        Keys =
        {
            { 0, standing }, { 0.2f, standing with { Torso = new(8, -8), Head = new(-4, 6), RightArm = new(62, 0, 18, -10) } },
            { 0.3f, shaking with { RightArm = new(54, 0, 30, -10) } }, { 0.38f, shaking },
            { 0.46f, shaking with { RightArm = new(54, 0, 30, -10) } },
            { 0.54f, shaking }, { 0.66f, shaking with { Head = new(6, 6), LeftArm = new(46, 18, 40) } },
            { 0.84f, standing with { Head = new(-8) } },
            { 1, standing },
        },
    };

    /// <summary>
    /// The upper end of the shake. The keys go between this arm and one at 54 with the elbow at 30,
    /// a change every 0.2 seconds. As both people play the same clip, their hands keep together
    /// only if they start at the same time.
    /// </summary>
    static Pose shaking => standing with { Torso = new(9, -9), Head = new(-5, 7), RightArm = new(64, 0, 16, -10) };

    /// <summary>One arm up high, so that it is seen across the street.</summary>
    public static AnimationClip Wave { get; } = new PoseClip("Wave", 2.4f)
    {
        Keys =
        {
            { 0, standing }, { 0.16f, Waving(25) }, { 0.28f, Waving(-25) }, { 0.4f, Waving(25) }, { 0.52f, Waving(-25) },
            { 0.64f, Waving(25) }, { 0.76f, Waving(-20) }, { 1, standing },
        },
    };

    /// <summary>Waves again and again, and lowers the arm in between.</summary>
    public static AnimationClip Hail { get; } = new PoseClip("Hail", 5)
    {
        loop = true,
        Keys =
        {
            { 0, standing }, { 0.09f, Waving(25) }, { 0.15f, Waving(-25) }, { 0.21f, Waving(25) }, { 0.27f, Waving(-25) },
            { 0.33f, Waving(25) },
            { 0.44f, standing }, { 0.72f, standing with { Head = new(-4, 16), Torso = new(1, 8, 2) } }, { 1, standing },
        },
    };

    /// <summary>From the elbow; the upper arm rests.</summary>
    static Pose Waving(float aside) => standing with
    {
        Torso = new(-3, -4, -4), Head = new(-8, 0, 4), RightArm = new(120, 40, 70, aside, 20, 0, 10), LeftArm = new(4, 16, 24),
    };

    /// <summary>One finger in the other's face, then both arms up in the air.</summary>
    public static AnimationClip Argue { get; } = new PoseClip("Argue", 2.2f)
    {
        Keys =
        {
            { 0, standing }, { 0.14f, pointing }, { 0.24f, pointing with { Torso = new(16, -10), RightArm = new(74, 4, 16) } },
            { 0.34f, pointing },
            { 0.44f, pointing with { Torso = new(18, -10), Head = new(-8, 8), RightArm = new(78, 2, 12) } }, { 0.62f, outraged },
            { 0.74f, outraged with { Head = new(-4, 20), LeftArm = new(60, 44, 50, 50), RightArm = new(60, 44, 50, 50) } }, { 1, standing },
        },
    };

    /// <summary>
    /// The jabs come from the elbow: it opens from 40 to 16, closes again, then opens to 12, while
    /// the arm rises from 64 to 74 and 78. The left arm stays behind the body.
    /// </summary>
    static Pose pointing =>
        standing with { Torso = new(12, -12), Head = new(-6, 8), RightArm = new(64, 6, 40), LeftArm = new(-12, 22, 50, -30) };

    /// <summary>
    /// The torso is new as a whole, so it loses the turn towards the other that pointing had. At
    /// 0.74 the arms drop from 84 to 60 and the head goes from -14 over to 20.
    /// </summary>
    static Pose outraged => standing with
    {
        Torso = new(-4), Head = new(-10, -14), LeftArm = new(84, 40, 40, 40, 0, 0, 10), RightArm = new(84, 40, 40, 40, 0, 0, 10)
    };

    /// <summary>Both hands against the other's chest.</summary>
    public static AnimationClip Shove { get; } = new PoseClip("Shove", 1.1f)
    {
        Keys =
        {
            { 0, standing }, { 0.16f, standing with { Torso = new(-6), LeftArm = new(30, 8, 110), RightArm = new(30, 8, 110) } },
            { 0.3f, shoving }, { 0.44f, shoving }, { 0.7f, standing with { Torso = new(6), Arms = new(30, 12, 40) } }, { 1, standing },
        },
    };

    /// <summary>
    /// A lunge: the body goes ahead by 0.12 and down by 0.05, the left leg in front at 28, the
    /// right one behind at -20. The elbows open from 110 to 8 in 0.15 seconds, and the second key
    /// with this pose holds the push as long again.
    /// </summary>
    static Pose shoving => standing with
    {
        Move = new(0, -0.05f, 0.12f), Torso = new(26), Head = new(-20), LeftArm = new(86, 4, 8, 0, 0, -50),
        RightArm = new(86, 4, 8, 0, 0, -50),
        LeftLeg = new(28, 5, 30, 0, 10), RightLeg = new(-20, 5, 10, 0, 8),
    };

    /// <summary>Nods, and can hardly believe it.</summary>
    public static AnimationClip Listen { get; } = new PoseClip("Listen", 4.6f)
    {
        Keys =
        {
            { 0, standing }, { 0.14f, folded }, { 0.22f, folded with { Head = new(12, 2) } }, { 0.28f, folded with { Head = new(-2, 2) } },
            { 0.34f, folded with { Head = new(12, 2) } }, { 0.42f, folded with { Head = new(0, -4, 8) } },
            { 0.62f, folded with { Torso = new(-3, 0, -3), Head = new(-4, 0, 10) } }, { 0.76f, folded with { Head = new(10, 4) } },
            { 0.84f, folded }, { 1, standing },
        },
    };

    /// <summary>Arms across the chest.</summary>
    static Pose folded => standing with { Torso = new(-1, 2, 2), LeftArm = new(26, 4, 98, -62), RightArm = new(34, 2, 96, -60) };

    /// <summary>
    /// The body first goes back, then shakes: between 0.24 and 0.48 the torso changes from 28 to 20
    /// and back, every 0.27 seconds. At 0.58 the head is thrown back once more before the right arm
    /// reaches out.
    /// </summary>
    public static AnimationClip Laugh { get; } = new PoseClip("Laugh", 3.4f)
    {
        Keys =
        {
            { 0, standing }, { 0.12f, bent with { Torso = new(-8), Head = new(-18) } }, { 0.24f, bent },
            { 0.32f, bent with { Torso = new(20) } },
            { 0.4f, bent }, { 0.48f, bent with { Torso = new(20) } }, { 0.58f, bent with { Torso = new(-6), Head = new(-16, 8) } },
            { 0.7f, standing with { Torso = new(6), Head = new(8, -10), RightArm = new(70, 18, 40) } }, { 1, standing },
        },
    };

    /// <summary>
    /// The arms stay at the belly through the shaking, since those keys replace the torso alone.
    /// They also drop its turn of 4, so the body twists a little with each shake.
    /// </summary>
    static Pose bent =>
        standing with { Torso = new(28, 4), Head = new(-4, 4), LeftArm = new(24, 6, 88, -50), RightArm = new(40, 12, 70, -30) };
}
