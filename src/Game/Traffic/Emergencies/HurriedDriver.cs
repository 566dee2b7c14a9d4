namespace App.Traffic;

/// <summary>Drives a car with its siren on: fast, braking for bends, past what stands in the way, and back out of dead ends.</summary>
sealed class HurriedDriver(VehicleComponents car)
{
    /// <summary>Metres a second, and backwards.</summary>
    const float Slowest = 6, Backwards = 4;

    /// <summary>Metres a second squared: in bends to come, in the one that is steered, and before them.</summary>
    const float Grip = 6, Hold = 9;
    internal const float Braking = 5.5f;

    /// <summary>Metres ahead that are searched for bends, and from one look to the next.</summary>
    const float Foresight = 64, Step = 8;

    /// <summary>Metres from axle to axle, and degrees of full lock where the car doesn't say.</summary>
    const float Wheelbase = 2.7f, CommonLock = 36;

    /// <summary>A car follows its wheels less than exactly.</summary>
    const float Oversteer = 1.25f;

    /// <summary>Metres to the goal of the steering, and more for every metre a second.</summary>
    const float NearestAim = 6, AimSeconds = 0.55f;

    /// <summary>Seconds of pushing in vain before one backs out, and of backing out.</summary>
    const float PushDuration = 0.6f, BackDuration = 1.5f;

    /// <summary>So often in a row; then it is no use.</summary>
    const int MostRetreats = 5;

    readonly Transform place = car.Transform;
    readonly Body? body = car.Find<Body>();
    readonly ManualVehicleController? pedals = car.FindBelow<ManualVehicleController>(includeInactive: true);
    readonly Retreat retreat = new(PushDuration, BackDuration, Backwards);
    readonly FrameCounter lookCounter = new(4, 4);
    readonly float fullLock = car.Find<CarController>().OrNull()?.MaxSteer ?? CommonLock;
    readonly RoadAhead road = new(car);
    readonly TurnAround turnAround = new(car);

    public void Begin()
    {
        retreat.Forget();
        road.Clear();
        turnAround.Clear();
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
        var limit = MathF.Min(way.SpeedLimit, BendSpeed(way));
        if (lookCounter.Fetch())
            road.Look(way, course, speed, limit);
        goal += road.Detour(course);
        var angle = Maths.SignedAngle(Maths.Flat(place.Forward), Maths.Flat(goal - place.Position), Vector3.UnitY);
        var isTurning = turnAround.IsNeeded(angle);
        Send(retreat.IsOn ? retreat.Drive(isTurning ? -turnAround.Side : -MathF.Sign(angle), speed, road.IsBlocked(-place.Forward, -speed))
            : isTurning ? turnAround.Turn(speed, road.IsBlocked(place.Forward, speed))
            : Advance(Curve(goal, angle), speed, MathF.Min(limit, road.SpeedLimit)));
        retreat.Watch(throttle: 1, speed);
        return true;
    }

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
