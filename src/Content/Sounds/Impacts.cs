/*
 * Builds one clip for each thing that can be struck, from stone and metal to leaves and wood. Each
 * method sums a few layers and hands the sum to Recording.Once with a name, a length and a
 * loudness. A factor binds to its own layer before the sum, so it shifts the balance between blow,
 * ring and debris. No method calls another or shares state.
 */
using Engine.Sound.Synthesis;
using static Engine.Sound.Synthesis.Waves;

namespace Content.Sounds;

/// <summary>What shots, blows and vehicles strike from the things they hit.</summary>
static class Impacts
{
    /// <summary>
    /// The crackle swells after the blow and ends at 0.33, just inside the 0.35 of the clip.
    /// </summary>
    [Asset("Sounds/Impacts/Stone")]
    static AudioClip Stone() => Recording.Once("ImpactOnStone", 0.35f,
        Noise().BandPass((3200, 1400, 0.08f), 1).Decay(0.06f) * 3
        + Struck(0.05f, 620, 1730)
        + Crackle(200).BandPass(2600, 3).Swell(0.05f, 0.33f) * 4,
        loudness: 0.7f);

    /// <summary>
    /// The tones are no whole multiples of the lowest (2890 / 1240 is about 2.3), so they clang
    /// instead of forming one note.
    /// </summary>
    [Asset("Sounds/Impacts/Metal")]
    static AudioClip Metal() => Recording.Once("ImpactOnMetal", 0.6f,
        Struck(0.3f, 1240, 2890, 4620, 6710)
        + Noise().HighPass(3000).Decay(0.03f) * 1.5f
        + Sine((5200, 3600, 0.4f)).Decay(0.15f) * 0.12f,
        loudness: 0.7f);

    /// <summary>
    /// Nothing is struck here, so nothing rings.
    /// </summary>
    [Asset("Sounds/Impacts/Flesh")]
    static AudioClip Flesh() => Recording.Once("ImpactOnFlesh", 0.4f,
        Noise().LowPass((1300, 250, 0.1f)).Decay(0.1f) * 4
        + Bubbles(120, 250, 900).Swell(0.06f, 0.36f) * 0.9f,
        loudness: 0.6f);

    /// <summary>
    /// Both layers swell and neither starts with a decay, hence no hard blow.
    /// </summary>
    [Asset("Sounds/Impacts/Leaves")]
    static AudioClip Leaves() => Recording.Once("ImpactOnLeaves", 0.7f,
        Noise().BandPass((2600, 4600, 0.3f), 0.6f).Swell(0.06f, 0.6f)
        + Crackle(500).BandPass(3800, 2).Swell(0.1f, 0.65f) * 3,
        loudness: 0.4f);

    /// <summary>
    /// Nearly the dull thud of Flesh, but crackle follows it in place of bubbles.
    /// </summary>
    [Asset("Sounds/Impacts/Earth")]
    static AudioClip Earth() => Recording.Once("ImpactOnEarth", 0.4f,
        Noise().LowPass((1100, 200, 0.12f)).Decay(0.11f) * 4
        + Crackle(260).BandPass(1300, 1.5f).Swell(0.08f, 0.38f) * 3,
        loudness: 0.65f);

    /// <summary>
    /// The band of the noise rises, whereas in Flesh and Earth the filter falls.
    /// </summary>
    [Asset("Sounds/Impacts/Water")]
    static AudioClip Water() => Recording.Once("ImpactOnWater", 0.5f,
        Noise().BandPass((900, 3000, 0.12f), 0.8f).Decay(0.13f) * 1.8f
        + Bubbles(90, 500, 1800).Swell(0.1f, 0.48f) * 0.7f,
        loudness: 0.4f);

    /// <summary>A bush or a young tree under a car.</summary>
    [Asset("Sounds/Impacts/Branches")]
    static AudioClip Branches() => Recording.Once("Branches", 0.9f,
        Crackle(90).BandPass(900, 3).Decay(0.35f) * 12
        + Crackle(60, seed: 2).BandPass(2100, 4).Decay(0.3f) * 10
        + Noise().BandPass((3600, 1800, 0.5f), 0.6f).Swell(0.08f, 0.8f) * 1.2f
        + Sine((140, 60, 0.1f)).Decay(0.15f),
        loudness: 0.7f);

    /// <summary>
    /// The struck tones decay within 0.09, against 0.3 for Metal, which keeps them dry.
    /// </summary>
    [Asset("Sounds/Impacts/Wood")]
    static AudioClip Wood() => Recording.Once("WoodBreaks", 0.7f,
        Struck(0.09f, 210, 470, 890, 1640)
        + Crackle(140).BandPass(1400, 3).Decay(0.3f) * 10
        + Noise().BandPass(700, 1).Decay(0.05f) * 4,
        loudness: 0.7f);
}
