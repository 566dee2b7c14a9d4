namespace App.Player;

/// <summary>How a person uses tanks and trains.</summary>
public sealed class TankDriver : BoardingDriver
{
    public override VehicleType DriverType => VehicleType.Tank;

    public override CharacterMode CharacterMode => CharacterMode.Tank;

    public bool HasMinigun() => false; // open
    public bool HasRockets() => false; // open
}
