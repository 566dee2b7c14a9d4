namespace App.Player;

/// <summary>For vehicles that a person is in at once, without a door: aircraft, tanks and mechs.</summary>
public abstract class BoardingDriver : AbstractVehicleDriver
{
    bool isAtControls;

    protected override AnimatorState SittingState => AnimatorHandler.SittingInTankState;

    protected override AnimatorState? ThrowOutState => null;

    protected override bool UseVehicle
    {
        get => AnimatorHandler.UseTank;
        set => AnimatorHandler.UseTank = value;
    }

    /// <summary>The vehicle decides itself when the person may get out.</summary>
    public override void Stop()
    {
        if (Vehicle.Exists())
            LeaveControls(Vehicle);
        UseVehicle = false;
    }

    /// <summary>The vehicle obeys somebody.</summary>
    protected abstract bool IsDriven(VehicleComponents vehicle);

    protected abstract void TakeControls(VehicleComponents vehicle);

    protected abstract void LeaveControls(VehicleComponents vehicle);

    protected override void Step(VehicleComponents vehicle)
    {
        if (!isAtControls)
            Board(vehicle);
        else if (!IsDriven(vehicle))
            GetOut(vehicle);
    }

    protected virtual void GetOut(VehicleComponents vehicle)
    {
        LeaveControls(vehicle);
        if (vehicle.handleTrigger.Exists())
            StepOut(vehicle.handleTrigger);
        SetVehicled(false, null, fixRotation: true);
        TellLeft();
    }

    /// <summary>On a slope the ground at the door may be higher than the machine stands.</summary>
    void StepOut(Transform door)
    {
        const float highest = 3;
        var place = door.Position;
        if (PhysicsQuery.Ray(place + Vector3.UnitY * highest, -Vector3.UnitY, out var slope, highest, ground, Triggers.Ignore))
            place = slope.Point;
        Transform.SetPose(place, door.Rotation);
    }

    /// <summary>Whoever is thrown out can't let go of anything any more, and an empty tank would go on obeying his keys.</summary>
    protected override void SetVehicled(bool vehicled, VehicleComponents? vehicle, bool fixRotation)
    {
        if (!vehicled && isAtControls && Vehicle.Exists() && IsDriven(Vehicle))
            LeaveControls(Vehicle);
        isAtControls = false;
        base.SetVehicled(vehicled, vehicle, fixRotation);
    }

    void Board(VehicleComponents vehicle)
    {
        Approach(null);
        if (vehicle.sitPoint.Exists())
            Transform.SetPose(vehicle.sitPoint.Position, vehicle.sitPoint.Rotation);
        vehicle.Driver = Transform;
        TakeControls(vehicle);
        isAtControls = true;
        TellEntered();
    }
}
