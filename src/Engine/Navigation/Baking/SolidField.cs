/*
 * Fills the space above a tile's cells with stretches of solid matter, kept per cell as a linked
 * list from the lowest up. Fill clears the field and takes piece after piece: a surface triangle
 * becomes stretches at once, while AddSolid first gathers the highest and lowest point over each
 * cell and then adds one stretch there. Both ways end in AddStretch, which merges what overlaps.
 * Readers start at Lowest and follow Above until it is -1.
 */
using System.Runtime.CompilerServices;
using System.Runtime.InteropServices;

namespace Engine.Navigation.Baking;

/// <summary>
/// Everything solid above the cells of a tile, as stretches of height one above the other. A whole city is baked before the runtime
/// would get round to translating the long loops well, so these and their like ask for it at once.
/// </summary>
internal sealed class SolidField
{
    /// <summary>Not a kind of ground but something nobody can stand on.</summary>
    public const byte Steep = 255;

    /// <summary>Tops this near to each other count as one; the one that can be walked on wins.</summary>
    const float SameHeight = 0.1f;

    /// <summary>What reaches into a cell by less only touches it.</summary>
    const float Touch = 0.001f;

    readonly int[] lowest = new int[TileFrame.Width * TileFrame.Width];
    readonly float[] solidTop = new float[TileFrame.Width * TileFrame.Width];
    readonly float[] solidBottom = new float[TileFrame.Width * TileFrame.Width];
    readonly bool[] solidSteep = new bool[TileFrame.Width * TileFrame.Width];
    /// <summary>
    /// Lists are linked by index, so they survive a resize. Stretches swallowed by a merge stay in
    /// the array unlinked; count is the next free place, not the number in use.
    /// </summary>
    Stretch[] stretches = new Stretch[TileFrame.Width * TileFrame.Width * 2];
    int count;
    TileFrame frame;
    float leastUp;

    public void Fill(TileFrame tile, NavigationSettings settings, NavigationGeometry geometry, List<int> pieces)
    {
        frame = tile;
        // The small allowance keeps ground at exactly the steepest slope walkable despite
        // rounding: for 45 degrees the limit is about 0.7070 instead of 0.7071.
        leastUp = MathF.Cos(settings.SteepestSlope * MathF.PI / 180) - 1e-4f;
        count = 0;
        Array.Fill(lowest, -1);
        var corners = CollectionsMarshal.AsSpan(geometry.Corners);
        foreach (var index in pieces)
        {
            var piece = geometry.Pieces[index];
            var triangles = corners.Slice(piece.First, piece.Count);
            if (piece.IsSolid)
                AddSolid(triangles, (byte)piece.Area);
            else
                AddTriangle(triangles[0], triangles[1], triangles[2], (byte)piece.Area, false);
        }
    }

    public int Lowest(int cell) => lowest[cell];

    public ref readonly Stretch this[int index] => ref stretches[index];

    /// <summary>Measures the highest and lowest point of the solid over each cell, then fills what lies between.</summary>
    void AddSolid(ReadOnlySpan<Vector3> triangles, byte area)
    {
        var bounds = Bounds.Of(triangles);
        var (left, right) = (Math.Max(0, frame.Column(bounds.Min.X)), Math.Min(TileFrame.Width - 1, frame.Column(bounds.Max.X)));
        var (near, far) = (Math.Max(0, frame.Row(bounds.Min.Z)), Math.Min(TileFrame.Width - 1, frame.Row(bounds.Max.Z)));
        // Beyond the tile's sides the width could be negative and AsSpan would throw; beyond its
        // front or back the row loops just stay empty.
        if (left > right)
            return;
        for (var row = near; row <= far; row++)
        {
            solidTop.AsSpan(row * TileFrame.Width + left, right - left + 1).Fill(float.MinValue);
            solidBottom.AsSpan(row * TileFrame.Width + left, right - left + 1).Fill(float.MaxValue);
        }
        for (var i = 0; i < triangles.Length; i += 3)
            AddTriangle(triangles[i], triangles[i + 1], triangles[i + 2], area, true);
        // Cells that no triangle reached still have their top below their bottom and get no
        // stretch.
        for (var row = near; row <= far; row++)
            for (var cell = row * TileFrame.Width + left; cell <= row * TileFrame.Width + right; cell++)
                if (solidTop[cell] >= solidBottom[cell])
                    AddStretch(cell, solidBottom[cell], solidTop[cell], solidSteep[cell] ? Steep : area);
    }

