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
            StepOut(vehicle, vehicle.handleTrigger);
        SetVehicled(false, null, fixRotation: true);
        TellLeft();
    }

    /// <summary>
    /// At the edge of a roof there may be no floor at the door, or a wall beside it, but on the other side, or else before or behind it.
    /// </summary>
    void StepOut(VehicleComponents vehicle, Transform door)
    {
        var aside = vehicle.Transform.InverseTransformPoint(door.Position);
        var other = vehicle.Transform.TransformPoint(aside with { X = -aside.X });
        Transform.SetPose(FloorBeside(vehicle.Transform, door.Position) ?? FloorBeside(vehicle.Transform, other)
            ?? FloorAlong(vehicle.Transform) ?? door.Position, door.Rotation);
    }

    /// <summary>Not behind a wall, nor in it.</summary>
    static Vector3? FloorBeside(Transform machine, Vector3 place) =>
        FloorAt(place) is { } floor && !DoorChoice.IsWalledOff(machine.Position, floor) ? floor : null;

    /// <summary>The nearest one with room for somebody, not below the tail either.</summary>
    static Vector3? FloorAlong(Transform machine)
    {
        const float farthest = 7, step = 0.5f, chest = 1.3f, girth = 0.5f;
        for (var away = step; away < farthest; away += step)
            foreach (var ahead in (ReadOnlySpan<float>)[away, -away])
            {
                var place = machine.TransformPoint(new(0, 0, ahead));
                if (PhysicsUtils.IsValidPosition(place + Vector3.UnitY * chest, girth, Layers.Mask(Layers.Impact, Layers.Climbable))
                    && FloorAt(place) is { } floor)
                    return floor;
            }
        return null;
    }

    /// <summary>On a slope the ground may be higher than the machine stands, or lower.</summary>
    static Vector3? FloorAt(Vector3 place)
    {
        const float highest = 3, deepest = 2;
        var above = place + Vector3.UnitY * highest;
        return PhysicsQuery.Ray(above, -Vector3.UnitY, out var floor, highest + deepest, DoorChoice.Solid, Triggers.Ignore)
            ? place with { Y = MathF.Max(place.Y, floor.Point.Y) } : null;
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
