/*
 * Gliding with spread arms, and the roll that brings the hero from the glide back to his feet.
 * Everywhere blends loops made by Flying.Floating. Roll is a single clip whose middle keys go
 * through Rolled, which places the hips so that the balled body turns about its own middle. The
 * angles of its hips count on past 360, with 382 and 366 at the end for 22 and 6 degrees, so that
 * the numbers carry on from 315 and do not drop back a whole turn.
 */
namespace Content.Clips;

/// <summary>Spread out like a sail, and the roll at the end of it.</summary>
static class Gliding
{
    /// <summary>Metres from the ground to the hips of somebody who stands.</summary>
    const float Standing = 0.96f;

    static readonly Pose spread = new()
    {
        Hips = new(74), Torso = new(-14), Head = new(-48), LeftLeg = new(-6, 17, 12, -56), RightLeg = new(-6, 17, 12, -56),
        Arms = new(14, 84, 10, 0, 20),
    };

    /// <summary>
    /// Hips at 30 degrees in place of 74: the body rears up and sets itself against the air.
    /// </summary>
    static readonly Pose braking = new()
    {
        Hips = new(30), Torso = new(4), Head = new(-14), LeftLeg = new(34, 15, 44, -24), RightLeg = new(26, 15, 40, -24),
        Arms = new(40, 82, 18),
    };

    /// <summary>
    /// GlideY chooses between braking at 0 and full glide at 1. The blend by GlideX sits inside the
    /// latter, so at 0 steering to the side does not show.
    /// </summary>
    public static Motion Everywhere { get; } = new Blend("GlideY")
    {
        { 0, Flying.Floating("GlideBrake", 0.9f, braking, 0.02f) },
        { 1, new Blend("GlideX")
            {
                { -1, Flying.Floating("GlideLeft", 0.8f, Banked(-1), 0.02f) }, { 0, Flying.Floating("Glide", 0.8f, spread, 0.02f) },
                { 1, Flying.Floating("GlideRight", 0.8f, Banked(1), 0.02f) },
            } },
    };

    /// <summary>
    /// Has no Move or Hips, because Rolled sets both.
    /// </summary>
    static readonly Pose ball = new() { Torso = new(62), Head = new(34), Legs = new(126, 8, 140, -20), Arms = new(84, 14, 80, -14) };

    /// <summary>Over the shoulder and back on the feet, still running.</summary>
    public static AnimationClip Roll { get; } = new PoseClip("RollFromGlide", 0.8f)
    {
        feetFree = true, velocity = new(0, 0, 5),
        Keys =
        {
            { 0, spread with { Move = new(0, -0.3f, 0), Hips = new(52), Arms = new(120, 24, 40), Legs = new(20, 8, 40, -30) } },
            { 0.16f, Rolled(80, 0.13f, ball with { Torso = new(44), Arms = new(104, 20, 118) }) },
            { 0.32f, Rolled(165, 0.09f, ball) }, { 0.48f, Rolled(250, -0.18f, ball) },
            { 0.62f, Rolled(315, -0.05f, ball with { Torso = new(50), Head = new(6) }) },
            { 0.7f, new() { Move = new(0, -0.46f, 0), Hips = new(346), Torso = new(42), Head = new(-8),
                LeftLeg = new(112, 7, 132, 0), RightLeg = new(96, 7, 138, -10), Arms = new(60, 18, 66) } },
            { 0.78f, new() { Move = new(0, -0.3f, 0), Hips = new(382), Torso = new(30), Head = new(-20),
                LeftLeg = new(96, 6, 118, -6), RightLeg = new(40, 6, 122, -50), Arms = new(40, 20, 50) } },
            { 1, new() { Move = new(0, -0.03f, 0), Hips = new(366), Torso = new(10), Head = new(-8),
                LeftLeg = new(30, 3, 30, 0), RightLeg = new(-8, 3, 50, -30), LeftArm = new(-24, 12, 60), RightArm = new(26, 10, 70) } },
        },
    };

    /// <summary>
    /// As in Flying, side is 1 or -1 and flips turn and lean alone; the limbs are alike on both
    /// sides in spread anyway.
    /// </summary>
    static Pose Banked(int side) => spread with
    {
        Hips = new(72, 10 * side, 28 * side), Head = new(-46, 16 * side, -10 * side),
    };

    /// <summary>A ball turns about its middle, which lies just above the ground.</summary>
    /// <param name="lift">Metres; nobody is as round as a ball.</param>
    static Pose Rolled(float degrees, float lift, Pose pose)
    {
        // Height of the ball's middle above the ground when lift is 0.
        const float radius = 0.4f;
        // From the hips to the middle of the ball, turned along with the body. Upside down, at 180
        // degrees, it becomes (0, -0.18, -0.12).
        var middle = Vector3.Transform(new(0, 0.18f, 0.12f), Maths.Euler(degrees, 0));
        // Move counts from standing hips, hence the subtraction of Standing. At 180 degrees
        // without lift the hips get 0.4 - 0.96 + 0.18 = -0.38 in height and 0.12 forward, and the
        // middle stays at 0.4.
        return pose with { Move = new Vector3(0, radius - Standing + lift, 0) - middle, Hips = new(degrees) };
    }
}
