namespace App.Core;

/// <summary>Remembers when it was started and for how long. Nothing ticks it: its owner asks and restarts it.</summary>
public sealed class DurationTimer(TimeType clock)
{
    const float Stopped = -1;

    float doneAt = Stopped;
    float startedAt;
    float duration;

    public DurationTimer(bool useFixedTime = false) : this(useFixedTime ? TimeType.Fixed : TimeType.Default) { }

    float Now => clock switch
    {
        TimeType.Fixed => Time.PhysicsNow,
        TimeType.Unscaled => Time.RealNow,
        _ => Time.Now,
    };

    public void Run(float duration)
    {
        startedAt = Now;
        this.duration = duration;
        doneAt = startedAt + duration;
    }

    public void Stop() => doneAt = Stopped;

    /// <summary>True from the start until <see cref="Stop"/>, also after the end.</summary>
    public bool Running() => doneAt >= 0;

    public bool InProgress() => Running() && Now < doneAt;

    /// <summary>Stays true until the timer is run again or stopped.</summary>
    public bool Done() => Running() && Now >= doneAt;

    /// <summary>Stops a timer that is done and answers whether it was: true once a run.</summary>
    public bool TryFinish()
    {
        var isDone = Done();
        if (isDone)
            Stop();
        return isDone;
    }

    /// <summary>Whether this part of the run, 0 to 1, is over.</summary>
    public bool Done(float progress) => Running() && Now >= startedAt + duration * progress;

    /// <summary>Makes the timer look as if it had just finished a run, so that a periodic check happens at once.</summary>
    public void FakeDone(float fakeDuration)
    {
        doneAt = Now;
        startedAt = doneAt - fakeDuration;
        duration = fakeDuration;
    }

    public float GetProgress()
    {
        if (!Running())
            return 0;
        var now = Now;
        return now >= doneAt ? 1 : (now - startedAt) / duration;
    }

    public float GetEndTime() => startedAt + duration;

    /// <summary>Negative after the end.</summary>
    public float GetRemainingTime() => GetEndTime() - Now;
}
