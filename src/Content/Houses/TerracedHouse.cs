/*
 * Builds whole houses as single meshes from a width, a number of floors and two colours. HouseMesh
 * sets the body, ledge and roof, then fills a grid of columns and floors with windows and at most
 * one door, each made around its own foot and moved into place. House adds scenery and a collider
 * for the front, whose height of 12 does not depend on the floors.
 */
using static Content.Things.Placing;

namespace Content.Houses;

/// <summary>
/// Simple houses that close a place in. The front stands at z 0 and looks towards -z; the house lies behind it.
/// </summary>
static class TerracedHouse
{
    /// <summary>
    /// A window begins 1.15 above its floor and is 1.5 high, so it ends at 2.65 and fits below the
    /// next floor.
    /// </summary>
    const float FloorHeight = 3.1f;
    /// <summary>
    /// The rows of tiles in Roof are spaced for this depth; with another they would leave the
    /// slope.
    /// </summary>
    const float Depth = 6;

    /// <summary>Only its front is solid.</summary>
    public static SceneObject House(float width, int floors, Color wall, Color shutters, bool door = true) =>
        Scenery("House", HouseMesh(width, floors, wall, shutters, door))
            .With(new BoxCollider { center = new(0, 6, 0.2f), size = new(width, 12, 0.5f) });

    /// <summary>
    /// Gives the mesh alone, without a collider.
    /// </summary>
    public static Mesh HouseMesh(float width, int floors, Color wall, Color shutters, bool door = true)
    {
        // Two floors make 2 * 3.1 + 0.5 = 6.7; the extra half lies above the top floor.
        var height = floors * FloorHeight + 0.5f;
        // Rounded down, so each column is at least 2.6 wide and a window with open shutters, 2.24
        // wide, does not touch the next. A house narrower than 2.6 gets no column, and so no door
        // either, even if one is asked for.
        var columns = (int)(width / 2.6f);
        var parts = new List<Mesh>
        {
            Shapes.Block(width, height, Depth, 0.03f).Standing().Moved(0, 0, Depth / 2)
                .Graded(wall.Darker(0.12f), wall.Lighter(0.06f)),
            Shapes.Block(width + 0.1f, 0.7f, 0.16f, 0.03f).Standing().Moved(0, 0, -0.02f).Tinted(Palette.Stone.Lighter(0.2f)),
            Shapes.Block(width + 0.5f, 0.22f, Depth + 0.9f, 0.05f).Moved(0, height, Depth / 2).Tinted(Palette.Chalk),
            Roof(width + 0.7f).Moved(0, height + 0.1f, Depth / 2),
        };
        for (var floor = 0; floor < floors; floor++)
            for (var column = 0; column < columns; column++)
            {
                // The middle of the column, measured from the middle of the house: with a width of
                // 8 and 3 columns that is -2.67, 0 and 2.67.
                var x = (column + 0.5f) * width / columns - width / 2;
                // The middle column; with an even number, the one after the middle, such as index
                // 2 of 4.
                var isDoor = door && floor == 0 && column == columns / 2;
                // Flowers move one column back with each floor: columns 1 and 4 on the ground, 0
                // and 3 above. A door takes the place of its window, flowers included.
                parts.Add((isDoor ? Door(shutters) : Window(shutters, flowers: (floor + column) % 3 == 1))
                    .Moved(x, isDoor ? 0 : floor * FloorHeight + 1.15f, 0));
            }
        return Shapes.Combine([.. parts]);
    }

    /// <summary>
    /// The slope rises 1.9 over 3.5, and each row of tiles goes up 0.26 over 0.48, which is the
    /// same steepness, so all seven rows lie on it. They are on the front side only.
    /// </summary>
    static Mesh Roof(float width)
    {
        var rows = new List<Mesh>
        {
            Shapes.Extrusion([new(-Depth / 2 - 0.5f, 0), new(0, 1.9f), new(Depth / 2 + 0.5f, 0)], width).Turned(yaw: 90)
                .Tinted(Palette.Terracotta),
        };
        // Rows of tiles, each a little above the one below.
        for (var row = 0; row < 7; row++)
            rows.Add(Shapes.Box(width + 0.06f, 0.09f, 0.12f)
                .Moved(0, 0.07f + row * 0.26f, -Depth / 2 - 0.4f + row * 0.48f).Tinted(Palette.Terracotta.Darker(0.14f)));
        return Shapes.Combine([.. rows]);
    }

