namespace App.Traffic;

/// <summary>
/// How a car off the lanes gets past things on its way to a goal: it keeps to the side it has chosen. The farther its rays reach, the
/// sooner it does so.
/// </summary>
sealed class Swerving(CarNavigationRaycasts rays)
{
    /// <summary>Degrees off the goal that give full steering.</summary>
    const float SharpAngle = 30;

    /// <summary>Degrees within which the goal counts as ahead, to whichever side it lies.</summary>
    const float AlmostAhead = 25;

    /// <summary>Metres to something ahead that has to be passed now.</summary>
    const float NearAhead = 2.5f;

    /// <summary>Metres to something outside that leave room for a gentle turn.</summary>
    const float RoomOutside = 1.5f;

    /// <summary>Metres to things beside the way that still leave room to pass.</summary>
    const float FarInside = 4, FarOutside = 2, TightestGap = 0.8f;

    const float Gentle = 0.6f;

    /// <summary>Metres to whoever drives ahead, more for every metre a second, and metres a second close past something.</summary>
    const float Gap = 1.5f, GapSeconds = 0.12f, PassingSpeed = 4;

    /// <summary>On which it gets past something: less than none left, more right.</summary>
    public float Side { get; private set; }

    /// <param name="angle">Degrees to the goal, right is positive.</param>
    /// <param name="isTight">There is hardly room on either side.</param>
    public float Steer(float angle, out bool isTight)
    {
        isTight = false;
        if (!IsFar(rays.FrontMiddle, NearAhead))
            return Side = PassObstacle(angle, out isTight);
        var (left, right) = (IsLeftHit, IsRightHit);
        if (left && !AreBothRightHit)
            return Swerve(1, rays.FrontLeft1);
        if (!right && !rays.FrontMiddle.Hit() || AreBothLeftHit)
        {
            Side = 0;
            return Math.Clamp(angle / SharpAngle, -1, 1);
        }
        return Swerve(-1, rays.FrontRight1);
    }

    /// <summary>Metres a second with which one can still stop before what is ahead, or fall in behind whoever drives there.</summary>
    /// <param name="braking">Metres a second squared.</param>
    public float GetSafeSpeed(Vector3 course, float braking)
    {
        var (left, right) = (Behind(rays.FrontLeft0), Behind(rays.FrontRight0));
        var onItsSide = Side < 0 ? left : Side > 0 ? right : 0;
        return MathF.Max(MathF.Min(onItsSide, PassingSpeed), MathF.Min(Behind(rays.FrontMiddle), MathF.Min(left, right)));

        float Behind(ClimbRaycast ray)
        {
            if (!ray.Hit())
                return float.MaxValue;
            var hit = ray.GetRaycastHit();
            var others = hit.Body.Exists() ? MathF.Max(0, Vector3.Dot(hit.Body.Velocity, course)) : 0;
            return MathF.Sqrt(MathF.Max(0, others * others + 2 * braking * (hit.Distance - Gap - others * GapSeconds)));
        }
    }

    bool IsLeftHit => rays.FrontLeft0.Hit() || rays.FrontLeft1.Hit();
    bool IsRightHit => rays.FrontRight0.Hit() || rays.FrontRight1.Hit();
    bool AreBothLeftHit => rays.FrontLeft0.Hit() && rays.FrontLeft1.Hit();
    bool AreBothRightHit => rays.FrontRight0.Hit() && rays.FrontRight1.Hit();

    float Swerve(float side, ClimbRaycast outside)
    {
        Side = side;
        return outside.Hit() && IsFar(outside, RoomOutside) ? side * Gentle : side;
    }

    float PassObstacle(float angle, out bool isTight)
    {
        isTight = false;
        var leftFar = IsFar(rays.FrontLeft0, FarInside) && IsFar(rays.FrontLeft1, FarOutside);
        var rightFar = IsFar(rays.FrontRight0, FarInside) && IsFar(rays.FrontRight1, FarOutside);
        if (Side > 0 && rightFar)
            return 1;
        if (Side < 0 && leftFar)
            return -1;
        if (Choose(angle, !IsLeftHit, !IsRightHit) is var open and not 0)
            return open;
        if (Choose(angle, leftFar, rightFar) is var far and not 0)
            return far;
        if (leftFar || rightFar)
            return leftFar ? -1 : 1;
        isTight = true;
        var left = MathF.Min(rays.FrontLeft0.GetHitDistance(), rays.FrontLeft1.GetHitDistance());
        var right = MathF.Min(rays.FrontRight0.GetHitDistance(), rays.FrontRight1.GetHitDistance());
        if (left < right && right > TightestGap * rays.Reach)
            return 1;
        return left > TightestGap * rays.Reach ? -1 : 0;
    }

    /// <summary>The free side on which the goal lies, or the other one when it is almost ahead; else 0.</summary>
    static float Choose(float angle, bool left, bool right)
    {
        if (angle > 0 && right)
            return 1;
        if (angle < 0 && left)
            return -1;
        if (angle > -AlmostAhead && right)
            return 1;
        return angle < AlmostAhead && left ? -1 : 0;
    }

    bool IsFar(ClimbRaycast ray, float distance) => ray.GetHitDistance() > distance * rays.Reach;
}
