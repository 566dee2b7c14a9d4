/*
 * Describes the chips in three forms: Looks are materials with the value printed on, Disc is the
 * thin coin made to wear them, and Pile and Piles are coarse six-sided stacks without print. All
 * sets the kinds, and Looks keeps its order. All must stay above Looks, since static fields are
 * set from top to bottom.
 */
using BlackJackMiniGame;
using Content.Painting;

namespace Content.Places.Casino.Gaming;

/// <summary>The chips of the house. Their names belong to their values at every table.</summary>
static class Chips
{
    public const float Radius = 0.026f, Height = 0.0033f;

    /// <summary>The least valuable one first.</summary>
    public static readonly (string Name, Color Color)[] All =
    [
        ("bluechip", Palette.Blue.Darker(0.25f)), ("greenchip", Palette.Green), ("orangechip", Palette.Orange),
        ("redchip", Palette.Red), ("blueskychip", Palette.Haze.Darker(0.05f)), ("pinkchip", Palette.Rose),
    ];

    /// <summary>What the player has before him, with its value printed on it.</summary>
    public static readonly QvChipMaterial[] Looks = Array.ConvertAll(All, static kind => new QvChipMaterial(kind.Name, new()
    {
        Name = kind.Name, gloss = 0.35f, texture = Texture.Painted(128, 128, canvas =>
        {
            using var brush = new Brush(canvas, 0, 0, 128, 128, new(2, 2));
            brush.Fill(kind.Color);
            // Wedges from the centre, one every 45 degrees and 0.34 radians, about 19 degrees,
            // wide. Their corners lie at 1.5, beyond the chip's edge at 1, so the straight outer
            // side stays out of sight. The discs painted next cover the middle.
            for (var mark = 0; mark < 8; mark++)
                brush.Shape(Palette.Chalk, OnEdge(mark, 0), OnEdge(mark, 0.34f), new(1, 1));
            brush.Disc(1, 1, 0.74f, kind.Color.Darker(0.2f)).Disc(1, 1, 0.66f, kind.Color.Lighter(0.15f));
            var value = ValueOf(kind.Name);
            // Values from 100 on are set smaller, so that the third digit fits on the inner disc.
            brush.Text($"{value}", 1, 0.76f, value < 100 ? 0.48f : 0.36f, Palette.Chalk);
        }),
    }));

    /// <summary>
    /// Throws when the name is missing there, so each name in All has to exist in CHIPS.
    /// </summary>
    public static int ValueOf(string name) => QvChipManager.CHIPS.First(chip => chip.name == name).value;

    /// <summary>Lies on height 0 and takes the look of its kind.</summary>
    public static readonly Mesh Disc = Coin();

    /// <summary>
    /// Points on the rim are made separately for the top, with a normal upwards, and for the side,
    /// with one outwards, which keeps the edge sharp. There is no underside.
    /// </summary>
    static Mesh Coin()
    {
        const int Sides = 24;
        var (builder, top) = (new MeshBuilder(), Vector3.UnitY * Height);
        int Vertex(Vector2 at, float y, Vector3 normal) =>
            builder.Vertex(new(at.X * Radius, y, at.Y * Radius), normal, new(0.5f + at.X * 0.49f, 0.5f - at.Y * 0.49f));
        var middle = Vertex(default, Height, Vector3.UnitY);
        for (var side = 0; side < Sides; side++)
        {
            var (a, b) = (Round(side * MathF.Tau / Sides), Round((side + 1) * MathF.Tau / Sides));
            builder.Face(middle, Vertex(b, Height, Vector3.UnitY), Vertex(a, Height, Vector3.UnitY));
            var (outA, outB) = (new Vector3(a.X, 0, a.Y), new Vector3(b.X, 0, b.Y));
            var (low, high) = (Vertex(a, 0, outA), Vertex(a, Height, outA));
            var (nextLow, nextHigh) = (Vertex(b, 0, outB), Vertex(b, Height, outB));
            builder.Face(low, high, nextHigh).Face(low, nextHigh, nextLow);
        }
        return builder.Build("Chip");
    }

    static Vector2 OnEdge(int mark, float turn) => Vector2.One + Round(mark * MathF.Tau / 8 + turn) * 1.5f;

    static Vector2 Round(float angle) => new(MathF.Cos(angle), MathF.Sin(angle));

    /// <summary>Seen from across the table.</summary>
    public static Mesh Pile(Color color, int count) =>
        Shapes.Lathe([new(0, count * Height), new(Radius, count * Height), new(Radius, 0)], 6)
            .Graded(color.Darker(0.2f), color.Lighter(0.15f));

    /// <summary>Put down by luck within a box.</summary>
    public static Mesh Piles(int seed, int count, float width, float depth)
    {
        // The same seed gives the same heap as long as the order of the draws stays. A pile has 5
        // to 21 chips, at most about 7 cm. The box bounds the middles of the piles, so one can
        // reach 2.6 cm beyond it.
        var random = new Random(seed);
        return Shapes.Combine([.. Enumerable.Range(0, count)
            .Select(_ => Pile(All[random.Next(All.Length)].Color, random.Next(5, 22))
            .Moved(random.Between(-width / 2, width / 2), 0, random.Between(-depth / 2, depth / 2)))]);
    }
}
