namespace App.Player;

/// <summary>How a person uses helicopters.</summary>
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

    public bool CanLand() => false; // open

    protected override bool IsDriven(VehicleComponents vehicle) => vehicle.helicopterManager.OrNull() is { Active: true };

    protected override void TakeControls(VehicleComponents vehicle) => vehicle.helicopterManager.OrNull()?.Active = true;

    protected override void LeaveControls(VehicleComponents vehicle) => vehicle.helicopterManager.OrNull()?.Active = false; // open
}
