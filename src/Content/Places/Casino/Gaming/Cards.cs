/*
 * Paints the deck into one texture and cuts single cards out of it. The sheet has 13 columns and 5
 * rows; a face lies in cell suit * 13 + rank, the back in cell 52, the first of the last row.
 * Material paints by this numbering and Card, FaceDown and Sheet read by it, so they must change
 * together, and the rank labels must follow the order of the enum.
 */
using Content.Painting;
using static BlackJackMiniGame.CardData;

namespace Content.Places.Casino.Gaming;

/// <summary>Four suits from the ace to the king, and their common back. Larger than usual, to be read from a stool.</summary>
static class Cards
{
    public const float Width = 0.08f, Length = 0.113f;

    const int CellWidth = 72, CellHeight = 102, Ranks = 13, Rows = 5;

    static readonly string[] ranks = ["A", "2", "3", "4", "5", "6", "7", "8", "9", "10", "J", "Q", "K"];

    public static readonly Material Material = new()
    {
        Name = "Cards",
        texture = Texture.Painted(CellWidth * Ranks, CellHeight * Rows, canvas =>
        {
            for (var cell = 0; cell <= Ranks * 4; cell++)
            {
                // A card measures 6 by 8.5 units on 72 by 102 pixels, which is 12 pixels a unit
                // both ways, so discs stay round.
                using var brush = new Brush(canvas, cell % Ranks * CellWidth, cell / Ranks * CellHeight, CellWidth, CellHeight,
                    new(6, 8.5f));
                if (cell == Ranks * 4)
                    Back(brush);
                else
                    Face(brush, (Suit)(cell / Ranks), ranks[cell % Ranks]);
            }
        }),
    };

    /// <summary>Lies on the table with its face up; the player looks along z.</summary>
    public static Mesh Card(Suit suit, Rank rank) => Sheet((int)suit * Ranks + (int)rank);

    public static Mesh FaceDown() => Sheet(Ranks * 4);

    /// <summary>
    /// Hands out the maker rather than a card. DeckAttribute casts it to this Func and calls it for
    /// each suit and rank, so another signature would fail there.
    /// </summary>
    [Deck]
    static Func<Suit, Rank, Mesh> Deck() => Card;

    static Mesh Sheet(int cell)
    {
        var builder = new MeshBuilder();
        var (left, top) = (cell % Ranks / (float)Ranks, cell / Ranks / (float)Rows);
        // Takes the middle 96% of the cell, so that filtering does not draw in the neighbours'
        // edges. z is turned round because the top of the picture has the smaller value: z 1 reads
        // at 0.02 of the cell, z 0 at 0.98.
        int Corner(int x, int z) => builder.Vertex(new((x - 0.5f) * Width, 0, (z - 0.5f) * Length), Vector3.UnitY,
            new(left + (x * 0.96f + 0.02f) / Ranks, top + (1 - z * 0.96f - 0.02f) / Rows));
        var (a, b, c, d) = (Corner(0, 0), Corner(0, 1), Corner(1, 1), Corner(1, 0));
        return builder.Face(a, b, c).Face(a, c, d).Build("Card");
    }

    static void Back(Brush brush)
    {
        brush.Fill(Palette.Chalk).Box(0.4f, 0.4f, 5.2f, 7.7f, Decor.Wine);
        // The diamonds' middles run from 1.05 to 4.95 across and from 1.05 to 7.45 up, which
        // leaves 1.05 to the card's edge on all four sides.
        for (var row = 0; row < 6; row++)
            for (var column = 0; column < 4; column++)
                Suited(brush, Suit.Diamonds, 1.05f + column * 1.3f, 1.05f + row * 1.28f, 0.5f, Palette.Gold);
    }

    static void Face(Brush brush, Suit suit, string rank)
    {
        var ink = suit is Suit.Hearts or Suit.Diamonds ? Palette.Red : Palette.Ink;
        brush.Fill(Palette.Chalk).Text(rank, 1.35f, 6.2f, 1.6f, ink);
        Suited(brush, suit, 1.35f, 5, 0.75f, ink);
        Suited(brush, suit, 3.8f, 2.6f, 1.7f, ink);
    }

    /// <param name="size">Half its height.</param>
    static void Suited(Brush brush, Suit suit, float x, float y, float size, Color ink)
    {
        Vector2 At(float across, float up) => new(x + across * size, y + up * size);
        void Disc(float across, float up, float radius) => brush.Disc(x + across * size, y + up * size, radius * size, ink);
        // The stem, drawn first so that the leaves painted after it cover its tip.
        if (suit is Suit.Spades or Suit.Clubs)
            brush.Shape(ink, At(-0.35f, -1), At(0.35f, -1), At(0, 0.1f));
        switch (suit)
        {
            case Suit.Diamonds:
                brush.Shape(ink, At(0, -1), At(-0.72f, 0), At(0, 1), At(0.72f, 0));
                break;
            case Suit.Hearts:
                Disc(-0.42f, 0.42f, 0.47f);
                Disc(0.42f, 0.42f, 0.47f);
                brush.Shape(ink, At(-0.84f, 0.22f), At(0, -1), At(0.84f, 0.22f), At(0, 0.6f));
                break;
            case Suit.Spades:
                Disc(-0.4f, -0.25f, 0.42f);
                Disc(0.4f, -0.25f, 0.42f);
                brush.Shape(ink, At(-0.78f, -0.08f), At(0, 1), At(0.78f, -0.08f), At(0, -0.4f));
                break;
            // Clubs, whose three leaves sit on the stem drawn before the switch.
            default:
                Disc(-0.45f, -0.2f, 0.42f);
                Disc(0.45f, -0.2f, 0.42f);
                Disc(0, 0.5f, 0.42f);
                break;
        }
    }
}
