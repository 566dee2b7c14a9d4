/*
 * Counts a single deadline down frame by frame and calls back once when it is reached; a restart
 * or an abort drops the earlier callback without calling it.
 */
namespace App.Traffic;

/// <summary>The countdown of a job.</summary>
public sealed class MissionTimer : Component
{
    const float Idle = -1;

    float remainTime = Idle;
    int remainTimeInt;
    Action? afterTimeExceed;

    public bool Active { get; private set; }

    /// <summary>Seconds; replaces a countdown under way.</summary>
    public void StartCountdown(float seconds, Action? afterTimeExceed)
    {
        remainTime = seconds;
        remainTimeInt = (int)MathF.Round(seconds);
        this.afterTimeExceed = afterTimeExceed;
        Active = true;
    }

    public void AbortCountdown() => (afterTimeExceed, remainTime, Active) = (null, Idle, false);

    public int GetRemainTime() => Active ? remainTimeInt : 0;

    protected override void OnFrame()
    {
        if (!Active || remainTime <= 0)
            return;
        remainTime -= Time.Delta;
        // Rounded for GetRemainTime: with 0.4 seconds left it already reads 0, though the
        // countdown still runs.
        remainTimeInt = (int)MathF.Round(remainTime);
        if (remainTime > 0)
            return;
        // The callback may start the next countdown.
        var tell = afterTimeExceed;
        // Comes before the call, or it would wipe out a countdown the callback has just started.
        AbortCountdown();
        tell?.Invoke();
    }
}
