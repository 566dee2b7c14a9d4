namespace App.Util.Performance;

/// <summary>Is done when the average frame rate has stayed low.</summary>
public sealed class MinFPSMonitor : FPSMonitor
{
    public float MinFPSThreshold { get; set; }

    protected override void OnClean()
    {
        base.OnClean();
        MinFPSThreshold = 0;
    }

    protected override void OnUpdate(float deltaTime, object param)
    {
        base.OnUpdate(deltaTime, param);
        if (AverageFPS > MinFPSThreshold)
            RestartRun();
    }
}
