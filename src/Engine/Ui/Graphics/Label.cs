namespace Engine.Ui;

/// <summary>
/// Text in the Inter font. Understands <c>&lt;color=#rrggbbaa&gt;</c> and <c>&lt;b&gt;</c>; sizes are canvas units.
/// </summary>
public sealed class Label : Graphic
{
    readonly TextLayout layout = new();
    (string Text, TextStyle Style, Vector2 Room) arranged;
    // Layouts ask for the free width first and then for the height at the width they give.
    (string Text, TextStyle Style, float Width, Vector2 Size) measuredFree, measuredWrapped;

    public Label() => catchesPointer = false;

    [Authored] public string text { get; set => Set(ref field, value ?? ""); } = "";

    [Authored] public float fontSize { get; set => Set(ref field, value); } = 18;

    [Authored] public FontWeight weight { get; set => Set(ref field, value); } = FontWeight.Medium;

    /// <summary>(0, 0) is bottom left, (1, 1) top right.</summary>
    [Authored] public Vector2 alignment { get; set => Set(ref field, value); } = new(0.5f);

    [Authored] public float lineSpacing { get; set => Set(ref field, value); } = 1;

    [Authored] public bool wraps { get; set => Set(ref field, value); } = true;

    [Authored] public bool hasMarkup { get; set => Set(ref field, value); } = true;

    [Authored] public TextOverflow overflow { get; set => Set(ref field, value); }

    /// <summary>Shrinking stops here.</summary>
    [Authored] public float smallestSize { get; set => Set(ref field, value); } = 10;

    /// <summary>Thickness of the rim around the letters; makes text readable before anything.</summary>
    [Authored] public float outline { get; set => Set(ref field, value); }

    [Authored] public Color outlineColor { get; set => Set(ref field, value); } = Palette.Ink;

    /// <summary>How far a hard shadow in the outline's colour falls.</summary>
    [Authored] public float drop { get; set => Set(ref field, value); }

    TextStyle Style => new(fontSize, smallestSize, weight, alignment, lineSpacing, wraps, hasMarkup, overflow);

    public override Vector2 NaturalSize(float width) =>
        wraps && width > 0 ? Measured(ref measuredWrapped, width) : Measured(ref measuredFree, 0);

    /// <summary>Distance from the left edge at which a caret stands with so many characters before it.</summary>
    internal float CaretX(int index) => Arranged().CaretX(index);

    internal override void Draw(CanvasMesh mesh)
    {
        Arranged();
        var area = Rect.Area;
        var corner = new Vector2(area.Min.X, area.Max.Y);
        if (outline > 0 || drop > 0)
        {
            // It pales with the letters.
            var rim = outlineColor with { A = outlineColor.A * color.A * Tint.A };
            if (drop > 0)
                Draw(mesh, corner - new Vector2(0, drop), outline, rim, isRim: true);
            Draw(mesh, corner, outline, rim, isRim: true);
        }
        Draw(mesh, corner, 0, color * Tint, isRim: false);
    }

    Vector2 Measured(ref (string Text, TextStyle Style, float Width, Vector2 Size) known, float width)
    {
        var style = Style with { Overflow = TextOverflow.Spill };
        if (known.Width != width || !ReferenceEquals(known.Text, text) || known.Style != style)
            known = (text, style, width, TextLayout.Measure(text, style, width));
        return known.Size;
    }

    void Draw(CanvasMesh mesh, Vector2 corner, float rim, Color own, bool isRim)
    {
        var size = layout.Size * mesh.Scale;
        foreach (var letter in layout.Letters)
        {
            var pen = mesh.ToPixels(corner + new Vector2(letter.X, letter.Y));
            var key = letter.Cut.Key(letter.Glyph, size, rim * mesh.Scale, pen.X, out var wholeX);
            var shown = isRim || letter.Color is not { } marked ? own : marked with { A = marked.A * own.A };
            mesh.Piece(mesh.Atlas.Find(key), new(wholeX, MathF.Floor(pen.Y + 0.5f)), shown);
        }
    }

    TextLayout Arranged()
    {
        var now = (text, Style, Rect.Size);
        if (now != arranged)
        {
            arranged = now;
            layout.Arrange(text, now.Style, now.Size);
        }
        return layout;
    }
}
