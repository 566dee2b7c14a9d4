namespace Engine.Rendering;

/// <summary>
/// Collects the quads of one camera's picture, one batch a material. Everything is reused for the next picture.
/// </summary>
public sealed class DrawList
{
    readonly Dictionary<Material, QuadBatch> byMaterial = [];

    Camera? camera;

    internal List<QuadBatch> Batches { get; } = [];

    /// <summary>Texture, blending, glow and haze come from the material.</summary>
    public QuadBatch Batch(Material material)
    {
        if (!byMaterial.TryGetValue(material, out var batch))
        {
            byMaterial[material] = batch = new(material);
            Batches.Add(batch);
            batch.Begin(camera!);
        }
        return batch;
    }

    internal void Begin(Camera camera)
    {
        this.camera = camera;
        // Materials that come and go must not pile up here.
        for (var i = Batches.Count - 1; i >= 0; i--)
            if (!Batches[i].Begin(camera))
            {
                byMaterial.Remove(Batches[i].Material);
                Batches.RemoveAt(i);
            }
    }
}
