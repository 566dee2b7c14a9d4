namespace Content.Clips.Fighting;

/// <summary>Over the shoulder; for the upper body only. <c>OnThrowGrenade</c> tells when the hand opens.</summary>
static class Throwing
{
    static readonly Pose ready = new() { Torso = new(4), RightArm = new(30, 14, 80, -8), LeftArm = new(30, 14, 60, -8) };

    /// <summary>Which of the hero's sounds his arm makes.</summary>
    public const int Swing = 1;

    public static AnimationClip Throw { get; } = new PoseClip("GrenadeThrow", 0.9f)
    {
        Keys =
        {
            { 0, ready },
            { 0.3f, ready with { Torso = new(-10, 34, 6), Head = new(0, -30), RightArm = new(-30, 84, 96, 20),
                LeftArm = new(86, 10, 10, -10) } },
            { 0.5f, ready with { Torso = new(16, -26), Head = new(-8, 24), RightArm = new(126, 14, 16, -10), LeftArm = new(10, 20, 70) },
                Ease.Strike },
            { 0.64f, ready with { Torso = new(26, -34), Head = new(-12, 30), RightArm = new(40, -14, 10, -10),
                LeftArm = new(-10, 24, 60) } },
            { 1, ready },
        },
        Events = { { 0.36f, "OnSoundStart", Swing }, { 0.48f, "OnThrowGrenade" } },
    };
}
