namespace Content.Clips;

/// <summary>In the air and back. What lifts the body is physics; the clips only hold it.</summary>
static class Jumping
{
    /// <summary>How high the middle of the capsule is drawn up with the legs; 0.9 m is where it always is.</summary>
    static Curve Tucked(float height) => new() { { 0, 0.9f }, { 0.3f, height }, { 0.7f, height }, { 1, 0.9f } };

    static readonly Pose takeOff = new()
    {
        Hips = new(4, -6), Torso = new(-4, 10), Head = new(-8, -4),
        LeftLeg = new(-18, 3, 12, -45), RightLeg = new(62, 4, 78, -20),
        LeftArm = new(110, 14, 40), RightArm = new(-28, 18, 50),
    };

    static readonly Pose rising = takeOff with
    {
        Torso = new(2, 6), LeftLeg = new(-24, 3, 40, -40), RightLeg = new(54, 4, 84, -24), LeftArm = new(90, 24, 46),
        RightArm = new(-20, 28, 55),
    };

    static readonly Pose falling = new()
    {
        Hips = new(8), Torso = new(12), Head = new(6),
        LeftLeg = new(34, 7, 52, -20, 6), RightLeg = new(12, 7, 40, -28, 6),
        LeftArm = new(35, 62, 34), RightArm = new(22, 66, 30),
    };

    static readonly Pose touchDown = new()
    {
        Move = new(0, -0.06f, 0), Hips = new(4), Torso = new(10), Head = new(-2),
        LeftLeg = new(17, 5, 22, -8, 10), RightLeg = new(13, 5, 22, -8, 10), Arms = new(12, 48, 30),
    };

    static readonly Pose absorbed = touchDown with
    {
        Move = new(0, -0.34f, -0.04f), Hips = new(16), Torso = new(34), Head = new(-26), Legs = new(60, 5, 88, 0, 10),
        LeftArm = new(20, 26, 40),
        RightArm = new(10, 30, 36),
    };

    /// <summary>Out of a run, with the leg that swings ahead.</summary>
    static Blend Rise { get; } = new("JumpLeg")
    {
        { -0.1f, OffOneFoot("RiseOffRight", takeOff.Mirrored(), rising.Mirrored()) }, { 0, OffOneFoot("Rise", takeOff, rising) },
    };

    /// <summary>From both feet: the arms pull him up, then the knees follow.</summary>
    static AnimationClip LeapUp { get; } = new PoseClip("LeapUp", 1.2f)
    {
        loop = true, feetFree = true, Curves = { ["JumpHeight"] = Tucked(1.15f) },
        Keys =
        {
            { 0, new() { Hips = new(-2), Torso = new(-8), Head = new(-14), LeftLeg = new(-6, 4, 4, -55), RightLeg = new(-8, 4, 6, -55),
                Arms = new(150, 14, 20) } },
            { 0.5f, new() { Hips = new(8), Torso = new(16), Head = new(-10), LeftLeg = new(55, 9, 75, -20, 6),
                RightLeg = new(46, 9, 78, -24, 6), Arms = new(52, 52, 34) } },
        },
    };

    /// <summary>On the way back to the ground, which he expects.</summary>
    static AnimationClip Descend { get; } = new PoseClip("Descend", 0.9f)
    {
        loop = true, feetFree = true, Curves = { ["JumpHeight"] = new() { { 0, 0.9f } } },
        Keys =
        {
            { 0, falling },
            { 0.3f, falling with { LeftLeg = new(22, 7, 44, -22, 6), RightLeg = new(26, 7, 48, -24, 6),
                LeftArm = new(25, 74, 26), RightArm = new(34, 60, 34) } },
            { 0.65f, falling with { LeftLeg = new(12, 7, 40, -26, 6), RightLeg = new(34, 7, 54, -20, 6),
                LeftArm = new(40, 58, 36), RightArm = new(20, 74, 24) } },
        },
    };

    /// <summary>Too far down: the arms row for a hold, the legs run on nothing.</summary>
    static AnimationClip Fall { get; } = Flailing();

    /// <summary>By the speed up or down, and by whether he ran.</summary>
    public static Motion InTheAir { get; } = new Blend("Jump")
    {
        { -10, Fall }, { -7, Descend }, { -3, Descend }, { 4, new Blend("Forward") { { 0.1f, LeapUp }, { 0.6f, Rise } } },
    };

    public static AnimationClip Land { get; } = new PoseClip("Land", 0.6f)
    {
        Keys = { { 0, touchDown }, { 0.28f, absorbed }, { 0.42f, absorbed with { Move = new(0, -0.33f, -0.04f) } },
            { 1, Stance.Relaxed } },
    };

