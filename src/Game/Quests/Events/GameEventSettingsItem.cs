using System.Globalization;

namespace App.Quests;

/// <summary>A dated time during which the city has something extra. Dates are the player's local ones.</summary>
public sealed class GameEventSettingsItem : SettingsItem
{
    /// <summary>"yyyy-MM-dd HH:mm", both moments included.</summary>
    public string m_Start = "", m_End = "";

    /// <summary>How often the event may pay out; 0 or less for no limit.</summary>
    public int m_MaxRepeated;

    public DateTime Start => Read(m_Start);
    public DateTime End => Read(m_End);
    public int MaxRepeated => m_MaxRepeated;
    public DateTime GetDateTimeNow => DateTimeType.Local.GetDateTimeNow();
    public bool IsAllowedRepetition => m_MaxRepeated > 0;
    public bool IsBetween => !IsBefore && !IsAfter;
    public bool IsActive => IsBetween;
    public bool IsBefore => Start > GetDateTimeNow;
    public bool IsAfter => End < GetDateTimeNow;

    public bool IsMaxRepeatLimitExceeded(int count) => IsAllowedRepetition && count >= m_MaxRepeated;

    static DateTime Read(string date) => DateTime.Parse(date, CultureInfo.InvariantCulture);
}
