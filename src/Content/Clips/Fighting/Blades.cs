/*
 * Builds the clips for fighting with two blades on top of the bare-handed guard. Stab and Slash
 * each make a knife clip and a katana clip from the same keys, so the katanas differ in name and
 * length only. Those four step forward and end ahead of where they began; Spin and Down stay on
 * the spot. Using Blows.guard sets up Blows first, which works because Blows needs nothing from
 * here.
 */
namespace Content.Clips.Fighting;

/// <summary>A blade in each hand: knives, and katanas, which swing wider.</summary>
static class Blades
{
    /// <summary>
    /// Takes height, torso and legs from Blows.guard, so a change there shifts the stance here as
    /// well. Hips and head turn less, 14 against -14, which squares the body for two blades.
    /// </summary>
    static readonly Pose ready = Blows.guard with
    {
        Hips = new(4, 14), Head = new(-8, -14), LeftArm = new(48, 22, 70, -10, 20), RightArm = new(20, 28, 96, 0, 20),
    };

    public static AnimationClip Idle { get; } = new PoseClip("BladesIdle", 1.8f)
    {
        loop = true, ownPace = true,
        Keys =
        {
            { 0, ready }, { 0.5f, ready with { Move = new(0.01f, -0.11f, 0), Torso = new(12, 3), RightArm = new(16, 32, 92, 0, 20) } }
        },
    };

    /// <summary>
    /// The hit comes at 0.44 of the length, here after 0.22 s.
    /// </summary>
    public static AnimationClip KnifeStab { get; } = Stab("KnivesStab", 0.5f);

    /// <summary>
    /// Two cuts, landing at 0.38 and 0.58, each with an OnSwing before it; OnStrike is sent once,
    /// with the first.
    /// </summary>
    public static AnimationClip KnifeSlash { get; } = Slash("KnivesSlash", 0.55f);

    /// <summary>
    /// The longer clip puts the hit at 0.33 s, half as late again as with knives.
    /// </summary>
    public static AnimationClip KatanaStab { get; } = Stab("DoubleKatanaThrust", 0.75f);

    public static AnimationClip KatanaSlash { get; } = Slash("DoubleKatanaCut", 0.8f);

    /// <summary>Around once, with both blades out.</summary>
    public static AnimationClip Spin { get; } = new PoseClip("DoubleKatanaSpin", 1)
    {
        Keys =
        {
            { 0, ready },
            { 0.18f, ready with { Move = new(0, -0.2f, 0.02f), Hips = new(8, 60), Torso = new(14, 26), Head = new(-8, -60),
                LeftArm = new(60, 10, 90, -30), RightArm = new(10, 70, 40) } },
            { 0.4f, spinning with { Hips = new(8, -100) }, Ease.Strike },
            { 0.6f, spinning with { Hips = new(8, -270) }, Ease.Even },
            { 0.78f, ready with { Move = new(0, -0.16f, 0.02f), Hips = new(6, -346), Torso = new(14, -10), RightArm = new(50, -10, 60),
                LeftArm = new(40, 60, 30) } },
            { 1, ready with { Hips = new(4, -346) } },
        },
        Steps = { { HumanBone.LeftFoot, 0, 0.3f }, { HumanBone.RightFoot, 0, 0.2f }, { HumanBone.RightFoot, 0.36f, 0.5f },
            { HumanBone.LeftFoot, 0.5f, 0.62f }, { HumanBone.RightFoot, 0.7f, 1 }, { HumanBone.LeftFoot, 0.78f, 1 } },
        Events = { { 0.24f, "OnSwing" }, { 0.4f, "OnStrike", 1 }, { 0.5f, "OnSwing" } },
    };

    /// <summary>
    /// The low, wide pose of Spin, which lays its own hip turn over it at each key. The turn runs
    /// on from 60 through -100 and -270 to -346, which is ready's 14 less a full 360: the end looks
    /// like the start, but the body has gone round. With 14 in the last key it would unwind
    /// instead. Ease.Even keeps the speed level in the middle.
    /// </summary>
    static Pose spinning => ready with
    {
        Move = new(0, -0.24f, 0.02f), Torso = new(16), Head = new(-12, -10), LeftArm = new(70, 74, 6), RightArm = new(70, 80, 6),
        Legs = new(26, 18, 44, 0, 10),
    };

