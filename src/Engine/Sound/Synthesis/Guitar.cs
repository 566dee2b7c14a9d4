/*
 * Adds plucked strings into one buffer. Play walks each part from time zero, so parts sound
 * together; Hertz gives each note's pitch and Pluck adds its string. Filters then shape the sum.
 */
namespace Engine.Sound.Synthesis;

/// <summary>Plays written music on plucked strings, with the small unevenness of a hand.</summary>
public static class Guitar
{
    /// <summary>Seconds that a note still rings after it was plucked.</summary>
    public const float Ringing = 3;
    const float Unevenness = 0.012f;
    /// <summary>
    /// A letter's index is its half tones above C; blanks hold the places of sharps.
    /// </summary>
    const string Steps = "C D EF G A B";

    public static Tone Play(float beatsPerMinute, params Part[] parts) => new Tone(samples =>
    {
        var sound = new float[samples];
        // Seeded anew at each rendering, so the same parts sound the same; all parts draw from it
        // in turn.
        var random = new Random(1);
        foreach (var part in parts)
        {
            var time = 0f;
            foreach (var note in part.Notes.Split((char[])[' ', '|', '\n', '\r'], StringSplitOptions.RemoveEmptyEntries))
            {
                if (note != ".")
                    Pluck(sound, Hertz(note), time + random.NextSingle() * Unevenness,
                        part.Strength * (0.85f + 0.3f * random.NextSingle()));
                time += 30 / beatsPerMinute;
            }
        }
        return sound;
    }).Boost(108, 0.8f).Boost(215, 0.7f).LowPass(6500);     // the hollow body

    /// <summary>The pitch of a written note; A4 is 440.</summary>
    internal static float Hertz(string note)
    {
        var step = Steps.IndexOf(note[0]);
        if (step < 0 || !char.IsAsciiDigit(note[^1]))
            throw new FormatException($"'{note}' is not a note such as C4, F#3 or Bb2.");
        // A4 gives 9 + 12 * 4 = 57, the zero point below; Bb2 gives 11 - 1 + 24 = 34.
        var halfTones = step + note.Count(sign => sign == '#') - note.Count(sign => sign == 'b') + 12 * (note[^1] - '0');
        return 440 * MathF.Pow(2, (halfTones - 57) / 12f);
    }

    static void Pluck(float[] into, float hertz, float time, float strength)
    {
        var start = (int)(time * Mixer.Rate);
        var length = Math.Min((int)(Ringing * Mixer.Rate), into.Length - start);
        if (length <= 0)
            return;
        var note = PluckedString.Play(length, hertz, Ringing, strength);
        // A string may be cut off while still ringing, so its last samples fade out to avoid a
        // click.
        var fade = Math.Min(2400, length);
        for (var i = 0; i < length; i++)
            into[start + i] += note[i] * strength * MathF.Min(1, (float)(length - i) / fade);
    }
}
