/*
 * Walks a song's form bar by bar on one running clock and translates signs into pitches with a
 * start, a length and a strength. Read takes signs and chords from the section, Pitches finds the
 * half tones, and Prolong stretches what was struck last. Held notes and the position of the hand
 * carry over from bar to bar and section to section, so the order of reading matters.
 */
namespace Content.Music;

/// <summary>Turns the lines of a song into notes for one instrument.</summary>
static class Reader
{
    const float AccentStrength = 1, UsualStrength = 0.8f, GhostStrength = 0.35f;

    public static List<Note> Read(Song song, Instrument instrument)
    {
        var notes = new List<Note>();
        var isHolding = false;
        float start = 0, hand = instrument.Home + Chord.HalfHand;
        foreach (var section in song.Form)
            for (var bar = 0; bar < section.Bars; bar++, start += song.Beats)
            {
                var signs = section.SignsAt(instrument, bar);
                var length = song.Beats / Math.Max(1f, signs.Length);
                // A hold may cross a bar line, but it ends where the instrument rests.
                isHolding &= signs.Length > 0;
                for (var i = 0; i < signs.Length; i++)
                {
                    var sign = signs[i];
                    if (sign == "-" && isHolding)
                        Prolong(notes, length);
                    // A hyphen after silence has nothing to hold.
                    isHolding = sign != "." && (isHolding || sign != "-");
                    if (sign is "." or "-")
                        continue;
                    var strength = sign switch { "X" => AccentStrength, "g" => GhostStrength, _ => UsualStrength };
                    // With eight signs over two chords, sign 4 lies at 0.5 and gets the second
                    // chord.
                    var chord = section.ChordAt(bar, (float)i / signs.Length);
                    foreach (var pitch in Pitches(song.Key, chord, instrument, sign, ref hand))
                        notes.Add(new(start + i * length, length, pitch, strength));
                }
            }
        return notes;
    }

    static void Prolong(List<Note> notes, float by)
    {
        // The notes of a chord share exactly one start, so they grow together. Read calls this
        // only while something is held, so the list isn't empty.
        var last = notes[^1].Start;
        for (var i = notes.Count - 1; i >= 0 && notes[i].Start == last; i--)
            notes[i] = notes[i] with { Length = notes[i].Length + by };
    }

    static int[] Pitches(Key key, Chord chord, Instrument instrument, string sign, ref float hand)
    {
        if (instrument.IsDrum)
            return [instrument.Home];
        if (sign is "x" or "X" or "g")
        {
            var chordal = chord.Voicing(instrument.Home + Chord.HalfHand, hand);
            hand = (float)chordal.Average();
            return chordal;
        }
        // Digits count from the first tonic at or above home: in G mixolydian with home at 60, 3b
        // gives 67 + 4 - 1 = 70.
        var pitch = char.IsAsciiDigit(sign[0])
            ? Pitch.From(instrument.Home, key.Tonic) + key.Step(sign[0] - '0')
            : chord.PitchFrom(instrument.Home, sign[0]);
        foreach (var mark in sign.AsSpan(1))
            pitch += mark switch { '\'' => Pitch.Octave, ',' => -Pitch.Octave, '#' => 1, _ => -1 };
        return [pitch];
    }
}
