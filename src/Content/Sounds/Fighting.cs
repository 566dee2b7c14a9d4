using Content.Music;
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
        + Slap(1900),
        loudness: 0.8f);

    [Asset("Sounds/Fighting/Kick")]
    static AudioClip Kick() => Recording.Once("Kick", 0.35f,
        (Sine((170, 55, 0.1f)).Decay(0.22f) * 1.2f
        + Noise().LowPass((1800, 350, 0.1f)).Decay(0.14f) * 4).Drive(1.8f)
        + Slap(1400),
        loudness: 0.9f);

    /// <summary>Of knuckles or a sole on skin and cloth.</summary>
    static Tone Slap(float hertz) => Noise(2).BandPass(hertz, 1).Attack(0.002f).Held(0.018f, 0.025f) * 3.5f;

    /// <summary>A body is hit: cloth and flesh, hardly any tone.</summary>
    [Asset("Sounds/Fighting/Hit")]
    static AudioClip Hit() => Recording.Once("Hit", 0.22f,
        Noise().BandPass((1200, 500, 0.06f), 0.9f).Decay(0.24f) * 4
        + Sine((150, 90)).Decay(0.12f) * 0.6f
        + Slap(1600) * 0.7f,
        loudness: 0.85f);
}
