/*
 * Synthesises the salon's sounds by adding up tones that are each shifted to their moment. Each
 * method is registered under its asset path, the name by which other code loads the clip, as the
 * shop door does with the bell; a path must be changed in both places.
 */
using Engine.Sound.Synthesis;
using static Engine.Sound.Synthesis.Waves;

namespace Content.Places.Salon;

static class SalonSounds
{
    /// <summary>Two friendly notes.</summary>
    [Asset("Sounds/Salon/DoorBell")]
    static AudioClip DoorBell() => Recording.Once("DoorBell", 1.2f,
        Struck(0.5f, 1319, 2637, 3960) + Struck(0.7f, 1047, 2093, 3140).At(0.22f), loudness: 0.25f);

    /// <summary>Snip, snip, and a moment to look.</summary>
    [Asset("Sounds/Salon/Scissors")]
    static AudioClip Scissors() => Recording.Loop("Scissors", Colleague.Seconds,
        Snip(0.3f) + Snip(0.7f) + Snip(1.1f) + Snip(2.3f) + Snip(2.7f), loudness: 0.1f);

    [Asset("Sounds/Salon/Snip")]
    static AudioClip OneSnip() => Recording.Once("Snip", 0.35f, Snip(0) + Snip(0.13f), loudness: 0.45f);

    /// <summary>The scissors run up a scale.</summary>
    [Asset("Sounds/Salon/LevelUp")]
    static AudioClip LevelUp() => Recording.Once("LevelUp", 1.4f,
        Snip(0) + Struck(0.3f, 784, 1568).At(0.05f) + Snip(0.15f) + Struck(0.3f, 988, 1976).At(0.2f) + Snip(0.3f)
            + Struck(0.9f, 1568, 3136, 4704).At(0.35f), loudness: 0.5f);

    /// <summary>
    /// A burst of noise and, 0.05 later, a faint ring. The last At shifts both, so Snip(0.3f) cuts
    /// at 0.3 and rings at 0.35.
    /// </summary>
    static Tone Snip(float at) => (Noise().BandPass(5200, 3).Decay(0.03f) + Struck(0.05f, 4100, 6300).At(0.05f) * 0.4f).At(at);
}
