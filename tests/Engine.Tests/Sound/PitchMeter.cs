namespace Engine.Tests.Sound;

/// <summary>How much of each pitch a stretch of sound holds.</summary>
static class PitchMeter
{
    /// <summary>
    /// Fills the loudness of as many evenly spaced frequencies, from 0 up to half the sample rate.
    /// Needs twice as many samples, a power of two, and uses them up.
    /// </summary>
    public static void Measure(Span<float> samples, Span<float> loudness)
    {
        if (!int.IsPow2(samples.Length) || samples.Length != loudness.Length * 2)
            throw new ArgumentException(
                $"{loudness.Length} frequencies need {loudness.Length * 2} samples, a power of two; got {samples.Length}.");

        Span<float> imaginary = samples.Length <= 8192 ? stackalloc float[samples.Length] : new float[samples.Length];
        imaginary.Clear();
        for (var i = 0; i < samples.Length; i++)
            samples[i] *= 0.5f - 0.5f * MathF.Cos(MathF.Tau * i / samples.Length);     // soft ends, else every pitch smears
        Transform(samples, imaginary);
        for (var i = 0; i < loudness.Length; i++)
            loudness[i] = MathF.Sqrt(samples[i] * samples[i] + imaginary[i] * imaginary[i]) * 4 / samples.Length;
    }

    static void Transform(Span<float> real, Span<float> imaginary)
    {
        Shuffle(real);
        for (var half = 1; half < real.Length; half *= 2)
            for (var step = 0; step < half; step++)
            {
                var (sin, cos) = MathF.SinCos(-MathF.PI * step / half);
                for (var a = step; a < real.Length; a += half * 2)
                {
                    var b = a + half;
                    var turnedReal = real[b] * cos - imaginary[b] * sin;
                    var turnedImaginary = real[b] * sin + imaginary[b] * cos;
                    (real[b], imaginary[b]) = (real[a] - turnedReal, imaginary[a] - turnedImaginary);
                    (real[a], imaginary[a]) = (real[a] + turnedReal, imaginary[a] + turnedImaginary);
                }
            }
    }

    /// <summary>Puts every sample where its mirrored number points.</summary>
    static void Shuffle(Span<float> samples)
    {
        for (int i = 1, mirrored = 0; i < samples.Length; i++)
        {
            var bit = samples.Length >> 1;
            for (; (mirrored & bit) != 0; bit >>= 1)
                mirrored ^= bit;
            mirrored ^= bit;
            if (i < mirrored)
                (samples[i], samples[mirrored]) = (samples[mirrored], samples[i]);
        }
    }
}
