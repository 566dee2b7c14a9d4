namespace App.Core;

/// <summary>Something to do once, some time after a scene has begun, if there is a reason.</summary>
public abstract class StartUpCheckerBase
{
    public StartUpCheckerServiceData ServiceData { get; private set; } = new();

    /// <summary>Seconds after the scene has come.</summary>
    public virtual float StartDelay { get; set; }

    public bool IsExecuted { get; private set; }

    /// <summary>Found the settings that it needs; without them it never acts.</summary>
    public virtual bool IsInitialized => false;

    public void Initialize(StartUpCheckerServiceData serviceData)
    {
        ServiceData = serviceData;
        StartDelay = 0;
        Initialize_Internal(serviceData.Settings);
    }

    public bool IsAllowedExecution() => IsAllowedExecution_Internal();

    public void Execute()
    {
        if (!IsInitialized)
            return;
        Execute_Internal();
        IsExecuted = true;
    }

    protected abstract void Initialize_Internal(RewardSystemSettings[] settings);

    protected abstract bool IsAllowedExecution_Internal();

    protected abstract void Execute_Internal();
}

public abstract class StartUpCheckerBase<T> : StartUpCheckerBase where T : RewardSystemSettings
{
    public T? Settings { get; private set; }

    public override bool IsInitialized => Settings is not null;

    protected override void Initialize_Internal(RewardSystemSettings[] settings) =>
        Settings = (T?)Array.Find(settings, candidate => candidate?.GetType() == typeof(T));
}
