using Engine.Navigation.Baking;
using Engine.Navigation.Ground;

namespace Engine.Navigation;

/// <summary>
/// Gives its scene a navigation mesh, baked from all colliders that stand still. The mesh is there before any other component
/// is created. Scenes that load in the background bake there as well.
/// </summary>
[CreationOrder(-10_000)]
public sealed class NavigationSurface : Component
{
    public NavigationSettings settings = new();

    /// <summary>One bit for each layer whose colliders count.</summary>
    public int layers = ~(1 << Layers.Water);

    WalkMesh? mesh;

    /// <summary>Where baked meshes are kept between runs; without one every scene is baked anew.</summary>
    public static string? CacheFolder { get; set; }

    /// <summary>Bakes for a scene that is still dormant; may run on any thread.</summary>
    internal static void Prepare(string scene, IReadOnlyList<SceneObject> roots)
    {
        foreach (var root in roots)
            if (root.TryFindBelow(out NavigationSurface? surface))
                surface.Bake(scene, roots);
    }

    protected override void OnCreated()
    {
        if (mesh is null)
            Bake(SceneLoader.ActiveScene.Name, World.Roots);
        NavigationMesh.Current = mesh;
    }

    protected override void OnDestroyed()
    {
        if (NavigationMesh.Current == mesh)
            NavigationMesh.Current = null;
    }

    void Bake(string scene, IReadOnlyList<SceneObject> roots)
    {
        var geometry = SceneGeometry.Collect(roots, layers);
        mesh = CacheFolder is { } folder
            ? BakeCache.LoadOrBake(Path.Combine(folder, $"{scene}.ground"), geometry, settings)
            : MeshBaker.Bake(geometry, settings);
    }
}
