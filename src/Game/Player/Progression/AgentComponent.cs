namespace App.Agents.Components;

/// <summary>A part of a character that lives on an object of its own.</summary>
public abstract class AgentComponent : BaseBehaviour, IAgentComponent
{
    public Agent Owner { get; private set; } = null!;

    public virtual void Initialize(Agent owner)
    {
        Owner = owner;
        OnInitialize(owner);
    }

    protected virtual void OnInitialize(Agent owner) { }
}
