using System.Globalization;

namespace App.Quests;

/// <summary>A dated time during which the city has something extra. Dates are the player's local ones.</summary>
public sealed class GameEventSettingsItem : SettingsItem
{
    public string m_Start = "";
    public string m_End = "";

    /// <summary>How often the event may pay out; 0 or less for no limit.</summary>
    public int m_MaxRepeated;

    public DateTime Start => DateTime.Parse(m_Start, CultureInfo.InvariantCulture);
    public DateTime End => DateTime.Parse(m_End, CultureInfo.InvariantCulture);
    public int MaxRepeated => m_MaxRepeated;
    public bool IsAllowedRepetition => m_MaxRepeated > 0;
    public bool IsActive => IsBetween;
    public bool IsBetween => !IsBefore && !IsAfter;
    public bool IsBefore => Start > GetDateTimeNow();
    public bool IsAfter => End < GetDateTimeNow();

    public bool IsMaxRepeatLimitExceeded(int count) => m_MaxRepeated > 0 && count >= m_MaxRepeated;

    public DateTime GetDateTimeNow() => DateTimeType.Local.GetDateTimeNow();
}
