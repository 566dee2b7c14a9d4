/*
 * Samples the floor heights of a polygon into a grid and appends it to a list that the caller
 * owns. Fit has Collect copy the exact heights out of the runs, then tries grids from coarse to
 * fine until Follows accepts one. Sample and Follows read what Collect left in the buffers, so it
 * has to run first. The buffers are reused by the next call, so two threads can't share an
 * instance.
 */
using System.Runtime.InteropServices;
using Engine.Navigation.Ground;

namespace Engine.Navigation.Baking;

/// <summary>Finds the smallest grid of heights that follows the floors of a polygon closely enough.</summary>
internal sealed class HeightFitter
{
    /// <summary>A plain slope is told by its corners alone if no floor is further from it than this.</summary>
    const float Tolerance = 0.06f;

    const float FineSpacing = 0.5f;

    /// <summary>
    /// Rows count from the polygon's first one. Cells outside a row's Left and Right may still hold
    /// heights of an earlier polygon.
    /// </summary>
    readonly float[] floors = new float[TileFrame.Cells * TileFrame.Cells];
    readonly (int Row, int Left, int Right)[] rows = new (int, int, int)[TileFrame.Cells];
    int rowCount;

    public HeightPatch Fit(
        in WalkPolygon polygon, OpenField field, ReadOnlySpan<Run> runs, int first, TileFrame frame, List<float> heights)
    {
        Collect(field, runs, first, frame, (int)MathF.Round((polygon.Far - polygon.Near) / frame.Cell));
        var width = MathF.Max(polygon.NearRight - polygon.NearLeft, polygon.FarRight - polygon.FarLeft);
        // The gaps stay below FineSpacing: a width of 2 gives 6 columns, so 5 gaps of 0.4.
        var fineColumns = Math.Max(2, (int)(width / FineSpacing) + 2);
        var fineRows = Math.Max(2, (int)((polygon.Far - polygon.Near) / FineSpacing) + 2);
        var start = heights.Count;
        foreach (var (columns, lines) in (ReadOnlySpan<(int, int)>)[(2, 2), (fineColumns, 2), (2, fineRows)])
        {
            var patch = Sample(polygon, frame, columns, lines, heights);
            if (Follows(patch, polygon, frame, heights))
                return patch;
            // Takes the rejected samples back, so that the next patch starts at the same place.
            heights.RemoveRange(start, heights.Count - start);
        }
        // Taken without a test, as there is no finer grid to try.
        return Sample(polygon, frame, fineColumns, fineRows, heights);
    }

    void Collect(OpenField field, ReadOnlySpan<Run> runs, int run, TileFrame frame, int count)
    {
        rowCount = 0;
        for (; rowCount < count; run = runs[run].Next)
        {
            // Rounded, not cut off: 2.9999 cells has to become 3.
            var left = (int)MathF.Round((runs[run].Left - frame.X(TileFrame.Rim)) / frame.Cell);
            var right = (int)MathF.Round((runs[run].Right - frame.X(TileFrame.Rim)) / frame.Cell);
            var floor = runs[run].Floor;
            for (var column = left; column < right; column++, floor = field[floor].Right)
                floors[rowCount * TileFrame.Cells + column] = field[floor].Height;
            rows[rowCount++] = (runs[run].Row, left, right);
        }
    }

    HeightPatch Sample(in WalkPolygon polygon, TileFrame frame, int columns, int lines, List<float> heights)
    {
        var patch = new HeightPatch(heights.Count, columns, lines);
        for (var line = 0; line < lines; line++)
        {
            // The first and last line lie on Near and Far; with at least 2 lines the divisor is
            // never zero.
            var z = polygon.Near + (polygon.Far - polygon.Near) * line / (lines - 1);
            var (left, right) = (polygon.LeftAt(z), polygon.RightAt(z));
            for (var column = 0; column < columns; column++)
                heights.Add(Height(frame, left + (right - left) * column / (columns - 1), z));
        }
        return patch;
    }

    float Height(TileFrame frame, float x, float z)
    {
        // A sample on the far or right edge can fall into the cell beyond, so it takes the nearest
        // collected one.
        var row = Math.Clamp(frame.Row(z) - rows[0].Row, 0, rowCount - 1);
        var column = Math.Clamp(frame.Column(x) - TileFrame.Rim, rows[row].Left, rows[row].Right - 1);
        return floors[row * TileFrame.Cells + column];
    }

    bool Follows(HeightPatch patch, in WalkPolygon polygon, TileFrame frame, List<float> heights)
    {
        var grid = CollectionsMarshal.AsSpan(heights);
        for (var row = 0; row < rowCount; row++)
        {
            var z = frame.Z(rows[row].Row) + frame.Cell / 2;
            for (var column = rows[row].Left; column < rows[row].Right; column++)
            {
                var share = polygon.Share(new(frame.X(column + TileFrame.Rim) + frame.Cell / 2, z));
                if (MathF.Abs(patch.At(grid, share) - floors[row * TileFrame.Cells + column]) > Tolerance)
                    return false;
            }
        }
        return true;
    }
}