    /// <summary>
    /// Glass, bars and sill come forward towards negative z step by step; parts at the same depth
    /// would hide or cut each other.
    /// </summary>
    static Mesh Window(Color shutters, bool flowers)
    {
        var parts = new List<Mesh>
        {
            Shapes.Box(1.15f, 1.5f, 0.14f).Standing().Tinted(Palette.Chalk),
            Shapes.Box(0.9f, 1.25f, 0.02f).Standing().Moved(0, 0.12f, -0.08f).Graded(Palette.Slate, Palette.Haze),
            Shapes.Box(0.06f, 1.25f, 0.05f).Standing().Moved(0, 0.12f, -0.09f).Tinted(Palette.Chalk),
            Shapes.Box(0.9f, 0.05f, 0.05f).Standing().Moved(0, 0.8f, -0.09f).Tinted(Palette.Chalk),
            Shapes.Box(1.35f, 0.1f, 0.3f).Moved(0, 0, -0.08f).Tinted(Palette.Stone.Lighter(0.25f)),
            Shutter(shutters).Moved(-0.86f, 0.02f, -0.05f),
            Shutter(shutters).Moved(0.86f, 0.02f, -0.05f),
        };
        if (flowers)
        {
            // Six flowers from -0.45 to 0.45, in turn higher and lower, coloured rose, leaf, red
            // and again.
            parts.Add(Shapes.Box(1.1f, 0.2f, 0.24f).Standing().Moved(0, 0.04f, -0.18f).Tinted(Palette.Brick));
            for (var flower = 0; flower < 6; flower++)
                parts.Add(Shapes.Sphere(0.12f, 6).Faceted().Moved(flower * 0.18f - 0.45f, 0.3f + flower % 2 * 0.06f, -0.18f)
                    .Tinted(flower % 3 == 1 ? Palette.Leaf : flower % 3 == 0 ? Palette.Rose : Palette.Red));
        }
        return Shapes.Combine([.. parts]);
    }

    static Mesh Shutter(Color color)
    {
        // The board's front is at z -0.03. The heads of the slats lie just before it at -0.032 and
        // their feet at -0.065. Keep the order of the corners, which decides the side a slat is
        // seen from.
        var slats = new MeshBuilder { Color = color.Darker(0.2f) };
        for (var slat = 0; slat < 7; slat++)
        {
            // Each leans outwards at its foot. Nobody sees them from behind.
            var (foot, head) = (0.17f + slat * 0.175f, 0.28f + slat * 0.175f);
            slats.Quad(new(-0.2f, foot, -0.065f), new(-0.2f, head, -0.032f), new(0.2f, head, -0.032f), new(0.2f, foot, -0.065f));
        }
        return Shapes.Combine(Shapes.Box(0.52f, 1.45f, 0.06f).Standing().Tinted(color), slats.Build());
    }

    /// <summary>
    /// Stands on y 0 and comes forward from the wall, with the step reaching out to z -0.9. Frame,
    /// step and canopy are at most 2 wide and so fit a column.
    /// </summary>
    static Mesh Door(Color color) => Shapes.Combine(
        Shapes.Block(1.6f, 2.7f, 0.3f, 0.04f).Standing().Tinted(Palette.Chalk),
        Shapes.Block(1.2f, 2.4f, 0.1f, 0.02f).Standing().Moved(0, 0.02f, -0.13f).Tinted(color.Darker(0.1f)),
        Shapes.Block(0.42f, 0.8f, 0.06f, 0.02f).Standing().Moved(-0.28f, 0.25f, -0.17f).Tinted(color),
        Shapes.Block(0.42f, 0.8f, 0.06f, 0.02f).Standing().Moved(0.28f, 0.25f, -0.17f).Tinted(color),
        Shapes.Box(0.98f, 0.7f, 0.04f).Standing().Moved(0, 1.45f, -0.17f).Graded(Palette.Slate, Palette.Haze),
        Shapes.Sphere(0.06f, 8).Moved(0.48f, 1.2f, -0.21f).Tinted(Palette.Gold),
        Shapes.Block(2, 0.16f, 0.9f, 0.03f).Standing().Moved(0, 0, -0.45f).Tinted(Palette.Stone.Lighter(0.25f)),
        Shapes.Wedge(2, 0.5f, 1.1f).Moved(0, 2.95f, -0.45f).Tinted(Palette.Terracotta));
}
