namespace App.Agents.Components;

/// <summary>A part of a character that is set up by its agent, in the agent's order.</summary>
public interface IAgentComponent
{
    void Initialize(Agent owner);
}
