/*
 * Builds the mark that a bullet leaves: a pooled template whose child projects a painted decal
 * onto the surface. The decal's life of 22 and fade of 3 add up to the 25 after which the object
 * returns to its pool, so these three numbers belong together.
 */
using SkiaSharp;

namespace Content.Weapons;

static class BulletHoles
{
    const int Size = 64;

    /// <summary>Faces away from the surface, like everything that a shot leaves.</summary>
    public static SceneObject Template { get; } = new("BulletHole")
    {
        Layer = Layers.IgnoreRaycast,
        Components = { new Poolable { autoPushTime = 25 }, new Mark() },
        Children =
        {
            new SceneObject("Hole")
            {
                // Half a turn, because the template looks away from the surface and the decal has
                // to look into it.
                Transform = { LocalRotation = Maths.Euler(0, 180) },
                Components =
                {
                    new Decal { material = Hole(), size = new(0.15f), depth = 0.2f, detail = 1, color = Palette.Ink, life = 22, fade = 3 }
                },
            },
        },
    };

    /// <summary>A dark middle with a chipped rim.</summary>
    static Material Hole() => new()
    {
        Name = "Hole", blend = BlendMode.Transparent,
        texture = Texture.Painted(Size, Size, static canvas =>
        {
            // A fixed seed, so the hole looks the same in every run.
            var luck = new Random(3);
            var middle = Size / 2f;
            using var rim = new SKPaint { Color = SKColors.White.WithAlpha(110), IsAntialias = true, StrokeWidth = 3 };
            using var dark = new SKPaint { Color = SKColors.White, IsAntialias = true };
            canvas.DrawCircle(middle, middle, Size * 0.24f, rim);
            for (var crack = 0; crack < 9; crack++)
            {
                var (sin, cos) = MathF.SinCos(crack * MathF.Tau / 9 + luck.NextSingle() * 0.5f);
                // Between 16.6 and 29.4 pixels: beyond the rim's circle of 15.4, yet short of the
                // texture's edge at 32.
                var reach = Size * (0.26f + 0.2f * luck.NextSingle());
                canvas.DrawLine(middle, middle, middle + sin * reach, middle + cos * reach, rim);
            }
            // Painted last, to cover the place where the cracks meet.
            canvas.DrawCircle(middle, middle, Size * 0.13f, dark);
        }),
    };
}
