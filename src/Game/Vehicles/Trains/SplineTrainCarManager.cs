namespace App.Vehicles;

/// <summary>One car of a train: its body and two axles, each on the track by itself, and whoever rides on it.</summary>
public sealed class SplineTrainCarManager : Component
{
    public SplineFollower? Waggon, FrontAxis, BackAxis;
    public Health Health = null!;

    /// <summary>All that is seen and touched of it.</summary>
    public SceneObject WagonObject = null!;

    /// <summary>Shown once it is broken.</summary>
    public SceneObject? fire;

    SplineTrainManager? mTrain;
    MovingPlatformGeneric? movingPlatformScript;

    /// <summary>A locomotive.</summary>
    public bool IsTrain { get; private set; }

    /// <summary>Of its middle, along the track.</summary>
    public float Position
    {
        get => Waggon.OrNull()?.Distance ?? 0;
        set
        {
            if (!HasFollowers || value == Position)
                return;
            Waggon!.Distance = OnTrack(value);
            PlaceAxis();
        }
    }

    public bool HasFollowers => Waggon.Exists() && FrontAxis.Exists() && BackAxis.Exists();

    /// <summary>Of the car to which this belongs, if it belongs to one.</summary>
    public static Health? HealthOf(Collider part) => part.FindAbove<SplineTrainCarManager>().OrNull()?.Health;

    public void setup()
    {
        mTrain = FindAbove<SplineTrainManager>(includeInactive: true);
        movingPlatformScript = FindBelow<MovingPlatformGeneric>(includeInactive: true);
        IsTrain = FindBelow<RailroadTrainController>(includeInactive: true).Exists();
        Health.OnDie -= OnDie;
        Health.OnDie += OnDie;
        if (!HasFollowers || !mTrain.Exists() || !mTrain.Spline.Exists())
            return;
        setController(Waggon!, mTrain.Spline, mTrain.Speed);
        setController(FrontAxis!, mTrain.Spline, mTrain.Speed);
        setController(BackAxis!, mTrain.Spline, mTrain.Speed);
    }

    public void UpdateSpeed()
    {
        if (HasFollowers && mTrain.Exists())
            Waggon!.speed = FrontAxis!.speed = BackAxis!.speed = mTrain.Speed;
    }

    public void ReverseDirection()
    {
        if (!HasFollowers)
            return;
        Waggon!.reversed = !Waggon.reversed;
        FrontAxis!.reversed = BackAxis!.reversed = Waggon.reversed;
    }

    /// <summary>Axles that are off stay where they are, so they are put back below the car.</summary>
    public void EnableAxis(bool isOn)
    {
        FrontAxis.SetActiveSafe(isOn);
        BackAxis.SetActiveSafe(isOn);
        if (isOn && HasFollowers)
            PlaceAxis();
    }

    protected override void OnLateFrame()
    {
        if (!mTrain.Exists() || !HasFollowers || FrontAxis!.spline != BackAxis!.spline || FrontAxis.Distance <= BackAxis.Distance)
            return;
        if (MathF.Abs(FrontAxis.Distance - BackAxis.Distance - mTrain.AxisDistance) >= mTrain.Limit)
            PlaceAxis();
    }

    void setController(SplineFollower follower, Spline spline, float speed)
    {
        (follower.spline, follower.speed, follower.keepsHeading) = (spline, speed, true);
        follower.PointReached -= OnPointReached;
        follower.PointReached += OnPointReached;
    }

    /// <summary>Where tracks meet it takes any of them, but goes on where its own only passes by.</summary>
    static void OnPointReached(SplineFollower follower, SplinePoint point) =>
        follower.atJunctions = point.Junction is not null && !point.usesJunction ? SplineTurn.Stay : SplineTurn.Random;

    void PlaceAxis()
    {
        FrontAxis!.Distance = OnTrack(Position + mTrain!.AxisDistance / 2);
        BackAxis!.Distance = OnTrack(Position - mTrain.AxisDistance / 2);
    }

    /// <summary>A loop has no end.</summary>
    float OnTrack(float distance) =>
        mTrain!.Spline!.closed ? Maths.Repeat(distance, mTrain.Spline.Length) : distance;

    void OnDie(SceneObject? killer, int damageType)
    {
        fire.SetActiveSafe(true);
        if (movingPlatformScript.Exists())
            foreach (var rider in movingPlatformScript.attachedHealths.ToArray())
                if (movingPlatformScript.Carries(rider))
                {
                    rider.Object.SetParent(null);
                    rider.Kill(0, null);
                }
        movingPlatformScript.OrNull()?.attachedHealths.Clear();
        Transform.SetPose(WagonObject.Transform.Position, WagonObject.Transform.Rotation);
        if (!HasFollowers)
            return;
        // All of it hangs below, and stays on the track.
        Waggon!.Distance = Position;
        PlaceAxis();
    }
}
