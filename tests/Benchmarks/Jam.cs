using App.Spawn;
using App.Traffic;

namespace Benchmarks;

/// <summary>A car left in a lane, and those who come along behind it.</summary>
sealed class Jam
{
    /// <summary>Metres before it within which it holds up others, those behind it where they are past,
    /// and beside the lane at first and later.</summary>
    const float Before = 40, Past = 3.5f, OnLane = 2.5f, Beside = 8, OtherLane = 4.7f;

    /// <summary>Metres a second of somebody who is held up.</summary>
    const float Slow = 2;

    readonly Dictionary<SceneObject, (float Seconds, int Course)> delays = [];
    readonly HashSet<SceneObject> passed = [];
    readonly float before, behind;
    readonly Quaternion heading;
    readonly SceneObject car;
    readonly Vector3 leftAt;
    readonly string name;

    /// <param name="along">Metres from the lane's begin.</param>
    /// <param name="aside">Metres to the right of it.</param>
    /// <param name="askew">Degrees.</param>
    public Jam(TrafficRoute lane, float along, string kind, float aside, float askew)
    {
        Place = lane.GetPosition(along).Position;
        // Who waits at the crossings before isn't held up by it.
        (before, behind) = (MathF.Min(along, Before), MathF.Min(lane.road!.Length - along, Before));
        name = $"{kind} at {Place.X:0} {Place.Z:0}, {aside:0.0} m aside, {askew:0}°";
        heading = Maths.LookRotation(lane.GetPosition(along + 0.5f).Position - Place);
        car = World.Find<VehicleSpawner>()!.SpawnVehicle(Place, Resources.Load<SceneObject>($"Vehicles/{kind}"))!;
        car.Transform.SetPose(Place + Vector3.Transform(Vector3.UnitX, heading) * aside, heading * Maths.Euler(0, askew));
        car.Find<DestroyGameObject>()!.Enabled = false;
        leftAt = car.Transform.Position;
    }

    public Vector3 Place { get; }

    /// <summary>Seconds of everybody who was held up.</summary>
    public IEnumerable<float> Delays => delays.Values.Select(static delay => delay.Seconds);

    /// <summary>Called after every frame.</summary>
    public void Look()
    {
        foreach (var hub in World.FindAll<VehicleComponents>())
            if (hub.Object != car && !passed.Contains(hub.Object) && hub.Driver.Exists() && hub.Driver.Object.Tag != Tags.Player)
                Look(hub);
    }

    public void Clear()
    {
        if (car.Exists())
            car.Destroy();
    }

    public override string ToString() => $"{name}, pushed {(car.Exists() ? Vector3.Distance(car.Transform.Position, leftAt) : 0):0.0} m: "
        + string.Join(", ", delays.OrderByDescending(static pair => pair.Value.Seconds)
            .Select(pair =>
                $"{pair.Key.Name}{(pair.Value.Course < 0 ? " towards it" : "")} {pair.Value.Seconds:0} s{(passed.Contains(pair.Key) ? "" : " (not past)")}"));

    void Look(VehicleComponents hub)
    {
        var isHeldUp = delays.TryGetValue(hub.Object, out var delay);
        var course = Vector3.Dot(hub.Transform.Forward, Vector3.Transform(Vector3.UnitZ, heading));
        if (!isHeldUp)
            delay = (0, MathF.Sign(course));
        var way = Vector3.Transform(hub.Transform.Position - Place, Quaternion.Inverse(heading)) * delay.Course;
        // Those who come towards it drive to its left.
        var aside = way.X + (delay.Course < 0 ? -OtherLane : 0);
        if (way.Z > Past && isHeldUp)
            passed.Add(hub.Object);
        else if (way.Z < Past && way.Z > -(delay.Course > 0 ? before : behind) && MathF.Abs(aside) < (isHeldUp ? Beside : OnLane)
            && Speed(hub) < Slow && (isHeldUp || MathF.Abs(course) > 0.7f))
            delays[hub.Object] = (delay.Seconds + Time.PhysicsStep, delay.Course);
    }

    /// <summary>The body of somebody who is led along his way stands still.</summary>
    static float Speed(VehicleComponents hub) =>
        hub.IsStreetVehicle && hub.TryFind(out NavigationAgent? rider) && rider.Enabled ? rider.Velocity.Length() : hub.Speed;
}
