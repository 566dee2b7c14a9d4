/*
 * Paints each sign as a strip of one shared texture and cuts panels out of it on demand. Show
 * looks up the strip by its text, so a new sign needs an entry in rows first. Signs share one
 * material as well as the texture.
 */
using Content.Painting;

namespace Content.Places.Casino.Rooms;

/// <summary>Lit letters on dark enamel, all on one sheet.</summary>
static class Signs
{
    const int Width = 1024, RowHeight = 128;

    static readonly (string Text, Color Ground, Color Letters)[] rows =
    [
        ("CASINO AURORA", Decor.Plum, Palette.Butter), ("EXCHANGE", Decor.Night, Palette.Butter),
        ("STARLIGHT BAR", Decor.Plum, Palette.Rose.Lighter(0.35f)), ("LUCKY SEVENS", Decor.Wine, Palette.Yellow),
    ];

    /// <summary>
    /// The sheet grows with rows, by 128 pixels for each.
    /// </summary>
    static readonly Texture sheet = Texture.Painted(Width, RowHeight * rows.Length, canvas =>
    {
        for (var row = 0; row < rows.Length; row++)
        {
            var (text, ground, letters) = rows[row];
            using var brush = new Brush(canvas, 0, row * RowHeight, Width, RowHeight, new(8, 1));
            // Letters are half the strip high, or less if the text would be wider than 7 of its 8
            // units: one measuring 20 at height 1 gets 7 / 20 = 0.35.
            var height = MathF.Min(0.5f, 7 / Brush.Measure(text, 1));
            brush.Fill(ground).Box(0.1f, 0.08f, 7.8f, 0.05f, letters).Box(0.1f, 0.87f, 7.8f, 0.05f, letters)
                .Text(text, 4, 0.5f - height / 2, height, letters);
        }
    });

    /// <summary>
    /// Must stay below sheet: static fields are set in the order written, and above it the texture
    /// would still be null.
    /// </summary>
    static readonly Material lit = new() { Name = "Signs", texture = sheet, glow = 0.9f };

    /// <summary>Eight times as wide as high; looks towards -z and hangs with its lower edge on the given point.</summary>
    public static MeshRenderer Show(string text, float height, float x = 0, float y = 0, float z = 0, float yaw = 0)
    {
        // The text must be spelled just as in rows, capitals included; for others FindIndex
        // returns -1, which is no strip.
        var row = Array.FindIndex(rows, row => row.Text == text);
        // 8 to 1 is the shape of a strip, 1024 by 128, so the letters aren't stretched.
        var panel = Swatch.Of(sheet, 0, row * RowHeight, Width, RowHeight).Panel(height * 8, height);
        return new() { mesh = panel.Turned(yaw: yaw).Moved(x, y, z), material = lit, isStatic = true, castsShadow = false };
    }
}
