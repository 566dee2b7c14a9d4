/*
 * Starts a timer on the first update with throttle but hardly any speed, stops it once either
 * changes, and reports the car stuck when it runs out.
 */
namespace App.Traffic;

/// <summary>Notices that a car pushes and doesn't move.</summary>
/// <param name="patience">Seconds.</param>
public sealed class StuckSensor(float patience = StuckSensor.StuckDuration)
{
    public const float StuckDuration = 6;

    /// <summary>Metres a second.</summary>
    public const float StuckSpeed = 0.2f;

    readonly DurationTimer stuckTimer = new(useFixedTime: true);

    public void Update(float throttle, float absoluteSpeed)
    {
        // Negative throttle counts as pushing too, and exactly 0.2 already counts as moving.
        if (throttle == 0 || absoluteSpeed >= StuckSpeed)
            stuckTimer.Stop();
        else if (!stuckTimer.Running())
            stuckTimer.Run(patience);
    }

    public bool Stuck() => stuckTimer.Done();

    public void Clear() => stuckTimer.Stop();
}
