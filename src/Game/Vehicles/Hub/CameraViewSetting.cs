namespace App.Vehicles;

/// <summary>Where the vehicle camera stands. Metres and degrees.</summary>
public sealed class CameraViewSetting
{
    /// <summary>Counts for nothing yet.</summary>
    public List<Transform> cameraViews = [];

    /// <summary>Behind the vehicle.</summary>
    public float distance = 5;

    /// <summary>Above the vehicle.</summary>
    public float height = 1;

    /// <summary>Counts for nothing yet: the camera's pitch has the same limits in all vehicles.</summary>
    public float angle = 20;
}
