using Engine.Sound.Synthesis;

namespace Content.Music;

/// <summary>Makes single notes, and has its place in the mix.</summary>
/// <param name="home">The pitch from which its notes are counted up.</param>
/// <param name="play">The sound of a pitch in hertz, held for some seconds.</param>
sealed class Instrument(string name, int home, Func<float, float, Tone> play)
{
    public string Name => name;

    public int Home => home;

    public Func<float, float, Tone> Play => play;

    /// <summary>Loudness on its own, in decibels below full scale.</summary>
    public float Level { get; init; } = -24;

    /// <summary>-1 is left, 1 right.</summary>
    public float Pan { get; init; }

    /// <summary>Seconds by which the right ear hears it later.</summary>
    public float Width { get; init; }

    /// <summary>How much of it goes into the room.</summary>
    public float Echo { get; init; } = 0.15f;

    /// <summary>How far it steps back for the kick, 0 to 1.</summary>
    public float Ducks { get; init; }

    /// <summary>Seconds that are heard after the note was let go.</summary>
    public float Ringing { get; init; } = 0.3f;

    /// <summary>Seconds from one tone of a chord to the next.</summary>
    public float Strum { get; init; }

    /// <summary>Has one sound only.</summary>
    public bool IsDrum { get; init; }
}
