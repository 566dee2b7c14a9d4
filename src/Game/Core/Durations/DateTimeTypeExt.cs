/*
 * Reads the clock that a DateTimeType names; anything but Local gives UTC.
 */
namespace App.Core;

public static class DateTimeTypeExt
{
    public static DateTime GetDateTimeNow(this DateTimeType type) => type == DateTimeType.Local ? Clock.LocalNow : Clock.UtcNow;
}
