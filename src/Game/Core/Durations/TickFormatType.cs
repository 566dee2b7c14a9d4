namespace App.Core;

/// <summary>How a length of time is written for players.</summary>
public enum TickFormatType
{
    Seconds = 1,
    Minutes = 2,
    Hours = 3,
    Days = 4,
    HoursMinutesSeconds = 5,
    HoursMinutes = 6,
    DayHoursMinutesSeconds = 7,
}
