namespace App.Traffic;

/// <summary>Where the wheels of a car stand, and how they have to be turned to lead it somewhere. It turns around its rear axle.</summary>
sealed class Chassis(RoadSeeker seeker)
{
    /// <summary>Of the car's length: from axle to axle, and from the front axle to the bumper.</summary>
    const float WheelbaseShare = 0.6f, OverhangShare = 0.2f;

    /// <summary>Degrees. Most can do a little more, but follow their wheels less than exactly.</summary>
    public const float FullLock = 35;

    readonly float toRear = seeker.length * (WheelbaseShare + OverhangShare);

    /// <summary>Metres.</summary>
    public float Wheelbase { get; } = seeker.length * WheelbaseShare;

    public (Vector3 Rear, Vector3 Heading) Pose()
    {
        var heading = Vector3.Normalize(seeker.ComponentsRoot.Forward with { Y = 0 });
        return (seeker.Place - heading * toRear, heading);
    }

    /// <summary>Degrees at the front wheels that lead the rear axle to a place in an arc.</summary>
    public float SteerTo(Vector3 goal, Vector3 rear, Vector3 heading)
    {
        var way = (goal - rear) with { Y = 0 };
        var aside = Vector3.Dot(way, new(heading.Z, 0, -heading.X));
        var angle = MathF.Atan(Wheelbase * 2 * aside / MathF.Max(1, way.LengthSquared())) * Maths.RadiansToDegrees;
        return Math.Clamp(angle, -FullLock, FullLock);
    }
}
