using Engine.Sound.Synthesis;

namespace Content.Music;

/// <summary>What players do with a tone.</summary>
static class Touches
{
    /// <summary>Lets go after some seconds; the rest fades within the release.</summary>
    public static Tone Held(this Tone tone, float seconds, float release) => new(samples =>
    {
        var sound = tone.Render(samples);
        var (end, fade) = ((int)(seconds * Mixer.Rate), release * Mixer.Rate);
        for (var i = Math.Max(0, end); i < samples; i++)
            sound[i] *= MathF.Exp((end - i) * 5 / fade) * Math.Clamp((end + fade * 1.4f - i) / (fade * 0.4f), 0, 1);
        return sound;
    });

    /// <summary>The pitch swings, as a singer's does on long notes.</summary>
    /// <param name="depth">In half tones.</param>
    public static Tone Vibrato(this Tone tone, float hertz, float depth, float delay = 0.18f) => new(samples =>
    {
        var source = tone.Render(samples);
        var sound = new float[samples];
        // Reading a recording at a swinging place bends its pitch.
        var swing = depth / 12 * MathF.Log(2) / (MathF.Tau * hertz) * Mixer.Rate;
        for (var i = 0; i < samples; i++)
        {
            var time = (float)i / Mixer.Rate;
            var at = i - swing * Maths.SmoothStep(time / delay - 0.5f) * (1 + MathF.Sin(time * hertz * MathF.Tau));
            var frame = (int)at;
            sound[i] = frame < 0 ? 0 : source[frame] + (source[Math.Min(frame + 1, samples - 1)] - source[frame]) * (at - frame);
        }
        return sound;
    });

    /// <summary>Several copies slightly out of tune: one string becomes many.</summary>
    public static Tone Many(float hertz, float cents, Func<float, Tone> play)
    {
        var spread = MathF.Pow(2, cents / 1200);
        return (play(hertz) + play(hertz * spread) + play(hertz / spread * 0.9997f)) * 0.4f;
    }

    /// <summary>One sine drives another: bells, electric pianos.</summary>
    /// <param name="ratio">Of the driving sine to the heard one.</param>
    /// <param name="depth">How bright it begins; it gets round within the given seconds.</param>
    public static Tone Bell(float hertz, float ratio, float depth, float seconds) => new(samples =>
    {
        var sound = new float[samples];
        var (step, fade) = (hertz / Mixer.Rate * MathF.Tau, MathF.Exp(-4 / (seconds * Mixer.Rate)));
        for (var i = 0; i < samples; i++)
            sound[i] = MathF.Sin(step * i % MathF.Tau + depth * MathF.Pow(fade, i) * MathF.Sin(step * ratio * i % MathF.Tau));
        return sound;
    });
}
