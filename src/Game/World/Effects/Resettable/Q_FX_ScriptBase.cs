namespace App.Effects;

/// <summary>Puts its part of an effect back to the start whenever the effect is shown again.</summary>
public abstract class Q_FX_ScriptBase : Component, IReset
{
    public bool IsInitialized { get; protected set; }

    /// <summary>Nothing happens before the effect was first shown.</summary>
    public virtual void ResetObject()
    {
        if (CanResetObject())
            OnResetObject();
    }

    protected virtual void OnStart() => ResetObject();

    protected virtual void Initialize() => IsInitialized = true;

    protected virtual bool CanResetObject() => IsInitialized;

    protected abstract void OnResetObject();

    protected override void OnFirstFrame()
    {
        Initialize();
        OnStart();
    }
}
