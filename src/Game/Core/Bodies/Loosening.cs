namespace App.Util;

public static class Loosening
{
    /// <summary>
    /// Things that stand still are drawn as one with their neighbours. From now on this one moves and is drawn by itself.
    /// </summary>
    public static void Loosen(this SceneObject thing)
    {
        foreach (var renderer in thing.FindAllBelow<MeshRenderer>(includeInactive: true))
            renderer.isStatic = false;
    }
}
