/*
 * Paints the logo texture: first the comet, then the two words over it. The canvas is tilted
 * before anything is drawn, so comet and words share one slope. Both are built from stacked copies
 * of one shape, wide and dark below, narrow and bright above, and what sticks out of the lower
 * copies forms outlines and bands. The colours come from the interface style and the palette, so a
 * change there shows here after painting again.
 */
using Content.Painting;
using SkiaSharp;

namespace Content.Boot;

/// <summary>The name of the game as it stands on the cover: heavy letters that a comet has just flown past.</summary>
static class Logo
{
    public const int Width = 1024, Height = 512;

    const float Slant = -0.16f;

    static readonly SKColor ink = UiStyle.Ink.ToPaint(), yellow = UiStyle.Primary.ToPaint(), cream = UiStyle.Text.ToPaint();
    static readonly SKColor red = UiStyle.Danger.ToPaint(), orange = Palette.Orange.ToPaint();
    static readonly SKColor deepRed = UiStyle.Danger.Darker(0.45f).ToPaint();

    [Asset("Boot/Logo")]
    static Texture Draw() => Texture.Painted(Width, Height, canvas =>
    {
        canvas.RotateDegrees(-5, Width / 2f, Height / 2f);
        DrawComet(canvas);
        DrawWord(canvas, "COMET", 208, x: 70, baseline: 306);
        DrawWord(canvas, "BAY", 142, x: 520, baseline: 438);
    });

    /// <summary>Its tail sweeps under the letters from the lower left; the head bursts at the upper right.</summary>
    static void DrawComet(SKCanvas canvas)
    {
        var head = new SKPoint(884, 156);
        // Widest first: each narrower tail leaves a rim of the one below, and the reverse order
        // would hide them.
        DrawTail(canvas, head, 74, ink);
        DrawTail(canvas, head, 62, red);
        DrawTail(canvas, head, 42, orange);
        DrawTail(canvas, head, 20, yellow);
        DrawStar(canvas, head, 122, ink);
        DrawStar(canvas, head, 102, yellow);
        DrawStar(canvas, head, 60, cream);
    }

    static void DrawTail(SKCanvas canvas, SKPoint head, float width, SKColor color)
    {
        using var shape = new SKPathBuilder();
        // Narrower tails begin farther right, at 20 for width 74 but at 128 for width 20, so the
        // inner colours run out before the tip does.
        shape.MoveTo(20 + (74 - width) * 2, 448);
        shape.QuadTo(470, 395 - width, head.X - 10, head.Y - width);
        shape.LineTo(head.X + width, head.Y + 10);
        shape.QuadTo(560, 420 + width, 20 + (74 - width) * 2, 448);
        shape.Close();
        using var path = shape.Detach();
        using var paint = new SKPaint { Color = color, IsAntialias = true };
        canvas.DrawPath(path, paint);
    }

    static void DrawStar(SKCanvas canvas, SKPoint center, float radius, SKColor color)
    {
        const int points = 8;
        using var shape = new SKPathBuilder();
        for (var i = 0; i < points * 2; i++)
        {
            // Odd corners are the notches. Even ones alternate between full and 0.82 reach, so the
            // sixteen corners give four long tips, four shorter ones and eight notches.
            var reach = i % 2 == 1 ? radius * 0.56f : i % 4 == 0 ? radius : radius * 0.82f;
            var (sin, cos) = MathF.SinCos(MathF.PI * i / points + 0.2f);
            var corner = new SKPoint(center.X + sin * reach, center.Y - cos * reach);
            if (i == 0)
                shape.MoveTo(corner);
            else
                shape.LineTo(corner);
        }
        shape.Close();
        using var path = shape.Detach();
        using var paint = new SKPaint { Color = color, IsAntialias = true, StrokeJoin = SKStrokeJoin.Round };
        canvas.DrawPath(path, paint);
    }

    /// <summary>From the back to the front: ink, a red block that gives weight, ink again, the face and its light.</summary>
    static void DrawWord(SKCanvas canvas, string word, float size, float x, float baseline)
    {
        const int depth = 18;
        using var font = new SKFont(InterFont.File("Bold"), size) { Embolden = true };
        using var letters = Letters(font, word, size * 0.012f);
        // The letters were laid out with their baseline at y = 0, so the shear leaves the baseline
        // in place and pushes higher points to the right: 100 above it means 16 sideways.
        letters.Transform(new SKMatrix(1, Slant, x, 0, 1, baseline, 0, 0, 1));

        using var paint = new SKPaint { IsAntialias = true, StrokeJoin = SKStrokeJoin.Round, Style = SKPaintStyle.StrokeAndFill };
        // The stacks reach 22, 18 and 11 down, so ink shows beyond the red block, and deep red
        // shows where the brighter red has stopped.
        Stack(ink, size * 0.17f, depth + 4);
        Stack(deepRed, size * 0.07f, depth);
        Stack(red, size * 0.07f, depth - 7);
        Layer(ink, size * 0.07f, 0);
        Layer(cream, size * 0.018f, 0);

        using var face = SKShader.CreateLinearGradient(
            new(0, baseline - size * 0.75f), new(0, baseline), [yellow, yellow, orange], [0, 0.45f, 1], SKShaderTileMode.Clamp);
        // The shader stays on the shared paint, so this layer must be the last. White only
        // supplies full opacity, and the shift of 2 leaves a cream edge above the face.
        paint.Shader = face;
        Layer(SKColors.White, 0, 0, 2);

        void Stack(SKColor color, float line, int down)
        {
            // Starts at the deepest copy, so that the nearer ones cover it.
            for (var step = down; step >= 0; step--)
                Layer(color, line, step);
        }

        void Layer(SKColor color, float line, float down, float inset = 0)
        {
            (paint.Color, paint.StrokeWidth) = (color, line);
            // A stroke of width 0 would still draw a hairline in Skia, hence the plain fill.
            paint.Style = line > 0 ? SKPaintStyle.StrokeAndFill : SKPaintStyle.Fill;
            canvas.Save();
            canvas.Translate(-down * 0.45f, down + inset);
            canvas.DrawPath(letters, paint);
            canvas.Restore();
        }
    }

    static SKPath Letters(SKFont font, string word, float spacing)
    {
        using var outlines = new SKPathBuilder();
        var pen = 0f;
        foreach (var letter in word)
        {
            using var shape = font.GetTextPath(letter.ToString(), new SKPoint(pen, 0));
            outlines.AddPath(shape);
            // Letters are placed one at a time so that spacing can be added to each advance. The
            // caller owns the returned path and disposes of it.
            pen += font.MeasureText(letter.ToString()) + spacing;
        }
        return outlines.Detach();
    }
}
