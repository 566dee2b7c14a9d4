using Engine.Sound.Synthesis;
using static Engine.Sound.Synthesis.Waves;

namespace Content.Sounds;

/// <summary>Buttons and rewards: small, dry and in one key, C major.</summary>
static class Interface
{
    [Asset("Sounds/Interface/Hover")]
    static AudioClip Hover() => Recording.Once("Hover", 0.06f, Sine(1047).Attack(0.004f).Decay(0.05f), loudness: 0.12f);

    [Asset("Sounds/Interface/Click")]
    static AudioClip Click() => Recording.Once("Click", 0.14f,
        Struck(0.1f, 784, 1568)
        + Noise().BandPass(3500, 1).Decay(0.012f) * 0.6f,
        loudness: 0.3f);

    [Asset("Sounds/Interface/Back")]
    static AudioClip Back() => Recording.Once("Back", 0.18f,
        Struck(0.08f, 659, 1318)
        + Struck(0.1f, 523, 1046).At(0.06f),
        loudness: 0.3f);

    [Asset("Sounds/Interface/Coin")]
    static AudioClip Coin() => Recording.Once("Coin", 0.7f,
        Struck(0.12f, 1568, 3136, 4710)
        + Struck(0.6f, 2093, 4186, 6290).At(0.07f) * 1.2f,
        loudness: 0.4f);

    /// <summary>Up the chord and a long glitter: the hero has learned something.</summary>
    [Asset("Sounds/Interface/LevelUp")]
    static AudioClip LevelUp() => Recording.Once("LevelUp", 1.9f,
        Struck(0.3f, 523, 1046, 1570)
        + Struck(0.3f, 659, 1318, 1977).At(0.11f)
        + Struck(0.35f, 784, 1568, 2352).At(0.22f)
        + Struck(0.9f, 1047, 2093, 3140, 4186).At(0.34f) * 1.3f
        + Crackle(60).BandPass(5200, 20).Swell(0.5f, 1.8f) * 10,
        loudness: 0.5f);
}
