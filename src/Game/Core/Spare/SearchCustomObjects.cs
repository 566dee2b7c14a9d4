namespace App.Core;

/// <summary>Collects objects of the scene by their names.</summary>
public sealed class SearchCustomObjects : Component
{
    /// <summary>The names.</summary>
    public string[] Find = [];

    /// <summary>In the same order; null where the scene has none.</summary>
    public List<SceneObject?> FindObjects = [];

    protected override void OnFirstFrame() => FindObjects.AddRange(Find.Select(World.FindByName));
}
