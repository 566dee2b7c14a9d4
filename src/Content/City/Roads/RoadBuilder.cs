namespace Content.City.Roads;

/// <summary>Puts a road together from the points of its centre line.</summary>
static class RoadBuilder
{
    /// <param name="width">Of the colliders by which segments are found; 0 for none.</param>
    /// <param name="offsets">One a lane, metres to the right; on the left the traffic runs the other way.</param>
    public static Road Build(string name, ReadOnlySpan<Vector3> points, float maxSpeed, float width,
        params ReadOnlySpan<float> offsets)
    {
        var road = new Road();
        new SceneObject(name) { Transform = { LocalPosition = points[0] } }.Components.Add(road);
        for (var i = 1; i < points.Length; i++)
            road.Extend("Segment", points[i - 1], points[i], maxSpeed, width);
        for (var i = 0; i < offsets.Length; i++)
            road.AddLane($"Lane {i}", offsets[i]);
        return road;
    }
}
