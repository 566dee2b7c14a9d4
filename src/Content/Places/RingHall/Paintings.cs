/*
 * Paints the boards of the hall with plain strokes of a Brush, called through the Paint action of
 * a Print. The space is one high with y growing upwards, and its width differs from board to
 * board, so what is centred or spans the board is reckoned from brush.Size.X. Later strokes cover
 * earlier ones, which makes the order of calls part of the picture. Bracket leans on Link and Cup,
 * Poster on Direction, and Bracket and Odds share one list of names.
 */
using Content.Painting;

namespace Content.Places.RingHall;

/// <summary>The pictures of <see cref="Print"/>. Each is one high and as wide as its shape allows.</summary>
static class Paintings
{
    static readonly Color board = Palette.Ink, chalk = Palette.Chalk;

    /// <summary>Sixteen men, four rounds, one cup.</summary>
    public static void Bracket(Brush brush)
    {
        var middle = brush.Size.X / 2;
        brush.Fill(board).Box(0.02f, 0.02f, brush.Size.X - 0.04f, 0.96f, Palette.Slate)
            .Box(0.035f, 0.035f, brush.Size.X - 0.07f, 0.93f, board)
            .Text("KNOCKOUT NIGHT", middle, 0.84f, 0.075f, Palette.Yellow);
        foreach (var side in (ReadOnlySpan<int>)[-1, 1])
            for (var round = 0; round < 4; round++)
            {
                // The columns move inwards as the field halves: 8, 4, 2 and 1 boxes, at 0.95,
                // 0.715, 0.48 and 0.245 from the middle.
                var (count, x) = (8 >> round, middle + side * (0.95f - round * 0.235f));
                for (var place = 0; place < count; place++)
                {
                    // Centres the boxes in equal slots between 0.08 and 0.82, below the title.
                    // With 8 they lie 0.0925 apart, the lowest at 0.12625.
                    var y = 0.08f + (place + 0.5f) * 0.74f / count;
                    brush.Box(x - 0.085f, y - 0.03f, 0.17f, 0.06f, round == 0 ? chalk : Palette.Slate.Lighter(0.12f));
                    // Only the first round has names: the left side takes entries 0 to 7, the
                    // right one 8 to 15.
                    if (round == 0)
                        brush.Text(names[(place + (side + 1) * 4) % names.Length], x, y - 0.013f, 0.026f, board);
                    // Half the distance between two boxes, up from the even one and down from the
                    // odd one, so both lines of a pair end at the height of the next round's box:
                    // 0.12625 and 0.21875 meet at 0.1725. The last round has nobody left to link
                    // to.
                    if (round < 3)
                        Link(brush, x - side * 0.085f, y, -side, place % 2 == 0 ? 0.37f / count : -0.37f / count);
                }
            }
        Cup(brush, middle, 0.5f);
    }

    /// <summary>
    /// The order matters: the first half stands on the left of the bracket, and Odds takes every
    /// third name up to index 12, so the list must not get shorter than 13.
    /// </summary>
    static readonly string[] names =
    [
        "ANVIL", "TORCH", "OTTO", "BUS", "MINCE", "DOC", "SOAP", "TWITCH",
        "PAPA", "LEFTY", "BRICK", "SPOON", "MOLE", "GRIN", "RUST", "???",
    ];

    static void Link(Brush brush, float x, float y, int way, float up)
    {
        // A Box grows from its lower left corner, so for lines that run left or down Min finds
        // that corner and Abs keeps the size positive.
        const float Thick = 0.008f, Reach = 0.032f;
        brush.Box(MathF.Min(x, x + way * Reach), y - Thick / 2, Reach, Thick, Palette.Yellow)
            .Box(x + way * Reach - Thick / 2, MathF.Min(y, y + up), Thick, MathF.Abs(up), Palette.Yellow);
    }

    /// <summary>
    /// The smaller disc in the colour of the board turns the gold one into a ring. The bowl must
    /// come after both, or the dark disc would cut into it.
    /// </summary>
    static void Cup(Brush brush, float x, float y) => brush.Disc(x, y + 0.03f, 0.075f, Palette.Gold)
        .Disc(x, y + 0.03f, 0.05f, board)
        .Shape(Palette.Gold, new(x - 0.055f, y + 0.1f), new(x + 0.055f, y + 0.1f),
            new(x + 0.02f, y - 0.05f), new(x - 0.02f, y - 0.05f))
        .Box(x - 0.045f, y - 0.09f, 0.09f, 0.04f, Palette.Gold);

