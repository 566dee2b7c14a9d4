namespace App.Traffic;

/// <summary>Gives the player work while he drives its vehicle: the first a moment after he got in, the next when that is over.</summary>
public abstract class VehicleDispatching : Component
{
    /// <summary>Seconds.</summary>
    const float OrderDelay = 4;

    readonly DurationTimer orderTimer = new();
    PlayerCarControl? wheel;

    /// <summary>Null in scenes without jobs.</summary>
    protected MissionManager? MissionManager { get; private set; }

    /// <summary>Of the vehicle's own job, the running one or the last.</summary>
    protected int MissionKey { get; set; } = -1;

    protected bool IsAtWork => MissionManager.OrNull()?.CompareMission(MissionKey) == true;

    protected override void OnCreated()
    {
        wheel = Find<PlayerCarControl>();
        MissionManager = ServiceLocator.Get<MissionManager>();
    }

    protected override void OnFrame()
    {
        if (IsAtWork)
            Watch();
        // Whoever is getting out has let go of it.
        if (!MissionManager.Exists() || wheel.OrNull()?.Enabled != true)
        {
            orderTimer.Stop();
            Rest();
            return;
        }
        if (orderTimer.TryFinish())
            Order(MissionManager);
        if (!IsAtWork && !orderTimer.Running())
            orderTimer.Run(OrderDelay);
        else if (IsAtWork)
            Work(MissionManager);
    }

    /// <summary>Starts a job, if there is any; else it is asked again after a while.</summary>
    protected abstract void Order(MissionManager missions);

    /// <summary>Each frame of a job, also while the player walks about.</summary>
    protected virtual void Watch() { }

    /// <summary>Each frame of a job while he drives.</summary>
    protected virtual void Work(MissionManager missions) { }

    /// <summary>Each frame while he doesn't drive it.</summary>
    protected virtual void Rest() { }
}
