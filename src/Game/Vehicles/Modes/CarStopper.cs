using System.Diagnostics.CodeAnalysis;

namespace App.Vehicles;

/// <summary>Brings a vehicle that has lost its driver to rest, and lets the player's car push it out of the way.</summary>
public sealed class CarStopper : Component
{
    /// <summary>Metres a second.</summary>
    const float AtRest = 0.1f;

    const float ParalyzedSeconds = 4;

    /// <summary>Radians a second, for each degree at the end of the way, and degrees of a motorbike that is up again.</summary>
    const float GetUpSpeed = 2, Gentleness = 0.1f, Upright = 3;

    /// <summary>
    /// The share of grip that its wheels keep while the player's car pushes, for how many seconds longer, and the kilograms from which on
    /// it is less: his engine is weaker than the grip of a van.
    /// </summary>
    const float PushedGrip = 0.05f, PushedSeconds = 0.2f, HeavyCar = 1500;

    /// <summary>Metres a second of the player's car up to which traffic gives way to it: in a crash everybody's tyres hold.</summary>
    const float FastestShove = 3;

    /// <summary>Metres a second against his way with which it still comes towards him: whoever brakes needs his tyres for that.</summary>
    const float Coming = 0.5f;

    /// <summary>Seconds for which the police hold him before they give way, too, and between two touches of the same shove.</summary>
    const float Pinned = 0.8f, Pause = 0.3f;

    /// <summary>How much a touch acts against the player's way, as a cosine.</summary>
    const float InTheWay = 0.5f;

    /// <summary>
    /// Metres a second of the player's car when a wall holds what it pushes, with which that slips aside then, and by how much it gets
    /// faster each second.
    /// </summary>
    const float Held = 0.5f, Slipping = 2, SlipAcceleration = 4;

    /// <summary>Metres by which doors and bumpers stand out at most.</summary>
    const float StandingOut = 0.12f;

    readonly DurationTimer paralyzedTimer = new();
    VehicleComponents components = null!;
    Body body = null!;
    IVehicleController? controller;
    bool stoped;
    double lookedAt;

    /// <summary>The player's vehicle, which pushes this one, be it through others.</summary>
    Body? pusher;

    /// <summary>0 while nobody pushes it.</summary>
    float slidesUntil;

    /// <summary>While the player shoves it; the second is when he did so last.</summary>
    float shovedFrom, shovedAt = float.MinValue;

    /// <summary>The vehicle has no driver, and this is at work.</summary>
    public bool Stopping { get; private set; }

    protected override void OnCreated()
    {
        components = this.GetComponentSafe<VehicleComponents>()!;
        body = this.GetComponentSafe<Body>()!;
        controller = Find<IVehicleController>();
    }

    protected override void OnEnabled() => lookedAt = Time.ExactPhysicsNow;

    protected override void OnDisabled() => HoldAgain();

    protected override void OnFrame()
    {
        // Before its first step even what hangs in the air seems to be at rest.
        if (lookedAt == Time.ExactPhysicsNow)
            return;
        lookedAt = Time.ExactPhysicsNow;
        if (Time.Now >= slidesUntil)
            HoldAgain();
        if (paralyzedTimer.InProgress() || paralyzedTimer.Running() && !components.Driver.Exists() && IsGettingUp())
            return;
        paralyzedTimer.Stop();
        Stopping = !components.Driver.Exists();
        if (!Stopping)
            stoped = false;
        else if (!IsAtRest())
            Drive(brake: 1);
        else if (!stoped)
            Rest();
        else if (controller is MotorbikeControl motorbike && !body.IsSleeping)
            KeepUpright(motorbike);
    }

    /// <summary>
    /// The player's car gets through, also when it pushes one car against another. Traffic gives way, too, and the police who chase him
    /// after a while: he must not stand between two of them for good.
    /// </summary>
    protected override void OnCollisionStay(Collision collision)
    {
        if (!collision.OtherBody.Exists() && slidesUntil > Time.Now)
            SlipOut(collision.Normal);
        if (collision.Other is BoxCollider part && PlayerCarControl.Drives(collision.OtherBody))
            LetScrapePast(collision, part);
        if (controller is not (CarController or MotorbikeControl) || !Stopping && !GivesWay(collision))
            return;
        if (IsPushedBy(collision.OtherBody))
            (pusher, slidesUntil) = (collision.OtherBody, Time.Now + PushedSeconds);
        else if (TryFindSliding(collision.OtherBody, out var other))
            (pusher, slidesUntil) = (other.pusher, other.slidesUntil);
        else
            return;
        SetGrip(PushedGrip * MathF.Min(1, HeavyCar / body.mass));
        body.material = KeyControl.SheetMetal;
    }

    /// <summary>The player's vehicle, if that pushes this one now.</summary>
    internal static Body? PusherOf(Body? vehicle) => TryFindSliding(vehicle, out var stopper) ? stopper.pusher : null;

    /// <summary>Leaves the vehicle alone for a while, so that a rope can pull it.</summary>
    public void Paralyze()
    {
        paralyzedTimer.Run(ParalyzedSeconds);
        (controller as MotorbikeControl).OrNull()?.LetGo();
    }

