/*
 * Builds a standing board with the barber's three instructions on it. The text is painted once
 * into a texture, which a flat panel then shows in front of a wooden frame with two legs. Texture,
 * panel and frame all derive from the same measures in metres, so the writing keeps its
 * proportions when the board is resized.
 */
using Content.Painting;
using static Content.Things.Crafting;
using static Content.Things.Placing;

namespace Content.Places.Salon;

/// <summary>A board inside the door that tells a new barber his work.</summary>
static class HouseRules
{
    /// <summary>
    /// Per metre, which makes the sheet 640 by 384.
    /// </summary>
    const int Pixels = 320;

    /// <summary>In metres.</summary>
    const float Width = 2, Height = 1.2f, Legs = 0.5f, Letters = 0.085f;

    static readonly string[] lines = ["1  Go to whoever wears a sign.", "2  Press E and read the wish.", "3  Pick the haircut that fits."];

    static readonly Texture sheet = Texture.Painted((int)(Width * Pixels), (int)(Height * Pixels), static canvas =>
    {
        // The brush works in metres from here on, with heights counted from the lower edge.
        using var brush = new Brush(canvas, 0, 0, Width * Pixels, Height * Pixels, new(Width, Height));
        brush.Fill(Palette.Ink).Text("YOUR TURN, BARBER!", Width / 2, Height - 0.26f, 0.11f, Palette.Yellow);
        // The lines stand at 0.68, 0.45 and 0.22. A fourth would come to -0.01, off the sheet, so
        // it needs a taller board or closer lines.
        for (var line = 0; line < lines.Length; line++)
            brush.Text(lines[line], Width / 2, Height - 0.52f - line * 0.23f, Letters, Palette.Chalk);
    });

    /// <summary>
    /// Must stay below sheet, which has to be painted before it is read here.
    /// </summary>
    static readonly Material paint = new() { Name = "House rules", texture = sheet, glow = 0.4f };

    /// <summary>
    /// 0.12 larger than the sheet and 0.06 lower, which leaves a border of 6 cm all around.
    /// </summary>
    static readonly Mesh frame = Shapes.Combine(
        Box(Palette.Wood, Width + 0.12f, Height + 0.12f, 0.05f, y: Legs - 0.06f, z: 0.03f),
        Box(Palette.Wood, 0.07f, Legs, 0.4f, -Width / 2, 0, 0.1f), Box(Palette.Wood, 0.07f, Legs, 0.4f, Width / 2, 0, 0.1f));

    /// <summary>To the left of whoever comes in, before the chairs that aren't his.</summary>
    public static SceneObject Build() =>
        Solid("House rules", frame, new(Width, Legs + Height, 0.4f)).With(new MeshRenderer
        {
            mesh = Swatch.Of(sheet, 0, 0, (int)(Width * Pixels), (int)(Height * Pixels)).Panel(Width, Height).Moved(0, Legs, 0),
            material = paint, isStatic = true, castsShadow = false,
        }).At(-3.1f, 0, -1.3f, yaw: -28);
}
