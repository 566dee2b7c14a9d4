using System.Globalization;

namespace App.Ads;

/// <summary>
/// How many videos there are to see. The first comes some minutes after the game was started for the first time, then one every half
/// hour, and a few are kept. The wall clock counts, so that starting the game again brings none.
/// </summary>
public sealed class VideoSupply
{
    public const int Most = 3;

    public static readonly TimeSpan First = TimeSpan.FromMinutes(10), Next = TimeSpan.FromMinutes(30);

    const string Key = "VideosCountedFrom";

    public int Count => (int)Math.Clamp((Clock.UtcNow - CountedFrom) / Next, 0, Most);

    /// <summary>When there was none, and the next one half an hour away. A clock that was set back doesn't hold them up.</summary>
    static DateTime CountedFrom
    {
        get => DateTime.TryParse(Preferences.GetString(Key), CultureInfo.InvariantCulture, DateTimeStyles.RoundtripKind, out var saved)
            ? saved < Clock.UtcNow ? saved : Clock.UtcNow
            : Clock.UtcNow;
        set => Preferences.SetString(Key, value.ToString("O", CultureInfo.InvariantCulture));
    }

    public void Begin()
    {
        if (!Preferences.HasKey(Key))
            CountedFrom = Clock.UtcNow + First - Next;
    }

    public void Take()
    {
        var full = Clock.UtcNow - Next * Most;
        CountedFrom = (CountedFrom > full ? CountedFrom : full) + Next;
    }
}
