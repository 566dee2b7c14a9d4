using App.Core;

namespace Views;

/// <summary>Begins on the day that a view asks for and goes on with the time that is played.</summary>
sealed class DayClock(DateTime start) : TimeProvider
{
    readonly float begun = Time.RealNow;

    public override TimeZoneInfo LocalTimeZone => TimeZoneInfo.Utc;

    public override DateTimeOffset GetUtcNow() => new DateTimeOffset(start, TimeSpan.Zero).AddSeconds(Time.RealNow - begun);
}
