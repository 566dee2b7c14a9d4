using Content.City.Buildings.Masonry;

namespace Content.City.Buildings.Roofs;

/// <summary>Two slopes with tiles and a gable at either end.</summary>
static class PitchedRoof
{
    const float Eaves = 0.45f;
    const float RowHeight = 0.75f;

    /// <param name="along">The ridge runs along the street; otherwise a gable looks at it.</param>
    public static void Raise(Construction house, Footprint footprint, float bottom, float rise, bool along, Color tiles,
        Color gable)
    {
        // There are eaves at the front and the back, or on the right and on the left.
        var first = along ? 0 : 1;
        var half = (along ? footprint.Depth : footprint.Width) / 2;
        var top = bottom + rise;
        var overWall = bottom + rise * Eaves / (half + Eaves);
        for (var side = first; side < 4; side += 2)
        {
            var (eaves, end) = (footprint.Wall(side), footprint.Wall((side + 1) % 4));
            house.Shell.Ledge(eaves, 0, eaves.Length, bottom - 0.22f, bottom, Eaves, Palette.Chalk with { A = Color.Vanishes });
            house.Shell.Color = side == first ? tiles : tiles.Darker(0.04f);
            house.Shell.Quad(eaves.At(0, overWall), eaves.At(0, top, -half), eaves.At(eaves.Length, top, -half),
                eaves.At(eaves.Length, overWall));
            house.Shell.Panel(eaves, 0, eaves.Length, bottom, overWall, gable);
            // One climbs through the eaves, and so does the camera.
            house.Shell.Color = (side == first ? tiles : tiles.Darker(0.04f)) with { A = Color.Vanishes };
            house.Shell.Quad(eaves.At(0, bottom, Eaves), eaves.At(0, overWall), eaves.At(eaves.Length, overWall),
                eaves.At(eaves.Length, bottom, Eaves));
            house.Shell.Color = gable;
            house.Shell.Polygon([end.At(0, bottom), end.At(0, overWall), end.At(half, top), end.At(end.Length, overWall),
                end.At(end.Length, bottom)]);
            Tiles(house.Detail, eaves, bottom, top, half, tiles);
        }
        house.Shell.Color = house.Detail.Color = Color.White;
        house.Solid(Hull(footprint, first, bottom, overWall, top, half));
    }

    /// <summary>Rows of tiles, each a little above the one below.</summary>
    static void Tiles(MeshBuilder into, in Wall eaves, float bottom, float top, float half, Color tiles)
    {
        var rows = (int)((half + Eaves) / RowHeight);
        var slope = (top - bottom) / (half + Eaves);
        into.Color = tiles.Darker(0.16f);
        for (var row = 0; row < rows; row++)
        {
            var outwards = Eaves - row * RowHeight;
            var y = bottom + row * RowHeight * slope + 0.03f;
            into.Quad(eaves.At(0, y, outwards), eaves.At(0, y + 0.16f * slope + 0.03f, outwards - 0.16f),
                eaves.At(eaves.Length, y + 0.16f * slope + 0.03f, outwards - 0.16f), eaves.At(eaves.Length, y, outwards));
        }
    }

    /// <summary>As high above the walls as the tiles, so that nobody stands or looks around below them.</summary>
    static Mesh Hull(Footprint footprint, int first, float bottom, float overWall, float top, float half)
    {
        var (front, back) = (footprint.Wall(first), footprint.Wall(first + 2));
        var hull = new MeshBuilder();
        foreach (var wall in (ReadOnlySpan<Wall>)[front, back])
            hull.Quad(wall.At(0, overWall), wall.At(0, top, -half), wall.At(wall.Length, top, -half), wall.At(wall.Length, overWall));
        hull.Floor(footprint, bottom, Color.White);
        return hull.Build("Roof");
    }
}
