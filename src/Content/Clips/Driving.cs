/*
 * Builds, once, the body movements of entering a car, sitting in it, leaving it and being pulled
 * out. A clip is a name, a length in seconds and poses keyed at fractions from 0 to 1 of that
 * length, and events sit on the same scale. Shared poses let one clip begin where another ends.
 * ThrowOut and ThrownOut are two sides of one action: a ThrownOut of 0.55 s begun at
 * OnThrowOutAnimation (0.45 s) ends at 1.0 s, about when OnThrowOutDriver comes (0.99 s). Pose
 * fields stand above the clips because static initialisers run in the order of the text.
 */
namespace Content.Clips;

/// <summary>
/// Into a car, at the wheel and out again, by the left door. Outside one looks at the car; the rules of driving turn and carry the
/// person while these clips play.
/// </summary>
static class Driving
{
    /// <summary>From the hips of somebody who stands down to where they are in a car seat.</summary>
    public const float HipsDown = -0.55f;

    /// <summary>
    /// The pose in which GetIn ends, CloseFromInside starts and ends, and AtWheel, ThrownOut and
    /// both ways out start, so a change here moves them together. A with-expression on it replaces
    /// a whole part: Torso = new(-3) also puts turn and lean back to their defaults, while the
    /// parts not named stay as they are here.
    /// </summary>
    static readonly Pose atWheel = new()
    {
        Move = new(0, HipsDown, 0), Hips = new(-14), Torso = new(-2), Head = new(12),
        LeftLeg = new(88, 8, 62, 6), RightLeg = new(80, 5, 48, 14), LeftArm = new(37, 2, 34, 4), RightArm = new(35, 2, 37, 4),
    };

    /// <summary>One leg and half of the back inside.</summary>
    static readonly Pose halfWay = new()
    {
        Move = new(0.04f, -0.34f, 0), Hips = new(4, 0, 12), Torso = new(24, 0, 16), Head = new(6, 0, 12), LeftLeg = new(24, 10, 40),
        RightLeg = new(74, 12, 60), LeftArm = new(40, 30, 40), RightArm = new(58, 14, 30),
    };

    /// <summary>
    /// OpenDoor ends on this pose with the torso eased from (10, -14) to (4, -6), and GetIn repeats
    /// exactly that variant as its first key. The two must stay equal, or the body jumps between
    /// opening and getting in. ThrowOut starts from the pose unchanged.
    /// </summary>
    static readonly Pose pulling = new()
    {
        Torso = new(10, -14), Head = new(4, 10), LeftLeg = new(-8, 6, 10), RightLeg = new(12, 6, 14), LeftArm = new(8, 14, 20),
        RightArm = new(40, 8, 52),
    };

    /// <summary>
    /// OnOpenDoor at 0.55 comes 0.385 s into the clip, between the reach at 0.35 and the full pull
    /// at 0.75, while the arm draws back. Shift these keys and the event has to move with them, or
    /// door and hand part.
    /// </summary>
    public static PoseClip OpenDoor { get; } = new PoseClip("OpenCarDoor", 0.7f)
    {
        Keys =
        {
            { 0, Stance.Relaxed },
            { 0.35f, new() { Torso = new(14, 8), Head = new(16), LeftLeg = new(6, 4, 8), RightLeg = new(-4, 4, 6),
                RightArm = new(58, 4, 18),
                LeftArm = new(4, 10, 15) } },
            { 0.75f, pulling }, { 1, pulling with { Torso = new(4, -6) } },
        },
        Events = { { 0.55f, "OnOpenDoor" } },
    };

    /// <summary>
    /// The hips go down by way of halfWay, -0.34 at 0.6, to -0.55 at the wheel. feetFree is set
    /// here as in the other clips that sit in the car or pass through its door; those played
    /// standing outside leave it off.
    /// </summary>
    public static PoseClip GetIn { get; } = new PoseClip("GetInCar", 0.8f)
    {
        feetFree = true,
        Keys =
        {
            { 0, pulling with { Torso = new(4, -6) } },
            { 0.28f, Stance.Relaxed with { Torso = new(10, 0, 6), RightLeg = new(46, 10, 60) } },
            { 0.6f, halfWay }, { 1, atWheel },
        },
    };

    /// <summary>
    /// Leans out to the door by 0.4 and has drawn the arm in by 0.72; OnCloseDoor follows at 0.78,
    /// 0.43 s after the start. Both ends are atWheel, so it joins the sitting loop without a jump.
    /// </summary>
    public static PoseClip CloseFromInside { get; } = new PoseClip("CloseCarDoorFromInside", 0.55f)
    {
        feetFree = true,
        Keys =
        {
            { 0, atWheel }, { 0.4f, atWheel with { Torso = new(6, -26, -16), Head = new(4, -30), LeftArm = new(42, 52, 14) } },
            { 0.72f, atWheel with { Torso = new(0, -10, 4), LeftArm = new(36, 18, 66) } }, { 1, atWheel },
        },
        Events = { { 0.78f, "OnCloseDoor" } },
    };

