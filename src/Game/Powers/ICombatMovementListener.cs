namespace App.Powers;

public interface ICombatMovementListener : IEngineObject
{
    bool CanReactOnCombatMove(string movementID);
}
