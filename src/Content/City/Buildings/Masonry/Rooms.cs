/*
 * Builds walls of real thickness with holes in them, for houses that one can enter. Enclose hands
 * four outer walls to Divide, which cuts a wall along its openings and gives each remainder to
 * Piece; that one makes faces, solids and skirting. Casement and DoorFrames only dress the holes,
 * so they need the same wall and openings that Divide got. Everything ends up in the Construction
 * that is passed along.
 */
using Content.City.Buildings.Fronts;

namespace Content.City.Buildings.Masonry;

/// <summary>Walls with holes for buildings that one can enter.</summary>
static class Rooms
{
    /// <param name="wall">Its outer face.</param>
    /// <param name="openings">From left to right.</param>
    public static void Divide(this Construction house, in Wall wall, in Partition kind, params ReadOnlySpan<Opening> openings)
    {
        // Openings must come from left to right without overlapping, because from only remembers
        // the right edge of the last one. In a 10 m wall 3 m high, a door from 4 to 6 and 2.1 high
        // leaves three pieces: 0 to 4, the lintel from 2.1 to 3, and 6 to 10. The empty piece
        // below the door is dropped in Piece.
        var from = 0f;
        foreach (var opening in openings)
        {
            Piece(house, wall, kind, new(from, opening.Left, 0, kind.Height));
            Piece(house, wall, kind, opening with { Bottom = 0, Top = opening.Bottom });
            Piece(house, wall, kind, opening with { Bottom = opening.Top, Top = kind.Height });
            from = opening.Right;
        }
        Piece(house, wall, kind, new(from, wall.Length, 0, kind.Height));
    }

    /// <summary>The four outer walls; only the front and the back have holes.</summary>
    public static void Enclose(this Construction house, Footprint walls, in Partition kind, float sides, float back,
        ReadOnlySpan<Opening> inFront, ReadOnlySpan<Opening> inBack)
    {
        // The side walls give way to the thickness of the front and the back, so that the four
        // don't overlap at the corners.
        var between = walls.Shrunk(0, 0, kind.Thickness, back);
        house.Divide(walls.Wall(0), kind, inFront);
        house.Divide(between.Wall(1), kind with { Thickness = sides });
        house.Divide(walls.Wall(2), kind with { Thickness = back }, inBack);
        house.Divide(between.Wall(3), kind with { Thickness = sides });
    }

    /// <summary>For all openings that don't reach down to the floor.</summary>
    public static void Casements(this Construction house, in Wall wall, Color frame, ReadOnlySpan<Opening> openings)
    {
        foreach (var opening in openings)
            if (opening.Bottom > 0)
                house.Casement(wall, opening, frame);
    }

    /// <summary>Frame and bars of a window, and a pane so clean that nobody sees it.</summary>
    public static void Casement(this Construction house, in Wall wall, in Opening opening, Color frame)
    {
        var (left, right, bottom, top) = opening;
        foreach (var x in (ReadOnlySpan<float>)[left + 0.05f, (left + right) / 2, right - 0.05f])
            house.Detail.Box(Slice(wall, 0.12f, x - 0.05f, x + 0.05f), bottom, top, frame);
        foreach (var y in (ReadOnlySpan<float>)[bottom + 0.05f, (bottom + top) / 2, top - 0.05f])
            house.Detail.Box(Slice(wall, 0.12f, left, right), y - 0.05f, y + 0.05f, frame);
        house.Detail.Ledge(wall, left - 0.15f, right + 0.15f, bottom - 0.12f, bottom, 0.2f, Palette.Stone.Lighter(0.3f));
        // The gaps between the bars are solid too, so nothing gets through the window.
        house.Solid(Slice(wall, 0.12f, left, right), bottom, top);
    }

    /// <summary>Around all openings that reach down to the floor, on both faces of the wall.</summary>
    public static void DoorFrames(this Construction house, in Wall wall, float thickness, Color color,
        params ReadOnlySpan<Opening> openings)
    {
        const float Breadth = 0.12f, Covers = 0.02f, Stands = 0.04f;
        foreach (var (left, right, bottom, top) in openings)
        {
            if (bottom > 0)
                continue;
            // The jambs reach up to the top of the frame, so the bar across only has to span the
            // opening. For a door from 1 to 2 they stand at 0.88 to 1.02 and 1.98 to 2.12.
            Bar(wall, left - Breadth, left + Covers, 0);
            Bar(wall, right - Covers, right + Breadth, 0);
            Bar(wall, left, right, top - Covers);

            // The wall is handed over because a local function can't capture an in parameter.
            void Bar(in Wall wall, float from, float to, float foot)
            {
                Footprint bar = new([wall.At(from, 0, Stands), wall.At(to, 0, Stands), wall.At(to, 0, -thickness - Stands),
                    wall.At(from, 0, -thickness - Stands)]);
                house.Indoors.Box(bar, foot, top + Breadth, color);
                house.Indoors.Ceiling(bar, foot, color.Darker(0.1f));
            }
        }
    }

    static void Piece(Construction house, in Wall wall, in Partition kind, in Opening place)
    {
        var (left, right, bottom, top) = place;
        if (right - left < 0.01f || top - bottom < 0.01f)
            return;
        var piece = Slice(wall, kind.Thickness, left, right);
        (kind.StandsIndoors ? house.Indoors : house.Shell).Panel(wall, left, right, bottom, top, kind.Outside);
        // Side 0 of the piece is its outer face, drawn above in its own colour; 1 and 3 are the
        // reveals, 2 the inner face.
        for (var side = 1; side < 4; side++)
            house.Indoors.Panel(piece.Wall(side), 0, piece.Wall(side).Length, bottom, top, kind.Inside);
        house.Indoors.Floor(piece, top, kind.Inside);
        if (bottom > 0)
            house.Indoors.Ceiling(piece, bottom, kind.Inside);
        house.Solid(piece, bottom, top);
        // Lintels hang above the floor and get no boards; the piece below a window starts at 0 and
        // does.
        if (bottom > 0 || kind.Skirting is not { } boards)
            return;
        const float Height = 0.13f, Stands = 0.02f;
        house.Indoors.Panel(piece.Wall(2), 0, right - left, 0, Height, boards, Stands);
        if (kind.StandsIndoors)
            house.Indoors.Panel(wall, left, right, 0, Height, boards, Stands);
    }

    /// <summary>
    /// The order of the corners matters: Piece relies on side 0 being the outer face and side 2 the
    /// inner one.
    /// </summary>
    static Footprint Slice(in Wall wall, float thickness, float left, float right) =>
        new([wall.At(left, 0), wall.At(right, 0), wall.At(right, 0, -thickness), wall.At(left, 0, -thickness)]);
}
