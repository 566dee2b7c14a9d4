using Content.Places.Club.Songs;

namespace Content.Places.Club;

/// <summary>
/// Knows where the tune is that sounds from its object. Floor, lights, speakers and dancers all go by it.
/// </summary>
sealed class Beat : Component
{
    readonly Playhead playhead = new();
    AudioSource tune = null!;
    AudioClip? known;
    float[] moods = MeteorShower.Moods;

    /// <summary>Beats a minute.</summary>
    public float Tempo { get; private set; } = MeteorShower.Tempo;

    /// <summary>Beats since the tune began; between two of them it is the share that has passed.</summary>
    public float Count => playhead.Seconds * Tempo / 60;

    /// <summary>1 on the beat, then fading.</summary>
    public float Pulse => MathF.Exp(-4 * (Count % 1));

    /// <summary>Glides from one part's mood to the next.</summary>
    public float Mood { get; private set; } = 0.5f;

    protected override void OnCreated() => tune = Find<AudioSource>()!;

    protected override void OnFrame()
    {
        if (tune.clip != known)
            Learn(tune.clip);
        playhead.Follow(tune);
        Mood = Maths.MoveTowards(Mood, moods[(int)(Count / MeteorShower.PartBeats) % moods.Length], Time.RealDelta * 2);
    }

    void Learn(AudioClip? clip)
    {
        known = clip;
        var song = Array.Find(Repertoire.All, song => song.Score.Name == clip?.Name);
        (Tempo, moods) = song is null ? (MeteorShower.Tempo, MeteorShower.Moods) : (song.Score.Tempo, song.Moods);
    }
}
