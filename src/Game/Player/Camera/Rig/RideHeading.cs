namespace App.Player;

/// <summary>
/// Where a vehicle goes on, so that the picture can swing behind it. A mech turns to wherever it walks, seen from the picture: while
/// that is back, both would go round in circles, and so the picture stays.
/// </summary>
sealed class RideHeading
{
    /// <summary>Metres a second of a mech that doesn't walk, and what is back for one that does, as a cosine.</summary>
    const float Standing = 0.5f, Back = -0.5f;

    bool comesNearer;

    /// <param name="yaw">Of the picture, in degrees like the answer.</param>
    public float Of(VehicleComponents vehicle, Body? body, float yaw)
    {
        if (vehicle.mechManager.Exists() && body.Exists() && Maths.Flat(body.Velocity) is var way && way.Length() > Standing)
            comesNearer = Vector3.Dot(Vector3.Normalize(way), Vector3.Transform(Vector3.UnitZ, Maths.Euler(0, yaw))) < Back;
        return comesNearer ? yaw : vehicle.Transform.EulerAngles.Y;
    }
}
