namespace App.Player;

/// <summary>A shot that takes the main camera for a few seconds.</summary>
public abstract class CameraAnimationBase : Component
{
    public bool Loop;
    public float Duration = 1;
    public Transform? LookAtTarget;
    public bool PlayOnEnable = true;

    public event Action? OnAnimationFinished;

    public virtual void Play() { } // open

    protected virtual void UpdateAnimation() { } // open

    public virtual void Stop() => OnAnimationFinished?.Invoke(); // open
}
