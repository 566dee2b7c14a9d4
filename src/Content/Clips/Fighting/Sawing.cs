/*
 * Clips for fighting with a chainsaw: a trembling idle and four cuts. The poses start from the
 * guard in Blows and change what the saw needs, so a change to that guard shows here too. Cut
 * gives the four blows one timing and takes only the drawn and the cutting pose. They begin and
 * end in ready, which is also the first key of Idle, so blow and idle join without a jump.
 */
namespace Content.Clips.Fighting;

/// <summary>The chainsaw: heavy, always in front of the body, with both hands on it.</summary>
static class Sawing
{
    /// <summary>
    /// The turns of hips, torso and head nearly cancel, 20 + 8 - 26 = 2 degrees, so the face looks
    /// ahead over a turned body. It must stand above the clips, because static members are set in
    /// the order of the text.
    /// </summary>
    static readonly Pose ready = Blows.guard with
    {
        Hips = new(4, 20), Torso = new(12, 8), Head = new(-8, -26), RightArm = new(-4, 18, 82, -10), LeftArm = new(40, 0, 54, -26),
    };

    /// <summary>
    /// The shaking of the motor: half a degree or so there and back in 0.24 seconds, about four
    /// times a second. There is no key at 1, since the loop closes on the key at 0.
    /// </summary>
    public static AnimationClip Idle { get; } = new PoseClip("SawIdle", 0.24f)
    {
        loop = true, ownPace = true,
        Keys = { { 0, ready }, { 0.5f, ready with { Torso = new(12.6f, 8.4f), RightArm = new(-3, 18, 81, -10) } } },
    };

    public static AnimationClip Chop { get; } = Cut("SawChop",
        ready with { Move = new(0, -0.04f, 0), Torso = new(-10, 6), Head = new(6, -20), RightArm = new(110, 12, 70, -20),
            LeftArm = new(126, 6, 50, -20) },
        ready with { Move = new(0, -0.24f, 0.16f), Hips = new(12, 4), Torso = new(32, 0), Head = new(-20, -6),
            RightArm = new(40, 4, 40, -20),
            LeftArm = new(60, -6, 14, -20) });

    /// <summary>
    /// Hips and torso swing from 80 degrees on one side to 64 on the other; the head turns against
    /// them, from -70 to 50, and so keeps facing the front.
    /// </summary>
    public static AnimationClip Across { get; } = Cut("SawAcross",
        ready with { Move = new(0.03f, -0.12f, 0), Hips = new(4, 44), Torso = new(10, 36), Head = new(-6, -70), RightArm = new(10, 44, 70),
            LeftArm = new(50, -30, 40, -30) },
        ready with { Move = new(-0.03f, -0.18f, 0.12f), Hips = new(8, -20), Torso = new(18, -44), Head = new(-10, 50),
            RightArm = new(56, -10, 40, -20),
            LeftArm = new(50, 30, 30, -10) });

    /// <summary>
    /// The hips travel 0.3 m forward, from -0.04 to 0.26, and carry the saw along with the arms.
    /// </summary>
    public static AnimationClip Thrust { get; } = Cut("SawThrust",
        ready with { Move = new(0, -0.14f, -0.04f), Hips = new(2, 30), Torso = new(6, 16), RightArm = new(-40, 18, 100, -10),
            LeftArm = new(20, 4, 70, -26) },
        ready with { Move = new(0, -0.22f, 0.26f), Hips = new(12, 6), Torso = new(22, -4), Head = new(-20, -4),
            RightArm = new(44, 8, 40, -14),
            LeftArm = new(74, 0, 10, -20) });

    /// <summary>Down into somebody who lies, and held there.</summary>
    public static AnimationClip Down { get; } = Cut("SawDown",
        ready with { Torso = new(-6, 6), RightArm = new(80, 12, 90, -20), LeftArm = new(100, 6, 60, -20) },
        ready with { Move = new(0, -0.4f, 0.08f), Hips = new(26, 8), Torso = new(44, 4), Head = new(-16, -8), LeftLeg = new(78, 14, 84),
            RightLeg = new(30, 14, 92, -30, 14), RightArm = new(36, 8, 30, -20), LeftArm = new(52, 0, 16, -20) });

    /// <summary>
    /// Drawn at 0.23 seconds and through at 0.4, so the stroke itself takes 0.17. Until 0.7 the
    /// trunk presses 5 degrees deeper, for Chop from 32 to 37, which keeps the saw in the cut
    /// before it returns.
    /// </summary>
    static PoseClip Cut(string name, Pose drawn, Pose cut) => new(name, 0.95f)
    {
        Keys =
        {
            { 0, ready },
            { 0.24f, drawn },
            { 0.42f, cut, Ease.Strike },
            { 0.7f, cut with { Torso = cut.Torso with { Forward = cut.Torso.Forward + 5 } } },
            { 1, ready },
        },
    };
}
