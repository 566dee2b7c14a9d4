/*
 * Gives a mesh or a merged block its copy on the graphics card, which hangs on the object itself
 * in Drawn, and uploads again only what is out of date. Both kinds are packed into the same two
 * lists, so a build has to be uploaded before the next one begins.
 */
using System.Runtime.InteropServices;
using Platform.Graphics;

namespace Platform.Drawing;

/// <summary>Brings meshes and merged blocks to the graphics card when they are first drawn or have changed.</summary>
internal sealed class MeshStore
{
    readonly List<MeshVertex> vertices = [];
    readonly List<uint> indices = [];

    public static Mesh? MeshOf(Renderer renderer) => renderer switch
    {
        MeshRenderer rigid => rigid.mesh,
        SkinnedMeshRenderer skinned => skinned.mesh,
        _ => null,
    };

    public GpuMesh Of(Mesh mesh)
    {
        var copy = (GpuMesh)(mesh.Drawn ??= new GpuMesh());
        if (copy.Version == mesh.Version)
            return copy;
        Clear();
        MeshPacking.Append(vertices, indices, mesh, new(0, mesh.Indices.Length), Matrix4x4.Identity, null);
        Upload(copy);
        if (mesh.IsSkinned)
            copy.UploadBones(mesh.BoneWeights);
        // Noted last: if packing or upload throws, the next call tries again.
        copy.Version = mesh.Version;
        return copy;
    }

    public GpuMesh Of(StaticBlock block)
    {
        var copy = (GpuMesh)(block.Drawn ??= new GpuMesh());
        // Nothing here resets IsStale, yet Foresight fetches stale blocks until none is left, so
        // building has to reset it.
        if (!block.IsStale)
            return copy;
        Clear();
        block.Build(vertices, indices);
        Upload(copy);
        return copy;
    }

    void Clear()
    {
        vertices.Clear();
        indices.Clear();
    }

    void Upload(GpuMesh copy) => copy.Upload(CollectionsMarshal.AsSpan(vertices), CollectionsMarshal.AsSpan(indices));
}
