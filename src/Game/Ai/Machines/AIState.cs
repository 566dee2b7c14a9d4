namespace App.AI;

/// <summary>One thing that a machine can be doing. States find each other by class, through their machine.</summary>
public abstract class AIState(IAIEntity aiEntity)
{
    readonly DurationTimer timer = new();

    /// <summary>Seconds between two ticks; 0 or less for a tick every frame.</summary>
    public float TimerInterval { get; protected set; }

    public IAIEntity AIEntity { get; } = aiEntity;

    protected NavigationAgent? NavMeshAgent => AIEntity.NavMeshAgent;

    protected Vector3 Position => AIEntity.Owner.Transform.Position;

    internal Func<Type, AIState?> GetState { get; set; } = static _ => null;

    /// <summary>The first tick comes with the next update.</summary>
    public void Enter()
    {
        OnEnter();
        if (TimerInterval > 0)
            timer.FakeDone(TimerInterval);
    }

    public void Update(float deltaTime)
    {
        OnUpdate(deltaTime);
        if (MayTick())
            OnTimerTick();
    }

    public void Exit()
    {
        timer.Stop();
        OnExit();
    }

    /// <summary>Asked before a switch to this state.</summary>
    public bool IsValid() => OnIsValid();

    /// <summary>Itself to go on; null to fall back to the machine's default.</summary>
    public abstract AIState? GetNextState();

    protected T? GetFollower<T>() where T : AIState => GetState(typeof(T)) as T;

    protected virtual void OnEnter() { }

    protected virtual void OnUpdate(float deltaTime) { }

    protected virtual void OnTimerTick() { }

    protected virtual void OnExit() { }

    protected virtual bool OnIsValid() => true;

    /// <summary>The next tick doesn't wait: this one came too early.</summary>
    protected void TickAgain() => timer.FakeDone(TimerInterval);

    bool MayTick()
    {
        if (TimerInterval <= 0)
            return true;
        if (!timer.Done())
            return false;
        timer.Run(TimerInterval);
        return true;
    }
}
