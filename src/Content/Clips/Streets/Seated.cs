/*
 * Builds looping clips for people on a seat, with Resting.Seated as the base of each. The keys
 * change torso, head and arms; the legs are left as they are in the base, and the hips change in
 * atEase alone, so the person stays on the seat. In ChatSitting the sign of the second head value
 * picks the neighbour: the right arm talks while it is positive, the left one while it is
 * negative.
 */
namespace Content.Clips.Streets;

/// <summary>What people do who sit on a bench or at a table.</summary>
static class Seated
{
    /// <summary>
    /// Has to come first, because atEase is a field as well and is made from it during
    /// initialization.
    /// </summary>
    static readonly Pose seated = Resting.Seated;

    /// <summary>
    /// The base of Sunbathe, whose keys replace only head and torso. The arms therefore rest for
    /// the whole clip, the right one spread to 34 for the back of the bench.
    /// </summary>
    static readonly Pose atEase = seated with
    {
        Hips = new(-10), Torso = new(4), Head = new(2), RightArm = new(30, 34, 40, -20), LeftArm = new(34, 8, 50, -20)
    };

    /// <summary>
    /// Has the length and the key times of Read in Leisure, so the page turns at the same moment
    /// whether one sits or stands.
    /// </summary>
    public static AnimationClip ReadSitting { get; } = new PoseClip("ReadSitting", 10)
    {
        loop = true,
        Keys =
        {
            { 0, reading }, { 0.2f, reading with { Head = new(18, -10) } }, { 0.38f, reading with { Head = new(20, 10) } },
            { 0.46f, reading with { RightArm = new(54, 4, 62, -10) } },
            { 0.52f, reading with { RightArm = new(48, 4, 76, -26), Head = new(14, -6) } },
            { 0.6f, reading }, { 0.78f, reading with { Torso = new(6), Head = new(-6, 30) } }, { 0.88f, reading },
        },
    };

    /// <summary>
    /// Both arms are equal to hold the paper straight. For the page the right one alone rises to 54
    /// and opens its elbow from 74 to 62.
    /// </summary>
    static Pose reading => seated with { Torso = new(10), Head = new(16), LeftArm = new(42, 8, 74, -6), RightArm = new(42, 8, 74, -6) };

    /// <summary>
    /// The last key repeats the first, so there is a rest of 1.08 seconds before the loop starts
    /// again.
    /// </summary>
    public static AnimationClip TypeSitting { get; } = new PoseClip("TypeSitting", 9)
    {
        loop = true,
        Keys =
        {
            { 0, typing }, { 0.12f, typing with { RightArm = new(42, 4, 92, -24) } }, { 0.3f, typing },
            { 0.42f, typing with { Torso = new(8), Head = new(-4, -36) } },
            { 0.54f, typing with { Torso = new(8), Head = new(-4, -30) } }, { 0.64f, typing },
            { 0.74f, typing with { Torso = new(2), Head = new(-14) } },
            { 0.8f, typing with { Torso = new(6), Head = new(-4) } }, { 0.88f, typing },
        },
    };

    /// <summary>
    /// One key moves the right arm by a few degrees, for the thumb. The others leave both arms
    /// alone, so the phone stays up while the head looks away.
    /// </summary>
    static Pose typing => seated with { Torso = new(18), Head = new(22), RightArm = new(40, 4, 88, -22), LeftArm = new(34, 4, 80, -34) };

    /// <summary>Tells something to whoever sits on either side.</summary>
    public static AnimationClip ChatSitting { get; } = new PoseClip("ChatSitting", 9)
    {
        loop = true,
        Keys =
        {
            { 0, seated }, { 0.1f, seated with { Torso = new(8, 12), Head = new(-4, 40), RightArm = new(44, 14, 70, 20) } },
            { 0.2f, seated with { Torso = new(10, 12), Head = new(4, 44, 6), RightArm = new(52, 26, 50, 34) } },
            { 0.3f, seated with { Torso = new(4, 10), Head = new(-10, 36), RightArm = new(40, 20, 76, 24),
                LeftArm = new(40, 20, 70, 24) } },
            { 0.42f, seated }, { 0.55f, seated with { Torso = new(8, -12), Head = new(-4, -40), LeftArm = new(44, 14, 70, 20) } },
            { 0.66f, seated with { Torso = new(10, -12), Head = new(6, -44, -6), LeftArm = new(54, 28, 48, 34) } },
            { 0.76f, seated with { Torso = new(-2, -8), Head = new(-16, -30) } },
            { 0.86f, seated with { Torso = new(16), Head = new(4, -12) } },
        },
    };

    /// <summary>One arm over the back of the bench, and the sun in the face.</summary>
    public static AnimationClip Sunbathe { get; } = new PoseClip("Sunbathe", 11)
    {
        loop = true,
        Keys =
        {
            { 0, atEase }, { 0.2f, atEase with { Head = new(-14, -10) } }, { 0.4f, atEase with { Torso = new(2), Head = new(-16, -6) } },
            { 0.55f, atEase with { Head = new(0, 34) } }, { 0.7f, atEase with { Head = new(2, 38) } },
            { 0.85f, atEase with { Head = new(0, -20) } },
        },
    };
}
