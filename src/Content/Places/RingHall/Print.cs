using Content.Painting;
using Content.People;

namespace Content.Places.RingHall;

/// <summary>What is painted on the boards of the hall, each in its part of one sheet.</summary>
/// <param name="Left">In pixels from the top left, as the others.</param>
/// <param name="Paint">Into a space that is one high.</param>
sealed record Print(int Left, int Top, int Width, int Height, Action<Brush> Paint)
{
    public static readonly Print Bracket = new(0, 0, 1024, 448, Paintings.Bracket);
    public static readonly Print Name = new(0, 448, 640, 96, Paintings.Name);
    public static readonly Print Bets = new(640, 448, 384, 96, Paintings.Bets);
    public static readonly Print Odds = new(0, 544, 256, 192, Paintings.Odds);

    /// <summary>Over the doors of both teams, the left one first.</summary>
    public static readonly Print[] Teams =
    [
        new(0, 832, 480, 96, brush => Paintings.Team(brush, "BLUE TEAM", Palette.Blue)),
        new(512, 832, 480, 96, brush => Paintings.Team(brush, "RED TEAM", Palette.Red)),
    ];

    /// <summary>One a fighter.</summary>
    public static readonly Print[] Posters =
    [
        new(256, 544, 192, 288, brush => Paintings.Poster(brush, "THE ANVIL", Palette.Red, Palette.Skins[3], Palette.Ink)),
        new(448, 544, 192, 288, brush => Paintings.Poster(brush, "SLIM TORCH", Palette.Orange, Palette.Skins[1], Hair.Red)),
        new(640, 544, 192, 288, brush => Paintings.Poster(brush, "BIG OTTO", Palette.Blue, Palette.Skins[0], Palette.Steel)),
        new(832, 544, 192, 288, brush => Paintings.Poster(brush, "NIGHT BUS", Palette.Violet, Palette.Skins[4], Palette.Ink)),
    ];

    public static readonly Print[] All = [Bracket, Name, Bets, Odds, .. Teams, .. Posters];
}
