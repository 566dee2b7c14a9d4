namespace App.Player;

/// <summary>How a person uses mechs: he is too big for the cabin, so nobody sees him in there.</summary>
public sealed class MechDriver : BoardingDriver
{
    /// <summary>The mech makes him as small as nothing; whoever is thrown out has his size again.</summary>
    Vector3 driverScale;

    public override VehicleType DriverType => VehicleType.Mech;

    public override CharacterMode CharacterMode => CharacterMode.Mech;

    protected override void OnCreated()
    {
        base.OnCreated();
        driverScale = Transform.LocalScale;
    }

    protected override bool IsDriven(VehicleComponents vehicle) => vehicle.mechManager.OrNull() is { IsActive: true };

    protected override void TakeControls(VehicleComponents vehicle) => vehicle.mechManager.OrNull()?.Activate(Object);

    protected override void LeaveControls(VehicleComponents vehicle) => vehicle.mechManager.OrNull()?.Deactivate();

    protected override void OnHandleKickOutOffVehicle(bool relocateCharacter, bool relocateForward) => Transform.LocalScale = driverScale;
}
