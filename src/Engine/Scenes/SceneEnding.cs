namespace Engine.Scenes;

/// <summary>
/// The end of a scene, over as many frames as it takes. What stands among scenery goes piece by piece, everything else root by root.
/// </summary>
sealed class SceneEnding(IEnumerable<SceneObject> ending)
{
    readonly SceneObject[] roots = [.. ending.OrderBy(root => root.EndsLast)];
    readonly List<SceneObject> pieces = [];
    int ended;

    public bool IsOver => ended == roots.Length;

    /// <summary>As much as there is time for.</summary>
    public void Advance(double milliseconds)
    {
        var allowance = new Allowance(milliseconds);
        while (!IsOver && allowance.AllowsMore())
            if (roots[ended] is { IsDestroyed: false, Children.Count: > 0 } root && SceneryChange.IsStill(root))
                EndPiece(root.Children[^1]);
            else
                roots[ended++].DestroyNow();
    }

    /// <summary>Whoever still remembers one thing of it shall not hold the whole scene in memory.</summary>
    public void FallApart()
    {
        foreach (var part in pieces.Concat(roots))
            part.FallApart();
    }

    void EndPiece(SceneObject piece)
    {
        pieces.Add(piece);
        piece.DestroyNow();
    }
}
