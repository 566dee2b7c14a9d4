/*
 * Turns a string into letters that each carry their colour, boldness and place in the source. Read
 * walks the text once: a tag it accepts changes the current state and is skipped, and anything
 * else falls through and is added as a character. The stack of colours is static and shared, so
 * calls must not overlap.
 */
using System.Text;

namespace Engine.Ui;

/// <summary>
/// Reads <c>&lt;color=#rrggbb&gt;</c>, <c>&lt;color=#rrggbbaa&gt;</c> and <c>&lt;b&gt;</c> with their ends; they nest. Whatever is
/// not well formed stays in the text as it is. Carriage returns are dropped.
/// </summary>
internal static class Markup
{
    const string ColorStart = "<color=", ColorEnd = "</color>", BoldStart = "<b>", BoldEnd = "</b>";

    /// <summary>
    /// The colours to return to, not the current one; null is the label's own.
    /// </summary>
    static readonly Stack<Color?> colors = new();

    public static void Read(string text, bool hasMarkup, List<MarkedLetter> into)
    {
        into.Clear();
        colors.Clear();
        Color? color = null;
        var bold = 0;
        for (var i = 0; i < text.Length;)
        {
            if (hasMarkup && text[i] == '<')
            {
                var rest = text.AsSpan(i);
                if (TryReadColor(rest, out var next, out var length))
                {
                    colors.Push(color);
                    color = next;
                    i += length;
                    continue;
                }
                if (colors.Count > 0 && Starts(rest, ColorEnd))
                {
                    color = colors.Pop();
                    i += ColorEnd.Length;
                    continue;
                }
                if (Starts(rest, BoldStart))
                {
                    bold++;
                    i += BoldStart.Length;
                    continue;
                }
                // An end without a start is no tag and stays visible, as with colours above.
                if (bold > 0 && Starts(rest, BoldEnd))
                {
                    bold--;
                    i += BoldEnd.Length;
                    continue;
                }
            }
            Rune.DecodeFromUtf16(text.AsSpan(i), out var character, out var used);
            // The index counts UTF-16 units of the source, tags included: in
            // "<color=#ff0000>a</color>b" a has 15 and b has 24.
            if (character.Value != '\r')
                into.Add(new(character.Value, color, bold > 0, i));
            i += used;
        }
    }

    static bool TryReadColor(ReadOnlySpan<char> text, out Color color, out int length)
    {
        color = default;
        length = text.IndexOf('>') + 1;
        // The order matters: a closing bracket and the start tag must both be there before the
        // slice between them is valid.
        return length > 0 && Starts(text, ColorStart) && Color.TryParse(text[ColorStart.Length..(length - 1)], out color);
    }

    static bool Starts(ReadOnlySpan<char> text, string tag) => text.StartsWith(tag, StringComparison.OrdinalIgnoreCase);
}
