namespace Content.Clips;

/// <summary>The last fall.</summary>
static class Suffering
{
    /// <summary>The knees give way, the body sinks and rolls onto its back.</summary>
    public static AnimationClip Die { get; } = new PoseClip("Die", 1.6f)
    {
        Steps = { { HumanBone.LeftFoot, 0, 0.42f }, { HumanBone.RightFoot, 0, 0.42f } },
        Keys =
        {
            { 0, Stance.Relaxed },
            { 0.12f, new() { Move = new(0, -0.03f, -0.04f), Hips = new(-8), Torso = new(-14), Head = new(-22, 10),
                Legs = new(18, 5, 22, 0, 8), Arms = new(34, 30, 50) } },
            { 0.28f, new() { Move = new(0.03f, -0.42f, -0.16f), Hips = new(4, 8, 6), Torso = new(22, 8), Head = new(30, 8),
                LeftLeg = new(54, 8, 98, -20, 8), RightLeg = new(42, 10, 100, -30, 8), LeftArm = new(18, 14, 24),
                RightArm = new(14, 20, 20) } },
            { 0.44f, new() { Move = new(0.06f, -0.79f, -0.44f), Hips = new(-44, 10, 8), Torso = new(20, 10), Head = new(10, 14),
                LeftLeg = new(64, 12, 84, -20, 16), RightLeg = new(50, 14, 82, -20, 16), LeftArm = new(-16, 34, 20),
                RightArm = new(-20, 40, 16) }, Ease.Strike },
            { 0.58f, Lying.OnBack with { Move = new(0.06f, -0.83f, -0.5f), Head = new(-8, 24), LeftLeg = new(24, 12, 44, -20, 22),
                RightLeg = new(10, 10, 20, -30, 24), LeftArm = new(4, 62, 26, 90), RightArm = new(4, 70, 30, 90) }, Ease.Strike },
            { 1, Lying.OnBack with { Move = new(0.06f, -0.83f, -0.5f), Head = new(0, 30), LeftLeg = new(14, 12, 28, -20, 26),
                RightLeg = new(4, 10, 8, -30, 26), LeftArm = new(0, 62, 20, 90), RightArm = new(0, 72, 22, 90) } },
        },
    };
}