    /// <summary>With a motorbike he moves nothing but another one.</summary>
    bool IsPushedBy(Body? vehicle) => PlayerCarControl.Drives(vehicle)
        || controller is MotorbikeControl && vehicle.OrNull()?.Find<PlayerMotorbikeController>().OrNull()?.Enabled == true;

    bool GivesWay(in Collision touch)
    {
        if (!IsShoved(touch) || controller is CarController { BrakeInput: > 0 }
            && Vector3.Dot(PlayersPush.DirectionOf(touch.OtherBody!), body.Velocity) < -Coming)
            return false;
        if (Time.Now > shovedAt + Pause)
            shovedFrom = Time.Now;
        shovedAt = Time.Now;
        return controller is CarController { OptimizedForAI: true } or MotorbikeControl { AiOptimized: true }
            || Time.Now > shovedFrom + Pinned;
    }

    /// <summary>The player keeps his foot down and hardly gets on, because this vehicle is in his way.</summary>
    static bool IsShoved(in Collision touch) => touch.OtherBody.Exists() && touch.OtherBody.Velocity.Length() < FastestShove
        && Vector3.Dot(PlayersPush.DirectionOf(touch.OtherBody), touch.Normal) > InTheWay;

    /// <summary>
    /// Whoever scrapes along another vehicle catches on its doors and bumpers with his own, and drags it along. They let each other by, and
    /// only the bodies still hold each other off.
    /// </summary>
    /// <param name="part">Of the player's car.</param>
    void LetScrapePast(in Collision touch, BoxCollider part)
    {
        var car = touch.OtherBody!;
        if (touch.Points.Count == 0 || !touch.Own.Find<DropOff>().Exists() && !part.Find<DropOff>().Exists()
            || Vector3.Dot(PlayersPush.DirectionOf(car), touch.Normal) <= InTheWay)
            return;
        for (var i = 0; i < touch.Points.Count; i++)
            if (MathF.Abs(part.Transform.InverseTransformPoint(touch.Points[i]).X - part.center.X) < part.size.X / 2 - StandingOut)
                return;
        LetPanelsThrough(Object, car.Object);
        LetPanelsThrough(car.Object, Object);
    }

    static void LetPanelsThrough(SceneObject vehicle, SceneObject other)
    {
        foreach (var panel in vehicle.FindAllBelow<DropOff>())
            if (panel.TryFind(out BoxCollider? box))
                foreach (var solid in other.FindAllBelow<BoxCollider>())
                    if (!solid.isTrigger)
                        box.IgnoreCollision(solid);
    }

    /// <summary>Out from between a wall and the player's car, which would press it there for good.</summary>
    void SlipOut(Vector3 normal)
    {
        var way = PlayersPush.DirectionOf(body);
        if (!pusher.Exists() || pusher.Velocity.Length() > Held || Vector3.Dot(way, normal) > -InTheWay)
            return;
        var aside = Vector3.Cross(Vector3.UnitY, way);
        if (Vector3.Dot(Transform.Position - pusher.Transform.Position, aside) < 0)
            aside = -aside;
        if (Vector3.Dot(body.Velocity, aside) < Slipping)
            body.AddForce(aside * SlipAcceleration, ForceMode.Acceleration);
    }

    static bool TryFindSliding(Body? vehicle, [NotNullWhen(true)] out CarStopper? stopper)
    {
        stopper = vehicle.OrNull()?.Find<CarStopper>();
        return stopper.Exists() && stopper.slidesUntil > Time.Now;
    }

    void SetGrip(float share)
    {
        if (controller is MotorbikeControl motorbike)
            motorbike.SetGrip(share);
        else
            (controller as CarController).OrNull()?.SetGrip(share);
    }

    void HoldAgain()
    {
        if (slidesUntil > 0)
        {
            SetGrip(1);
            body.material = null;
        }
        slidesUntil = 0;
    }

    /// <summary>A motorbike that was pulled over; whatever stands there holds it down.</summary>
    bool IsGettingUp()
    {
        if (controller is not MotorbikeControl)
            return false;
        var lean = Maths.DeltaAngle(0, Transform.EulerAngles.Z);
        body.AngularVelocity = Transform.Forward * Math.Clamp(-lean * Gentleness, -GetUpSpeed, GetUpSpeed);
        return MathF.Abs(lean) > Upright;
    }

    bool IsAtRest()
    {
        var velocity = Transform.InverseTransformDirection(body.Velocity);
        return MathF.Abs(velocity.Z) < AtRest && MathF.Abs(velocity.Y) < AtRest;
    }

    void Rest()
    {
        Drive(brake: 0);
        stoped = true;
        body.Velocity = default;
        body.Sleep();
    }

    /// <summary>Somebody has bumped into it. Left to itself a motorbike would tip, be righted when it falls, and so creep away.</summary>
    void KeepUpright(MotorbikeControl motorbike)
    {
        if (body.Velocity.Length() < AtRest && motorbike.backWheel!.IsGrounded)
            Rest();
        else
            Drive(brake: 0);
    }

    /// <summary>Motorbikes have no handbrake that acts.</summary>
    void Drive(float brake)
    {
        if (controller is MotorbikeControl motorbike)
            motorbike.Control(0, 0, brake, 0);
        else if (controller.Exists())
            controller.Move(0, 0, 0, brake);
    }
}
