namespace App.Vehicles;

/// <summary>The player's keys on a motorbike.</summary>
public sealed class PlayerMotorbikeController()
    : KeyControl(new(0.13f, slowest: KeySteering.City), new(held: 0.45f), wheelbase: 1.5f, turning: 1.95f, pivot: 0.7f)
{
    /// <summary>Metres a second at which a handlebar turned by 45 degrees turns the bike as fast as it turns at any speed.</summary>
    const float Nimble = 2.9f;

    /// <summary>Degrees by which he turns it at most while he sets off: the same press counts as on the way.</summary>
    const float Swing = 55;

    /// <summary>Metres a second up to which its engine gets help, and how many more it gains in a second at first.</summary>
    const float SetOff = 4, Eagerness = 8;

    /// <summary>Metres a second from which it rolls ahead.</summary>
    const float Rolling = 1;

    readonly ShovedAside shoved = new();
    MotorbikeControl bike = null!;

    private protected override Wheel Wheel => bike.backWheel!;

    protected override void OnCreated()
    {
        base.OnCreated();
        bike = this.GetComponentSafe<MotorbikeControl>()!;
    }

    protected override void OnCollisionEnter(Collision touch)
    {
        if (Enabled)
            shoved.Hit(Body, touch);
        base.OnCollisionEnter(touch);
    }

    protected override void OnCollisionStay(Collision touch)
    {
        if (Enabled && touch.OtherBody.Exists() && touch.OtherBody.mass <= Body.mass)
            shoved.Feel(Body, touch);
        base.OnCollisionStay(touch);
    }

    private protected override float Drive(float turned, int pedals, float accel, float brake)
    {
        bike.AiOptimized = false;
        // Keys have no half-way, and nobody could tell how long to press if each speed turned it at another rate.
        var most = MathF.Atan(Nimble / MathF.Max(Speed, 1)) * Maths.RadiansToDegrees;
        var steering = turned * MathF.Min(1, most / bike.maxSteerAngle)
            + Straight.Step(Body, Steering.IsHeld || Corner.IsFinishing, Speed, Wheel) / bike.maxSteerAngle;
        steering = Corner.Steer(Body, Steering.IsHeld ? MathF.Sign(Steering.Input) : 0, Speed, steering * bike.maxSteerAngle, Wheel)
            / bike.maxSteerAngle;
        bike.Control(Math.Clamp(steering, -1, 1), accel, brake, 0);
        if (accel > 0 && Speed >= 0)
            HelpOff(most, turned);
        if (Speed > Rolling)
            BesideWall.KeepElbowsFree(Body, Steering.IsHeld);
        return bike.AccelInput;
    }

    /// <param name="most">Degrees by which the front wheel may be turned at this speed.</param>
    void HelpOff(float most, float turned)
    {
        if (most > bike.maxSteerAngle)
            bike.frontWheel!.steerAngle = turned * MathF.Min(most, Swing);
        if (Speed > SetOff || !MaySetOff)
            return;
        var share = bike.AccelInput * (1 - MathF.Abs(turned)) * (1 - Speed / SetOff);
        Body.AddForce(Transform.Forward * (share * Eagerness), ForceMode.Acceleration);
    }
}
