/*
 * Turns the solid stretches of a tile into a flat list of floors, links each floor to its four
 * neighbours and closes those too near a wall or drop. Fill runs the steps in a fixed order:
 * collect, mark the kinds of ground, link, then peel the edge. They share the floors array, sorted
 * by cell, with first as its index. The next Fill overwrites it all, so indexes and references
 * don't outlast it.
 */
using System.Runtime.CompilerServices;

namespace Engine.Navigation.Baking;

/// <summary>The floors of a tile on which an agent's centre can be: high enough, not steep, away from walls and edges.</summary>
internal sealed class OpenField
{
    const int Width = TileFrame.Width;

    /// <summary>Cells along one side of the smallest patch of one kind of ground.</summary>
    const int AreaBlock = 5;

    /// <summary>
    /// The floors of a cell run from first[cell] up to, not including, first[cell + 1]; the extra
    /// entry ends the last cell.
    /// </summary>
    readonly int[] first = new int[Width * Width + 1];
    Floor[] floors = new Floor[Width * Width * 2];
    int[] removed = new int[1024];

    public int Count { get; private set; }

    public ref readonly Floor this[int index] => ref floors[index];

    public (int First, int End) Above(int cell) => (first[cell], first[cell + 1]);

    public void Fill(TileFrame frame, SolidField solids, NavigationSettings settings, List<AreaBox> areas)
    {
        Collect(solids, settings.AgentHeight);
        MarkAreas(frame, areas);
        if (HasSeveralAreas())
            SmoothAreas();
        Connect(settings);
        // Each pass takes off one layer of cells. The first looks at four neighbours, the second
        // at eight, which gives a rounder distance: around a lone blocked cell, the floor two
        // across and one ahead closes, while the one two across and two ahead stays open.
        for (var i = 0; i < TileFrame.WallCells; i++)
            RemoveEdge(withCorners: i % 2 == 1);
    }

    [MethodImpl(MethodImplOptions.AggressiveOptimization)]
    void Collect(SolidField solids, float height)
    {
        Count = 0;
        for (var cell = 0; cell < Width * Width; cell++)
        {
            first[cell] = Count;
            for (var i = solids.Lowest(cell); i >= 0; i = solids[i].Above)
            {
                ref readonly var solid = ref solids[i];
                // Steep and unwalkable stretches give no floor themselves, yet still serve as the
                // ceiling of what lies beneath. With an agent height of 2, a top at 0.2 below a
                // stretch starting at 1.5 leaves 1.3 and is dropped.
                var ceiling = solid.Above < 0 ? float.MaxValue : solids[solid.Above].Bottom;
                if (solid.Area is SolidField.Steep or NavigationAreas.NotWalkable || ceiling - solid.Top < height)
                    continue;
                if (Count == floors.Length)
                    Array.Resize(ref floors, Count * 2);
                floors[Count++] = new Floor { Height = solid.Top, Ceiling = ceiling, Area = solid.Area };
            }
        }
        first[^1] = Count;
    }

    void MarkAreas(TileFrame frame, List<AreaBox> areas)
    {
        foreach (var area in areas)
        {
            var reach = area.Reach();
            var (left, right) = (frame.Column(area.Center.X - reach.X), frame.Column(area.Center.X + reach.X));
            var (near, far) = (frame.Row(area.Center.Z - reach.Z), frame.Row(area.Center.Z + reach.Z));
            // Cells are judged by their centre. Where boxes overlap, the later one in the list
            // wins.
            for (var row = Math.Max(0, near); row <= Math.Min(Width - 1, far); row++)
                for (var column = Math.Max(0, left); column <= Math.Min(Width - 1, right); column++)
                    for (var i = first[row * Width + column]; i < first[row * Width + column + 1]; i++)
                        if (area.Contains(new(frame.X(column) + frame.Cell / 2, floors[i].Height, frame.Z(row) + frame.Cell / 2)))
                            floors[i].Area = (byte)area.Area;
        }
    }

    bool HasSeveralAreas()
    {
        for (var i = 1; i < Count; i++)
            if (floors[i].Area != floors[0].Area)
                return true;
        return false;
    }

    /// <summary>
    /// Ground changes its kind only from block to block: a street that runs askew would fall apart into a polygon for every row.
    /// </summary>
    void SmoothAreas()
    {
        // BlockMiddle maps cells 3 to 7 to 5, cells 8 to 12 to 10, and the rim cells 0 to 2 to 0,
        // which is the same ground that the tile before finds for its cells 200 to 202.
        for (var row = 0; row < Width; row++)
            for (var column = 0; column < Width; column++)
                for (var i = first[row * Width + column]; i < first[row * Width + column + 1]; i++)
                    if (floors[i].Area != NavigationAreas.NotWalkable)
                        floors[i].Area = AreaNear(floors[i], BlockMiddle(row) * Width + BlockMiddle(column));
    }

