/*
 * Makes the one-shot noises of the clown car by adding up short tones, with At delaying the later
 * ones. Squeeze, Slide and Drum are the building blocks that several noises share or repeat. A
 * recording must be longer than its last part: the second honk ends at 0.26 + 0.26 = 0.52 of 0.75
 * seconds.
 */
using Engine.Sound.Synthesis;
using static Engine.Sound.Synthesis.Waves;

namespace Content.Sounds;

/// <summary>The noises of the clown car.</summary>
static class Clown
{
    /// <summary>A rubber ball squeezed twice.</summary>
    [Asset("Sounds/Clown/Honk")]
    static AudioClip Honk() => Recording.Once("ClownHonk", 0.75f, Squeeze(0.16f) + Squeeze(0.26f).At(0.26f), loudness: 0.7f);

    /// <summary>Up and down again.</summary>
    [Asset("Sounds/Clown/Whistle")]
    static AudioClip Whistle() => Recording.Once("ClownWhistle", 1.1f,
        Slide(520, 1650, 0.45f) + Slide(1650, 420, 0.55f).At(0.47f), loudness: 0.55f);

    /// <summary>What follows a bad joke.</summary>
    [Asset("Sounds/Clown/Rimshot")]
    static AudioClip Rimshot() => Recording.Once("ClownRimshot", 1.6f,
        Drum(1) + Drum(2).At(0.17f) + Sine((120, 62)).Decay(0.12f).At(0.5f) * 1.6f
        + Noise(3).HighPass(4200).Decay(0.5f).At(0.5f) * 0.7f, loudness: 0.65f);

    /// <summary>
    /// Voices shapes this one, so its length is not set here.
    /// </summary>
    [Asset("Sounds/Clown/Laugh")]
    static AudioClip Laugh() => Voices.Laugh("ClownLaugh", pitch: 345, fall: 16, times: 7);

    /// <summary>A spring.</summary>
    [Asset("Sounds/Clown/Boing")]
    static AudioClip Boing() => Recording.Once("ClownBoing", 1,
        (Saw((95, 240, 0.5f)).BandPass(700, 3) + Sine((190, 480, 0.5f)) * 0.7f).Tremolo(17, 0.7f).Decay(0.35f), loudness: 0.65f);

    /// <summary>
    /// Down, then up: the second tone starts at 0.17, just after the first has ended at 0.16.
    /// </summary>
    [Asset("Sounds/Clown/Gulp")]
    static AudioClip Gulp() => Recording.Once("ClownGulp", 0.5f,
        Sine((240, 90, 0.14f)).Swell(0.03f, 0.16f) * 1.4f + Sine((130, 430, 0.12f)).Swell(0.05f, 0.15f).At(0.17f)
        + Bubbles(30, 200, 600).Swell(0.05f, 0.3f).At(0.1f) * 0.4f,
        loudness: 0.8f);

    /// <summary>A cork, a bang, and somebody who flies.</summary>
    [Asset("Sounds/Clown/Shot")]
    static AudioClip Shot() => Recording.Once("ClownShot", 1.5f,
        (Sine((190, 46, 0.16f)).Decay(0.22f) * 2 + Noise().LowPass((3600, 300, 0.2f)).Decay(0.16f) * 1.6f).Drive(1.4f)
        + Slide(1500, 500, 1.1f).At(0.14f) * 0.35f, loudness: 0.85f);

    /// <summary>
    /// The two waves start and end one hertz apart and cross midway, which makes the note rough.
    /// </summary>
    static Tone Squeeze(float seconds) =>
        (Saw((340, 300, seconds)).BandPass(900, 2.5f) + Square((341, 299, seconds)).BandPass(1700, 4) * 0.6f).Swell(0.02f, seconds);

    /// <summary>
    /// The glide lasts as long as the swell, so the pitch arrives just as the sound ends. A trace
    /// of noise serves as breath.
    /// </summary>
    static Tone Slide(float from, float to, float seconds) =>
        (Sine((from, to, seconds)) + Noise().BandPass(2600, 1) * 0.06f).Swell(0.04f, seconds);

    /// <summary>
    /// Another seed gives another rattle, so two strokes in a row do not sound copied.
    /// </summary>
    static Tone Drum(int seed) => Noise(seed).BandPass(1500, 0.7f).Decay(0.07f) * 1.6f + Sine((230, 160)).Decay(0.06f);
}
