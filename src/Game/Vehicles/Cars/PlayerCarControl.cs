using App.Fighting;

namespace App.Vehicles;

/// <summary>The player's keys at the wheel of a car.</summary>
public sealed class PlayerCarControl : Component, IPlayerVehicleController
{
    /// <summary>Metres a second; while the car rolls faster the other way, the pedal brakes.</summary>
    const float FastestToTurnBack = 2;

    /// <summary>
    /// Metres a second that a car loses each second while no pedal is pressed, and how many more its engine takes for each metre a second.
    /// </summary>
    const float RollingResistance = 1.3f, EngineBraking = 0.08f;

    /// <summary>Metres a second below which it soon stands, as it does backwards, and that it loses each second then.</summary>
    const float Crawling = 2, Halt = 4;

    /// <summary>
    /// Metres a second that he loses each second beside what his brakes take: nobody plans his stops far ahead. A slow car that he wants to
    /// go the other way has only its engine for that. The last is for each metre a second that he was faster than he thought.
    /// </summary>
    const float FirmFoot = 10, TurningBack = 11, Haste = 0.12f;

    /// <summary>The share of the full lock that keys reach backwards, where a car swings round its tail.</summary>
    const float BackwardSteering = 0.6f;

    /// <summary>Metres a second from which it backs off hardly any faster, and how much that holds it: he doesn't see where to.</summary>
    const float FastestBack = 6, Caution = 2;

    /// <summary>
    /// Metres a second up to which its engine gets help, and newtons at first for each newton metre: a lorry, too, moves as soon as he
    /// wants.
    /// </summary>
    const float SetOff = 9, Eagerness = 2.4f;

    /// <summary>
    /// Metres a second that a hit takes at least which one feels; by how many metres the picture shakes for each of them, and at most.
    /// </summary>
    const float Bump = 1.5f, Shaking = 0.02f, Hardest = 0.25f;

    /// <summary>Metres a second, 100 km/h: a faster car isn't braked harder.</summary>
    const float FastestBraked = 100 / Maths.KilometresPerHour;

    /// <summary>Scrapes along walls and parked cars, which would hold him else.</summary>
    internal static readonly PhysicsMaterial SheetMetal =
        new() { Name = "Sheet metal", friction = 0.1f, frictionCombine = MaterialCombine.Lower };

    /// <summary>The share of the full lock that keys reach at the given speed in metres a second; they have no half-way.</summary>
    public float fastSteering = 0.3f;
    public float fastSpeed = 32;

    /// <summary>Off where rails shall hold it on a track.</summary>
    public bool scrapesAlong = true;

    readonly TurningOnTheSpot turning = new(1.3f);
    readonly StraightOn straight = new(wheelbase: 3);
    readonly BackOnItsWheels rolling = new();
    readonly LooseThings looseThings = new();
    CarController car = null!;
    Body body = null!;
    float horizontalInput, wheel;

    protected override void OnCreated()
    {
        car = this.GetComponentSafe<CarController>()!;
        body = this.GetComponentSafe<Body>()!;
    }

    protected override void OnEnabled()
    {
        horizontalInput = wheel = 0;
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
        var former = horizontalInput;
        horizontalInput = VehicleInputsHelper.GetHorizontalInput(former);
        var speed = Vector3.Dot(body.Velocity, Transform.Forward);
        var pedals = VehicleInputsHelper.GetVerticalInput();
        var (accel, brake) = Pedals(pedals, speed);
        wheel = VehicleInputsHelper.TurnWheel(wheel, horizontalInput, former, speed);
        // Whoever already wants ahead again would turn the wrong way.
        var steering = wheel * (speed >= 0 ? Maths.Lerp(1, fastSteering, speed / fastSpeed) : pedals > 0 ? 0 : BackwardSteering);
        if (scrapesAlong)
            steering += straight.Step(body, horizontalInput, speed, car.m_WheelColliders[0]) / car.MaxSteer;
        car.Move(steering, accel, -brake, 0);
        Slow(body, pedals, brake, speed, car.m_WheelColliders[0]);
        if (MathF.Abs(speed) < SetOff && car.m_WheelColliders[0].IsGrounded && !turning.IsHeld)
            body.AddForce(Transform.Forward
                * (car.AccelInput * (1 - MathF.Abs(wheel)) * (1 - MathF.Abs(speed) / SetOff) * Eagerness * car.m_FullTorqueOverAllWheels));
        turning.Step(body, horizontalInput, car.AccelInput, speed, car.m_WheelColliders[0]);
        looseThings.Step(body, car.AccelInput);
        if (scrapesAlong)
            rolling.Step(body, car.IsUpright, horizontalInput, pedals != 0 || horizontalInput != 0);
    }

    protected override void OnCollisionEnter(Collision collision)
    {
        if (Enabled && collision.Impulse / body.mass is var lost && lost > Bump)
            CameraShake.Begin(MathF.Min(lost * Shaking, Hardest));
    }

    protected override void OnCollisionStay(Collision collision)
    {
        if (!scrapesAlong)
            return;
        turning.Feel(body, collision);
        looseThings.Feel(body, collision);
    }

    /// <summary>Whether the player sits at the wheel of this car. More gives way to him than to drivers of the city.</summary>
    internal static bool Drives(Body? vehicle) => vehicle.OrNull()?.Find<PlayerCarControl>().OrNull()?.Enabled == true;

    /// <summary>
    /// While nobody pedals, it rolls on for a while, and not to the next corner. While he brakes, it stops where he wants it to.
    /// </summary>
    /// <param name="wheel">In the air nothing slows it down.</param>
    internal static void Slow(Body body, float pedals, float brake, float speed, Wheel wheel)
    {
        if (!wheel.IsGrounded)
            return;
        var resistance = speed < Crawling ? Halt : RollingResistance;
        var less = brake > 0 ? MathF.Sign(speed) * FirmFoot + Math.Clamp(speed, -FastestBraked, FastestBraked) * Haste
            : pedals * speed < 0 ? MathF.Sign(speed) * TurningBack
            : pedals < 0 ? MathF.Min(0, speed + FastestBack) * Caution
            : pedals == 0 ? MathF.Sign(speed) * resistance + Math.Clamp(speed, -FastestBraked, FastestBraked) * EngineBraking
            : 0;
        // No more than makes it stand.
        var most = MathF.Abs(speed) / Time.PhysicsStep;
        body.AddForce(-body.Transform.Forward * Math.Clamp(less, -most, most), ForceMode.Acceleration);
    }

    /// <summary>Pulling back brakes a car that rolls forward and drives a slow one backwards; likewise the other way.</summary>
    internal static (float Accel, float Brake) Pedals(float input, float speed) =>
        input * speed < 0 && MathF.Abs(speed) > FastestToTurnBack ? (0, MathF.Abs(input)) : (input, 0);

    /// <summary>Drivers of the city keep to the road; the player also gets up a kerb at which he stands.</summary>
    void SetClimbing(bool isOn)
    {
        foreach (var wheel in car.m_WheelColliders)
            wheel.climbsSteps = isOn;
    }
}
