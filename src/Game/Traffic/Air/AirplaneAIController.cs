namespace App.Traffic;

/// <summary>
/// Flies an aeroplane along the path of a flight. Each point of a path tells how far the nose points down there (its first vector's
/// x, in degrees) and how fast it goes (its second vector's z, a share of the full speed; none is all).
/// </summary>
public sealed class AirplaneAIController : Component, IAirplaneController
{
    /// <summary>The two vectors of a point.</summary>
    const int Pitch = 0, Speed = 1;

    SplineFollower? follower;
    AirTraffic? path;
    Action<AirplaneAIController>? onFinished;
    bool isRunning;

    public float maxSpeed { get; private set; }

    public bool IsActive => isRunning;

    public float EnginePower => ForwardSpeed;

    public float MaxEnginePower => maxSpeed;

    public float ForwardSpeed => follower.Exists() && follower.Enabled ? follower.speed : 0;

    public float Throttle => maxSpeed == 0 ? 0 : Math.Clamp(ForwardSpeed / maxSpeed, 0, 1);

    /// <summary>At the end of its path. Whoever circles never gets there.</summary>
    public bool IsFinished => path.Exists() && !path.IsLoop && follower.Exists() && follower.IsAtEnd;

    public void Initialize()
    {
        follower = this.GetComponentSafe<SplineFollower>();
        if (!follower.Exists())
            return;
        follower.Enabled = false;
        maxSpeed = follower.speed;
    }

    public void Run(AirTraffic path, Action<AirplaneAIController> onFinished)
    {
        (this.path, this.onFinished, isRunning) = (path, onFinished, true);
        if (!follower.Exists() || !path.Spline.Exists())
            return;
        (follower.spline, follower.atEnd) = (path.Spline, path.IsLoop ? SplineEnd.Loop : SplineEnd.Stop);
        follower.Enabled = true;
        Transform.Rotation = path.Spline.RotationAt(0);
    }

    public void Clean() => (path, onFinished, isRunning) = (null, null, false);

    public void Pause(bool isPaused) => follower.OrNull()?.Enabled = !isPaused;

    /// <summary>Turns it along its path.</summary>
    public void SetOrientation(bool isOn) => follower.OrNull()?.orients = isOn;

    protected override void OnCollisionEnter(Collision collision) => RunOver(collision);

    protected override void OnCollisionStay(Collision collision) => RunOver(collision);

    protected override void OnFrame()
    {
        if (!isRunning || !follower.Exists() || !follower.spline.Exists())
            return;
        if (IsFinished)
        {
            onFinished?.Invoke(this);
            Clean();
            return;
        }
        var (way, place) = (follower.spline, follower.Distance);
        var along = Maths.EulerOf(way.RotationAt(place));
        Transform.Rotation = Maths.Euler(way.VectorAt(place, Pitch).X, along.Y, along.Z);
        var share = way.VectorAt(place, Speed).Z;
        follower.speed = share > 0 ? share * maxSpeed : maxSpeed;
    }

    /// <summary>On its wings one may stand.</summary>
    void RunOver(in Collision collision)
    {
        if (MathF.Abs(collision.Normal.Y) < 0.5f)
            collision.OtherObject.Find<RagdollInteractor>().OrNull()?.BeRunOver(Object, Transform.Forward * ForwardSpeed);
    }
}
