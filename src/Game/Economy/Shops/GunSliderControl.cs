namespace App.Shop.GunSlider;

/// <summary>A row of things for sale that the camera follows.</summary>
public sealed class GunSliderControl : Component
{
    /// <summary>Where the camera stands for the thing in front.</summary>
    public Vector3 TargetCameraPosition => default; // open

    public Quaternion TargetCameraRotation => default; // open
}
