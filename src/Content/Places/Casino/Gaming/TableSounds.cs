/*
 * Mixes the sounds of the gaming tables from noise and struck tones instead of loading recordings.
 * The Asset attributes give the names a clip is asked for by, and several names may lead to one
 * clip. Chip and Collect are both made of Clack, so a change there alters both.
 */
using Engine.Sound.Synthesis;
using static Engine.Sound.Synthesis.Waves;

namespace Content.Places.Casino.Gaming;

/// <summary>Clay, card and luck, heard from a stool away. The roulette table asks for its sounds by their short names.</summary>
static class TableSounds
{
    /// <summary>
    /// The card slides first, as a swell of bright noise, and lands at 0.24 seconds with a short,
    /// duller knock.
    /// </summary>
    [Asset("Places/Casino/Card")]
    static AudioClip Card() => Recording.Once("Card", 0.34f,
        Noise().BandPass(3600, 0.8f).Swell(0.03f, 0.2f) * 1.4f + Noise(2).BandPass(900, 1.2f).Decay(0.03f).At(0.24f) * 4, loudness: 0.25f);

    /// <summary>
    /// One chip settling: the clacks follow at gaps of 0.055 and 0.035 seconds, each half as loud
    /// as the one before.
    /// </summary>
    [Asset("chip"), Asset("Places/Casino/Chip")]
    static AudioClip Chip() => Recording.Once("Chip", 0.22f, Clack(0) + Clack(0.055f) * 0.5f + Clack(0.09f) * 0.25f, loudness: 0.6f);

    /// <summary>
    /// Uneven gaps and strengths make a heap of chips out of one clack; the noise beneath is the
    /// sweep over the felt.
    /// </summary>
    [Asset("collect"), Asset("Places/Casino/Collect")]
    static AudioClip Collect() => Recording.Once("Collect", 0.9f,
        Clack(0) + Clack(0.09f) * 0.8f + Clack(0.16f) + Clack(0.26f) * 0.7f + Clack(0.33f) * 0.9f + Clack(0.45f) * 0.5f + Clack(0.6f) * 0.4f
        + Noise(3).BandPass(1400, 1).Swell(0.1f, 0.6f) * 0.5f,
        loudness: 0.6f);

    /// <summary>
    /// A rising G major chord. The overtones are whole multiples of each note, which makes it ring
    /// clearly in tune, unlike the clack of the chips.
    /// </summary>
    [Asset("win"), Asset("Places/Casino/Win")]
    static AudioClip Win() => Recording.Once("Win", 1.6f,
        Struck(0.3f, 784, 1568, 2352) + Struck(0.3f, 988, 1976).At(0.1f) + Struck(0.4f, 1175, 2350).At(0.2f)
        + Struck(0.9f, 1568, 3136, 4704).At(0.32f) * 1.2f,
        loudness: 0.6f);

    /// <summary>The ball jumps over the walls between the pockets.</summary>
    [Asset("Places/Casino/Ivory")]
    static AudioClip Ivory() => Recording.Once("Ivory", 0.09f,
        Struck(0.03f, 1850, 3140, 4470) + Noise(6).BandPass(3000, 2).Decay(0.008f) * 2);

    [Asset("press_but")]
    static AudioClip Button() => Recording.Once("Button", 0.3f, Struck(0.4f, 784, 1568) + Noise().BandPass(3500, 1).Decay(0.012f) * 0.6f);

    /// <summary>Ivory on varnish, round and round.</summary>
    [Asset("wheel_sound")]
    static AudioClip Rolling() => Recording.Loop("Rolling", 2.4f,
        Noise(7).BandPass(620, 2.2f).Tremolo(2.5f, 0.5f) + Noise(8).BandPass(2300, 3).Tremolo(5, 0.7f) * 0.4f);

    /// <summary>Two chips that meet.</summary>
    static Tone Clack(float at) =>
        (Struck(0.035f, 2450, 3720, 5230) + Noise(5).BandPass(4200, 1.5f).Decay(0.012f) * 3).At(at);
}
