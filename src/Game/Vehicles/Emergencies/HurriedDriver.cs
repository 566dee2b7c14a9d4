namespace App.Vehicles;

/// <summary>Drives a car with its siren on: fast, braking for bends, past what stands in the way, and back out of dead ends.</summary>
sealed class HurriedDriver(VehicleComponents car)
{
    /// <summary>Metres a second.</summary>
    const float Walking = 1, Slowest = 6;

    /// <summary>Metres a second squared, in bends and before them.</summary>
    const float Grip = 6, Braking = 5.5f;

    /// <summary>Metres ahead that are searched for bends, and from one look to the next.</summary>
    const float Foresight = 64, Step = 8;

    /// <summary>Metres from axle to axle, and degrees of full lock.</summary>
    const float Wheelbase = 2.7f, FullLock = 36;

    /// <summary>A car follows its wheels less than exactly.</summary>
    const float Oversteer = 1.25f;

    /// <summary>Metres beside an obstacle, and seconds for which one keeps to the side once chosen.</summary>
    const float Aside = 3.4f, SideDuration = 0.8f;

    /// <summary>Metres to the goal of the steering, and more for every metre a second.</summary>
    const float NearestAim = 6, AimSeconds = 0.55f;

    /// <summary>Metres that are kept free of obstacles, and more for every metre a second.</summary>
    const float NearestLook = 6, LookSeconds = 1.1f;

    /// <summary>Seconds of pushing in vain before one backs out, and of backing out.</summary>
    const float PushDuration = 1.2f, BackDuration = 1.5f;

    /// <summary>So often in a row; then it is no use.</summary>
    const int MostRetreats = 3;

    /// <summary>The front of the car, and the radius of what has to fit through.</summary>
    static readonly Vector3 bonnet = new(0, 1.1f, 0);
    const float Nose = 2.9f, HalfWidth = 0.75f;

    static readonly int obstacles = Layers.Mask(Layers.Default, Layers.Climbable, Layers.Impact, Layers.Enemy);

    readonly Transform place = car.Transform;
    readonly Body? body = car.Find<Body>();
    readonly ManualVehicleController? pedals = car.FindBelow<ManualVehicleController>(includeInactive: true);
    readonly DurationTimer pushTimer = new(useFixedTime: true), backTimer = new(useFixedTime: true), sideTimer = new(useFixedTime: true);
    readonly FrameCounter lookCounter = new(4, 4);
    int retreats;
    float side, freeWay;

    public void Begin()
    {
        (retreats, side, freeWay) = (0, 0, float.MaxValue);
        pushTimer.Stop();
        backTimer.Stop();
        sideTimer.Stop();
    }

    /// <summary>One physics step; false when it doesn't go on.</summary>
    public bool Drive(IWay way)
    {
        if (!pedals.Exists() || !body.Exists() || !way.Follow() || retreats > MostRetreats)
            return false;
        var speed = Vector3.Dot(body.Velocity, place.Forward);
        var goal = way.Ahead(NearestAim + MathF.Max(0, speed) * AimSeconds);
        var course = Maths.SafeNormalize(Maths.Flat(goal - place.Position));
        if (lookCounter.Fetch())
            LookAhead(way, course, speed);
        goal += RightOf(course) * (side * Aside);

        var limit = MathF.Min(MathF.Min(way.SpeedLimit, BendSpeed(way)), MathF.Sqrt(2 * Braking * freeWay));
        var steering = Steering(goal, out var angle);
        if (backTimer.InProgress())
            Send(-MathF.Sign(angle), speed > Walking ? 0 : -1, speed > Walking ? 1 : 0);
        else
            Send(steering, Math.Clamp((limit - speed) * 0.5f, 0, 1), Math.Clamp((speed - limit - 1) * 0.3f, 0, 1));
        WatchForDeadEnds(speed);
        return true;
    }

    /// <summary>Along the circle through the car and the goal.</summary>
    float Steering(Vector3 goal, out float angle)
    {
        var way = Maths.Flat(goal - place.Position);
        angle = Maths.SignedAngle(Maths.Flat(place.Forward), way, Vector3.UnitY);
        var sine = MathF.Sin(Math.Clamp(angle, -90, 90) * Maths.DegreesToRadians);
        return MathF.Atan(2 * Wheelbase * sine / MathF.Max(NearestAim, way.Length())) * Maths.RadiansToDegrees * Oversteer / FullLock;
    }

    /// <summary>What the next bends allow here.</summary>
    float BendSpeed(IWay way)
    {
        var limit = float.MaxValue;
        var (from, course) = (place.Position, Maths.Flat(place.Forward));
        for (var distance = Step; distance <= Foresight; distance += Step)
        {
            var to = way.Ahead(distance);
            var next = Maths.Flat(to - from);
            if (next.LengthSquared() < 1)
                break;
            var radius = Step / MathF.Max(0.01f, Maths.Angle(course, next) * Maths.DegreesToRadians);
            limit = MathF.Min(limit, MathF.Sqrt(Grip * radius + 2 * Braking * (distance - Step)));
            (from, course) = (to, next);
        }
        return MathF.Max(Slowest, limit);
    }

    /// <summary>Past an obstacle on the side that is freer.</summary>
    void LookAhead(IWay way, Vector3 course, float speed)
    {
        var reach = NearestLook + MathF.Max(0, speed) * LookSeconds;
        freeWay = FreeWay(way, course, side, reach);
        if (!sideTimer.InProgress())
        {
            var (left, middle, right) = (FreeWay(way, course, -1, reach), FreeWay(way, course, 0, reach), FreeWay(way, course, 1, reach));
            freeWay = MathF.Max(middle, MathF.Max(left, right));
            var chosen = middle >= freeWay ? 0 : left >= freeWay ? -1 : 1;
            if (chosen != 0)
                sideTimer.Run(SideDuration);
            side = chosen;
        }
        if (freeWay >= reach)
            freeWay = float.MaxValue;
    }

    /// <summary>Metres to the next obstacle on this side of the way.</summary>
    float FreeWay(IWay way, Vector3 course, float side, float reach) =>
        PhysicsQuery.SphereCast(place.Position + bonnet + place.Forward * Nose + RightOf(course) * (side * Aside), HalfWidth, course,
            out var hit, reach, obstacles, Triggers.Ignore)
        && !way.IsGoal(hit.Collider.Object) && !hit.Collider.Object.IsBelow(car.Object) ? hit.Distance : reach;

    void WatchForDeadEnds(float speed)
    {
        if (speed > Walking || backTimer.InProgress())
        {
            pushTimer.Stop();
            if (speed > Slowest)
                retreats = 0;
        }
        else if (!pushTimer.Running())
        {
            pushTimer.Run(PushDuration);
        }
        else if (pushTimer.Done())
        {
            pushTimer.Stop();
            backTimer.Run(BackDuration);
            retreats++;
        }
    }

    static Vector3 RightOf(Vector3 course) => Vector3.Cross(Vector3.UnitY, course);

    void Send(float steering, float throttle, float brake) =>
        (pedals!.HorizontalInput, pedals.VerticalInput, pedals.BrakeInput) = (Math.Clamp(steering, -1, 1), throttle, brake);
}
