/*
 * Two falls of a struck body, onto the back and onto the belly, with a lying clip to follow each.
 * Key times are fractions of the clip, so 0.6 of the 1.3 seconds is 0.78 seconds. The lying clips
 * come from Still and take the same Move as the last key of their fall, so the body does not jump
 * when one follows the other.
 */
namespace Content.Clips.Fighting;

/// <summary>Out for a moment: the legs give way, and the body lies as it gets up again.</summary>
static class KnockOuts
{
    /// <summary>
    /// The hips sink slowly at first, 0.05 m by 0.14, then 0.5 m by 0.42, and hit the ground at
    /// 0.6. The last key drops the changes to Legs and Arms, so the limbs fall flat after the
    /// trunk.
    /// </summary>
    public static AnimationClip Backwards { get; } = new PoseClip("KnockOutBackwards", 1.3f)
    {
        Steps = { { HumanBone.LeftFoot, 0, 0.5f }, { HumanBone.RightFoot, 0, 0.5f } },
        Keys =
        {
            { 0, Stance.Relaxed },
            { 0.14f, new() { Move = new(0, -0.05f, -0.06f), Hips = new(-10), Torso = new(-16), Head = new(-40, 20),
                Legs = new(18, 6, 24, 0, 8),
                Arms = new(40, 40, 40) } },
            { 0.42f, new() { Move = new(0, -0.5f, -0.3f), Hips = new(-40), Torso = new(10), Head = new(10), Legs = new(70, 10, 90, -20, 10),
                Arms = new(50, 40, 30) } },
            { 0.6f, Lying.OnBack with { Move = new(0, -0.82f, -0.46f), Legs = new(30, 8, 50, -20, 16), Arms = new(20, 60, 20) },
                Ease.Strike },
            { 1, Lying.OnBack with { Move = new(0, -0.83f, -0.46f) } },
        },
    };

    public static AnimationClip Forwards { get; } = new PoseClip("KnockOutForwards", 1.3f)
    {
        Steps = { { HumanBone.LeftFoot, 0, 0.36f }, { HumanBone.RightFoot, 0, 0.36f } },
        Keys =
        {
            { 0, Stance.Relaxed },
            { 0.16f, new() { Move = new(0, -0.04f, 0), Torso = new(16), Head = new(30, -10), Legs = new(12, 6, 20, 0, 8),
                Arms = new(6, 10, 10) } },
            { 0.38f, new() { Move = new(0, -0.46f, 0.04f), Hips = new(20), Torso = new(16), Head = new(24), Legs = new(30, 10, 108, -50),
                Arms = new(20, 14, 20) } },
            { 0.58f, Lying.OnBelly with { Move = new(0, -0.82f, 0.4f), Arms = new(20, 50, 60, 60) }, Ease.Strike },
            { 1, Lying.OnBelly with { Move = new(0, -0.84f, 0.42f) } },
        },
    };

    /// <summary>
    /// Move must stay equal to that of the last key in Backwards.
    /// </summary>
    public static AnimationClip BackwardsEnd { get; } = Still("KnockedOutOnBack", Lying.OnBack with { Move = new(0, -0.83f, -0.46f) });

    /// <summary>
    /// Move must stay equal to that of the last key in Forwards.
    /// </summary>
    public static AnimationClip ForwardsEnd { get; } = Still("KnockedOutOnBelly", Lying.OnBelly with { Move = new(0, -0.84f, 0.42f) });

    /// <summary>
    /// A faint breath: the trunk bends 2 degrees further by 0.7 seconds and returns. Turn and lean
    /// stay, since only Forward is replaced.
    /// </summary>
    static PoseClip Still(string name, Pose pose) => new(name, 1.4f)
    {
        feetFree = true,
        Keys = { { 0, pose }, { 0.5f, pose with { Torso = pose.Torso with { Forward = pose.Torso.Forward + 2 } } }, { 1, pose } },
    };
}
