namespace App.Vehicles;

/// <summary>Where the vehicle camera stands. Metres and degrees.</summary>
public sealed class CameraViewSetting
{
    public const float UsualPitch = 9;

    /// <summary>Counts for nothing yet.</summary>
    public List<Transform> cameraViews = [];

    /// <summary>Behind the vehicle.</summary>
    public float distance = 5;

    /// <summary>Above the vehicle.</summary>
    public float height = 1;

    /// <summary>Before its middle: the driver of a long one sees what stands before its nose.</summary>
    public float ahead;

    /// <summary>Degrees that it looks down while nobody looks around: the more, the less of the street a high roof hides.</summary>
    public float pitch = UsualPitch;

    /// <summary>Degrees by which the camera rises over a high roof: its driver sees who stands before it.</summary>
    public float rise;

    /// <summary>Before its middle: up to there a high vehicle opens before what it hides from its driver.</summary>
    public float nose;

    /// <summary>Counts for nothing yet: the camera's pitch has the same limits in all vehicles.</summary>
    public float angle = 20;
}
