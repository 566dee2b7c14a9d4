namespace App.Player;

/// <summary>
/// Where a vehicle goes on, so that the picture can swing behind it. A mech turns to wherever it walks, seen from the picture: while
/// that is back, both would go round in circles, and so the picture stays.
/// </summary>
sealed class RideHeading
{
    /// <summary>Metres a second of a mech that doesn't walk, and what is back for one that does, as a cosine.</summary>
    const float Standing = 0.5f, Back = -0.5f;

    /// <summary>Seconds by which it is ahead in a bend. The picture takes a little less: it shows the street into which he turns.</summary>
    const float Ahead = 0.2f;

    /// <summary>Metres a second from which that holds, and degrees at most: a crash may spin a car.</summary>
    const float OnTheWay = 4, Farthest = 30;

    bool comesNearer;

    /// <param name="yaw">Of the picture, in degrees like the answer.</param>
    public float Of(VehicleComponents vehicle, Body? body, float yaw)
    {
        if (vehicle.mechManager.Exists() && body.Exists() && Maths.Flat(body.Velocity) is var way && way.Length() > Standing)
            comesNearer = Vector3.Dot(Vector3.Normalize(way), Vector3.Transform(Vector3.UnitZ, Maths.Euler(0, yaw))) < Back;
        return comesNearer ? yaw : vehicle.Transform.EulerAngles.Y + Lead(vehicle, body);
    }

    static float Lead(VehicleComponents vehicle, Body? body) =>
        body.Exists() && vehicle.type is VehicleType.Car or VehicleType.Bike
        && Vector3.Dot(body.Velocity, vehicle.Transform.Forward) > OnTheWay
            ? Math.Clamp(body.AngularVelocity.Y * Maths.RadiansToDegrees * Ahead, -Farthest, Farthest) : 0;
}
