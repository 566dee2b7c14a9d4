using Content.City.Ground;
using Content.City.Railway;
using static Content.Things.Placing;

namespace Content.ProvingGround.Roads;

/// <summary>The asphalt of the roads, and what is painted on it.</summary>
static class RoadSurface
{
    /// <summary>Metres from one cut across a road to the next, and of a dash in its middle and the gap behind it.</summary>
    const float Step = 1.5f, Dash = 3;

    /// <summary>Metres; the last one from the edge of the asphalt to the line that marks it.</summary>
    const float LineWidth = 0.15f, StopWidth = 0.4f, Margin = 0.3f;

    static readonly Material asphalt = new() { Name = "Roads", decal = true },
        paint = new() { Name = "Road paint", decal = true, queue = 1 };

    public static SceneObject Build()
    {
        var (roads, lines) = (new MeshBuilder { Color = GroundColors.Road }, new MeshBuilder { Color = GroundColors.Paint });
        foreach (var road in RoadPlan.Draw().FindAllBelow<SplineRoad>())
        {
            var edge = road.IsOneLineRoad ? RoadPlan.Lane : RoadPlan.Edge;
            Follow(road.AssignedSpline!, 0, road.AssignedSpline!.Length, (from, to, _) => roads.Strip(from, to, -edge, edge, 0));
            foreach (var (begin, end) in Open(road.AssignedSpline!))
                Paint(lines, road, begin, end, edge - Margin);
        }
        foreach (var (middle, stops, corners) in RoadPlan.Paint)
        {
            foreach (var heading in stops)
                AddStop(lines, new(middle, Heading(heading)), hasEdge: !corners.Contains(heading));
            foreach (var heading in corners)
                AddCorner(roads, lines, middle, heading);
        }
        // Where the loop begins and ends, and from where the hero stands.
        roads.Strip(new(new(15, 0, 50), -Vector3.UnitX), new(new(-15, 0, 50), -Vector3.UnitX), -RoadPlan.Lane, RoadPlan.Lane, 0);
        roads.Strip(new(new(0, 0, -14), Vector3.UnitZ), new(new(0, 0, 22), Vector3.UnitZ), -8, 8, 0);
        return new("Surface")
        {
            Children = { Flat("Roads", roads.Build("Roads")).Coated(asphalt), Flat("Paint", lines.Build("Paint")).Coated(paint) },
        };
    }

    static void Paint(MeshBuilder lines, SplineRoad road, float begin, float end, float edge) =>
        Follow(road.AssignedSpline!, begin, end, (from, to, at) =>
        {
            lines.Strip(from, to, -edge, LineWidth - edge, 0).Strip(from, to, edge - LineWidth, edge, 0);
            if (!road.IsOneLineRoad && at % (Dash * 2) < Dash)
                lines.Strip(from, to, -LineWidth / 2, LineWidth / 2, 0);
        });

    /// <summary>From each place where others join the road to the next, but not across a crossing. Metres along it.</summary>
    static IEnumerable<(float Begin, float End)> Open(Spline spline)
    {
        var begin = 0f;
        for (var i = 1; i < spline.points.Count; i++)
        {
            var (last, point) = (spline.points[i - 1], spline.points[i]);
            if (point.Junction is null && i < spline.points.Count - 1)
                continue;
            if (point.Junction is null || point.Junction != last.Junction)
                yield return (begin, point.Distance);
            begin = point.Distance;
        }
    }

    static void Follow(Spline spline, float begin, float end, Action<Ring, Ring, float> draw)
    {
        var steps = MathF.Ceiling((end - begin) / Step);
        var last = Cut(begin);
        for (var i = 1; i <= steps; i++)
        {
            var at = begin + (end - begin) * i / steps;
            var next = Cut(at);
            draw(last, next, at - begin);
            last = next;
        }

        Ring Cut(float at) => new(spline.PositionAt(at), spline.DirectionAt(at));
    }

    /// <summary>The line before which one stops on the right, and the road's edge if it goes on there.</summary>
    static void AddStop(MeshBuilder lines, Ring crossing, bool hasEdge)
    {
        const float edge = RoadPlan.Edge - Margin;
        lines.Strip(At(-RoadPlan.Reach - StopWidth), At(-RoadPlan.Reach), 0, edge, 0);
        if (hasEdge)
            lines.Strip(At(-RoadPlan.Reach), At(RoadPlan.Reach), edge - LineWidth, edge, 0);

        Ring At(float ahead) => crossing with { Middle = crossing.Middle + crossing.Heading * ahead };
    }

    /// <summary>The quarter of a crossing between the middle of one road and that of the next, with an arc from edge to edge.</summary>
    static void AddCorner(MeshBuilder roads, MeshBuilder lines, Vector3 middle, float heading)
    {
        const int steps = 10;
        const float radius = RoadPlan.Reach - RoadPlan.Edge;
        var (ahead, right) = (Heading(heading), Heading(heading + 90));
        roads.Triangle(middle, Cut(0).Middle, middle - ahead * RoadPlan.Reach)
            .Triangle(middle, middle + right * RoadPlan.Reach, Cut(steps).Middle);
        for (var i = 0; i < steps; i++)
        {
            var (from, to) = (Cut(i), Cut(i + 1));
            roads.Triangle(middle, to.Middle, from.Middle);
            lines.Strip(from, to, -Margin - LineWidth, -Margin, 0);
        }

        Ring Cut(int step)
        {
            var (sin, cos) = MathF.SinCos(step * MathF.PI / 2 / steps);
            return new(middle + (right - ahead) * RoadPlan.Reach + (ahead * sin - right * cos) * radius, ahead * cos + right * sin);
        }
    }

    static Vector3 Heading(float degrees) => Vector3.Transform(Vector3.UnitZ, Maths.Euler(0, degrees));
}
