namespace App.Player;

/// <summary>By which side somebody gets into a vehicle or out of it: the usual one, unless something stands there.</summary>
static class DoorChoice
{
    /// <summary>What one can't step through, and can stand on.</summary>
    public static readonly int Solid = Layers.Seen & ~Layers.Mask(Layers.Player, Layers.Enemy, Layers.Water, Layers.Impact);

    /// <summary>Where somebody gets to the wheel: at the passenger's door, when a wall keeps him from the driver's.</summary>
    public static Transform? ToWheel(Vector3 person, VehicleComponents vehicle) =>
        !vehicle.Driver.Exists() && MustSlideAcross(vehicle) && IsWalledOff(person, vehicle.handleTrigger!.Position)
            ? vehicle.passengerHandleTrigger : ToDriver(person, vehicle);

    /// <summary>Where somebody gets at the driver, or takes his place: at that one's door, and at two wheels on the nearer side.</summary>
    public static Transform? ToDriver(Vector3 person, VehicleComponents vehicle) =>
        vehicle.rightHandleTrigger.OrNull() is { } right && vehicle.handleTrigger.OrNull() is { } left
        && Vector3.DistanceSquared(right.Position, person) < Vector3.DistanceSquared(left.Position, person) ? right : vehicle.handleTrigger;

    /// <summary>At the driver's own door a wall stands, and nobody is in his way to the other one.</summary>
    public static bool MustSlideAcross(VehicleComponents vehicle) =>
        vehicle.handleTrigger.OrNull() is { } own && FreePassengerDoor(vehicle).OrNull() is { } other
        && IsOnlyOtherFree((own.Position + other.Position) / 2, own.Position, other.Position);

    /// <summary>One that nobody uses, and behind which nobody sits.</summary>
    public static Transform? FreePassengerDoor(VehicleComponents vehicle) =>
        vehicle.Passenger.Exists() || vehicle.passengerDoorReservator.OrNull()?.Reserved == true
            ? null : vehicle.passengerHandleTrigger.OrNull();

    public static bool IsOnlyOtherFree(Vector3 middle, Vector3 own, Vector3 other) =>
        IsWalledOff(middle, own) && !IsWalledOff(middle, other);

    /// <summary>A wall, a fence or a railing is between the two, or so close behind the side that nobody has room there.</summary>
    public static bool IsWalledOff(Vector3 middle, Vector3 side)
    {
        const float railing = 0.5f, shoulder = 0.3f;
        var way = Maths.Flat(side - middle);
        return PhysicsQuery.Ray(middle + Vector3.UnitY * railing, way, out _, way.Length() + shoulder, Solid, Triggers.Ignore);
    }
}
