namespace App.AI;

/// <summary>Owns the states of one entity and switches between them.</summary>
public abstract class AIStateMachine(IAIEntity aiEntity)
{
    /// <summary>Only the controller that owns the machine sets it.</summary>
    public bool IsRunning { get; set; }

    /// <summary>Null until the first update.</summary>
    public AIState? Current { get; private set; }

    public IAIEntity AIEntity { get; } = aiEntity;

    protected List<AIState> States { get; } = new(8);

    protected abstract AIState? DefaultState { get; }

    public void Initialize()
    {
        GenerateStates(States);
        foreach (var state in States)
            state.GetState = GetState;
        OnInitialize();
    }

    /// <summary>The state of exactly that class.</summary>
    public AIState? GetState(Type type)
    {
        foreach (var state in States)
            if (state.GetType() == type)
                return state;
        return null;
    }

    public void Update()
    {
        if (!IsRunning)
            return;
        SwitchTo(Current?.GetNextState() ?? DefaultState);
        Current?.Update(Time.Delta);
    }

    /// <summary>Creates the states and remembers which is the default one.</summary>
    protected abstract void GenerateStates(List<AIState> states);

    protected virtual void OnInitialize() { }

    void SwitchTo(AIState? next)
    {
        if (next == Current)
            return;
        Current?.Exit();
        next?.Enter();
        Current = next;
    }
}
