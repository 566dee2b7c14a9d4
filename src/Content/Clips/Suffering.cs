namespace Content.Clips;

/// <summary>Being hit, and the last fall.</summary>
static class Suffering
{
    static readonly Pose ready = new()
    {
        Move = new(0, -0.03f, 0), Torso = new(6), Head = new(-4), LeftLeg = new(14, 6, 16, 0, 10),
        RightLeg = new(4, 6, 16, 0, 12), Arms = new(20, 14, 50, -8),
    };

    public static AnimationClip HitFront { get; } = Hit("HitFront", new(0, -0.09f, -0.11f), new(-14), new(-20, 8), new(-26, 12));

    public static AnimationClip HitBack { get; } = Hit("HitBack", new(0, -0.1f, 0.14f), new(9), new(-20, 6), new(-30, -8),
        arms: -24);

    public static AnimationClip HitLeft { get; } = Hit("HitLeft", new(0.11f, -0.09f, 0), new(2, 8, 10), new(8, 14, 20),
        new(4, 14, 24));

    public static AnimationClip HitRight { get; } = Hit("HitRight", new(-0.11f, -0.09f, 0), new(2, -8, -10), new(8, -14, -20),
        new(4, -14, -24));

    /// <summary>The blow throws head and chest away at once; the arms fly after them, then the body catches itself.</summary>
    /// <param name="arms">How far ahead they are thrown, in degrees.</param>
    static PoseClip Hit(string name, Vector3 thrown, TrunkPose hips, TrunkPose torso, TrunkPose head, float arms = 34) =>
        new(name, 0.6f)
    {
        Keys =
        {
            { 0, ready },
            { 0.14f, ready with { Move = thrown * 0.7f, Hips = hips, Torso = torso, Head = head, Arms = new(arms, 26, 60) } },
            { 0.36f, ready with { Move = thrown, Hips = Part(hips, 0.8f), Torso = Part(torso, 0.6f), Head = Part(head, 0.3f),
                LeftArm = new(arms * 1.6f, 46, 46), RightArm = new(arms * 1.3f, 52, 40) } },
            { 0.65f, ready with { Move = thrown * 0.5f + new Vector3(0, -0.05f, 0), Torso = new(20), Head = new(-8),
                Arms = new(34, 20, 56) } },
            { 1, ready },
        },
    };

    static TrunkPose Part(TrunkPose pose, float share) => new(pose.Forward * share, pose.Turn * share, pose.Lean * share);

    /// <summary>The knees give way, the body sinks and rolls onto its back.</summary>
    public static AnimationClip Die { get; } = new PoseClip("Die", 1.6f)
    {
        Steps = { { HumanBone.LeftFoot, 0, 0.6f }, { HumanBone.RightFoot, 0, 0.6f } },
        Keys =
        {
            { 0, Stance.Relaxed },
            { 0.12f, new() { Move = new(0, -0.03f, -0.04f), Hips = new(-8), Torso = new(-14), Head = new(-22, 10),
                Legs = new(18, 5, 22, 0, 8), Arms = new(34, 30, 50) } },
            { 0.36f, new() { Move = new(0.03f, -0.42f, -0.16f), Hips = new(4, 8, 6), Torso = new(22, 8), Head = new(30, 8),
                LeftLeg = new(54, 8, 98, -20, 8), RightLeg = new(42, 10, 100, -30, 8), LeftArm = new(18, 14, 24),
                RightArm = new(14, 20, 20) } },
            { 0.62f, new() { Move = new(0.06f, -0.79f, -0.44f), Hips = new(-44, 10, 8), Torso = new(20, 10), Head = new(10, 14),
                LeftLeg = new(64, 12, 84, -20, 16), RightLeg = new(50, 14, 82, -20, 16), LeftArm = new(-16, 34, 20),
                RightArm = new(-20, 40, 16) }, Ease.Strike },
            { 0.8f, Lying.OnBack with { Move = new(0.06f, -0.83f, -0.5f), Head = new(-8, 24), LeftLeg = new(24, 12, 44, -20, 22),
                RightLeg = new(10, 10, 20, -30, 24), LeftArm = new(10, 62, 26), RightArm = new(20, 70, 30) }, Ease.Strike },
            { 1, Lying.OnBack with { Move = new(0.06f, -0.83f, -0.5f), Head = new(0, 30), LeftLeg = new(14, 12, 28, -20, 26),
                RightLeg = new(4, 10, 8, -30, 26), LeftArm = new(0, 62, 20), RightArm = new(0, 72, 22) } },
        },
    };
}
