/*
 * Puts a random advertisement on a roof or on a bare wall. The choice draws from the house's own
 * Random, so an additional draw before it can change the picture. Only the board on the roof has a
 * body and is solid; the other is a flat panel.
 */
using Content.City.Buildings.Fronts;
using Content.City.Buildings.Masonry;

namespace Content.City.Buildings.Roofs;

/// <summary>Advertisements that people see from the next street.</summary>
static class Billboard
{
    const float Width = 9, Height = 4.5f, Foot = 1.4f;

    /// <summary>On posts at the edge of a roof, lit from below.</summary>
    public static void OnRoof(Construction house, in Wall wall, float middle, float roof)
    {
        var (left, right, bottom) = (middle - Width / 2, middle + Width / 2, roof + Foot);
        // The posts stand behind the slab, whose back is at -1.2, and reach a metre above the
        // picture's lower edge to hold it.
        for (var post = 0; post < 4; post++)
            house.Detail.Box(wall.At(left + 1 + post * (Width - 2) / 3, roof, -1.3f), new(0.18f, Foot + 1, 0.18f), Palette.Iron);
        var board = new Footprint([wall.At(left - 0.15f, 0, -0.9f), wall.At(right + 0.15f, 0, -0.9f), wall.At(right + 0.15f, 0, -1.2f),
            wall.At(left - 0.15f, 0, -1.2f)]);
        house.Shell.Box(board, bottom - 0.15f, bottom + Height + 0.15f, Palette.Slate);
        // Closes the slab from below, where people in the street look at it.
        house.Shell.Ceiling(board, bottom - 0.15f, Palette.Slate.Darker(0.3f));
        house.Solid(board, bottom - 0.15f, bottom + Height + 0.15f);
        house.Fronts.Panel(wall, left, right, bottom, bottom + Height,
            Signs.Advertisement(house.Random.Next(Advertisements.All.Length)), -0.86f);
    }

    /// <summary>Painted on a fire wall above the neighbour's roof.</summary>
    public static void OnFireWall(Construction house, in Wall wall, float top) =>
        house.Fronts.Panel(wall, wall.Length / 2 - 4, wall.Length / 2 + 4, top - 4.3f, top - 0.3f,
            Signs.Advertisement(house.Random.Next(Advertisements.All.Length)), 0.04f);
}
