/*
 * Adds a dormer to a roof that is already sloping inwards from a wall. Add derives the window's
 * height and the dormer's depth from the slope, then draws the face, two cheeks and a small roof
 * into the house's shell, and makes the body solid.
 */
using Content.City.Buildings.Fronts;
using Content.City.Buildings.Masonry;

namespace Content.City.Buildings.Roofs;

/// <summary>A window in a slope, with a little roof of its own.</summary>
static class Dormer
{
    const float Width = 1.7f, Height = 1.5f, Inwards = 1.1f;

    /// <param name="slope">Metres up for each metre inwards.</param>
    public static void Add(Construction house, in Wall wall, float x, float eaves, float slope, Storey look)
    {
        var (left, right) = (x - Width / 2, x + Width / 2);
        var (bottom, top) = (eaves + Inwards * slope, eaves + Inwards * slope + Height);
        // Where the slope has climbed to the dormer's top. With a slope of 1 the window starts 1.1
        // above the eaves, ends at 2.6, and the back lies 2.6 inwards. The slope must be above
        // zero.
        var back = -Inwards - Height / slope;
        var into = house.Shell;
        into.Panel(wall, left, right, bottom, top, Palette.Chalk, -Inwards);
        into.Panel(wall, left + 0.25f, right - 0.25f, bottom + 0.25f, top - 0.2f, Palette.Slate.Lighter(0.2f), -Inwards + 0.04f);
        into.Color = look.Wall;
        into.Triangle(wall.At(left, bottom, -Inwards), wall.At(left, top, back), wall.At(left, top, -Inwards));
        into.Triangle(wall.At(right, bottom, -Inwards), wall.At(right, top, -Inwards), wall.At(right, top, back));
        into.Color = Palette.Brick;
        into.Quad(wall.At(left - 0.15f, top, -Inwards + 0.25f), wall.At(left - 0.15f, top + 0.1f, back),
            wall.At(right + 0.15f, top + 0.1f, back), wall.At(right + 0.15f, top, -Inwards + 0.25f));
        into.Color = Palette.Brick.Darker(0.25f);
        // The same corners in reverse order, which makes the underside of the little roof visible
        // from the street.
        into.Quad(wall.At(right + 0.15f, top, -Inwards + 0.25f), wall.At(right + 0.15f, top + 0.1f, back),
            wall.At(left - 0.15f, top + 0.1f, back), wall.At(left - 0.15f, top, -Inwards + 0.25f));
        into.Color = Color.White;
        // Up to where it sinks into the slope.
        house.Solid(new([wall.At(left, 0, -Inwards), wall.At(right, 0, -Inwards), wall.At(right, 0, back), wall.At(left, 0, back)]),
            bottom, top);
    }
}
