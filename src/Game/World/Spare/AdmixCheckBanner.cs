namespace App.Scenery;

/// <summary>Lets something in the scene switch a board on and off.</summary>
public sealed class AdmixCheckBanner : Component
{
    public SceneObject? AdmixBanner;

    public void SetVisible(bool isVisible) => AdmixBanner.SetActiveSafe(isVisible);
}
