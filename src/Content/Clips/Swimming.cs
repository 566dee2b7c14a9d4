namespace Content.Clips;

/// <summary>
/// In the water. The person stays upright with the eyes at the surface; the clips lay the body down and lift it there.
/// </summary>
static class Swimming
{
    static readonly Vector3 atSurface = new(0, 0.5f, 0);

    static readonly Pose treading = new()
    {
        Hips = new(8), Torso = new(2), Head = new(-8), LeftLeg = new(40, 14, 56, -10), RightLeg = new(10, 14, 60, -30),
        LeftArm = new(52, 46, 40, 0, 60), RightArm = new(38, 60, 30, 0, 60),
    };

    public static AnimationClip Tread { get; } = new PoseClip("SwimIdle", 1.6f)
    {
        loop = true, mirrored = true, feetFree = true, Keys = { { 0, treading }, { 0.25f, treading with { Move = new(0, 0.03f, 0),
            LeftLeg = new(24, 16, 40, -30), RightLeg = new(26, 16, 70, -10), LeftArm = new(40, 62, 26, 0, 60) } } },
    };

    /// <summary>The left arm reaches ahead, the right one pushes back.</summary>
    static readonly Pose reach = new()
    {
        Move = atSurface, Hips = new(82, 0, -4), Torso = new(-6, 30, -4), Head = new(-24, -8),
        LeftLeg = new(8, 3, 14, -50), RightLeg = new(-10, 3, 10, -56),
        LeftArm = new(172, 8, 6, 0, 0, 0, 12), RightArm = new(18, 10, 24),
    };

    static readonly Pose pull = new()
    {
        Move = atSurface, Hips = new(82, 0, 3), Torso = new(-6, -14, 3), Head = new(-26, 6),
        LeftLeg = new(-8, 3, 10, -56), RightLeg = new(8, 3, 16, -50),
        LeftArm = new(112, 6, 50, -6), RightArm = new(-78, 40, 70, 30),
    };

    /// <summary>The right elbow comes high out of the water, the left hand pushes below the belly.</summary>
    static readonly Pose recover = pull with
    {
        Hips = new(82, 0, 5), Torso = new(-6, -26, 4), LeftArm = new(60, 6, 40), RightArm = new(-130, 40, 70, 20),
    };

    /// <summary>Where the other arm reaches ahead. Angles run as plain numbers: this one came over the water, not under it.</summary>
    static readonly Pose reached = reach.Mirrored() with { RightArm = reach.LeftArm with { Forward = reach.LeftArm.Forward - 360 } };

    /// <summary>Its keys end just before the mirrored half begins.</summary>
    public static AnimationClip Crawl { get; } = new PoseClip("SwimCrawl", 1.1f)
    {
        loop = true, mirrored = true, feetFree = true,
        Keys = { { 0, reach }, { 0.25f, pull }, { 0.38f, recover }, { 0.499f, reached } },
        Events = { { 0.02f, "LeftHandSplash" }, { 0.3f, "LeftFootSplash" }, { 0.52f, "RightHandSplash" }, { 0.8f, "RightFootSplash" } },
    };

    /// <summary>Faster arms, higher in the water.</summary>
    public static AnimationClip Race { get; } = new PoseClip("SwimRace", 0.72f)
    {
        loop = true, mirrored = true, feetFree = true,
        Keys = { { 0, Higher(reach) }, { 0.25f, Higher(pull) }, { 0.38f, Higher(recover) }, { 0.499f, Higher(reached) } },
        Events = { { 0.02f, "LeftHandSplash" }, { 0.3f, "LeftFootSplash" }, { 0.52f, "RightHandSplash" }, { 0.8f, "RightFootSplash" } },
    };

    static Pose Higher(Pose pose) => pose with
    {
        Move = atSurface + new Vector3(0, 0.05f, 0), Hips = pose.Hips with { Forward = 78 },
    };

    public static AnimationClip Backwards { get; } = new PoseClip("SwimBack", 1.4f)
    {
        loop = true, mirrored = true, feetFree = true,
        Keys = { { 0, treading with { Move = new(0, 0.12f, 0), Hips = new(-38), Head = new(30), LeftLeg = new(34, 6, 30, -40),
            RightLeg = new(10, 6, 30, -50), Arms = new(30, 64, 20) } },
            { 0.25f, treading with { Move = new(0, 0.12f, 0), Hips = new(-38), Head = new(30), Legs = new(22, 6, 30, -45),
                Arms = new(60, 40, 50) } } },
    };

    static readonly Pose stretched = new()
    {
        Hips = new(80), Torso = new(-8), Head = new(-38), Legs = new(-4, 4, 4, -60), Arms = new(174, 8, 4),
    };

    static readonly Pose swept = stretched with { Legs = new(16, 16, 44, -30, 20), Arms = new(30, 60, 20) };

    /// <summary>Wide strokes under water, then a long slide.</summary>
    public static AnimationClip Dive { get; } = new PoseClip("Dive", 1.5f)
    {
        loop = true, feetFree = true,
        Keys =
        {
            { 0, stretched }, { 0.28f, stretched with { Arms = new(150, 50, 10) } }, { 0.5f, swept with { Arms = new(14, 30, 30) } },
            { 0.66f, swept with { Legs = new(54, 26, 100, 0, 30), Arms = new(70, 12, 110) } },
            { 0.8f, stretched with { Legs = new(6, 24, 20, -40, 20), Arms = new(150, 10, 40) } },
        },
    };

    public static AnimationClip HangBelow { get; } = Flying.Floating("DiveIdle", 2.6f, treading with
    {
        Hips = new(28), Head = new(-20), LeftLeg = new(14, 8, 40, -50), RightLeg = new(-6, 8, 30, -56), Arms = new(40, 54, 24),
    }, 0.06f);

    static readonly Pose upright = stretched with { Hips = new(8), Torso = new(-4), Head = new(-24) };

    /// <summary>Pushes the water down on both sides.</summary>
    static AnimationClip Rise { get; } = new PoseClip("DiveUp", 1.4f)
    {
        loop = true, feetFree = true,
        Keys =
        {
            { 0, upright }, { 0.4f, upright with { Legs = new(10, 10, 24, -40, 10), Arms = new(24, 50, 20) } },
            { 0.62f, upright with { Legs = new(50, 24, 96, 0, 26), Arms = new(70, 12, 110) } },
            { 0.8f, upright with { Legs = new(6, 20, 20, -40, 16), Arms = new(150, 10, 40) } },
        },
    };

    /// <summary>Feet first, and looks where to.</summary>
    static AnimationClip Sink { get; } = Flying.Floating("DiveDown", 1.8f, upright with
    {
        Torso = new(8), Head = new(22), Legs = new(4, 5, 10, -56), Arms = new(150, 34, 30),
    }, 0.04f);

    public static Motion Everywhere { get; } = new Blend("Underwater")
    {
        { 0, new Blend("SwimZ") { { -1, Backwards }, { 0, Sideways(Tread, Crawl) }, { 0.8f, Crawl },
            { 1, new Blend("Forward") { { 1, Crawl }, { 2, Race } } } } },
        { 1, new Blend("SwimZ") { { -1, HangBelow }, { 0, Sideways(UpAndDown, Dive) }, { 1, Dive } } },
    };

    /// <summary>Whoever does neither is in the middle of the upper half.</summary>
    static Blend UpAndDown => new("SwimY") { { -1, Sink }, { 0.5f, HangBelow }, { 1, Rise } };

    static Blend Sideways(Motion still, Motion moving) => new("SwimX") { { -1, moving }, { 0, still }, { 1, moving } };
}
