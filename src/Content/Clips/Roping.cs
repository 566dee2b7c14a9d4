namespace Content.Clips;

/// <summary>With the rope in the right hand.</summary>
static class Roping
{
    static readonly Pose drawn = new()
    {
        Torso = new(-6, -8), Head = new(-6, 6), LeftLeg = new(-6, 4, 10, -56), RightLeg = new(26, 6, 72, -50),
        LeftArm = new(-18, 26, 24), RightArm = new(176, 4, 4, 0, 0, 10, 14),
    };

    /// <summary>The person himself is turned towards where the rope leads; above his head is ahead.</summary>
    public static AnimationClip PulledAlong { get; } = new PoseClip("PullToRope", 0.7f)
    {
        loop = true, feetFree = true,
        Keys =
        {
            { 0, drawn },
            { 0.5f, drawn with { Torso = new(-3, -12), LeftLeg = new(2, 4, 22, -56), RightLeg = new(18, 6, 58, -50),
                LeftArm = new(-8, 34, 18) } },
        },
    };

    static readonly Pose braced = new()
    {
        Move = new(0, -0.16f, -0.12f), Hips = new(-10, 30), Torso = new(4, 10), Head = new(2, -36),
        LeftLeg = new(36, 12, 24, 0, 10), RightLeg = new(2, 14, 44, -8, 34),
        LeftArm = new(84, 8, 18, 0, -40), RightArm = new(62, 14, 70, -10, -40),
    };

    /// <summary>Hauls in, hand over hand, leaning against the load.</summary>
    public static AnimationClip Haul { get; } = new PoseClip("PullRope", 0.5f)
    {
        loop = true,
        Keys =
        {
            { 0, braced },
            { 0.5f, braced with { Move = new(0, -0.18f, -0.18f), Hips = new(-14, 22), Torso = new(2, -14), Head = new(2, -8),
                LeftArm = new(48, 14, 84, -10, -40), RightArm = new(88, 6, 20, 0, -40) } },
        },
    };
}
