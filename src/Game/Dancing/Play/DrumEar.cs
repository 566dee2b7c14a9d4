namespace App.Dancing;

/// <summary>
/// Hears when a large drum strikes: in tones so deep that no bass reaches them it gets louder at once. While none strikes, whatever
/// else sets in counts: a chord of a guitar or a piano, measured by the strongest of late.
/// </summary>
public sealed class DrumEar
{
    /// <summary>In hertz, and how much narrower than wide it listens around that.</summary>
    const float Tone = 40, Sharpness = 2.5f;

    /// <summary>Seconds in which loudness is measured, and how many such moments back it is compared.</summary>
    const float Moment = 0.01f;

    const int Compared = 6;

    /// <summary>The rise of a drum that is played for all to hear, and moments for which it is waited for.</summary>
    const float Drum = 0.035f;
    const int Rest = 110;

    /// <summary>As what the strongest of the other rises counts, and what is left of it in the next moment.</summary>
    const float Chord = 0.08f, Memory = 0.999f;

    /// <summary>Softer ones are noise.</summary>
    const float Softest = 0.01f;

    readonly Rise deep = new(), whole = new();
    Resonator first, second;
    int count, sinceDrum = Rest;
    float strongestChord;

    /// <summary>The strongest rise in these samples, which follow on those before.</summary>
    public float Listen(ReadOnlySpan<float> samples, int rate)
    {
        var turn = 2 * MathF.Sin(MathF.PI * Tone / rate);
        var strongest = 0f;
        foreach (var sample in samples)
        {
            deep.Add(second.Next(first.Next(sample, turn), turn));
            whole.Add(sample);
            if (++count < Moment * rate)
                continue;
            strongest = MathF.Max(strongest, Weigh(deep.Measure(count), whole.Measure(count)));
            count = 0;
        }
        return strongest;
    }

    float Weigh(float drum, float chord)
    {
        strongestChord = MathF.Max(Softest, MathF.Max(chord, strongestChord * Memory));
        sinceDrum = drum >= Drum ? 0 : sinceDrum + 1;
        return sinceDrum < Rest ? drum : MathF.Max(drum, chord / strongestChord * Chord);
    }

    /// <summary>How much louder it is than it was a moment ago.</summary>
    sealed class Rise
    {
        readonly float[] last = new float[Compared];
        float sum;
        int at;

        public void Add(float sample) => sum += sample * sample;

        public float Measure(int samples)
        {
            var loudness = MathF.Sqrt(sum / samples);
            var rise = loudness - last.Min();
            last[at = (at + 1) % Compared] = loudness;
            sum = 0;
            return rise;
        }
    }

    /// <summary>Lets one tone through.</summary>
    struct Resonator
    {
        float low, band;

        public float Next(float sample, float turn)
        {
            low += turn * band;
            band += turn * (sample - low - band / Sharpness);
            return band / Sharpness;
        }
    }
}