    public static void Name(Brush brush) => brush.Fill(board).Box(0, 0, brush.Size.X, 0.07f, Palette.Red)
        .Box(0, 0.93f, brush.Size.X, 0.07f, Palette.Red)
        .Text("RING HALL", brush.Size.X / 2, 0.22f, 0.56f, Palette.Yellow);

    public static void Team(Brush brush, string name, Color color) => brush.Fill(color.Darker(0.15f))
        .Box(0.08f, 0.1f, brush.Size.X - 0.16f, 0.06f, chalk).Box(0.08f, 0.84f, brush.Size.X - 0.16f, 0.06f, chalk)
        .Text(name, brush.Size.X / 2, 0.29f, 0.52f, chalk);

    public static void Bets(Brush brush) => brush.Fill(Palette.Red.Darker(0.15f))
        .Text("PLACE YOUR BETS", brush.Size.X / 2, 0.36f, 0.28f, chalk);

    public static void Odds(Brush brush)
    {
        brush.Fill(Palette.Pine.Darker(0.35f)).Text("TONIGHT", brush.Size.X / 2, 0.82f, 0.1f, Palette.Yellow);
        // Five rows with the odds 2, 3, 6, 11 and 18 to 1.
        for (var row = 0; row < 5; row++)
            brush.Text(names[row * 3], 0.4f, 0.65f - row * 0.14f, 0.075f, chalk)
                .Text($"{row * row + 2} : 1", 1.02f, 0.65f - row * 0.14f, 0.075f, chalk);
    }

    /// <summary>Head, shoulders and two fists before rays of light.</summary>
    public static void Poster(Brush brush, string name, Color color, Color skin, Color hair)
    {
        var middle = brush.Size.X / 2;
        brush.Shaded(0, 0, brush.Size.X, 1, color.Darker(0.5f), color);
        // Nine rays, one every 40 degrees and 16 wide, leave gaps of 24 between them.
        for (var ray = 0; ray < 9; ray++)
        {
            var start = new Vector2(middle, 0.5f);
            brush.Shape(color.Lighter(0.22f), start, start + Direction(ray * 40), start + Direction(ray * 40 + 16));
        }
        // The hair is a larger oval set a little higher than the face, which is painted over it
        // and leaves a rim.
        brush.Shape(skin.Darker(0.12f), new(0.06f, 0.18f), new(0.12f, 0.44f), new(0.24f, 0.5f),
                new(middle * 2 - 0.24f, 0.5f), new(middle * 2 - 0.12f, 0.44f), new(middle * 2 - 0.06f, 0.18f))
            .Box(middle - 0.065f, 0.44f, 0.13f, 0.14f, skin.Darker(0.2f))
            .Oval(middle, 0.685f, 0.112f, 0.145f, hair).Oval(middle, 0.655f, 0.1f, 0.13f, skin)
            .Box(middle - 0.035f, 0.575f, 0.07f, 0.01f, skin.Darker(0.5f));
        // Mirrors eye, brow and fist. The brows are lower at their inner ends, which gives the
        // frown.
        foreach (var side in (ReadOnlySpan<int>)[-1, 1])
            brush.Disc(middle + side * 0.04f, 0.655f, 0.012f, board)
                .Shape(hair, new(middle + side * 0.075f, 0.7f), new(middle + side * 0.015f, 0.682f),
                    new(middle + side * 0.015f, 0.667f), new(middle + side * 0.075f, 0.68f))
                .Disc(middle + side * 0.16f, 0.36f, 0.1f, color.Darker(0.25f))
                .Disc(middle + side * 0.165f, 0.375f, 0.08f, color.Lighter(0.1f));
        // Covers the lower edge of the shoulders. A long name gets smaller letters, so that it is
        // at most 0.58 wide on a poster of 0.667.
        brush.Box(0, 0, brush.Size.X, 0.19f, board)
            .Text(name, middle, 0.06f, MathF.Min(0.09f, 0.58f / Brush.Measure(name, 1)), Palette.Yellow)
            .Text("TONIGHT", middle, 0.9f, 0.055f, chalk);
    }

    /// <summary>
    /// Zero degrees points up and 90 to +x. The length of 1.2 takes the rays well past the corners
    /// of a poster, which are 0.6 from its centre.
    /// </summary>
    static Vector2 Direction(float degrees)
    {
        var (sin, cos) = MathF.SinCos(degrees * Maths.DegreesToRadians);
        return new Vector2(sin, cos) * 1.2f;
    }
}
