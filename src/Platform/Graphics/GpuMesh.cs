using System.Buffers;
using static Platform.Graphics.GlDriver;

namespace Platform.Graphics;

/// <summary>Corners and triangles on the graphics card.</summary>
internal sealed unsafe class GpuMesh
{
    readonly GlObject array = new(GlKind.VertexArray);
    readonly GlObject corners = new(GlKind.Buffer);
    readonly GlObject indices = new(GlKind.Buffer);
    GlObject? bones;

    /// <summary>Attributes that were read before, a bit for each.</summary>
    int known;

    public GpuMesh()
    {
        GL.BindVertexArray(array);
        ReadCorners(corners, 0);
        GL.BindBuffer(ElementBuffer, indices);
    }

    public int IndexCount { get; private set; }

    /// <summary>The version of the mesh that was uploaded last.</summary>
    public int Version { get; set; } = -1;

    public void Upload(ReadOnlySpan<MeshVertex> vertices, ReadOnlySpan<uint> triangles)
    {
        GL.BindVertexArray(array);
        Fill(ArrayBuffer, corners, vertices, StaticDraw);
        Fill(ElementBuffer, indices, triangles, StaticDraw);
        IndexCount = triangles.Length;
    }

    public void UploadBones(ReadOnlySpan<BoneWeight> weights)
    {
        var packed = ArrayPool<Vector3>.Shared.Rent(weights.Length);
        for (var i = 0; i < weights.Length; i++)
            packed[i] = new(weights[i].First, weights[i].Second, weights[i].Blend);
        GL.BindVertexArray(array);
        Fill<Vector3>(ArrayBuffer, bones ??= new(GlKind.Buffer), packed.AsSpan(0, weights.Length), StaticDraw);
        ArrayPool<Vector3>.Shared.Return(packed);
        Attribute(9, 3, Float, sizeof(Vector3), 0);
    }

    public void Draw(int start, int count)
    {
        GL.BindVertexArray(array);
        GL.DrawElements(Triangles, count, UnsignedInt, start * sizeof(uint));
        Count(count);
    }

    /// <summary>Several stretches in one call.</summary>
    public void Draw(IndexRuns runs)
    {
        GL.BindVertexArray(array);
        fixed (int* counts = runs.Counts)
            fixed (nint* offsets = runs.Offsets)
                GL.MultiDrawElements(Triangles, counts, UnsignedInt, offsets, runs.Counts.Length);
        Count(runs.Total);
    }

    /// <summary>The same triangles with corners that were written for this picture.</summary>
    public void Draw(int count, PicturePlace newCorners)
    {
        GL.BindVertexArray(array);
        ReadCorners(newCorners.Buffer, newCorners.At);
        GL.DrawElements(Triangles, count, UnsignedInt, 0);
        Count(count);
    }

    /// <summary>Once for each instance from the given one on.</summary>
    public void Draw(int start, int count, PicturePlace instances, int firstInstance, int instanceCount)
    {
        GL.BindVertexArray(array);
        GL.BindBuffer(ArrayBuffer, instances.Buffer);
        var offset = instances.At + firstInstance * sizeof(Instance);
        for (var row = 0; row < 3; row++)
            Attribute((uint)(4 + row), 4, Float, sizeof(Instance), offset + row * sizeof(Vector4), perInstance: true);
        Attribute(7, 4, UnsignedByte, sizeof(Instance), offset + 48, perInstance: true);
        Attribute(8, 4, SignedByte, sizeof(Instance), offset + 52, perInstance: true);
        GL.DrawElementsInstanced(Triangles, count, UnsignedInt, start * sizeof(uint), instanceCount);
        Count(count * instanceCount);
    }

    public static void Fill<T>(uint target, GlObject buffer, ReadOnlySpan<T> data, uint usage) where T : unmanaged
    {
        GL.BindBuffer(target, buffer);
        fixed (T* first = data)
        {
            // In two steps: a driver with a thread of its own stops for it when many are reserved and filled in one.
            GL.BufferData(target, data.Length * sizeof(T), null, usage);
            GL.BufferSubData(target, 0, data.Length * sizeof(T), first);
        }
    }

    /// <summary>A place, a direction with the sheen, a colour, and a place on the texture, as the shaders number them.</summary>
    void ReadCorners(uint buffer, int offset)
    {
        GL.BindBuffer(ArrayBuffer, buffer);
        Attribute(0, 3, Float, MeshVertex.Size, offset);
        Attribute(1, 4, SignedByte, MeshVertex.Size, offset + 12);
        Attribute(2, 4, UnsignedByte, MeshVertex.Size, offset + 16);
        Attribute(3, 2, Float, MeshVertex.Size, offset + 20);
    }

    /// <param name="index">Its location in surface.glsl. What isn't a float arrives there as a share of 1.</param>
    void Attribute(uint index, int parts, uint type, int stride, int offset, bool perInstance = false)
    {
        GL.VertexAttribPointer(index, parts, type, type == Float ? (byte)0 : (byte)1, stride, offset);
        if ((known & 1 << (int)index) != 0)
            return;
        known |= 1 << (int)index;
        GL.EnableVertexAttribArray(index);
        if (perInstance)
            GL.VertexAttribDivisor(index, 1);
    }

    static void Count(int indexCount)
    {
        RenderStatistics.DrawCalls++;
        RenderStatistics.Triangles += indexCount / 3;
    }
}
