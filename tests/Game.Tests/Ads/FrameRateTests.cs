/*
 * Checks the monitors that report when the frame rate has stayed below or above a threshold for a
 * given time. The first test feeds them rates by hand, the second lets the running game feed one
 * and then returns it to be handed out again.
 */
using App.Util.Performance;

namespace Game.Tests.Ads;

public sealed class FrameRateTests : GameTest
{
    /// <summary>
    /// The average counts, not the single rate: 35, 28, 35 average 35, 31.5 and 32.7, so the dip
    /// does no harm. In the second row 40 lifts the average to 30, above 25, and the end comes only
    /// in the fifth second.
    /// </summary>
    [Theory]
    [InlineData(false, 25, new[] { 20f, 20, 20 }, 3)]
    [InlineData(false, 25, new[] { 20f, 40, 20, 20, 20 }, 5)]
    [InlineData(true, 30, new[] { 35f, 28, 35 }, 3)]
    [InlineData(true, 30, new[] { 20f, 35, 35 }, 0)]
    public void A_monitor_is_done_when_the_average_has_held_for_its_time(bool isFast, float threshold, float[] rates, int doneAfter)
    {
        FPSMonitor monitor = isFast ? PerformanceMonitor.GetMonitor<MaxFPSMonitor>() : PerformanceMonitor.GetMonitor<MinFPSMonitor>();
        if (monitor is MaxFPSMonitor fast)
            fast.MaxFPSThreshold = threshold;
        else
            ((MinFPSMonitor)monitor).MinFPSThreshold = threshold;
        var (window, done) = (0, 0);
        // Notes the second in which the monitor is done. Zero remains if that never happens.
        monitor.Done = _ => done = window;
        monitor.Start(3);
        foreach (var rate in rates)
        {
            window++;
            monitor.Update(1, rate);
        }
        Assert.Equal(doneAfter, done);
    }

    [Fact]
    public void Measures_by_itself_and_hands_monitors_out_again()
    {
        var average = 0f;
        var monitor = PerformanceMonitor.GetMonitor<MinFPSMonitor>();
        (monitor.MinFPSThreshold, monitor.Done) = (PicturesASecond + 10, done => average = ((FPSMonitor)done).AverageFPS);
        monitor.Start(2);
        Run(3.5f);
        Assert.Equal(PicturesASecond, average, 0.5f);
        Assert.Equal(PicturesASecond, PerformanceMonitor.GetCurrentFPS(), 0.5f);

        monitor.Release();
        Assert.Same(monitor, PerformanceMonitor.GetMonitor<MinFPSMonitor>());
        // A monitor handed out again must not carry over the threshold or callback of its last
        // user.
        Assert.True(monitor.MinFPSThreshold == 0 && monitor.Done is null);
    }
}
