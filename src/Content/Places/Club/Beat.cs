using Content.Clips;

namespace Content.Places.Club;

/// <summary>
/// Knows where the tune is that sounds from its object. Floor, lights, speakers and dancers all go by it.
/// </summary>
sealed class Beat : Component
{
    /// <summary>Beats a minute.</summary>
    public float tempo = Dancing.Tempo;

    /// <summary>How wild the tune is, 0 to 1, part by part.</summary>
    public float[] moods = [];

    /// <summary>Of each of those parts.</summary>
    public float beatsInPart = 32;

    /// <summary>Beats that the count may be off before it jumps.</summary>
    const float Tolerance = 0.4f;

    AudioSource tune = null!;

    /// <summary>Beats since the tune began; between two of them it is the share that has passed.</summary>
    public float Count { get; private set; }

    /// <summary>1 on the beat, then fading.</summary>
    public float Pulse => MathF.Exp(-4 * (Count % 1));

    /// <summary>Glides from one part's mood to the next.</summary>
    public float Mood { get; private set; } = 0.5f;

    protected override void OnCreated() => tune = Find<AudioSource>()!;

    /// <summary>
    /// Music runs on real time, also behind a menu. Sound comes in blocks, so the count runs by itself and follows.
    /// </summary>
    protected override void OnFrame()
    {
        Count += Time.RealDelta * tempo / 60;
        if (tune.IsPlaying && tune.Time > 0)
        {
            var behind = tune.Time * tempo / 60 - Count;
            Count += MathF.Abs(behind) > Tolerance ? behind : behind * MathF.Min(1, 3 * Time.RealDelta);
        }
        var mood = moods.Length > 0 ? moods[(int)(MathF.Max(0, Count) / beatsInPart) % moods.Length] : 0.5f;
        Mood = Maths.MoveTowards(Mood, mood, Time.RealDelta * 2);
    }
}
