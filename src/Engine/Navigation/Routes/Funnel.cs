namespace Engine.Navigation.Routes;

/// <summary>Pulls a string tight through a row of gates: the corners of the shortest way.</summary>
internal static class Funnel
{
    /// <summary>Metres beside a gate at which somebody stands in it.</summary>
    const float Threshold = 0.01f;

    /// <summary>Adds the corners after the start, the end included, each with the number of its gate.</summary>
    public static void Pull(Vector2 start, ReadOnlySpan<Gate> gates, Vector2 end, List<(Vector2 Point, int Gate)> corners)
    {
        var apex = start;
        var (left, right) = (start, start);
        var (leftGate, rightGate) = (0, 0);
        var first = 0;
        // Else the way of whoever walks along a gate would lead back to its end.
        while (first < gates.Length && IsIn(gates[first], start))
            first++;
        for (var i = first; i <= gates.Length; i++)
        {
            var gate = i < gates.Length ? gates[i] : new Gate(end, end, 0);
            if (Side(apex, right, gate.Right) >= 0)
            {
                if (apex == right || Side(apex, left, gate.Right) < 0)
                    (right, rightGate) = (gate.Right, i);
                else
                {
                    Turn(left, leftGate);
                    i = leftGate;
                    continue;
                }
            }
            if (Side(apex, left, gate.Left) <= 0)
            {
                if (apex == left || Side(apex, right, gate.Left) > 0)
                    (left, leftGate) = (gate.Left, i);
                else
                {
                    Turn(right, rightGate);
                    i = rightGate;
                }
            }
        }
        Add(end, gates.Length);

        void Turn(Vector2 corner, int gate)
        {
            Add(corner, gate);
            apex = left = right = corner;
            leftGate = rightGate = gate;
        }

        void Add(Vector2 corner, int gate)
        {
            if (corners.Count == 0 || corners[^1].Point != corner)
                corners.Add((corner, gate));
        }
    }

    static bool IsIn(Gate gate, Vector2 point)
    {
        var way = gate.Right - gate.Left;
        var share = Math.Clamp(Vector2.Dot(point - gate.Left, way) / MathF.Max(way.LengthSquared(), float.Epsilon), 0, 1);
        return Vector2.Distance(gate.Left + way * share, point) < Threshold;
    }

    /// <summary>Above zero: the point lies to the left of the line.</summary>
    static float Side(Vector2 from, Vector2 to, Vector2 point) =>
        (to.X - from.X) * (point.Y - from.Y) - (to.Y - from.Y) * (point.X - from.X);
}
