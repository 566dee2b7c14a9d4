using Content.Music;
using Engine.Sound.Synthesis;
using static Engine.Sound.Synthesis.Waves;

namespace Content.Places.RingHall.Fighters;

/// <summary>
/// A man who shouts through a bad loudspeaker. Words are written as he says them, sound by sound: <c>"n o k au t"</c>. A vowel is
/// told by the two frequencies at which the mouth sings; most consonants are breath.
/// </summary>
static class Voice
{
    /// <param name="Low">At which the mouth sings; it may slide from one shape to the next.</param>
    /// <param name="Hiss">The middle of the breath that is heard, 0 for none.</param>
    /// <param name="IsStop">The mouth closes first, and the breath bursts out.</param>
    readonly record struct Letter(float Seconds, (float From, float To) Low, (float From, float To) High, float Loudness, float Hiss = 0,
        bool IsStop = false);

    /// <summary>Between two words.</summary>
    const float Pause = 0.06f;

    /// <summary>Seconds for which the mouth is closed, and of the burst after it.</summary>
    const float Closed = 0.05f, Burst = 0.025f;

    static readonly Dictionary<string, Letter> letters = new()
    {
        ["a"] = new(0.2f, (730, 730), (1180, 1180), 1), ["e"] = new(0.16f, (540, 540), (1780, 1780), 0.9f),
        ["i"] = new(0.16f, (330, 300), (2150, 2250), 0.8f), ["o"] = new(0.19f, (590, 570), (880, 860), 1),
        ["u"] = new(0.18f, (340, 320), (900, 850), 0.9f), ["ai"] = new(0.34f, (740, 380), (1150, 2050), 1.1f),
        ["au"] = new(0.34f, (740, 380), (1250, 800), 1.1f), ["ei"] = new(0.3f, (540, 340), (1750, 2150), 1),
        ["ou"] = new(0.34f, (560, 350), (900, 780), 1.05f), ["oi"] = new(0.34f, (540, 340), (850, 2050), 1),

        ["m"] = new(0.09f, (260, 260), (900, 900), 0.45f), ["n"] = new(0.09f, (260, 260), (1500, 1500), 0.45f),
        ["l"] = new(0.09f, (360, 400), (1100, 1200), 0.55f), ["r"] = new(0.1f, (380, 460), (1050, 1250), 0.6f),
        ["w"] = new(0.1f, (290, 500), (620, 900), 0.55f), ["y"] = new(0.08f, (280, 380), (2200, 1900), 0.55f),
        ["v"] = new(0.08f, (280, 280), (1100, 1100), 0.35f, 3500), ["z"] = new(0.1f, (280, 280), (1500, 1500), 0.3f, 5600),

        ["f"] = new(0.12f, default, default, 0.5f, 4200), ["s"] = new(0.13f, default, default, 0.8f, 6000),
        ["ch"] = new(0.14f, default, default, 0.9f, 2900), ["h"] = new(0.08f, default, default, 0.5f, 1500),
        ["t"] = new(0.08f, default, default, 0.7f, 4200, true), ["k"] = new(0.08f, default, default, 0.75f, 1900, true),
        ["p"] = new(0.08f, default, default, 0.7f, 900, true), ["b"] = new(0.07f, (260, 400), (700, 900), 0.8f),
        ["d"] = new(0.07f, (260, 400), (1700, 1600), 0.8f), ["g"] = new(0.07f, (260, 380), (2000, 1700), 0.8f),
    };

    /// <param name="words">The last of them is shouted loudest and longest.</param>
    /// <param name="pitch">Of his throat at the beginning, in hertz.</param>
    /// <param name="rise">By so much it is higher at the end; below 1 he calms down.</param>
    public static AudioClip Says(string name, string words, float pitch = 128, float rise = 1.35f)
    {
        var (speech, at, parts) = (Noise() * 0, 0.05f, words.Split(' '));
        var last = Array.LastIndexOf(parts, "_");
        for (var i = 0; i < parts.Length; i++)
        {
            if (parts[i] == "_")
            {
                at += Pause;
                continue;
            }
            var (letter, stress) = (letters[parts[i]], i > last ? 1.4f : 1);
            var tone = pitch * MathF.Pow(rise, (float)i / parts.Length);
            // Each runs into the next, but for one with a closed mouth.
            var isCut = i + 1 < parts.Length && letters.TryGetValue(parts[i + 1], out var next) && next.IsStop;
            var length = letter.Seconds * stress * (isCut ? 1 : 1.35f);
            speech += Sound(letter, length, tone, tone * (i > last ? rise : 0.97f), seed: i + 1).At(at) * stress;
            at += letter.Seconds * stress;
        }
        return Recording.Once(name, at + 0.7f, speech.HighPass(320).Drive(1.5f).Room(0.7f, 0.25f), loudness: 0.75f);
    }

    static Tone Sound(Letter letter, float length, float from, float to, int seed)
    {
        if (letter.IsStop)
            return Noise(seed + 40).BandPass(letter.Hiss, 1.2f).Attack(0.002f).Held(Burst * 0.6f, Burst * 0.4f).At(Closed)
                * letter.Loudness;
        var sound = Noise() * 0;
        if (letter.Low.From > 0)
        {
            var throat = Saw((from, to, length)) + Noise(seed) * 0.06f;
            sound += throat.BandPass((letter.Low.From, letter.Low.To, length), 5)
                + throat.BandPass((letter.High.From, letter.High.To, length), 8) * 0.7f + throat.BandPass(2700, 6) * 0.2f;
        }
        if (letter.Hiss > 0)
            sound += Noise(seed + 40).BandPass(letter.Hiss, 1.6f) * 0.5f;
        return sound.Swell(length * 0.35f, length) * letter.Loudness;
    }
}
