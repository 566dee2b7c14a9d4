using System.Diagnostics;
using Platform.Graphics;

namespace Platform.Drawing;

/// <summary>
/// The player only has to turn round to see what the card doesn't know yet, and all of it in one picture would make him wait. So what is
/// around him is brought there before, what is near first: at once while nobody sees the world, later a little with every picture.
/// </summary>
internal sealed class Foresight(MeshStore meshes)
{
    /// <summary>For each picture that is seen.</summary>
    const float Milliseconds = 1;
    const int Pixels = 60_000;

    /// <summary>Metres within which all has to be there before the player first looks.</summary>
    const float Near = 250;

    /// <summary>Single things and surfaces that are looked at with every picture.</summary>
    const int Pieces = 200;

    readonly Stopwatch clock = new();
    int mover, surface;

    /// <param name="milliseconds">For a picture that nobody sees. What is near and still has to wait counts as unready then.</param>
    public void Look(CameraView view, float? milliseconds)
    {
        var unready = RenderStatistics.Unready;
        if (milliseconds is null)
            GpuTexture.PixelsLeft = Pixels;
        var next = Fetch(view, milliseconds ?? Milliseconds);
        if (milliseconds is null)
            GpuTexture.PixelsLeft = int.MaxValue;
        var isLate = milliseconds is not null && next is not null && next.Bounds.Distance(view.Eye) < Near;
        RenderStatistics.Unready = isLate ? unready + 1 : unready;
    }

    /// <summary>Answers what comes next.</summary>
    StaticBlock? Fetch(CameraView view, float milliseconds)
    {
        clock.Restart();
        var next = Nearest(view);
        for (; next is not null && HasTime(milliseconds); next = Nearest(view))
            meshes.Of(next);
        var (movers, blocks) = (RenderWorld.Movers, RenderWorld.Statics.Blocks);
        for (var i = Math.Min(Pieces, movers.Count); i > 0 && HasTime(milliseconds); i--)
        {
            mover = (mover + 1) % movers.Count;
            Meet(movers[mover]);
        }
        for (var i = Math.Min(Pieces, blocks.Count); i > 0 && HasTime(milliseconds); i--)
        {
            surface = (surface + 1) % blocks.Count;
            Meet(blocks[surface].Key.Surface);
        }
        return next;
    }

    bool HasTime(float milliseconds) => clock.Elapsed.TotalMilliseconds < milliseconds;

    /// <summary>Of the blocks that would be seen if he looked there.</summary>
    static StaticBlock? Nearest(CameraView view)
    {
        var (nearest, least) = (default(StaticBlock), float.MaxValue);
        foreach (var block in RenderWorld.Statics.Blocks)
            if (block.IsStale && block.Bounds.Distance(view.Eye) is var distance && distance < least && block.IsShownBy(view))
                (nearest, least) = (block, distance);
        return nearest;
    }

    void Meet(Renderer renderer)
    {
        if (MeshStore.MeshOf(renderer) is not { } mesh)
            return;
        meshes.Of(mesh);
        foreach (var material in renderer.materials)
            Meet(material);
    }

    static void Meet(Material? surface)
    {
        if (surface?.texture is { } texture)
            GpuTexture.IdOf(texture);
    }
}
