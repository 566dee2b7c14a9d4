namespace App.Vehicles;

/// <summary>
/// What the player's keys do in a car as on a motorbike, and who helps him past what he touches. A touch is only noted; in the next
/// physics step they all have their turn, one after the other.
/// </summary>
public abstract class KeyControl : Component, IPlayerVehicleController
{
    /// <summary>Scrapes along walls and parked cars, which would hold him else.</summary>
    internal static readonly PhysicsMaterial SheetMetal =
        new() { Name = "Sheet metal", friction = 0.1f, frictionCombine = MaterialCombine.Lower };

    readonly Obstruction obstruction = new();
    readonly TurningOnTheSpot turning;
    readonly BesideWall walls;
    readonly LooseThings looseThings = new();

    /// <param name="wheelbase">Metres, about.</param>
    private protected KeyControl(KeySteering steering, KeyPedals foot, float wheelbase, float turning, float pivot = 0)
    {
        (Steering, Foot, Straight, Corner) = (steering, foot, new(wheelbase), new(wheelbase));
        (this.turning, walls) = (new(obstruction, turning, pivot), new(obstruction));
    }

    private protected KeySteering Steering { get; }

    private protected KeyPedals Foot { get; }

    private protected StraightOn Straight { get; }

    private protected IntoStreet Corner { get; }

    private protected Body Body { get; private set; } = null!;

    /// <summary>Metres a second along the vehicle, when the step began.</summary>
    private protected float Speed { get; private set; }

    /// <summary>Any outer one. In the air nobody gets past anything.</summary>
    private protected abstract Wheel Wheel { get; }

    /// <summary>On the ground, and nothing is in its way that it can't push.</summary>
    private protected bool MaySetOff => Wheel.IsGrounded && !obstruction.IsFelt;

    protected override void OnCreated() => Body = this.GetComponentSafe<Body>()!;

    protected override void OnEnabled()
    {
        Steering.Reset();
        Corner.Reset();
        SetClimbing(true);
        Body.material = SheetMetal;
    }

    protected override void OnDisabled()
    {
        SetClimbing(false);
        Body.material = null;
    }

    protected override void OnPhysicsStep()
    {
        Speed = Vector3.Dot(Body.Velocity, Transform.Forward);
        Steering.Step(Speed);
        var turned = walls.Ease(Steering.Turned);
        var (pedals, accel, brake) = Foot.Press(Speed, turned);
        var throttle = Drive(turned, pedals, accel, brake);
        (Foot.Bend, Foot.IsInTheOpen) = (Corner.Bend, Corner.IsInTheOpen);
        Foot.Slow(Body, Speed, Steering.Turned, Wheel);
        walls.MakeRoom(Body, Speed, Steering.Turned);
        turning.Step(Body, Steering.Input, throttle, Speed, Wheel);
        looseThings.Step(Body, throttle);
    }

    protected override void OnCollisionEnter(Collision touch)
    {
        if (Enabled)
            looseThings.Feel(Body, touch);
    }

    protected override void OnCollisionStay(Collision touch)
    {
        if (!Enabled)
            return;
        obstruction.Feel(Body, touch, isSteering: Steering.Input != 0);
        looseThings.Feel(Body, touch);
    }

    /// <summary>Hands the keys on to the vehicle.</summary>
    /// <param name="turned">The share of the full lock that they ask for.</param>
    /// <param name="pedals">1, 0 or -1.</param>
    /// <returns>What its engine gets of them, -1 to 1.</returns>
    private protected abstract float Drive(float turned, int pedals, float accel, float brake);

    /// <summary>Drivers of the city keep to the road; the player also gets up a kerb at which he stands.</summary>
    void SetClimbing(bool isOn)
    {
        foreach (var wheel in FindAllBelow<Wheel>(includeInactive: true))
            wheel.climbsSteps = isOn;
    }
}
