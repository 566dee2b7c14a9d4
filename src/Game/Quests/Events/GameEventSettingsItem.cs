using System.Globalization;

namespace App.Quests;

/// <summary>A dated time during which the city has something extra. Dates are the player's local ones.</summary>
public sealed class GameEventSettingsItem : SettingsItem
{
    public string start = "";

    /// <summary>The last moment that still counts.</summary>
    public string end = "";

    /// <summary>How often the event may pay out; 0 or less for no limit.</summary>
    public int maxRepeated;

    public DateTime Start => DateTime.Parse(start, CultureInfo.InvariantCulture);
    public DateTime End => DateTime.Parse(end, CultureInfo.InvariantCulture);
    public bool IsAllowedRepetition => maxRepeated > 0;
    public bool IsActive => !IsBefore && !IsAfter;
    public bool IsBefore => Start > Now;
    public bool IsAfter => End < Now;

    static DateTime Now => DateTimeType.Local.GetDateTimeNow();

    public bool IsMaxRepeatLimitExceeded(int count) => IsAllowedRepetition && count >= maxRepeated;
}
