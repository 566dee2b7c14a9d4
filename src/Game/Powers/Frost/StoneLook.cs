namespace App.Powers;

/// <summary>Exchanges the surfaces of a whole person or vehicle, and knows what they were.</summary>
sealed class StoneLook
{
    readonly record struct Dress(Renderer Renderer, Material[] Own);

    readonly List<Dress> materialsMem = [];

    /// <summary>Flames, sparks and the soft shadow on the ground stay what they are.</summary>
    public StoneLook(IEnumerable<Renderer> targetRenderers)
    {
        foreach (var renderer in targetRenderers)
            if (renderer.Exists() && renderer is MeshRenderer or SkinnedMeshRenderer && !renderer.material.decal)
                materialsMem.Add(new(renderer, renderer.materials));
    }

    /// <summary>What particles come from: the one with the longest sides.</summary>
    public Renderer? Largest => materialsMem.Select(dress => dress.Renderer).Where(static renderer => renderer.Exists())
        .MaxBy(static renderer => renderer.Bounds.Size.X + renderer.Bounds.Size.Y + renderer.Bounds.Size.Z);

    public void Wear(Material surface)
    {
        foreach (var (renderer, own) in materialsMem)
            if (renderer.Exists())
                renderer.materials = [.. own.Select(_ => surface)];
    }

    public void TakeOff()
    {
        foreach (var (renderer, own) in materialsMem)
            if (renderer.Exists())
                renderer.materials = own;
    }
}
