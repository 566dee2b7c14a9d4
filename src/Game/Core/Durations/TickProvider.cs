/*
 * Converts an authored amount and unit into ticks, and ticks into player text, whose unit words
 * and patterns LocalizationManager supplies by ID.
 */
namespace App.Core;

/// <summary>Lengths of time in ticks of 100 nanoseconds, and their texts.</summary>
public static class TickProvider
{
    /// <summary>
    /// The switch binds tighter than the multiplication, so it picks the factor first: 2 with
    /// Minutes gives 2 * 600,000,000 ticks. An unlisted unit has the factor 1.
    /// </summary>
    public static long GetTicks(DurationSettings duration) => duration.duration * duration.durationType switch
    {
        DurationType.Seconds => TimeSpan.TicksPerSecond,
        DurationType.Minutes => TimeSpan.TicksPerMinute,
        DurationType.Hours => TimeSpan.TicksPerHour,
        DurationType.Days => TimeSpan.TicksPerDay,
        _ => 1,
    };

    /// <summary>
    /// The single units show the whole length with its fraction: 90 seconds as Minutes has the
    /// amount 1.5. Days takes one text up to and including exactly one day, another above.
    /// </summary>
    public static string GetFormatText(long ticks, TickFormatType format)
    {
        var time = new TimeSpan(ticks);
        return format switch
        {
            TickFormatType.Seconds => Total(time.TotalSeconds, 10000),
            TickFormatType.Minutes => Total(time.TotalMinutes, 10001),
            TickFormatType.Hours => Total(time.TotalHours, 10002),
            TickFormatType.Days => Total(time.TotalDays, time.TotalDays <= 1 ? 10004 : 10005),
            TickFormatType.HoursMinutesSeconds => Text(10006).FormatWith(time.Hours, time.Minutes, time.Seconds),
            TickFormatType.HoursMinutes => Text(10007).FormatWith(time.Hours, time.Minutes),
            TickFormatType.DayHoursMinutesSeconds => Text(10008).FormatWith(time.Days, time.Hours, time.Minutes, time.Seconds),
            _ => time.ToString(),
        };
    }

    static string Total(double amount, int unitTextID) => $"{amount:G15} {Text(unitTextID)}";

    static string Text(int textID) => LocalizationManager.GetLocalizedText(textID);
}
