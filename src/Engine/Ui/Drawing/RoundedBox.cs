using SkiaSharp;

namespace Engine.Ui;

/// <summary>
/// Draws the small rounded boxes from which panels of any size are stretched: filled, as an outline, or soft for a shadow.
/// Key: corner radius, line width (0 is filled), softness, all in pixels.
/// </summary>
internal sealed class RoundedBox : IPieceSource
{
    static readonly RoundedBox source = new();
    static readonly SKPaint paint = new() { IsAntialias = true, Color = SKColors.White };

    public static PieceKey Key(int radius, int line, int softness) => new(source, radius, line, softness);

    /// <summary>How much of the picture is corner on each side; one pixel remains in the middle to be stretched.</summary>
    public static int Corner(in PieceKey key) => Reach(key.C) + Math.Max(key.A, Math.Max(key.B, key.C)) + 1;

    /// <summary>How far the picture reaches beyond the box.</summary>
    public static int Reach(int softness) => softness == 0 ? 0 : softness + 1;

    public SKRectI Measure(in PieceKey key) => SKRectI.Create(Corner(key) * 2 + 1, Corner(key) * 2 + 1);

    public void Draw(SKCanvas canvas, in PieceKey key)
    {
        var reach = Reach(key.C);
        var box = SKRect.Create(reach, reach, Corner(key) * 2 + 1 - reach * 2, Corner(key) * 2 + 1 - reach * 2);
        float radius = key.A;
        paint.Style = key.B > 0 ? SKPaintStyle.Stroke : SKPaintStyle.Fill;
        if (key.B > 0)
        {
            paint.StrokeWidth = key.B;
            box.Inflate(-key.B / 2f, -key.B / 2f);
            radius = Math.Max(0, radius - key.B / 2f);
        }
        paint.MaskFilter = key.C > 0 ? SKMaskFilter.CreateBlur(SKBlurStyle.Normal, key.C / 2f) : null;
        canvas.DrawRoundRect(box, radius, radius, paint);
    }
}
