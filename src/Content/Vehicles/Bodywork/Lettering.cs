/*
 * Paints number plates and lettering into one texture and hands out flat meshes that show single
 * cells of it. Paint fills the upper quarter with plates, four to a row, and the space below with
 * words, two to a row. AllPlates and Word work out the same cells again to cut them out, so a
 * change of layout has to be made on both sides.
 */
using Content.Painting;

namespace Content.Vehicles.Bodywork;

/// <summary>Number plates and the words on vehicles, painted on one sheet.</summary>
static class Lettering
{
    /// <summary>
    /// In pixels. Sixteen plates take four rows of 32, which end at 128, or Edge / 4, where the
    /// words begin. Below that is room for six rows, or twelve words.
    /// </summary>
    const int Edge = 512, PlateWidth = 128, PlateHeight = 32, WordHeight = 64;

    const int Plates = 16;

    /// <summary>Its height in metres.</summary>
    public const float PlateSize = 0.11f;

    static readonly (string Text, Color Ground, Color Letters)[] words =
    [
        ("POLICE", Palette.Chalk, Palette.Blue.Darker(0.35f)), ("TAXI", Palette.Yellow, Palette.Ink),
        ("AMBULANCE", Palette.Chalk, Palette.Red), ("FIRE RESCUE", Palette.Red.Darker(0.08f), Palette.Chalk),
        ("CITY CLEAN", Palette.Leaf.Darker(0.25f), Palette.Chalk), ("PELICAN FREIGHT", Palette.Orange.Darker(0.1f), Palette.Chalk),
        ("CITY BUS", Palette.Teal.Darker(0.1f), Palette.Chalk),
        ("12 HARBOUR", Palette.Ink, Palette.Orange.Lighter(0.2f)),
    ];

    /// <summary>
    /// Static fields are set from top to bottom: this has to stay below the words that Paint reads
    /// and above the materials and plates that take it.
    /// </summary>
    static readonly Texture sheet = Texture.Painted(Edge, Edge, Paint);

    public static readonly Material Material = new() { Name = "Vehicle letters", texture = sheet, gloss = 0.3f };

    /// <summary>For words whose ground is to look like the paint around it.</summary>
    public static readonly Material OnPaint = new() { Name = "Painted letters", texture = sheet, gloss = 0.75f };

    /// <summary>They look along -z, towards whoever drives behind.</summary>
    public static readonly Mesh[] AllPlates = [.. Enumerable.Range(0, Plates).Select(number => Swatch
        .Of(sheet, number % 4 * PlateWidth, number / 4 * PlateHeight, PlateWidth, PlateHeight).Panel(PlateSize * 4, PlateSize))];

    /// <summary>Looks along -z; as wide as told.</summary>
    public static Mesh Word(string text, float width)
    {
        // The text has to match an entry letter for letter.
        var index = Array.FindIndex(words, word => word.Text == text);
        // "FIRE RESCUE" has index 3: column 1, row 1, so its cell starts at 256, 192. Cells are
        // 256 by 64, hence a quarter of the width as height.
        return Swatch.Of(sheet, index % 2 * Edge / 2, Edge / 4 + index / 2 * WordHeight, Edge / 2f, WordHeight).Panel(width, width / 4);
    }

    static void Paint(SkiaSharp.SKCanvas canvas)
    {
        // A fixed seed gives the same plates on each run. Letters and numbers draw from one
        // sequence, so another draw in between changes the plates after it.
        var luck = new Random(7);
        for (var i = 0; i < Plates; i++)
        {
            using var brush = new Brush(canvas, i % 4 * PlateWidth, i / 4 * PlateHeight, PlateWidth, PlateHeight, new(4, 1));
            var text = $"{Letter()}{Letter()} {luck.Next(100, 1000)} {Letter()}";
            brush.Fill(Palette.Chalk).Box(0, 0, 0.42f, 1, Palette.Blue).Text("CB", 0.21f, 0.1f, 0.22f, Palette.Chalk)
                .Text(text, 2.22f, 0.24f, 0.5f, Palette.Ink);
        }
        for (var i = 0; i < words.Length; i++)
        {
            using var brush = new Brush(canvas, i % 2 * Edge / 2f, Edge / 4f + i / 2 * WordHeight, Edge / 2f, WordHeight, new(4, 1));
            var (text, ground, letters) = words[i];
            // Long words shrink to 3.7 of the 4 units across. One that measures 4.6 at 0.62 gets
            // about 0.5; one of 3.1 stays at 0.62.
            var size = MathF.Min(0.62f, 0.62f * 3.7f / Brush.Measure(text, 0.62f));
            brush.Fill(ground).Text(text, 2, 0.5f - size / 2, size, letters);
        }

        // 23 letters, without I, O and Q; the number has to follow the length of the string.
        char Letter() => "ABCDEFGHJKLMNPRSTUVWXYZ"[luck.Next(23)];
    }
}
