/*
 * Raises a barrel roof from a half ellipse of eight straight pieces. The same points serve for the
 * strips of the cover, the hull that makes it solid and both gables.
 */
using Content.City.Buildings.Masonry;

namespace Content.City.Buildings.Roofs;

/// <summary>A barrel over a hall. Its round ends look at the street and at the court.</summary>
static class ArchedRoof
{
    const int Pieces = 8;

    public static void Raise(Construction hall, Footprint walls, float bottom, float rise, Color cover, Color gable)
    {
        var (front, back) = (walls.Wall(0), walls.Wall(2));
        var arc = new Vector2[Pieces + 1];
        for (var i = 0; i <= Pieces; i++)
        {
            var (sin, cos) = MathF.SinCos(MathF.PI * i / Pieces);
            // Runs from one end of the front to the other with the peak at the middle piece. For a
            // length of 20 and a rise of 4, point 2 lies at 2.93 and 2.83 above the bottom.
            arc[i] = new((1 - cos) / 2 * front.Length, bottom + sin * rise);
        }
        var hull = new MeshBuilder();
        for (var i = 0; i < Pieces; i++)
        {
            var (from, to) = (arc[i], arc[i + 1]);
            var (a, b, c, d) = (front.At(from.X, from.Y), front.At(from.X, from.Y, -walls.Depth),
                front.At(to.X, to.Y, -walls.Depth), front.At(to.X, to.Y));
            hall.Shell.Color = i % 2 == 0 ? cover : cover.Lighter(0.06f);
            hall.Shell.Quad(a, b, c, d);
            hull.Quad(a, b, c, d);
        }
        hull.Floor(walls, bottom, Color.White);
        foreach (var end in (ReadOnlySpan<Wall>)[front, back])
        {
            hall.Shell.Color = gable;
            hall.Shell.Polygon([.. arc.Select(point => end.At(point.X, point.Y))]);
        }
        // The colour stays set in the shared builder, so it goes back to white for whatever is
        // added next.
        hall.Shell.Color = Color.White;
        hall.Solid(hull.Build("Roof"));
    }
}
