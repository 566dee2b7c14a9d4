/*
 * Defines the clips of a hero who uses powers, each as a few key poses that PoseClip blends. Keys
 * and events are placed by fractions of the clip, from 0 to 1, and the number after the name is
 * its length in seconds. Held makes the looping poses and Calling the two summoning gestures; the
 * others are written out in place. The clips are built once, when the class is first used, and
 * shared. A clip's own name may differ from its property: Carry is "HoldObject" and Hurl is
 * "HurlPower".
 */
namespace Content.Clips;

/// <summary>How powers are held: for the upper body, whatever the legs do.</summary>
static class Casting
{
    /// <summary>The palm shows where a ray shall go.</summary>
    public static AnimationClip PalmAhead { get; } = Held("PalmAhead", new() { RightArm = new(90, 2, 4, 0, -40, -50) });

    /// <summary>A shield grows between both hands.</summary>
    public static AnimationClip Weave { get; } = Held("Weave", new()
    {
        Move = new(0, -0.08f, 0), Hips = new(4), Torso = new(6), Head = new(-6), LeftLeg = new(20, 12, 22, 0, 4),
        RightLeg = new(-6, 14, 24, -8, 24),
        Arms = new(74, 30, 50, -20, 0, -50),
    });

    /// <summary>Something large before the belly.</summary>
    public static AnimationClip Carry { get; } = Held("HoldObject", new() { Torso = new(-6), Arms = new(60, 12, 70, -16, -60) });

    /// <summary>
    /// Only the torso moves, like a slow breath: Weave leans 6 forward at the start, 4.5 after 1.2
    /// seconds, and the loop leads back to 6. The inner "with" keeps the torso's other angles as
    /// the pose has them.
    /// </summary>
    static PoseClip Held(string name, Pose pose) => new(name, 2.4f)
    {
        loop = true, ownPace = true,
        Keys = { { 0, pose }, { 0.5f, pose with { Torso = pose.Torso with { Forward = pose.Torso.Forward - 1.5f } } } },
    };

    /// <summary>Both fists go up, and the right one into the ground.</summary>
    public static AnimationClip Slam { get; } = new PoseClip("Slam", 0.9f)
    {
        Keys =
        {
            { 0, new() { Move = new(0, 0.02f, 0), Torso = new(-14), Head = new(-6), Legs = new(4, 10, 8), Arms = new(168, 12, 40) } },
            { 0.2f, kneeling }, { 0.75f, kneeling with { Head = new(-24) } }, { 1, Stance.Relaxed },
        },
    };

    /// <summary>
    /// A property and not a field, because Slam, above, reads it while the static members are being
    /// set; a field down here would still be empty then. Slam uses it at 0.2 and 0.75, so he stays
    /// down from 0.18 to 0.675 seconds while only the head lifts, from 4 to -24.
    /// </summary>
    static Pose kneeling => new()
    {
        Move = new(0, -0.5f, 0.04f), Hips = new(16), Torso = new(38, -12), Head = new(4), LeftLeg = new(74, 12, 104, 0, 10),
        RightLeg = new(-8, 10, 92, -46, 12),
        RightArm = new(66, 4, 4), LeftArm = new(-46, 40, 20),
    };

    /// <summary>He calls something down from the sky.</summary>
    public static AnimationClip Call { get; } = Calling("Call");

    /// <summary>The same, for a storm that waits for his arms.</summary>
    public static AnimationClip CallStorm { get; } = Calling("CallStorm", "OnStormAnimationReady");

