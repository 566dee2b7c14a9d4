/*
 * Covers a hall with a row of equal teeth, each upright and glazed on its left and sloping down to
 * the right. For each tooth, Raise adds the visible faces to the shell of the hall and then a
 * simpler hull to its solids.
 */
using Content.City.Buildings.Masonry;

namespace Content.City.Buildings.Roofs;

/// <summary>Teeth of glass that let daylight into a hall.</summary>
static class SawtoothRoof
{
    const float ToothWidth = 6.5f, Rise = 2.8f;

    public static void Raise(Construction hall, Footprint walls, float bottom, Color cover, Color gable)
    {
        // A width of 15 metres gives two teeth of 7.5; one of 3.25 or less gives none.
        var teeth = (int)MathF.Round(walls.Width / ToothWidth);
        var width = walls.Width / teeth;
        for (var tooth = 0; tooth < teeth; tooth++)
        {
            var part = walls.Shrunk(tooth * width, (teeth - 1 - tooth) * width, 0, 0);
            // Walls run on from one another around the part, so left.At(left.Length) and
            // front.At(0) are the same corner.
            var (front, right, back, left) = (part.Wall(0), part.Wall(1), part.Wall(2), part.Wall(3));
            var top = bottom + Rise;
            var into = hall.Shell;
            into.Panel(left, 0, left.Length, bottom, top, Palette.Chalk);
            for (var pane = 0; pane < 4; pane++)
                into.Panel(left, (pane + 0.08f) * left.Length / 4, (pane + 0.92f) * left.Length / 4, bottom + 0.5f, top - 0.3f,
                    Palette.Haze.Darker(0.1f), 0.04f);
            into.Color = cover;
            into.Quad(left.At(left.Length, top), left.At(0, top), right.At(right.Length, bottom), right.At(0, bottom));
            into.Color = gable;
            into.Triangle(front.At(0, bottom), front.At(0, top), front.At(width, bottom))
                .Triangle(back.At(0, bottom), back.At(width, top), back.At(width, bottom));
            // The shell keeps its colour for whatever is added next.
            into.Color = Color.White;
            var hull = new MeshBuilder();
            hull.Quad(left.At(left.Length, top), left.At(0, top), right.At(right.Length, bottom), right.At(0, bottom));
            hull.Floor(part, bottom, Color.White);
            hall.Solid(hull.Build("Tooth"));
        }
    }
}
