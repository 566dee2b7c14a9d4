/*
 * Slices a walkable polygon into rows one cell deep, leaves out of each row what shapes block, and
 * has PolygonShaper make new polygons of the rest. Cut goes row by row: AddRuns appends a row's
 * free stretches to runs, then Chain links them to those of the row before. Both lists are cleared
 * and used again, so one instance can't do two cuts at once.
 */
using System.Runtime.InteropServices;
using Engine.Navigation.Baking;
using Engine.Navigation.Ground;

namespace Engine.Navigation.Carving;

/// <summary>Cuts the outlines of obstacles out of a polygon and shapes new polygons from what is left.</summary>
internal sealed class PolygonCutter
{
    readonly List<Run> runs = [];
    readonly List<(float Left, float Right)> gaps = [];

    public void Cut(
        WalkTile tile, in WalkPolygon polygon, List<CarveShape> shapes, TileFrame frame, float agentHeight,
        List<WalkPolygon> into)
    {
        runs.Clear();
        // A lambda can't capture an in parameter, so it gets a copy.
        var whole = polygon;
        // Rounded, since a cast alone would turn a quotient of 6.9999 into row 6 instead of 7.
        var first = (int)MathF.Round((polygon.Near - frame.Z(0)) / frame.Cell);
        var end = (int)MathF.Round((polygon.Far - frame.Z(0)) / frame.Cell);
        for (var (row, previous) = (first, 0); row < end; row++)
        {
            var start = runs.Count;
            AddRuns(tile, polygon, row, shapes, frame, agentHeight);
            Chain(previous, start);
            previous = start;
        }
        PolygonShaper.Shape(CollectionsMarshal.AsSpan(runs), frame, (piece, _) =>
            into.Add(piece with { Surface = whole.Surface, Island = whole.Island }));
    }

    void AddRuns(WalkTile tile, in WalkPolygon polygon, int row, List<CarveShape> shapes, TileFrame frame, float agentHeight)
    {
        var (near, far) = (frame.Z(row), frame.Z(row + 1));
        var z = (near + far) / 2;
        var (left, right) = (polygon.LeftAt(z), polygon.RightAt(z));
        gaps.Clear();
        foreach (var shape in shapes)
            if (shape.Covers(near, far, out var from, out var to) && from < right && to > left)
            {
                var floor = tile.Height(polygon, new(Math.Clamp((from + to) / 2, left, right), z));
                // Only what is between the floor and the agent's head cuts: with the floor at 0
                // and a height of 2, a shape whose bottom is at 2 doesn't.
                if (floor < shape.Top && floor + agentHeight > shape.Bottom)
                    gaps.Add((from, to));
            }
        gaps.Sort();
        var start = left;
        foreach (var gap in gaps)
        {
            AddRun(polygon, row, start, gap.Left, left, right);
            // Gaps may overlap: after (1, 5) and (2, 3) the start stays at 5, and AddRun drops the
            // empty stretch between them.
            start = MathF.Max(start, gap.Right);
        }
        AddRun(polygon, row, start, right, left, right);
    }

    /// <summary>
    /// A side made by a gap is closed, even where the polygon's own side is open.
    /// </summary>
    void AddRun(in WalkPolygon polygon, int row, float from, float to, float left, float right)
    {
        if (to > from)
            runs.Add(new Run
            {
                Row = row,
                Left = from,
                Right = to,
                LeftIsOpen = polygon.LeftIsOpen && from == left,
                RightIsOpen = polygon.RightIsOpen && to == right,
                Area = polygon.Area,
                Next = -1,
                Behind = -1,
            });
    }

    /// <summary>Joins runs of two rows where each has only the other to go on to.</summary>
    void Chain(int previous, int start)
    {
        var all = CollectionsMarshal.AsSpan(runs);
        for (var i = start; i < all.Length; i++)
        {
            var behind = OnlyNeighbour(all, previous, start, all[i]);
            if (behind < 0 || OnlyNeighbour(all, start, all.Length, all[behind]) != i)
                continue;
            all[i].Behind = behind;
            all[behind].Next = i;
        }
    }

    /// <summary>
    /// The index of the one run that overlaps, -1 for none, -2 for several. Runs that only touch
    /// don't overlap.
    /// </summary>
    static int OnlyNeighbour(ReadOnlySpan<Run> all, int from, int end, in Run run)
    {
        var found = -1;
        for (var i = from; i < end; i++)
            if (all[i].Left < run.Right && all[i].Right > run.Left)
                found = found == -1 ? i : -2;
        return found;
    }
}
