using System.Globalization;

namespace App.Ads;

/// <summary>
/// How many videos there are to see: one when the game is started for the first time, then one every ten minutes, and a few are kept.
/// The wall clock counts, so that starting the game again brings none.
/// </summary>
public sealed class VideoSupply
{
    public const int Most = 3;

    public static readonly TimeSpan Next = TimeSpan.FromMinutes(10);

    const string Key = "VideosCountedFrom";

    public int Count => (int)Math.Clamp((Clock.UtcNow - CountedFrom) / Next, 0, Most);

    /// <summary>When there was none, and the next one ten minutes away. Never, before the first start.</summary>
    static DateTime CountedFrom
    {
        get => DateTime.TryParse(Preferences.GetString(Key), CultureInfo.InvariantCulture, DateTimeStyles.RoundtripKind, out var saved)
            ? saved : DateTime.MaxValue;
        set => Preferences.SetString(Key, value.ToString("O", CultureInfo.InvariantCulture));
    }

    /// <summary>Also anew, when somebody has set the clock back meanwhile.</summary>
    public void Begin()
    {
        if (CountedFrom > Clock.UtcNow)
            CountedFrom = Clock.UtcNow - Next;
    }

    public void Take()
    {
        // No more than that many have been kept, however long ago he watched the last one.
        var full = Clock.UtcNow - Next * Most;
        CountedFrom = (CountedFrom > full ? CountedFrom : full) + Next;
    }
}
