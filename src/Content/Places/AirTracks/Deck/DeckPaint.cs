/*
 * Paints the floor's texture once in code and lays it on a plane as large as the deck. Paint first
 * makes the canvas count in metres, with x and z as on the deck, so that the drawing methods can
 * use track positions as they are. Later layers cover earlier ones: slabs, lanes, the emblem, then
 * the bays. All share one brush, whose style carries over from step to step, so their order
 * matters.
 */
using Content.Painting;
using Content.Places.AirTracks.Courses;
using SkiaSharp;

namespace Content.Places.AirTracks.Deck;

/// <summary>What is painted on the floor of the car park: a lane in its own colour leads to each track.</summary>
static class DeckPaint
{
    /// <summary>
    /// The deck of 64 by 32 metres becomes 1536 by 768 pixels.
    /// </summary>
    const int PixelsPerMetre = 24;

    /// <summary>In metres.</summary>
    const float Slab = 4, Lane = 3;

    static readonly Color ground = Color.Hex(0x6E7F95);

    public static SceneObject Floor() => new("Floor")
    {
        Components =
        {
            new MeshRenderer
            {
                mesh = Shapes.Plane(CarPark.Width, CarPark.Depth),
                material = new Material
                {
                    Name = "Car park floor",
                    texture = Texture.Painted((int)CarPark.Width * PixelsPerMetre, (int)CarPark.Depth * PixelsPerMetre, Paint),
                },
                isStatic = true, castsShadow = false,
            },
        },
    };

    static void Paint(SKCanvas canvas)
    {
        canvas.Clear(ground.ToPaint());
        // Scaling comes first so that the shift after it counts in metres. The negative factor
        // turns z upwards: (-32, 16) lands on pixel (0, 0).
        canvas.Scale(PixelsPerMetre, -PixelsPerMetre);
        canvas.Translate(CarPark.Width / 2, -CarPark.Depth / 2);
        using var brush = new SKPaint { IsAntialias = true };
        for (var x = -CarPark.Width / 2; x < CarPark.Width / 2; x += Slab)
            for (var z = -CarPark.Depth / 2; z < CarPark.Depth / 2; z += Slab)
            {
                // The remainder is -1 on every other slab at negative coordinates, so only the
                // comparison with 0 gives a clean chequerboard.
                brush.Color = ((x + z) / Slab % 2 == 0 ? ground.Lighter(0.05f) : ground.Lighter(0.1f)).ToPaint();
                // Leaving out 3 cm on each side lets the ground show as joints 6 cm wide.
                canvas.DrawRect(x + 0.03f, z + 0.03f, Slab - 0.06f, Slab - 0.06f, brush);
            }
        brush.Style = SKPaintStyle.Stroke;
        foreach (var track in TrackList.All)
            DrawLane(canvas, brush, track);
        DrawMiddle(canvas, brush);
        foreach (var track in TrackList.All)
            DrawBays(canvas, brush, track);
    }

    static void DrawLane(SKCanvas canvas, SKPaint brush, Track track)
    {
        var ahead = Vector3.Transform(Vector3.UnitZ, Maths.Euler(0, track.Yaw)) * 9;
        using var line = new SKPathBuilder();
        line.MoveTo(0, -1);
        // The bend's control point lies 9 metres before the track's start and its end 9 metres
        // after it, so the lane crosses the edge exactly in the track's direction.
        line.QuadTo(track.Start.X - ahead.X, track.Start.Z - ahead.Z, track.Start.X + ahead.X, track.Start.Z + ahead.Z);
        using var path = line.Detach();
        (brush.Color, brush.StrokeWidth) = (Palette.Chalk.ToPaint(), Lane + 0.5f);
        canvas.DrawPath(path, brush);
        (brush.Color, brush.StrokeWidth) = (track.Color.ToPaint(), Lane);
        // The narrower stroke leaves 25 cm of chalk on both sides.
        canvas.DrawPath(path, brush);
    }

    /// <summary>A comet in a ring, where all lanes meet.</summary>
    static void DrawMiddle(SKCanvas canvas, SKPaint brush)
    {
        // DrawBays relies on this style as well.
        brush.Style = SKPaintStyle.Fill;
        Disc(5, Palette.Chalk);
        Disc(4.6f, Palette.Ink);
        using var star = new SKPathBuilder();
        for (var corner = 0; corner < 10; corner++)
        {
            var (sin, cos) = MathF.SinCos(corner * MathF.Tau / 10);
            // Long and short corners alternate every 36 degrees, which makes five points, the
            // first towards positive z.
            var reach = corner % 2 == 0 ? 3.6f : 1.6f;
            if (corner == 0)
                star.MoveTo(sin * reach, cos * reach - 1);
            else
                star.LineTo(sin * reach, cos * reach - 1);
        }
        star.Close();
        using var path = star.Detach();
        brush.Color = Palette.Yellow.ToPaint();
        canvas.DrawPath(path, brush);

        void Disc(float radius, Color color)
        {
            brush.Color = color.ToPaint();
            canvas.DrawCircle(0, -1, radius, brush);
        }
    }

    /// <summary>Short lines between the cars that are lined up before a track.</summary>
    static void DrawBays(SKCanvas canvas, SKPaint brush, Track track)
    {
        var middle = TrackBuilder.CarsOf(track);
        canvas.Save();
        canvas.Translate(middle.X, middle.Z);
        // Canvas angles run from x to z but yaw from z to x, hence the minus.
        canvas.RotateDegrees(-track.Yaw);
        brush.Color = Palette.Chalk.ToPaint();
        foreach (var x in (ReadOnlySpan<float>)[-3.2f, 0, 3.2f])
            canvas.DrawRect(x - 0.08f, 1.6f, 0.16f, 5, brush);
        // Without this, the next track's bays would be placed relative to these.
        canvas.Restore();
    }
}
