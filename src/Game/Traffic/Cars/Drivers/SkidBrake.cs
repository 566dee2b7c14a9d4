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

    /// <summary>For a driver who brakes as hard as he can by himself.</summary>
    public void ShowEmergency(bool isBraking)
    {
        if (skidEffectControl.Exists() && skidEffectControl.EffectForced != isBraking)
            skidEffectControl.EffectForced = isBraking;
    }

    /// <summary>For as long as it rolls on locked wheels.</summary>
    void ShowSkid(bool isShown)
    {
        if (skidEffectControl.Exists() && skidEffectControl.EffectEnabled != isShown)
            skidEffectControl.EffectEnabled = isShown;
    }
}
