/*
 * Checks the timers and the frame counter that other code asks, by polling, whether something is
 * due. A DurationTimer is started with Run and then only compared with the clock, so the tests
 * move time on with the inherited Run(seconds) between questions. FrameCounter counts calls and
 * needs no clock.
 */
namespace Game.Tests.Core;

public sealed class TimerTests : GameTest
{
    [Fact]
    public void A_timer_answers_for_its_whole_life()
    {
        var timer = new DurationTimer();
        Assert.False(timer.Running() || timer.Done() || timer.InProgress());

        timer.Run(2);
        Run(1);
        Assert.True(timer.InProgress() && timer.Done(0.5f) && !timer.Done());
        Assert.Equal(0.5f, timer.GetProgress(), 0.01f);

        Run(2);
        Assert.True(timer.Done() && !timer.InProgress());
        // Three seconds have gone by on a timer of two, so the remaining time falls below zero
        // instead of stopping there.
        Assert.Equal(-1, timer.GetRemainingTime(), 0.03f);

        // TryFinish succeeds once and takes the timer back to not running, so a second call gives
        // false.
        Assert.True(timer.TryFinish());
        Assert.False(timer.TryFinish() || timer.Running());
        timer.FakeDone(5);
        Assert.True(timer.Done());
        Assert.Equal(1, timer.GetProgress());
    }

    [Fact]
    public void Only_real_time_goes_on_under_a_menu()
    {
        var (game, real) = (new DurationTimer(), new DurationTimer(TimeType.Unscaled));
        // At this scale two seconds bring the game timer only 0.0002 seconds on.
        Time.Scale = 0.0001f;
        game.Run(1);
        real.Run(1);
        Run(2);

        Assert.True(real.Done() && game.InProgress());
    }

    [Fact]
    public void A_frame_counter_lets_every_so_manieth_call_through()
    {
        var counter = new FrameCounter(2, 0);
        // A counter of 2 holds back two calls, lets the third through and begins again.
        bool[] fetched = [counter.Fetch(), counter.Fetch(), counter.Fetch(), counter.Fetch()];
        counter.PrepareToTrueFetch();

        Assert.Equal([false, false, true, false, true], [.. fetched, counter.Fetch()]);
    }
}
