namespace Engine.Rendering;

/// <summary>
/// The forms that everything is built from, centred on the origin like the colliders of the same name. Sizes are metres. Colour
/// them with <see cref="MeshEdits.Tinted"/>, put them together with <see cref="Combine"/>.
/// </summary>
public static class Shapes
{
    /// <summary>The sides of a box, each with the direction in which a picture on it stands.</summary>
    static readonly (Vector3 Outwards, Vector3 Up)[] faces =
    [
        (Vector3.UnitX, Vector3.UnitY), (-Vector3.UnitX, Vector3.UnitY),
        (Vector3.UnitY, Vector3.UnitZ), (-Vector3.UnitY, Vector3.UnitZ),
        (Vector3.UnitZ, Vector3.UnitY), (-Vector3.UnitZ, Vector3.UnitY),
    ];

    public static Mesh Combine(params ReadOnlySpan<Mesh> parts)
    {
        var builder = new MeshBuilder();
        foreach (var part in parts)
            builder.Add(part);
        return builder.Build(parts.Length > 0 ? parts[0].Name : "");
    }

    public static Mesh Box(float width, float height, float depth) => Block(width, height, depth, 0);

    /// <summary>A box whose edges are cut off, which catch the light. The width of the cut is measured along the faces.</summary>
    public static Mesh Block(float width, float height, float depth, float bevel = 0.05f)
    {
        var half = new Vector3(width, height, depth) / 2;
        bevel = MathF.Min(bevel, MathF.Min(half.X, MathF.Min(half.Y, half.Z)));
        var builder = new MeshBuilder();
        foreach (var (outwards, up) in faces)
        {
            var right = Vector3.Cross(outwards, up) * (half - new Vector3(bevel));
            var (face, top) = (outwards * half, up * (half - new Vector3(bevel)));
            builder.Quad(face - right - top, face - right + top, face + right + top, face + right - top);
        }
        if (bevel > 0)
            BlockEdges(builder, half, bevel);
        return builder.Build("Block");
    }

    /// <summary>Lies flat and looks up. More cells let it bend and take light from lamps.</summary>
    public static Mesh Plane(float width, float depth, int cells = 1)
    {
        var builder = new MeshBuilder();
        for (var z = 0; z <= cells; z++)
            for (var x = 0; x <= cells; x++)
            {
                var at = new Vector2(x, z) / cells;
                builder.Vertex(new((at.X - 0.5f) * width, 0, (at.Y - 0.5f) * depth), Vector3.UnitY, at with { Y = 1 - at.Y });
            }
        for (var z = 0; z < cells; z++)
            for (var x = 0; x < cells; x++)
            {
                var corner = z * (cells + 1) + x;
                builder.Face(corner, corner + cells + 1, corner + cells + 2).Face(corner, corner + cells + 2, corner + 1);
            }
        return builder.Build("Plane");
    }

    public static Mesh Sphere(float radius, int sides = 16)
    {
        var rings = Math.Max(2, sides / 2);
        return Lathe([.. Arc(rings, 0, MathF.PI, radius, 0)], sides, 180);
    }

    /// <summary>Stands upright; the height includes both caps.</summary>
    public static Mesh Capsule(float radius, float height, int sides = 12)
    {
        var straight = MathF.Max(0, height / 2 - radius);
        var rings = Math.Max(1, sides / 4);
        var (top, bottom) = (Arc(rings, 0, MathF.PI / 2, radius, straight),
            Arc(rings, MathF.PI / 2, MathF.PI, radius, -straight));
        return Lathe([.. top, .. bottom], sides, 180);
    }

    public static Mesh Cylinder(float radius, float height, int sides = 16, float? topRadius = null) =>
        Lathe([new(0, height / 2), new(topRadius ?? radius, height / 2), new(radius, -height / 2), new(0, -height / 2)], sides);

    public static Mesh Cone(float radius, float height, int sides = 16) => Cylinder(radius, height, sides, 0);

    /// <summary>A pipe, a ring, a kerb around a tree.</summary>
    public static Mesh Pipe(float radius, float innerRadius, float height, int sides = 16)
    {
        var (top, bottom) = (height / 2, -height / 2);
        var start = new Vector2(innerRadius, bottom);
        return Lathe([start, new(innerRadius, top), new(radius, top), new(radius, bottom), start], sides);
    }

