using App.Util.Ads;

namespace App.Scenery;

/// <summary>Shows something exactly as long as its own surface is switched on, or the network has sent a picture.</summary>
public sealed class AdmixVidibleMesh : Component
{
    public SceneObject? ActivadedMeshes;

    protected override void OnFirstFrame() => Invoke(Check, 1, every: 1);

    void Check() => ActivadedMeshes.SetActiveSafe(
        GadsmeCustomInteraction.GadsmeHasAds || Find<MeshRenderer>().OrNull() is { Enabled: true });
}
