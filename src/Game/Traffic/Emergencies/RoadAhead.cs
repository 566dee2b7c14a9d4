namespace App.Traffic;

/// <summary>What stands or drives in the way of a car in a hurry, and the side on which it gets past.</summary>
sealed class RoadAhead(VehicleComponents car)
{
    /// <summary>Metres beside an obstacle, and seconds for which one keeps to the side once chosen.</summary>
    const float Aside = 3.4f, SideDuration = 0.8f;

    /// <summary>Metres that are kept free of obstacles, and more for every metre a second.</summary>
    const float NearestLook = 6, LookSeconds = 1.1f;

    /// <summary>Metres to whoever drives ahead, and more for every metre a second.</summary>
    const float Gap = 1.5f, GapSeconds = 0.12f;

    /// <summary>Metres a second: nobody overtakes those who drive so fast, and with which one changes sides.</summary>
    const float FastEnough = 12, Sidewards = 5;

    /// <summary>Metres by which somebody beside the car has to be ahead to count.</summary>
    const float Abreast = 1;

    /// <summary>Metres to something before which one stops at once, and more for every metre a second.</summary>
    const float Bumper = 0.7f, BumperSeconds = 0.35f;

    /// <summary>The front of the car, half its length, and the radius of what has to fit through.</summary>
    static readonly Vector3 bonnet = new(0, 1.1f, 0);
    const float Nose = 2.9f, HalfLength = 2.2f, HalfWidth = 0.75f;

    static readonly int obstacles = Layers.Mask(Layers.Default, Layers.Climbable, Layers.Impact, Layers.Enemy);

    readonly Transform place = car.Transform;
    readonly DurationTimer sideTimer = new(useFixedTime: true);
    float side, detour;

    /// <summary>Metres a second with which one can still stop, or fall in behind whoever drives ahead.</summary>
    public float SpeedLimit { get; private set; } = float.MaxValue;

    public void Clear()
    {
        (side, detour, SpeedLimit) = (0, 0, float.MaxValue);
        sideTimer.Stop();
    }

    /// <summary>Past an obstacle on the side that is freer.</summary>
    /// <param name="wanted">Metres a second; nobody changes sides to be able to drive faster than he would.</param>
    public void Look(IWay way, Vector3 course, float speed, float wanted)
    {
        SpeedLimit = LimitOn(side, way, course, speed);
        if (sideTimer.InProgress())
            return;
        var middle = LimitOn(0, way, course, speed);
        (side, SpeedLimit) = (0, middle);
        if (middle >= MathF.Min(wanted, FastEnough))
            return;
        var (left, right) = (LimitOn(-1, way, course, speed), LimitOn(1, way, course, speed));
        SpeedLimit = MathF.Max(middle, MathF.Max(left, right));
        side = middle >= SpeedLimit ? 0 : left >= SpeedLimit ? -1 : 1;
        if (side != 0)
            sideTimer.Run(SideDuration);
    }

    /// <summary>From the way to the chosen side, once a physics step.</summary>
    public Vector3 Detour(Vector3 course) =>
        RightOf(course) * (detour = Maths.MoveTowards(detour, side * Aside, Sidewards * Time.PhysicsStep));

    /// <summary>One would touch something, ahead or back.</summary>
    public bool IsBlocked(Vector3 direction, float speed) => PhysicsQuery.SphereCast(place.Position + bonnet, HalfWidth, direction,
        out var hit, HalfLength + Bumper + MathF.Max(0, speed) * BumperSeconds, obstacles, Triggers.Ignore)
        && !hit.Collider.Object.IsBelow(car.Object);

    float LimitOn(float side, IWay way, Vector3 course, float speed)
    {
        var reach = NearestLook + MathF.Max(0, speed) * LookSeconds;
        var from = place.Position + bonnet + place.Forward * Nose + RightOf(course) * (side * Aside);
        if (!PhysicsQuery.SphereCast(from, HalfWidth, course, out var hit, reach, obstacles, Triggers.Ignore)
            || way.IsGoal(hit.Collider.Object) || hit.Collider.Object.IsBelow(car.Object))
            return float.MaxValue;
        if (!hit.Body.Exists())
            return MathF.Sqrt(2 * HurriedDriver.Braking * MathF.Max(0, hit.Distance - Gap));
        // Of two side by side the one behind falls back.
        if (Vector3.Dot(hit.Body.Transform.Position - place.Position, course) < Abreast)
            return float.MaxValue;
        var others = MathF.Max(0, Vector3.Dot(hit.Body.Velocity, course));
        return MathF.Sqrt(MathF.Max(0, others * others + 2 * HurriedDriver.Braking * (hit.Distance - Gap - others * GapSeconds)));
    }

    static Vector3 RightOf(Vector3 course) => Vector3.Cross(Vector3.UnitY, course);
}
