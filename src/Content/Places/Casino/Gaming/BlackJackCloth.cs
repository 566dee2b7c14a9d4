using Content.Painting;
using SkiaSharp;

namespace Content.Places.Casino.Gaming;

/// <summary>The printed felt of a half-round table. All its lines run around the dealer.</summary>
static class BlackJackCloth
{
    /// <summary>In metres. The straight side lies at z <see cref="DealerSide"/>.</summary>
    public const float Radius = 1.08f, DealerSide = 0.42f;

    /// <summary>How far the places to bet on are from the dealer's side, and the angle between neighbours.</summary>
    public const float BoxDistance = 0.83f, BoxStep = 33;

    const int PixelsPerMetre = 560;

    static readonly Color line = Palette.Butter.Lighter(0.3f), cloth = Decor.Night.Lighter(0.1f);

    public static readonly Material Material = new()
    {
        Name = "Blackjack cloth",
        texture = Texture.Painted((int)(Radius * 2 * PixelsPerMetre), (int)(Radius * PixelsPerMetre), canvas =>
        {
            Lines(canvas);
            Around(canvas, "BLACKJACK PAYS 3 TO 2", 0.425f, 0.05f, Palette.Yellow);
            Around(canvas, "INSURANCE PAYS 1 TO 1", 0.58f, 0.036f, line);
        }),
    };

    static void Lines(SKCanvas canvas)
    {
        using var brush = new Brush(canvas, 0, 0, Radius * 2 * PixelsPerMetre, Radius * PixelsPerMetre, new(Radius * 2, Radius));
        brush.Fill(cloth).Disc(Radius, Radius, 0.66f, line).Disc(Radius, Radius, 0.654f, cloth)
            .Disc(Radius, Radius, 0.54f, line).Disc(Radius, Radius, 0.534f, cloth);
        for (var place = -2; place <= 2; place++)
        {
            var at = Place(place, BoxDistance);
            brush.Disc(at.X + Radius, at.Y + Radius, 0.075f, line)
                .Disc(at.X + Radius, at.Y + Radius, 0.068f, cloth.Lighter(0.12f));
        }
    }

    /// <summary>Seen from the middle of the dealer's side; places count from the player's left, the middle one is 0.</summary>
    public static Vector2 Place(int place, float distance)
    {
        var (sin, cos) = MathF.SinCos(place * BoxStep * Maths.DegreesToRadians);
        return new(sin * distance, -cos * distance);
    }

    /// <summary>Letters on a circle about the dealer, read from outside.</summary>
    static void Around(SKCanvas canvas, string text, float radius, float capitals, Color color)
    {
        var (length, at) = (Brush.Measure(text, capitals), 0f);
        for (var i = 0; i < text.Length; i++)
        {
            var width = Brush.Measure(text[..(i + 1)], capitals) - at;
            var angle = (at + width / 2 - length / 2) / radius;
            at += width;
            canvas.Save();
            canvas.Translate(Radius * PixelsPerMetre, 0);
            canvas.RotateRadians(-angle);
            const float Room = 0.1f;
            using (var brush = new Brush(canvas, -Room / 2 * PixelsPerMetre, (radius - Room / 2) * PixelsPerMetre,
                Room * PixelsPerMetre, Room * PixelsPerMetre, new(Room, Room)))
                brush.Text(text[i].ToString(), Room / 2, Room / 2 - capitals / 2, capitals, color);
            canvas.Restore();
        }
    }
}
