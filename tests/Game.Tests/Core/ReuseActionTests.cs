/*
 * Checks a cycle that repeats every hour and can be shortened by a reward of 10 minutes, and the
 * texts that show lengths of time. A clock set by hand replaces the real one, so the tests jump
 * ahead without waiting. Check then reports how many cycles have ended and how long the current
 * one still runs.
 */
namespace Game.Tests.Core;

public sealed class ReuseActionTests : GameTest
{
    static readonly DurationSettings Hour = new() { duration = 1, durationType = DurationType.Hours };

    readonly SetClock clock = new();
    readonly ReuseActionSaveData saved = new();
    readonly ReuseActionController controller = new();

    public ReuseActionTests()
    {
        // The clock has to be in place before Initialize, so that the cycle starts at a time the
        // tests control.
        Clock.Source = clock;
        controller.Initialize(saved, new ReuseActionSetting
        {
            reuseSetting = Hour,
            rewardSetting = new() { duration = 10, durationType = DurationType.Minutes },
        });
    }

    /// <summary>
    /// After 210 minutes, three cycles of 60 have ended and 30 minutes are left. At exactly 60 the
    /// cycle has ended with 0 left, and a minute later 59 remain.
    /// </summary>
    [Theory]
    [InlineData(0, 0, 60)]
    [InlineData(59, 0, 1)]
    [InlineData(60, 1, 0)]
    [InlineData(61, 1, 59)]
    [InlineData(210, 3, 30)]
    public void Cycles_go_on_while_the_game_is_closed(int minutes, int ended, int minutesLeft)
    {
        clock.Now += TimeSpan.FromMinutes(minutes);
        var result = controller.Check(isFirst: false);

        Assert.Equal((ended > 0, ended), (result.IsTargetReceived, result.TargetReceivedCount));
        Assert.Equal(TimeSpan.FromMinutes(minutesLeft).Ticks, result.TargetReceivedInTicks);
    }

    [Fact]
    public void A_reward_that_ends_the_cycle_starts_a_full_one()
    {
        var completed = 0;
        controller.ReuseCompleted = result =>
        {
            completed += result.TargetReceivedCount;
            controller.RestartData(saved, result);
        };
        // 5 minutes are left and the reward takes off 10, so the cycle ends. The 5 minutes too
        // many are not carried over: the next cycle has its full hour.
        clock.Now += TimeSpan.FromMinutes(55);
        controller.Reduce();

        Assert.Equal(1, completed);
        Assert.Equal(Hour.Ticks, controller.Check(isFirst: false).TargetReceivedInTicks);
    }

    /// <summary>
    /// 108000 seconds are 30 hours, of which this format shows just the 6 beyond the full day. The
    /// default format writes 26 hours as 1 day and 2 hours.
    /// </summary>
    [Theory]
    [InlineData(90, TickFormatType.Minutes, "1.5 minutes")]
    [InlineData(86400, TickFormatType.Days, "1 day")]
    [InlineData(129600, TickFormatType.Days, "1.5 days")]
    [InlineData(108000, TickFormatType.HoursMinutesSeconds, "6 h 0 min 0 s")]
    [InlineData(93600, default(TickFormatType), "1.02:00:00")]
    public void Lengths_of_time_read_well(int seconds, TickFormatType format, string text) =>
        Assert.Equal(text, TickProvider.GetFormatText(seconds * TimeSpan.TicksPerSecond, format));
}
