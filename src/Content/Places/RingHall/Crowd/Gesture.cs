namespace Content.Places.RingHall.Crowd;

/// <summary>What an arm does to a beat, in degrees: how far ahead and out it is held, and how far it swings.</summary>
readonly record struct ArmBeat(float Forward, float Out = 0, float Swing = 0, float SwingOut = 0)
{
    /// <param name="side">-1 for the left arm, 1 for the right one.</param>
    /// <param name="beat">From -1 to 1.</param>
    public Quaternion At(float beat, int side) =>
        Maths.Euler(-Forward - Swing * beat, 0) * Maths.Euler(0, 0, (Out + SwingOut * beat) * side);
}

/// <summary>One way to take part in a fight from outside.</summary>
/// <param name="Beats">A second.</param>
/// <param name="Hop">How high the feet leave the ground, in metres.</param>
/// <param name="Rock">How far the body swings to and fro, in degrees.</param>
sealed record Gesture(ArmBeat Left, ArmBeat Right, float Beats, float Hop = 0, float Rock = 4)
{
    public static readonly Gesture Wait = new(new(4, 8, 3), new(6, 8, -3), 0.25f, Rock: 2);

    /// <summary>Both arms up.</summary>
    public static readonly Gesture Jump = new(new(150, 18, 16), new(150, 18, 16), 1.9f, Hop: 0.2f);

    public static readonly Gesture Fist = new(new(20, 24), new(132, 10, 34), 2.1f, Hop: 0.05f, Rock: 7);

    public static readonly Gesture Wave = new(new(8, 10), new(158, 12, 0, 24), 1.3f);

    public static readonly Gesture Clap = new(new(62, -12, 0, 16), new(62, -12, 0, 16), 2.6f);

    /// <summary>Holds on to the bars.</summary>
    public static readonly Gesture Lean = new(new(62, 8, 2), new(62, 8, -2), 0.3f, Rock: 2);

    public static readonly Gesture Rattle = new(new(62, 8, 8), new(62, 8, 8), 2.8f, Rock: 9);

    /// <summary>With the flat hand, a cup, a shoe.</summary>
    public static readonly Gesture Bang = new(new(62, 8, 2), new(80, 10, 30), 3.2f, Rock: 3);
}
