namespace Content.Clips;

/// <summary>On a chair or a bench.</summary>
static class Resting
{
    /// <summary>The height of a bench or a chair, in metres.</summary>
    public const float Seat = 0.46f;

    /// <summary>Metres from the joints of the hips to the ground for somebody who stands, and to the seat.</summary>
    const float HipsStanding = 0.96f, HipsAbove = 0.1f;

    static readonly Pose seated = Seated;

    public static Pose Seated => new()
    {
        Move = new(0, HipsOn(Seat), -0.36f), Hips = new(-6), Torso = new(12), Head = new(-6),
        Legs = new(80, 7, 78, 0, 10), LeftArm = new(27, 4, 36, -10), RightArm = new(24, 5, 42, -12),
    };

    static Pose eating => Seated with { LeftArm = new(42, 12, 62, -30), RightArm = new(42, 10, 66, -30) };

    /// <summary>How far the hips have to move up to be on a seat of that height; mostly less than 0.</summary>
    public static float HipsOn(float seat) => seat + HipsAbove - HipsStanding;

    public static AnimationClip SitDown { get; } = new PoseClip("SitDown", 1.1f)
    {
        Keys =
        {
            { 0, Stance.Relaxed }, { 0.14f, Stance.Relaxed with { Torso = new(8, 14), Head = new(4, 22) } },
            { 0.5f, seated with { Move = new(0, -0.24f, -0.26f), Hips = new(18), Torso = new(34), Head = new(-22),
                Arms = new(40, 10, 30) } },
            { 0.78f, seated with { Hips = new(4), Torso = new(22), Head = new(-12) } }, { 1, seated },
        },
    };

    public static AnimationClip Sit { get; } = new PoseClip("Sit", 6)
    {
        loop = true,
        Keys =
        {
            { 0, seated }, { 0.25f, seated with { Torso = new(9.5f), Head = new(-4, 18) } },
            { 0.5f, seated with { Head = new(-5, 10) } },
            { 0.75f, seated with { Torso = new(9.5f, 3), Head = new(-4, -22) } },
        },
    };

    /// <summary>From the plate to the mouth and back.</summary>
    public static AnimationClip Eat { get; } = new PoseClip("Eat", 3)
    {
        loop = true,
        Keys =
        {
            { 0, eating }, { 0.2f, eating with { Torso = new(20), Head = new(8) } },
            { 0.45f, eating with { RightArm = new(58, 8, 128, -40), Head = new(2) } },
            { 0.6f, eating with { RightArm = new(58, 8, 128, -40), Head = new(5) } },
            { 0.85f, eating with { Head = new(-4, 14) } },
        },
    };

    public static AnimationClip GetUp { get; } = new PoseClip("GetUp", 1)
    {
        Keys =
        {
            { 0, seated }, { 0.3f, seated with { Hips = new(20), Torso = new(36), Head = new(-26), Arms = new(46, 8, 40) } },
            { 0.62f, seated with { Move = new(0, -0.2f, -0.2f), Hips = new(22), Torso = new(24), Head = new(-20),
                Arms = new(30, 12, 24) } }, { 1, Stance.Relaxed },
        },
    };
}
