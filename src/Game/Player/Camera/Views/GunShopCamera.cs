namespace App.Player;

/// <summary>Shows what lies in front in a row of things for sale.</summary>
public sealed class GunShopCamera : Component
{
    /// <summary>Metres and degrees a second.</summary>
    public float speed = 5, rotationSpeed = 20;
    public Transform? initPosition;

    public GunSliderControl? sliderControl { get; set; }

    protected override void OnEnabled() => Transform.SnapTo(initPosition);

    protected override void OnFrame()
    {
        if (sliderControl.Exists())
            Transform.GlideTo(sliderControl.TargetCameraPosition, sliderControl.TargetCameraRotation, speed, rotationSpeed);
    }
}
