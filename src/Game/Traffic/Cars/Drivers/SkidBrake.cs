namespace App.Traffic;

/// <summary>Brakes a car hard, with marks on the road.</summary>
public sealed class SkidBrake : AbstractAIScript
{
    readonly DurationTimer forceBrakeTimer = new();
    SkidEffectControl? skidEffectControl;

    protected override void OnCreated() => skidEffectControl = ComponentsRoot.Find<SkidEffectControl>();

    protected override void OnFrame()
    {
        if (!forceBrakeTimer.InProgress())
            ShowSkid(false);
    }

    protected override void OnDisabled()
    {
        forceBrakeTimer.Stop();
        ShowSkid(false);
    }

    /// <param name="duration">Seconds.</param>
    public void ForceBrake(float duration)
    {
        forceBrakeTimer.Run(duration);
        ShowSkid(true);
    }

    public void Release() => forceBrakeTimer.Stop();

    public bool IsBreaking() => forceBrakeTimer.InProgress();

    void ShowSkid(bool isShown)
    {
        if (skidEffectControl.Exists() && skidEffectControl.EffectForced != isShown)
            skidEffectControl.EffectForced = isShown;
    }
}
