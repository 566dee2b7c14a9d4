namespace App.Traffic;

/// <summary>Drives a car from one point to the next, ahead and back, at a walking pace.</summary>
sealed class WaypointDriver(Chassis chassis)
{
    /// <summary>Metres to the point that leads the car.</summary>
    const float Lookahead = 1.4f;

    /// <summary>Metres a second, at which one changes from one direction to the other, and with how many squared one slows down.</summary>
    const float Fastest = 2.2f, Slow = 0.7f, Standing = 0.25f, Braking = 1.2f;

    int next;

    public List<Waypoint> Way { get; } = new(128);

    public bool IsDriving => next < Way.Count;

    public Waypoint Next => Way[next];

    public void Begin() => next = 0;

    public void Stop()
    {
        Way.Clear();
        next = 0;
    }

    /// <summary>True when it has reached another point.</summary>
    /// <param name="rear">The car's rear axle.</param>
    /// <param name="speed">Metres a second, less than none backwards.</param>
    public bool TryAdvance(Vector3 rear, float speed)
    {
        var before = next;
        while (IsDriving && Next.IsPassedBy(rear) && (!IsTurningPoint || MathF.Abs(speed) < Standing))
            next++;
        return next > before;
    }

    public Pedals Drive(Vector3 rear, Vector3 heading, float speed)
    {
        var (steering, left) = Aim(rear, heading);
        return Pedals.For(steering, speed, MathF.Min(Fastest, Slow + MathF.Sqrt(2 * Braking * left)) * Next.Gear);
    }

    bool IsTurningPoint => next + 1 < Way.Count && Way[next + 1].Gear != Next.Gear;

    /// <summary>Steers to a point further on, as long as the car goes there in the same direction,
    /// and tells how many metres that will be.</summary>
    (float Steering, float Left) Aim(Vector3 rear, Vector3 heading)
    {
        var (goal, left) = (Next, Vector3.Distance(rear, Next.Rear));
        var isAimed = left > Lookahead;
        for (var index = next + 1; index < Way.Count && Way[index].Gear == goal.Gear; index++)
        {
            left += Vector3.Distance(Way[index - 1].Rear, Way[index].Rear);
            if (!isAimed)
                goal = Way[index];
            isAimed |= left > Lookahead;
        }
        var beyond = isAimed ? 0 : Lookahead - left;
        return (chassis.SteerTo(goal.Rear + goal.Heading * (goal.Gear * beyond), rear, heading) / Chassis.FullLock, left);
    }
}
