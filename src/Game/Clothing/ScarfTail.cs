namespace App.Clothing;

/// <summary>The loose end of a scarf. It hangs from its object, flies after it and flutters with speed.</summary>
public sealed class ScarfTail : Component
{
    /// <summary>Metres between two of its points.</summary>
    public float link = 0.08f;

    /// <summary>How much of its swing it keeps from one frame to the next.</summary>
    public float looseness = 0.93f;

    const int Points = 10;

    /// <summary>A breeze from the sea, in metres a second squared; it comes and goes.</summary>
    static readonly Vector3 breeze = new(1.6f, 0.5f, 2.2f);

    /// <summary>Further away than this the owner was set down somewhere else.</summary>
    const float Jump = 3;

    readonly Vector3[] now = new Vector3[Points], before = new Vector3[Points];
    float flutter;

    protected override void OnEnabled()
    {
        Find<LineRenderer>()!.points = now;
        Hang();
    }

    protected override void OnLateFrame()
    {
        if (Vector3.Distance(now[0], Transform.Position) > Jump)
            Hang();
        var speed = Vector3.Distance(now[0], Transform.Position) / Time.Delta;
        flutter += (6 + speed * 3) * Time.Delta;
        now[0] = Transform.Position;
        var pull = (breeze * (0.6f + MathF.Sin(Time.Now * 1.3f) * MathF.Sin(Time.Now * 0.37f)) - Vector3.UnitY * 9.8f) * (Time.Delta * Time.Delta);
        for (var i = 1; i < Points; i++)
        {
            var swing = (now[i] - before[i]) * looseness;
            before[i] = now[i];
            var wave = Transform.Right * (MathF.Sin(flutter - i) * (0.4f + MathF.Min(speed, 8)) * 0.06f * Time.Delta);
            now[i] += swing + wave + pull;
            now[i] = now[i - 1] + Maths.SafeNormalize(now[i] - now[i - 1]) * link;
            // Lies on the back without bouncing off it.
            var free = now[i];
            KeepOffBack(ref now[i]);
            before[i] += now[i] - free;
        }
    }

    void Hang()
    {
        for (var i = 0; i < Points; i++)
            now[i] = before[i] = Transform.Position - Vector3.UnitY * (link * i);
    }

    void KeepOffBack(ref Vector3 point)
    {
        var inside = Vector3.Dot(point - Transform.Position, Transform.Forward);
        if (inside > 0)
            point -= Transform.Forward * inside;
    }
}
