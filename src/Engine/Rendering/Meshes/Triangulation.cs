namespace Engine.Rendering;

/// <summary>Cuts a flat outline into triangles, ear by ear.</summary>
internal static class Triangulation
{
    /// <summary>The outline runs clockwise and does not cross itself.</summary>
    public static List<(int A, int B, int C)> Of(ReadOnlySpan<Vector2> outline)
    {
        var triangles = new List<(int, int, int)>();
        var left = Enumerable.Range(0, outline.Length).ToList();
        while (left.Count > 3)
        {
            var ear = FindEar(outline, left);
            triangles.Add((left[(ear + left.Count - 1) % left.Count], left[ear], left[(ear + 1) % left.Count]));
            left.RemoveAt(ear);
        }
        if (left.Count == 3)
            triangles.Add((left[0], left[1], left[2]));
        return triangles;
    }

    static int FindEar(ReadOnlySpan<Vector2> outline, List<int> left)
    {
        for (var i = 0; i < left.Count; i++)
        {
            var a = outline[left[(i + left.Count - 1) % left.Count]];
            var b = outline[left[i]];
            var c = outline[left[(i + 1) % left.Count]];
            if (Turn(a, b, c) >= 0)
                continue;
            var free = true;
            foreach (var other in left)
            {
                var p = outline[other];
                if (p != a && p != b && p != c && Turn(a, b, p) <= 0 && Turn(b, c, p) <= 0 && Turn(c, a, p) <= 0)
                    free = false;
            }
            if (free)
                return i;
        }
        // Corners in one line: any of them can go.
        return 0;
    }

    /// <summary>Below zero for a turn to the right.</summary>
    static float Turn(Vector2 a, Vector2 b, Vector2 c) => (b.X - a.X) * (c.Y - a.Y) - (b.Y - a.Y) * (c.X - a.X);
}
