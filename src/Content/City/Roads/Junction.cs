using Content.City.Plan;

namespace Content.City.Roads;

/// <summary>The lanes across one crossing: from every street that arrives to every other one.</summary>
sealed class Junction
{
    const float StraightSpeed = 11, TurnSpeed = 6, TightTurnSpeed = 5;

    /// <summary>
    /// Metres from the stop line that are driven straight on before a turn: to the right, or the rear wheels would cut the corner, and
    /// to the left, or the car would meet those who come out of the crossing on their own side.
    /// </summary>
    const float StraightBeforeRight = 3, StraightBeforeLeft = 4;

    const int TurnSteps = 4;

    readonly List<Turn> turns = [];

    public Junction(Crossing crossing, IReadOnlyList<LaneEnd> arriving, IReadOnlyList<LaneEnd> leaving)
    {
        Object = new($"Crossing {crossing.Column} {crossing.Row}")
        {
            Transform = { LocalPosition = crossing.Position },
            Components = { new Crossroads() },
        };
        foreach (var end in arriving.Concat(leaving))
        {
            end.Connector.Object.Transform.LocalPosition = end.Position - crossing.Position;
            Object.Children.Add(end.Connector.Object);
        }
        foreach (var from in arriving)
            foreach (var to in leaving)
                if (from.Street != to.Street)
                    turns.Add(Join(crossing, from, to));
        foreach (var end in arriving)
            end.Connector.childRoutes = [.. turns.Where(turn => turn.From == end).Select(turn => turn.Route)];
        foreach (var end in leaving)
            end.Connector.childRoutes = [.. turns.Where(turn => turn.To == end).Select(turn => turn.Route)];
        foreach (var turn in turns)
        {
            turn.Route.mustBeEmptyRoutes = [.. turns.Where(turn.Meets).Select(other => other.Route)];
            turn.Route.noWaiterRoutes =
                [.. turns.Where(other => turn.Meets(other) && turn.YieldsTo(other)).Select(other => other.Route)];
        }
    }

    public SceneObject Object { get; }

    Turn Join(Crossing crossing, LaneEnd from, LaneEnd to)
    {
        var isStraight = Vector3.Dot(from.Heading, to.Heading) > 0.9f;
        var isTight = Vector3.Cross(from.Heading, to.Heading).Y > 0.5f;
        var path = isStraight ? [from.Position, to.Position] : Curve(from, to, isTight ? StraightBeforeRight : StraightBeforeLeft);
        var road = RoadBuilder.Build("Turn", path, isStraight ? StraightSpeed : isTight ? TightTurnSpeed : TurnSpeed, 0, 0);
        road.Object.Transform.LocalPosition -= crossing.Position;
        Object.Children.Add(road.Object);
        var route = road.routes[0];
        (route.beginConnector, route.endConnector) = (from.Connector, to.Connector);
        return new(from, to, route);
    }

    /// <summary>Straight on to where a quarter circle fits, around it, and straight on to the end.</summary>
    static Vector3[] Curve(LaneEnd from, LaneEnd to, float straight)
    {
        var before = Vector3.Dot(to.Position - from.Position, from.Heading);
        var after = Vector3.Dot(to.Position - from.Position, to.Heading);
        var radius = MathF.Min(before, after) - straight;
        var begin = from.Position + from.Heading * (before - radius);
        var points = new List<Vector3>();
        if (before > radius + 0.1f)
            points.Add(from.Position);
        for (var step = 0; step <= TurnSteps; step++)
        {
            var (sin, cos) = MathF.SinCos(step * MathF.PI / 2 / TurnSteps);
            points.Add(begin + (from.Heading * sin + to.Heading * (1 - cos)) * radius);
        }
        if (after > radius + 0.1f)
            points.Add(to.Position);
        return [.. points];
    }
}
