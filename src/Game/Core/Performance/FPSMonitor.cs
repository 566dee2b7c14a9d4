namespace App.Util.Performance;

/// <summary>Averages the frame rate over its run.</summary>
public class FPSMonitor : Monitor
{
    float sum;

    public float AverageFPS => sum > 0 && ElapsedTime > 0 ? sum / ElapsedTime : 0;

    protected override void OnStart() => sum = 0;

    protected override void OnClean() => sum = 0;

    protected override void OnUpdate(float deltaTime, object param) => sum += (float)param;

    /// <summary>What has lasted so far doesn't count.</summary>
    protected void RestartRun() => (ElapsedTime, sum) = (0, 0);
}
