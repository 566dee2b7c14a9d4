using Content.Painting;

namespace Content.City.Buildings.Masonry;

/// <summary>The faces that buildings are made of. Walls are darker at the foot, where less of the sky lights them.</summary>
static class Bricklaying
{
    /// <summary>Metres above the ground from which on walls have their full colour, and the share of it that is left at the foot.</summary>
    const float LitFrom = 9, FootLight = 0.8f;

    /// <summary>A piece of a wall with a picture on it.</summary>
    public static void Panel(this MeshBuilder into, in Wall wall, float left, float right, float bottom, float top,
        in Swatch picture, float outwards = 0)
    {
        var (own, normal) = (into.Color, wall.Outwards);
        into.Color = own * Light(bottom);
        var first = into.Vertex(wall.At(left, bottom, outwards), normal, new(picture.Left, picture.Bottom));
        into.Color = own * Light(top);
        into.Vertex(wall.At(left, top, outwards), normal, new(picture.Left, picture.Top));
        into.Vertex(wall.At(right, top, outwards), normal, new(picture.Right, picture.Top));
        into.Color = own * Light(bottom);
        into.Vertex(wall.At(right, bottom, outwards), normal, new(picture.Right, picture.Bottom));
        into.Face(first, first + 1, first + 2).Face(first, first + 2, first + 3);
        into.Color = own;
    }

    public static void Panel(this MeshBuilder into, in Wall wall, float left, float right, float bottom, float top, Color color,
        float outwards = 0)
    {
        into.Color = color;
        into.Panel(wall, left, right, bottom, top, default(Swatch), outwards);
        into.Color = Color.White;
    }

    /// <summary>All walls of one plain colour.</summary>
    public static void Walls(this MeshBuilder into, Footprint footprint, float bottom, float top, Color color)
    {
        for (var side = 0; side < footprint.Corners.Length; side++)
        {
            var wall = footprint.Wall(side);
            into.Panel(wall, 0, wall.Length, bottom, top, color);
        }
    }

    public static void Floor(this MeshBuilder into, Footprint footprint, float height, Color color)
    {
        into.Color = color;
        Span<Vector3> corners = [.. footprint.Corners];
        corners.Reverse();
        foreach (ref var corner in corners)
            corner.Y = height;
        into.Polygon(corners);
        into.Color = Color.White;
    }

    /// <summary>Seen from below.</summary>
    public static void Ceiling(this MeshBuilder into, Footprint footprint, float height, Color color)
    {
        into.Color = color;
        into.Polygon([.. footprint.Corners.Select(corner => corner with { Y = height })]);
        into.Color = Color.White;
    }

    /// <summary>Walls and top; nobody sees it from below.</summary>
    public static void Box(this MeshBuilder into, Footprint footprint, float bottom, float top, Color color)
    {
        into.Walls(footprint, bottom, top, color);
        into.Floor(footprint, top, color.Lighter(0.08f));
    }

    public static void Box(this MeshBuilder into, Vector3 standing, Vector3 size, Color color) => into.Box(
        Footprint.Box(standing.X - size.X / 2, standing.X + size.X / 2, standing.Z - size.Z / 2, standing.Z + size.Z / 2),
        standing.Y, standing.Y + size.Y, color);

    /// <summary>A box on a wall, seen from below as well: a ledge, a canopy, a board.</summary>
    public static void Ledge(this MeshBuilder into, in Wall wall, float left, float right, float bottom, float top,
        float outwards, Color color)
    {
        // Nobody is stopped by it, and neither is the camera.
        color = color with { A = Color.Vanishes };
        into.Panel(wall, left, right, bottom, top, color, outwards);
        into.Color = color.Lighter(0.08f);
        into.Quad(wall.At(left, top, outwards), wall.At(left, top), wall.At(right, top), wall.At(right, top, outwards));
        into.Color = color.Darker(0.25f);
        into.Quad(wall.At(left, bottom), wall.At(left, bottom, outwards), wall.At(right, bottom, outwards),
            wall.At(right, bottom));
        into.Color = color.Darker(0.1f);
        into.Quad(wall.At(left, bottom), wall.At(left, top), wall.At(left, top, outwards), wall.At(left, bottom, outwards));
        into.Quad(wall.At(right, bottom, outwards), wall.At(right, top, outwards), wall.At(right, top), wall.At(right, bottom));
        into.Color = Color.White;
    }

    /// <summary>The raised edge of a flat roof, with the roof inside it.</summary>
    public static void Parapet(this MeshBuilder into, Footprint footprint, float roof, float height, Color edge, Color floor)
    {
        const float Thickness = 0.3f;
        // One walks through it, and so does the camera.
        edge = edge with { A = Color.Vanishes };
        var inside = footprint.Shrunk(Thickness);
        var top = roof + height;
        for (var side = 0; side < footprint.Corners.Length; side++)
        {
            var (outer, inner) = (footprint.Wall(side), inside.Wall(side));
            into.Panel(outer, 0, outer.Length, roof, top, edge);
            into.Color = edge.Lighter(0.15f);
            into.Quad(outer.At(0, top), inner.At(0, top), inner.At(inner.Length, top), outer.At(outer.Length, top));
            into.Color = edge.Darker(0.12f);
            into.Quad(inner.At(inner.Length, roof), inner.At(inner.Length, top), inner.At(0, top), inner.At(0, roof));
        }
        // Below the edge as well, for whoever is close enough to see through that.
        into.Floor(footprint, roof, floor);
    }

    static float Light(float height) => Maths.Lerp(FootLight, 1, Math.Clamp(height / LitFrom, 0, 1));
}