    static PoseClip OffOneFoot(string name, Pose first, Pose last) => new(name, 1.2f)
    {
        loop = true, feetFree = true, Keys = { { 0, first }, { 0.5f, last } }, Curves = { ["JumpHeight"] = Tucked(1.15f) },
    };

    static PoseClip Flailing()
    {
        const int Keys = 8;
        var clip = new PoseClip("Fall", 0.7f) { loop = true, feetFree = true, Curves = { ["JumpHeight"] = new() { { 0, 0.9f } } } };
        for (var i = 0; i <= Keys; i++)
        {
            var round = (float)i / Keys;
            var pedal = MathF.Cos(round * 2 * MathF.PI);
            // A whole turn ends where it began, so the last key stands just before the first one comes again.
            clip.Keys.Add(MathF.Min(round, 0.999f), falling with
            {
                Torso = new(8, 8 * pedal), LeftArm = Rowing(round), RightArm = Rowing(round + 0.5f), LeftLeg = Pedalling(pedal),
                RightLeg = Pedalling(-pedal),
            }, Ease.Even);
        }
        return clip;

        static ArmPose Rowing(float round) => new(120 - 360 * round, 55, 35);

        static LegPose Pedalling(float pedal) => new(25 + 25 * pedal, 8, 50 + 20 * pedal, -24, 6);
    }

    static PoseClip Landing(string name, float seconds, Pose lowest) => new(name, seconds)
    {
        Keys = { { 0, touchDown }, { 0.26f, lowest }, { 0.42f, lowest with { Move = lowest.Move + new Vector3(0, 0.012f, 0) } },
            { 1, Stance.Relaxed } },
        Steps = { { HumanBone.LeftFoot, 0, 1 }, { HumanBone.RightFoot, 0, 0.8f }, { HumanBone.RightFoot, 0.94f, 1 } },
    };

    /// <summary>From a kerb or a car: the knees hardly notice.</summary>
    static AnimationClip LandSoftly { get; } = Landing("LandSoftly", 0.4f, touchDown with
    {
        Move = new(0, -0.14f, -0.02f), Hips = new(8), Torso = new(16), Head = new(-12), Legs = new(32, 5, 46, 0, 10),
        Arms = new(14, 26, 34),
    });

    /// <summary>From a roof: down on one knee, a fist on the ground, and a look ahead.</summary>
    static AnimationClip LandHard { get; } = Landing("LandHard", 1.05f, new()
    {
        Move = new(0, -0.5f, -0.02f), Hips = new(34, -8), Torso = new(62, 14, 10), Head = new(-66, -6),
        LeftLeg = new(104, 14, 122, 0, 12), RightLeg = new(34, 8, 118, -46, 8), LeftArm = new(-34, 56, 16), RightArm = new(100, 10, 10),
    });

    /// <summary>As deep as he fell; "Jump" still tells how fast he came down.</summary>
    public static Motion LandAsDeepAsFallen { get; } = new Blend("Jump") { { -15, LandHard }, { -8, Land }, { -3, LandSoftly } };

    /// <summary>The body turns about its middle, in front of the belly, not about its hips.</summary>
    static Pose Turned(float degrees, Pose pose)
    {
        var middle = new Vector3(0, 0.2f, 0.1f);
        return pose with { Move = middle - Vector3.Transform(middle, Maths.Euler(degrees, 0)), Hips = new(degrees) };
    }

    static readonly Pose tucked = new()
    {
        Torso = new(56), Head = new(26), Legs = new(122, 6, 138, -25), Arms = new(78, 12, 66, -14),
    };

    /// <summary>One turn over the head. The body opens before it comes down.</summary>
    public static AnimationClip FrontFlip { get; } = new PoseClip("FrontFlip", 1.0f)
    {
        feetFree = true, Curves = { ["JumpHeight"] = Tucked(1.2f) },
        Keys =
        {
            { 0, takeOff with { Arms = new(160, 10, 16), Torso = new(-12) } },
            { 0.16f, Turned(42, new() { Torso = new(34), Head = new(14), Legs = new(70, 5, 104, -30),
                Arms = new(120, 12, 50) }) },
            { 0.3f, Turned(120, tucked) }, { 0.42f, Turned(185, tucked) }, { 0.54f, Turned(250, tucked) },
            { 0.64f, Turned(298, tucked with { Torso = new(40) }) },
            { 0.8f, Turned(346, falling with { Torso = new(16), Legs = new(44, 6, 56, -20), Arms = new(20, 60, 34) }) },
            { 1, falling with { Hips = new(368) } },
        },
    };
}
