namespace Content.Music;

/// <summary>A chord by its name: "Am7", "Fmaj7", "G/B".</summary>
sealed class Chord
{
    /// <summary>Half tones from the lowest tone that a hand reaches to its middle.</summary>
    public const int HalfHand = 7;

    static readonly Dictionary<string, int[]> kinds = new()
    {
        [""] = [0, 4, 7], ["m"] = [0, 3, 7], ["5"] = [0, 7, 12], ["dim"] = [0, 3, 6], ["sus2"] = [0, 2, 7], ["sus4"] = [0, 5, 7],
        ["6"] = [0, 4, 7, 9], ["m6"] = [0, 3, 7, 9], ["7"] = [0, 4, 7, 10], ["m7"] = [0, 3, 7, 10], ["maj7"] = [0, 4, 7, 11],
        ["7sus4"] = [0, 5, 7, 10], ["m7b5"] = [0, 3, 6, 10], ["add9"] = [0, 4, 7, 14], ["madd9"] = [0, 3, 7, 14],
        ["9"] = [0, 4, 7, 10, 14], ["m9"] = [0, 3, 7, 10, 14], ["maj9"] = [0, 4, 7, 11, 14], ["13"] = [0, 4, 10, 14, 21],
    };

    readonly int root;
    readonly int[] tones;

    public Chord(string name)
    {
        root = Pitch.Class(name, out var end);
        var slash = name.IndexOf('/');
        tones = kinds[slash < 0 ? name[end..] : name[end..slash]];
        Bass = slash < 0 ? root : Pitch.Class(name[(slash + 1)..], out _);
    }

    /// <summary>0 to 11; what the lowest instrument plays.</summary>
    public int Bass { get; }

    /// <summary>Half tones above the root: r, t, f, s are root, third, fifth and seventh, o the octave, n the ninth.</summary>
    public int Tone(char name) => name switch
    {
        'r' => 0,
        't' => tones[1],
        'f' => tones.Length > 2 ? tones[2] : 7,
        's' => tones.Length > 3 && tones[3] < Pitch.Octave ? tones[3] : Pitch.Octave,
        'n' => 14,
        _ => Pitch.Octave,
    };

    public int PitchFrom(int lowest, char tone) =>
        tone is 'r' or 'o' ? Pitch.From(lowest, Bass) + Tone(tone) : Pitch.From(lowest, root) + Tone(tone);

    /// <summary>
    /// All tones in a close hand, in the position that moves least from the hand before. The root of large chords is left to the
    /// bass.
    /// </summary>
    public int[] Voicing(int center, float before)
    {
        var classes = (tones.Length > 4 ? tones[1..] : tones).Select(tone => (root + tone) % Pitch.Octave).Distinct().ToArray();
        return Enumerable.Range(0, classes.Length)
            .Select(first => Stack(classes, first, center - HalfHand))
            .MinBy(hand => MathF.Abs((float)hand.Average() - before) + 0.3f * MathF.Abs((float)hand.Average() - center))!;
    }

    static int[] Stack(int[] classes, int first, int lowest)
    {
        var hand = new int[classes.Length];
        var ordered = classes.OrderBy(tone => (tone - classes[first] + Pitch.Octave) % Pitch.Octave).ToArray();
        for (var i = 0; i < hand.Length; i++)
            hand[i] = Pitch.From(i == 0 ? lowest : hand[i - 1] + 1, ordered[i]);
        return hand;
    }
}
