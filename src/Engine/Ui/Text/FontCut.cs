using SkiaSharp;

namespace Engine.Ui;

/// <summary>
/// One cut of the font: widths for the layout, letters for the atlas. All lengths are in parts of the font size.
/// </summary>
internal sealed class FontCut(string file) : IPieceSource
{
    // Letters below this size in pixels are drawn at four places within a pixel, so that words keep an even rhythm.
    const float FinePlacingBelow = 28;
    const int SizeSteps = 8;
    const int OutlineSteps = 4;

    readonly Dictionary<int, Letter> letters = [];
    readonly SKPaint paint = new() { IsAntialias = true, Color = SKColors.White, StrokeJoin = SKStrokeJoin.Round };
    SKFont? font;

    /// <summary>Thickness added around each letter.</summary>
    public float Embolden { get; init; }

    public float Slant { get; init; }

    /// <summary>Width added after each letter.</summary>
    public float Spacing { get; init; }

    /// <summary>Height of a capital letter: what the eye takes for the height of a line.</summary>
    public const float CapitalHeight = 0.727f;

    public const float LineHeight = 1.21f;

    public readonly record struct Letter(ushort Glyph, float Width);

    SKFont Font => font ??= new SKFont(InterFont.File(file), SizeSteps)
    {
        Subpixel = true,
        LinearMetrics = true,
        Edging = SKFontEdging.Antialias,
        Hinting = SKFontHinting.Slight,
        SkewX = -Slant,
    };

    public Letter LetterFor(int character)
    {
        if (letters.TryGetValue(character, out var known))
            return known;
        const float measureSize = 1000;
        Font.Size = measureSize;
        var glyph = Font.GetGlyph(character);
        var width = Font.GetGlyphWidths([glyph])[0] / measureSize + Spacing + Embolden;
        return letters[character] = new(glyph, width);
    }

    public bool Knows(int character) => LetterFor(character).Glyph != 0;

    /// <summary>
    /// Key of a letter in the atlas. x is where its pen stands, in pixels; the answer's whole part is where the picture belongs.
    /// </summary>
    public PieceKey Key(ushort glyph, float size, float outline, float x, out int wholeX)
    {
        var places = size < FinePlacingBelow ? 4 : 1;
        var place = (int)MathF.Floor(x * places + (places == 1 ? 0.5f : 0));
        wholeX = (int)MathF.Floor((float)place / places);
        return new(this, glyph, (int)MathF.Round(size * SizeSteps),
            (int)MathF.Round(outline * OutlineSteps) * 4 + (place - wholeX * places) * (4 / places));
    }

    public SKRectI Measure(in PieceKey key)
    {
        SetUp(key, out var glyph, out var x);
        Font.GetGlyphWidths(glyph, out var bounds, paint);
        if (bounds[0].IsEmpty)
            return default;
        bounds[0].Offset(x, 0);
        return SKRectI.Inflate(SKRectI.Ceiling(bounds[0], outwards: true), 1, 1);
    }

    public void Draw(SKCanvas canvas, in PieceKey key)
    {
        SetUp(key, out var glyph, out var x);
        using var text = SKTextBlob.Create(new ReadOnlySpan<byte>(BitConverter.GetBytes(glyph[0])), SKTextEncoding.GlyphId, Font);
        if (text is not null)
            canvas.DrawText(text, x, 0, paint);
    }

    void SetUp(in PieceKey key, out ushort[] glyph, out float x)
    {
        glyph = [(ushort)key.A];
        x = key.C % 4 / 4f;
        Font.Size = (float)key.B / SizeSteps;
        paint.StrokeWidth = Embolden * Font.Size + 2f * (key.C / 4) / OutlineSteps;
        paint.Style = paint.StrokeWidth > 0 ? SKPaintStyle.StrokeAndFill : SKPaintStyle.Fill;
    }
}
