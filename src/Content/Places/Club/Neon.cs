/*
 * Makes a glowing sign from a word by painting it into a texture and putting that on one upright
 * quad. The quad stands on its origin and keeps the shape of the texture, so letters aren't
 * stretched.
 */
using Content.Painting;
using SkiaSharp;

namespace Content.Places.Club;

/// <summary>A word of light, to be read from -z.</summary>
static class Neon
{
    const int PixelsWide = 1024, PixelsHigh = 192;

    public static SceneObject Build(string word, Color color, float width)
    {
        // A width of 6.4 gives a height of 1.2.
        var height = width * PixelsHigh / PixelsWide;
        return new(word)
        {
            Components =
            {
                new MeshRenderer
                {
                    mesh = new MeshBuilder().Quad(new(-width / 2, 0, 0), new(-width / 2, height, 0), new(width / 2, height, 0),
                        new(width / 2, 0, 0)).Build("Neon"),
                    material = new Material
                    {
                        Name = word, texture = Letters(word, color), glow = 1, blend = BlendMode.Transparent, haze = false,
                    },
                    castsShadow = false,
                },
            },
        };
    }

    /// <summary>A white-hot tube in its own glow.</summary>
    static Texture Letters(string word, Color color) => Texture.Painted(PixelsWide, PixelsHigh, canvas =>
    {
        using var font = new SKFont(InterFont.File("Bold"), 130) { SkewX = -0.15f };
        // Shrinks a word wider than 90 percent of the picture, about 921 pixels, and leaves
        // shorter ones at 130.
        font.Size *= MathF.Min(1, PixelsWide * 0.9f / font.MeasureText(word));
        using var paint = new SKPaint { IsAntialias = true };
        // The widest blur goes first, so the sharp, pale letters end up on top.
        foreach (var (blur, shade) in (ReadOnlySpan<(float, Color)>)[(22, color), (9, color), (0, color.Lighter(0.72f))])
        {
            using var glow = blur > 0 ? SKMaskFilter.CreateBlur(SKBlurStyle.Normal, blur) : null;
            (paint.MaskFilter, paint.Color) = (glow, shade.ToPaint());
            // The text is placed by its baseline, so it is lowered by 0.36 of the size to look
            // centred.
            canvas.DrawText(word, PixelsWide / 2f, PixelsHigh * 0.5f + font.Size * 0.36f, SKTextAlign.Center, font, paint);
        }
    });
}