    /// <summary>
    /// Makes a new clip at each call, so the event of CallStorm does not turn up in Call. Without a
    /// name in ready there is no event.
    /// </summary>
    static PoseClip Calling(string name, string? ready = null)
    {
        var up = new Pose { Torso = new(-12), Head = new(-24), Legs = new(2, 14, 6, 0, 12), Arms = new(158, 26, 14, 0, 0, -40) };
        // He crouches with the arms behind him, throws them up by 0.35 and stretches a little
        // further until the end, from 158 to 164. There is no key back to Stance.Relaxed, so the
        // clip ends with the arms up.
        var clip = new PoseClip(name, 1.1f)
        {
            Keys =
            {
                { 0, Stance.Relaxed with { Move = new(0, -0.16f, 0), Torso = new(16), Head = new(12), Legs = new(22, 14, 34, 0, 12),
                    Arms = new(-24, 24, 30) } },
                { 0.35f, up }, { 1, up with { Torso = new(-16), Arms = new(164, 34, 10, 0, 0, -50) } },
            },
        };
        // Just after the arms are up: 0.4 of 1.1 seconds is 0.44, and they arrive at 0.385. If the
        // key moves, this has to move with it.
        if (ready is not null)
            clip.Events.Add(0.4f, ready);
        return clip;
    }

    /// <summary>Drawn back to the ribs, then both palms ahead.</summary>
    public static AnimationClip Push { get; } = new PoseClip("Push", 0.7f)
    {
        Keys =
        {
            { 0, new() { Move = new(0, -0.08f, -0.06f), Torso = new(-6), Legs = new(12, 10, 20, 0, 6),
                Arms = new(-10, 16, 128, 0, 0, -60) } },
            { 0.3f, new() { Move = new(0, -0.12f, 0.1f), Torso = new(16), Head = new(-8), LeftLeg = new(30, 8, 30),
                RightLeg = new(-18, 10, 18, -20, 14), Arms = new(88, 4, 4, 0, 0, -80) } },
            { 0.8f, new() { Move = new(0, -0.12f, 0.1f), Torso = new(14), Head = new(-8), LeftLeg = new(30, 8, 30),
                RightLeg = new(-18, 10, 18, -20, 14), Arms = new(86, 8, 8, 0, 0, -80) } },
            { 1, Stance.Relaxed },
        },
    };

    /// <summary>Curls up around himself until he is gone.</summary>
    public static AnimationClip Vanish { get; } = new PoseClip("Vanish", 0.8f)
    {
        Keys =
        {
            { 0, Stance.Relaxed },
            { 0.5f, new() { Move = new(0, -0.3f, 0), Hips = new(6), Torso = new(34), Head = new(26), Legs = new(48, 6, 78, -24),
                Arms = new(58, -8, 118, -50) } },
            { 1, new() { Move = new(0, -0.42f, 0), Hips = new(8), Torso = new(44), Head = new(34), Legs = new(58, 4, 104, -36),
                Arms = new(64, -12, 128, -56) } },
        },
    };

    /// <summary>Over the shoulder, as far as he can.</summary>
    public static AnimationClip Hurl { get; } = new PoseClip("HurlPower", 0.7f)
    {
        Keys =
        {
            { 0, new() { Torso = new(-10, 34), Head = new(0, -24), LeftLeg = new(18, 8, 16), RightLeg = new(-14, 12, 20),
                RightArm = new(150, 44, 96), LeftArm = new(70, 10, 10) } },
            { 0.35f, new() { Move = new(0, -0.06f, 0.08f), Torso = new(24, -30), Head = new(-10, 20), LeftLeg = new(26, 8, 24),
                RightLeg = new(-20, 10, 20, -20), RightArm = new(84, -6, 6), LeftArm = new(-30, 24, 40) } },
            { 1, Stance.Relaxed },
        },
    };

    /// <summary>Crossed before the face, and thrown open.</summary>
    public static AnimationClip Ward { get; } = new PoseClip("Ward", 0.9f)
    {
        Keys =
        {
            { 0, new() { Move = new(0, -0.1f, 0), Torso = new(14), Head = new(14), Legs = new(14, 14, 24, 0, 12),
                Arms = new(92, -16, 120, -40) } },
            { 0.35f, new() { Move = new(0, -0.1f, 0), Torso = new(14), Head = new(14), Legs = new(14, 14, 24, 0, 12),
                Arms = new(94, -18, 120, -40) } },
            { 0.6f, new() { Torso = new(-10), Head = new(-8), Legs = new(4, 14, 8, 0, 14), Arms = new(70, 78, 16, 0, 0, -40) } },
            { 1, Stance.Relaxed },
        },
    };
}
