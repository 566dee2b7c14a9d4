namespace Content.Music;

/// <summary>The seven notes that a piece is made of: "A minor", "D dorian".</summary>
sealed class Key
{
    static readonly Dictionary<string, int[]> modes = new()
    {
        ["major"] = [0, 2, 4, 5, 7, 9, 11],
        ["minor"] = [0, 2, 3, 5, 7, 8, 10],
        ["dorian"] = [0, 2, 3, 5, 7, 9, 10],
        ["mixolydian"] = [0, 2, 4, 5, 7, 9, 10],
        ["harmonic"] = [0, 2, 3, 5, 7, 8, 11],
    };

    readonly int[] steps;

    public Key(string name)
    {
        Tonic = Pitch.Class(name, out var end);
        steps = modes[name[end..].Trim()];
    }

    /// <summary>0 to 11.</summary>
    public int Tonic { get; }

    /// <summary>Half tones above the tonic; degree 1 is the tonic itself, 8 its octave.</summary>
    public int Step(int degree) => steps[(degree - 1) % 7] + (degree - 1) / 7 * Pitch.Octave;
}
