/*
 * Fits the shared mounting sequence to motorbikes, whose modes handler tells whether the seat is
 * taken. Claim moves the mode from Empty to Player or AI, and Step sets it back to Empty while the
 * person gets off, so IsFree holds again from then on.
 */
namespace App.Player;

/// <summary>How a person uses motorbikes. They stand by themselves and have an engine's modes.</summary>
public sealed class BikeDriver : MountDriver
{
    public override VehicleType DriverType => VehicleType.Bike;

    public override CharacterMode CharacterMode => CharacterMode.Bike;

    protected override AnimatorState SittingState => AnimatorHandler.SittingOnBikeState;

    protected override AnimatorState GetOnState => AnimatorHandler.GetOnBikeState;

    protected override AnimatorState GetOffState => AnimatorHandler.GetOffBikeState;

    protected override AnimatorState? ThrowOutState => AnimatorHandler.ThrowOutBikeDriverState;

    protected override bool UseVehicle
    {
        get => AnimatorHandler.UseBike;
        set => AnimatorHandler.UseBike = value;
    }

    protected override bool IsMountedFromEitherSide => true;

    /// <summary>Called by the clip.</summary>
    public void OnGetOffBike() { }

    protected override void Step(VehicleComponents vehicle)
    {
        // Motorbikes share this blend with bicycles, so it has to be written from the vehicle in
        // use.
        AnimatorHandler.SItOnBicycleBlend = vehicle.sittingBlend;
        base.Step(vehicle);
        if (!GetOffState.Running)
            return;
        // Repeated in each frame of getting off, as is the full brake below with steering and
        // throttle left at zero.
        vehicle.vehicleModesHandler.OrNull()?.SetMode(VehicleMode.Empty);
        // It would drive on under him, as he last steered it, and topple.
        vehicle.Find<MotorbikeControl>().OrNull()?.Control(0, 0, brake: 1, 0);
    }

    protected override void StandUp(VehicleComponents vehicle, bool isMounted) { }

    /// <summary>
    /// Without a modes handler null is compared with Empty, so the bike counts as not free; Claim
    /// relies on the handler being there.
    /// </summary>
    protected override bool IsFree(VehicleComponents vehicle) => vehicle.vehicleModesHandler.OrNull()?.Mode == VehicleMode.Empty;

    protected override void Claim(VehicleComponents vehicle)
    {
        // Anybody but the player gets the AI mode, yet the bike is marked stolen in both cases.
        vehicle.vehicleModesHandler!.SetMode(isPlayer ? VehicleMode.Player : VehicleMode.AI);
        vehicle.MarkStolen();
    }

    protected override void Hold(VehicleComponents vehicle)
    {
        base.Hold(vehicle);
        // The feet aim at the pedals themselves, with no height added for the sole.
        Place(BodyGoal.LeftFoot, vehicle.leftPedal);
        Place(BodyGoal.RightFoot, vehicle.rightPedal);
    }
}
