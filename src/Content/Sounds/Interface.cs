using Content.Music;
using Engine.Sound.Synthesis;
using static Engine.Sound.Synthesis.Waves;

namespace Content.Sounds;

/// <summary>Buttons and rewards: small, dry and in one key, C major.</summary>
static class Interface
{
    [Asset("Sounds/Interface/Click")]
    static AudioClip Click() => Recording.Once("Click", 0.14f,
        Struck(0.1f, 784, 1568)
        + Noise().BandPass(3500, 1).Decay(0.012f) * 0.6f,
        loudness: 0.5f);

    [Asset("Sounds/Interface/Back")]
    static AudioClip Back() => Recording.Once("Back", 0.18f,
        Struck(0.08f, 659, 1318)
        + Struck(0.1f, 523, 1046).At(0.06f),
        loudness: 0.45f);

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
        loudness: 0.6f);

    /// <summary>One more star: the police pass it on over their radio.</summary>
    [Asset("Sounds/Interface/Wanted")]
    static AudioClip Wanted() => Recording.Once("Wanted", 0.7f,
        Bleep(988, 0) + Bleep(1319, 0.13f) + Bleep(988, 0.26f) + Noise().BandPass(1900, 1.2f).Swell(0.05f, 0.16f).At(0.42f) * 0.7f,
        loudness: 0.45f);

    /// <summary>Handcuffs close, and a heavy door after them.</summary>
    [Asset("Sounds/Interface/Busted")]
    static AudioClip Busted() => Recording.Once("Busted", 2.2f,
        Cuff(0) + Cuff(0.05f) + Cuff(0.1f) + Cuff(0.15f) * 1.4f + Cuff(0.42f) + Cuff(0.47f) + Cuff(0.52f) * 1.4f
        + (Struck(1.1f, 196, 311, 523, 932, 1480) + Noise(3).BandPass(500, 0.7f).Decay(0.25f) * 3).At(0.85f).Room(0.6f, 0.2f),
        loudness: 0.7f);

    /// <summary>Up to the top of the chord, and held there: well done.</summary>
    [Asset("Sounds/Interface/ErrandDone")]
    static AudioClip ErrandDone() => Recording.Once("ErrandDone", 2.4f,
        Brass(392, 0, 0.13f) + Brass(523, 0.15f, 0.13f) + Brass(659, 0.3f, 0.13f)
        + Brass(523, 0.45f, 1.1f) * 0.7f + Brass(659, 0.45f, 1.1f) * 0.7f + Brass(784, 0.45f, 1.1f)
        + Struck(0.9f, 1047, 2093, 3140).At(0.45f) * 0.5f, loudness: 0.55f);

    /// <summary>Down again, and not too sadly: one may try once more.</summary>
    [Asset("Sounds/Interface/ErrandFailed")]
    static AudioClip ErrandFailed() => Recording.Once("ErrandFailed", 1.9f,
        Brass(392, 0, 0.24f) + Brass(349, 0.28f, 0.24f) + Brass(311, 0.56f, 0.9f) + Brass(196, 0.56f, 0.9f) * 0.7f, loudness: 0.5f);

    static Tone Bleep(float hertz, float at) => (Square(hertz).LowPass(3200) * 0.5f + Sine(hertz)).Attack(0.004f).Held(0.1f, 0.02f).At(at);

    static Tone Cuff(float at) => (Struck(0.09f, 1870, 2960, 4310) + Noise(2).BandPass(2600, 1).Decay(0.02f) * 2).At(at);

    static Tone Brass(float hertz, float at, float seconds) =>
        (Saw(hertz) + Saw(hertz * 1.004f) * 0.6f).LowPass(hertz * 4).Attack(0.025f).Held(seconds, 0.25f).Room(0.3f, 0.15f).At(at);
}
