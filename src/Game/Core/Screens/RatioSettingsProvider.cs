namespace App.Core;

/// <summary>Sorts screens by their shape, for layouts that are tuned for each.</summary>
public sealed class RatioSettingsProvider
{
    readonly List<RatioSettings> items = [.. Get()];

    /// <summary>Of two shapes that meet at this width by height, the narrower.</summary>
    public Ratio GetRatio(float aspect) =>
        items.Find(band => band.Min <= aspect && aspect <= band.Max)?.Ratio ?? Ratio.Undefine;

    public static IEnumerable<RatioSettings> Get()
    {
        yield return new(Ratio.Ratio_4_3, 1.33f, 1.5f);
        yield return new(Ratio.Ratio_3_2, 1.5f, 1.6f);
        yield return new(Ratio.Ratio_16_10, 1.6f, 1.66f);
        yield return new(Ratio.Ratio_5_3, 1.66f, 1.7f);
        yield return new(Ratio.Ratio_128_75, 1.7f, 1.775f);
        yield return new(Ratio.Ratio_71_40, 1.775f, 1.777f);
        yield return new(Ratio.Ratio_16_9, 1.777f, 1.8f);
        yield return new(Ratio.Ratio_9_5, 1.8f, 2.055f);
        yield return new(Ratio.Ration_37_18, 2.055f, 2.12f);
        yield return new(Ratio.Ration_77_36, 2.12f, 2.16f);
        yield return new(Ratio.Ratio_195_90, 2.16f, 2.4f);
        yield return new(Ratio.Ratio_15_6, 2.4f, 2.8f);
    }
}
