namespace Engine.Animation;

/// <summary>
/// A clip worked out into frames of equal distance; the last one is the end of the clip. Everything is told relative to how
/// the parts rest, so "nothing" is no turn and no shift.
/// </summary>
internal sealed class ClipFrames(int count, int[] turned, int[] moved, int[] scaled)
{
    public const int PerSecond = 30;

    public readonly int Count = count;

    /// <summary>The numbers of the parts that turn, move and change their size.</summary>
    public readonly int[] Turned = turned, Moved = moved, Scaled = scaled;

    /// <summary>Frame by frame, within a frame in the order of the part lists.</summary>
    public readonly Quaternion[] Turns = new Quaternion[count * turned.Length];
    public readonly Vector3[] Moves = new Vector3[count * moved.Length];
    public readonly Vector3[] Scales = new Vector3[count * scaled.Length];

    /// <summary>Where the clip has carried the whole person since its start, and the heading in degrees.</summary>
    public readonly Vector3[] Way = new Vector3[count];
    public readonly float[] Heading = new float[count];

    /// <summary>Carries the person at all.</summary>
    public bool Travels { get; private set; }

    public static int CountFor(float length) => Math.Max(2, (int)MathF.Round(length * PerSecond) + 1);

    public Span<Quaternion> TurnsOf(int frame) => Turns.AsSpan(frame * Turned.Length, Turned.Length);

    /// <summary>
    /// Called when all is filled in. Neighbouring turns must lie on one side, so that playing only has to mix them.
    /// </summary>
    public void Finish()
    {
        Travels = Way.Any(way => way != default) || Heading.Any(heading => heading != 0);
        for (var i = Turned.Length; i < Turns.Length; i++)
            if (Quaternion.Dot(Turns[i], Turns[i - Turned.Length]) < 0)
                Turns[i] = -Turns[i];
    }

    /// <summary>The frame before a time (0 to 1), and how far it is to the next one.</summary>
    public (int Frame, float Part) Find(float time)
    {
        var exact = time * (Count - 1);
        var frame = Math.Clamp((int)exact, 0, Count - 2);
        return (frame, exact - frame);
    }

    /// <summary>
    /// What the clip carries the person between two times within one pass, seen from the person at the first time.
    /// </summary>
    public RootStep Travel(float from, float to)
    {
        var (wayFrom, headingFrom) = RootAt(from);
        var (wayTo, headingTo) = RootAt(to);
        return new(Vector3.Transform(wayTo - wayFrom, Maths.Euler(0, -headingFrom)), headingTo - headingFrom);
    }

    (Vector3 Way, float Heading) RootAt(float time)
    {
        var (frame, part) = Find(time);
        return (Vector3.Lerp(Way[frame], Way[frame + 1], part), Maths.LerpUnclamped(Heading[frame], Heading[frame + 1], part));
    }
}
