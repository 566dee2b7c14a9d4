namespace App.Traffic;

/// <summary>Turns a car to a goal behind it: round on the handbrake while it is fast, and to and fro where the street is narrow.</summary>
sealed class TurnAround(VehicleComponents car)
{
    /// <summary>Degrees to the goal from which on one turns, and at which one has turned.</summary>
    const float Behind = 100, Ahead = 50;

    /// <summary>Metres a second on the way round, and from which on the handbrake helps.</summary>
    const float Pace = 5.2f, Sliding = 7;

    /// <summary>Metres that a turn takes, and that are looked to the sides.</summary>
    const float Diameter = 10, Room = 16;

    static readonly Vector3 middle = new(0, 0.9f, 0);
    static readonly int walls = Layers.Mask(Layers.Default, Layers.Climbable);

    readonly Transform place = car.Transform;
    bool isOn;

    /// <summary>-1 left, 1 right.</summary>
    public float Side { get; private set; }

    public void Clear() => isOn = false;

    /// <param name="angle">Degrees to the goal, right is positive.</param>
    public bool IsNeeded(float angle)
    {
        var isNeeded = MathF.Abs(angle) > (isOn ? Ahead : Behind);
        // The street lies to the left, unless one drives on its other side.
        if (isNeeded && !isOn)
            Side = RoomAt(-place.Right) < Diameter && RoomAt(place.Right) > Diameter ? 1 : -1;
        return isOn = isNeeded;
    }

    public Pedals Turn(float speed, bool isBlocked) =>
        isBlocked ? new(Side, 0, 1) : new(Side, Math.Clamp(Pace - speed, 0, 1), 0, speed > Sliding ? 1 : 0);

    /// <summary>Up to the next wall; others drive on.</summary>
    float RoomAt(Vector3 direction) =>
        PhysicsQuery.Ray(place.Position + middle + direction, direction, out var hit, Room, walls, Triggers.Ignore) ? hit.Distance : Room;
}
