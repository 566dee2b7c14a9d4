/*
 * Builds clips from fixed poses, once, when the class is first used. Static initialisers run from
 * top to bottom, so a pose has to stand above the clip that uses it. Walk and Run hold keys for
 * the first half of their cycle only and are marked as mirrored, so that the second half repeats
 * it with left and right exchanged.
 */
namespace Engine.Tests.Animation;

/// <summary>A few movements of a person, written as the game's own clips are.</summary>
static class SampleClips
{
    /// <summary>
    /// The clips' velocities take these, so a walk cycle of 1.05 s covers 1.575 units and a run
    /// cycle of 0.64 s covers 2.88.
    /// </summary>
    public const float WalkSpeed = 1.5f, RunSpeed = 4.5f;

    /// <summary>
    /// The left leg is in front and the right one behind, while the arms swing against them.
    /// </summary>
    static readonly Pose walkContact = new()
    {
        Hips = new(0, -6), Torso = new(4, 10), Head = new(-3, -4),
        LeftLeg = new(26, 2, 4, 16), RightLeg = new(-20, 2, 12, -28),
        LeftArm = new(-22, 7, 8), RightArm = new(20, 7, 24),
    };

    static readonly Pose walkPassing = new()
    {
        Move = new(-0.015f, 0, 0), Hips = new(0, 0, -2), Torso = new(4), Head = new(-3),
        LeftLeg = new(2, 2, 4), RightLeg = new(20, 2, 52, -10),
        LeftArm = new(-2, 7, 14), RightArm = new(0, 7, 14),
    };

    static readonly Pose runContact = new()
    {
        Move = new(0, -0.03f, 0), Hips = new(4, -10), Torso = new(10, 18), Head = new(-10, -6),
        LeftLeg = new(34, 2, 25, 4), RightLeg = new(-18, 2, 75, -25),
        LeftArm = new(-48, 12, 80), RightArm = new(38, 10, 95),
    };

    static readonly Pose runPassing = new()
    {
        Move = new(0, -0.05f, 0), Hips = new(4), Torso = new(11, 4), Head = new(-10),
        LeftLeg = new(4, 2, 35), RightLeg = new(28, 2, 105, -10),
        LeftArm = new(-10, 12, 85), RightArm = new(2, 10, 90),
    };

    static readonly Pose runPush = new()
    {
        Move = new(0, 0.03f, 0), Hips = new(4, 8), Torso = new(10, -14), Head = new(-10, 4),
        LeftLeg = new(-28, 2, 12, -40), RightLeg = new(55, 2, 90),
        LeftArm = new(30, 10, 95), RightArm = new(-40, 12, 85),
    };

    static readonly Pose standing = new() { Torso = new(2), LeftLeg = new(0, 5, 2, Twist: 8), RightLeg = new(0, 5, 2, Twist: 8),
        Arms = new(2, 8, 14) };

    /// <summary>
    /// The second key changes a copy of the standing pose, so the legs keep their angles while the
    /// trunk and arms sway; the loop leads back to the first key.
    /// </summary>
    public static AnimationClip Idle { get; } = new PoseClip("Idle", 3)
    {
        loop = true,
        Keys = { { 0, standing },
            { 0.5f, standing with { Torso = new(-0.5f), Arms = new(1, 10, 12), Move = new(0.01f, -0.008f, 0) } } },
    };

    /// <summary>
    /// The events come at 0 and 0.525 s, one for each half of the cycle, and their numbers tell the
    /// two apart.
    /// </summary>
    public static AnimationClip Walk { get; } = new PoseClip("Walk", 1.05f)
    {
        loop = true, mirrored = true, velocity = new(0, 0, WalkSpeed),
        Keys = { { 0, walkContact }, { 0.25f, walkPassing } },
        Steps = { { HumanBone.LeftFoot, 0, 0.6f } },
        Events = { { 0, "OnStep", 1 }, { 0.5f, "OnStep", 2 } },
    };

    public static AnimationClip Run { get; } = new PoseClip("Run", 0.64f)
    {
        loop = true, mirrored = true, velocity = new(0, 0, RunSpeed),
        Keys = { { 0, runContact }, { 0.14f, runPassing }, { 0.33f, runPush } },
        Steps = { { HumanBone.LeftFoot, 0.02f, 0.33f } },
    };

    /// <summary>
    /// A single key holds one pose for as long as the state lasts.
    /// </summary>
    public static AnimationClip Fall { get; } = new PoseClip("Fall", 0.8f)
    {
        loop = true, feetFree = true,
        Keys = { { 0, new() { Torso = new(8), Arms = new(20, 60, 30), LeftLeg = new(25, 8, 50, -20),
            RightLeg = new(-5, 8, 30, -20) } } },
    };
}
