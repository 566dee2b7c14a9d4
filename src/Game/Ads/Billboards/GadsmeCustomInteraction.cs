namespace App.Util.Ads;

/// <summary>What a network left of its own controls. All but the flag counts for nothing yet.</summary>
public sealed class GadsmeCustomInteraction : Component
{
    static readonly Kept<bool> hasAds = new(() => false);

    public SceneObject? mainCamera;
    public Image? screenPad;
    public SceneObject? gadsmeCustomInteraction;
    public int layerMask;
    public bool Main;
    public int CustomInteractionIndex;
    public int index;
    public bool gadsmeNotInteraction;

    /// <summary>The network has sent something to show.</summary>
    public static bool GadsmeHasAds
    {
        get => hasAds.Value;
        set => hasAds.Value = value;
    }
}
