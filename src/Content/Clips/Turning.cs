/*
 * Makes both turns from one set of poses, written for the right; for the left, Quarter mirrors
 * each pose, exchanges the feet and turns by -90.
 */
namespace Content.Clips;

/// <summary>Turning on the spot, a quarter turn with two steps.</summary>
static class Turning
{
    /// <summary>
    /// May stand above the poses because those are computed when read; as fields further down they
    /// would not be set yet.
    /// </summary>
    public static AnimationClip Right { get; } = Quarter("TurnRight", 1);
    public static AnimationClip Left { get; } = Quarter("TurnLeft", -1);

    /// <param name="side">1 to the right, -1 to the left. The foot on that side goes first.</param>
    static PoseClip Quarter(string name, int side)
    {
        var (first, second) = side > 0 ? (HumanBone.RightFoot, HumanBone.LeftFoot) : (HumanBone.LeftFoot, HumanBone.RightFoot);
        // Steps say when a foot is on the ground: the first one is in the air around 0.25, the
        // second around 0.75, and between 0.45 and 0.48 both stand.
        return new(name, 0.6667f)
        {
            loop = true, turn = 90 * side,
            Keys = { { 0, Side(gathered) }, { 0.25f, Side(opened) }, { 0.5f, Side(shifted) }, { 0.75f, Side(closing) } },
            Steps = { { second, 0, 0.48f }, { first, 0.45f, 1.02f } },
        };
        Pose Side(Pose right) => side > 0 ? right : right.Mirrored();
    }

    static Pose gathered => Stance.Relaxed with { Torso = new(3, 8), Head = new(0, 14) };

    static Pose opened => Stance.Relaxed with
    {
        Move = new(-0.03f, -0.02f, 0), Torso = new(4, 16), Head = new(2, 18), RightLeg = new(20, 8, 46, 24, 40),
        RightArm = new(10, 16, 26),
    };

    static Pose shifted => Stance.Relaxed with { Move = new(0.01f, -0.02f, 0), Torso = new(4, 8), Head = new(2, 16),
        RightLeg = new(2, 4, 4, 0, 24) };

    static Pose closing => Stance.Relaxed with
    {
        Move = new(0.03f, -0.02f, 0), Torso = new(4, 2), Head = new(2, 12), LeftLeg = new(18, 4, 44, 24, -10),
        LeftArm = new(10, 16, 26),
    };
}
