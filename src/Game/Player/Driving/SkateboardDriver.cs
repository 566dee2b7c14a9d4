namespace App.Player;

/// <summary>How a person uses skateboards.</summary>
public sealed class SkateboardDriver : AbstractVehicleDriver
{
    public override VehicleType DriverType => VehicleType.Skateboard;

    public override CharacterMode CharacterMode => CharacterMode.Skateboard;
}
