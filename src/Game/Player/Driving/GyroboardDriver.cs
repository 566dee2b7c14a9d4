namespace App.Player;

/// <summary>How a person uses gyroboards.</summary>
public sealed class GyroboardDriver : AbstractVehicleDriver
{
    public override VehicleType DriverType => VehicleType.Gyroboard;

    public override CharacterMode CharacterMode => CharacterMode.Gyroboard;
}
