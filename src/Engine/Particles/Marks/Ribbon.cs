namespace Engine.Particles.Marks;

/// <summary>Draws a band through points without gaps at the bends.</summary>
static class Ribbon
{
    /// <param name="flatOn">The normal of the ground it lies on; zero turns the broad side to the eye.</param>
    public static void Draw(QuadBatch batch, ReadOnlySpan<RibbonPoint> points, Vector3 eye, Vector3 flatOn = default)
    {
        if (points.Length < 2)
            return;
        var side = Side(points, 0, eye, flatOn);
        for (var i = 1; i < points.Length; i++)
        {
            var next = Side(points, i, eye, flatOn);
            // A band that turns over would be drawn crossed.
            if (Vector3.Dot(side, next) < 0 && flatOn == default)
                next = -next;
            var (a, b) = (points[i - 1], points[i]);
            batch.Quad(a.Position - side, a.Position + side, b.Position + next, b.Position - next, a.Color, b.Color,
                new((i - 1f) / (points.Length - 1), 0, (float)i / (points.Length - 1), 1));
            side = next;
        }
    }

    static Vector3 Side(ReadOnlySpan<RibbonPoint> points, int at, Vector3 eye, Vector3 flatOn)
    {
        var point = points[at];
        var along = points[Math.Min(at + 1, points.Length - 1)].Position - points[Math.Max(at - 1, 0)].Position;
        return Maths.SafeNormalize(Vector3.Cross(along, flatOn == default ? eye - point.Position : flatOn)) * (point.Width / 2);
    }
}
