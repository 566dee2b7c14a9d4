namespace Content.Clips;

/// <summary>
/// What a heavy body does between standing and running. It plays once, over a run that begins or ends below it; that carries the person
/// on, and the hips tell here how far.
/// </summary>
static class Footwork
{
    /// <summary>A heel in the way of all that speed; the arms swing on, and the other foot steps in.</summary>
    public static AnimationClip StopOnLeft { get; } = Stop("StopOnLeft", leftFirst: true);

    public static AnimationClip StopOnRight { get; } = Stop("StopOnRight", leftFirst: false);

    static readonly Pose pushedOff = new()
    {
        Move = new(0, -0.07f, 0), Hips = new(12, 6), Torso = new(16, -14), Head = new(-18, 8),
        LeftLeg = new(-30, 2, 6, -44, 4), RightLeg = new(50, 3, 84, -6, 4),
        LeftArm = new(55, 14, 90, -14), RightArm = new(-46, 16, 62, 5),
    };

    /// <summary>The left foot pushes, as where a run sets in; the right one makes the first step.</summary>
    public static AnimationClip SetOff { get; } = new PoseClip("SetOff", 0.3f)
    {
        carriedByHips = true, Steps = { { HumanBone.LeftFoot, 0, 0.4f }, { HumanBone.RightFoot, 0.8f, 1 } },
        Keys =
        {
            { 0, pushedOff }, { 0.4f, pushedOff with { Move = new(0, -0.05f, 0.16f), RightLeg = new(58, 3, 70, 0, 4) } },
            { 1, striding with { Move = new(0, -0.03f, 0.8f) } },
        },
    };

    static Pose striding => new()
    {
        Hips = new(9, -8), Torso = new(11, 16), Head = new(-13, -9), LeftLeg = new(-10, 3, 80, -30, 3), RightLeg = new(30, 3, 22, 4, 3),
        LeftArm = new(-40, 18, 80, 5), RightArm = new(36, 16, 94, -18),
    };

    public static AnimationClip TurnBackRight { get; } = TurnBack("TurnBackRight", toRight: true);

    public static AnimationClip TurnBackLeft { get; } = TurnBack("TurnBackLeft", toRight: false);

    static PoseClip Stop(string name, bool leftFirst)
    {
        var (first, second) = leftFirst ? (HumanBone.LeftFoot, HumanBone.RightFoot) : (HumanBone.RightFoot, HumanBone.LeftFoot);
        return new(name, 0.35f)
        {
            carriedByHips = true, Steps = { { first, 0, 1 }, { second, 0.8f, 1 } },
            Keys =
            {
                { 0, Side(new()
                {
                    Move = new(0, -0.06f, 0), Hips = new(-8, 8), Torso = new(-12, -10), Head = new(10, 4), LeftLeg = new(38, 5, 18, 16, 8),
                    RightLeg = new(-14, 5, 60, -36, 8), LeftArm = new(-26, 20, 50), RightArm = new(30, 18, 60),
                }) },
                { 0.4f, Side(new()
                {
                    Move = new(0, -0.14f, 0.2f), Hips = new(2, 3), Torso = new(12, -4), Head = new(-8), LeftLeg = new(40, 5, 56, 0, 10),
                    RightLeg = new(10, 5, 70, -20, 10), Arms = new(35, 30, 40),
                }) },
                { 1, Stance.Relaxed with { Move = new(0, -0.01f, 0.28f) } },
            },
        };
        Pose Side(Pose left) => leftFirst ? left : left.Mirrored();
    }

    /// <summary>The outer foot stands, the eyes are round first, then the chest. The rules turn the body itself.</summary>
    static PoseClip TurnBack(string name, bool toRight)
    {
        var (outer, inner) = toRight ? (HumanBone.LeftFoot, HumanBone.RightFoot) : (HumanBone.RightFoot, HumanBone.LeftFoot);
        return new(name, 0.4f)
        {
            carriedByHips = true, Steps = { { outer, 0, 0.6f }, { inner, 0.9f, 1 } },
            Keys =
            {
                { 0, Side(new()
                {
                    Move = new(0, -0.12f, 0), Hips = new(-6, 0, 14), Torso = new(8, 16, 4), Head = new(0, 30, -8),
                    LeftLeg = new(24, 18, 34), RightLeg = new(20, 0, 80, -10, 20), LeftArm = new(50, 34, 50), RightArm = new(-20, 40, 50),
                }) },
                { 0.3f, Side(new()
                {
                    Move = new(0, -0.14f, 0.12f), Hips = new(8, 0, 14), Torso = new(14, 30, 2), Head = new(-8, 20, -10),
                    LeftLeg = new(14, 18, 50, -20), RightLeg = new(50, 0, 90, 0, 20), LeftArm = new(60, 26, 70),
                    RightArm = new(-40, 30, 60),
                }) },
                { 0.55f, Side(pushedOff with { Move = new(0, -0.07f, 0.36f) }) }, { 1, Side(striding with { Move = new(0, -0.03f, 1) }) },
            },
        };
        Pose Side(Pose right) => toRight ? right : right.Mirrored();
    }
}
