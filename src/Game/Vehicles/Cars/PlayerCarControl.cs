using App.Fighting;

namespace App.Vehicles;

/// <summary>The player's keys at the wheel of a car.</summary>
public sealed class PlayerCarControl : Component, IPlayerVehicleController
{
    /// <summary>
    /// The share of the full lock that keys reach backwards, where a car swings round its tail, and metres a second up to which they do.
    /// </summary>
    const float BackwardSteering = 0.6f, SlowlyBack = 4;

    /// <summary>
    /// Metres a second up to which its engine gets help, and newtons at first for each newton metre: a lorry, too, moves as soon as he
    /// wants.
    /// </summary>
    const float SetOff = 9, Eagerness = 2.4f;

    /// <summary>How many times that much help it gets backwards, where its gear is weak.</summary>
    const float Backwards = 1.6f;

    /// <summary>Metres a second that a hit takes at least which one feels.</summary>
    const float Bump = 1.5f;

    /// <summary>Scrapes along walls and parked cars, which would hold him else.</summary>
    internal static readonly PhysicsMaterial SheetMetal =
        new() { Name = "Sheet metal", friction = 0.1f, frictionCombine = MaterialCombine.Lower };

    /// <summary>The share of the full lock that keys reach at the given speed in metres a second; they have no half-way.</summary>
    public float fastSteering = 0.3f;
    public float fastSpeed = 32;

    public FeltHit hit = new();

    /// <summary>Off where rails shall hold it on a track.</summary>
    public bool scrapesAlong = true;

    readonly KeyPedals foot = new(held: 0.7f, dip: 0.5f);
    readonly KeySteering wheel = new(0.45f);
    readonly TurningOnTheSpot turning = new(1.3f);
    readonly StraightOn straight = new(wheelbase: 3);
    readonly IntoStreet corner = new(wheelbase: 3);
    readonly BesideWall walls = new();
    readonly BackOnItsWheels rolling = new();
    readonly OffItsBelly sliding = new();
    readonly LooseThings looseThings = new();
    readonly ShovedAside shoved = new();
    CarController car = null!;
    Body body = null!;
    VehicleComponents? hub;

    /// <summary>Whoever works with something beside the street aims at that.</summary>
    bool IsWorking => hub.OrNull() is { IsBoundForKerb: true } or { WorkingPitch: not null };

    protected override void OnCreated()
    {
        car = this.GetComponentSafe<CarController>()!;
        body = this.GetComponentSafe<Body>()!;
        hub = Find<VehicleComponents>();
    }

    protected override void OnEnabled()
    {
        wheel.Reset();
        corner.Reset();
        SetClimbing(true);
    }

    protected override void OnDisabled()
    {
        SetClimbing(false);
        body.material = null;
    }

    protected override void OnPhysicsStep()
    {
        // On its roof it comes to rest like any other.
        body.material = scrapesAlong && car.IsUpright ? SheetMetal : null;
        var speed = Vector3.Dot(body.Velocity, Transform.Forward);
        wheel.Step(speed);
        var turned = walls.Ease(wheel.Turned);
        var (pedals, accel, brake) = foot.Press(speed, turned);
        // Whoever already wants ahead again would turn the wrong way.
        var isTurningBack = speed < 0 && pedals > 0;
        var steering = isTurningBack ? 0 : turned * (speed >= 0 ? Maths.Lerp(1, fastSteering, speed / fastSpeed)
            : BackwardSteering * MathF.Min(1, -SlowlyBack / speed));
        if (scrapesAlong && !IsWorking)
            steering += straight.Step(body, wheel.IsHeld && !isTurningBack, speed, car.m_WheelColliders[0]) / car.MaxSteer;
        var mayTurnOff = wheel.IsHeld && scrapesAlong && hub.OrNull()?.WorkingPitch is null;
        steering = corner.Steer(body, mayTurnOff ? MathF.Sign(wheel.Input) : 0, speed, steering * car.MaxSteer) / car.MaxSteer;
        foot.Bend = corner.Bend;
        car.Move(Math.Clamp(steering, -1, 1), accel, -brake, 0);
        foot.Slow(body, speed, wheel.Turned, car.m_WheelColliders[0]);
        walls.MakeRoom(body, speed, wheel.Turned);
        if (MathF.Abs(speed) < SetOff && car.m_WheelColliders[0].IsGrounded && !turning.IsHeld)
            HelpOff(speed, speed < 0 ? steering : turned);
        turning.Step(body, wheel.Input, car.AccelInput, speed, car.m_WheelColliders[0]);
        looseThings.Step(body, car.AccelInput);
        if (!scrapesAlong)
            return;
        rolling.Step(body, car.IsUpright, wheel.Input, pedals != 0 || wheel.Input != 0);
        sliding.Step(body, car.m_WheelColliders, car.IsUpright ? car.AccelInput : 0, speed);
    }

    protected override void OnCollisionEnter(Collision collision)
    {
        if (!Enabled)
            return;
        if (scrapesAlong)
            shoved.Hit(body, collision);
        looseThings.Feel(body, collision);
        if (collision.Impulse / body.mass is var lost && lost > Bump)
            hit.Feel(body, collision, lost);
    }

    protected override void OnCollisionStay(Collision collision)
    {
        if (!Enabled || !scrapesAlong)
            return;
        hit.Scrape(body, collision);
        shoved.Feel(body, collision);
        turning.Feel(body, collision);
        walls.Feel(body, collision);
        looseThings.Feel(body, collision);
    }

    /// <summary>Whether the player sits at the wheel of this car. More gives way to him than to drivers of the city.</summary>
    internal static bool Drives(Body? vehicle) => vehicle.OrNull()?.Find<PlayerCarControl>().OrNull()?.Enabled == true;

    void HelpOff(float speed, float turned)
    {
        var share = car.AccelInput * (1 - MathF.Abs(turned)) * (1 - MathF.Abs(speed) / SetOff);
        if (share < 0)
            share *= Backwards;
        body.AddForce(Transform.Forward * (share * Eagerness * car.m_FullTorqueOverAllWheels));
    }

    /// <summary>Drivers of the city keep to the road; the player also gets up a kerb at which he stands.</summary>
    void SetClimbing(bool isOn)
    {
        foreach (var wheel in car.m_WheelColliders)
            wheel.climbsSteps = isOn;
    }
}
