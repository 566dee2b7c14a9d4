/*
 * Scans a tile's inner cells row by row, joins open floors of one kind lying side by side into
 * runs, and links runs that continue each other from row to row. Find resets the lists, AddRun
 * walks one run to its right end while counting the runs it touches behind, and Chain then keeps
 * only one-to-one links. Rows must be scanned from low to high, since AddRun looks up runs of the
 * row behind.
 */
using System.Runtime.InteropServices;

namespace Engine.Navigation.Baking;

/// <summary>Finds the runs of a tile's open floors and chains those that flow into each other.</summary>
internal sealed class RunFinder
{
    readonly List<int> continuations = [];
    int[] runOf = [];

    public List<Run> Runs { get; } = [];

    public void Find(OpenField field, TileFrame frame)
    {
        Runs.Clear();
        continuations.Clear();
        if (runOf.Length < field.Count)
            runOf = new int[field.Count * 2];
        runOf.AsSpan(0, field.Count).Fill(-1);
        for (var row = TileFrame.Rim; row < TileFrame.Rim + TileFrame.Cells; row++)
            for (var column = TileFrame.Rim; column < TileFrame.Rim + TileFrame.Cells; column++)
            {
                var (first, end) = field.Above(row * TileFrame.Width + column);
                for (var i = first; i < end; i++)
                    if (field[i].IsOpen && runOf[i] < 0)
                        AddRun(field, frame, row, column, i);
            }
        Chain();
    }

    void AddRun(OpenField field, TileFrame frame, int row, int column, int first)
    {
        var (index, area) = (Runs.Count, field[first].Area);
        // Ground of another kind may lie behind it, too.
        var (last, behind, neighbours) = (-1, -1, 0);
        var (floor, end) = (first, column);
        while (true)
        {
            runOf[floor] = index;
            var previous = field[floor].Behind;
            // A rim floor behind has no run and is skipped; comparing with last keeps a run from
            // being counted again for each cell it shares.
            if (previous >= 0 && runOf[previous] >= 0 && runOf[previous] != last)
            {
                last = runOf[previous];
                if (Runs[last].Area == area)
                {
                    behind = last;
                    neighbours++;
                    continuations[behind]++;
                }
            }
            end++;
            var next = field[floor].Right;
            if (end == TileFrame.Rim + TileFrame.Cells || !field.IsOpen(next) || field[next].Area != area)
                break;
            floor = next;
        }
        Runs.Add(new Run
        {
            Row = row,
            Left = frame.X(column),
            Right = frame.X(end),
            LeftIsOpen = field.IsOpen(field[first].Left),
            RightIsOpen = field.IsOpen(field[floor].Right),
            Area = area,
            Next = -1,
            Behind = neighbours == 1 ? behind : -1,
            Floor = first,
        });
        continuations.Add(0);
    }

    /// <summary>
    /// A link holds only if neither run touches another of its kind across that border. If B and C
    /// both lie ahead of A, continuations[A] is 2, and both lose their Behind and start new chains.
    /// </summary>
    void Chain()
    {
        var runs = CollectionsMarshal.AsSpan(Runs);
        for (var i = 0; i < runs.Length; i++)
        {
            var behind = runs[i].Behind;
            if (behind < 0 || continuations[behind] != 1)
            {
                runs[i].Behind = -1;
                continue;
            }
            runs[behind].Next = i;
        }
    }
}
