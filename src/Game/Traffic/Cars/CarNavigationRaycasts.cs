namespace App.Traffic;

/// <summary>Six rays with which a car feels its way off the lanes.</summary>
public sealed class CarNavigationRaycasts : Component
{
    public int fullMask;
    public float distance;
    public float middleRayDistance;
    public float backRayDistance;

    /// <summary>Each looks along its own forward axis.</summary>
    public Transform? frontMiddlePoint, frontLeftPoint0, frontLeftPoint1, frontRightPoint0, frontRightPoint1, backMiddlePoint;

    public void SetDelay(float seconds) { } // open
}
