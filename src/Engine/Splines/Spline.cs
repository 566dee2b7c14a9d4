namespace Engine.Splines;

/// <summary>
/// A smooth line through control points. Places on it are told in metres from its start, so that even steps are even everywhere.
/// Everything but the control points is in world space.
/// </summary>
[Scenery]
public sealed class Spline : Component
{
    public List<SplinePoint> points = [];

    /// <summary>The last point leads back to the first.</summary>
    public bool closed;

    readonly SplineTable table = new();
    int knownVersion = -1;

    public float Length
    {
        get
        {
            Update();
            return table.Length;
        }
    }

    /// <summary>Takes over what was changed on the points.</summary>
    public void Refresh() => knownVersion = -1;

    public Vector3 PositionAt(float distance)
    {
        Update();
        return table.At(Fold(distance)).Position;
    }

    public Vector3 DirectionAt(float distance)
    {
        Update();
        return table.At(Fold(distance)).Direction;
    }

    /// <summary>Forward along the spline, upright except for the points' roll.</summary>
    public Quaternion RotationAt(float distance)
    {
        Update();
        var place = table.At(Fold(distance));
        var roll = Maths.LerpAngle(points[place.Point].roll, points[Next(place.Point)].roll, place.Share);
        return Maths.LookRotation(place.Direction) * Maths.Euler(0, 0, roll);
    }

    /// <summary>
    /// One of the points' own vectors, blended between the two points around a place; zero where there is none.
    /// </summary>
    public Vector3 VectorAt(float distance, int index)
    {
        Update();
        var place = table.At(Fold(distance));
        return Vector3.Lerp(Vector(points[place.Point], index), Vector(points[Next(place.Point)], index), place.Share);
    }

    /// <summary>The place on the spline nearest to a point, in metres from the start.</summary>
    public float NearestDistance(Vector3 to)
    {
        Update();
        return table.Nearest(to);
    }

    /// <summary>Runs the other way from now on, the points' handles included.</summary>
    public void Reverse()
    {
        points.Reverse();
        foreach (var point in points)
            (point.handleIn, point.handleOut, point.roll) = (point.handleOut, point.handleIn, -point.roll);
        Refresh();
    }

    protected override void OnCreated() => Update();

    static Vector3 Vector(SplinePoint point, int index) => index < point.vectors.Length ? point.vectors[index] : Vector3.Zero;

    int Next(int point) => closed ? (point + 1) % points.Count : Math.Min(point + 1, points.Count - 1);

    /// <summary>A closed spline goes on and on; an open one stays at its ends.</summary>
    float Fold(float distance) =>
        closed && (distance < 0 || distance > table.Length)
            ? Maths.Repeat(distance, table.Length)
            : Math.Clamp(distance, 0, table.Length);

    void Update()
    {
        if (knownVersion == Transform.Version)
            return;
        if (points.Count == 0)
            throw new InvalidOperationException($"The spline '{Object.Name}' has no control points.");
        var toWorld = Transform.LocalToWorld;
        knownVersion = Transform.Version;
        foreach (var point in points)
            point.Spline = this;
        SplineHandles.Lay(points, closed);
        table.Measure(points, closed, toWorld);
    }
}
