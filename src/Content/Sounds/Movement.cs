/*
 * Makes the single clips for a body that jumps, lands, grips, throws or falls into water. Every
 * method layers filtered noise with tones, crackle or bubbles and passes the sum to
 * Recording.Once. The direction of a slide tells the movement: pitch and band rise for a jump and
 * fall for a landing.
 */
using Engine.Sound.Synthesis;
using static Engine.Sound.Synthesis.Waves;

namespace Content.Sounds;

/// <summary>A body in the air, on the ground and in the water.</summary>
static class Movement
{
    /// <summary>
    /// The short noise at 2600 is the push from the ground; the sine climbs from 130 to 210 below
    /// the rush of air.
    /// </summary>
    [Asset("Sounds/Movement/Jump")]
    static AudioClip Jump() => Recording.Once("Jump", 0.3f,
        Noise().BandPass((500, 1500), 1).Swell(0.07f, 0.28f)
        + Noise(2).BandPass(2600, 1).Decay(0.04f) * 0.6f
        + Sine((130, 210, 0.12f)).Decay(0.12f) * 0.3f,
        loudness: 0.4f);

    /// <summary>
    /// The last noise comes 0.04 late, as a second, lighter contact after the thud.
    /// </summary>
    [Asset("Sounds/Movement/Land")]
    static AudioClip Land() => Recording.Once("Land", 0.35f,
        Sine((160, 60, 0.12f)).Decay(0.2f) * 0.7f
        + Noise().BandPass((1100, 350, 0.15f), 0.7f).Decay(0.2f) * 4
        + Noise(2).BandPass(2200, 1).Decay(0.05f).At(0.04f) * 0.5f,
        loudness: 0.65f);

    /// <summary>A hand finds a hold on a wall, and a foot scrapes after it.</summary>
    [Asset("Sounds/Movement/Grip")]
    static AudioClip Grip() => Recording.Once("Grip", 0.3f,
        Noise().BandPass(1300, 0.8f).Decay(0.09f) * 3 + Struck(0.08f, 240, 530) * 0.8f
        + (Noise(2).BandPass((1900, 1200, 0.15f), 1.2f) + Crackle(400).BandPass(2400, 2) * 3).Swell(0.06f, 0.16f).At(0.11f) * 0.7f,
        loudness: 0.35f);

    /// <summary>An arm that throws with all its strength.</summary>
    [Asset("Sounds/Movement/Throw")]
    static AudioClip Throw() => Recording.Once("Throw", 0.4f,
        Noise().BandPass((450, 2100, 0.16f), 1.4f).Swell(0.15f, 0.34f) + Noise(2).BandPass((900, 500, 0.2f), 3).Swell(0.12f, 0.3f) * 0.5f,
        loudness: 0.5f);

    /// <summary>
    /// The layers take turns: the thud fades first, the spray hangs on, and the bubbles reach their
    /// height at 0.4 and end at 1.25, before the clip does at 1.3.
    /// </summary>
    [Asset("Sounds/Movement/Splash")]
    static AudioClip Splash() => Recording.Once("Splash", 1.3f,
        Sine((160, 55, 0.15f)).Decay(0.25f) * 0.7f
        + Noise().BandPass((700, 2600, 0.3f), 0.7f).Attack(0.01f).Decay(0.7f)
        + Noise(2).HighPass(3500).Swell(0.12f, 0.9f) * 0.12f
        + Bubbles(60, 500, 2200).Swell(0.4f, 1.25f) * 0.5f,
        loudness: 0.7f);
}
