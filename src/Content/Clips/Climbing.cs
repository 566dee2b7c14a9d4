namespace Content.Clips;

/// <summary>
/// On a wall. Up is where the way leads; the wall is ahead, an arm's bend away. Knees point aside: straight ahead they would be in it.
/// </summary>
static class Climbing
{
    static readonly Pose hanging = new()
    {
        Move = new(0, -0.1f, -0.03f), Hips = new(2), Torso = new(4), Head = new(-22),
        LeftLeg = new(50, 43, 97, 11, 44), RightLeg = new(36, 20, 55, -13, 25),
        LeftArm = new(146, 18, 46, -10), RightArm = new(118, 26, 84, -16),
    };

    /// <summary>Left hand and right foot go on.</summary>
    static readonly Pose reaching = new()
    {
        Move = new(0.03f, 0.02f, -0.03f), Hips = new(2, 6, -5), Torso = new(3, 8, -7), Head = new(-30, -8),
        LeftLeg = new(36, 16, 46, -26, 18), RightLeg = new(71, 54, 124, 14, 37),
        LeftArm = new(168, 12, 10, 0, Shrug: 16), RightArm = new(84, 24, 108, -20),
    };

    static readonly Pose passing = new()
    {
        Move = new(0, -0.06f, -0.03f), Hips = new(2), Torso = new(4), Head = new(-26),
        LeftLeg = new(41, 31, 71, 7, 37), RightLeg = new(44, 36, 82, 6, 42),
        LeftArm = new(132, 22, 62, -12), RightArm = new(132, 22, 62, -12),
    };

    /// <summary>Which of the hero's sounds a hand makes that takes hold.</summary>
    public const int Grip = 0;

    public static AnimationClip Hang { get; } = new PoseClip("ClimbIdle", 2.6f)
    {
        loop = true, ownPace = true, feetFree = true,
        Keys = { { 0, hanging }, { 0.5f, hanging with { Move = new(0, -0.125f, -0.05f), Torso = new(7), Head = new(-20, 14) } } },
    };

    public static AnimationClip Climb { get; } = new PoseClip("ClimbMove", 0.62f)
    {
        loop = true, mirrored = true, feetFree = true, Keys = { { 0, reaching }, { 0.25f, passing } },
        Events = { { 0.05f, "OnSoundStart", Grip }, { 0.55f, "OnSoundStart", Grip } },
    };

    /// <summary>
    /// Up over an edge at his chin: the hands press him up, one foot comes onto the top beside them, then the other, and he stands. The
    /// rules lift the body meanwhile.
    /// </summary>
    public static AnimationClip OverEdge { get; } = new PoseClip("ClimbUp", 0.7f)
    {
        feetFree = true,
        Keys =
        {
            { 0, new() { Move = new(0, -0.04f, 0), Hips = new(4), Torso = new(10), Head = new(-20),
                LeftLeg = new(50, 14, 90, -10, 16), RightLeg = new(24, 10, 50, -20, 14), Arms = new(72, 12, 84) } },
            { 0.3f, new() { Hips = new(6), Torso = new(20), Head = new(-26),
                LeftLeg = new(40, 10, 60, -30, 10), RightLeg = new(2, 6, 20, -40, 8), Arms = new(56, 12, 6) } },
            { 0.5f, new() { Move = new(0, -0.02f, 0), Hips = new(12), Torso = new(56), Head = new(-52),
                LeftLeg = new(124, 12, 112, 0, 8), RightLeg = new(-8, 8, 40, -40, 8), Arms = new(76, 14, 8) } },
            { 0.65f, new() { Move = new(0, -0.12f, 0), Hips = new(24), Torso = new(44), Head = new(-44),
                LeftLeg = new(94, 10, 106, 12, 8), RightLeg = new(10, 8, 70, -40, 8), Arms = new(58, 16, 14) } },
            { 0.8f, new() { Move = new(0, -0.16f, 0), Hips = new(16), Torso = new(26), Head = new(-26),
                LeftLeg = new(48, 8, 76, 12, 8), RightLeg = new(56, 8, 86, -10, 8), Arms = new(24, 18, 24) } },
            { 1, Stance.Relaxed },
        },
        Events = { { 0.1f, "OnSoundStart", Grip } },
    };

    /// <summary>Pushed off the wall, backwards over the head; the body itself is turned by the fall.</summary>
    public static AnimationClip PushOff { get; } = new PoseClip("BackFlip", 0.7f)
    {
        feetFree = true,
        Keys =
        {
            { 0, new() { Torso = new(-16), Head = new(-24), Legs = new(40, 8, 60, -20), Arms = new(150, 20, 20) } },
            { 0.35f, new() { Torso = new(40), Head = new(20), Legs = new(116, 8, 126, -20), Arms = new(70, 16, 60) } },
            { 1, new() { Hips = new(6), Torso = new(12), Head = new(4), Legs = new(30, 8, 44, -20), Arms = new(26, 62, 30) } },
        },
    };
}
