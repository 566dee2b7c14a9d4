/*
 * Paints a white splat once into a shared transparent material; being white, it can take any tint.
 */
using SkiaSharp;

namespace Content.TownSquare.Paint;

/// <summary>A white blot with splashes around it, to be coloured.</summary>
static class PaintBlot
{
    const int Size = 256;

    public static readonly Material Material = new()
    {
        Name = "Paint", texture = Texture.Painted(Size, Size, Paint), blend = BlendMode.Transparent,
    };

    static void Paint(SKCanvas canvas)
    {
        // The same blot in every run.
        var luck = new Random(7);
        using var paint = new SKPaint { Color = SKColors.White, IsAntialias = true };
        var middle = Size / 2f;
        canvas.DrawCircle(middle, middle, Size * 0.22f, paint);
        for (var splash = 0; splash < 22; splash++)
        {
            // The 22 arms lie 0.286 radians apart and are shifted by less than 0.2, so they are
            // uneven but never swap places.
            var (sin, cos) = MathF.SinCos(splash * MathF.Tau / 22 + luck.NextSingle() * 0.2f);
            // At most 0.44 of 256, about 113; with a drop of 11.5 that stays inside the half width
            // of 128.
            var reach = Size * (0.2f + 0.24f * luck.NextSingle());
            var drop = Size * (0.015f + 0.03f * luck.NextSingle());
            var (x, y) = (middle + sin * reach, middle + cos * reach);
            paint.StrokeWidth = drop;
            canvas.DrawLine(middle, middle, x, y, paint);
            canvas.DrawCircle(x, y, drop, paint);
        }
    }
}
