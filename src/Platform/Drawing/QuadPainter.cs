/*
 * Gathers quads from the visible drawables into batches and draws these by their material's queue.
 * A batch filled elsewhere, as by RoomSurround, goes straight to the second Draw. Either way the
 * brush must have begun its pass, for Dip reads what Begin set.
 */
using Platform.Graphics;
using static Platform.Graphics.GlDriver;

namespace Platform.Drawing;

/// <summary>Draws particles, lines and marks, which bring new corners for every picture.</summary>
internal sealed unsafe class QuadPainter(SurfaceBrush brush, PictureMemory memory, SolidDepth solids)
{
    static readonly Comparison<QuadBatch> byQueue = (a, b) => a.Material.queue.CompareTo(b.Material.queue);

    readonly DrawList list = new();
    readonly GpuMesh quads = new();
    int indexedQuads;

    public void Draw(ScenePass pass)
    {
        list.Begin(pass.View.Camera);
        foreach (var drawable in RenderWorld.Drawables)
            if (pass.View.Shows(drawable.Bounds, drawable.Object.Layer, 0, float.MaxValue) && pass.Volume.Sees(drawable.Bounds))
                drawable.Draw(list, pass.View.Camera);
        // Not a stable sort: batches of equal queue may change places.
        list.Batches.Sort(byQueue);
        // Taken once, before the first soft batch makes the brush bind this copy.
        if (list.Batches.Exists(static batch => batch.IsSoft))
            solids.Take(pass);
        foreach (var batch in list.Batches)
            Draw(batch);
    }

    public void Draw(QuadBatch batch)
    {
        if (batch.Count == 0)
            return;
        // Batches share the indices, which depend only on a quad's number: after 10 quads 20 are
        // ready, so 15 upload nothing.
        if (batch.Count > indexedQuads)
            quads.Upload([], QuadIndices(batch.Count));
        batch.Vertices.CopyTo(memory.Take<MeshVertex>(batch.Vertices.Length, out var corners));
        memory.Send();
        brush.Dip(brush.Shadows | brush.Lamps | (batch.IsSoft ? SurfaceTraits.Soft : 0), Look.Of(batch.Material), oneSided: false);
        quads.Draw(batch.Count * 6, corners);
    }

    uint[] QuadIndices(int count)
    {
        indexedQuads = count * 2;
        var indices = new uint[indexedQuads * 6];
        for (uint quad = 0; quad < indexedQuads; quad++)
            ((ReadOnlySpan<uint>)[0, 1, 2, 0, 2, 3]).CopyTo(indices.AsSpan((int)quad * 6));
        // Four corners a quad: index 7, in the second quad, goes from 1 to 5.
        for (var i = 0; i < indices.Length; i++)
            indices[i] += (uint)(i / 6 * 4);
        return indices;
    }
}
