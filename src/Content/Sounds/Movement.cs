using Engine.Sound.Synthesis;
using static Engine.Sound.Synthesis.Waves;

namespace Content.Sounds;

/// <summary>A body in the air, on the ground and in the water.</summary>
static class Movement
{
    [Asset("Sounds/Movement/Jump")]
    static AudioClip Jump() => Recording.Once("Jump", 0.3f,
        Noise().BandPass((500, 1500), 1).Swell(0.07f, 0.28f)
        + Noise(2).BandPass(2600, 1).Decay(0.04f) * 0.6f
        + Sine((130, 210, 0.12f)).Decay(0.12f) * 0.3f,
        loudness: 0.4f);

    [Asset("Sounds/Movement/Land")]
    static AudioClip Land() => Recording.Once("Land", 0.35f,
        Sine((160, 60, 0.12f)).Decay(0.2f)
        + Noise().LowPass((1600, 300, 0.15f)).Decay(0.14f) * 2.5f
        + Noise(2).BandPass(2200, 1).Decay(0.05f).At(0.04f) * 0.5f,
        loudness: 0.5f);

    [Asset("Sounds/Movement/Splash")]
    static AudioClip Splash() => Recording.Once("Splash", 1.3f,
        Sine((160, 55, 0.15f)).Decay(0.25f) * 0.7f
        + Noise().BandPass((700, 2600, 0.3f), 0.7f).Attack(0.01f).Decay(0.7f)
        + Noise(2).HighPass(3500).Swell(0.12f, 0.9f) * 0.12f
        + Bubbles(60, 500, 2200).Swell(0.4f, 1.25f) * 0.5f,
        loudness: 0.7f);
}
