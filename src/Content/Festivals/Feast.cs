using System.Globalization;

namespace Content.Festivals;

/// <summary>Something that comes back every year on the same day.</summary>
/// <param name="Start">Month and day.</param>
/// <param name="Payouts">How often a player gets something out of it.</param>
sealed record Feast(string Name, (int Month, int Day) Start, int Days, int Payouts)
{
    /// <summary>Each year's has an id of its own: whoever has finished one can take part in the next.</summary>
    public GameEventSettingsItem In(int year)
    {
        var start = new DateTime(year, Start.Month, Start.Day);
        return new() { id = $"{Name}{year}", m_Start = Written(start), m_End = Written(start.AddDays(Days)), m_MaxRepeated = Payouts };
    }

    static string Written(DateTime date) => date.ToString("yyyy-MM-dd HH:mm", CultureInfo.InvariantCulture);
}
