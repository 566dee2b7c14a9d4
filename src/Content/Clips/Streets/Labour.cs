/*
 * Builds looping clips for work and breaks in the street, as poses keyed by their share of the
 * clip, from 0 to 1. A key takes a shared pose and replaces single parts of it using with. A part
 * set by new(...) is replaced as a whole, so a value left out there is not carried over from the
 * shared pose. No clip has a key at 1: the way from the last key back to the first closes the
 * loop.
 */
namespace Content.Clips.Streets;

/// <summary>Those who work in the street, and those who have a break.</summary>
static class Labour
{
    /// <summary>
    /// As a float it makes 2 * 60 / 96 come to 1.25 seconds for Strum; an int would cut the result
    /// to 1.
    /// </summary>
    const float BeatsPerMinute = 96;

    /// <summary>
    /// Has to stay above the clips: static initializers run from top to bottom, and Sweep, Drink
    /// and Serve read this pose while they are built.
    /// </summary>
    static readonly Pose standing = Stance.Relaxed;

    /// <summary>Two strokes of a long broom, and a moment to lean on it.</summary>
    public static AnimationClip Sweep { get; } = new PoseClip("Sweep", 2.2f)
    {
        loop = true,
        Keys = { { 0, Stroke(22) }, { 0.42f, Stroke(-26) }, { 0.7f, Stroke(-6) with { Torso = new(14, 0) } } },
    };

    /// <summary>
    /// The hips take part of the turn and the head turns against it: Stroke(22) gives hips 6.6,
    /// torso 22 and head -11, and moves the body by -0.022.
    /// </summary>
    static Pose Stroke(float turn) => standing with
    {
        Move = new(turn * -0.001f, -0.04f, 0), Hips = new(4, turn * 0.3f), Torso = new(20, turn), Head = new(14, -turn * 0.5f),
        LeftLeg = new(12, 6, 14, 0, 10), RightLeg = new(-6, 6, 12, 0, 16), RightArm = new(46, 6, 44, -24), LeftArm = new(30, 2, 88, -34),
    };

    /// <summary>A cup in the right hand; between the sips there is something to say.</summary>
    public static AnimationClip Drink { get; } = new PoseClip("DrinkStanding", 9)
    {
        loop = true,
        Keys =
        {
            { 0, holding }, { 0.16f, holding with { Head = new(2, 24), LeftArm = new(40, 22, 60, 20) } },
            { 0.26f, holding with { Head = new(-2, 20), LeftArm = new(32, 32, 66, 30) } }, { 0.4f, holding },
            { 0.5f, sipping }, { 0.6f, sipping with { Head = new(-14) } }, { 0.7f, holding },
            { 0.86f, holding with { Head = new(4, -26) } },
        },
    };

    static Pose holding =>
        standing with { Hips = new(0, 0, -3), Torso = new(2, 0, 3), LeftArm = new(0, 14, 36, -30), RightArm = new(24, 6, 78, -14) };

    /// <summary>
    /// Replaces the torso as a whole, so the sideways 3 of holding is gone while the hips keep
    /// their -3.
    /// </summary>
    static Pose sipping => holding with { Torso = new(-2), Head = new(-6), RightArm = new(62, 14, 122, -26) };

    /// <summary>Behind a counter: takes, hands over, wipes.</summary>
    public static AnimationClip Serve { get; } = new PoseClip("Serve", 8)
    {
        loop = true,
        Keys =
        {
            { 0, atCounter }, { 0.14f, atCounter with { Torso = new(8, -24), RightArm = new(40, 4, 50), LeftArm = new(40, 30, 40) } },
            { 0.28f, atCounter with { Torso = new(16), Head = new(-6), RightArm = new(82, 4, 10) } },
            { 0.4f, atCounter with { Torso = new(14), Head = new(-8), RightArm = new(78, 6, 16) } },
            { 0.5f, atCounter }, { 0.6f, Wiping(-16) }, { 0.68f, Wiping(16) }, { 0.76f, Wiping(-16) },
            { 0.84f, atCounter },
        },
    };

    static Pose atCounter => standing with { Torso = new(6), Arms = new(36, 16, 50, -10) };

    /// <summary>
    /// The arm swings around 8: a turn of -16 gives -8, one of 16 gives 24, and the torso follows
    /// with -6.4 and 6.4.
    /// </summary>
    static Pose Wiping(float turn) => atCounter with { Torso = new(18, turn * 0.4f), Head = new(10), RightArm = new(52, 8 + turn, 34, -6) };

    /// <summary>
    /// Unlike atCounter this is a field, not computed on each read, so it has to come before Strum,
    /// whose keys need it during initialization.
    /// </summary>
    static readonly Pose ready = new()
    {
        Torso = new(5, -4), Head = new(12, -14), Legs = new(0, 6, 3, 0, 10),
        LeftArm = new(30, 24, 80, 30, 60), RightArm = new(26, 34, 96, -52, 0, 10),
    };

    /// <summary>On a guitar. Two beats, each struck down and up, with a foot that would like to tap.</summary>
    public static AnimationClip Strum { get; } = new PoseClip("Strum", 2 * 60 / BeatsPerMinute)
    {
        loop = true,
        Keys =
        {
            { 0, ready }, { 0.125f, Struck(2) }, { 0.25f, ready }, { 0.375f, Struck(3) },
            { 0.5f, Nodding }, { 0.625f, Struck(2) }, { 0.75f, ready }, { 0.875f, Struck(0) },
        },
    };

    static Pose Nodding => ready with { Move = new(0.012f, -0.012f, 0), Torso = new(7, -2, 3), Head = new(18, -16, 4) };

    /// <summary>
    /// The inner with keeps the other values of the torso and the right arm as they are in ready; a
    /// new(...) would drop them.
    /// </summary>
    static Pose Struck(float lean) => ready with
    {
        Torso = ready.Torso with { Lean = lean }, RightArm = ready.RightArm with { Forward = 20, Elbow = 80 },
    };
}
