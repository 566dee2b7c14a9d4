namespace Content.Clips;

/// <summary>How powers are held: for the upper body, whatever the legs do.</summary>
static class Casting
{
    /// <summary>The palm shows where a ray shall go.</summary>
    public static AnimationClip PalmAhead { get; } = Held("PalmAhead", new() { RightArm = new(90, 2, 4, 0, -40, -50) });

    /// <summary>A shield grows between both hands.</summary>
    public static AnimationClip Weave { get; } = Held("Weave", new()
    {
        Move = new(0, -0.08f, 0), Hips = new(4), Torso = new(6), Head = new(-6), LeftLeg = new(20, 12, 22, 0, 4), RightLeg = new(-6, 14, 24, -8, 24),
        Arms = new(74, 30, 50, -20, 0, -50),
    });

    /// <summary>Something large before the belly.</summary>
    public static AnimationClip Carry { get; } = Held("HoldObject", new() { Torso = new(-6), Arms = new(60, 12, 70, -16, -60) });

    static PoseClip Held(string name, Pose pose) => new(name, 2.4f)
    {
        loop = true, ownPace = true,
        Keys = { { 0, pose }, { 0.5f, pose with { Torso = pose.Torso with { Forward = pose.Torso.Forward - 1.5f } } } },
    };
}
