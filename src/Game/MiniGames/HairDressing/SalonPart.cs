namespace App.Minigames.HairDressing;

/// <summary>Something of which the salon waits until it has started.</summary>
public abstract class SalonPart : Component, IOnStartInitialize
{
    bool isStarted;

    public virtual bool IsOnStartInitialized => isStarted;

    public void OnStartInitialize()
    {
        if (isStarted)
            return;
        isStarted = true;
        OnStart();
    }

    protected virtual void OnStart() { }

    protected override void OnFirstFrame() => OnStartInitialize();
}