    /// <summary>
    /// A loop, so it has no key at 1: the way from the last look at 0.7 back to the first key is
    /// left to the loop. Legs and arms keep to atWheel throughout; only torso and head change.
    /// </summary>
    public static AnimationClip AtWheel { get; } = new PoseClip("SittingInCar", 7)
    {
        loop = true, feetFree = true,
        Keys =
        {
            { 0, atWheel }, { 0.22f, atWheel with { Torso = new(-3), Head = new(12, 16) } },
            { 0.42f, atWheel with { Torso = new(-2.5f), Head = new(11) } },
            { 0.7f, atWheel with { Torso = new(-3.5f), Head = new(13, -14) } },
        },
    };

    /// <summary>
    /// Passes the halfWay stage after 0.55 s.
    /// </summary>
    public static PoseClip GetOut { get; } = Leaving("GetOutOffCar", 1.1f);

    /// <summary>
    /// The same keys at more than twice the length, so halfWay is passed after 1.2 s.
    /// </summary>
    public static PoseClip GetOutUnderwater { get; } = Leaving("GetOutOffCarUnderwater", 2.4f);

    /// <summary>
    /// Starts from Stance.Relaxed, where both ways out end. The torso winds up to a turn of -20 at
    /// 0.3 and swings over to 16 at 0.58; OnCloseDoor follows at 0.62, 0.465 s in, once the push is
    /// through.
    /// </summary>
    public static PoseClip CloseFromOutside { get; } = new PoseClip("CloseCarDoor", 0.75f)
    {
        Keys =
        {
            { 0, Stance.Relaxed }, { 0.3f, new() { Torso = new(6, -20), Head = new(4, 8), Legs = new(4, 6, 8), RightArm = new(34, 36, 34),
                LeftArm = new(0, 10, 16) } },
            { 0.58f, new() { Torso = new(10, 16), Head = new(8, -6), Legs = new(4, 6, 8), RightArm = new(62, 2, 12),
                LeftArm = new(-6, 12, 20) } },
            { 1, Stance.Relaxed },
        },
        Events = { { 0.62f, "OnCloseDoor" } },
    };

    /// <summary>Reaches in, takes hold of the driver and heaves him out.</summary>
    public static AnimationClip ThrowOut { get; } = new PoseClip("ThrowOutDriver", 1.5f)
    {
        Keys =
        {
            { 0, pulling },
            { 0.3f, new() { Move = new(0, -0.12f, 0.12f), Hips = new(14), Torso = new(34, 8), Head = new(-14), Legs = new(20, 12, 34),
                Arms = new(78, 6, 14) } },
            { 0.48f, new() { Move = new(0, -0.16f, 0.02f), Hips = new(8), Torso = new(26, -6), Head = new(-10), Legs = new(22, 14, 40),
                Arms = new(66, 4, 60) } },
            { 0.7f, new() { Move = new(0, -0.1f, -0.1f), Hips = new(-6), Torso = new(-4, -44), Head = new(0, -16),
                LeftLeg = new(-14, 14, 20),
                RightLeg = new(20, 12, 30), LeftArm = new(40, 46, 30), RightArm = new(58, -10, 30) }, Ease.Strike },
            { 1, Stance.Relaxed with { Torso = new(6, -10) } },
        },
        Events = { { 0.3f, "OnThrowOutAnimation" }, { 0.66f, "OnThrowOutDriver" } },
    };

    /// <summary>Whoever is thrown out, past the one who pulls him.</summary>
    public static AnimationClip ThrownOut { get; } = new PoseClip("ThrownOut", 0.55f)
    {
        feetFree = true, carriedByHips = true,
        Keys =
        {
            { 0, atWheel },
            { 0.4f, atWheel with { Move = new(-0.4f, HipsDown + 0.12f, -0.1f), Torso = new(8, -30, -24), Head = new(-6, -30),
                LeftArm = new(70, 50, 70), RightArm = new(70, -10, 60) } },
            { 1, new() { Move = new(-1.35f, -0.35f, -0.75f), Hips = new(10, -50, -30), Torso = new(24, -20, -16), Head = new(-14),
                Arms = new(84, 30, 40),
                LeftLeg = new(20, 10, 40), RightLeg = new(50, 6, 70) } },
        },
    };

    /// <summary>
    /// Makes both ways out; as the keys are fractions, only name and length differ. It takes the
    /// stages of GetIn in reverse, with a look and a reach to the door first and other legs in
    /// halfWay. It sends no event: the door is left to the clips that open and close it.
    /// </summary>
    static PoseClip Leaving(string name, float seconds) => new(name, seconds)
    {
        feetFree = true,
        Keys =
        {
            { 0, atWheel }, { 0.24f, atWheel with { Torso = new(6, -24, -14), Head = new(2, -40), LeftArm = new(40, 50, 20) } },
            { 0.5f, halfWay with { LeftLeg = new(50, 26, 46), RightLeg = new(70, 4, 62) } },
            { 0.78f, Stance.Relaxed with { Move = new(0, -0.1f, 0), Torso = new(16), Legs = new(16, 6, 28) } }, { 1, Stance.Relaxed },
        },
    };
}
