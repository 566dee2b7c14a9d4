namespace Engine.Sound.Synthesis;

/// <summary>
/// Turns tones into clips. All clips of the same loudness sound about equally loud, whatever their tones add up to,
/// so that a designer mixes with the volumes of the sources alone.
/// </summary>
public static class Recording
{
    /// <summary>Mean level of the loudest moment at loudness 1, leaving room for several sounds at once.</summary>
    const float FullLevel = 0.22f;
    const float HighestPeak = 0.9f;
    const float FadeSeconds = 0.004f;
    const float SeamSeconds = 0.25f;

    /// <summary>Plays once and ends in silence.</summary>
    public static AudioClip Once(string name, float seconds, Tone tone, float loudness = 1) =>
        new(name, Frames(seconds), 1, Mixer.Rate, into =>
        {
            tone.Render(into.Length).CopyTo(into, 0);
            FadeEnds(into);
            Level(into, loudness);
        });

    /// <summary>Goes round without a seam. Its pitches should fit the length a whole number of times.</summary>
    public static AudioClip Loop(string name, float seconds, Tone tone, float loudness = 1) =>
        new(name, Frames(seconds), 1, Mixer.Rate, into =>
        {
            Blend(tone, into);
            Level(into, loudness);
        });

    /// <summary>Goes round, each ear with a course of its own.</summary>
    public static AudioClip StereoLoop(string name, float seconds, Tone left, Tone right, float loudness = 1) =>
        new(name, Frames(seconds), 2, Mixer.Rate, into =>
        {
            var ears = new[] { new float[into.Length / 2], new float[into.Length / 2] };
            Blend(left, ears[0]);
            Blend(right, ears[1]);
            for (var i = 0; i < into.Length; i++)
                into[i] = ears[i & 1][i / 2];
            Level(into, loudness);
        });

    /// <summary>A piece that goes round: what still rings at its end is heard over its beginning.</summary>
    public static AudioClip Piece(string name, float seconds, float ringing, Tone tone, float loudness = 1) =>
        new(name, Frames(seconds), 1, Mixer.Rate, into =>
        {
            var sound = tone.Render(into.Length + Frames(ringing));
            for (var i = 0; i < sound.Length; i++)
                into[i % into.Length] += sound[i];
            Level(into, loudness);
        });

    static int Frames(float seconds) => (int)MathF.Round(seconds * Mixer.Rate);

    /// <summary>Fades what would follow the end into the beginning.</summary>
    static void Blend(Tone tone, float[] into)
    {
        var seam = Math.Min(Frames(SeamSeconds), into.Length / 2);
        var sound = tone.Render(into.Length + seam);
        Array.Copy(sound, into, into.Length);
        var start = sound.AsSpan(0, seam);
        var next = sound.AsSpan(into.Length);
        var likeness = Likeness(start, next);
        for (var i = 0; i < seam; i++)
        {
            // Unlike sounds add up to less than like ones, so the middle of the fade is lifted to the same loudness.
            var rise = (float)i / seam;
            var fall = 1 - rise;
            var sum = MathF.Sqrt(rise * rise + fall * fall + 2 * likeness * rise * fall);
            into[i] = (start[i] * rise + next[i] * fall) / sum;
        }
    }

    /// <summary>1 for the same waves, 0 for sounds that have nothing to do with each other.</summary>
    static float Likeness(ReadOnlySpan<float> a, ReadOnlySpan<float> b)
    {
        float common = 0, inA = 0, inB = 0;
        for (var i = 0; i < a.Length; i++)
        {
            common += a[i] * b[i];
            inA += a[i] * a[i];
            inB += b[i] * b[i];
        }
        return common > 0 ? common / MathF.Sqrt(inA * inB) : 0;
    }

    static void FadeEnds(float[] sound)
    {
        var length = Math.Min(Frames(FadeSeconds), sound.Length / 2);
        for (var i = 0; i < length; i++)
            sound[^(i + 1)] *= (float)i / length;
        sound[0] = 0;
    }

    static void Level(float[] sound, float loudness)
    {
        var peak = MathF.Max(sound.Max(), -sound.Min());
        var level = LoudestMoment(sound);
        if (level == 0)
            return;
        var gain = MathF.Min(loudness * FullLevel / level, HighestPeak / peak);
        for (var i = 0; i < sound.Length; i++)
            sound[i] *= gain;
    }

    /// <summary>The highest mean level within a twentieth of a second, deep tones counted less, as the ear does.</summary>
    internal static float LoudestMoment(ReadOnlySpan<float> sound)
    {
        var window = Frames(0.05f);
        float deep = 0, sum = 0, most = 0;
        for (var i = 0; i < sound.Length; i++)
        {
            deep += (sound[i] - deep) * 0.02f;
            sum += (sound[i] - deep) * (sound[i] - deep);
            if ((i + 1) % window != 0 && i + 1 < sound.Length)
                continue;
            most = MathF.Max(most, sum);
            sum = 0;
        }
        return MathF.Sqrt(most / window);
    }
}
