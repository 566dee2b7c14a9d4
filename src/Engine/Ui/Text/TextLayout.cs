namespace Engine.Ui;

/// <summary>
/// Breaks a text into lines and gives every letter its place. Works the same without a window; reuses its lists.
/// </summary>
internal sealed class TextLayout
{
    const int Ellipsis = '…';
    const int TabInSpaces = 4;

    /// <summary>Enough for most labels, so that a new word on one needs none.</summary>
    const int RoomForLetters = 24;

    static readonly TextLayout ruler = new();

    readonly List<MarkedLetter> text = new(RoomForLetters);
    readonly List<Line> lines = new(4);
    TextStyle style;
    float roomWidth;
    bool splitsWord;

    readonly record struct Line(int Start, int End, float Width, bool IsCut);

    public List<PlacedLetter> Letters { get; } = new(RoomForLetters);

    /// <summary>The size of the letters after shrinking.</summary>
    public float Size { get; private set; }

    public int LineCount => lines.Count;

    /// <summary>What the lines take up, in the units of the font size.</summary>
    public Vector2 Extent { get; private set; }

    float LineHeight => Size * FontCut.LineHeight * style.LineSpacing;

    /// <summary>The room a text takes when its lines may be so long; 0 lets them be as long as they are.</summary>
    public static Vector2 Measure(string words, in TextStyle how, float width)
    {
        ruler.Arrange(words, how with { Wraps = width > 0 }, new(width, 0));
        return ruler.Extent;
    }

    public void Arrange(string words, in TextStyle how, Vector2 room)
    {
        style = how;
        Size = how.Size;
        Markup.Read(words, how.HasMarkup, text);
        LeaveOutUnknown();
        Break(room.X);
        if (how.Overflow == TextOverflow.Shrink && !Fits(room))
            Shrink(room);
        else if (how.Overflow == TextOverflow.Cut && !Fits(room))
            Cut(room);
        Place(room);
    }

    /// <summary>Boxes in place of letters of other scripts tell nobody anything.</summary>
    void LeaveOutUnknown()
    {
        for (var i = text.Count - 1; i >= 0; i--)
            if (text[i].Character > ' ' && !Font(text[i].Bold).Knows(text[i].Character))
                text.RemoveAt(i);
    }

    /// <summary>Where a caret stands that has this many characters of the source text before it, on a single line.</summary>
    public float CaretX(int index)
    {
        var x = lines.Count > 0 ? LineStart(lines[0].Width) : 0;
        foreach (var letter in text)
            if (letter.Index < index)
                x += Width(letter);
        return x;
    }

    float LineStart(float width) => (roomWidth - width) * style.Alignment.X;

    bool Fits(Vector2 room) =>
        !(splitsWord && style.Overflow == TextOverflow.Shrink) && Extent.X <= room.X + 0.01f && Extent.Y <= room.Y + 0.01f;

    void Shrink(Vector2 room)
    {
        var (fits, tooLarge) = (style.SmallestSize, style.Size);
        while (tooLarge - fits > 0.5f)
        {
            Size = (fits + tooLarge) / 2;
            Break(room.X);
            if (Fits(room))
                fits = Size;
            else
                tooLarge = Size;
        }
        Size = fits;
        Break(room.X);
    }

    void Cut(Vector2 room)
    {
        var kept = Math.Clamp((int)((room.Y + 0.01f) / LineHeight), 1, lines.Count);
        for (var i = 0; i < kept; i++)
            if (lines[i].Width > room.X + 0.01f || i == kept - 1 && kept < lines.Count)
                lines[i] = CutLine(lines[i], room.X);
        lines.RemoveRange(kept, lines.Count - kept);
        MeasureLines();
    }

    Line CutLine(Line line, float room)
    {
        var (end, width) = (line.End, line.Width + EllipsisWidth);
        while (end > line.Start && (width > room || text[end - 1].Character == ' '))
            width -= Width(text[--end]);
        return line with { End = end, Width = width, IsCut = true };
    }

    float EllipsisWidth => Font(false).LetterFor(Ellipsis).Width * Size;

    void Break(float room)
    {
        lines.Clear();
        splitsWord = false;
        var start = 0;
        while (start <= text.Count)
            start = AddLine(start, style.Wraps ? room + 0.01f : float.MaxValue);
        MeasureLines();
    }

    /// <summary>Adds one line and answers where the next one starts. Blanks at a break belong to no line's width.</summary>
    int AddLine(int start, float room)
    {
        float width = 0, widthAtBlank = 0;
        var blank = -1;
        for (var i = start; i < text.Count; i++)
        {
            var character = text[i].Character;
            if (character == '\n')
                return Add(i, width, i + 1);
            if (character == ' ' && i > start && text[i - 1].Character != ' ')
                (blank, widthAtBlank) = (i, width);
            var letter = Width(text[i]);
            if (width + letter > room && character != ' ' && i > start)
            {
                splitsWord |= blank < 0;
                return blank < 0 ? Add(i, width, i) : Add(blank, widthAtBlank, AfterBlanks(blank));
            }
            width += letter;
        }
        return Add(text.Count, width, text.Count + 1);

        int Add(int end, float lineWidth, int next)
        {
            lines.Add(new(start, end, lineWidth, false));
            return next;
        }
    }

    int AfterBlanks(int at)
    {
        while (at < text.Count && text[at].Character == ' ')
            at++;
        return at;
    }

    void MeasureLines()
    {
        float width = 0;
        foreach (var line in lines)
            width = Math.Max(width, line.Width);
        Extent = new(width, lines.Count * LineHeight);
    }

    void Place(Vector2 room)
    {
        Letters.Clear();
        roomWidth = room.X;
        // The capitals stand in the middle of their line, so that a single word looks centred in a button.
        var baseline = -(room.Y - Extent.Y) * (1 - style.Alignment.Y) - (LineHeight + FontCut.CapitalHeight * Size) / 2;
        foreach (var line in lines)
        {
            var x = LineStart(line.Width);
            Color? color = null;
            for (var i = line.Start; i < line.End; i++)
            {
                var letter = text[i];
                if (letter.Character is not (' ' or '\t'))
                    Letters.Add(new(Font(letter.Bold), Font(letter.Bold).LetterFor(letter.Character).Glyph, x, baseline,
                        letter.Color));
                color = letter.Color;
                x += Width(letter);
            }
            if (line.IsCut)
                Letters.Add(new(Font(false), Font(false).LetterFor(Ellipsis).Glyph, x, baseline, color));
            baseline -= LineHeight;
        }
    }

    float Width(in MarkedLetter letter) => letter.Character == '\t'
        ? Font(letter.Bold).LetterFor(' ').Width * Size * TabInSpaces
        : Font(letter.Bold).LetterFor(letter.Character).Width * Size;

    FontCut Font(bool bold) =>
        InterFont.Cut(bold && style.Weight < FontWeight.Bold ? FontWeight.Bold : style.Weight);
}
