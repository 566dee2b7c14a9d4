/*
 * Groups triangles by the axis their normal follows, with a counting sort. Sort classifies each
 * triangle through Of, turns the counts into start offsets, then copies whole triangles there, so
 * those of one side keep their order. Only indices move; vertices stay.
 */
using System.Runtime.InteropServices;

namespace Engine.Rendering;

/// <summary>Brings the triangles of a merged piece into the order of the sides to which they face.</summary>
internal static class SideSorting
{
    /// <summary>What deviates less counts as upright or level.</summary>
    const float Aslant = 0.001f;

    /// <param name="start">The indices from there on are sorted.</param>
    public static SideCounts Sort(List<MeshVertex> vertices, List<uint> indices, int start)
    {
        var corners = CollectionsMarshal.AsSpan(vertices);
        var unsorted = CollectionsMarshal.AsSpan(indices)[start..];
        var sides = new Facing[unsorted.Length / 3];
        var counts = new SideCounts();
        for (var i = 0; i < sides.Length; i++)
        {
            var (a, b, c) = (corners[(int)unsorted[i * 3]], corners[(int)unsorted[i * 3 + 1]], corners[(int)unsorted[i * 3 + 2]]);
            sides[i] = Of(Vector3.Cross(b.Position - a.Position, c.Position - a.Position));
            counts[(int)sides[i]] += 3;
        }
        var next = new SideCounts();
        // Offsets count indices, not triangles: 6 and 3 on the first two sides start the runs at
        // 0, 6 and 9.
        for (var side = 1; side < SideCounts.Length; side++)
            next[side] = next[side - 1] + counts[side - 1];
        var sorted = new uint[unsorted.Length];
        for (var i = 0; i < sides.Length; i++)
        {
            unsorted.Slice(i * 3, 3).CopyTo(sorted.AsSpan(next[(int)sides[i]]));
            next[(int)sides[i]] += 3;
        }
        sorted.CopyTo(unsorted);
        return counts;
    }

    static Facing Of(Vector3 outwards)
    {
        var (size, length) = (Vector3.Abs(outwards), outwards.Length());
        // A small angle's cosine is about 1 - angle² / 2, so this admits normals within 0.001
        // radians of an axis. A triangle without area has length 0, passes no comparison and
        // becomes Other.
        var most = length * (1 - Aslant * Aslant / 2);
        return size.X > most ? outwards.X > 0 ? Facing.East : Facing.West
            : size.Y > most ? outwards.Y > 0 ? Facing.Up : Facing.Down
            : size.Z > most ? outwards.Z > 0 ? Facing.North : Facing.South
            : Facing.Other;
    }
}
