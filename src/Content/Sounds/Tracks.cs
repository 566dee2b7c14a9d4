/*
 * Makes the signals of a race from two instruments: Horn for start and finish, Bells for the three
 * cheers. Both return to Recording.Once, Horn as a tone to be combined, Bells as a finished clip.
 */
using Engine.Sound.Synthesis;
using static Engine.Sound.Synthesis.Waves;

namespace Content.Sounds;

/// <summary>A race: lights that count down, horns at the finish, and a cheer of bells for every gate.</summary>
static class Tracks
{
    [Asset("Sounds/Tracks/Ready")]
    static AudioClip Ready() => Recording.Once("Ready", 1.3f, Horn(392, 0.16f) + Horn(392, 0.16f).At(0.5f), loudness: 0.4f);

    /// <summary>
    /// An octave above Ready, 784 against 392, and longer.
    /// </summary>
    [Asset("Sounds/Tracks/Go")]
    static AudioClip Go() => Recording.Once("Go", 0.9f, Horn(784, 0.5f), loudness: 0.45f);

    [Asset("Sounds/Tracks/End")]
    static AudioClip End() => Recording.Once("End", 2.4f,
        Horn(523, 0.16f) + Horn(659, 0.16f).At(0.17f) + Horn(784, 0.16f).At(0.34f)
        + (Horn(1047, 0.9f) + Horn(784, 0.9f) * 0.7f + Horn(659, 0.9f) * 0.6f).At(0.55f)
        + Crackle(60).BandPass(5200, 20).Swell(0.7f, 2.2f) * 8,
        loudness: 0.5f);

    [Asset("Sounds/Tracks/Success/Up")]
    static AudioClip Up() => Bells("Up", 784, 988, 1175);

    [Asset("Sounds/Tracks/Success/Wave")]
    static AudioClip Wave() => Bells("Wave", 1047, 784, 1319);

    [Asset("Sounds/Tracks/Success/High")]
    static AudioClip High() => Bells("High", 1175, 1319, 1568);

    /// <summary>
    /// Needs at least one note, since the first is read before the loop.
    /// </summary>
    static AudioClip Bells(string name, params float[] notes)
    {
        var all = Struck(0.4f, notes[0], notes[0] * 2);
        // Each note enters 0.09 after the one before: three start at 0, 0.09 and 0.18.
        for (var i = 1; i < notes.Length; i++)
            all += Struck(0.4f, notes[i], notes[i] * 2).At(i * 0.09f);
        return Recording.Once(name, 0.9f, all, loudness: 0.3f);
    }

    /// <summary>
    /// The second saw is slightly sharp, so the two beat: 392 against about 394 gives some two
    /// beats a second.
    /// </summary>
    static Tone Horn(float hertz, float seconds) =>
        (Saw(hertz) + Saw(hertz * 1.005f) * 0.6f).LowPass(hertz * 3).Swell(0.02f, seconds).Room(0.2f, 0.15f);
}
