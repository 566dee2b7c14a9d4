namespace App.Player;

/// <summary>How a person uses helicopters.</summary>
public sealed class HelicopterDriver : AbstractVehicleDriver
{
    public override VehicleType DriverType => VehicleType.Helicopter;

    public override CharacterMode CharacterMode => CharacterMode.Helicopter;

    public bool CanLand() => false; // open
}
