namespace App.Traffic;

/// <summary>Circles for a while, and on until nobody is near enough to see it go.</summary>
public sealed class LoopAirTraffic : AirTraffic
{
    /// <summary>Seconds.</summary>
    public float duration = 60;

    readonly DurationTimer timer = new();

    public override bool IsFallback => true;

    public override bool IsLoop => true;

    protected override void OnRun(AirplaneAIController airplane)
    {
        timer.Run(duration);
        airplane.SetOrientation(true);
    }

    protected override void OnStop() => timer.Stop();

    protected override void OnUpdate(float delta)
    {
        if (!timer.TryFinish())
            return;
        if (Airplane.Exists())
            OnAirplanePathFinished(Airplane);
    }
}
