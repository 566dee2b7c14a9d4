/*
 * Synthesizes a dog's sounds from three building blocks, a bark, a snarl and a whine, each shaped
 * around a base frequency. Of scales these frequencies by the dog's pitch, layers the tones with
 * delays and records them as clips named after the dog.
 */
using Engine.Sound.Synthesis;
using static Engine.Sound.Synthesis.Waves;

namespace Content.Dogs;

/// <summary>Barks, growls and whimpers; small dogs have high voices.</summary>
static class DogVoices
{
    public static Dog.Sounds Of(DogBuild dog)
    {
        var pitch = dog.Pitch;
        // With a pitch of 1.5 the first bark is built on 450 hertz instead of 300. Delayed tones
        // must end within the clip's seconds: the second whimper starts at 0.45 and takes 0.7, so
        // it ends at 1.15 of 1.3.
        return new()
        {
            Barks = [Sound("barks", 0.9f, Woof(300 * pitch) + Woof(320 * pitch).At(0.34f), 0.8f),
                Sound("barks once", 0.5f, Woof(280 * pitch), 0.8f)],
            Attacks = [Sound("snarls", 0.55f, Snarl(92 * pitch, 0.45f), 0.7f),
                Sound("snaps", 0.5f, Snarl(105 * pitch, 0.25f) + Woof(330 * pitch).At(0.16f), 0.7f)],
            Deaths = [Sound("whimpers", 1.3f, Whine(760 * pitch, 0.35f) + (Whine(640 * pitch, 0.7f) * 0.8f).At(0.45f), 0.6f)],
        };

        AudioClip Sound(string does, float seconds, Tone tone, float loudness) =>
            Recording.Once($"{dog.Name} {does}", seconds, tone, loudness);
    }

    /// <summary>
    /// For 300 hertz the saw glides from 405 down to 270, while the band over saw and noise sinks
    /// from 1080 to 720.
    /// </summary>
    static Tone Woof(float hertz) =>
        ((Saw((hertz * 1.35f, hertz * 0.9f, 0.16f)) + Noise().BandPass(hertz * 4, 1) * 1.2f).BandPass((hertz * 3.6f, hertz * 2.4f, 0.15f),
            1.3f).Drive(2.6f)).Swell(0.03f, 0.2f).Room(0.2f, 0.15f);

    static Tone Snarl(float hertz, float seconds) =>
        ((Saw((hertz, hertz * 1.3f, seconds)) + Noise(2) * 0.5f).Tremolo(31, 0.7f).BandPass(hertz * 7, 1.4f)
            .Drive(2.4f)).Swell(seconds * 0.4f, seconds);

    static Tone Whine(float hertz, float seconds) =>
        (Triangle((hertz * 1.25f, hertz * 0.8f, seconds)) + Sine((hertz * 2.5f, hertz * 1.6f, seconds)) * 0.25f).Swell(seconds * 0.3f,
            seconds);
}
