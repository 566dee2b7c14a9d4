/*
 * Holds two kicks with the right leg, each a clip that is built once when the class is first used.
 * Both go from guard to a drawn-up knee, then quickly to the pose of the hit (kicked or swept), a
 * little beyond it, and back to guard. Steps leave the right foot free while it is in the air, and
 * Events give the moment of the hit.
 */
namespace Content.Clips.Fighting;

/// <summary>
/// OnStrike carries 0 in FrontKick and 1 in RoundKick, though each has a single strike, so the
/// number tells the two kicks apart.
/// </summary>
static class Kicks
{
    /// <summary>
    /// A property, like kicked and swept, so that the clips can use it whatever the order of the
    /// members.
    /// </summary>
    static Pose guard => Blows.guard;

    /// <summary>A push with the sole, straight ahead.</summary>
    public static AnimationClip FrontKick { get; } = new PoseClip("FrontKick", 0.8667f)
    {
        Keys =
        {
            { 0, guard },
            { 0.14f, guard with { Move = new(-0.03f, -0.1f, 0.04f), Torso = new(14, -2) } },
            { 0.32f, guard with { Move = new(-0.07f, -0.05f, 0.08f), Hips = new(-6, 0), Torso = new(16, 0), Head = new(-8, 0),
                RightLeg = new(98, 6, 122, 10), Arms = new(44, 16, 110, -16) } },
            { 0.45f, kicked, Ease.Strike },
            { 0.54f, kicked with { Hips = new(-24, -12), RightLeg = new(78, 2, 2, 10) } },
            { 0.7f, guard with { Move = new(-0.06f, -0.06f, 0.06f), Hips = new(-4, 2), Torso = new(12), Head = new(-6),
                RightLeg = new(80, 6, 104, 0), Arms = new(44, 18, 100, -14) } },
            { 1, guard },
        },
        Steps = { { HumanBone.LeftFoot, 0, 1 }, { HumanBone.RightFoot, 0, 0.14f }, { HumanBone.RightFoot, 0.97f, 1 } },
        Events = { { 0.34f, "OnSwing" }, { 0.45f, "OnStrike", 0 }, { 0.45f, "OnKick" }, { 0.6f, "OffKick" } },
    };

    /// <summary>
    /// The knee opens from 122 to 4 on the way here, and that makes the push. The hips lean back by
    /// 22 as a counterweight to the leg.
    /// </summary>
    static Pose kicked => guard with
    {
        Move = new(-0.07f, -0.04f, 0.12f), Hips = new(-22, -10), Torso = new(8, 4), Head = new(10, 6),
        LeftLeg = new(4, 4, 12, 0, 16), RightLeg = new(76, 2, 4, 8), LeftArm = new(30, 24, 96, -10), RightArm = new(-10, 34, 60),
    };

    /// <summary>Around with the shin, at the height of the ribs.</summary>
    public static AnimationClip RoundKick { get; } = new PoseClip("RoundKick", 1)
    {
        Keys =
        {
            { 0, guard },
            { 0.16f, guard with { Move = new(-0.03f, -0.12f, 0.03f), Hips = new(6, 40), Torso = new(12, 14), Head = new(-8, -48),
                LeftArm = new(60, 26, 80, -10) } },
            { 0.33f, guard with { Move = new(-0.08f, -0.04f, 0.08f), Hips = new(-4, -14, -16), Torso = new(10, 10, -6),
                Head = new(-4, 4, 12), LeftLeg = new(0, 2, 10, 0, 50), RightLeg = new(58, 52, 116, -30),
                RightArm = new(-6, 40, 60) } },
            { 0.46f, swept, Ease.Strike },
            { 0.57f, swept with { Hips = new(-6, -92, -28), RightLeg = new(56, 58, 20, -40) } },
            { 0.76f, guard with { Move = new(-0.04f, -0.08f, 0.05f), Hips = new(0, -30, -6), Torso = new(10, 4),
                Head = new(-6, 20), RightLeg = new(48, 20, 84, -20), RightArm = new(30, 26, 80) } },
            { 1, guard },
        },
        Steps = { { HumanBone.LeftFoot, 0, 0.2f }, { HumanBone.LeftFoot, 0.34f, 0.62f }, { HumanBone.LeftFoot, 0.8f, 1 },
            { HumanBone.RightFoot, 0, 0.16f }, { HumanBone.RightFoot, 0.94f, 1 } },
        Events = { { 0.34f, "OnSwing" }, { 0.46f, "OnStrike", 1 } },
    };

    /// <summary>
    /// The hips come around from -14 to -76, and on to -92 after the hit. Torso and head turn back
    /// by 26 and 44, which leaves the face only 6 degrees off the target. The left foot is lifted
    /// from 0.2 to 0.34 to turn, and stands again before this pose at 0.46.
    /// </summary>
    static Pose swept => guard with
    {
        Move = new(-0.1f, -0.02f, 0.1f), Hips = new(-6, -76, -28), Torso = new(6, 26, -6), Head = new(0, 44, 18),
        LeftLeg = new(-4, 6, 8, 0, 40), RightLeg = new(62, 58, 6, -40), LeftArm = new(40, 20, 110, -16),
        RightArm = new(-34, 44, 24),
    };
}
