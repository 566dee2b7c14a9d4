/*
 * Builds one clip for a speaker, which does not loop: it starts and ends with standing, so that
 * another can follow. Near the end the head goes from 8 to -2 within 0.25 seconds, a short nod.
 */
namespace Content.Clips;

/// <summary>Two people on the pavement.</summary>
static class Talking
{
    /// <summary>
    /// Keep these numbers equal to those of standing in Meeting, or the body jumps between the
    /// clips of both. Has to stay above Talk, which reads it during initialization.
    /// </summary>
    static readonly Pose standing = new()
    {
        Move = new(0.02f, -0.004f, 0), Hips = new(0, -4, -3), Torso = new(1, 3, 3), Head = new(0, 2, -1),
        LeftLeg = new(4, 5, 7, 0, 14), RightLeg = new(0, 3, 0, 0, 8), LeftArm = new(6, 10, 22, -4), RightArm = new(6, 10, 26, 0),
    };

    /// <summary>Explains something with one hand, then with both.</summary>
    public static AnimationClip Talk { get; } = new PoseClip("Talk", 4.2f)
    {
        Keys =
        {
            { 0, standing },
            { 0.12f, standing with { Head = new(-4, 6, 4), RightArm = new(30, 18, 78, 24) } },
            { 0.22f, standing with { Torso = new(4, -4, 2), Head = new(4, -4, -2), RightArm = new(44, 26, 58, 40) } },
            { 0.32f, standing with { Head = new(-3, 4), RightArm = new(34, 16, 84, 20) } },
            { 0.46f, standing with { Torso = new(5), Head = new(6), RightArm = new(40, 24, 66, 36), LeftArm = new(36, 22, 70, 34) } },
            { 0.58f, standing with { Torso = new(-2), Head = new(-6, 0, 6), RightArm = new(34, 34, 70, 46, 0, 8),
                LeftArm = new(32, 34, 72, 46, 0, 8) } },
            { 0.7f, standing with { Head = new(3, 8), RightArm = new(26, 16, 70, 16) } },
            { 0.84f, standing with { Head = new(8) } },
            { 0.9f, standing with { Head = new(-2) } },
            { 1, standing },
        },
    };
}
