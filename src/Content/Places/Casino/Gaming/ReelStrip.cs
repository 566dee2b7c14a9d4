/*
 * Paints the slot symbols one under the other into a single texture and lays windows of it into a
 * mesh. Each painting method fills a cell that measures 1 by 1, with y upwards. SlotMachine calls
 * AddWindow for the three reels of a machine while it builds a bank; the Reels component then
 * shifts the texture, so the symbols move though the mesh stands still.
 */
using Content.Painting;

namespace Content.Places.Casino.Gaming;

/// <summary>The symbols of the slot machines, one above the other on an endless strip.</summary>
static class ReelStrip
{
    const int Edge = 96;

    /// <summary>
    /// Stands before Symbols and Material because static fields are set from top to bottom and both
    /// read it. Its order is the order on the strip; texture height, windows and the way of Reels
    /// follow from its length.
    /// </summary>
    static readonly Action<Brush>[] symbols = [Seven, Cherries, Bar, Diamond, Bell, Star];

    public static readonly int Symbols = symbols.Length;

    public static readonly Material Material = new()
    {
        Name = "Reels", glow = 0.9f,
        texture = Texture.Painted(Edge, Edge * Symbols, canvas =>
        {
            for (var symbol = 0; symbol < Symbols; symbol++)
            {
                using var brush = new Brush(canvas, 0, symbol * Edge, Edge, Edge, new(1, 1));
                symbols[symbol](brush.Fill(Palette.Chalk));
            }
        }),
    };

    /// <summary>The window before a reel: one symbol whole and a quarter of its neighbours.</summary>
    /// <param name="symbol">Counted on and on.</param>
    public static void AddWindow(MeshBuilder into, float x, int symbol)
    {
        // With s = symbol % 6, the lower corners get v = (s + 1.25) / 6 and the upper ones (s -
        // 0.25) / 6, as v runs down the strip. Symbol 60 gives 0.208 and -0.042, so the texture
        // has to repeat past its ends. Height and tilt follow the cabinet's front, about 2 cm
        // before it.
        int Corner(int side, int up) => into.Vertex(new(x + side * 0.085f, 0.97f + up * 0.4f, -0.175f + up * 0.03f),
            -Vector3.UnitZ, new((side + 1) / 2, (symbol % Symbols + 1.25f - up * 1.5f) / Symbols));
        var (a, b, c, d) = (Corner(-1, 0), Corner(-1, 1), Corner(1, 1), Corner(1, 0));
        into.Face(a, b, c).Face(a, c, d);
    }

    static void Seven(Brush brush) => brush.Text("7", 0.5f, 0.18f, 0.64f, Palette.Red);

    static void Cherries(Brush brush) => brush
        .Shape(Palette.Leaf, new(0.3f, 0.4f), new(0.55f, 0.9f), new(0.6f, 0.86f), new(0.36f, 0.4f))
        .Shape(Palette.Leaf, new(0.66f, 0.4f), new(0.55f, 0.9f), new(0.6f, 0.86f), new(0.72f, 0.4f))
        .Disc(0.32f, 0.3f, 0.17f, Palette.Red).Disc(0.68f, 0.3f, 0.17f, Palette.Red);

    static void Bar(Brush brush) =>
        brush.Box(0.08f, 0.32f, 0.84f, 0.36f, Palette.Ink).Text("BAR", 0.5f, 0.39f, 0.22f, Palette.Yellow);

    static void Diamond(Brush brush) => brush
        .Shape(Palette.Blue, new(0.5f, 0.12f), new(0.14f, 0.6f), new(0.3f, 0.84f), new(0.7f, 0.84f), new(0.86f, 0.6f))
        .Shape(Palette.Haze, new(0.5f, 0.12f), new(0.36f, 0.6f), new(0.64f, 0.6f));

    static void Bell(Brush brush) => brush.Disc(0.5f, 0.5f, 0.3f, Palette.Gold).Box(0.2f, 0.22f, 0.6f, 0.28f, Palette.Gold)
        .Box(0.12f, 0.2f, 0.76f, 0.08f, Palette.Orange).Disc(0.5f, 0.16f, 0.08f, Palette.Orange);

    static void Star(Brush brush) => brush.Shape(Palette.Violet,
        new(0.5f, 0.95f), new(0.62f, 0.62f), new(0.95f, 0.6f), new(0.69f, 0.4f), new(0.78f, 0.08f), new(0.5f, 0.27f),
        new(0.22f, 0.08f), new(0.31f, 0.4f), new(0.05f, 0.6f), new(0.38f, 0.62f));
}
