namespace Content.Music;

/// <summary>Pitches as numbers of half tones: 60 is the middle C, 69 the A at 440 hertz.</summary>
static class Pitch
{
    public const int Octave = 12;

    /// <summary>Each stands at its number of half tones above C.</summary>
    const string Letters = "C D EF G A B";

    public static float Hertz(int pitch) => 440 * MathF.Pow(2, (pitch - 69) / 12f);

    /// <summary>Reads "C", "F#" or "Bb" from the start of a text, as 0 to 11, and answers where it ends.</summary>
    public static int Class(string text, out int end)
    {
        var pitch = Letters.IndexOf(text[0]);
        if (pitch < 0)
            throw new FormatException($"'{text}' does not begin with the name of a note.");
        end = 1;
        for (; end < text.Length && text[end] is '#' or 'b'; end++)
            pitch += text[end] == '#' ? 1 : -1;
        return (pitch + Octave) % Octave;
    }

    /// <summary>The first pitch of that class that is not below a limit.</summary>
    public static int From(int lowest, int pitchClass) => lowest + ((pitchClass - lowest) % Octave + Octave) % Octave;
}
