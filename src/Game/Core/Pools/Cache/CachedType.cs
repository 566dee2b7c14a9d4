namespace App.Core;

/// <summary>So many copies of a template that wait for their use.</summary>
public sealed class CachedType
{
    public SceneObject template = null!;
    public int cacheSize;

    /// <summary>Its copies belong on the screen.</summary>
    public bool isCanvas;

    /// <summary>From the main camera, in metres: farther away nobody would see it. -1 has no limit.</summary>
    public float activateDistance = -1;

    public SceneObject[] allItems = [];
    public CachedItem[] allCached = [];
}
