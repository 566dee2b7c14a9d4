using App.Fighting;

namespace App.Vehicles;

/// <summary>The player's keys at the wheel of a car.</summary>
public sealed class PlayerCarControl() : KeyControl(new(0.45f), new(held: 0.7f, dip: 0.5f), wheelbase: 3, turning: 1.7f)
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

    /// <summary>The share of the full lock that keys reach at the given speed in metres a second; they have no half-way.</summary>
    public float fastSteering = 0.3f;
    public float fastSpeed = 32;

    /// <summary>The share of a car's braking that his foot adds to the brakes.</summary>
    public float braking = 1;

    public FeltHit hit = new();

    /// <summary>Off where rails shall hold it on a track.</summary>
    public bool scrapesAlong = true;

    readonly BackOnItsWheels rolling = new();
    readonly OffItsBelly sliding = new();
    readonly ShovedAside shoved = new();
    CarController car = null!;
    VehicleComponents? hub;

    private protected override Wheel Wheel => car.m_WheelColliders[0];

    /// <summary>Whoever works with something beside the street aims at that.</summary>
    bool IsWorking => hub.OrNull() is { IsBoundForKerb: true } or { WorkingPitch: not null };

    protected override void OnCreated()
    {
        base.OnCreated();
        car = this.GetComponentSafe<CarController>()!;
        hub = Find<VehicleComponents>();
        Foot.Strength = braking;
    }

    protected override void OnPhysicsStep()
    {
        base.OnPhysicsStep();
        if (!scrapesAlong)
            return;
        rolling.Step(Body, car.IsUpright, Steering.Input, Steering.Input != 0 || VehicleInputsHelper.GetVerticalInput() != 0);
        sliding.Step(Body, car.m_WheelColliders, car.IsUpright ? car.AccelInput : 0, Speed);
    }

    protected override void OnCollisionEnter(Collision touch)
    {
        if (!Enabled)
            return;
        if (scrapesAlong)
            shoved.Hit(Body, touch);
        base.OnCollisionEnter(touch);
        if (touch.Impulse / Body.mass is var lost && lost > Bump)
            hit.Feel(Body, touch, lost);
    }

    protected override void OnCollisionStay(Collision touch)
    {
        if (!Enabled || !scrapesAlong)
            return;
        // These two act at once.
        hit.Scrape(Body, touch);
        shoved.Feel(Body, touch);
        base.OnCollisionStay(touch);
    }

    /// <summary>Whether the player sits at the wheel of this car. More gives way to him than to drivers of the city.</summary>
    internal static bool Drives(Body? vehicle) => vehicle.OrNull()?.Find<PlayerCarControl>().OrNull()?.Enabled == true;

    private protected override float Drive(float turned, int pedals, float accel, float brake)
    {
        // On its roof it comes to rest like any other.
        Body.material = scrapesAlong && car.IsUpright ? SheetMetal : null;
        // Whoever already wants ahead again would turn the wrong way. A wall only pushes him back a little while he turns away from it.
        var isTurningBack = Speed < 0 && pedals > 0 && MaySetOff;
        var steering = isTurningBack ? 0 : turned * (Speed >= 0 ? Maths.Lerp(1, fastSteering, Speed / fastSpeed)
            : BackwardSteering * MathF.Min(1, -SlowlyBack / Speed));
        if (scrapesAlong && !IsWorking)
            steering += Straight.Step(Body, (Steering.IsHeld || Corner.IsFinishing) && !isTurningBack, Speed, Wheel) / car.MaxSteer;
        var mayTurnOff = Steering.IsHeld && scrapesAlong && hub.OrNull()?.WorkingPitch is null;
        steering = Corner.Steer(Body, mayTurnOff ? MathF.Sign(Steering.Input) : 0, Speed, steering * car.MaxSteer, Wheel) / car.MaxSteer;
        car.Move(Math.Clamp(steering, -1, 1), accel, -brake, 0);
        if (MathF.Abs(Speed) < SetOff && MaySetOff)
            HelpOff(Speed < 0 ? steering : turned);
        return car.AccelInput;
    }

    void HelpOff(float turned)
    {
        var share = car.AccelInput * (1 - MathF.Abs(Speed) / SetOff);
        if (share < 0)
            share *= Backwards * (1 - MathF.Abs(turned));
        Body.AddForce(Transform.Forward * (share * Eagerness * car.m_FullTorqueOverAllWheels));
    }
}
