namespace App.Player;

/// <summary>How a person uses helicopters. Nobody gets out in the air: it lands first.</summary>
public sealed class HelicopterDriver : BoardingDriver
{
    public override VehicleType DriverType => VehicleType.Helicopter;

    public override CharacterMode CharacterMode => CharacterMode.Helicopter;

    protected override AnimatorState SittingState => AnimatorHandler.SittingInHelicopterState;

    protected override bool UseVehicle
    {
        get => AnimatorHandler.UseHelicopter;
        set => AnimatorHandler.UseHelicopter = value;
    }

    public bool CanLand() => (Vehicle.OrNull()?.helicopterManager).OrNull()?.CanLand() ?? false;

    public bool IsLanding() => (Vehicle.OrNull()?.helicopterManager).OrNull()?.IsLanding ?? false;

    public override void Stop()
    {
        if (CanLand())
            Vehicle!.helicopterManager!.Land();
    }

    protected override bool IsDriven(VehicleComponents vehicle) => vehicle.helicopterManager.OrNull() is { active: true };

    protected override void TakeControls(VehicleComponents vehicle) => vehicle.helicopterManager.OrNull()?.active = true;

    /// <summary>One that loses its pilot in the air falls: it would hang there for good, and go on obeying his keys.</summary>
    protected override void LeaveControls(VehicleComponents vehicle)
    {
        if (IsDriven(vehicle))
            vehicle.helicopterManager!.Kill();
    }
}