    /// <summary>
    /// The height limit keeps a bridge from passing its kind to the road below; without a floor
    /// that near, the old kind stays.
    /// </summary>
    byte AreaNear(in Floor floor, int cell)
    {
        for (var i = first[cell]; i < first[cell + 1]; i++)
            if (MathF.Abs(floors[i].Height - floor.Height) < 1 && floors[i].Area != NavigationAreas.NotWalkable)
                return floors[i].Area;
        return floor.Area;
    }

    /// <summary>Blocks are counted from the tile's border, so that they are the same in the next tile's rim.</summary>
    static int BlockMiddle(int cell) =>
        ((cell - TileFrame.Rim + AreaBlock) / AreaBlock - 1) * AreaBlock + AreaBlock / 2 + TileFrame.Rim;

    [MethodImpl(MethodImplOptions.AggressiveOptimization)]
    void Connect(NavigationSettings settings)
    {
        for (var row = 0; row < Width; row++)
            for (var column = 0; column < Width; column++)
            {
                var cell = row * Width + column;
                for (var i = first[cell]; i < first[cell + 1]; i++)
                {
                    ref var floor = ref floors[i];
                    // The end of the field gives -1 as well, so RemoveEdge also closes the two
                    // outermost layers; the rim's third cell is there to be judged correctly.
                    floor.Right = column + 1 < Width ? Neighbour(floor, cell + 1, settings) : -1;
                    floor.Ahead = row + 1 < Width ? Neighbour(floor, cell + Width, settings) : -1;
                    floor.Left = column > 0 ? Neighbour(floor, cell - 1, settings) : -1;
                    floor.Behind = row > 0 ? Neighbour(floor, cell - Width, settings) : -1;
                    floor.IsOpen = floor.Area != NavigationAreas.NotWalkable;
                }
            }
    }

    [MethodImpl(MethodImplOptions.AggressiveOptimization)]
    int Neighbour(in Floor from, int cell, NavigationSettings settings)
    {
        for (var i = first[cell]; i < first[cell + 1]; i++)
        {
            // The headroom must be shared: from a floor at 0 under a ceiling at 2.1 to one at 0.3
            // only 1.8 is left, too little for an agent of height 2, though each floor alone has
            // enough.
            ref readonly var to = ref floors[i];
            if (MathF.Abs(to.Height - from.Height) <= settings.StepHeight
                && MathF.Min(to.Ceiling, from.Ceiling) - MathF.Max(to.Height, from.Height) >= settings.AgentHeight)
                return i;
        }
        return -1;
    }

    [MethodImpl(MethodImplOptions.AggressiveOptimization)]
    void RemoveEdge(bool withCorners)
    {
        // Floors are gathered first and closed afterwards. Closed at once, a floor would make its
        // right neighbour an edge in the same scan, and the whole row would go.
        var edge = 0;
        for (var i = 0; i < Count; i++)
            if (floors[i].IsOpen && IsAtEdge(floors[i], withCorners))
            {
                if (edge == removed.Length)
                    Array.Resize(ref removed, edge * 2);
                removed[edge++] = i;
            }
        for (var i = 0; i < edge; i++)
            floors[removed[i]].IsOpen = false;
    }

    [MethodImpl(MethodImplOptions.AggressiveOptimization)]
    bool IsAtEdge(in Floor floor, bool withCorners)
    {
        // This test must come first: it proves that Right and Left aren't -1 before they serve as
        // indexes below.
        if (!IsOpen(floor.Right) || !IsOpen(floor.Ahead) || !IsOpen(floor.Left) || !IsOpen(floor.Behind))
            return true;
        return withCorners
            && (!IsOpen(floors[floor.Right].Ahead) || !IsOpen(floors[floor.Right].Behind)
                || !IsOpen(floors[floor.Left].Ahead) || !IsOpen(floors[floor.Left].Behind));
    }

    public bool IsOpen(int floor) => floor >= 0 && floors[floor].IsOpen;

    internal struct Floor
    {
        public float Height;
        public float Ceiling;

        /// <summary>The floors one walks to from here; -1 where a wall, a cliff or the end of the field is.</summary>
        public int Right, Ahead, Left, Behind;

        public byte Area;
        public bool IsOpen;
    }
}
