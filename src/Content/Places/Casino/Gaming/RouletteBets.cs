/*
 * Lays out the betting fields of the roulette table as rectangles, each with its kind, the numbers
 * it wins on, its centre and its size in metres. The lists are filled once, when the type is first
 * used. RouletteCloth prints Numbers and Outside, while the fields of OnLines lie across the
 * borders of number cells and are not printed. The second zero is written as -1 throughout.
 */
using RouletteGame;

namespace Content.Places.Casino.Gaming;

/// <summary>
/// All bets of an American table. The wheel lies to the left, the numbers rise to the right in rows of three, and the player
/// looks along z.
/// </summary>
static class RouletteBets
{
    public const float CellWidth = 0.125f, CellDepth = 0.14f, OutsideDepth = 0.12f;

    /// <summary>Where the 1 begins.</summary>
    public const float Left = -0.3f, Near = -0.1f;

    /// <summary>On the lines between numbers.</summary>
    const float Line = 0.045f;

    /// <summary>
    /// False does not mean black: 0 and -1 are not red either. Whoever picks a colour has to deal
    /// with them first, as the cloth and the wheel do.
    /// </summary>
    public static bool IsRed(int number) => WinSequence.UsualReds.Contains(number);

    /// <summary>
    /// The two zeros share the depth of three cells, so each is one and a half cells deep, and they
    /// lie one cell to the left of the 1.
    /// </summary>
    public static IReadOnlyList<BetField> Numbers { get; } =
    [
        new("Straight", [0], Left - CellWidth / 2, Near + CellDepth * 0.75f, CellWidth, CellDepth * 1.5f),
        new("Straight", [-1], Left - CellWidth / 2, Near + CellDepth * 2.25f, CellWidth, CellDepth * 1.5f),
        .. Enumerable.Range(1, 36).Select(number =>
            new BetField("Straight", [number], X(number), Z(number), CellWidth, CellDepth)),
    ];

    /// <summary>With the letters that are printed on them.</summary>
    public static IReadOnlyList<BetField> Outside { get; } =
    [
        .. Enumerable.Range(0, 3).Select(row => new BetField($"Column {row + 1}", Where(number => (number - 1) % 3 == row),
            Left + CellWidth * 12.5f, Near + CellDepth * (row + 0.5f), CellWidth, CellDepth)),
        Dozen("1st 12", 0), Dozen("2nd 12", 1), Dozen("3rd 12", 2),
        Even("1 to 18", 0, number => number <= 18), Even("EVEN", 1, number => number % 2 == 0), Even("RED", 2, IsRed),
        Even("BLACK", 3, number => !IsRed(number)), Even("ODD", 4, number => number % 2 == 1),
        Even("19 to 36", 5, number => number > 18),
    ];

    /// <summary>Bets on several neighbours; the chip lies on the line between them.</summary>
    public static IReadOnlyList<BetField> OnLines { get; } = [.. Inner(), .. AlongTheEdge()];

    static IEnumerable<BetField> Inner()
    {
        // The zeros do not fit the grid of the loop below, so their split is written out by hand.
        yield return new("Split", [0, -1], Left - CellWidth / 2, Near + CellDepth * 1.5f, CellWidth - Line, Line);
        for (var number = 1; number <= 36; number++)
        {
            // Rows hold three numbers, so a multiple of 3 has no neighbour further along z, and 34
            // to 36 have none to the right. From 3 comes only the split with 6; from 1 come 1-2,
            // 1-4 and the corner 1-2-4-5. Looking only forwards yields each pair once.
            var (hasNext, hasRight) = (number % 3 != 0, number <= 33);
            var (x, z) = (X(number), Z(number));
            if (hasNext)
                yield return new("Split", [number, number + 1], x, z + CellDepth / 2, CellWidth - Line, Line);
            if (hasRight)
                yield return new("Split", [number, number + 3], x + CellWidth / 2, z, Line, CellDepth - Line);
            if (hasNext && hasRight)
                yield return new("Corner", [number, number + 1, number + 3, number + 4],
                    x + CellWidth / 2, z + CellDepth / 2, Line, Line);
        }
    }

    static IEnumerable<BetField> AlongTheEdge()
    {
        // Five numbers, on the point where the zeros, the 1 and the near edge meet.
        yield return new("Line", [0, -1, 1, 2, 3], Left, Near, Line, Line);
        for (var first = 1; first <= 34; first += 3)
        {
            // Splits and streets are shorter than their cell by Line, which leaves just the room
            // that the square fields at the cell corners take up, so the fields touch without
            // overlapping.
            yield return new("Street", [first, first + 1, first + 2], X(first), Near, CellWidth - Line, Line);
            if (first < 34)
                yield return new("Line", [.. Enumerable.Range(first, 6)], X(first) + CellWidth / 2, Near, Line, Line);
        }
    }

    static BetField Dozen(string name, int place) => new(name, Where(number => (number - 1) / 12 == place),
        Left + CellWidth * (place * 4 + 2), Near - OutsideDepth / 2, CellWidth * 4, OutsideDepth);

    static BetField Even(string name, int place, Func<int, bool> wins) => new(name, Where(wins),
        Left + CellWidth * (place * 2 + 1), Near - OutsideDepth * 1.5f, CellWidth * 2, OutsideDepth);

    /// <summary>
    /// Tests only 1 to 36, so both zeros lose on outside bets, even on EVEN, whose condition 0
    /// would meet.
    /// </summary>
    static int[] Where(Func<int, bool> wins) => [.. Enumerable.Range(1, 36).Where(wins)];

    /// <summary>
    /// Whole-number division finds the column: for 5, 4 / 3 = 1, so x = -0.3 + 1.5 * 0.125 =
    /// -0.1125. Z takes the remainder, 4 % 3 = 1, and gives -0.1 + 1.5 * 0.14 = 0.11.
    /// </summary>
    static float X(int number) => Left + ((number - 1) / 3 + 0.5f) * CellWidth;

    static float Z(int number) => Near + ((number - 1) % 3 + 0.5f) * CellDepth;
}
