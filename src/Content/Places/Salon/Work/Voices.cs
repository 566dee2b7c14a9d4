/*
 * Synthesises the speech of customers and barber from made-up syllables. Each remark is a call to
 * Line, which has Speak voice the syllables, sets them one after another and records the result as
 * a clip. From and To are factors on the speaker's pitch and not hertz, so one melody fits every
 * voice. The methods for the customers give a pitch for each line; those for the barber get it
 * from OfBarber.
 */
using App.Minigames.HairDressing;
using Engine.Sound.Synthesis;
using static Engine.Sound.Synthesis.Waves;
// The last two are parts of the speaker's pitch, from one of which it slides to the other.
using Syllable = ((float Low, float High) Vowel, float Seconds, float From, float To);

namespace Content.Places.Salon.Work;

/// <summary>What customers and barber say. Nobody knows the language, and everybody understands it.</summary>
static class Voices
{
    /// <summary>Hertz.</summary>
    const float Man = 130, Woman = 215;

    /// <summary>A vowel is two tones that the mouth lets through.</summary>
    static readonly (float, float) a = (780, 1250), e = (480, 1900), i = (310, 2300), o = (480, 880), u = (330, 700), m = (250, 900);

    /// <summary>
    /// Records fourteen clips at each call, five remarks and two greetings for either voice. The
    /// first argument begins the clip names, which keeps the two voices apart: "BarberOops" and
    /// "HairdresserOops".
    /// </summary>
    public static BarberSoundsManager OfBarber() => new()
    {
        manBarberOnCustomerCuttedSounds = Remarks("Barber", Man), womanBarberOnCustomerCuttedSounds = Remarks("Hairdresser", Woman),
        manBarberOnCustomerStartCuttingSounds = Greeting("Barber", Man),
        womanBarberOnCustomerStartCuttingSounds = Greeting("Hairdresser", Woman),
    };

    /// <summary>Customers bring a pitch of their own.</summary>
    [Asset("Sounds/Salon/Remarks")]
    static ResultSounds Reactions() => new()
    {
        clipsByStars =
        [
            By(1, Line("Horror", 170, (a, 0.35f, 1.8f, 1.1f), (a, 0.5f, 1.5f, 0.7f)),
                Line("NoNo", 160, (o, 0.2f, 1.5f, 1), (o, 0.2f, 1.4f, 0.9f), (o, 0.45f, 1.3f, 0.6f))),
            By(2, Line("Doubt", 150, (m, 0.5f, 0.9f, 1), (m, 0.5f, 0.95f, 0.6f)),
                Line("Well", 150, (e, 0.45f, 1.1f, 0.75f))),
            By(3, Line("Fair", 150, (m, 0.25f, 0.9f, 1.1f), (m, 0.3f, 1.2f, 1)),
                Line("Okay", 150, (o, 0.2f, 1, 1), (e, 0.3f, 1.2f, 0.95f))),
            By(4, Line("Pleasure", 165, (o, 0.5f, 0.9f, 1.5f), (a, 0.3f, 1.5f, 1.2f)),
                Line("Lovely", 165, (u, 0.25f, 1, 1.3f), (a, 0.2f, 1.4f, 1.3f), (i, 0.3f, 1.5f, 1.1f))),
            By(5, Line("Wow", 175, (u, 0.15f, 1, 1.5f), (a, 0.4f, 1.6f, 2), (u, 0.3f, 1.9f, 1.2f)),
                Line("Hooray", 175, (u, 0.2f, 1.2f, 1.3f), (a, 0.2f, 1.5f, 1.6f), (i, 0.5f, 1.7f, 2.1f))),
        ],
    };

    /// <summary>
    /// "Hello" ends like a question: its last vowel climbs from 192 to 304 hertz.
    /// </summary>
    [Asset("Sounds/Salon/Impatience")]
    static AudioClipItems Impatience() => new()
    {
        audioClips =
        [
            Line("Ahem", 140, (m, 0.12f, 1, 0.9f), (m, 0.3f, 1.2f, 0.8f)),
            Line("Hello", 160, (e, 0.15f, 1, 1.1f), (o, 0.5f, 1.2f, 1.9f)),
        ],
    };

    /// <summary>
    /// The humming climbs through 1, 1.25 and 1.5 times the pitch, the steps of a major chord, and
    /// sinks a little at the end.
    /// </summary>
    [Asset("Sounds/Salon/Comfort")]
    static AudioClipItems Comfort() => new()
    {
        audioClips =
        [
            Line("Humming", 150, (m, 0.3f, 1, 1), (m, 0.3f, 1.25f, 1.25f), (m, 0.6f, 1.5f, 1.45f)),
            Line("Sigh", 150, (a, 0.8f, 1.2f, 0.7f)),
        ],
    };

