/*
 * Activate stores both sides and starts the timer, OnFrame then calls the subclass's OnUpdate, and
 * Deactivate, reached from there when the time is up or called from outside, ends the effect and
 * informs whoever passed the callback.
 */
namespace App.Powers;

/// <summary>What a power does to one target for a while.</summary>
public class AbilityEffect : Component
{
    readonly DurationTimer timer = new();
    Action<AbilityEffect>? deactivated;

    /// <summary>Seconds; 0 for an effect that somebody ends.</summary>
    public float duration;

    public SceneObject? Target { get; private set; }

    public SceneObject? Owner { get; private set; }

    public void Activate(SceneObject owner, SceneObject target, Action<AbilityEffect>? deactivatedCallback)
    {
        (Owner, Target, deactivated) = (owner, target, deactivatedCallback);
        if (duration > 0)
            timer.Run(duration);
        OnActivate();
    }

    public void Deactivate()
    {
        timer.Stop();
        OnDeactivate();
        var callback = deactivated;
        // Cleared before the call, so that a callback which calls Deactivate again is not invoked
        // twice.
        deactivated = null;
        callback?.Invoke(this);
    }

    protected virtual void OnActivate() { }

    protected virtual void OnDeactivate() { }

    protected virtual void OnUpdate() { }

    protected override void OnFrame()
    {
        OnUpdate();
        if (duration > 0 && timer.Done())
            Deactivate();
    }
}
