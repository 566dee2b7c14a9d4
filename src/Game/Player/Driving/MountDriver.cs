namespace App.Player;

/// <summary>How a person uses what is mounted from the side: gets on, rides, gets off.</summary>
public abstract class MountDriver : AbstractVehicleDriver
{
    protected abstract AnimatorState GetOnState { get; }

    protected abstract AnimatorState GetOffState { get; }

    /// <summary>Where in the movement of getting off the person leaves the saddle, 0 to 1.</summary>
    const float LeavesAfter = 0.4f;

    /// <summary>The same for getting on, when he leaves the ground.</summary>
    protected virtual float MovesAfter => 0.4f;

    /// <summary>He mounts where he stands, and needn't get past the vehicle and its rider.</summary>
    protected virtual bool IsMountedFromEitherSide => false;

    /// <summary>Holds the vehicle upright while somebody climbs on or off.</summary>
    protected virtual void StandUp(VehicleComponents vehicle, bool isMounted) =>
        vehicle.streetVehicleModesHelper.OrNull()?.SetEmptyStanding(isMounted);

    /// <summary>Nobody rides it yet.</summary>
    protected virtual bool IsFree(VehicleComponents vehicle) =>
        vehicle.streetVehicleModesHelper.OrNull()?.Mode is StreetVehicleMode.EmptyStanding or StreetVehicleMode.Free;

    protected virtual void Claim(VehicleComponents vehicle)
    {
        if (isPlayer)
            vehicle.streetVehicleModesHelper!.SetPlayerState();
        else
            vehicle.streetVehicleModesHelper!.SetAIState();
    }

    protected override void Step(VehicleComponents vehicle)
    {
        if (Approach(IsMountedFromEitherSide ? DoorOf(vehicle).Handle : vehicle.handleTrigger))
            OnApproach(vehicle);
        else if (ThrowOutState!.Running)
        {
            StandUp(vehicle, isMounted: false);
            TurnToRider(vehicle);
            if (OnlyThrowOutDriver)
                Stop();
        }
        else if (GetOnState.Running)
        {
            StandUp(vehicle, isMounted: true);
            if (ClipTime >= MovesAfter)
                MoveTo(vehicle.sitPoint);
            OnGettingOn(vehicle);
        }
        else if (SittingIn())
            Ride(vehicle);
        else if (GetOffState.Running)
        {
            if (ClipTime >= LeavesAfter)
                MoveTo(FreeSideOf(vehicle));
            StandUp(vehicle, isMounted: true);
            TellLeft();
        }
        else if (!UseVehicle)
            SetVehicled(false, null, fixRotation: true);
    }

    /// <summary>And back along the saddle, to mount it, as soon as that one is down.</summary>
    void TurnToRider(VehicleComponents vehicle)
    {
        var way = vehicle.Driver.Exists() ? vehicle.Driver.Position - Transform.Position : vehicle.Transform.Forward;
        Transform.Rotation = Maths.RotateTowards(Transform.Rotation, Maths.LookRotation(Maths.Flat(way)), TurnSpeed * Time.Delta);
    }

    /// <summary>To the left as ever, unless a wall stands there.</summary>
    static Transform? FreeSideOf(VehicleComponents vehicle)
    {
        var (left, right, middle) = (vehicle.handleTrigger, vehicle.rightHandleTrigger, vehicle.Transform.Position);
        return left.Exists() && right.Exists() && DoorChoice.IsOnlyOtherFree(middle, left.Position, right.Position) ? right : left;
    }

    protected virtual void OnApproach(VehicleComponents vehicle) => StandUp(vehicle, isMounted: true);

    protected virtual void OnGettingOn(VehicleComponents vehicle) { }

    protected override void SetVehicled(bool vehicled, VehicleComponents? vehicle, bool fixRotation)
    {
        var used = vehicled ? vehicle : Vehicle;
        var mode = used.OrNull()?.streetVehicleModesHelper.OrNull()?.Mode;
        // One that lies about is righted for whoever gets on, but not when a fall has thrown him off.
        if (mode == StreetVehicleMode.EmptyStanding || vehicled && mode == StreetVehicleMode.Free)
            StandUp(used!, isMounted: vehicled);
        base.SetVehicled(vehicled, vehicle, fixRotation);
    }

    /// <summary>He has his seat until he is down, whoever pulls at him.</summary>
    protected override bool SittingIn() => AnimatorHandler.ThrowOutVictim || base.SittingIn();

    protected override void OnAnimatorGoals(int layer)
    {
        if (Vehicle.Exists() && SittingInVehicle && !AnimatorHandler.ThrowOutVictim)
            Hold(Vehicle);
    }

    /// <summary>Hands on the handlebar, feet on the pedals, where the vehicle has any.</summary>
    protected virtual void Hold(VehicleComponents vehicle)
    {
        Place(BodyGoal.LeftHand, vehicle.leftHandle, withTurn: true);
        Place(BodyGoal.RightHand, vehicle.rightHandle, withTurn: true);
    }

    protected void Place(BodyGoal limb, Transform? at, bool withTurn = false, float above = 0)
    {
        if (!at.Exists())
            return;
        AnimatorHandler.Animator.SetGoal(limb, at.Position + Vector3.UnitY * above);
        if (withTurn)
            AnimatorHandler.Animator.SetGoalRotation(limb, at.Rotation);
    }

    void Ride(VehicleComponents vehicle)
    {
        if (!IsFree(vehicle))
            return;
        vehicle.Driver = Transform;
        Claim(vehicle);
        Reservation.OrNull()?.ReleaseReservation(Transform);
        TellEntered();
    }
}
