namespace App.Traffic;

/// <summary>How a car off the lanes gets past things on its way to a goal: it keeps to the side it has chosen.</summary>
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

    /// <summary>-1 left, 1 right, 0 for none.</summary>
    float escapeDirection;

    /// <param name="angle">Degrees to the goal, right is positive.</param>
    /// <param name="isTight">There is hardly room on either side.</param>
    public float Steer(float angle, out bool isTight)
    {
        isTight = false;
        if (rays.FrontMiddle.Hit() && rays.FrontMiddle.GetHitDistance() <= NearAhead)
            return escapeDirection = PassObstacle(angle, out isTight);
        var (left, right) = (IsLeftHit, IsRightHit);
        if (left && !AreBothRightHit)
            return Swerve(1, rays.FrontLeft1);
        if (!right && !rays.FrontMiddle.Hit() || AreBothLeftHit)
        {
            escapeDirection = 0;
            return Math.Clamp(angle / SharpAngle, -1, 1);
        }
        return Swerve(-1, rays.FrontRight1);
    }

    bool IsLeftHit => rays.FrontLeft0.Hit() || rays.FrontLeft1.Hit();
    bool IsRightHit => rays.FrontRight0.Hit() || rays.FrontRight1.Hit();
    bool AreBothLeftHit => rays.FrontLeft0.Hit() && rays.FrontLeft1.Hit();
    bool AreBothRightHit => rays.FrontRight0.Hit() && rays.FrontRight1.Hit();

    float Swerve(float side, ClimbRaycast outside)
    {
        escapeDirection = side;
        return outside.Hit() && outside.GetHitDistance() > RoomOutside ? side * Gentle : side;
    }

    float PassObstacle(float angle, out bool isTight)
    {
        isTight = false;
        var (leftOpen, rightOpen) = (!IsLeftHit, !IsRightHit);
        var leftFar = leftOpen || IsFar(rays.FrontLeft0, FarInside) && IsFar(rays.FrontLeft1, FarOutside);
        var rightFar = rightOpen || IsFar(rays.FrontRight0, FarInside) && IsFar(rays.FrontRight1, FarOutside);
        if (escapeDirection > 0 && rightFar)
            return 1;
        if (escapeDirection < 0 && leftFar)
            return -1;
        if (Choose(angle, leftOpen, rightOpen) is var open and not 0)
            return open;
        if (Choose(angle, leftFar, rightFar) is var far and not 0)
            return far;
        if (leftFar || rightFar)
            return leftFar ? -1 : 1;
        isTight = true;
        var left = MathF.Min(rays.FrontLeft0.GetHitDistance(), rays.FrontLeft1.GetHitDistance());
        var right = MathF.Min(rays.FrontRight0.GetHitDistance(), rays.FrontRight1.GetHitDistance());
        if (left < right && right > TightestGap)
            return 1;
        return left > TightestGap ? -1 : 0;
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

    static bool IsFar(ClimbRaycast ray, float distance) => !ray.Hit() || ray.GetHitDistance() > distance;
}
