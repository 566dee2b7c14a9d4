/*
 * Checks how text becomes placed letters: Markup splits a string into characters with colours, and
 * TextLayout breaks, aligns, shrinks or cuts lines in a given room. The layout tests start from
 * one shared style and vary it with copies. They compare counts and bounds rather than exact
 * letter widths.
 */
namespace Engine.Tests.Ui;

public sealed class TextTests
{
    /// <summary>
    /// Size 20, aligned to the left and the top. The tests below rely on both.
    /// </summary>
    static readonly TextStyle plain = new(20, 10, FontWeight.Regular, new(0, 1), 1, Wraps: true, HasMarkup: true,
        TextOverflow.Spill);

    /// <summary>
    /// The last column has one sign a letter: r for a colour with red in it, g for any other, - for
    /// none. Null leaves colours unchecked. Tags that cannot be read stay as text, a line break of
    /// two characters becomes one letter, and so does a character outside the basic plane.
    /// </summary>
    [Theory]
    [InlineData("a<color=#ff0000>b</color>c", "abc", "-r-")]
    [InlineData("<color=#ff0000>a<color=#00ff0080>b</color>c</color>d", "abcd", "rgr-")]
    [InlineData("<b>a</b>b", "ab", "--")]
    [InlineData("a\r\nb", "a\nb", "---")]
    [InlineData("1 < 2 <color=red>x", "1 < 2 <color=red>x", null)]
    [InlineData("</color><color=#ff00>x</b>", "</color><color=#ff00>x</b>", null)]
    [InlineData("<color=#ff0000", "<color=#ff0000", null)]
    [InlineData("😀", "😀", "-")]
    public void Markup_colours_letters_and_what_is_not_markup_stays(string text, string shown, string? colors)
    {
        var letters = new List<MarkedLetter>();
        Markup.Read(text, hasMarkup: true, letters);

        Assert.Equal(shown, string.Concat(letters.Select(letter => char.ConvertFromUtf32(letter.Character))));
        if (colors is not null)
            Assert.Equal(colors, string.Concat(
                letters.Select(letter => letter.Color is not { } color ? '-' : color.R > 0 ? 'r' : 'g')));
    }

    /// <summary>
    /// Interpolation uses the current culture. The invariant one would write "89 %" with a space,
    /// so this needs a culture that is fixed to another pattern.
    /// </summary>
    [Fact]
    public void Numbers_are_written_the_same_on_every_computer() =>
        Assert.Equal("89% 1,234 0.50", $"{0.89:P0} {1234:N0} {0.5:n2}");

    /// <summary>
    /// A line break at the end opens one more, empty line, which makes four in the fourth row, and
    /// empty text still has one. A single word is broken only when it is too wide by itself.
    /// </summary>
    [Theory]
    [InlineData("one two three", 1000, 1)]
    [InlineData("one two three", 90, 2)]
    [InlineData("one two three", 55, 3)]
    [InlineData("one\n\nthree\n", 1000, 4)]
    [InlineData("unbreakable", 70, 2)]
    [InlineData("", 100, 1)]
    public void Lines_break_between_words_and_only_then_within_them(string text, float width, int lines)
    {
        var layout = new TextLayout();
        layout.Arrange(text, plain, new(width, 500));

        Assert.Equal(lines, layout.LineCount);
        Assert.True(layout.Extent.X <= width + 0.01f);
        Assert.All(layout.Letters, letter => Assert.InRange(letter.X, 0, width));
    }

    [Fact]
    public void Lines_stand_where_the_alignment_puts_them()
    {
        var (left, right) = (new TextLayout(), new TextLayout());
        left.Arrange("word", plain, new(200, 100));
        right.Arrange("word", plain with { Alignment = new(1, 0) }, new(200, 100));

        Assert.Equal(0, left.Letters[0].X);
        Assert.Equal(200 - left.Extent.X, right.Letters[0].X, 3);
        // Y grows upwards: from top to bottom the word sinks by the room's height less its own.
        Assert.Equal(left.Letters[0].Y - 100 + left.Extent.Y, right.Letters[0].Y, 3);
    }

    [Theory]
    [InlineData("A sentence that is too long for its small box", 100, 30)]
    [InlineData("Word", 30, 100)]
    public void Text_shrinks_or_is_cut_to_its_room(string text, float width, float height)
    {
        var layout = new TextLayout();
        layout.Arrange(text, plain with { SmallestSize = 2, Overflow = TextOverflow.Shrink }, new(width, height));
        Assert.InRange(layout.Size, 2, 19);
        Assert.True(layout.Extent.X <= width + 0.01f && layout.Extent.Y <= height + 0.01f);
        // Has to be read before the next Arrange, which fills the same layout anew.
        var whole = layout.Letters.Count;

        layout.Arrange(text, plain with { Wraps = false, Overflow = TextOverflow.Cut }, new(width, height));
        Assert.Equal(20, layout.Size);
        Assert.True(layout.Extent.X <= width + 0.01f);
        Assert.InRange(layout.Letters.Count, 1, whole - 1);
    }
}
