namespace Content.City.Plan;

/// <param name="Yaw">Direction of the line above it.</param>
/// <param name="Reach">From the middle of the street to each of its two legs; 0 for a single one.</param>
public readonly record struct RailwayPost(Vector3 Position, float Yaw, float Reach)
{
    public Vector3[] Feet
    {
        get
        {
            var side = Vector3.Transform(Vector3.UnitX, Maths.Euler(0, Yaw)) * Reach;
            return Reach == 0 ? [Position] : [Position - side, Position + side];
        }
    }
}
