namespace Content.Music;

/// <summary>A piece of music as it is written. What it sounds like is up to the <see cref="Studio"/>.</summary>
/// <param name="tempo">Quarter notes a minute.</param>
sealed class Song(string name, string key, float tempo)
{
    public string Name => name;

    public float Tempo => tempo;

    public Key Key { get; } = new(key);

    /// <summary>Quarter notes a bar.</summary>
    public int Beats { get; init; } = 4;

    /// <summary>How much of a pair of short notes the first one gets; 0.67 is a shuffle.</summary>
    public float Swing { get; init; } = 0.5f;

    /// <summary>Length of such a pair in quarter notes.</summary>
    public float SwingPair { get; init; } = 1;

    /// <summary>How large the room is in which it is played, 0 to 1.</summary>
    public float Room { get; init; } = 0.5f;

    /// <summary>In decibels below full scale.</summary>
    public float Loudness { get; init; } = -15;

    /// <summary>Begins again at its end: what still rings there is heard over the beginning.</summary>
    public bool GoesRound { get; init; }

    /// <summary>The sections in the order in which they are played.</summary>
    public required Section[] Form { get; init; }

    /// <summary>Seconds, with the time in which the last notes ring out.</summary>
    public float Length => Form.Sum(section => section.Bars) * Beats * 60 / tempo + (GoesRound ? 0 : Studio.Ringing);

    public AudioClip Record() => SongShelf.Fetch(this);

    /// <summary>Where a moment of the score lies in seconds.</summary>
    public float Seconds(float beat)
    {
        var pair = MathF.Floor(beat / SwingPair);
        var part = beat / SwingPair - pair;
        var swung = part < 0.5f ? part * 2 * Swing : Swing + (part * 2 - 1) * (1 - Swing);
        return (pair + swung) * SwingPair * 60 / tempo;
    }
}
