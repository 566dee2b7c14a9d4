namespace Content.Music;

/// <summary>The last step: the wanted loudness, without a single peak that clips.</summary>
static class Mastering
{
    /// <summary>Of full scale: the highest peak that is let through.</summary>
    const float Ceiling = 0.89f;

    /// <summary>By so much the gain may be higher, and lower, than in the block before.</summary>
    const float Rise = 0.002f, Drop = 0.1f;

    /// <summary>Samples of both sides that share a gain.</summary>
    const int Block = 96;

    public static void Finish(float[] stereo, float loudness)
    {
        var middle = new float[stereo.Length / 2];
        for (var i = 0; i < middle.Length; i++)
            middle[i] = (stereo[i * 2] + stereo[i * 2 + 1]) * 0.7071f;
        var gain = Loudness.Gain(loudness - Loudness.Of(middle));
        for (var i = 0; i < stereo.Length; i++)
            stereo[i] *= gain;
        Limit(stereo);
    }

    /// <summary>Turns down before a peak comes, and up again slowly.</summary>
    static void Limit(float[] stereo)
    {
        var gains = new float[stereo.Length / Block + 2];
        Array.Fill(gains, 1);
        for (var i = 0; i < stereo.Length; i++)
            gains[i / Block] = MathF.Min(gains[i / Block], Ceiling / MathF.Max(Ceiling, MathF.Abs(stereo[i])));
        for (var i = 1; i < gains.Length; i++)
            gains[i] = MathF.Min(gains[i], gains[i - 1] + Rise);
        for (var i = gains.Length - 2; i >= 0; i--)
            gains[i] = MathF.Min(gains[i], gains[i + 1] + Drop);
        for (var i = 0; i < stereo.Length; i++)
        {
            // Both neighbours are low enough for their own peaks, so the way between them starts one block early.
            var (block, part) = (i / Block, i % Block / (float)Block);
            var before = MathF.Min(gains[Math.Max(0, block - 1)], gains[block]);
            var after = MathF.Min(gains[block], gains[block + 1]);
            stereo[i] *= before + (after - before) * part;
        }
    }
}
