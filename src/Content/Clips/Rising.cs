/*
 * Builds two clips of 1.9 s that lead from lying on the back or the belly to relaxed standing.
 * Their first keys are the shared lying poses and their last ones the shared stance, so other
 * clips can join at both ends. In between the hips climb while the feet are planted one after the
 * other or together. The two ways differ in where he ends: from the back he stands 0.42 ahead of
 * where his hips lay, from the belly he rises over the spot.
 */
namespace Content.Clips;

/// <summary>Getting up from the ground. Begins as a limp body comes to rest: on the back with the feet ahead, on the belly with
/// the head ahead.</summary>
static class Rising
{
    static readonly Pose squatting = new()
    {
        Move = new(0, -0.56f, -0.04f), Hips = new(30), Torso = new(46), Head = new(-30),
        LeftLeg = new(92, 10, 126, -12, 12), RightLeg = new(84, 10, 130, -26, 12), LeftArm = new(56, 14, 20),
        RightArm = new(50, 16, 26),
    };

    /// <summary>
    /// Used by both ways up. From the belly it keeps its own place, 0.03 behind the feet; from the
    /// back that same 0.03 is taken off the distance ahead, giving 0.39.
    /// </summary>
    static readonly Pose halfUp = new()
    {
        Move = new(0, -0.24f, -0.03f), Hips = new(24), Torso = new(30), Head = new(-24),
        LeftLeg = new(40, 5, 60, 0, 10), RightLeg = new(36, 5, 58, 0, 10), LeftArm = new(44, 10, 20), RightArm = new(34, 10, 26),
    };

    /// <summary>From here on the weight is over the feet, which stand ahead of where the hips lay.</summary>
    const float Ahead = 0.42f;

    /// <summary>
    /// The feet are held from 0.32 on, about 0.6 s, just before the key that sets them flat, while
    /// the hips are still near the ground. The hips then travel to them, at 0.28, 0.37, 0.39 and at
    /// last 0.42. A change to the distance ahead moves all four keys, but not the reach of the legs
    /// at 0.34, which has to fit it.
    /// </summary>
    public static AnimationClip FromBack { get; } = new PoseClip("StandUpFromBack", 1.9f)
    {
        carriedByHips = true,
        Keys =
        {
            { 0, Lying.OnBack },
            { 0.14f, Lying.OnBack with { Head = new(34), Torso = new(14), LeftLeg = new(36, 8, 70, -20, 12),
                RightLeg = new(44, 8, 84, -20, 12) } },
            // Swings up over a propped arm.
            { 0.34f, new()
            {
                Move = new(0.03f, -0.81f, 0), Hips = new(-30, 0, 6), Torso = new(46, 12), Head = new(0),
                LeftLeg = new(112, 8, 122, 0, 10), RightLeg = new(110, 9, 124, 0, 14), LeftArm = new(66, 10, 24),
                RightArm = new(-52, 30, 40, 10),
            } },
            { 0.5f, squatting with { Move = new(0.02f, -0.66f, Ahead - 0.14f), Hips = new(22), RightArm = new(10, 30, 20) } },
            { 0.62f, squatting with { Move = new(0, -0.52f, Ahead - 0.05f) } },
            { 0.78f, halfUp with { Move = new(0, -0.24f, Ahead - 0.03f) } },
            { 1, Stance.Relaxed with { Move = new(0, 0, Ahead) } },
        },
        Steps = { { HumanBone.LeftFoot, 0.32f, 1 }, { HumanBone.RightFoot, 0.32f, 1 } },
    };

    /// <summary>
    /// The hips never sink again on the way, from 0.84 below standing over 0.6 and 0.46 to 0. The
    /// left foot is held from 0.5, when it comes down flat, the right one only from 0.84, since it
    /// is on its toes until then.
    /// </summary>
    public static AnimationClip FromBelly { get; } = new PoseClip("StandUpFromBelly", 1.9f)
    {
        Keys =
        {
            { 0, Lying.OnBelly },
            { 0.13f, Lying.OnBelly with { Head = new(-20), Torso = new(-6), Arms = new(-70, 30, 116) } },
            // Pushes the chest up, then draws one knee under it.
            { 0.22f, Lying.OnBelly with { Move = new(0, -0.75f, -0.01f), Hips = new(80), Head = new(-28), Torso = new(-10),
                Arms = new(-12, 26, 104) } },
            { 0.32f, new()
            {
                Move = new(0, -0.6f, -0.02f), Hips = new(66), Torso = new(-10), Head = new(-36), LeftLeg = new(18, 8, 42, -50),
                RightLeg = new(10, 8, 30, -50), Arms = new(84, 16, 18),
            } },
            { 0.42f, new()
            {
                Move = new(0, -0.5f, -0.05f), Hips = new(62), Torso = new(8), Head = new(-38), LeftLeg = new(78, 16, 128, -30, 16),
                RightLeg = new(16, 8, 56, -50), Arms = new(82, 14, 12),
            } },
            { 0.52f, new()
            {
                Move = new(0, -0.46f, -0.06f), Hips = new(50), Torso = new(22), Head = new(-40),
                LeftLeg = new(112, 8, 112, 0, 8), RightLeg = new(34, 8, 96, -50), LeftArm = new(80, 12, 20),
                RightArm = new(74, 14, 20),
            } },
            { 0.74f, halfUp with { LeftLeg = new(52, 6, 62, 0, 10), RightLeg = new(10, 6, 60, -30, 10) } }, { 1, Stance.Relaxed },
        },
        Steps = { { HumanBone.LeftFoot, 0.5f, 1 }, { HumanBone.RightFoot, 0.84f, 1 } },
    };
}
