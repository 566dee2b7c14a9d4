namespace Engine.Scenes;

/// <summary>
/// The end of a scene, over as many frames as it takes. What stands among scenery goes piece by piece, everything else root by root.
/// </summary>
sealed class SceneEnding(IEnumerable<SceneObject> ending)
{
    readonly SceneObject[] roots = [.. ending.OrderBy(root => root.EndsLast)];
    int ended;

    public bool IsOver => ended == roots.Length;

    /// <summary>As much as there is time for.</summary>
    public void Advance(double milliseconds)
    {
        var allowance = new Allowance(milliseconds);
        while (!IsOver && allowance.AllowsMore())
            if (roots[ended] is { IsDestroyed: false, Children.Count: > 0 } root && SceneryChange.IsStill(root))
                root.Children[^1].DestroyNow();
            else
                roots[ended++].DestroyNow();
    }
}
