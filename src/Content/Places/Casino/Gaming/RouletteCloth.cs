/*
 * Paints the felt from the fields of RouletteBets, so that print and bets share the same places
 * and sizes. The brush measures in metres, with its origin in a corner of the cloth, whereas the
 * fields count from the middle. For each field, Frame draws the border and clears the inside, then
 * Print puts the number, diamond or words on it. RouletteTable lays the material on a plane of the
 * same Width and Depth.
 */
using Content.Painting;

namespace Content.Places.Casino.Gaming;

/// <summary>The printed felt of the roulette table.</summary>
static class RouletteCloth
{
    public const float Width = 2.8f, Depth = 1.2f;

    const int PixelsPerMetre = 640;

    static readonly Color line = Palette.Butter.Lighter(0.3f), red = Palette.Red.Darker(0.12f), black = Palette.Ink;

    public static readonly Material Material = new()
    {
        Name = "Roulette cloth",
        texture = Texture.Painted((int)(Width * PixelsPerMetre), (int)(Depth * PixelsPerMetre), canvas =>
        {
            using var brush = new Brush(canvas, 0, 0, Width * PixelsPerMetre, Depth * PixelsPerMetre, new(Width, Depth));
            brush.Fill(Decor.Felt);
            foreach (var field in RouletteBets.Numbers.Concat(RouletteBets.Outside))
            {
                // Moves the origin from the middle to the corner: the 5 at (-0.1125, 0.11) is
                // painted at (1.2875, 0.71).
                var (x, z) = (field.X + Width / 2, field.Z + Depth / 2);
                // Comes before Print, as it fills the field with felt and would cover the print.
                Frame(brush, x, z, field.Width, field.Depth);
                Print(brush, field, x, z);
            }
        }),
    };

    static void Frame(Brush brush, float x, float z, float width, float depth)
    {
        const float Thin = 0.005f;
        // The border is what a smaller felt box leaves of a larger one. It reaches half its
        // thickness to either side of the field's edge, so neighbours share one line.
        brush.Box(x - width / 2 - Thin / 2, z - depth / 2 - Thin / 2, width + Thin, depth + Thin, line)
            .Box(x - width / 2 + Thin / 2, z - depth / 2 + Thin / 2, width - Thin, depth - Thin, Decor.Felt);
    }

    static void Print(Brush brush, BetField field, float x, float z)
    {
        const float Capitals = 0.045f;
        if (field.Numbers is [var number])
        {
            if (number > 0)
                brush.Oval(x, z, 0.052f, 0.06f, RouletteBets.IsRed(number) ? red : black);
            brush.Text(BetField.Label(number), x, z - Capitals * 0.55f, Capitals * 1.1f, Palette.Chalk);
        }
        else if (field.Kind is "RED" or "BLACK")
            brush.Shape(field.Kind == "RED" ? red : black,
                new(x - 0.1f, z), new(x, z + 0.045f), new(x + 0.1f, z), new(x, z - 0.045f));
        else
        {
            var text = field.Kind.StartsWith("Column") ? "2:1" : field.Kind;
            // Measured at height 1, the text's width scales with its height. A column field is
            // 0.125 wide and leaves 0.095 for its text; only a text wider than 0.095 / 0.045,
            // about 2.1 times its height, is made smaller.
            var height = MathF.Min(Capitals, (field.Width - 0.03f) / Brush.Measure(text, 1));
            brush.Text(text, x, z - height / 2, height, Palette.Chalk);
        }
    }
}
