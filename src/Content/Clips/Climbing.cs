namespace Content.Clips;

/// <summary>On a wall. Up is where the way leads; the wall is ahead, an arm's bend away.</summary>
static class Climbing
{
    static readonly Pose hanging = new()
    {
        Move = new(0, -0.1f, 0.02f), Hips = new(2), Torso = new(4), Head = new(-22),
        LeftLeg = new(62, 22, 96, 10, 26), RightLeg = new(24, 16, 62, -16, 22),
        LeftArm = new(146, 18, 46, -10), RightArm = new(118, 26, 84, -16),
    };

    /// <summary>Left hand and right foot go on.</summary>
    static readonly Pose reaching = new()
    {
        Move = new(0.03f, 0.02f, 0.02f), Hips = new(2, 6, -5), Torso = new(3, 8, -7), Head = new(-30, -8),
        LeftLeg = new(16, 12, 38, -26, 18), RightLeg = new(84, 26, 116, 14, 30),
        LeftArm = new(168, 12, 10, 0, Shrug: 16), RightArm = new(84, 24, 108, -20),
    };

    static readonly Pose passing = new()
    {
        Move = new(0, -0.06f, 0.02f), Hips = new(2), Torso = new(4), Head = new(-26),
        LeftLeg = new(44, 20, 76, 4, 24), RightLeg = new(52, 20, 84, 4, 24),
        LeftArm = new(132, 22, 62, -12), RightArm = new(132, 22, 62, -12),
    };

    /// <summary>Which of the hero's sounds a hand makes that takes hold.</summary>
    public const int Grip = 0;

    public static AnimationClip Hang { get; } = new PoseClip("ClimbIdle", 2.6f)
    {
        loop = true, ownPace = true, feetFree = true,
        Keys = { { 0, hanging }, { 0.5f, hanging with { Move = new(0, -0.125f, 0), Torso = new(7), Head = new(-20, 14) } } },
    };

    public static AnimationClip Climb { get; } = new PoseClip("ClimbMove", 0.62f)
    {
        loop = true, mirrored = true, feetFree = true, Keys = { { 0, reaching }, { 0.25f, passing } },
        Events = { { 0.05f, "OnSoundStart", Grip }, { 0.55f, "OnSoundStart", Grip } },
    };

    /// <summary>Up over an edge: the hands press down, a foot comes onto the top, and he stands.</summary>
    public static AnimationClip OverEdge { get; } = new PoseClip("ClimbUp", 0.7f)
    {
        feetFree = true,
        Keys =
        {
            { 0, new() { Move = new(0, -0.2f, 0), Hips = new(34), Torso = new(30), Head = new(-40),
                LeftLeg = new(30, 12, 70, -20), RightLeg = new(96, 14, 120, 0), Arms = new(52, 18, 20) } },
            { 0.36f, new() { Move = new(0, -0.34f, 0), Hips = new(26), Torso = new(38), Head = new(-34),
                LeftLeg = new(102, 12, 120, 0, 8), RightLeg = new(28, 10, 96, -34, 8), Arms = new(56, 14, 14) } },
            { 0.68f, new() { Move = new(0, -0.14f, 0), Hips = new(14), Torso = new(18), Head = new(-16),
                LeftLeg = new(40, 6, 52, 0, 8), RightLeg = new(14, 6, 46, -16, 8), Arms = new(22, 14, 20) } },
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
