namespace App.GUI;

/// <summary>The air that is left; there only while some is missing.</summary>
public sealed class OxygenSnippet : BaseSnippet
{
    public SceneObject oxygenParent = null!;
    public ProgressBar oxygenBar = null!;

    protected override void OnRefresh(bool force)
    {
        if (!VarIsDirty(vars.player.oxygen))
            return;
        oxygenParent.Active = vars.player.oxygen.Value < 1;
        oxygenBar.SetProgress(vars.player.oxygen.Value);
    }
}
