namespace App.Traffic;

/// <summary>
/// Turns a car to a goal behind it: round on the handbrake while it is fast, and to and fro where the street is too narrow.
/// </summary>
sealed class TurnAround(VehicleComponents car)
{
    /// <summary>Degrees to the goal from which on one turns, and at which one has turned.</summary>
    const float Behind = 100, Ahead = 50;

    /// <summary>Metres a second on the way round, from which on the handbrake helps, and backwards.</summary>
    const float Pace = 5.2f, Sliding = 7, Backwards = 4, Standing = 0.5f;

    /// <summary>Metres that a turn takes, that are looked to the sides, and to a wall before which
    /// one stops, more for every metre a second.</summary>
    const float Diameter = 10, Room = 16, Bumper = 0.7f, BumperSeconds = 0.35f;

    /// <summary>Seconds of backing at most, and of not getting on before it.</summary>
    const float BackDuration = 1.4f, HaltDuration = 0.4f;

    /// <summary>To and fro; then it is no use.</summary>
    const int MostTries = 5;

    static readonly Vector3 middle = new(0, 0.9f, 0);
    const float HalfLength = 2.2f, HalfWidth = 0.7f;

    static readonly int walls = Layers.Mask(Layers.Default, Layers.Climbable);
    static readonly int obstacles = Layers.Mask(Layers.Default, Layers.Climbable, Layers.Impact, Layers.Enemy);

    readonly Transform place = car.Transform;
    readonly DurationTimer backTimer = new(useFixedTime: true), haltTimer = new(useFixedTime: true);

    /// <summary>-1 left, 1 right.</summary>
    float side;
    int tries;

    public bool IsOn { get; private set; }

    public bool IsInVain => tries > MostTries;

    public void Clear()
    {
        IsOn = false;
        tries = 0;
        backTimer.Stop();
    }

    /// <param name="angle">Degrees to the goal, right is positive.</param>
    public bool IsNeeded(float angle)
    {
        var isNeeded = MathF.Abs(angle) > (IsOn ? Ahead : Behind);
        if (isNeeded && !IsOn)
            Begin();
        return IsOn = isNeeded;
    }

    public Pedals Turn(float speed)
    {
        if (backTimer.InProgress())
        {
            if (IsBlocked(-place.Forward, -speed))
                backTimer.Stop();
            return new(-side, speed > -Backwards ? -1 : 0, 0, 0);
        }
        if (speed > Standing)
            haltTimer.Run(HaltDuration);
        else if (haltTimer.Done())
            BackOut();
        return IsBlocked(place.Forward, speed)
            ? new(side, 0, 1, 0)
            : new(side, Math.Clamp(Pace - speed, 0, 1), 0, speed > Sliding ? 1 : 0);
    }

    /// <summary>The street lies to the left, unless one drives on its other side.</summary>
    void Begin()
    {
        side = RoomAt(-place.Right) < Diameter && RoomAt(place.Right) > Diameter ? 1 : -1;
        tries = 0;
        backTimer.Stop();
        haltTimer.Run(HaltDuration);
    }

    void BackOut()
    {
        tries++;
        backTimer.Run(BackDuration);
        haltTimer.Run(BackDuration + HaltDuration);
    }

    /// <summary>Up to the next wall; others drive on.</summary>
    float RoomAt(Vector3 direction) =>
        PhysicsQuery.Ray(place.Position + middle + direction, direction, out var hit, Room, walls, Triggers.Ignore) ? hit.Distance : Room;

    bool IsBlocked(Vector3 direction, float speed) => PhysicsQuery.SphereCast(place.Position + middle, HalfWidth, direction, out var hit,
        HalfLength + Bumper + MathF.Max(0, speed) * BumperSeconds, obstacles, Triggers.Ignore) && !hit.Collider.Object.IsBelow(car.Object);
}
