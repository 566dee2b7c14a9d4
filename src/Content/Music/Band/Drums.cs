/*
 * Builds the percussion as ready-made Instruments, which the song classes bring in with a static
 * using and pair with lines of beats. Each field hands one finished Tone to Drum, which wraps it
 * in a function that ignores pitch and length, so the same sound answers whatever note is asked
 * for. The fields do not depend on one another.
 */
using Engine.Sound.Synthesis;
using static Engine.Sound.Synthesis.Waves;

namespace Content.Music;

/// <summary>Everything that is hit or shaken. An "x" in their lines is a beat.</summary>
static class Drums
{
    public static readonly Instrument Kick = Drum("Kick", 0.42f, -23, 0,
        (Sine((165, 47, 0.09f)).Decay(0.42f) * 1.2f + Noise().BandPass(3200, 0.8f).Decay(0.012f) * 0.35f).Drive(1.5f), echo: 0);

    public static readonly Instrument Snare = Drum("Snare", 0.32f, -24, 0.04f,
        Sine((240, 178, 0.05f)).Decay(0.15f) * 0.7f + Noise().HighPass(1300).LowPass(9000).Decay(0.24f) * 0.75f, echo: 0.22f);

    /// <summary>
    /// Three bursts of 14 to 16 ms at 0, 11 and 22 ms come before a longer one at 31 ms, like
    /// several hands not quite together. The band pass is applied to the whole sum and so shapes
    /// all four alike.
    /// </summary>
    public static readonly Instrument Clap = Drum("Clap", 0.3f, -26, 0.1f,
        (Noise(2).Decay(0.014f) + Noise(3).Decay(0.014f).At(0.011f) + Noise(4).Decay(0.016f).At(0.022f)
        + Noise(5).Decay(0.2f).At(0.031f) * 0.8f)
            .BandPass(1500, 0.9f) * 1.6f, echo: 0.35f);

    public static readonly Instrument Rim = Drum("Rim", 0.1f, -29, -0.2f,
        Struck(0.05f, 820, 1730) + Noise().BandPass(2600, 2).Decay(0.015f), echo: 0.25f);

    public static readonly Instrument Hat = Drum("Hat", 0.07f, -34, 0.3f, Noise(6).HighPass(7800).Decay(0.055f), echo: 0.03f);

    public static readonly Instrument OpenHat = Drum("Open hat", 0.3f, -35, 0.3f,
        Noise(7).HighPass(7000).Decay(0.28f), echo: 0.06f);

    public static readonly Instrument Shaker = Drum("Shaker", 0.1f, -36, -0.45f,
        Noise(8).BandPass(6400, 1).Swell(0.025f, 0.09f), echo: 0.08f);

    public static readonly Instrument Tambourine = Drum("Tambourine", 0.2f, -35, 0.5f,
        Noise(9).BandPass(8600, 2).Decay(0.16f) + Struck(0.12f, 6100, 7900, 9200) * 0.2f, echo: 0.12f);

    public static readonly Instrument Conga = Drum("Conga", 0.35f, -29, -0.5f,
        Sine((232, 208, 0.04f)).Decay(0.28f) + Noise().BandPass(1200, 1.5f).Decay(0.02f) * 0.5f, echo: 0.2f);

    public static readonly Instrument HighConga = Drum("High conga", 0.25f, -30, 0.45f,
        Sine((345, 318, 0.03f)).Decay(0.18f) + Noise().BandPass(1800, 1.5f).Decay(0.015f) * 0.6f, echo: 0.2f);

    public static readonly Instrument Tom = Drum("Tom", 0.5f, -27, -0.25f,
        Sine((150, 96, 0.12f)).Decay(0.42f) + Noise().BandPass(900, 1).Decay(0.03f) * 0.4f, echo: 0.25f);

    public static readonly Instrument Crash = Drum("Crash", 2.4f, -34, -0.3f,
        Noise(10).HighPass(4200).Decay(2.2f) + Noise(11).BandPass(5600, 1.4f).Decay(1.2f) * 0.6f, echo: 0.3f);

    /// <summary>
    /// The seconds become Ringing, so keep them no shorter than the longest Decay in the sound: the
    /// snare has 0.32 against 0.24, the crash 2.4 against 2.2. Home can be a fixed 60 because the
    /// pitch is ignored.
    /// </summary>
    static Instrument Drum(string name, float seconds, float level, float pan, Tone sound, float echo) =>
        new(name, 60, (_, _) => sound) { IsDrum = true, Ringing = seconds, Level = level, Pan = pan, Echo = echo };
}
