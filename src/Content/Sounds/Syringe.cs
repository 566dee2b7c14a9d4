/*
 * Makes the dart, the pumping loop and the burst, and a set of three laughs that Voices.Laugh
 * supplies as one asset.
 */
using Engine.Sound.Synthesis;
using static Engine.Sound.Synthesis.Waves;

namespace Content.Sounds;

/// <summary>A dart, and what swells until it bursts.</summary>
static class Syringe
{
    /// <summary>
    /// Noise and sine both slide down, as of something that flies away.
    /// </summary>
    [Asset("Sounds/Syringe/Dart")]
    static AudioClip Dart() => Recording.Once("Dart", 0.4f,
        Noise().BandPass((3200, 900, 0.12f), 1.5f).Decay(0.16f) * 3 + Sine((620, 180, 0.08f)).Decay(0.08f), loudness: 0.6f);

    /// <summary>Whoever shoots it enjoys it.</summary>
    [Asset("Sounds/Syringe/Taunts")]
    static AudioClipsAsset Taunts() => new()
    {
        clips = [Voices.Laugh("Chuckle", 150, 6, 3), Voices.Laugh("Snigger", 190, 10, 5), Voices.Laugh("DeepLaugh", 118, 3, 4)],
    };

    /// <summary>
    /// Two pulses fit the loop of one second, and both layers share the same tremolo.
    /// </summary>
    [Asset("Sounds/Syringe/Pump")]
    static AudioClip Pump() => Recording.Loop("Pump", 1,
        Noise().BandPass(700, 2).Tremolo(2, 1) * 2 + Sine(110).Tremolo(2, 1) * 0.5f, loudness: 0.5f);

    /// <summary>
    /// Drive roughens only the blast; the bubbles are added after it.
    /// </summary>
    [Asset("Sounds/Syringe/Burst")]
    static AudioClip Burst() => Recording.Once("Burst", 0.7f,
        (Noise().LowPass((5000, 400, 0.1f)).Decay(0.14f) * 4 + Sine((190, 50, 0.12f)).Decay(0.2f)).Drive(1.8f) + Bubbles(50, 200, 900)
            .Swell(0.1f, 0.6f) * 0.6f, loudness: 0.9f);
}
