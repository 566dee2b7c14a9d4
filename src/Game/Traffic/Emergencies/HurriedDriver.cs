namespace App.Traffic;

/// <summary>Drives a car with its siren on: fast, braking for bends, past what stands in the way, and back out of dead ends.</summary>
sealed class HurriedDriver(VehicleComponents car, CarNavigationRaycasts rays)
{
    /// <summary>Metres a second, and backwards.</summary>
    const float Slowest = 6, Backwards = 4;

    /// <summary>Metres a second squared: in bends to come, in the one that is steered, and before them.</summary>
    const float Grip = 6, Hold = 9;
    const float Braking = 5.5f;

    /// <summary>Metres ahead that are searched for bends, and from one look to the next.</summary>
    const float Foresight = 64, Step = 8;

    /// <summary>Metres from axle to axle, and degrees of full lock where the car doesn't say.</summary>
    const float Wheelbase = 2.7f, CommonLock = 36;

    /// <summary>A car follows its wheels less than exactly.</summary>
    const float Oversteer = 1.25f;

    /// <summary>Metres to the goal of the steering, and more for every metre a second.</summary>
    const float NearestAim = 6, AimSeconds = 0.55f;

    /// <summary>Seconds from one look to the next, and how many times farther it reaches for every metre a second.</summary>
    const float LookInterval = 0.08f, FarSight = 0.18f;

    /// <summary>Degrees to which one looks around a bend.</summary>
    const float MostAside = 45;

    /// <summary>Metres beside what stands in the way, and metres a second: nobody overtakes those who
    /// drive so fast, and with which one changes sides.</summary>
    const float Aside = 3.4f, FastEnough = 12, Sidewards = 5;

    /// <summary>Metres to a wall before which one stops turning, and more for every metre a second.</summary>
    const float Bumper = 0.7f, BumperSeconds = 0.35f;

    /// <summary>Seconds of pushing in vain before one backs out, and of backing out.</summary>
    const float PushDuration = 0.6f, BackDuration = 1.5f;

    /// <summary>So often in a row; then it is no use.</summary>
    const int MostRetreats = 5;

    readonly Transform place = car.Transform;
    readonly Body? body = car.Find<Body>();
    readonly ManualVehicleController? pedals = car.FindBelow<ManualVehicleController>(includeInactive: true);
    readonly Retreat retreat = new(PushDuration, BackDuration, Backwards);
    readonly float fullLock = car.Find<CarController>().OrNull()?.MaxSteer ?? CommonLock;
    readonly Swerving swerving = new(rays);
    readonly TurnAround turnAround = new(car);
    float detour;

    public void Begin()
    {
        retreat.Forget();
        turnAround.Clear();
        rays.SetDelay(LookInterval);
        detour = 0;
    }

    /// <summary>It is no use to try the same again.</summary>
    public bool IsStuck => retreat.Tries > MostRetreats;

    /// <summary>One physics step; false when it doesn't go on.</summary>
    public bool Drive(IWay way)
    {
        if (!pedals.Exists() || !body.Exists() || IsStuck || !way.Follow())
            return false;
        var speed = Vector3.Dot(body.Velocity, place.Forward);
        var goal = way.Ahead(NearestAim + MathF.Max(0, speed) * AimSeconds);
        var course = Maths.SafeNormalize(Maths.Flat(goal - place.Position));
        rays.Look(1 + MathF.Max(0, speed) * FarSight, Math.Clamp(AngleTo(goal), -MostAside, MostAside), way.Goal);
        var (limit, free) = (MathF.Min(way.SpeedLimit, BendSpeed(way)), swerving.GetSafeSpeed(course, Braking));
        goal += Detour(course, isFree: free >= MathF.Min(limit, FastEnough));
        var angle = AngleTo(goal);
        var isTurning = turnAround.IsNeeded(angle);
        Send(retreat.IsOn ? retreat.Drive(isTurning ? -turnAround.Side : -MathF.Sign(angle), speed, IsNear(rays.BackMiddle, -speed))
            : isTurning ? turnAround.Turn(speed, IsNear(rays.FrontMiddle, speed))
            : Advance(Curve(goal, angle), speed, MathF.Min(limit, free)));
        retreat.Watch(throttle: 1, speed);
        return true;
    }

    float AngleTo(Vector3 goal) => Maths.SignedAngle(Maths.Flat(place.Forward), Maths.Flat(goal - place.Position), Vector3.UnitY);

    /// <summary>From the way to the side on which one gets past things.</summary>
    /// <param name="isFree">There is no need to.</param>
    Vector3 Detour(Vector3 course, bool isFree)
    {
        swerving.Steer(0, out _);
        detour = Maths.MoveTowards(detour, isFree ? 0 : MathF.Sign(swerving.Side) * Aside, Sidewards * Time.PhysicsStep);
        return Vector3.Cross(Vector3.UnitY, course) * detour;
    }

    static bool IsNear(ClimbRaycast ray, float speed) => ray.GetHitDistance() < Bumper + MathF.Max(0, speed) * BumperSeconds;

    Pedals Advance(float curve, float speed, float limit)
    {
        limit = MathF.Min(limit, MathF.Max(Slowest, MathF.Sqrt(Hold / MathF.Max(0.001f, MathF.Abs(curve)))));
        return new(MathF.Atan(Wheelbase * curve) * Maths.RadiansToDegrees * Oversteer / fullLock,
            Math.Clamp((limit - speed) * 0.5f, 0, 1), Math.Clamp((speed - limit - 1) * 0.3f, 0, 1));
    }

    /// <summary>Of the circle through the car and the goal: one through its radius.</summary>
    float Curve(Vector3 goal, float angle) =>
        2 * MathF.Sin(Math.Clamp(angle, -90, 90) * Maths.DegreesToRadians) / MathF.Max(NearestAim,
            Maths.Flat(goal - place.Position).Length());

    /// <summary>What the next bends allow here.</summary>
    float BendSpeed(IWay way)
    {
        var limit = float.MaxValue;
        var (from, course) = (way.Ahead(Step), Vector3.Zero);
        for (var distance = 2 * Step; distance <= Foresight; distance += Step)
        {
            var to = way.Ahead(distance);
            var next = Maths.Flat(to - from);
            if (next.LengthSquared() < 1)
                break;
            if (course != Vector3.Zero)
            {
                var radius = Step / MathF.Max(0.01f, Maths.Angle(course, next) * Maths.DegreesToRadians);
                limit = MathF.Min(limit, MathF.Sqrt(Grip * radius + 2 * Braking * (distance - 2 * Step)));
            }
            (from, course) = (to, next);
        }
        return MathF.Max(Slowest, limit);
    }

    void Send(Pedals feet) => (pedals!.HorizontalInput, pedals.VerticalInput, pedals.BrakeInput, pedals.HandbrakeInput) =
        (Math.Clamp(feet.Steering, -1, 1), feet.Throttle, feet.Brake, feet.Handbrake);
}
