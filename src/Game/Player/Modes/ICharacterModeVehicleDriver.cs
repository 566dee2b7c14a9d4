namespace App.Player;

/// <summary>A mode that is started by getting into or onto a vehicle.</summary>
public interface ICharacterModeVehicleDriver : ICharacterModeProvider
{
    void Run(bool onlyThrowOutDriver, bool useTargetTrigger, bool isPassenger);
}
