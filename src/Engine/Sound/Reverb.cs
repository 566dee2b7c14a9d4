namespace Engine.Sound;

/// <summary>The echo of a room for one ear: eight rings of different length, smeared by four diffusers.</summary>
sealed class Reverb
{
    // Ring lengths in samples without a common divisor, so that no pitch stands out.
    static readonly int[] RingLengths = [1214, 1293, 1390, 1476, 1548, 1623, 1695, 1760];
    static readonly int[] DiffuserLengths = [605, 480, 371, 245];

    readonly float[][] rings, diffusers;
    readonly int[] ringAt = new int[RingLengths.Length], diffuserAt = new int[DiffuserLengths.Length];
    readonly float[] damped = new float[RingLengths.Length];

    /// <param name="spread">Extra samples a ring: give the two ears different ones.</param>
    public Reverb(int spread = 0)
    {
        rings = Array.ConvertAll(RingLengths, length => new float[length + spread]);
        diffusers = Array.ConvertAll(DiffuserLengths, length => new float[length + spread]);
    }

    /// <summary>How long the room rings, 0..0.98.</summary>
    public float Feedback { get; set; } = 0.8f;

    /// <summary>How much of the treble the walls swallow, 0..1.</summary>
    public float Damping { get; set; } = 0.3f;

    public float Next(float input)
    {
        var sum = 0f;
        for (var i = 0; i < rings.Length; i++)
        {
            var ring = rings[i];
            var heard = ring[ringAt[i]];
            sum += heard;
            // The tiny offset keeps a dying echo out of the slow range of numbers close to zero.
            damped[i] = heard + (damped[i] - heard) * Damping + 1e-18f;
            ring[ringAt[i]] = input * 0.06f + damped[i] * Feedback;
            if (++ringAt[i] == ring.Length)
                ringAt[i] = 0;
        }
        for (var i = 0; i < diffusers.Length; i++)
        {
            var diffuser = diffusers[i];
            var heard = diffuser[diffuserAt[i]];
            diffuser[diffuserAt[i]] = sum + heard * 0.5f;
            sum = heard - sum;
            if (++diffuserAt[i] == diffuser.Length)
                diffuserAt[i] = 0;
        }
        return sum;
    }

    public void Clear()
    {
        Array.ForEach(rings, Array.Clear);
        Array.ForEach(diffusers, Array.Clear);
        Array.Clear(damped);
    }
}
