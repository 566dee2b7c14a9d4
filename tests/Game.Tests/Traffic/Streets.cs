/*
 * Builds a finished road straight from points, without splines, and links lanes to one another for
 * tests. Build makes one segment between each two neighbouring points, chains them, adds a lane on
 * either side and places it all in the world. It needs at least two points, and neighbours must
 * differ, as a segment takes its heading from the difference.
 */
using App.Traffic;

namespace Game.Tests.Traffic;

/// <summary>Roads with one lane each way, made for a test.</summary>
static class Streets
{
    /// <summary>Metres from the centre line.</summary>
    public const float Lane = 3;

    public static Road Build(Vector3[] points, Component? container = null)
    {
        var road = new Road();
        var segments = points[..^1].Select(point => new RoadSegment { road = road }).ToArray();
        // Links neighbours both ways; with two points there is one segment, which is both first
        // and last.
        for (var i = 1; i < segments.Length; i++)
            (segments[i].previousSegment, segments[i - 1].nextSegment) = (segments[i - 1], segments[i]);
        // The last segment has no next one to mark its end, so it gets its own length as a local
        // end point.
        segments[^1].endPoint = new(0, 0, Vector3.Distance(points[^1], points[^2]));
        (road.firstRoadSegment, road.lastRoadSegment) = (segments[0], segments[^1]);
        road.routes =
        [
            new() { road = road, offset = Lane, polarity = TrafficRoutePolarity.Positive },
            new() { road = road, offset = -Lane, polarity = TrafficRoutePolarity.Opposite },
        ];
        var holder = new SceneObject("Road")
        {
            Components = { road },
            Children =
            {
                segments.Select((segment, i) => new SceneObject("Segment")
                {
                    Transform = { LocalPosition = points[i], LocalRotation = Maths.LookRotation(points[i + 1] - points[i]) },
                    Components = { segment },
                }),
                road.routes.Select(route => new SceneObject("Lane") { Components = { route } }),
            },
        };
        // Placed last, when segments and lanes already know their road and each other.
        World.Place(container.Exists() ? new SceneObject("Roads") { Components = { container }, Children = { holder } } : holder);
        return road;
    }

    /// <summary>The lane goes on in another one.</summary>
    public static void LeadsTo(this TrafficRoute lane, params TrafficRoute[] next) =>
        lane.endConnector = new() { motherRoute = lane, childRoutes = next };
}
