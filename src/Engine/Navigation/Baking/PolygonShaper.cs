using Engine.Navigation.Ground;

namespace Engine.Navigation.Baking;

/// <summary>Joins runs that lie one ahead of the other into polygons with straight sides.</summary>
internal static class PolygonShaper
{
    /// <summary>How far a straight side may run from the true end of the ground, in cells.</summary>
    const float Tolerance = 0.75f;

    /// <summary>Calls back with each polygon and its first run; the others follow the chain.</summary>
    public static void Shape(ReadOnlySpan<Run> runs, TileFrame frame, Action<WalkPolygon, int> add)
    {
        for (var i = 0; i < runs.Length; i++)
            if (runs[i].Behind < 0)
                ShapeChain(runs, i, frame, add);
    }

    static void ShapeChain(ReadOnlySpan<Run> runs, int first, TileFrame frame, Action<WalkPolygon, int> add)
    {
        var (endLeft, endRight) = (float.MaxValue, float.MaxValue);
        while (first >= 0)
        {
            ref readonly var start = ref runs[first];
            var near = frame.Z(start.Row);
            var left = new SideLine(Continued(endLeft, start.Left, start.LeftIsOpen, frame.Cell), start.LeftIsOpen);
            var right = new SideLine(Continued(endRight, start.Right, start.RightIsOpen, frame.Cell), start.RightIsOpen);
            var (last, next) = (first, first);
            while (next >= 0 && TryExtend(ref left, ref right, runs[next], frame, near))
                (last, next) = (next, runs[next].Next);

            var far = frame.Z(runs[last].Row + 1);
            endLeft = left.End(far - near, runs[last].Left, frame.Cell);
            endRight = MathF.Max(endLeft, right.End(far - near, runs[last].Right, frame.Cell));
            add(new WalkPolygon
            {
                Near = near,
                Far = far,
                NearLeft = left.Start,
                NearRight = MathF.Max(left.Start, right.Start),
                FarLeft = endLeft,
                FarRight = endRight,
                Area = start.Area,
                LeftIsOpen = start.LeftIsOpen,
                RightIsOpen = start.RightIsOpen,
            }, first);
            first = next;
        }
    }

    /// <summary>A wall goes on where its last piece ended, unless it jumps.</summary>
    static float Continued(float end, float start, bool isOpen, float cell) =>
        !isOpen && MathF.Abs(end - start) <= cell ? end : start;

    static bool TryExtend(ref SideLine left, ref SideLine right, in Run run, TileFrame frame, float near)
    {
        var (ahead, tolerance) = (frame.Z(run.Row) + frame.Cell / 2 - near, Tolerance * frame.Cell);
        if (!left.TryExtend(ahead, run.Left, run.LeftIsOpen, tolerance, out var newLeft)
            || !right.TryExtend(ahead, run.Right, run.RightIsOpen, tolerance, out var newRight))
            return false;
        (left, right) = (newLeft, newRight);
        return true;
    }
}
