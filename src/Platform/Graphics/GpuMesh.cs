using static Platform.Graphics.GlDriver;

namespace Platform.Graphics;

/// <summary>Corners and triangles on the graphics card.</summary>
internal sealed unsafe class GpuMesh
{
    readonly GlObject array = new(GlKind.VertexArray);
    readonly GlObject corners = new(GlKind.Buffer);
    readonly GlObject indices = new(GlKind.Buffer);
    GlObject? bones;

    public GpuMesh()
    {
        GL.BindVertexArray(array);
        GL.BindBuffer(ArrayBuffer, corners);
        Attribute(0, 3, Float, MeshVertex.Size, 0);
        Attribute(1, 4, SignedByte, MeshVertex.Size, 12);
        Attribute(2, 4, UnsignedByte, MeshVertex.Size, 16);
        Attribute(3, 2, Float, MeshVertex.Size, 20);
        GL.BindBuffer(ElementBuffer, indices);
    }

    public int IndexCount { get; private set; }

    /// <summary>The version of the mesh that was uploaded last.</summary>
    public int Version { get; set; } = -1;

    public void Upload(ReadOnlySpan<MeshVertex> vertices, ReadOnlySpan<uint> triangles, uint usage = StaticDraw)
    {
        GL.BindVertexArray(array);
        Fill(ArrayBuffer, corners, vertices, usage);
        if (triangles.Length == 0)
            return;
        Fill(ElementBuffer, indices, triangles, usage);
        IndexCount = triangles.Length;
    }

    public void UploadBones(ReadOnlySpan<BoneWeight> weights)
    {
        var packed = new Vector3[weights.Length];
        for (var i = 0; i < packed.Length; i++)
            packed[i] = new(weights[i].First, weights[i].Second, weights[i].Blend);
        GL.BindVertexArray(array);
        Fill<Vector3>(ArrayBuffer, bones ??= new(GlKind.Buffer), packed, StaticDraw);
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

    /// <summary>Once for each instance in the stream from the given one on.</summary>
    public void Draw(int start, int count, GlObject instances, int firstInstance, int instanceCount)
    {
        GL.BindVertexArray(array);
        GL.BindBuffer(ArrayBuffer, instances);
        var offset = firstInstance * sizeof(Instance);
        for (var row = 0; row < 3; row++)
            Attribute((uint)(4 + row), 4, Float, sizeof(Instance), offset + row * sizeof(Vector4), 1);
        Attribute(7, 4, UnsignedByte, sizeof(Instance), offset + 48, 1);
        Attribute(8, 4, SignedByte, sizeof(Instance), offset + 52, 1);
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

    static void Attribute(uint index, int parts, uint type, int stride, int offset, uint perInstance = 0)
    {
        GL.EnableVertexAttribArray(index);
        GL.VertexAttribPointer(index, parts, type, type == Float ? (byte)0 : (byte)1, stride, offset);
        if (perInstance > 0)
            GL.VertexAttribDivisor(index, perInstance);
    }

    static void Count(int indexCount)
    {
        RenderStatistics.DrawCalls++;
        RenderStatistics.Triangles += indexCount / 3;
    }
}
