namespace Content.City.Plan;

/// <summary>
/// The side of a block that something stands on and faces. Its number times 90 is the yaw of <see cref="Frontage"/>.
/// </summary>
public enum Side
{
    South,
    West,
    North,
    East,
}
