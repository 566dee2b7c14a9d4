namespace RouletteGame;

/// <summary>With one zero, for a table that shows the last number beside itself.</summary>
public sealed class EuropeanWheel : AmericanWheel
{
    public Label? resultText;

    public EuropeanWheel() => numbers =
    [
        0, 32, 15, 19, 4, 21, 2, 25, 17, 34, 6, 27, 13, 36, 11, 30, 8, 23, 10, 5, 24, 16, 33, 1, 20, 14, 31, 9, 22, 18, 29, 7, 28, 12,
        35, 3, 26,
    ];

    public override void Spin()
    {
        base.Spin();
        resultText.OrNull()?.text = "";
    }
}
