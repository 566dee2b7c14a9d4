namespace App.Player;

/// <summary>Looks along a skateboard's way: up the ramp, down from its top, and ahead on the street.</summary>
public sealed class SkateboardCamera : Component
{
    /// <summary>Metres that it stays before a wall.</summary>
    const float BackWallOffset = 0.05f;

    /// <summary>
    /// Metres by which it looks higher where something right behind him leaves it no room: over what is low, and past his head.
    /// </summary>
    const float Lift = 1.1f, LiftSpeed = 4;

    /// <summary>Metres a second; slower, it is not clear where the board flies.</summary>
    const float SlowestFlight = 0.05f;

    /// <summary>Seconds for which it still looks aside when the mouse rests, and how fast it then swings back.</summary>
    const float Rest = 1.5f, ReturnRate = 5;

    /// <summary>Metres, and metres a second.</summary>
    public float minDistance = 1, maxDistance = 5, changeDistanceSpeed = 15;
    public int mask = Layers.Seen & ~(1 << Layers.Player | 1 << Layers.Enemy | 1 << Layers.Impact);

    /// <summary>Metres: the room that it needs, and the height above the board at which it looks.</summary>
    public float castRadius = 0.3f, yOffset = 0.7f;

    /// <summary>How steeply it looks up or down at most while the board flies, as the height of a direction.</summary>
    public float maxAirYDirection = 0.7f;

    /// <summary>Metres a second: up or down, and in all, at which it looks wholly where the board flies.</summary>
    public float maxYSpeed = 10, maxSpeed = 20;

    /// <summary>Shares of a turn that it makes good in a second: with so many it is there almost at once.</summary>
    public float rotationSpeed = 100;

    /// <summary>Degrees.</summary>
    public float maxXAngle = 45, minXAngle = -45;

    readonly RayHit[] hits = new RayHit[15];
    readonly List<Collider> targetColliders = [];
    readonly ClearSight clearSight = new();
    readonly WallBehind wall = new();
    RigInputSource? inputSource;
    Camera view = null!;
    Transform targetHelper = null!, rotator = null!;
    Transform? target;
    PlayerSkateboardController? skateboardController;
    Body? targetRigidbody;
    float currentDistance, lift, lookedAround = float.MinValue;

    Vector3 Pivot => PivotAt(lift);

    public void ConnectSkateboard(SceneObject board)
    {
        target = board.Transform;
        skateboardController = board.Find<PlayerSkateboardController>();
        targetRigidbody = board.Find<Body>();
        targetColliders.Clear();
        board.Find<StreetVehicleModesHelper>().OrNull()?.playerStateColliders.OrNull()?.FindAllBelow(targetColliders);
    }

    protected override void OnCreated()
    {
        inputSource = World.Find<RigInputSource>();
        view = this.GetComponentSafe<Camera>()!;
        rotator = new SceneObject("_Rotator_").Transform;
        targetHelper = World.Place(new SceneObject("_AdaptiveCameraHelper_") { Children = { rotator.Object } }).Transform;
    }

    protected override void OnEnabled()
    {
        if (!target.Exists())
            return;
        targetHelper.SetPose(target.Position, Transform.Rotation);
        rotator.LocalRotation = Quaternion.Identity;
        currentDistance = Vector3.Distance(Pivot, Transform.Position);
    }

    protected override void OnLateFrame()
    {
        if (!target.Exists())
            return;
        LookAround();
        var (ahead, up) = Heading();
        var part = Math.Clamp(rotationSpeed * Time.Delta, 0, 1);
        targetHelper.SetPose(target.Position, Quaternion.Slerp(targetHelper.Rotation,
            Maths.LookRotation(Maths.SafeNormalize(ahead), Maths.SafeNormalize(up)), part));
        var tightness = 1 - (FreeDistance(PivotAt(0)) - minDistance) / (maxDistance - minDistance);
        lift = Maths.MoveTowards(lift, Lift * tightness, LiftSpeed * Time.Delta);
        // Where even that doesn't help, it looks through the wall, as behind somebody on foot.
        var room = wall.Reach(Pivot, -rotator.Forward, FreeDistance(Pivot), maxDistance, isWanted: true);
        currentDistance = room < currentDistance ? room : Maths.MoveTowards(currentDistance, room, changeDistanceSpeed * Time.Delta);
        Transform.SetPose(Pivot - rotator.Forward * currentDistance, rotator.Rotation);
        // Posts and leaves before him open.
        (view.Subject, view.Cut) = (Pivot, wall.LeftOut(Pivot, Transform.Position, isWanted: true).Cut);
        // In traffic it may stand in the car behind.
        clearSight.Update(Transform.Position, Pivot, target.Object, entered: null, ServiceLocator.GetPlayerModel().HeroObject, hips: null,
            keepsPeople: true);
    }

    protected override void OnDisabled()
    {
        clearSight.End();
        (view.Subject, view.Cut) = (null, null);
    }

    void LookAround()
    {
        var angles = rotator.LocalEulerAngles;
        var (pitch, yaw) = (Maths.DeltaAngle(0, angles.X), Maths.DeltaAngle(0, angles.Y));
        if (RigInputSource.LooksAround)
            lookedAround = Time.Now;
        if (inputSource.Exists())
            (pitch, yaw) = (Math.Clamp(pitch - inputSource.ViewY, minXAngle, maxXAngle), yaw + inputSource.ViewX);
        if (Time.Now > lookedAround + Rest)
            (pitch, yaw) = (pitch * MathF.Exp(-ReturnRate * Time.Delta), yaw * MathF.Exp(-ReturnRate * Time.Delta));
        rotator.LocalEulerAngles = new(pitch, yaw, 0);
    }

    /// <summary>Where to look, and where the picture's top is.</summary>
    (Vector3 Ahead, Vector3 Up) Heading()
    {
        if (skateboardController!.IsVertJumping)
            return (-Vector3.UnitY, skateboardController.VertNormal);
        // On a slope the picture tilts and dips only half as much as the board.
        var up = target!.Up * new Vector3(1, 2, 1);
        var ride = target.Forward * skateboardController.Direction * new Vector3(1, 0.5f, 1);
        return (skateboardController.InAir ? FlightAhead(ride) : ride, up);
    }

    Vector3 FlightAhead(Vector3 ride)
    {
        var velocity = targetRigidbody!.Velocity;
        var fall = Maths.Lerp(-maxAirYDirection, maxAirYDirection, (velocity.Y + maxYSpeed) / maxYSpeed * 0.5f);
        var flat = Maths.Flat(velocity);
        if (flat.Length() < SlowestFlight)
            flat = ride;
        return Maths.Lerp(flat, Maths.SafeNormalize(velocity) with { Y = fall }, velocity.Length() / maxSpeed);
    }

    Vector3 PivotAt(float lift) => rotator.TransformPoint(new(0, yOffset + lift, 0));

    float FreeDistance(Vector3 pivot)
    {
        const int None = 0;
        var behindWall = BackWallOffset - castRadius;
        var nearest = maxDistance + behindWall;
        var count = PhysicsQuery.SphereCastAll(pivot, castRadius, -rotator.Forward, hits, nearest, mask, Triggers.Ignore);
        if (count == None)
            return maxDistance;
        foreach (var hit in hits.AsSpan(0, count))
            if (!targetColliders.Contains(hit.Collider) && !CameraObstacles.IsPassed(hit.Collider))
                nearest = MathF.Min(nearest, hit.Distance);
        return MathF.Max(nearest, minDistance + behindWall) - behindWall;
    }
}
