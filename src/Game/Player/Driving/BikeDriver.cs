namespace App.Player;

/// <summary>How a person uses motorbikes.</summary>
public sealed class BikeDriver : AbstractVehicleDriver
{
    public override VehicleType DriverType => VehicleType.Bike;

    public override CharacterMode CharacterMode => CharacterMode.Bike;
}
