/*
 * Holds looping dance clips whose lengths are whole numbers of beats, taken from Tempo by Length.
 * Keys are fractions of the loop, so one beat is 0.125 in a clip of eight beats, 0.25 in one of
 * four and 0.5 in one of two. Each clip is mirrored and has keys only below 0.5: the second half
 * repeats them with left and right exchanged. The poses are variations of loose, so a change there
 * reaches each pose that does not set that part itself.
 */
namespace Content.Clips;

/// <summary>
/// Dances, written beat by beat. Each of them begins on a beat and loops after a few more, so that it goes with any music of its
/// tempo; the body is lowest on the beat.
/// </summary>
static class Dancing
{
    /// <summary>Beats a minute.</summary>
    public const float Tempo = 124;

    /// <summary>
    /// In seconds: 8 beats are 480 / 124, about 3.87, and 2 beats about 0.97. Tempo is a float, so
    /// nothing is cut off in the division. A new Tempo stretches the clips and leaves their keys on
    /// the beat.
    /// </summary>
    public static float Length(int beats) => beats * 60 / Tempo;

    /// <summary>
    /// Has to stay above the clips: static members are set in the order they are written, and the
    /// clips read this one while they are built. The other poses are properties, worked out at each
    /// use, and may stand anywhere.
    /// </summary>
    static readonly Pose loose = new()
    {
        Move = new(0, -0.05f, 0), Torso = new(4), Head = new(0), Legs = new(4, 9, 14, 0, 14), Arms = new(24, 16, 78, -8),
    };

    /// <summary>Weight from one leg to the other, twice quick and once slow, with a snap of the fingers.</summary>
    public static AnimationClip Sway { get; } = new PoseClip("Sway", Length(8))
    {
        loop = true, mirrored = true,
        Keys =
        {
            { 0, swayed }, { 0.0625f, risen }, { 0.125f, swayed.Mirrored() }, { 0.1875f, risen.Mirrored() }, { 0.25f, swayed },
            { 0.3125f, swayed with { Move = new(0.075f, -0.03f, 0), RightArm = new(52, 20, 96, -4, Shrug: 6) } },
            { 0.375f, swayed with { Move = new(0.085f, -0.075f, 0), Torso = new(6, -6, -9), Head = new(4, 12, 6) } },
            { 0.4375f, risen },
        },
    };

    /// <summary>
    /// Sway has it on beat 0, mirrored on beat 1, and again on beat 2. On beat 3 the weight stays
    /// on that side and sinks from -0.07 to -0.075, which is the slow step; the mirrored half then
    /// starts on the other side.
    /// </summary>
    static Pose swayed => loose with
    {
        Move = new(0.08f, -0.07f, 0), Hips = new(0, 8, -6), Torso = new(5, -10, -5), Head = new(4, 4, 5),
        LeftArm = new(20, 18, 70, -4), RightArm = new(44, 18, 104, -10, Shrug: 4),
    };

    /// <summary>
    /// Between the beats, half a beat after swayed: 0.05 higher and nearly over the middle.
    /// </summary>
    static Pose risen => loose with { Move = new(0.02f, -0.02f, 0), Torso = new(2), Head = new(-3), Arms = new(30, 20, 84, -6) };

    /// <summary>The hips draw a circle, the arms float above the head.</summary>
    public static AnimationClip HipCircle { get; } = new PoseClip("HipCircle", Length(8))
    {
        loop = true, mirrored = true,
        Keys =
        {
            { 0, Circled(0.09f, 0, -10, 0) }, { 0.0625f, Circled(0.065f, 0.05f, -6, 8) }, { 0.125f, Circled(0, 0.065f, 0, 14) },
            { 0.1875f, Circled(-0.065f, 0.045f, 6, 8) }, { 0.25f, Circled(-0.09f, 0, 10, 0) },
            { 0.3125f, Circled(-0.065f, -0.05f, 6, -8) }, { 0.375f, Circled(0, -0.065f, 0, -10) },
            { 0.4375f, Circled(-0.05f, -0.02f, 5, -4) },
        },
    };

    /// <summary>The hips are pushed out, the chest stays behind.</summary>
    static Pose Circled(float aside, float ahead, float lean, float tilt) => loose with
    {
        Move = new(aside, -0.06f, ahead), Hips = new(-tilt, 0, lean), Torso = new(tilt * 1.1f, aside * -60, -lean * 1.5f),
        Head = new(-2, aside * 90, lean * 0.5f),
        LeftArm = new(146 + aside * 130, 30 - aside * 110, 58 + aside * 160, -14, Shrug: 8),
        RightArm = new(146 - aside * 130, 30 + aside * 110, 58 - aside * 160, -14, Shrug: 8),
    };

