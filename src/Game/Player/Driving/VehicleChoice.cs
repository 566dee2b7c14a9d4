namespace App.Player;

/// <summary>Which of several vehicles somebody means: the one that an errand asks for, then the one he looks at and stands by.</summary>
static class VehicleChoice
{
    /// <summary>How much of the way to the door counts beside that to the vehicle.</summary>
    const float DoorShare = 0.5f;

    /// <summary>Metres that count for a vehicle that drives past.</summary>
    const float Past = 100;

    /// <summary>Metres a second. What he has only nudged, and whoever is just setting off, is slower: he still gets it.</summary>
    const float Slow = 3.5f;

    /// <summary>By how many metres the one seems farther off out of which he has just got, and how far away he still means it.</summary>
    const float JustLeft = 10, StillBeside = 2.5f;

    /// <summary>How straight he looks at that if he wants it back, as a cosine.</summary>
    const float LookedAt = 0.8f;

    /// <summary>By how many times farther off a board or bicycle seems on which somebody rides past.</summary>
    const float Ridden = 3;

    /// <summary>So near his motorbike is after a fall.</summary>
    const float Lost = 0.1f;

    /// <summary>So near an errand brings its vehicle.</summary>
    const float AskedForShare = 0.01f;

    /// <summary>
    /// Metres, so to speak; the least is meant. What is beside his view counts as twice as far off as what is in it, and what is at
    /// his back as three times.
    /// </summary>
    public static float WayTo(this Transform person, VehicleComponents vehicle, Transform? handle)
    {
        var way = WayToCabin(person, vehicle);
        var metres = way.Length() + (handle.Exists() ? Vector3.Distance(handle.Position, person.Position) * DoorShare : 0);
        var look = Vector3.Dot(Maths.SafeNormalize(way), LookOf(person));
        metres *= 2 - look;
        if (vehicle.IsStreetVehicle && vehicle.Driver.Exists())
            metres *= Ridden;
        if (vehicle.LostRider.InProgress())
            metres *= Lost;
        else if (vehicle.JustLeft.InProgress() && look < LookedAt)
            metres += JustLeft;
        return (vehicle.IsAskedFor ? metres * AskedForShare : metres) + (vehicle.DrivesPast() ? Past : 0);
    }

    /// <summary>He has got out of it and run away from there: for a while he goes back only if he looks at it.</summary>
    public static bool HasLeft(this Transform person, VehicleComponents vehicle)
    {
        const float inView = 0.5f;
        return vehicle.JustLeft.InProgress() && WayToCabin(person, vehicle) is var way && way.Length() > StillBeside
            && Vector3.Dot(Maths.SafeNormalize(way), LookOf(person)) < inView;
    }

    public static bool DrivesPast(this VehicleComponents vehicle) => vehicle.Speed > Slow;

    /// <summary>Nobody gets into a car that drives past, or lies on its doors or roof.</summary>
    public static bool CanBeMeant(this VehicleComponents vehicle) => !vehicle.DrivesPast() && !vehicle.LiesOnDoors();

    /// <summary>They don't open then.</summary>
    public static bool LiesOnDoors(this VehicleComponents vehicle) =>
        vehicle.type == VehicleType.Car && VehicleComponents.IsToppled(vehicle.Transform);

    static Vector3 WayToCabin(Transform person, VehicleComponents vehicle) => Maths.Flat(
        (vehicle.driverCollider.OrNull()?.Bounds.ClosestPoint(person.Position) ?? vehicle.Transform.Position) - person.Position);

    /// <summary>The player sees through the camera, wherever his hero's nose points.</summary>
    static Vector3 LookOf(Transform person) =>
        person.Object.Tag == Tags.Player ? ViewDirections.Now.Ahead : person.Forward;
}
