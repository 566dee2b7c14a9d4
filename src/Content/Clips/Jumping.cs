namespace Content.Clips;

/// <summary>In the air and back. What lifts the body is physics; the clips only hold it.</summary>
static class Jumping
{
    /// <summary>How high the middle of the capsule is drawn up with the legs.</summary>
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

    public static AnimationClip Rise { get; } = new PoseClip("Rise", 1.2f)
    {
        loop = true, feetFree = true, Keys = { { 0, takeOff }, { 0.5f, rising } }, Curves = { ["JumpHeight"] = Tucked(1.15f) },
    };

    public static AnimationClip Fall { get; } = new PoseClip("Fall", 0.9f)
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

    public static AnimationClip Land { get; } = new PoseClip("Land", 0.6f)
    {
        Keys = { { 0, touchDown }, { 0.28f, absorbed }, { 0.42f, absorbed with { Move = new(0, -0.33f, -0.04f) } },
            { 1, Stance.Relaxed } },
    };

    static PoseClip Landing(string name, float seconds, Pose lowest) => new(name, seconds)
    {
        Keys = { { 0, touchDown }, { 0.26f, lowest }, { 0.42f, lowest with { Move = lowest.Move + new Vector3(0, 0.012f, 0) } },
            { 1, Stance.Relaxed } },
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
        Move = new(0, -0.55f, -0.02f), Hips = new(24, -8), Torso = new(40, 14), Head = new(-46, -6),
        LeftLeg = new(104, 14, 122, 0, 12), RightLeg = new(34, 8, 118, -46, 8), LeftArm = new(-34, 56, 16), RightArm = new(70, 10, 10),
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
