/*
 * Builds the one-bar ending that songs put last in their Form, with the caller's chord under the
 * same fixed lines.
 */
using static Content.Music.Band;
using static Content.Music.Drums;

namespace Content.Music;

static class Close
{
    /// <summary>The last chord, and everybody on it.</summary>
    public static Section On(string chord) => new(chord)
    {
        { Kick, "X..............." }, { Crash, "x..............." }, { Bass, "r-------" }, { Keys, "x-------" },
        { Strum, "x-------" }, { Bells, "..t.f.o." },
    };
}
