using SkiaSharp;

namespace Content.Painting;

/// <summary>Paints one cell of a sheet in metres: x to the right, y up from the lower left corner.</summary>
sealed class Brush : IDisposable
{
    /// <summary>Of the font, in parts of its size.</summary>
    const float CapitalHeight = 0.727f;

    readonly SKCanvas canvas;
    readonly SKPaint paint = new() { IsAntialias = true };

    public Brush(SKCanvas canvas, float left, float top, float width, float height, Vector2 metres)
    {
        this.canvas = canvas;
        canvas.Save();
        canvas.ClipRect(new(left, top, left + width, top + height));
        canvas.Translate(left, top + height);
        canvas.Scale(width / metres.X, -height / metres.Y);
        Size = metres;
    }

    public Vector2 Size { get; }

    /// <summary>Somebody is at home: lamps burn behind its panes at night, if the material says that they show.</summary>
    public bool IsLit { get; init; }

    public Brush Fill(Color color) => Box(0, 0, Size.X, Size.Y, color);

    public Brush Box(float left, float bottom, float width, float height, Color color)
    {
        Dip(color);
        canvas.DrawRect(left, bottom, width, height, paint);
        return this;
    }

    /// <summary>One colour below that runs into another above.</summary>
    public Brush Shaded(float left, float bottom, float width, float height, Color low, Color high)
    {
        Dip(Color.White);
        using var shader = SKShader.CreateLinearGradient(new(0, bottom), new(0, bottom + height), [low.ToPaint(), high.ToPaint()],
            SKShaderTileMode.Clamp);
        paint.Shader = shader;
        canvas.DrawRect(left, bottom, width, height, paint);
        paint.Shader = null;
        return this;
    }

    public Brush Disc(float x, float y, float radius, Color color) => Oval(x, y, radius, radius, color);

    public Brush Oval(float x, float y, float across, float up, Color color)
    {
        Dip(color);
        canvas.DrawOval(x, y, across, up, paint);
        return this;
    }

    public Brush Shape(Color color, params ReadOnlySpan<Vector2> corners)
    {
        Dip(color);
        using var path = new SKPathBuilder();
        path.MoveTo(corners[0].X, corners[0].Y);
        foreach (var corner in corners[1..])
            path.LineTo(corner.X, corner.Y);
        path.Close();
        using var outline = path.Detach();
        canvas.DrawPath(outline, paint);
        return this;
    }

    /// <summary>A pane that mirrors the sky, with one slanting streak of light.</summary>
    /// <param name="lit">How much of the lamp falls on what is already painted there.</param>
    public Brush Glass(float left, float bottom, float width, float height, Color low, Color high, float streak = 0.18f, float lit = 1)
    {
        Shaded(left, bottom, width, height, low, high).LetLightThrough(left, bottom, width, height, lit);
        var (from, thick) = (left + width * 0.15f, MathF.Min(width, height) * 0.28f);
        var reach = MathF.Min(height, width * 0.85f - thick);
        return reach <= 0 ? this : Shape(Color.White with { A = streak },
            new(from, bottom), new(from + thick, bottom), new(from + thick + reach, bottom + reach),
            new(from + reach, bottom + reach));
    }

    /// <summary>Burns at night where somebody is at home.</summary>
    public Brush Lamp(float x, float y, float radius)
    {
        Disc(x, y, radius, Palette.LampLight.color);
        return Lit(brush => brush.Disc(x, y, radius, Color.White with { A = 1 - Material.LampShare }));
    }

    /// <summary>Whatever is painted there later hides the light.</summary>
    /// <param name="share">Of all the light that there is.</param>
    public Brush LetLightThrough(float left, float bottom, float width, float height, float share = 1) =>
        Lit(brush => brush.Box(left, bottom, width, height, Color.White with { A = 1 - Material.LampShare * share }));

    /// <summary>The less is painted, the more light comes through what is there already.</summary>
    Brush Lit(Action<Brush> thin)
    {
        if (!IsLit)
            return this;
        paint.BlendMode = SKBlendMode.DstIn;
        thin(this);
        paint.BlendMode = SKBlendMode.SrcOver;
        return this;
    }

    /// <summary>Capital letters stand on y and are as high as told.</summary>
    public Brush Text(string text, float middle, float y, float capitals, Color color, float slant = 0)
    {
        Dip(color);
        using var font = Font(capitals);
        font.SkewX = -slant;
        canvas.Save();
        canvas.Translate(middle, y);
        canvas.Scale(1, -1);
        canvas.DrawText(text, 0, 0, SKTextAlign.Center, font, paint);
        canvas.Restore();
        return this;
    }

    public static float Measure(string text, float capitals)
    {
        using var font = Font(capitals);
        return font.MeasureText(text);
    }

    public void Dispose()
    {
        canvas.Restore();
        paint.Dispose();
    }

    static SKFont Font(float capitals) => new(InterFont.File("Bold"), capitals / CapitalHeight)
    {
        Subpixel = true,
        LinearMetrics = true,
        Hinting = SKFontHinting.None,
    };

    void Dip(Color color) => paint.Color = color.ToPaint();
}
