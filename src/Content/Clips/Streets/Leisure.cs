/*
 * Builds looping clips of idle people from two base poses: leaning for the two clips at the wall,
 * which also set feetFree, and standing for the others. Between base and clip there is mostly a
 * computed pose, such as typing or gazing, that holds what the keys have in common; a key then
 * replaces single parts. Since a replaced part is new as a whole, a key has to repeat the values
 * it wants to keep. No clip has a key at 1, so the stretch after the last key leads back to the
 * first.
 */
namespace Content.Clips.Streets;

/// <summary>What people do in the street who have time. All of it can be told from the other side.</summary>
static class Leisure
{
    /// <summary>
    /// A change in Stance.Relaxed comes through here to each clip that does not lean. Like leaning,
    /// it is a field that the clips read while they are initialized, so both have to stay above
    /// them; the computed poses may stand anywhere.
    /// </summary>
    static readonly Pose standing = Stance.Relaxed;

    /// <summary>The back and one sole against a wall.</summary>
    static readonly Pose leaning = new()
    {
        Move = new(0, -0.02f, -0.14f), Hips = new(-5), Torso = new(4), Head = new(20), LeftLeg = new(14, 4, 4, -14, 10),
        RightLeg = new(40, 4, 92, -20, 4), LeftArm = new(2, 16, 30, -20), RightArm = new(34, 2, 98, -22),
    };

    /// <summary>One thumb is busy, and now and then there is something to grin about.</summary>
    public static AnimationClip LeanWithPhone { get; } = new PoseClip("LeanWithPhone", 11)
    {
        loop = true, feetFree = true,
        Keys =
        {
            { 0, leaning }, { 0.1f, leaning with { RightArm = new(36, 2, 100, -24), Head = new(22, 2) } }, { 0.2f, leaning },
            { 0.32f, leaning with { Torso = new(2), Head = new(-4, -34), RightArm = new(24, 2, 92, -20) } },
            { 0.44f, leaning with { Torso = new(2), Head = new(-4, -28), RightArm = new(24, 2, 92, -20) } }, { 0.52f, leaning },
            { 0.66f, leaning with { Torso = new(10), Head = new(14, 4) } }, { 0.72f, leaning with { Torso = new(3), Head = new(8, -4) } },
            { 0.78f, leaning with { Torso = new(9), Head = new(14, 4) } }, { 0.88f, leaning },
        },
    };

    /// <summary>In the middle of the pavement, where the message came.</summary>
    public static AnimationClip Type { get; } = new PoseClip("Type", 9)
    {
        loop = true,
        Keys =
        {
            { 0, typing }, { 0.14f, typing with { RightArm = new(36, 2, 100, -24) } }, { 0.28f, typing },
            { 0.4f, typing with { Torso = new(1, -6), Head = new(-4, -40), RightArm = new(24, 2, 92, -20) } },
            { 0.54f, typing with { Torso = new(1, 8), Head = new(-4, 44), RightArm = new(24, 2, 92, -20) } }, { 0.66f, typing },
            { 0.76f, typing with { Torso = new(-3), Head = new(4) } }, { 0.84f, typing with { Torso = new(8), Head = new(14) } },
        },
    };

    /// <summary>
    /// The right arm has the same numbers as in leaning, and its small move to 36, 100, -24 and the
    /// lowered 24, 92, -20 are those of LeanWithPhone too. Whoever changes how the phone is held
    /// has to do it in both clips. The last key is at 0.84, which leaves 1.44 of the 9 seconds for
    /// the way back to this pose.
    /// </summary>
    static Pose typing => standing with { Torso = new(6), Head = new(22), LeftArm = new(2, 14, 40, -30), RightArm = new(34, 2, 98, -22) };

    /// <summary>On the phone, and the free hand explains.</summary>
    public static AnimationClip LeanOnCall { get; } = new PoseClip("LeanOnCall", 8)
    {
        loop = true, feetFree = true,
        Keys =
        {
            { 0, calling }, { 0.15f, calling with { LeftArm = new(40, 22, 60, 30) } },
            { 0.25f, calling with { LeftArm = new(30, 34, 70, 40) } },
            { 0.35f, calling with { Head = new(8, 20, 8), LeftArm = new(44, 20, 50, 26) } }, { 0.5f, calling },
            { 0.62f, calling with { Torso = new(-2), Head = new(-12, -10, 8) } }, { 0.75f, calling with { Head = new(10, -18, 8) } },
            { 0.88f, calling with { LeftArm = new(50, 26, 50, 30) } },
        },
    };

