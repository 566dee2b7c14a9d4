namespace App.StockExchange;

/// <summary>By how much a price changes from one day to the next: mostly by little, and once in a while by a lot.</summary>
public static class StockRandomizer
{
    static readonly Kept<List<float>> kept = new(Draw);

    static List<float> values => kept.Value;

    public static float ReturnRandom => Chance.Of(values);

    /// <summary>So many changes of each size, of which any may come.</summary>
    static List<float> Draw() =>
    [
        .. Whole(40, -1, 1), .. Whole(40, -2, 2),
        .. Real(30, 4), .. Real(20, 7), .. Real(7, 10), .. Real(2, 50), .. Real(1, 100),
    ];

    /// <param name="below">Excluded.</param>
    static IEnumerable<float> Whole(int count, int from, int below) =>
        Enumerable.Range(0, count).Select(_ => (float)Chance.Range(from, below));

    static IEnumerable<float> Real(int count, float most) => Enumerable.Range(0, count).Select(_ => Chance.Range(-most, most));
}
