using System.Diagnostics;

namespace Platform.Drawing;

/// <summary>
/// Draws the merged blocks in view, near ones first, so that they hide pixels of the far ones before those cost work.
/// </summary>
internal sealed class StaticPainter(SurfaceBrush brush, MeshStore meshes)
{
    StaticBlock[] seen = new StaticBlock[64];
    float[] distances = new float[64];
    readonly Stopwatch building = new();

    /// <summary>What is new waits for another picture when this one has spent so much on it; unset, all is drawn.</summary>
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
            building.Start();
            var mesh = meshes.Of(seen[i]);
            building.Stop();
            brush.Dip(SurfaceTraits.None, seen[i].Key.Surface is { } surface ? Look.Of(surface) : Look.Carried);
            mesh.Draw(0, mesh.IndexCount);
        }
    }

    int Collect(ScenePass pass)
    {
        var count = 0;
        foreach (var block in RenderWorld.Statics.Blocks)
        {
            if (pass.IsShadow && !block.Key.CastsShadow || !block.IsShownBy(pass.View) || !pass.Volume.Sees(block.Bounds)
                || !pass.IsShadow && pass.View.Hidden.Covers(block.Bounds))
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
