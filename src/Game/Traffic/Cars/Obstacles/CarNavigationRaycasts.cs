namespace App.Traffic;

/// <summary>Six rays with which a car feels its way off the lanes.</summary>
public sealed class CarNavigationRaycasts : Component
{
    public int fullMask;

    /// <summary>Metres: of the side rays, the one ahead and the one back.</summary>
    public float distance;
    public float middleRayDistance;
    public float backRayDistance;

    /// <summary>Each looks along its own forward axis. 0 is the inner one, 1 the outer.</summary>
    public Transform? frontMiddlePoint, frontLeftPoint0, frontLeftPoint1, frontRightPoint0, frontRightPoint1, backMiddlePoint;

    ClimbRaycast[] all = [];

    public ClimbRaycast FrontMiddle { get; private set; } = new();
    public ClimbRaycast FrontLeft0 { get; private set; } = new();
    public ClimbRaycast FrontLeft1 { get; private set; } = new();
    public ClimbRaycast FrontRight0 { get; private set; } = new();
    public ClimbRaycast FrontRight1 { get; private set; } = new();
    public ClimbRaycast BackMiddle { get; private set; } = new();

    protected override void OnCreated()
    {
        Prepare(FrontMiddle, frontMiddlePoint, middleRayDistance);
        Prepare(FrontLeft0, frontLeftPoint0, distance);
        Prepare(FrontLeft1, frontLeftPoint1, distance);
        Prepare(FrontRight0, frontRightPoint0, distance);
        Prepare(FrontRight1, frontRightPoint1, distance);
        Prepare(BackMiddle, backMiddlePoint, backRayDistance);
        all = [FrontMiddle, FrontLeft0, FrontLeft1, FrontRight0, FrontRight1, BackMiddle];
    }

    /// <summary>An answer holds for so many seconds.</summary>
    public void SetDelay(float seconds)
    {
        foreach (var ray in all)
            ray.delay = seconds;
    }

    void Prepare(ClimbRaycast ray, Transform? from, float distance) =>
        (ray.transform, ray.mask, ray.distance) = (from, fullMask, distance);
}
