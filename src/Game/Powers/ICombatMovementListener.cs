namespace App.Powers;

/// <summary>A power that answers some of the hero's blows by itself.</summary>
public interface ICombatMovementListener : IEngineObject
{
    bool CanReactOnCombatMove(string movementID);
}
