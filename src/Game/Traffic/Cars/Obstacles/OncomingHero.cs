namespace App.Traffic;

/// <summary>
/// The player wants to get past a driver of the city who comes towards him. That one stands still meanwhile, and neither closes up when he
/// backs off nor turns to the same side.
/// </summary>
static class OncomingHero
{
    /// <summary>Metres from the middle of his vehicle to the other one's nose, along it and across.</summary>
    const float Near = 8, Beside = 2.5f;

    /// <summary>Metres a second of a vehicle in which he waits for others.</summary>
    const float Standing = 0.5f;

    /// <summary>The cosine between two who look at each other.</summary>
    const float FaceToFace = -0.7f;

    internal static bool IsBefore(RoadSeeker car)
    {
        var vehicle = ServiceLocator.GetPlayerModel().PlayerMonitor.OrNull()?.GetVehicle();
        if (!vehicle.Exists())
            return false;
        var way = vehicle.Transform.InverseTransformPoint(car.Place);
        return way.Z is > 0 and < Near && MathF.Abs(way.X) < Beside
            && Vector3.Dot(vehicle.Transform.Forward, car.ComponentsRoot.Forward) < FaceToFace
            && vehicle.TryFind(out Body? body) && (body.Velocity.Length() > Standing || PlayersPush.DirectionOf(body) != Vector3.Zero);
    }
}
