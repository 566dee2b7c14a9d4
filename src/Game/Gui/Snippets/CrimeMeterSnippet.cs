namespace App.GUI;

/// <summary>How badly the hero is wanted.</summary>
public sealed class CrimeMeterSnippet : BaseSnippet
{
    /// <summary>Switched on one by one.</summary>
    public SceneObject?[] stars = new SceneObject?[5];

    protected override void OnRefresh(bool force)
    {
        if (!VarIsDirty(vars.crimeStarCount))
            return;
        for (var i = 0; i < stars.Length; i++)
            stars[i].SetActiveSafe(i < vars.crimeStarCount.Value);
    }
}