    /// <summary>
    /// Legs, hips and the place at the wall come from leaning. The 8 tilts the head towards the
    /// phone; each key that replaces the head repeats it, or the head would come upright. The right
    /// arm is left alone by the keys, so the phone stays where it is.
    /// </summary>
    static Pose calling => leaning with { Head = new(4, 4, 8), RightArm = new(62, 34, 140, 6) };

    /// <summary>Before a shop window: bends to the glass, points at something, wonders whether to buy it.</summary>
    public static AnimationClip Browse { get; } = new PoseClip("Browse", 12)
    {
        loop = true,
        Keys =
        {
            { 0, gazing }, { 0.1f, gazing with { Torso = new(22, -6), Head = new(2, -16) } },
            { 0.24f, gazing with { Torso = new(24, 8), Head = new(6, 20) } },
            { 0.32f, gazing with { Torso = new(14, 6), Head = new(2, 14), RightArm = new(76, 8, 12) } },
            { 0.42f, gazing with { Torso = new(16, 8), Head = new(4, 16), RightArm = new(80, 4, 8) } }, { 0.52f, gazing },
            { 0.6f, pondering }, { 0.7f, pondering with { Head = new(2, -12, 8) } }, { 0.82f, pondering with { Head = new(4, 10, -4) } },
            { 0.92f, gazing },
        },
    };

    /// <summary>
    /// Both arms reach behind the body, as their first value, the forward angle, is negative. The
    /// pointing keys replace the right arm alone, and the left one stays back.
    /// </summary>
    static Pose gazing =>
        standing with { Torso = new(6), Head = new(6), LeftArm = new(-24, 12, 44, -50), RightArm = new(-22, 12, 46, -50) };

    /// <summary>
    /// Starts from standing, not from gazing, and sets both arms itself. Hips and torso tilt by -4
    /// and 4, so that the chest stays level over the shifted weight. The change from gazing takes
    /// 0.08 of 12 seconds, just under one second.
    /// </summary>
    static Pose pondering => standing with
    {
        Move = new(0.02f, -0.004f, 0), Hips = new(0, 0, -4), Torso = new(4, 0, 4), Head = new(6, 4), LeftArm = new(24, 2, 96, -64),
        RightArm = new(46, 6, 138, -34),
    };

    /// <summary>Both hands hold a newspaper, which is as wide as the arms are apart.</summary>
    public static AnimationClip Read { get; } = new PoseClip("Read", 10)
    {
        loop = true,
        Keys =
        {
            { 0, reading }, { 0.2f, reading with { Head = new(20, -10) } }, { 0.38f, reading with { Head = new(22, 10) } },
            { 0.46f, reading with { RightArm = new(48, 4, 70, -10) } },
            { 0.52f, reading with { RightArm = new(46, -6, 78, -30), Head = new(18, -6) } },
            { 0.6f, reading }, { 0.78f, reading with { Torso = new(0), Head = new(-4, 24) } }, { 0.88f, reading },
        },
    };

    /// <summary>
    /// Equal numbers on both sides hold the paper straight. At 0.46 and 0.52 the right arm alone
    /// moves inwards, its second value going from 8 to 4 and -6, and is back at 0.6; the left arm
    /// keeps its place.
    /// </summary>
    static Pose reading => standing with { Torso = new(3), Head = new(20), LeftArm = new(40, 8, 74, -6), RightArm = new(40, 8, 74, -6) };

    /// <summary>One hand in the bag, then a wide throw close to the ground.</summary>
    public static AnimationClip FeedBirds { get; } = new PoseClip("FeedBirds", 6)
    {
        loop = true,
        Keys =
        {
            { 0, feeding }, { 0.16f, feeding with { Torso = new(12, -8), RightArm = new(30, -8, 84, -46) } },
            { 0.28f, feeding with { Torso = new(18, -16), RightArm = new(10, 14, 40, -10) } },
            { 0.36f, feeding with { Torso = new(24, 10), RightArm = new(62, 24, 6, 0, 60) } },
            { 0.46f, feeding with { Torso = new(22, 14), RightArm = new(54, 40, 10, 0, 60) } },
            { 0.6f, feeding with { Torso = new(26), Head = new(14, 16), RightArm = new(14, 12, 20) } },
            { 0.82f, feeding with { Torso = new(22, -4), Head = new(16, -18), RightArm = new(14, 12, 20) } },
        },
    };

    /// <summary>
    /// No key replaces the left arm, so it keeps still during the whole throw. The right one goes
    /// over to it at 0.16, draws back, and swings out from 10 at 0.28 to 62 at 0.36, which is about
    /// half a second.
    /// </summary>
    static Pose feeding => standing with { Torso = new(14), Head = new(18), LeftArm = new(26, 4, 80, -40), RightArm = new(10, 10, 24) };

