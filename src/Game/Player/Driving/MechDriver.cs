namespace App.Player;

/// <summary>How a person uses mechs.</summary>
public sealed class MechDriver : BoardingDriver
{
    public override VehicleType DriverType => VehicleType.Mech;

    public override CharacterMode CharacterMode => CharacterMode.Mech;
}
