namespace App.Util.Performance;

/// <summary>Is done when the average frame rate has stayed high enough.</summary>
public sealed class MaxFPSMonitor : FPSMonitor
{
    public float MaxFPSThreshold { get; set; }

    protected override void OnClean()
    {
        base.OnClean();
        MaxFPSThreshold = 0;
    }

    protected override void OnUpdate(float deltaTime, object param)
    {
        base.OnUpdate(deltaTime, param);
        if (AverageFPS < MaxFPSThreshold)
            RestartRun();
    }
}
