/*
 * Fits the shared mounting sequence to bicycles by naming the animator states and the flag that
 * drive it. On top of that it feeds the bicycle's sitting blend to the animator, at the start of a
 * use and in each Step, picks the side to mount from, and puts the feet on the pedals.
 */
namespace App.Player;

/// <summary>How a person uses bicycles, from whichever side is nearer.</summary>
public sealed class BicycleDriver : MountDriver
{
    /// <summary>From the pedal's axle to the sole, in metres.</summary>
    const float SoleAbovePedal = 0.05f;

    public override VehicleType DriverType => VehicleType.Bicycle;

    public override CharacterMode CharacterMode => CharacterMode.Bicycle;

    protected override AnimatorState SittingState => AnimatorHandler.SittingOnBicycleState;

    protected override AnimatorState GetOnState => AnimatorHandler.GetOnBicycleState;

    protected override AnimatorState GetOffState => AnimatorHandler.GetOffBicycleState;

    protected override AnimatorState? ThrowOutState => AnimatorHandler.ThrowOutBicycleDriverState;

    protected override bool UseVehicle
    {
        // Approach raises this flag at the handle and Stop lowers it; the animator handler holds
        // it, so there is no second copy to keep in step.
        get => AnimatorHandler.UseBicycle;
        set => AnimatorHandler.UseBicycle = value;
    }

    /// <summary>Called by the clip.</summary>
    public void OnGetOffBike() { }

    protected override bool IsMountedFromEitherSide => true;

    protected override void Step(VehicleComponents vehicle)
    {
        AnimatorHandler.SItOnBicycleBlend = vehicle.sittingBlend;
        base.Step(vehicle);
    }

    protected override void SetVehicled(bool vehicled, VehicleComponents? vehicle, bool fixRotation)
    {
        // Run has set the mirroring from the touched handle before this call; the choice further
        // down replaces it and depends on the base call having come first.
        base.SetVehicled(vehicled, vehicle, fixRotation);
        // Whoever ends a use passes null as the vehicle, which the lines below would dereference.
        if (!vehicled)
            return;
        // Only now does one that lay stand.
        AnimatorHandler.MirrorGetInVehicle = vehicle!.handleTrigger != DoorChoice.ToDriver(Transform.Position, vehicle);
        AnimatorHandler.SItOnBicycleBlend = vehicle.sittingBlend;
    }

    protected override void Hold(VehicleComponents vehicle)
    {
        base.Hold(vehicle);
        Place(BodyGoal.LeftFoot, vehicle.leftPedal, above: SoleAbovePedal);
        Place(BodyGoal.RightFoot, vehicle.rightPedal, above: SoleAbovePedal);
    }
}
