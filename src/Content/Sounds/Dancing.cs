/*
 * Makes the one-shot sounds of the dance game: struck notes for progress, and voices for applause.
 * Cheer is a single voice, and Crowd layers four of them over noise. The results are mixed from
 * these with At, which sets when each part begins.
 */
using Engine.Sound.Synthesis;
using static Engine.Sound.Synthesis.Waves;

namespace Content.Sounds;

/// <summary>What is heard over a loud song: snaps of fingers, and people who cheer.</summary>
static class Dancing
{
    /// <summary>
    /// The second burst comes 0.008 seconds after the first, too close to be heard apart, and so
    /// thickens the snap.
    /// </summary>
    [Asset("Sounds/Dancing/Hit")]
    static AudioClip Hit() => Recording.Once("Hit", 0.3f,
        (Noise(2).Decay(0.012f) + Noise(3).Decay(0.06f).At(0.008f)).BandPass(2300, 1.1f) * 1.5f + Struck(0.2f, 1568, 3136) * 0.5f,
        loudness: 0.7f);

    /// <summary>
    /// Falls in pitch and has no struck note, which sets it apart from a hit.
    /// </summary>
    [Asset("Sounds/Dancing/Miss")]
    static AudioClip Miss() => Recording.Once("Miss", 0.35f,
        (Saw((190, 110, 0.2f)).LowPass(900) + Noise().BandPass(400, 1) * 0.5f).Decay(0.2f), loudness: 0.5f);

    /// <summary>
    /// Three rising notes, each with its octave, 0.07 seconds apart.
    /// </summary>
    [Asset("Sounds/Dancing/ComboUp")]
    static AudioClip ComboUp() => Recording.Once("ComboUp", 0.8f,
        Struck(0.3f, 784, 1568) + Struck(0.3f, 1047, 2093).At(0.07f) + Struck(0.5f, 1568, 3136).At(0.14f), loudness: 0.6f);

    /// <summary>
    /// The higher tones are about two, three and four times 1047, so they blend into one bell.
    /// </summary>
    [Asset("Sounds/Dancing/Star")]
    static AudioClip Star() => Recording.Once("Star", 1,
        Struck(0.8f, 1047, 2093, 3140, 4186) + Crackle(40).BandPass(6000, 12).Swell(0.1f, 0.8f) * 6,
        loudness: 0.6f);

    /// <summary>
    /// Two equal notes and a higher one, 0.4 seconds apart, count the dancer in.
    /// </summary>
    [Asset("Sounds/Dancing/Ready")]
    static AudioClip Ready() => Recording.Once("Ready", 1.6f,
        Struck(0.25f, 523, 1046) + Struck(0.25f, 523, 1046).At(0.4f) + Struck(0.7f, 784, 1568, 2352).At(0.8f)
        + Cheer(330, 0.6f).At(0.85f) * 0.6f,
        loudness: 0.55f);

    /// <summary>
    /// Climbs a major chord, 523, 659, 784 and 1047, and stays longest on the top note.
    /// </summary>
    [Asset("Sounds/Dancing/Won")]
    static AudioClip Won() => Recording.Once("Won", 2.6f,
        Struck(0.4f, 523, 1046) + Struck(0.4f, 659, 1318).At(0.12f) + Struck(0.4f, 784, 1568).At(0.24f)
        + Struck(1.4f, 1047, 2093, 3140).At(0.36f) * 1.3f + Crowd(1.8f).At(0.2f), loudness: 0.65f);

    /// <summary>Kind, as from somebody who pats you on the back.</summary>
    [Asset("Sounds/Dancing/Over")]
    static AudioClip Over() => Recording.Once("Over", 1.5f,
        Struck(0.5f, 659, 1318) + Struck(0.5f, 587, 1174).At(0.22f) + Struck(0.9f, 440, 880).At(0.44f), loudness: 0.5f);

    [Asset("Sounds/Dancing/Cheer")]
    static AudioClip SmallCheer() => Recording.Once("Cheer", 1.2f, Crowd(0.9f), loudness: 0.6f);

    /// <summary>
    /// The second crowd starts later and is shorter, so its voices glide faster and it is no mere
    /// echo.
    /// </summary>
    [Asset("Sounds/Dancing/BigCheer")]
    static AudioClip BigCheer() => Recording.Once("BigCheer", 2, Crowd(1.7f) + Crowd(1.4f).At(0.17f), loudness: 0.7f);

    /// <summary>
    /// Pitches, starts and lengths differ so that the voices do not melt into one. The third can
    /// outlast the given time a little: for 0.9 it ends at 0.11 + 0.81 = 0.92, so a recording needs
    /// some room at the end.
    /// </summary>
    static Tone Crowd(float seconds) =>
        Cheer(290, seconds) + Cheer(370, seconds * 0.8f).At(0.05f) + Cheer(450, seconds * 0.9f).At(0.11f)
        + Cheer(520, seconds * 0.7f).At(0.02f)
        + Noise().BandPass(1900, 0.7f).Swell(seconds * 0.3f, seconds) * 0.25f;

    /// <summary>One voice that goes up: "woo!"</summary>
    static Tone Cheer(float hertz, float seconds)
    {
        // One source for both bands, which act as the resonances of a mouth. The pitch climbs
        // during the first 60 percent: 290 reaches 493 after 0.54 of 0.9 seconds.
        var throat = Saw((hertz, hertz * 1.7f, seconds * 0.6f));
        return (throat.BandPass(480, 4) * 1.4f + throat.BandPass(1050, 6) * 0.6f).Swell(seconds * 0.25f, seconds);
    }
}
