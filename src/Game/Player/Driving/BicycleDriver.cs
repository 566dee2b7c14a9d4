namespace App.Player;

/// <summary>How a person uses bicycles.</summary>
public sealed class BicycleDriver : AbstractVehicleDriver
{
    public override VehicleType DriverType => VehicleType.Bicycle;

    public override CharacterMode CharacterMode => CharacterMode.Bicycle;
}
