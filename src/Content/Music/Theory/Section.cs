using System.Collections;

namespace Content.Music;

/// <summary>
/// Some bars of a song: the chords, and what each instrument does.
/// <code>
/// Section verse = new("Am7 | F G")            // the chords of a bar share it evenly
/// {
///     { Drums.Kick, "x...x..." },             // the signs of a bar share it evenly, too; lines go round until the section ends
///     { Band.Bass, "r-.o f-.r" },             // r t f s o n: root, third, fifth, seventh, octave, ninth of the chord
///     { Band.Keys, "x--- ..x-" },             // x: the whole chord, or a drum; X is louder, g softer
///     { Band.Lead, "5-6- 1'-.. | 3--- ----" } // 1 to 7: notes of the key; ' up and , down an octave, # and b
/// };
/// </code>
/// A hyphen holds the note, a point is silence, blanks are for the reader.
/// </summary>
sealed class Section : IEnumerable
{
    readonly string[][] chords;
    readonly Dictionary<Instrument, string[][]> lines = [];

    public Section(string chords) => this.chords = chords.Split('|')
        .Select(bar => bar.Split((char[])[' ', '\n', '\r'], StringSplitOptions.RemoveEmptyEntries)).ToArray();

    /// <summary>The same once more, for changes.</summary>
    public Section(Section other)
    {
        chords = other.chords;
        lines = new(other.lines);
    }

    public int Bars => chords.Length;

    public IEnumerable<Instrument> Instruments => lines.Keys;

    /// <summary>Replaces what the instrument did; an empty line lets it rest.</summary>
    public void Add(Instrument instrument, string line)
    {
        lines.Remove(instrument);
        if (line != "")
            lines[instrument] = line.Split('|').Select(Signs).ToArray();
    }

    public Chord ChordAt(int bar, float part) => new(chords[bar][(int)(part * chords[bar].Length + 0.001f)]);

    /// <summary>The signs of an instrument in one bar; none while it rests.</summary>
    public string[] SignsAt(Instrument instrument, int bar) =>
        lines.TryGetValue(instrument, out var line) ? line[bar % line.Length] : [];

    IEnumerator IEnumerable.GetEnumerator() => lines.GetEnumerator();

    /// <summary>One character each, with the marks behind it.</summary>
    static string[] Signs(string bar)
    {
        var signs = new List<string>();
        foreach (var character in bar)
            if (character is '\'' or ',' or '#' or 'b' && signs.Count > 0)
                signs[^1] += character;
            else if (!char.IsWhiteSpace(character))
                signs.Add(character.ToString());
        if (!int.IsPow2(signs.Count) && (signs.Count % 3 != 0 || !int.IsPow2(signs.Count / 3)))
            throw new FormatException($"The bar '{bar}' has {signs.Count} signs, which no beat can share evenly.");
        return [.. signs];
    }
}