    /// <summary>A step to the side, the other foot follows and touches.</summary>
    public static AnimationClip SideStep { get; } = new PoseClip("SideStep", Length(4))
    {
        loop = true, mirrored = true,
        Keys =
        {
            { 0, strided }, { 0.12f, strided with { Move = new(0.12f, -0.03f, 0), LeftLeg = new(22, 8, 44, 0, 10) } },
            { 0.25f, closed }, { 0.38f, closed with { Move = new(0.12f, -0.015f, 0), LeftLeg = new(20, 12, 40, 0, 10) } },
        },
        Steps = { { HumanBone.RightFoot, 0, 0.54f }, { HumanBone.LeftFoot, 0.24f, 0.33f } },
    };

    /// <summary>
    /// The stride on beat 0. From here the body travels aside, from 0.02 over 0.12 to 0.2 in
    /// closed.
    /// </summary>
    static Pose strided => loose with
    {
        Move = new(0.02f, -0.1f, 0), Hips = new(2, 6, 2), Torso = new(8, -12, -3), Head = new(-2, 8),
        Legs = new(6, 17, 18, 0, 12), LeftArm = new(-14, 30, 40), RightArm = new(24, 34, 54),
    };

    /// <summary>
    /// Beat 1 of SideStep, the furthest point to the side. After it the body comes back to 0.12, on
    /// its way to the mirrored stride at -0.02.
    /// </summary>
    static Pose closed => loose with
    {
        Move = new(0.2f, -0.085f, 0), Hips = new(0, -6, -7), Torso = new(6, 14, 9), Head = new(6, -8, 4),
        RightLeg = new(7, 1, 20, 0, 10), LeftLeg = new(13, 3, 36, -26, 10),
        LeftArm = new(56, 10, 92, -22, Shrug: 5), RightArm = new(50, 12, 100, -20, Shrug: 5),
    };

    /// <summary>Up to the mirror ball and down to the hip, with the other hip against it.</summary>
    public static AnimationClip Point { get; } = new PoseClip("Point", Length(8))
    {
        loop = true, mirrored = true,
        Keys =
        {
            { 0, pointedUp }, { 0.05f, pointedUp with { Move = new(-0.07f, -0.04f, 0) } }, { 0.125f, pointedDown },
            { 0.175f, pointedDown with { Move = new(0.06f, -0.05f, 0) } }, { 0.25f, pointedUp },
            { 0.3f, pointedUp with { Move = new(-0.07f, -0.04f, 0) } }, { 0.375f, pointedDown },
            { 0.44f, loose with { Move = new(0.02f, -0.02f, 0), Arms = new(50, 30, 70) } },
        },
    };

    /// <summary>
    /// On beats 0 and 2, with the hips at -0.09; pointedDown has beats 1 and 3, with the hips at
    /// 0.08.
    /// </summary>
    static Pose pointedUp => loose with
    {
        Move = new(-0.09f, -0.08f, 0), Hips = new(0, -8, 9), Torso = new(-4, 16, 2), Head = new(-14, 22, 4),
        Legs = new(5, 13, 16, 0, 16), LeftArm = new(-18, 42, 96, -50, 0, 20), RightArm = new(148, 40, 4, 0, 30, Shrug: 14),
    };

    /// <summary>
    /// Legs and left arm are the same numbers as in pointedUp, so that they keep still while the
    /// right arm moves. Change them in both.
    /// </summary>
    static Pose pointedDown => loose with
    {
        Move = new(0.08f, -0.1f, 0), Hips = new(4, 8, -9), Torso = new(14, -24, -6), Head = new(10, -8, -4),
        Legs = new(5, 13, 16, 0, 16), LeftArm = new(-18, 42, 96, -50, 0, 20), RightArm = new(44, -28, 12, 0, 0),
    };

    /// <summary>Bounces with one fist in the air.</summary>
    public static AnimationClip HandsUp { get; } = new PoseClip("HandsUp", Length(4))
    {
        loop = true, mirrored = true,
        Keys = { { 0, pumped }, { 0.12f, raised }, { 0.25f, pumped with { Move = new(0.05f, -0.13f, 0), Head = new(12, 10) } },
            { 0.37f, raised with { Move = new(0, 0, 0), Arms = new(146, 18, 50, -8, Shrug: 12) } } },
    };