    /// <summary>
    /// Both start well above the speaker's pitch and drop below it on a long last vowel.
    /// </summary>
    [Asset("Sounds/Salon/Anger")]
    static AudioClipItems Anger() => new()
    {
        audioClips =
        [
            Line("Outrage", 170, (u, 0.12f, 1.3f, 1.2f), (e, 0.12f, 1.5f, 1.4f), (a, 0.5f, 1.7f, 0.8f)),
            Line("Enough", 165, (a, 0.15f, 1.4f, 1.5f), (a, 0.15f, 1.5f, 1.4f), (o, 0.45f, 1.4f, 0.7f)),
        ],
    };

    /// <summary>
    /// One clip for each star count from 1 to 5. The melodies are the same for man and woman, and
    /// only the pitch moves them.
    /// </summary>
    static ResultSounds Remarks(string who, float pitch) => new()
    {
        clipsByStars =
        [
            By(1, Line(who + "Oops", pitch, (u, 0.2f, 1.5f, 1.2f), (u, 0.35f, 1.1f, 0.9f))),
            By(2, Line(who + "Hm", pitch, (m, 0.6f, 1, 0.8f))),
            By(3, Line(who + "There", pitch, (e, 0.3f, 1, 1.1f), (a, 0.35f, 1.1f, 0.9f))),
            By(4, Line(who + "Fine", pitch, (a, 0.25f, 1, 1.3f), (i, 0.4f, 1.35f, 1.2f))),
            By(5, Line(who + "TaDa", pitch, (a, 0.16f, 1.2f, 1.2f), (a, 0.7f, 1.8f, 1.7f))),
        ],
    };

    /// <summary>
    /// Both greetings end on a rising vowel. For the man "Welcome" closes from 169 to 195 hertz,
    /// for the woman from about 280 to 323.
    /// </summary>
    static AudioClipItems Greeting(string who, float pitch) => new()
    {
        audioClips =
        [
            Line(who + "Welcome", pitch, (o, 0.18f, 1, 1.1f), (e, 0.15f, 1.2f, 1.1f), (i, 0.3f, 1.3f, 1.5f)),
            Line(who + "LetsSee", pitch, (e, 0.15f, 1, 1), (a, 0.2f, 1.1f, 1), (i, 0.35f, 0.9f, 1.2f)),
        ],
    };

    static AudioClipsByStar By(int stars, params AudioClip[] clips) => new() { stars = stars, clips = [.. clips] };

    /// <summary>
    /// Needs at least one syllable, as the first is read without a check. "Wow" at 175 has
    /// syllables of 0.15, 0.4 and 0.3 seconds, which start at 0, 0.15 and 0.55; with the 0.15 added
    /// at the end, the clip lasts one second.
    /// </summary>
    static AudioClip Line(string name, float pitch, params Syllable[] syllables)
    {
        var (line, at) = (Speak(pitch, syllables[0]), syllables[0].Seconds);
        foreach (var syllable in syllables.Skip(1))
        {
            // Placed at the sum of the lengths so far. The sum may grow only after this, or the
            // syllable would start late by its own length.
            line += Speak(pitch, syllable).At(at);
            at += syllable.Seconds;
        }
        // The extra time lets the last syllable ring out, and the low pass takes the edge off the
        // saw wave.
        return Recording.Once(name, at + 0.15f, line.LowPass(4500), loudness: 0.6f);
    }

    /// <summary>
    /// Works as a voice does: a buzzing tone with a little breath goes through two filters, and
    /// these make the vowel.
    /// </summary>
    static Tone Speak(float pitch, Syllable syllable)
    {
        // The slide takes the whole syllable. For the first vowel of "Wow" it goes from 175 to
        // 262.5 hertz.
        var throat = Saw((pitch * syllable.From, pitch * syllable.To, syllable.Seconds)) + Noise().BandPass(2500, 1) * 0.06f;
        // Both bands are cut from the same throat sound, so the pitch can slide while the vowel
        // stays. The lower band is the louder.
        return (throat.BandPass(syllable.Vowel.Low, 5) * 1.4f + throat.BandPass(syllable.Vowel.High, 7) * 0.8f)
            .Swell(0.05f, syllable.Seconds);
    }
}
