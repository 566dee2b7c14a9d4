namespace Content.Music;

/// <summary>Makes room for the kick: whatever ducks gets quieter at each of its beats and comes back.</summary>
sealed class Pump
{
    /// <summary>Seconds in which most of the loudness comes back.</summary>
    const float Recovery = 0.14f;

    readonly float[] push;

    public Pump(Song song, int samples)
    {
        push = new float[samples];
        foreach (var beat in Reader.Read(song, Drums.Kick))
        {
            var start = (int)(song.Seconds(beat.Start) * Mixer.Rate);
            for (var i = start; i < Math.Min(samples, start + Mixer.Rate / 2); i++)
                push[i] = MathF.Exp((start - i) / (Recovery * Mixer.Rate));
        }
    }

    public void Apply(float[] track, float depth)
    {
        for (var i = 0; i < track.Length; i++)
            track[i] *= 1 - push[i] * depth;
    }
}
