namespace Platform.Drawing;

/// <summary>
/// A house through which a driver sees his vehicle is cut through level, as in an architect's plan: nobody takes what is left of it for
/// open ground.
/// </summary>
internal sealed class HouseSection(QuadPainter quads)
{
    /// <summary>Metres from the edge of the wall down to what is cut, and from there down to what the wall leaves free.</summary>
    const float Sunk = 0.02f, Deeper = 0.02f;

    /// <summary>Metres that the wall is thick.</summary>
    const float Thickness = 0.4f;

    static readonly Color wall = Palette.Plaster, inside = Color.Lerp(Palette.Brick, Palette.Concrete, 0.35f).Darker(0.3f);

    readonly QuadBatch cover = new(new Material { Name = "Cut through a house", glow = 1, haze = false });
    readonly List<Vector3> outline = new(5);

    /// <param name="top">Its height.</param>
    public void Draw(in HouseFoot foot, float top, CameraView view)
    {
        cover.Begin(view.Camera);
        Cover(foot.House, foot.Wall, top - Sunk - Deeper, wall);
        Cover(foot.House, new(foot.Wall.Normal, foot.Wall.D + Thickness), top - Sunk, inside);
        quads.Draw(cover);
    }

    /// <summary>What of a house is behind a wall.</summary>
    void Cover(in Bounds house, Plane front, float height, Color color)
    {
        var (min, max) = (house.Min, house.Max);
        ReadOnlySpan<Vector3> corners =
            [new(min.X, height, min.Z), new(max.X, height, min.Z), new(max.X, height, max.Z), new(min.X, height, max.Z)];
        outline.Clear();
        for (var i = 0; i < corners.Length; i++)
        {
            var (from, to) = (corners[i], corners[(i + 1) % corners.Length]);
            var (before, after) = (Plane.DotCoordinate(front, from), Plane.DotCoordinate(front, to));
            // Its own front lies in the wall.
            if (before <= 0)
                outline.Add(from);
            if (before * after < 0)
                outline.Add(Vector3.Lerp(from, to, before / (before - after)));
        }
        for (var i = 2; i < outline.Count; i++)
            cover.Quad(outline[0], outline[i - 1], outline[i], outline[i], color);
    }
}
