namespace App.Vehicles;

/// <summary>
/// Something built that holds a vehicle, and where there is a way past: beside a post, round the corner of a house, or along a wall at
/// which it didn't drive straight.
/// </summary>
sealed class Obstruction
{
    /// <summary>How much a touch pushes along the vehicle at least that holds it, and doesn't scrape its side.</summary>
    const float Holding = 0.25f;

    /// <summary>Seconds for which a touch counts: then the vehicle is past, and drives straight on.</summary>
    const float Lasting = 0.1f;

    /// <summary>Metres that have to be free behind what holds it, or it is a wall.</summary>
    const float Behind = 0.3f;

    /// <summary>Metres: whatever is no broader is a post. So far apart it looks for the sides.</summary>
    const float Post = 2.2f, Look = 0.25f;

    /// <summary>How much a wall pushes aside at least along which it gets on.</summary>
    const float Slanting = 0.15f;

    static readonly int walls = Layers.Mask(Layers.Default, Layers.Climbable);

    /// <summary>Seen from the vehicle; the normal points at it.</summary>
    Vector3 place, normal;

    float feltAt = float.MinValue;

    internal bool IsFelt => Time.PhysicsNow <= feltAt + Lasting;

    /// <summary>Call it for what touches the vehicle and has no body.</summary>
    internal void Feel(Transform vehicle, in Collision touch)
    {
        if ((walls & 1 << touch.Other.Object.Layer) == 0 || MathF.Abs(Vector3.Dot(touch.Normal, vehicle.Forward)) <= Holding)
            return;
        feltAt = Time.PhysicsNow;
        (place, normal) = (vehicle.InverseTransformPoint(touch.Points[0]), vehicle.InverseTransformDirection(touch.Normal));
    }

    /// <summary>-1 is to the left, 1 to the right. 0 is neither: it is driven away from there, or there is a wall.</summary>
    internal int FindWay(Body vehicle, float throttle)
    {
        if (!IsFelt || place.Z * throttle <= 0)
            return 0;
        if (IsFree(vehicle, 0))
            return -MathF.Sign(place.X);
        var (left, right) = (Look, Look);
        while (left < Post && !IsFree(vehicle, -left))
            left += Look;
        while (left + right < Post && !IsFree(vehicle, right))
            right += Look;
        if (left + right < Post)
            return left < right ? -1 : 1;
        return MathF.Abs(normal.X) > Slanting ? MathF.Sign(normal.X) : 0;
    }

    /// <param name="aside">Metres to the right of the vehicle's middle.</param>
    bool IsFree(Body vehicle, float aside)
    {
        var middle = vehicle.Transform.InverseTransformPoint(vehicle.WorldCenterOfMass);
        // No higher than what holds it, or every low wall would be a corner.
        var from = vehicle.Transform.TransformPoint(new(middle.X + aside, MathF.Min(middle.Y, place.Y), middle.Z));
        return !PhysicsQuery.Ray(from, vehicle.Transform.Forward * MathF.Sign(place.Z), out _, MathF.Abs(place.Z) + Behind, walls,
            Triggers.Ignore);
    }
}
