namespace App.Scenery;

/// <summary>Left over from a network's own start: it goes as soon as it comes.</summary>
public sealed class GadsmeInit : Component
{
    public Camera? mainCamera;
    public SceneObject? AdmixBannerParent;
    public List<SceneObject> AdmixBanners = [];
    public SceneObject? ActivadedMeshes, gadsmeCustomInteraction;
    public bool menu;

    protected override void OnCreated() => Object.Destroy();
}
