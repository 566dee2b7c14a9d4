/*
 * Sets bushes, as plain boxes, along the four walls of a footprint, with size, gap and shade drawn
 * from the tower's own random numbers.
 */
using Content.City.Buildings.Masonry;

namespace Content.City.Buildings.Roofs;

static class Planting
{
    /// <summary>Bushes along the edge of a terrace.</summary>
    public static void Around(Construction tower, Footprint walls, float height)
    {
        for (var side = 0; side < 4; side++)
        {
            var wall = walls.Wall(side);
            // Gaps are 4 to 6 metres; a wall of 2.5 metres or less gets none.
            for (var x = 1.5f; x < wall.Length - 1; x += 4 + tower.Random.NextSingle() * 2)
            {
                var size = 1.1f + tower.Random.NextSingle() * 1.4f;
                tower.Shell.Box(wall.At(x, height, -1.4f), new(size, size * 1.1f, size),
                    (tower.Random.Next(3) == 0 ? Palette.Leaf.Lighter(0.15f) : Palette.Leaf.Darker(0.15f)) with { A = Color.Yields });
            }
        }
    }
}
