namespace Engine.Sound.Synthesis;

/// <summary>How loud a tone is over time.</summary>
public static class Envelopes
{
    /// <summary>Dies away and is gone after so many seconds.</summary>
    public static Tone Decay(this Tone tone, float seconds) => tone.Through(() =>
    {
        var (loudness, factor) = (1f, MathF.Pow(0.001f, 1 / (seconds * Mixer.Rate)));
        return sample => sample * (loudness *= factor);
    });

    /// <summary>Takes so many seconds to reach its loudness.</summary>
    public static Tone Attack(this Tone tone, float seconds) => tone.Through(() =>
    {
        var (part, step) = (0f, 1 / (seconds * Mixer.Rate));
        return sample => sample * Maths.SmoothStep(part += step);
    });

    /// <summary>Swells to its peak and back to silence: something that passes by.</summary>
    public static Tone Swell(this Tone tone, float peakAt, float end) => tone.Through(() =>
    {
        var time = 0f;
        return sample =>
        {
            time += 1f / Mixer.Rate;
            return sample * Maths.SmoothStep(time < peakAt ? time / peakAt : (end - time) / (end - peakAt));
        };
    });

    /// <summary>Throbs so many times a second; depth 1 reaches silence in between.</summary>
    /// <param name="start">Where in its course it begins, 0 to 1: several that begin at 0, the softest moment, leave a hole there.</param>
    public static Tone Tremolo(this Tone tone, float hertz, float depth, float start = 0) => tone.Through(() =>
    {
        var at = start;
        return sample => sample * (1 - depth * (0.5f + 0.5f * MathF.Cos(MathF.Tau * (at += hertz / Mixer.Rate))));
    });
}