    /// <summary>
    /// The low point, on the beat. As raised is derived from it, the legs set here hold for both.
    /// </summary>
    static Pose pumped => loose with
    {
        Move = new(0.05f, -0.12f, 0), Hips = new(6, 8, -3), Torso = new(10, -14, -2), Head = new(10, 8),
        Legs = new(7, 13, 22, 0, 14), LeftArm = new(30, 20, 108, -14), RightArm = new(138, 18, 84, -12, Shrug: 6),
    };

    /// <summary>
    /// About half a beat later and 0.115 higher, which makes the bounce. Its second use in HandsUp
    /// replaces both arms, so there the left one goes up too.
    /// </summary>
    static Pose raised => pumped with
    {
        Move = new(0.04f, -0.005f, 0), Hips = new(0, 4), Torso = new(-4, -8), Head = new(-10, 6),
        LeftArm = new(40, 22, 92, -14), RightArm = new(168, 14, 16, -8, Shrug: 16),
    };

    /// <summary>Runs and gets nowhere.</summary>
    public static AnimationClip RunningMan { get; } = new PoseClip("RunningMan", Length(2))
    {
        loop = true, mirrored = true,
        Keys = { { 0, landed }, { 0.12f, landed with { Move = new(0, -0.12f, 0.02f) } }, { 0.3f, kneeUp } },
        Steps = { { HumanBone.RightFoot, 0, 0.14f }, { HumanBone.LeftFoot, 0, 0.1f } },
    };

    /// <summary>
    /// On the beat, right leg ahead and left leg behind. The key after it sinks another 0.02, to
    /// take up the landing.
    /// </summary>
    static Pose landed => loose with
    {
        Move = new(0, -0.1f, 0), Hips = new(6, -8), Torso = new(10, 20), Head = new(-8, -10),
        RightLeg = new(32, 4, 24, 0, 6), LeftLeg = new(-12, 4, 26, -34, 6),
        LeftArm = new(62, 10, 86, -14), RightArm = new(-30, 14, 76),
    };

    /// <summary>
    /// At 0.3 of two beats, so 0.6 of a beat in. The left knee that is up here comes down ahead on
    /// the next beat, when landed returns mirrored.
    /// </summary>
    static Pose kneeUp => loose with
    {
        Move = new(0, 0, 0), Hips = new(0), Torso = new(14), Head = new(-8),
        RightLeg = new(2, 4, 8, 0, 6), LeftLeg = new(64, 4, 86, -10, 6), Arms = new(24, 14, 104, -12),
    };

    /// <summary>What breakers do before they go to the floor: a foot crosses over, the arms fly open and close.</summary>
    public static AnimationClip TopRock { get; } = new PoseClip("TopRock", Length(4))
    {
        loop = true, mirrored = true,
        Keys =
        {
            { 0, crossed }, { 0.14f, crossed with { Move = new(-0.06f, -0.05f, 0.08f) } }, { 0.25f, gathered },
            { 0.38f, gathered with { Move = new(0, 0.005f, -0.02f), LeftLeg = new(50, 6, 80, -10, 10) } },
        },
        Steps = { { HumanBone.RightFoot, 0, 0.16f }, { HumanBone.LeftFoot, 0, 0.3f }, { HumanBone.RightFoot, 0.25f, 0.64f } },
    };

    /// <summary>
    /// On beat 0. The second angle of the right leg is negative, unlike that of the other legs in
    /// these dances, and takes it across the left one.
    /// </summary>
    static Pose crossed => loose with
    {
        Move = new(-0.05f, -0.1f, 0.07f), Hips = new(4, -26, 4), Torso = new(4, 12, -6), Head = new(-2, 14),
        RightLeg = new(38, -8, 16, 14, 26), LeftLeg = new(-8, 6, 22, -24, 20),
        LeftArm = new(40, 72, 14, 0, 20, Shrug: 4), RightArm = new(20, 76, 12, 0, 20, Shrug: 4),
    };

    /// <summary>
    /// On beat 1, against crossed: the second angle of the arms drops from 72 and 76 to -8, which
    /// closes them before the chest, and the hips turn back from -26 to straight.
    /// </summary>
    static Pose gathered => loose with
    {
        Move = new(0, -0.1f, -0.02f), Hips = new(6), Torso = new(16), Head = new(-8),
        Legs = new(14, 9, 26, 0, 14), LeftArm = new(56, -8, 112, -42), RightArm = new(48, -8, 118, -44),
    };
}
