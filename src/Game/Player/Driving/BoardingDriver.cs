namespace App.Player;

/// <summary>For vehicles that a person is in at once, without a door: aircraft, tanks and mechs.</summary>
public abstract class BoardingDriver : AbstractVehicleDriver
{
    protected override AnimatorState SittingState => AnimatorHandler.SittingInTankState;

    protected override AnimatorState? ThrowOutState => null;

    protected override bool UseVehicle
    {
        get => AnimatorHandler.UseTank;
        set => AnimatorHandler.UseTank = value;
    }

    protected override void Step(VehicleComponents vehicle) { } // open
}
