/*
 * Motions of a hero in the air, blended from still poses by the direction of flight. Everywhere
 * picks by FlyY between sinking, level flight and rising; level flight is itself a blend over the
 * plane of FlyX and FlyZ. Floating turns a pose into a loop that bobs and paddles a little, by way
 * of Swayed, and serves the gliding clips as well. TakeOff stands apart, plays once and ends in
 * up, where the loop for rising begins. The poses must stand above the blends that read them.
 */
namespace Content.Clips;

/// <summary>
/// The hero flies like his kite: chest first, arms swept back, one leg trailing. The person stays upright; the clips lay the
/// body down about its middle.
/// </summary>
static class Flying
{
    static readonly Pose hover = new()
    {
        Hips = new(5), Torso = new(-4), Head = new(-2), LeftLeg = new(10, 5, 22, -42, 6), RightLeg = new(-8, 5, 40, -52, 8),
        LeftArm = new(10, 34, 24, 0, 40), RightArm = new(2, 36, 28, 0, 40),
    };

    /// <summary>
    /// The trunk lies at 76 degrees, and torso and head bend back by 18 and 46, which leaves the
    /// face 12 degrees from upright, looking where he flies.
    /// </summary>
    static readonly Pose ahead = new()
    {
        Hips = new(76), Torso = new(-18), Head = new(-46), LeftLeg = new(-4, 3, 4, -58), RightLeg = new(4, 4, 30, -62),
        LeftArm = new(-16, 34, 10, 0, 60), RightArm = new(-16, 34, 10, 0, 60),
    };

    /// <summary>
    /// Leans back by 24 degrees; torso and head bend forward by 22, so the face stays level.
    /// </summary>
    static readonly Pose back = hover with
    {
        Hips = new(-24), Torso = new(8), Head = new(14), LeftLeg = new(40, 5, 40, -30), RightLeg = new(22, 5, 26, -36),
        Arms = new(46, 44, 30),
    };

    /// <summary>
    /// The hips lean 34 degrees into the flight and torso and head take 28 of them back. The left
    /// side has no pose of its own but mirrors this one.
    /// </summary>
    static readonly Pose right = hover with
    {
        Hips = new(16, 14, 34), Torso = new(-4, 4, -10), Head = new(-8, 4, -18), LeftArm = new(-6, 62, 14), RightArm = new(4, 22, 30),
    };

    /// <summary>Behind the fist.</summary>
    static readonly Pose up = new()
    {
        Hips = new(3, -6), Torso = new(-6, -8), Head = new(-24, 10), LeftLeg = new(-3, 3, 4, -62), RightLeg = new(46, 5, 92, -58),
        LeftArm = new(-22, 20, 26, 0, 30), RightArm = new(174, 5, 6, 0, 0, 0, 12),
    };

    /// <summary>
    /// The head bends forward to look at the ground; up bends it back.
    /// </summary>
    static readonly Pose down = hover with
    {
        Hips = new(-4), Torso = new(8), Head = new(24), LeftLeg = new(16, 8, 34, -20, 8), RightLeg = new(4, 8, 30, -26, 8),
        Arms = new(16, 64, 18),
    };

    /// <summary>Gathers strength and shoots up.</summary>
    public static AnimationClip TakeOff { get; } = new PoseClip("TakeOff", 0.5f)
    {
        feetFree = true,
        Keys =
        {
            { 0, new() { Move = new(0, -0.26f, -0.03f), Hips = new(18), Torso = new(26), Head = new(-30),
                LeftLeg = new(60, 8, 92, 4, 8), RightLeg = new(30, 8, 84, -26, 8), LeftArm = new(-36, 20, 20),
                RightArm = new(-36, 20, 20) } },
            { 0.34f, up with { Move = new(0, 0.13f, 0), Torso = new(-14, -4), RightLeg = new(16, 5, 44, -58),
                RightArm = new(120, 16, 50) } },
            { 0.6f, up with { Move = new(0, 0.04f, 0) } }, { 1, up },
        },
    };

    /// <summary>
    /// The diagonals at 0.7 lie about as far from the middle as the four main directions, since
    /// 0.7² + 0.7² is 0.98. They have poses of their own, so that a curve shows a bank and not just
    /// a mixture of ahead and sideways.
    /// </summary>
    static readonly Motion hovering = new PlaneBlend("FlyX", "FlyZ")
    {
        { 0, 0, Floating("Hover", 2.4f, hover, 0.05f) }, { 0, 1, Floating("FlyAhead", 1.1f, ahead, 0.02f) },
        { 0, -1, Floating("FlyBack", 1.6f, back, 0.03f) },
        { 1, 0, Floating("FlyRight", 1.6f, right, 0.03f) }, { -1, 0, Floating("FlyLeft", 1.6f, right.Mirrored(), 0.03f) },
        { 0.7f, 0.7f, Floating("FlyAheadRight", 1.1f, Banked(1), 0.02f) },
        { -0.7f, 0.7f, Floating("FlyAheadLeft", 1.1f, Banked(-1), 0.02f) },
    };

    /// <summary>
    /// Reads hovering, which therefore has to be set before it.
    /// </summary>
    public static Motion Everywhere { get; } = new Blend("FlyY")
    {
        { -1, Floating("FlyDown", 1.6f, down, 0.03f) }, { 0, hovering }, { 1, Floating("FlyUp", 1.2f, up, 0.02f) },
    };

    /// <summary>
    /// Side is 1 for right and -1 for left and flips only turn and lean: left gives hips of 72,
    /// -16, -26. Arms and legs stay those of ahead, so the same leg trails on both sides and does
    /// not change over when he steers across.
    /// </summary>
    static Pose Banked(int side) => ahead with
    {
        Hips = new(72, 16 * side, 26 * side), Head = new(-44, 12 * side, -10 * side),
    };

    /// <summary>Nobody hangs still in the air.</summary>
    /// <param name="sway">Up and down, in metres.</param>
    internal static PoseClip Floating(string name, float seconds, Pose pose, float sway) => new(name, seconds)
    {
        loop = true, ownPace = true, feetFree = true,
        Keys =
        {
            { 0, pose },
            { 0.25f, Swayed(pose, sway / 2, -1) },
            { 0.5f, Swayed(pose, sway, 0) },
            { 0.75f, Swayed(pose, sway / 2, 1) },
        },
    };

    /// <summary>
    /// Swing runs from -1 to 1 and moves the legs against each other by 5 degrees. Each knee bends
    /// 0 to 6 degrees further, never less than in the pose: at -1 the left adds 0 and the right 6,
    /// at 0 both add 3. Height is added to the Move that the pose already has.
    /// </summary>
    static Pose Swayed(Pose pose, float height, float swing) => pose with
    {
        Move = pose.Move + new Vector3(0, height, 0),
        LeftLeg = pose.LeftLeg with { Forward = pose.LeftLeg.Forward + 5 * swing, Knee = pose.LeftLeg.Knee + 3 + 3 * swing },
        RightLeg = pose.RightLeg with { Forward = pose.RightLeg.Forward - 5 * swing, Knee = pose.RightLeg.Knee + 3 - 3 * swing },
        LeftArm = pose.LeftArm with { Out = pose.LeftArm.Out + 3 * swing },
        RightArm = pose.RightArm with { Out = pose.RightArm.Out - 3 * swing },
    };
}
