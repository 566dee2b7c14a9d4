/*
 * Builds the poses of a body lying down and a sleeping clip; getting up and crawling start from
 * the same two poses, so a change here moves their keys too.
 */
namespace Content.Clips;

/// <summary>Flat on the ground.</summary>
static class Lying
{
    public static readonly Pose OnBack = new()
    {
        Move = new(0, -0.83f, 0), Hips = new(-90), Torso = new(2), Head = new(4), LeftLeg = new(3, 8, 6, -30, 20),
        RightLeg = new(8, 6, 16, -30, 16),
        LeftArm = new(4, 32, 18), RightArm = new(8, 40, 24),
    };

    /// <summary>
    /// Hips at 90 lay him face down, and 0.96 - 0.84 leaves them 0.12 m above the ground.
    /// </summary>
    public static readonly Pose OnBelly = new()
    {
        Move = new(0, -0.84f, 0), Hips = new(90), Torso = new(-2), Head = new(-14, 40), Legs = new(-2, 8, 6, -60, 10),
        LeftArm = new(-2, 66, 74, 88), RightArm = new(-4, 40, 40, 80),
    };

    /// <summary>Asleep on a bed, as high as a seat.</summary>
    public static AnimationClip Sleep { get; } = new PoseClip("Sleep", 5)
    {
        loop = true, feetFree = true,
        Keys = { { 0, asleep }, { 0.4f, asleep with { Torso = new(-2), Arms = new(6, 27, 60, -56, Shrug: 2) } } },
    };

    /// <summary>
    /// Puts the hips at 0.96 - 0.38 = 0.58 m, which is 0.12 above a seat of 0.46.
    /// </summary>
    static Pose asleep => OnBack with { Move = new(0, -0.38f, 0), Torso = new(1), Arms = new(8, 26, 62, -58) };
}
