namespace App.Traffic;

/// <summary>Gets a car out of the dead ends beside its lane: it notices that the car pushes in vain, and backs for a while.</summary>
/// <param name="patience">Seconds of pushing.</param>
/// <param name="duration">Seconds of backing.</param>
/// <param name="pace">Metres a second.</param>
sealed class Retreat(float patience, float duration, float pace)
{
    /// <summary>Metres a second of a car that has got out.</summary>
    const float Free = 6;

    const float GentleBrake = 0.3f;

    readonly StuckSensor stuckSensor = new(patience);
    readonly DurationTimer timer = new(useFixedTime: true);

    public bool IsOn => timer.InProgress();

    /// <summary>How often it has backed without getting out.</summary>
    public int Tries { get; private set; }

    public void Begin()
    {
        timer.Run(duration);
        stuckSensor.Clear();
        Tries++;
    }

    public void Forget()
    {
        timer.Stop();
        stuckSensor.Clear();
        Tries = 0;
    }

    /// <summary>Called in every physics step.</summary>
    /// <param name="throttle">With which the car wants to get on.</param>
    /// <param name="speed">Metres a second, less than none backwards.</param>
    public void Watch(float throttle, float speed)
    {
        if (speed > Free)
            Tries = 0;
        if (stuckSensor.Stuck())
            Begin();
        else if (!IsOn)
            stuckSensor.Update(throttle, MathF.Abs(speed));
    }

    /// <param name="isBlocked">Something stands behind the car.</param>
    public Pedals Drive(float steering, float speed, bool isBlocked = false) =>
        isBlocked ? new(steering, 0, 1) : speed < -pace ? new(steering, 0, GentleBrake) : new(steering, -1, 0);
}