    /// <summary>
    /// Turns a profile about the upright axis. Points are (radius, height), from top to bottom for a shape seen from outside.
    /// Edges that bend by less than the given angle look round, also around the axis.
    /// </summary>
    public static Mesh Lathe(ReadOnlySpan<Vector2> profile, int sides = 16, float sharpest = 50)
    {
        var builder = new MeshBuilder();
        for (var side = 0; side <= sides; side++)
        {
            var (sin, cos) = MathF.SinCos(side % sides * MathF.Tau / sides);
            for (var i = 0; i < profile.Length; i++)
            {
                var place = new Vector3(cos * profile[i].X, profile[i].Y, sin * profile[i].X);
                var at = builder.Vertex(place, default, new((float)side / sides, i / (profile.Length - 1f)));
                if (side == 0 || i == 0)
                    continue;
                // On the axis two corners fall together and one triangle is enough.
                if (profile[i - 1].X > 0)
                    builder.Face(at - profile.Length - 1, at - 1, at);
                if (profile[i].X > 0)
                    builder.Face(at - profile.Length - 1, at, at - profile.Length);
            }
        }
        return builder.Build("Lathe").Smoothed(sharpest);
    }

    /// <summary>
    /// Draws an outline out along the z axis. The outline runs clockwise as seen from the front, looking along z; it may have
    /// inward corners but must not cross itself.
    /// </summary>
    public static Mesh Extrusion(ReadOnlySpan<Vector2> outline, float depth)
    {
        var builder = new MeshBuilder();
        var (front, back) = (-depth / 2, depth / 2);
        for (var i = 0; i < outline.Length; i++)
        {
            var (a, b) = (outline[i], outline[(i + 1) % outline.Length]);
            builder.Quad(new(a, front), new(a, back), new(b, back), new(b, front));
        }
        foreach (var (a, b, c) in Triangulation.Of(outline))
        {
            builder.Triangle(new(outline[a], front), new(outline[b], front), new(outline[c], front));
            builder.Triangle(new(outline[a], back), new(outline[c], back), new(outline[b], back));
        }
        return builder.Build("Extrusion");
    }

    /// <summary>A ramp that rises towards z.</summary>
    public static Mesh Wedge(float width, float height, float depth)
    {
        var (y, z) = (height / 2, depth / 2);
        return Extrusion([new(-z, -y), new(z, y), new(z, -y)], width).Turned(yaw: -90);
    }

    /// <summary>Rises towards z.</summary>
    public static Mesh Stairs(float width, float height, float depth, int steps)
    {
        var outline = new List<Vector2> { new(-depth / 2, -height / 2) };
        for (var step = 0; step < steps; step++)
        {
            var top = (step + 1f) / steps * height - height / 2;
            outline.Add(new((float)step / steps * depth - depth / 2, top));
            outline.Add(new((step + 1f) / steps * depth - depth / 2, top));
        }
        outline.Add(new(depth / 2, -height / 2));
        return Extrusion([.. outline], width).Turned(yaw: -90);
    }

    static IEnumerable<Vector2> Arc(int rings, float from, float to, float radius, float height)
    {
        for (var ring = 0; ring <= rings; ring++)
        {
            var (sin, cos) = MathF.SinCos(from + (to - from) * ring / rings);
            yield return new(MathF.Abs(sin) < 1e-6f ? 0 : sin * radius, cos * radius + height);
        }
    }

    static void BlockEdges(MeshBuilder builder, Vector3 half, float bevel)
    {
        var inner = half - new Vector3(bevel);
        // The point of a corner that lies on the face across this axis.
        Vector3 On(int axis, Vector3 corner)
        {
            var point = inner * corner;
            point[axis] = half[axis] * corner[axis];
            return point;
        }
        void Outwards(Vector3 away, ReadOnlySpan<Vector3> face)
        {
            var turned = Vector3.Dot(Vector3.Cross(face[1] - face[0], face[2] - face[0]), away) < 0;
            Span<Vector3> corners = [.. face];
            if (turned)
                corners.Reverse();
            builder.Polygon(corners);
        }
        for (var bits = 0; bits < 8; bits++)
        {
            // A bit for each axis: on its lower side, -1, or on its upper one, 1.
            var corner = new Vector3((bits & 1) * 2 - 1, (bits & 2) - 1, (bits & 4) / 2 - 1);
            Outwards(corner, [On(0, corner), On(1, corner), On(2, corner)]);
            for (var axis = 0; axis < 3; axis++)
            {
                if (corner[axis] > 0)
                    continue;
                var (far, u, v) = (corner, (axis + 1) % 3, (axis + 2) % 3);
                far[axis] = 1;
                Outwards(corner + far, [On(u, corner), On(v, corner), On(v, far), On(u, far)]);
            }
        }
    }
}
