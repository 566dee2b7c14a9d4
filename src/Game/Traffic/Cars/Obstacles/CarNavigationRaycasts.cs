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
    (ClimbRaycast Ray, float Distance, Quaternion Direction)[] ahead = [];

    public ClimbRaycast FrontMiddle { get; private set; } = new();
    public ClimbRaycast FrontLeft0 { get; private set; } = new();
    public ClimbRaycast FrontLeft1 { get; private set; } = new();
    public ClimbRaycast FrontRight0 { get; private set; } = new();
    public ClimbRaycast FrontRight1 { get; private set; } = new();
    public ClimbRaycast BackMiddle { get; private set; } = new();

    /// <summary>How many times as far as usual they look ahead.</summary>
    public float Reach { get; private set; } = 1;

    protected override void OnCreated()
    {
        Prepare(FrontMiddle, frontMiddlePoint, middleRayDistance);
        Prepare(FrontLeft0, frontLeftPoint0, distance);
        Prepare(FrontLeft1, frontLeftPoint1, distance);
        Prepare(FrontRight0, frontRightPoint0, distance);
        Prepare(FrontRight1, frontRightPoint1, distance);
        Prepare(BackMiddle, backMiddlePoint, backRayDistance);
        all = [FrontMiddle, FrontLeft0, FrontLeft1, FrontRight0, FrontRight1, BackMiddle];
        ahead = [.. all[..^1].Select(static ray => (ray, ray.distance, ray.transform!.LocalRotation))];
    }

    /// <summary>An answer holds for so many seconds.</summary>
    public void SetDelay(float seconds)
    {
        foreach (var ray in all)
            ray.delay = seconds;
    }

    /// <summary>The farther they look, the closer they lie together: a car drives along a way as wide as before.</summary>
    /// <param name="angle">Degrees to the right, where it is about to go.</param>
    /// <param name="goal">Is no obstacle.</param>
    public void Look(float reach, float angle = 0, SceneObject? goal = null)
    {
        Reach = reach;
        foreach (var (ray, distance, direction) in ahead)
        {
            (ray.distance, ray.spared) = (distance * reach, goal);
            ray.transform!.LocalRotation = Maths.Euler(0, angle) * Quaternion.Slerp(Quaternion.Identity, direction, 1 / reach);
        }
    }

    void Prepare(ClimbRaycast ray, Transform? from, float distance) =>
        (ray.transform, ray.mask, ray.distance) = (from, fullMask, distance);
}
