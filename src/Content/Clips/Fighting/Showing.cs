/*
 * Four short performances of a fighter before the hall: a salute, shadow boxing, a challenge and a
 * loosening of the neck and shoulders. They begin and end in proud, so they can follow one another
 * or a stand in that pose without a jump. The clips themselves are private and leave the class
 * through All. Poses that come back several times within a clip are properties worked out at each
 * reading, so they may stand below the clip that uses them; proud is a field and must come first.
 */
namespace Content.Clips.Fighting;

/// <summary>What a fighter does with the first look that the hall takes at him.</summary>
static class Showing
{
    /// <summary>
    /// The base of the salute, the challenge and the loosening. What a key does not replace, such
    /// as the legs, stays as it is here, so the stance holds still while the upper body acts.
    /// </summary>
    static readonly Pose proud = new()
    {
        Move = new(0, -0.02f, 0), Torso = new(-4), Head = new(-6), Legs = new(4, 12, 6, 0, 14), Arms = new(14, 24, 34, 4, Shrug: 4),
    };

    /// <summary>Both fists go up, to one side of the hall and to the other.</summary>
    static AnimationClip Salute { get; } = new PoseClip("Salute", 3.2f)
    {
        Keys =
        {
            { 0, proud }, { 0.12f, proud with { Move = new(0, -0.12f, 0), Torso = new(14), Head = new(8), Arms = new(40, 20, 100) } },
            { 0.24f, raised }, { 0.4f, raised with { Torso = new(-10, -28), Head = new(-14, -24) } },
            { 0.5f, raised with { Torso = new(-8, -30), Arms = new(150, 22, 46, Shrug: 10) } },
            { 0.62f, raised with { Torso = new(-10, 28), Head = new(-14, 24) } },
            { 0.72f, raised with { Torso = new(-8, 30), Arms = new(150, 22, 46, Shrug: 10) } }, { 0.82f, raised }, { 1, proud },
        },
    };

    /// <summary>
    /// Legs and Move come from proud. The keys of Salute replace Torso and Head to turn to either
    /// side, 28 degrees and then 30, while the arms stay up.
    /// </summary>
    static Pose raised => proud with { Torso = new(-10), Head = new(-16), Arms = new(168, 20, 8, Shrug: 14) };

    /// <summary>Left, right, left, right, into the air.</summary>
    static AnimationClip Shadow { get; } = new PoseClip("ShadowBoxing", 3)
    {
        Keys =
        {
            { 0, proud }, { 0.1f, Blows.guard }, { 0.17f, jabbed }, { 0.24f, Blows.guard }, { 0.31f, crossed }, { 0.38f, Blows.guard },
            { 0.45f, jabbed }, { 0.5f, Blows.guard }, { 0.56f, crossed }, { 0.63f, Blows.guard with { Move = new(0.06f, -0.2f, 0) } },
            { 0.7f, Blows.guard with { Move = new(-0.06f, -0.2f, 0) } }, { 0.8f, Blows.guard }, { 1, proud },
        },
    };

    /// <summary>
    /// The left arm shoots out and the torso turns 18 degrees behind it. Hips and legs remain those
    /// of the guard.
    /// </summary>
    static Pose jabbed => Blows.guard with { Torso = new(12, 18), Head = new(-12, -46), LeftArm = new(92, 46, 4, -10, -60, Shrug: 8) };

    /// <summary>
    /// The other arm, with the torso at -32. Between jab and cross the torso turns by 50 degrees
    /// and the head by 56 against it, so the eyes stay on the same spot.
    /// </summary>
    static Pose crossed => Blows.guard with { Torso = new(15, -32), Head = new(-14, 10), RightArm = new(92, 46, 3, -10, -60, Shrug: 10) };

    /// <summary>A fist on the chest, twice, and a finger for the other.</summary>
    static AnimationClip Challenge { get; } = new PoseClip("Challenge", 3)
    {
        Keys =
        {
            { 0, proud }, { 0.1f, beaten with { RightArm = new(66, 40, 96, -30) } }, { 0.17f, beaten },
            { 0.25f, beaten with { RightArm = new(66, 40, 96, -30) } }, { 0.32f, beaten }, { 0.48f, pointed },
            { 0.68f, pointed with { Head = new(-4, 14), Torso = new(6, -22) } },
            { 0.78f, pointed with { RightArm = new(86, 10, 60, -10) } }, { 0.86f, pointed }, { 1, proud },
        },
    };

    /// <summary>
    /// The fist on the chest. Challenge puts a key with the arm further out before each of the two
    /// beats, which land at 0.17 and 0.32, about 0.5 and 1 second in.
    /// </summary>
    static Pose beaten => proud with { Torso = new(2, 8), Head = new(4), RightArm = new(48, -12, 128, -62) };

    /// <summary>
    /// The torso turns by -20 behind the arm and the head by 18 against it, so he looks where he
    /// points.
    /// </summary>
    static Pose pointed => proud with { Torso = new(4, -20), Head = new(-8, 18), RightArm = new(92, 6, 2, 0, 0, Shrug: 8) };

    /// <summary>The neck to both sides, the shoulders, and a look around.</summary>
    static AnimationClip Loosening { get; } = new PoseClip("Loosening", 3.2f)
    {
        Keys =
        {
            { 0, proud }, { 0.14f, proud with { Head = new(4, 0, 32) } }, { 0.28f, proud with { Head = new(4, 0, -32) } },
            { 0.4f, proud with { Head = new(0), Arms = new(-16, 30, 30, Shrug: 18) } },
            { 0.52f, proud with { Torso = new(8), Arms = new(44, 26, 116, -30, Shrug: 8) } },
            { 0.64f, proud with { Torso = new(8, 6), Arms = new(50, 10, 130, -50) } },
            { 0.76f, proud with { Torso = new(0, -16), Head = new(-6, -34) } },
            { 0.88f, proud with { Torso = new(0, 16), Head = new(-6, 34) } }, { 1, proud },
        },
    };

    /// <summary>
    /// Must stay below the four clips. Static members are set from top to bottom, and further up
    /// the array would be filled before the clips exist.
    /// </summary>
    public static AnimationClip[] All { get; } = [Salute, Shadow, Challenge, Loosening];
}