    /// <summary>Holds the camera up, twice it clicks, and a look at what came of it.</summary>
    public static AnimationClip Photograph { get; } = new PoseClip("Photograph", 7)
    {
        loop = true,
        Keys =
        {
            { 0, looking }, { 0.12f, aiming }, { 0.28f, aiming }, { 0.36f, aiming with { Move = new(0, -0.14f, -0.04f), Torso = new(10) } },
            { 0.52f, aiming with { Move = new(0, -0.14f, -0.04f), Torso = new(10) } }, { 0.64f, looking },
            { 0.8f, looking with { Head = new(26, -4) } },
        },
    };

    /// <summary>
    /// Two equal keys in a row make a pause: this pose is held from 0.12 to 0.28, and the lowered
    /// one from 0.36 to 0.52, each for 1.12 seconds. Both arms need the same numbers, or the hands
    /// would not meet at the camera.
    /// </summary>
    static Pose aiming => standing with { Torso = new(-2), Head = new(4), LeftArm = new(72, 0, 108, -30), RightArm = new(72, 0, 108, -30) };

    /// <summary>
    /// Both arms stay equal here too, so the hands keep together while they sink from 72 to 36.
    /// </summary>
    static Pose looking => standing with { Torso = new(6), Head = new(24), LeftArm = new(36, 2, 92, -30), RightArm = new(36, 2, 92, -30) };

    /// <summary>Sways with the music.</summary>
    public static AnimationClip Sway { get; } = new PoseClip("SwayToMusic", 2.5f)
    {
        loop = true, mirrored = true,
        Keys = { { 0, swayed }, { 0.25f, swayed with { Move = new(0, -0.02f, 0), Hips = new(0), Torso = new(2), Head = new(8) } } },
    };

    /// <summary>
    /// Sway is mirrored: its keys fill the first half, and the second half plays them with the
    /// sides exchanged. The weight is thus at 0.05 at the start and at -0.05 after 1.25 of the 2.5
    /// seconds. A key at 0.5 or later would run into the mirrored half.
    /// </summary>
    static Pose swayed => standing with
    {
        Move = new(0.05f, -0.008f, 0), Hips = new(0, 4, -5), Torso = new(2, 0, 6), Head = new(0, 0, 5), Arms = new(14, 8, 40, -24)
    };

    /// <summary>Hands together, high enough to be seen.</summary>
    public static AnimationClip Applaud { get; } = new PoseClip("Applaud", 0.55f)
    {
        loop = true,
        Keys = { { 0, standing with { Head = new(-4), Arms = new(56, -9, 68, -22) } },
            { 0.5f, standing with { Torso = new(0), Head = new(-4), Arms = new(56, 12, 66, -10) } } },
    };

    /// <summary>Down to the toes, then one arm over the head to either side.</summary>
    public static AnimationClip Stretch { get; } = new PoseClip("Stretch", 12)
    {
        loop = true,
        Keys =
        {
            { 0, wide }, { 0.08f, wide with { Arms = new(160, 10, 10) } }, { 0.2f, toes }, { 0.25f, toes with { Torso = new(76) } },
            { 0.3f, toes },
            { 0.35f, toes with { Torso = new(76) } }, { 0.46f, wide }, { 0.56f, aside }, { 0.61f, aside with { Torso = new(0, 0, -34) } },
            { 0.66f, aside },
            { 0.74f, wide }, { 0.82f, aside.Mirrored() }, { 0.87f, aside.Mirrored() with { Torso = new(0, 0, 34) } },
            { 0.92f, aside.Mirrored() },
        },
    };

    /// <summary>
    /// Stretch takes its legs from here alone: neither toes, aside nor a key replaces them, and as
    /// both are equal, mirroring does not change them either. So the stance keeps its width from
    /// bend to bend.
    /// </summary>
    static Pose wide => standing with { Legs = new(1, 13, 2, 0, 12), Arms = new(-14, 38, 74, -62, 0, 30) };

    /// <summary>
    /// Hips and torso share the bend, and the body moves back by 0.12 to stay over the feet.
    /// Stretch goes from 66 to 76 and back twice, 1.2 seconds apart. On the mirrored side of that
    /// clip the torso is replaced after Mirrored(), so its sign has to be turned by hand: 34
    /// instead of -34.
    /// </summary>
    static Pose toes => wide with { Move = new(0, -0.02f, -0.12f), Hips = new(44), Torso = new(66), Head = new(10), Arms = new(96, 8, 4) };

    /// <summary>Bent to the left.</summary>
    static Pose aside =>
        wide with { Move = new(0.04f, 0, 0), Torso = new(0, 0, -26), Head = new(0, 0, -10), RightArm = new(168, -14, 34, 0, 0, 0, 12) };
}
