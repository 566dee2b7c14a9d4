namespace App.GUI;

/// <summary>How badly the hero is wanted.</summary>
public sealed class CrimeMeterSnippet : BaseSnippet
{
    /// <summary>Switched on one by one.</summary>
    public SceneObject?[] stars = new SceneObject?[5];

    /// <summary>Beside the last star: how one loses it.</summary>
    public SceneObject? advice;

    /// <summary>Heard when one more is added.</summary>
    public AudioClip? newStar;

    int shown;

    protected override void OnRefresh(bool force)
    {
        if (!VarIsDirty(vars.crimeStarCount))
            return;
        if (!force && vars.crimeStarCount.Value > shown)
            ServiceLocator.Get<CameraSounds>().OrNull()?.PlayOneShot(newStar);
        shown = vars.crimeStarCount.Value;
        for (var i = 0; i < stars.Length; i++)
            stars[i].SetActiveSafe(i < shown);
        advice.SetActiveSafe(shown == 1);
    }
}
