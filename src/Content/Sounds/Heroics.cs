using Engine.Sound.Synthesis;
using static Engine.Sound.Synthesis.Waves;

namespace Content.Sounds;

/// <summary>The hero on his rope, in the air, in the water, and when he finds something.</summary>
static class Heroics
{
    [Asset("Sounds/Rope/Snap")]
    static AudioClip Snap() => Rope("RopeSnap", 1, 420);

    [Asset("Sounds/Rope/Whip")]
    static AudioClip Whip() => Rope("RopeWhip", 3, 520);

    /// <summary>The source's pitch rises with the effort.</summary>
    [Asset("Sounds/Hero/Flight")]
    static AudioClip Flight() => Recording.Loop("Flight", 2,
        Noise().BandPass(420, 1.2f) * 0.8f + Noise(2).BandPass(1150, 3) * 0.25f + Sine(92) * 0.12f + Sine(138) * 0.08f, loudness: 0.15f);

    /// <summary>Air under large feathers, on their way down.</summary>
    [Asset("Sounds/Hero/WingBeat")]
    static AudioClip WingBeat() => Recording.Once("WingBeat", 0.45f,
        Noise().BandPass((260, 620, 0.2f), 0.9f).Swell(0.12f, 0.4f) + Noise(2).BandPass((900, 1700, 0.2f), 1.4f).Swell(0.1f, 0.28f) * 0.25f,
        loudness: 0.3f);

    [Asset("Sounds/Swimming/StrokeLeft")]
    static AudioClip StrokeLeft() => Stroke("StrokeLeft", 1, 900);

    [Asset("Sounds/Swimming/StrokeRight")]
    static AudioClip StrokeRight() => Stroke("StrokeRight", 4, 1100);

    [Asset("Sounds/Wading/Slosh")]
    static AudioClip Slosh() => Recording.Once("Slosh", 0.45f,
        Noise().BandPass((500, 1500, 0.2f), 0.8f).Swell(0.1f, 0.42f) + Bubbles(40, 400, 1400).Swell(0.15f, 0.42f) * 0.6f, loudness: 0.3f);

    [Asset("Sounds/Paddling/Left")]
    static AudioClip PaddleLeft() => Paddle("PaddleLeft", 6, 2100);

    [Asset("Sounds/Paddling/Right")]
    static AudioClip PaddleRight() => Paddle("PaddleRight", 9, 2500);

    [Asset("Sounds/Hero/Heal")]
    static AudioClip Heal() => Recording.Once("Heal", 0.9f,
        Pluck(523, 0.6f) + Pluck(659, 0.6f).At(0.08f) + Pluck(784, 0.7f).At(0.16f), loudness: 0.4f);

    /// <summary>Something meets his own body: he feels it more than he hears it.</summary>
    [Asset("Sounds/Hero/Hurt")]
    static AudioClip Hurt() => Recording.Once("Hurt", 0.4f,
        (Sine((210, 95, 0.1f)).Decay(0.25f) + Noise().BandPass((1000, 420, 0.12f), 0.8f).Decay(0.3f) * 5).Drive(1.5f),
        loudness: 0.75f);

    [Asset("Sounds/Hero/Armor")]
    static AudioClip Armor() => Recording.Once("Armor", 0.6f,
        Struck(0.3f, 310, 742, 1250, 2100) * 0.7f + Struck(0.25f, 390, 930, 1610).At(0.12f) * 0.8f
        + Noise().BandPass(2600, 1).Decay(0.05f), loudness: 0.4f);

    /// <summary>It leaves the hand with a crack and sings on its way.</summary>
    static AudioClip Rope(string name, int seed, float pitch) => Recording.Once(name, 0.5f,
        Noise(seed).BandPass((3200, 900, 0.1f), 0.9f).Decay(0.07f) * 1.5f
        + Noise(seed + 1).BandPass((900, 3400, 0.4f), 2).Swell(0.1f, 0.45f) * 0.5f
        + Sine((pitch, pitch * 2.4f, 0.35f)).Decay(0.25f) * 0.15f, loudness: 0.45f);

    /// <summary>The sole slaps on a film of water, and drops patter down after it.</summary>
    static AudioClip Paddle(string name, int seed, float pitch) => Recording.Once(name, 0.32f,
        Noise(seed).BandPass((pitch, pitch * 0.6f, 0.06f), 0.9f).Attack(0.004f).Decay(0.06f)
        + Bubbles(45, 1300, 3600, seed).Swell(0.06f, 0.3f) * 0.35f, loudness: 0.22f);

    static AudioClip Stroke(string name, int seed, float pitch) => Recording.Once(name, 0.5f,
        Noise(seed).BandPass((pitch, pitch * 2, 0.15f), 0.8f).Attack(0.02f).Decay(0.25f)
        + Bubbles(50, 500, 1900, seed).Swell(0.2f, 0.48f) * 0.4f, loudness: 0.3f);
}
