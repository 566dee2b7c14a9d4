namespace App.Player;

/// <summary>Shows what lies in front in a row of things for sale.</summary>
public sealed class GunShopCamera : Component
{
    /// <summary>Metres from which on nobody wants to watch the way there.</summary>
    const float Farthest = 30;

    /// <summary>Metres and degrees a second.</summary>
    public float speed = 5, rotationSpeed = 20;
    public Transform? initPosition;

    public GunSliderControl? sliderControl { get; set; }

    protected override void OnEnabled()
    {
        Transform.SnapTo(initPosition);
        if (sliderControl.Exists() && Vector3.Distance(Transform.Position, sliderControl.TargetCameraPosition) > Farthest)
            Transform.SetPose(sliderControl.TargetCameraPosition, sliderControl.TargetCameraRotation);
    }

    protected override void OnFrame()
    {
        if (sliderControl.Exists())
            Transform.GlideTo(sliderControl.TargetCameraPosition, sliderControl.TargetCameraRotation, speed, rotationSpeed);
    }
}