    /// <summary>Both into somebody who lies.</summary>
    public static AnimationClip Down { get; } = new PoseClip("BladesDown", 0.9f)
    {
        Keys =
        {
            { 0, ready },
            { 0.3f, ready with { Move = new(0, -0.02f, 0), Torso = new(-8), Head = new(14), Arms = new(158, 12, 60, -10) } },
            { 0.46f, stooped, Ease.Strike },
            { 0.66f, stooped },
            { 1, ready },
        },
        Events = { { 0.34f, "OnSwing" } },
    };

    /// <summary>
    /// Drops the hips to -0.42 to reach the ground. Down uses it at 0.46 and again at 0.66, which
    /// holds the blades in for 0.18 s before rising. That clip sends OnSwing but no OnStrike.
    /// </summary>
    static Pose stooped => ready with
    {
        Move = new(0, -0.42f, 0.06f), Hips = new(26), Torso = new(44), Head = new(-10), LeftLeg = new(80, 14, 84, 0, -4),
        RightLeg = new(34, 14, 96, -30, 14), Arms = new(66, 4, 16, -10),
    };

    /// <summary>
    /// The left foot is in the air from 0.14 to 0.42 and lands just before the hit at 0.44, so the
    /// thrust has a firm stance; the right foot follows from 0.56 to 0.84. carriedByHips goes with
    /// the end 0.2 ahead.
    /// </summary>
    static PoseClip Stab(string name, float length) => new(name, length)
    {
        carriedByHips = true,
        Keys =
        {
            { 0, ready },
            { 0.26f, ready with { Move = new(0.02f, -0.13f, -0.02f), Hips = new(4, 36), Torso = new(8, 20), Head = new(-8, -50),
                RightArm = new(-30, 16, 100) } },
            { 0.44f, thrust, Ease.Strike },
            { 0.56f, thrust with { Torso = new(18, -34) } },
            { 1, ready.Ahead(0.2f) },
        },
        Steps = { { HumanBone.LeftFoot, 0, 0.14f }, { HumanBone.LeftFoot, 0.42f, 1 }, { HumanBone.RightFoot, 0, 0.56f },
            { HumanBone.RightFoot, 0.84f, 1 } },
        Events = { { 0.3f, "OnSwing" }, { 0.44f, "OnStrike", 0 } },
    };

    /// <summary>
    /// Leans to 0.26 ahead, beyond the 0.2 where Stab ends, so the body settles back a little after
    /// the hit.
    /// </summary>
    static Pose thrust => ready with
    {
        Move = new(-0.02f, -0.2f, 0.26f), Hips = new(10, -12), Torso = new(18, -28), Head = new(-16, 34),
        LeftLeg = new(40, 12, 44, 0, 4), RightLeg = new(-20, 12, 30, -36, 12), RightArm = new(84, 10, 2, -10), LeftArm = new(10, 46, 50),
    };

    /// <summary>Down from the right with the one, back from the left with the other.</summary>
    static PoseClip Slash(string name, float length) => new(name, length)
    {
        carriedByHips = true,
        Keys =
        {
            { 0, ready },
            { 0.2f, ready with { Move = new(0.02f, -0.08f, 0), Hips = new(2, 40), Torso = new(-4, 26), Head = new(-2, -56),
                RightArm = new(140, 40, 60), LeftArm = new(50, -10, 80, -30) } },
            { 0.38f, ready with { Move = new(-0.02f, -0.2f, 0.18f), Hips = new(10, -16), Torso = new(24, -36), Head = new(-16, 44),
                RightArm = new(48, -34, 6, -10), LeftArm = new(70, 20, 100, -40) }, Ease.Strike },
            { 0.58f, ready with { Move = new(0.02f, -0.18f, 0.2f), Hips = new(8, 34), Torso = new(16, 34), Head = new(-10, -60),
                LeftArm = new(80, 64, 4, -10), RightArm = new(10, 30, 70) }, Ease.Strike },
            { 0.7f, ready with { Move = new(0.02f, -0.16f, 0.2f), Hips = new(6, 36), Torso = new(14, 38), Head = new(-10, -64),
                LeftArm = new(60, 84, 10), RightArm = new(10, 34, 70) } },
            { 1, ready.Ahead(0.18f) },
        },
        Steps = { { HumanBone.LeftFoot, 0, 0.14f }, { HumanBone.LeftFoot, 0.36f, 1 }, { HumanBone.RightFoot, 0, 0.46f },
            { HumanBone.RightFoot, 0.8f, 1 } },
        Events = { { 0.22f, "OnSwing" }, { 0.36f, "OnStrike", 0 }, { 0.44f, "OnSwing" } },
    };
}
