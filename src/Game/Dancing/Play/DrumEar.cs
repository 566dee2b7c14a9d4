namespace App.Dancing;

/// <summary>Hears when a large drum strikes: in tones so deep that no bass reaches them it gets louder at once.</summary>
public sealed class DrumEar
{
    /// <summary>In hertz, and how much narrower than wide it listens around that.</summary>
    const float Tone = 40, Sharpness = 2.5f;

    /// <summary>Seconds in which loudness is measured, and how many such moments back it is compared.</summary>
    const float Moment = 0.01f;

    const int Compared = 6;

    readonly float[] last = new float[Compared];
    Resonator first, second;
    float sum;
    int count, at;

    /// <summary>The strongest rise in these samples, which follow on those before.</summary>
    public float Listen(ReadOnlySpan<float> samples, int rate)
    {
        var turn = 2 * MathF.Sin(MathF.PI * Tone / rate);
        var strongest = 0f;
        foreach (var sample in samples)
        {
            var heard = second.Next(first.Next(sample, turn), turn);
            sum += heard * heard;
            if (++count < Moment * rate)
                continue;
            var loudness = MathF.Sqrt(sum / count);
            strongest = MathF.Max(strongest, loudness - last.Min());
            last[at = (at + 1) % Compared] = loudness;
            (sum, count) = (0, 0);
        }
        return strongest;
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
