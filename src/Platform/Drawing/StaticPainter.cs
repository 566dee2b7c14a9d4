using System.Diagnostics;
using Platform.Graphics;

namespace Platform.Drawing;

/// <summary>
/// Draws the merged blocks in view, near ones first, so that they hide pixels of the far ones before those cost work.
/// </summary>
internal sealed class StaticPainter(SurfaceBrush brush, MeshStore meshes)
{
    StaticBlock[] seen = new StaticBlock[64];
    float[] distances = new float[64];
    readonly IndexRuns shadowed = new(), open = new(), shadowedNear = new(), openNear = new();
    readonly Stopwatch building = new();

    /// <summary>
    /// For pictures that nobody sees: only what is new is drawn, so that the card knows it, and waits for another picture when this
    /// one has spent so much time. Unset, all is drawn.
    /// </summary>
    public float? MostMilliseconds { get; set; }

    public void Draw(ScenePass pass)
    {
        var count = Collect(pass);
        Array.Sort(distances, seen, 0, count);
        building.Reset();
        for (var i = 0; i < count; i++)
        {
            if (seen[i].IsStale && building.Elapsed.TotalMilliseconds > MostMilliseconds)
            {
                RenderStatistics.Unready++;
                continue;
            }
            var isNew = seen[i].IsStale;
            building.Start();
            var mesh = meshes.Of(seen[i]);
            building.Stop();
            var look = seen[i].Key.Surface is { } surface ? Look.Of(surface) : Look.Carried;
            if (MostMilliseconds is not null && !isNew)
            {
                // Nothing is drawn, but more of its texture is sent.
                brush.Dip(SurfaceTraits.None, look);
                continue;
            }
            FindRuns(pass, seen[i]);
            var lamps = brush.LampsOn(seen[i].Bounds);
            Draw(mesh, shadowed, lamps | SurfaceTraits.Shadows, look);
            Draw(mesh, open, lamps, look);
            Draw(mesh, shadowedNear, lamps | SurfaceTraits.Shadows | SurfaceTraits.Yielding, look);
            Draw(mesh, openNear, lamps | SurfaceTraits.Yielding, look);
        }
        // Blocks of a scene that is gone would stay on the card.
        Array.Clear(seen, 0, count);
    }

    void FindRuns(ScenePass pass, StaticBlock block)
    {
        shadowed.Clear();
        open.Clear();
        shadowedNear.Clear();
        openNear.Clear();
        // Only what is before the hero can be in the way.
        var reach = block.Key.Surface is null or { yields: true } ? pass.OpensWithin : 0;
        foreach (ref readonly var piece in block.Pieces)
        {
            if (!pass.Shows(piece.Bounds))
                continue;
            var isOpen = brush.ShadowsOn(piece.Bounds) == 0;
            var isNear = reach > 0 && piece.Bounds.Distance(pass.View.Eye) < reach;
            var inShade = isNear ? openNear : open;
            var runs = isOpen ? inShade : isNear ? shadowedNear : shadowed;
            if (block.Key.Surface is { doubleSided: true })
                runs.Add(piece.Start, piece.Count);
            else
                AddSides(pass, piece, runs, inShade);
        }
    }

    /// <summary>Without those that turn their back. On those that turn it to the sun no shadow has to be looked for.</summary>
    static void AddSides(ScenePass pass, in StaticPiece piece, IndexRuns runs, IndexRuns inShade)
    {
        var start = piece.Start;
        for (var side = 0; side < SideCounts.Length; side++)
        {
            var count = piece.Sides[side];
            if (count > 0 && pass.Faces((Facing)side, piece.Bounds))
                (pass.IsInShade((Facing)side) ? inShade : runs).Add(start, count);
            start += count;
        }
    }

    void Draw(GpuMesh mesh, IndexRuns runs, SurfaceTraits traits, in Look look)
    {
        if (runs.Total == 0)
            return;
        brush.Dip(traits, look);
        mesh.Draw(runs);
    }

    int Collect(ScenePass pass)
    {
        var count = 0;
        foreach (var block in RenderWorld.Statics.Blocks)
        {
            if (pass.IsShadow && !block.Key.CastsShadow || !block.IsShownBy(pass.View) || !pass.Shows(block.Bounds))
                continue;
            if (count == seen.Length)
            {
                Array.Resize(ref seen, count * 2);
                Array.Resize(ref distances, count * 2);
            }
            seen[count] = block;
            distances[count++] = block.Bounds.Distance(pass.View.Eye);
        }
        return count;
    }
}