    [MethodImpl(MethodImplOptions.AggressiveOptimization)]
    void AddTriangle(Vector3 a, Vector3 b, Vector3 c, byte area, bool solid)
    {
        var normal = Maths.SafeNormalize(Vector3.Cross(b - a, c - a));
        var isUpright = MathF.Abs(normal.Y) < 0.01f;
        if (solid && isUpright)
            return; // the solid's top and bottom cover the same cells
        // Rise per unit of X and of Z, from the plane's normal: (-0.6, 0.8, 0) gives 0.75 along X.
        var slope = isUpright ? default : new Vector2(-normal.X / normal.Y, -normal.Z / normal.Y);
        // A surface facing down has a negative normal.Y and so counts as steep; a solid's faces
        // are judged either way round.
        var steep = (solid ? MathF.Abs(normal.Y) : normal.Y) < leastUp;
        // Touch pulls both ends inward, so a triangle ending exactly on a border stays out of the
        // next row, and Max keeps at least one row for very thin ones.
        var first = frame.Row(MathF.Min(a.Z, MathF.Min(b.Z, c.Z)) + Touch);
        var last = Math.Max(first, frame.Row(MathF.Max(a.Z, MathF.Max(b.Z, c.Z)) - Touch));
        for (var row = Math.Max(0, first); row <= Math.Min(TileFrame.Width - 1, last); row++)
        {
            var (z, nextZ) = (frame.Z(row), frame.Z(row + 1));
            var extent = Extent.Of(a, b, c, new(float.MinValue, z), new(float.MaxValue, nextZ));
            if (extent.IsEmpty)
                continue;
            var left = frame.Column(extent.MinX + Touch);
            var right = Math.Min(TileFrame.Width - 1, Math.Max(left, frame.Column(extent.MaxX - Touch)));
            for (var column = Math.Max(0, left); column <= right; column++)
            {
                var cell = row * TileFrame.Width + column;
                var x = frame.X(column);
                if (isUpright)
                {
                    var part = Extent.Of(a, b, c, new(x, z), new(frame.X(column + 1), nextZ));
                    if (!part.IsEmpty)
                        AddStretch(cell, part.MinY, part.MaxY, Steep);
                    continue;
                }
                var height = a.Y + (x + frame.Cell / 2 - a.X) * slope.X + (z + frame.Cell / 2 - a.Z) * slope.Y;
                // The cell's centre may lie outside the triangle, where the plane runs on too high
                // or too low.
                height = Math.Clamp(height, extent.MinY, extent.MaxY);
                if (solid)
                    AddToSolid(cell, height, steep);
                else if (steep)
                    AddSteepSurface(cell, height, (MathF.Abs(slope.X) + MathF.Abs(slope.Y)) * frame.Cell / 2, extent);
                else
                    AddStretch(cell, height, height, area);
            }
        }
    }

    /// <summary>
    /// The highest point alone decides whether the top is steep. The first height beats
    /// float.MinValue and sets solidSteep, which therefore needs no reset.
    /// </summary>
    void AddToSolid(int cell, float height, bool steep)
    {
        if (height > solidTop[cell])
        {
            solidTop[cell] = height;
            solidSteep[cell] = steep;
        }
        solidBottom[cell] = MathF.Min(solidBottom[cell], height);
    }

    /// <summary>
    /// From its centre to a corner of the cell the plane rises by half a cell times both slopes:
    /// with slopes 2 and 0 and cells of 0.25, height 1 becomes 0.75 to 1.25, unless the extent is
    /// narrower.
    /// </summary>
    void AddSteepSurface(int cell, float height, float rise, Extent extent) =>
        AddStretch(cell, MathF.Max(height - rise, extent.MinY), MathF.Min(height + rise, extent.MaxY), Steep);

    /// <summary>Puts a stretch in its place and joins it with all that it touches.</summary>
    [MethodImpl(MethodImplOptions.AggressiveOptimization)]
    void AddStretch(int cell, float bottom, float top, byte area)
    {
        // The list stays sorted and free of overlap. Adding 0.9 to 2 to the stretches 0 to 1 and 2
        // to 3 leaves a single one from 0 to 3, as touching is enough.
        var below = -1;
        var next = lowest[cell];
        while (next >= 0 && stretches[next].Top < bottom)
            (below, next) = (next, stretches[next].Above);
        while (next >= 0 && stretches[next].Bottom <= top)
        {
            ref var other = ref stretches[next];
            // Winner has to see the top from before the merge.
            area = Winner(top, area, other.Top, other.Area);
            bottom = MathF.Min(bottom, other.Bottom);
            top = MathF.Max(top, other.Top);
            next = other.Above;
        }
        if (count == stretches.Length)
            Array.Resize(ref stretches, count * 2);
        stretches[count] = new Stretch(bottom, top, next, area);
        if (below < 0)
            lowest[cell] = count;
        else
            stretches[below].Above = count;
        count++;
    }

    /// <summary>
    /// Clearly higher tops win. Within SameHeight, Steep loses to any other kind because 255 is the
    /// greatest byte, and between two kinds of ground the higher number wins.
    /// </summary>
    static byte Winner(float top, byte area, float otherTop, byte otherArea)
    {
        if (MathF.Abs(top - otherTop) > SameHeight)
            return top > otherTop ? area : otherArea;
        if (area == Steep || otherArea == Steep)
            return Math.Min(area, otherArea);
        return Math.Max(area, otherArea);
    }

    internal struct Stretch(float bottom, float top, int above, byte area)
    {
        public float Bottom = bottom;
        public float Top = top;
        public int Above = above;
        public byte Area = area;
    }
}
