namespace Content.Clips.Fighting;

/// <summary>
/// What a strike does to whom it meets, by height, strength and the side from which it comes. The blow throws the body at
/// once, arms and head fly after it, then it catches itself.
/// </summary>
static class Reactions
{
    static readonly Pose ready = new()
    {
        Move = new(0, -0.03f, 0), Torso = new(6), Head = new(-4), LeftLeg = new(14, 6, 16, 0, 10),
        RightLeg = new(4, 6, 16, 0, 12), Arms = new(20, 14, 50, -8),
    };

    static readonly Thrown back = new(new(0, 0, -1), new(-1)), ahead = new(new(0, 0, 1), new(1)),
        right = new(new(1, 0, 0), new(0.1f, 0.5f, 1)), left = new(new(-1, 0, 0), new(0.1f, -0.5f, -1));

    /// <summary>By the names that the rules ask for.</summary>
    public static AnimationClip[] All { get; } =
    [
        Head("HitHighFrontWeak", back), Head("HitHighBackWeak", ahead), Head("HitHighLeftWeak", right), Head("HitHighRightWeak", left),
        Belly("HitMidFrontWeak", back, 0.15f), Belly("HitMidBackWeak", ahead, 0.15f), Belly("HitMidLeftWeak", right, 0.15f),
        Belly("HitMidRightWeak", left, 0.15f),
        Belly("HitMidFrontMedium", back, 1), Belly("HitMidBackMedium", ahead, 1), Belly("HitMidLeftMedium", right, 1),
        Belly("HitMidRightMedium", left, 1),
        Stagger("HitHighFrontStagger", back, 1), Stagger("HitHighBackStagger", ahead, 1),
        Stagger("HitMidFrontStagger", back, 0), Stagger("HitMidBackStagger", ahead, 0), Stagger("HitMidLeftStagger", right, 0),
        Stagger("HitMidRightStagger", left, 0),
    ];

    /// <summary>The head snaps away; the chest follows.</summary>
    static PoseClip Head(string name, Thrown to) => new(name, 0.6f)
    {
        carriedByHips = true,
        Steps = { { HumanBone.LeftFoot, 0, 0.3f }, { HumanBone.RightFoot, 0, 0.14f }, { HumanBone.RightFoot, 0.34f, 1 },
            { HumanBone.LeftFoot, 0.56f, 1 } },
        Keys =
        {
            { 0, ready },
            { 0.12f, ready with { Move = to.Way(0.05f, 0.05f), Hips = to.Bent(7), Torso = to.Bent(16), Head = to.Bent(38),
                Arms = new(28, 24, 60) } },
            { 0.34f, ready with { Move = to.Way(0.1f, 0.09f), Hips = to.Bent(7), Torso = to.Bent(13), Head = to.Bent(12),
                LeftArm = new(46, 44, 46), RightArm = new(38, 50, 40) } },
            { 0.65f, ready with { Move = to.Way(0.14f, 0.08f), Torso = new(18), Head = new(-8), Arms = new(34, 20, 56) } },
            { 1, ready with { Move = to.Way(0.14f, 0.03f) } },
        },
    };

    /// <summary>The body folds around the blow; a hard one takes the breath away for a while.</summary>
    static PoseClip Belly(string name, Thrown to, float strength)
    {
        var folded = ready with
        {
            Move = to.Way(0.1f + 0.06f * strength, 0.1f + 0.12f * strength), Hips = to.Bent(-6) with { Forward = 8 + 10 * strength },
            Torso = to.Bent(-10) with { Forward = to.Direction.Z > 0 ? -18 : 16 + 40 * strength },
            Head = new(to.Direction.Z > 0 ? -30 : 6), LeftArm = new(40, 6, 92, -46), RightArm = new(34, 4, 104, -50),
        };
        return new(name, 0.6f + 0.5f * strength)
        {
            carriedByHips = true,
        Steps = { { HumanBone.LeftFoot, 0, 0.3f }, { HumanBone.RightFoot, 0, 0.14f }, { HumanBone.RightFoot, 0.34f, 1 },
            { HumanBone.LeftFoot, 0.56f, 1 } },
            Keys =
            {
                { 0, ready },
                { 0.14f, folded with { Head = new(-20), Arms = new(44, 30, 30) } },
                { 0.34f, folded },
                { 0.7f, folded with { Torso = folded.Torso with { Forward = 20 + 16 * strength }, Move = to.Way(0.16f, 0.08f) } },
                { 1, ready with { Move = to.Way(0.16f, 0.03f) } },
            },
        };
    }

    /// <summary>Three hasty steps, with the arms looking for a hold. The push of the blow carries the body.</summary>
    /// <param name="high">1 for a blow to the head, 0 for one to the body.</param>
    static PoseClip Stagger(string name, Thrown to, float high) => new(name, 1.2f)
    {
        velocity = to.Direction, inPlace = true,
        Keys =
        {
            { 0, ready },
            { 0.08f, ready with { Move = to.Way(0.1f, 0.06f), Hips = to.Bent(12), Torso = to.Bent(6 + 14 * high),
                Head = to.Bent(14 + 28 * high), Arms = new(46, 34, 40) } },
            { 0.3f, ready with { Move = to.Way(0.16f, 0.12f), Hips = to.Bent(16), Torso = to.Bent(8),
                Head = new(8), LeftArm = new(110, 40, 50), RightArm = new(-35, 30, 30) } },
            { 0.55f, ready with { Move = to.Way(0.1f, 0.16f), Hips = to.Bent(8), Torso = new(18), Head = new(2),
                LeftArm = new(-35, 30, 30), RightArm = new(110, 40, 50) } },
            { 0.8f, ready with { Move = to.Way(0, 0.18f), Torso = new(32), Head = new(-14), Arms = new(30, 26, 40) } },
            { 1, ready },
        },
        Steps =
        {
            { HumanBone.LeftFoot, 0, 0.2f }, { HumanBone.RightFoot, 0, 0.04f }, { HumanBone.RightFoot, 0.2f, 0.42f },
            { HumanBone.LeftFoot, 0.4f, 0.62f }, { HumanBone.RightFoot, 0.6f, 0.8f }, { HumanBone.LeftFoot, 0.8f, 1 },
        },
    };

    /// <param name="Direction">Where the blow drives the body.</param>
    /// <param name="Bend">The same as a bend of the trunk.</param>
    readonly record struct Thrown(Vector3 Direction, TrunkPose Bend)
    {
        public Vector3 Way(float metres, float sink) => Direction * metres - Vector3.UnitY * sink;

        public TrunkPose Bent(float degrees) => new(Bend.Forward * degrees, Bend.Turn * degrees, Bend.Lean * degrees);
    }
}
