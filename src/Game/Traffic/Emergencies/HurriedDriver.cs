namespace App.Traffic;

/// <summary>Drives a car with its siren on: fast, braking for bends, past what stands in the way, and back out of dead ends.</summary>
sealed class HurriedDriver(VehicleComponents car, RoadSeeker seeker, CarNavigationRaycasts rays)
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

    /// <summary>Seconds from one look to the next, also where there was no way: there won't be one so soon.</summary>
    const float LookInterval = 0.08f, VainInterval = 0.2f;

    /// <summary>Metres a second: nobody overtakes those who drive so fast, and with which one changes sides.</summary>
    const float FastEnough = 12, Sidewards = 5;

    /// <summary>Metres to whoever drives ahead, and more for every metre a second.</summary>
    const float Gap = 1.5f, GapSeconds = 0.12f;

    /// <summary>Metres a second where there is hardly a way: behind others, and between things that stand there, like trees.</summary>
    const float Creeping = 3, Weaving = 5.5f;

    /// <summary>Metres to what stands there: room to swing out.</summary>
    const float Swing = 5;

    /// <summary>Metres to a wall before which one stops turning, and more for every metre a second.</summary>
    const float Bumper = 0.7f, BumperSeconds = 0.35f;

    /// <summary>Seconds of pushing in vain before one backs out, and of backing out.</summary>
    const float PushDuration = 0.6f, BackDuration = 1.5f;

    /// <summary>Of a pedal: throttle for every metre a second below the limit, brake for every one above it but the first.</summary>
    const float Eagerness = 0.5f, Caution = 0.3f, TooFast = 1;

    /// <summary>Degrees to the goal at which it steers fully on its way back, and metres a second of others who drive at all.</summary>
    const float SharpAngle = 30, Standing = 0.3f;

    /// <summary>So often in a row; then it is no use.</summary>
    const int MostRetreats = 5;

    readonly Transform place = car.Transform;
    readonly Body? body = car.Find<Body>();
    readonly ManualVehicleController? pedals = car.FindBelow<ManualVehicleController>(includeInactive: true);
    readonly Retreat retreat = new(PushDuration, BackDuration, Backwards);
    readonly float fullLock = car.Find<CarController>().OrNull()?.MaxSteer ?? CommonLock;
    readonly Sidestep sidestep = new(new(seeker));
    readonly TurnAround turnAround = new(car);
    float nextLook, free, detour;

    public void Begin()
    {
        retreat.Forget();
        turnAround.Clear();
        rays.SetDelay(LookInterval);
        (nextLook, detour) = (0, 0);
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
        if (Time.Now >= nextLook)
            Look(way, speed, limit);
        detour = Maths.MoveTowards(detour, sidestep.Offset, Sidewards * Time.PhysicsStep);
        goal += Vector3.Cross(Vector3.UnitY, course) * detour;
        var angle = AngleTo(goal);
        var isTurning = turnAround.IsNeeded(angle);
        Send(retreat.IsOn
            ? retreat.Drive(isTurning ? -turnAround.Side : -Math.Clamp(angle / SharpAngle, -1, 1), speed, IsNear(rays.BackMiddle, -speed))
            : isTurning ? turnAround.Turn(speed, IsNear(rays.FrontMiddle, speed))
            : sidestep.Offset != 0 && speed < Slowest ? Squeeze(speed, MathF.Min(limit, Slowest))
            : Advance(Curve(goal, angle), speed, MathF.Min(limit, free)));
        // Whatever the pedals do, it wants to get on.
        retreat.Watch(throttle: 1, speed);
        return true;
    }

    float AngleTo(Vector3 goal) => Maths.SignedAngle(Maths.Flat(place.Forward), Maths.Flat(goal - place.Position), Vector3.UnitY);

    /// <summary>Goes around what is slower, or falls in behind it.</summary>
    void Look(IWay way, float speed, float limit)
    {
        nextLook = Time.Now + LookInterval;
        sidestep.Look(way, speed < Slowest ? 0 : speed);
        var room = sidestep.GoStraight(out var isOpen);
        free = isOpen ? float.MaxValue : SafeSpeed(room, sidestep.Blocker);
        if (free >= MathF.Min(limit, FastEnough))
            return;
        if (sidestep.TryPass() || sidestep.TakeFarthest())
            free = float.MaxValue;
        else
            (free, nextLook) = (MathF.Max(IsFixed(sidestep.Blocker) ? Weaving : Creeping, SafeSpeed(sidestep.Farthest, sidestep.Blocker)),
                Time.Now + VainInterval);
    }

    /// <summary>Metres a second with which one can still stop, or fall in behind whoever drives there.</summary>
    float SafeSpeed(float room, Collider? thing)
    {
        var others = thing.Exists() && thing.TryFindAbove(out Body? other) ? MathF.Max(0, Vector3.Dot(other.Velocity, place.Forward)) : 0;
        return MathF.Sqrt(MathF.Max(0, others * others + 2 * Braking * (room - (others > Standing ? Gap + others * GapSeconds : Swing))));
    }

    static bool IsFixed(Collider? thing) => thing.Exists() && !thing.TryFindAbove(out Body? _);

    static bool IsNear(ClimbRaycast ray, float speed) => ray.GetHitDistance() < Bumper + MathF.Max(0, speed) * BumperSeconds;

    Pedals Squeeze(float speed, float limit) => Pedals.For(sidestep.Steer(), speed, Sidestep.GetPace(sidestep.Steer(), limit));

    Pedals Advance(float curve, float speed, float limit)
    {
        limit = MathF.Min(limit, MathF.Max(Slowest, MathF.Sqrt(Hold / MathF.Max(0.001f, MathF.Abs(curve)))));
        return new(MathF.Atan(Wheelbase * curve) * Maths.RadiansToDegrees * Oversteer / fullLock,
            Math.Clamp((limit - speed) * Eagerness, 0, 1), Math.Clamp((speed - limit - TooFast) * Caution, 0, 1));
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
            // The way ends there.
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
