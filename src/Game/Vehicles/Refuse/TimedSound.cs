namespace App.Vehicles;

/// <summary>A loop that is heard for a while.</summary>
sealed class TimedSound(AudioSource? source)
{
    readonly DurationTimer timer = new();

    /// <param name="seconds">0 for until it is stopped.</param>
    public void Play(float seconds = 0)
    {
        source.OrNull()?.Play();
        if (seconds > 0)
            timer.Run(seconds);
    }

    public void Stop()
    {
        timer.Stop();
        source.OrNull()?.Stop();
    }

    public void Update()
    {
        if (timer.Done())
            Stop();
    }
}
