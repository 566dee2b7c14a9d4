/*
 * Paints the cover texture in a single pass, from the back to the front: sky, rays, dots, sun, two
 * skylines and the sea. Later steps cover earlier ones, so the order of calls in Draw is the depth
 * of the picture. The steps share the canvas, the sun's position and Shore, the height of the
 * horizon, with y growing downwards. Skylines and glitter take their random numbers from fixed
 * seeds, so that painting again does not reshuffle them.
 */
using Content.Painting;
using SkiaSharp;

namespace Content.Boot;

/// <summary>The page of a comic on which the first screens are printed: the bay at dusk, with rays and dots.</summary>
static class Cover
{
    const int Width = 1280, Height = 720;
    const float Shore = 560;

    static readonly SKPoint sun = new(640, 470);

    [Asset("Boot/Cover")]
    static Texture Draw() => Texture.Painted(Width, Height, canvas =>
    {
        DrawSky(canvas);
        DrawRays(canvas);
        DrawDots(canvas);
        using (var paint = Solid(Color.Hex(0xFFE08A)))
            canvas.DrawCircle(sun, 118, paint);
        DrawSkyline(canvas, seed: 3, lowest: 60, highest: 210, Color.Hex(0x8A4A7D), lit: 0);
        DrawSkyline(canvas, seed: 8, lowest: 30, highest: 150, Color.Hex(0x43305F), lit: 0.2f);
        DrawSea(canvas);
    });

    static void DrawSky(SKCanvas canvas)
    {
        using var sky = SKShader.CreateLinearGradient(new(0, 0), new(0, Shore),
            Array.ConvertAll([0x2B2C6Bu, 0x7A3F8Cu, 0xEE6A5Bu, 0xFFB054u], hex => Color.Hex(hex).ToPaint()),
            [0, 0.4f, 0.78f, 1], SKShaderTileMode.Clamp);
        using var paint = new SKPaint { Shader = sky };
        canvas.DrawRect(0, 0, Width, Height, paint);
    }

    static void DrawRays(SKCanvas canvas)
    {
        const int rays = 18;
        using var light = SKShader.CreateRadialGradient(sun, 900,
            [Color.Hex(0xFFD27A).ToPaint().WithAlpha(95), Color.Hex(0xFFD27A).ToPaint().WithAlpha(0)], SKShaderTileMode.Clamp);
        using var paint = new SKPaint { Shader = light, IsAntialias = true };
        for (var ray = 0; ray < rays; ray++)
        {
            using var shape = new SKPathBuilder();
            shape.MoveTo(sun);
            // A ray fills half of its eighteenth of a turn, which makes rays and gaps equally
            // wide: ray 0 spans -5 to 5 degrees, ray 1 spans 15 to 25.
            shape.LineTo(Around((ray - 0.25f) / rays));
            shape.LineTo(Around((ray + 0.25f) / rays));
            shape.Close();
            using var path = shape.Detach();
            canvas.DrawPath(path, paint);
        }

        static SKPoint Around(float turn)
        {
            // Turn 0 points straight down. The 1200 lies past the farthest corner, about 794 from
            // the sun, so no outer edge of a ray shows.
            var (sin, cos) = MathF.SinCos(turn * MathF.Tau);
            return new(sun.X + sin * 1200, sun.Y + cos * 1200);
        }
    }

    /// <summary>As cheap printing shades: the darker, the larger the dots.</summary>
    static void DrawDots(SKCanvas canvas)
    {
        const float step = 13;
        using var paint = Solid(Color.Hex(0x1D1B4E) with { A = 0.34f });
        for (var row = 0; row * step / 2 < Shore; row++)
            for (var column = 0; column * step < Width + step; column++)
            {
                // Dots shrink from 5.46 at the top towards nothing at y = 330. Rows are 6.5 apart,
                // and the last one above the limit of 0.5 is row 46, at y = 299. Odd rows move
                // half a step sideways, which gives the staggered pattern.
                var size = (1 - row * step / 2 / 330) * step * 0.42f;
                if (size > 0.5f)
                    canvas.DrawCircle((column + row % 2 * 0.5f) * step, row * step / 2, size, paint);
            }
    }

    static void DrawSkyline(SKCanvas canvas, int seed, float lowest, float highest, Color wall, float lit)
    {
        var random = new Random(seed);
        using var paint = Solid(wall);
        using var window = Solid(Color.Hex(0xFFD884));
        for (var x = -10f; x < Width;)
        {
            var width = random.Next(34, 82);
            // The sun gets a gap to shine through.
            var room = Math.Clamp(MathF.Abs(x + width / 2f - sun.X) / 330, 0.25f, 1);
            // Close to the sun room is 0.25, so heights of 30 to 150 shrink to between 7.5 and
            // 37.5; from 330 pixels away they count in full.
            var top = Shore - Maths.Lerp(lowest, highest, random.NextSingle()) * room;
            canvas.DrawRect(x, top, width, Shore - top, paint);
            if (random.NextSingle() < 0.35f)
                canvas.DrawRect(x + width * 0.44f, top - 26, 4, 26, paint);
            // A number is drawn for each possible window even when lit is 0 and none can shine.
            // Changing this grid therefore also changes the buildings that follow.
            for (var y = top + 10; y < Shore - 14; y += 13)
                for (var at = x + 7; at < x + width - 9; at += 11)
                    if (random.NextSingle() < lit)
                        canvas.DrawRect(at, y, 5, 7, window);
            x += width + (random.NextSingle() < 0.3f ? random.Next(4, 20) : 0);
        }
    }

    static void DrawSea(SKCanvas canvas)
    {
        using var water = SKShader.CreateLinearGradient(new(0, Shore), new(0, Height),
            [Color.Hex(0x5B3A7E).ToPaint(), Color.Hex(0x1B1F4D).ToPaint()], SKShaderTileMode.Clamp);
        using var paint = new SKPaint { Shader = water };
        canvas.DrawRect(0, Shore, Width, Height - Shore, paint);

        var random = new Random(4);
        using var glitter = Solid(Color.Hex(0xFFC066) with { A = 0.75f });
        for (var y = Shore + 5; y < Height; y += 9)
            for (var i = 0; i < 5; i++)
            {
                var length = random.Next(12, 70);
                // Streaks drift left as they near the viewer, by 1 at the shore and almost 32 at
                // the bottom row.
                canvas.DrawRoundRect(sun.X + random.Next(-130, 90) - (y - Shore) * 0.2f, y, length, 3, 1.5f, 1.5f, glitter);
            }
    }

    static SKPaint Solid(Color color) => new() { Color = color.ToPaint(), IsAntialias = true };
}
