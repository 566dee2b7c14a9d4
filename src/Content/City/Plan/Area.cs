namespace Content.City.Plan;

/// <summary>An upright rectangle on the ground, in world metres.</summary>
public readonly record struct Area(float West, float South, float East, float North)
{
    public float Width => East - West;

    public float Depth => North - South;

    public Vector3 Center => new((West + East) / 2, 0, (South + North) / 2);

    public Area Shrunk(float west, float south, float east, float north) =>
        new(West + west, South + south, East - east, North - north);

    public static Area Around(Vector3 middle, float halfWidth, float halfDepth) =>
        new(middle.X - halfWidth, middle.Z - halfDepth, middle.X + halfWidth, middle.Z + halfDepth);

    public Area Shrunk(float by) => Shrunk(by, by, by, by);

    public bool Contains(Vector3 point) => point.X >= West && point.X <= East && point.Z >= South && point.Z <= North;

    /// <summary>
    /// The line along one side: x runs along it to the right of someone who looks into the area, z runs inwards.
    /// </summary>
    public Frontage Front(Side side) => side switch
    {
        Side.South => new(new(Center.X, 0, South), 0, Width, Depth),
        Side.West => new(new(West, 0, Center.Z), 90, Depth, Width),
        Side.North => new(new(Center.X, 0, North), 180, Width, Depth),
        _ => new(new(East, 0, Center.Z), 270, Depth, Width),
    };
}
