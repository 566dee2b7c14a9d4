/*
 * Mixes the long background loops of fountain, surf and far traffic from noise and bubbles. The
 * swells go round a whole number of times in each loop, so length and rate must be changed
 * together.
 */
using Engine.Sound.Synthesis;
using static Engine.Sound.Synthesis.Waves;

namespace Content.Sounds;

/// <summary>What is always there.</summary>
static class City
{
    /// <summary>
    /// The deeper bubbles have their own seed, so that they do not follow the higher ones.
    /// </summary>
    [Asset("Sounds/City/Fountain")]
    static AudioClip Fountain() => Recording.Loop("Fountain", 8,
        Noise().BandPass(1500, 0.5f) * 0.35f
        + Noise(2).HighPass(4500) * 0.04f
        + Bubbles(140, 450, 2600) * 0.3f
        + Bubbles(25, 250, 700, seed: 2) * 0.4f,
        loudness: 0.4f);

    /// <summary>Waves that roll up a beach and run back through the sand.</summary>
    [Asset("Sounds/City/Surf")]
    static AudioClip Surf() => Recording.Loop("Surf", 12,
        Noise().BandPass(330, 0.5f).Tremolo(1 / 6f, 0.8f) * 2
        + Noise(2).BandPass(1100, 0.5f).Tremolo(1 / 6f, 0.95f, 0.9f)
        + Noise(3).BandPass(2900, 0.7f).Tremolo(1 / 6f, 1, 0.78f) * 0.6f
        + Noise(4).BandPass(700, 0.6f).Tremolo(0.25f, 0.9f, 0.3f) * 0.8f,
        loudness: 0.45f);

    /// <summary>Far traffic: heard everywhere, noticed only when it stops.</summary>
    [Asset("Sounds/City/Hum")]
    static AudioClip Hum() => Recording.StereoLoop("CityHum", 16, FarTraffic(seed: 1), FarTraffic(seed: 5), loudness: 0.15f);

    /// <summary>
    /// Uses up three seeds in a row. Hum passes 1 and 5, so left has 1 to 3 and right 5 to 7; with
    /// 1 and 2 the sides would share noise. In 16 seconds the tremolos swing 2 and 3 times.
    /// </summary>
    static Tone FarTraffic(int seed) =>
        Noise(seed).LowPass(160) * 3
        + Noise(seed + 1).BandPass(420, 0.7f).Tremolo(0.125f, 0.6f)
        + Noise(seed + 2).BandPass(900, 1).Tremolo(0.1875f, 0.9f) * 0.3f;
}
