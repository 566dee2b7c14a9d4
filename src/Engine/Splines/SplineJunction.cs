namespace Engine.Splines;

/// <summary>Joins control points of several splines; they may lie apart, as lanes at a crossing do.</summary>
public sealed class SplineJunction
{
    readonly List<SplinePoint> points = [];

    public SplineJunction(params ReadOnlySpan<SplinePoint> joined)
    {
        foreach (var point in joined)
            Add(point);
    }

    public IReadOnlyList<SplinePoint> Points => points;

    public void Add(SplinePoint point)
    {
        point.Junction?.points.Remove(point);
        point.Junction = this;
        points.Add(point);
    }
}
