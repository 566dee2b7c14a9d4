/*
 * Hands the aeroplane's manager to the boarding cycle of the base class, which activates it on
 * boarding and ends the use once IsDriven turns false; SetVehicled also announces each change by
 * message.
 */
namespace App.Player;

/// <summary>How a person uses aeroplanes.</summary>
public sealed class AirplaneDriver : BoardingDriver
{
    public override VehicleType DriverType => VehicleType.Airplane;

    public override CharacterMode CharacterMode => CharacterMode.Airplane;

    /// <summary>
    /// Also false without a manager, so the Step after boarding gets the person out again.
    /// </summary>
    protected override bool IsDriven(VehicleComponents vehicle) => vehicle.airplaneManager.OrNull() is { IsActive: true };

    protected override void TakeControls(VehicleComponents vehicle) => vehicle.airplaneManager.OrNull()?.Activate(Object);

    protected override void LeaveControls(VehicleComponents vehicle) => vehicle.airplaneManager.OrNull()?.Deactivate();

    protected override void SetVehicled(bool vehicled, VehicleComponents? vehicle, bool fixRotation)
    {
        // Read before the base call, since whoever ends a use passes null as the vehicle.
        var used = vehicled ? vehicle : Vehicle;
        base.SetVehicled(vehicled, vehicle, fixRotation);
        ServiceLocator.SendMessage(vehicled ? MessageID.Airplane.Enter : MessageID.Airplane.Leave, this, used);
    }
}
