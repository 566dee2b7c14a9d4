/*
 * Appends one submesh to lists that may already hold others: vertices are posed and tinted,
 * indices are shifted to where those vertices land, and Used limits the copy to the range the part
 * refers to.
 */
using System.Runtime.InteropServices;

namespace Engine.Rendering;

/// <summary>Turns meshes into what the graphics card reads.</summary>
internal static class MeshPacking
{
    /// <summary>
    /// Adds one part of a mesh, placed in the world, with the plain look of a material written into its corners.
    /// </summary>
    public static void Append(
        List<MeshVertex> vertices, List<uint> indices, Mesh mesh, Submesh part, in Matrix4x4 pose, Material? look)
    {
        var whole = part.Count == mesh.Indices.Length;
        var (low, high) = whole ? (0, mesh.Positions.Length - 1) : Used(mesh, part);
        // May be negative. With 100 vertices present and a part using 40 to 49, it is 60, so index
        // 40 becomes 100.
        var first = vertices.Count - low;
        var tint = look?.color ?? Color.White;
        // The sign tells the two apart: glow is stored negative and wins over gloss.
        var sheen = look is null ? 0 : look.glow > 0 ? -look.glow : look.gloss;

        // Resized before the span is taken, since a span doesn't follow a list that grows.
        CollectionsMarshal.SetCount(vertices, first + high + 1);
        var into = CollectionsMarshal.AsSpan(vertices)[(first + low)..];
        for (var i = low; i <= high; i++)
            into[i - low] = new(
                Vector3.Transform(mesh.Positions[i], pose),
                MeshVertex.Pack(MeshEdits.TurnNormal(mesh.Normals[i], pose), sheen),
                (i < mesh.Colors.Length ? mesh.Colors[i] * tint : tint).Packed,
                look is null && i < mesh.Uvs.Length ? mesh.Uvs[i] : default);
        if (look is not null && mesh.Yields)
            WholeThings.Mark(into, mesh.Colors.AsSpan(low), WholeThings.Crown(mesh, pose));

        var mirrored = pose.GetDeterminant() < 0;
        var start = indices.Count;
        CollectionsMarshal.SetCount(indices, start + part.Count);
        var corners = CollectionsMarshal.AsSpan(indices)[start..];
        var from = mesh.Indices.AsSpan(part.Start, part.Count);
        for (var i = 0; i < corners.Length; i++)
            corners[i] = (uint)(first + from[i]);
        // Mirroring reverses the winding, so two corners swap to keep triangles facing outwards.
        if (mirrored)
            for (var i = 0; i + 2 < corners.Length; i += 3)
                (corners[i + 1], corners[i + 2]) = (corners[i + 2], corners[i + 1]);
    }

    static (int Low, int High) Used(Mesh mesh, Submesh part)
    {
        var (low, high) = (int.MaxValue, -1);
        foreach (var index in mesh.Indices.AsSpan(part.Start, part.Count))
            (low, high) = (Math.Min(low, index), Math.Max(high, index));
        // An empty part gives a count of zero, so Append adds nothing.
        return high < 0 ? (0, -1) : (low, high);
    }
}
