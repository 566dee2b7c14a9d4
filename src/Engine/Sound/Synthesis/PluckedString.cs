namespace Engine.Sound.Synthesis;

/// <summary>A burst of noise runs around a ring as long as one wave and loses a little treble at every turn.</summary>
static class PluckedString
{
    public static float[] Play(int samples, float hertz, float seconds, float brightness)
    {
        var sound = new float[samples];
        var period = Mixer.Rate / hertz;
        // The smoothing below delays by half a sample; the rest that is not whole is made up by an all-pass.
        var length = (int)(period - 0.5f - 0.1f);
        var rest = period - 0.5f - length;
        var tuning = (1 - rest) / (1 + rest);
        var ring = Excite(length, hertz, brightness);
        var loss = MathF.Pow(0.001f, 1 / (hertz * seconds));

        float last = 0, passedIn = 0, passedOut = 0;
        for (int i = 0, at = 0; i < samples; i++)
        {
            var heard = ring[at];
            var softened = (heard + last) * 0.5f * loss;
            last = heard;
            passedOut = tuning * (softened - passedOut) + passedIn;
            passedIn = softened;
            ring[at] = passedOut;
            sound[i] = heard;
            if (++at == length)
                at = 0;
        }
        return sound;
    }

    /// <summary>What a finger leaves on the string at a fifth of its length: noise, duller for a soft touch.</summary>
    static float[] Excite(int length, float hertz, float brightness)
    {
        var random = new Random((int)(hertz * 10));
        var touch = 0.1f + 0.8f * brightness;
        var burst = new float[length];
        var soft = 0f;
        for (var i = 0; i < length; i++)
            burst[i] = soft += (random.NextSingle() * 2 - 1 - soft) * touch;
        var plucked = new float[length];
        for (var i = 0; i < length; i++)
            plucked[i] = burst[i] - burst[(i + length / 5) % length];
        var peak = MathF.Max(plucked.Max(), -plucked.Min());
        return Array.ConvertAll(plucked, sample => sample / peak);
    }
}
