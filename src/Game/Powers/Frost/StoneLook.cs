using Engine.Particles.Emitters;

namespace App.Powers;

/// <summary>Exchanges the surfaces of a whole person or vehicle, and knows what they were.</summary>
sealed class StoneLook
{
    readonly record struct Dress(Renderer Renderer, Material[] Own);

    readonly List<Dress> materialsMem = [];

    /// <param name="target">Its flames, sparks and soft shadow on the ground stay what they are.</param>
    /// <param name="effect">Its particles come from there.</param>
    public StoneLook(SceneObject target, Component effect)
    {
        // Those who belong to a place never walk.
        var renderers = target.TryFind(out VehicleComponents? vehicle) ? vehicle.AllRenderers
            : target.Find<CharacterControl>().OrNull()?.AllRenderers ?? [.. target.FindAllBelow<Renderer>(includeInactive: true)];
        foreach (var renderer in renderers)
            if (renderer.Exists() && renderer is MeshRenderer or SkinnedMeshRenderer && !renderer.material.decal)
                materialsMem.Add(new(renderer, OwnOf(renderer)));
        foreach (var system in effect.FindAllBelow<ParticleSystem>(includeInactive: true))
            system.shape = new MeshShape { renderer = Largest };
    }

    /// <summary>The one with the longest sides.</summary>
    Renderer? Largest => materialsMem.Select(dress => dress.Renderer).Where(static renderer => renderer.Exists())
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

    /// <summary>Without the fire or frost that lies over it just then: those go by themselves.</summary>
    static Material[] OwnOf(Renderer renderer)
    {
        var mesh = renderer is SkinnedMeshRenderer skin ? skin.mesh : ((MeshRenderer)renderer).mesh;
        var parts = mesh?.Submeshes.Length ?? int.MaxValue;
        return renderer.materials.Length <= parts ? renderer.materials : renderer.materials[..parts];
    }
}
