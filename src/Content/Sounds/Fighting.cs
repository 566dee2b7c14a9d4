using Engine.Sound.Synthesis;
using static Engine.Sound.Synthesis.Waves;

namespace Content.Sounds;

/// <summary>Fists, feet and what they meet. Short and deep, so that a row of blows stays clear.</summary>
static class Fighting
{
    [Asset("Sounds/Fighting/Whoosh")]
    static AudioClip Whoosh() => Recording.Once("Whoosh", 0.3f,
        Noise().BandPass((500, 1900, 0.14f), 1.6f).Swell(0.12f, 0.28f)
        + Noise(2).HighPass(3000).Swell(0.13f, 0.22f) * 0.12f,
        loudness: 0.4f);

    [Asset("Sounds/Fighting/Punch")]
    static AudioClip Punch() => Recording.Once("Punch", 0.25f,
        (Sine((240, 80, 0.07f)).Decay(0.13f)
        + Noise().BandPass((1900, 600, 0.05f), 0.8f).Decay(0.08f) * 4).Drive(1.6f)
        + Noise(2).HighPass(2500).Decay(0.02f) * 0.8f,
        loudness: 0.8f);

    [Asset("Sounds/Fighting/Kick")]
    static AudioClip Kick() => Recording.Once("Kick", 0.35f,
        (Sine((170, 55, 0.1f)).Decay(0.22f) * 1.2f
        + Noise().LowPass((1800, 350, 0.1f)).Decay(0.14f) * 4).Drive(1.8f)
        + Noise(2).BandPass(1900, 1).Decay(0.03f) * 0.6f,
        loudness: 0.9f);

    /// <summary>A body is hit: cloth and flesh, hardly any tone.</summary>
    [Asset("Sounds/Fighting/Hit")]
    static AudioClip Hit() => Recording.Once("Hit", 0.22f,
        Noise().BandPass((1200, 500, 0.06f), 0.9f).Decay(0.12f) * 4
        + Sine((150, 90)).Decay(0.09f) * 0.6f
        + Crackle(600).BandPass(1700, 1).Decay(0.08f) * 4,
        loudness: 0.7f);
}
