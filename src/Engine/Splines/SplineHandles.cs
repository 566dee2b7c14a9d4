/*
 * Overwrites the handles of points with autoHandles, reading only positions, so the order of
 * points does not matter.
 */
namespace Engine.Splines;

/// <summary>Lays automatic handles so that the curve passes each point without a kink.</summary>
internal static class SplineHandles
{
    public static void Lay(List<SplinePoint> points, bool closed)
    {
        for (var i = 0; i < points.Count; i++)
        {
            var point = points[i];
            if (!point.autoHandles)
                continue;
            var back = Neighbour(points, closed, i, -1) - point.position;
            var ahead = Neighbour(points, closed, i, 1) - point.position;
            // Both sides are normalized first, so a nearer neighbour weighs as much as a farther
            // one in the direction.
            var along = Maths.SafeNormalize(Maths.SafeNormalize(ahead) - Maths.SafeNormalize(back));
            point.handleIn = -along * back.Length() * point.handleLength;
            point.handleOut = along * ahead.Length() * point.handleLength;
        }
    }

    /// <summary>
    /// Adding Count keeps the remainder from going negative; an open end is its own neighbour,
    /// giving a zero handle there.
    /// </summary>
    static Vector3 Neighbour(List<SplinePoint> points, bool closed, int index, int step) =>
        points[closed ? (index + step + points.Count) % points.Count : Math.Clamp(index + step, 0, points.Count - 1)].position;
}
