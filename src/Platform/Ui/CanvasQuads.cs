/*
 * Keeps one canvas's quads in a vertex array with a corner and an index buffer, and draws batches
 * of them. The constructor ties both buffers to the array; Use binds it and refills what is out of
 * date. Draw is static and takes whatever array is bound, so Use must come first.
 */
using Platform.Graphics;
using static Platform.Graphics.GlDriver;

namespace Platform.Ui;

/// <summary>The quads of one canvas on the graphics card, sent again only after the canvas was drawn anew.</summary>
internal sealed unsafe class CanvasQuads
{
    readonly GlObject array = new(GlKind.VertexArray);
    readonly GlObject corners = new(GlKind.Buffer);
    readonly GlObject indices = new(GlKind.Buffer);
    int version = -1;
    int indexedQuads;

    public CanvasQuads()
    {
        GL.BindVertexArray(array);
        GL.BindBuffer(ArrayBuffer, corners);
        Attribute(0, 3, Float, 0);
        Attribute(1, 2, Float, 12);
        Attribute(2, 4, UnsignedByte, 20);
        // The vertex array remembers this binding, so Draw needs only the array.
        GL.BindBuffer(ElementBuffer, indices);
    }

    public void Use(CanvasMesh mesh)
    {
        GL.BindVertexArray(array);
        if (version == mesh.Version)
            return;
        version = mesh.Version;
        GpuMesh.Fill(ArrayBuffer, corners, mesh.Vertices, StreamDraw);
        // Four corners make a quad. Room is doubled: 10 quads index 20, and the next refill comes
        // at 21.
        if (mesh.Vertices.Length / 4 > indexedQuads)
            Index(mesh.Vertices.Length / 4 * 2);
    }

    public static void Draw(in UiBatch batch)
    {
        // The last argument counts bytes: FirstQuad 3 starts at 3 * 6 * 4 = 72.
        GL.DrawElements(Triangles, batch.QuadCount * 6, UnsignedInt, batch.FirstQuad * 6 * sizeof(uint));
        RenderStatistics.DrawCalls++;
        RenderStatistics.Triangles += batch.QuadCount * 2;
    }

    void Index(int quads)
    {
        indexedQuads = quads;
        var order = new uint[quads * 6];
        // Quad 1 (i from 6 to 11) gets 4, 5, 6, 4, 6, 7: two triangles that share a diagonal.
        for (var i = 0; i < order.Length; i++)
            order[i] = (uint)(i / 6 * 4) + (uint)((i % 6) switch { 0 or 3 => 0, 1 => 1, 2 or 4 => 2, _ => 3 });
        GpuMesh.Fill<uint>(ElementBuffer, indices, order, StaticDraw);
    }

    static void Attribute(uint index, int parts, uint type, int offset)
    {
        GL.EnableVertexAttribArray(index);
        // Bytes are normalized, so 255 reaches the shader as 1; floats pass unchanged.
        GL.VertexAttribPointer(index, parts, type, type == Float ? (byte)0 : (byte)1, sizeof(UiVertex), offset);
    }
}
