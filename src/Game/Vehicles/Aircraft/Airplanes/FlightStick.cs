namespace App.Vehicles;

/// <summary>
/// Makes a stick out of the pad beside it, for hands that hold a mouse: the pad leads the aeroplane into a bank or a climb, and both
/// last until it leads it out again. Whoever steers with the joystick alone leans into his turns as well, and levels when he lets go.
/// </summary>
[CreationOrder(WakeOrder.Controls + 1)]
public sealed class FlightStick : Component, IAxes2
{
    public string axesName = "ScreenPad";

    /// <summary>Degrees for a pixel.</summary>
    public float bankSpeed = 0.14f, climbSpeed = 0.09f;

    /// <summary>Degrees.</summary>
    public float steepestBank = 55, steepestClimb = 35, joystickBank = 42;

    /// <summary>The way up that it takes by itself after the start, in degrees, and the metres above the start at which it ends.</summary>
    public float startClimb = 9, startHeight = 75;

    /// <summary>Metres a second below which it lowers its nose to stay in the air, and the degrees of climb for each above.</summary>
    public float slowestFlight = 17, climbForSpeed = 4;

    /// <summary>How much of the stick a degree of error takes.</summary>
    public float firmness = 0.05f;

    /// <summary>Degrees from level that nobody means.</summary>
    const float Unmeant = 3;

    /// <summary>Metres a second at which a start begins anew.</summary>
    const float Standing = 3;

    Axes2Handler handler = new();
    ScreenPad pad = null!;
    AirplaneController? plane;
    float bank, climb, startedAt;
    bool isStarting;

    public bool Touched() => plane.Exists();

    /// <summary>Right, and nose down. Nothing at all lets the aeroplane level itself.</summary>
    public Vector2 GetAxes() => plane.Exists() ? new(BankInput(plane), ClimbInput(plane)) : Vector2.Zero;

    protected override void OnCreated()
    {
        pad = Find<ScreenPad>()!;
        handler = ServiceLocator.Get<InputContainer>(showError: true).OrNull()?.GetAxes2Handler(axesName) ?? handler;
    }

    protected override void OnEnabled()
    {
        handler.AddAxes(this);
        plane = (ServiceLocator.GetPlayerModel().PlayerMonitor.OrNull()?.GetVehicle()).OrNull()?.Find<AirplaneController>();
        (bank, climb) = (0, 0);
    }

    protected override void OnDisabled()
    {
        handler.RemoveAxes(this);
        plane = null;
    }

    protected override void OnFrame()
    {
        if (!plane.Exists())
            return;
        var way = pad.GetAxes();
        bank = Math.Clamp(bank + way.X * bankSpeed, -steepestBank, steepestBank);
        climb = Math.Clamp(climb + way.Y * climbSpeed, -steepestClimb, steepestClimb);
        Start(plane, isLed: way.Y != 0);
    }

    void Start(AirplaneController of, bool isLed)
    {
        var height = of.Transform.Position.Y;
        if (of.ForwardSpeed < Standing)
            (isStarting, startedAt, bank, climb) = (true, height, 0, startClimb);
        else if (isStarting && height > startedAt + startHeight)
            (isStarting, climb) = (false, 0);
        else if (isLed)
            isStarting = false;
    }

    float BankInput(AirplaneController of)
    {
        var wanted = Math.Clamp(bank + InputUtils.Joystick.GetAxes().X * joystickBank, -steepestBank, steepestBank);
        return Lead(wanted, of.RollAngle * Maths.RadiansToDegrees);
    }

    /// <summary>In a steep bank the stick would pull it round and over instead of up.</summary>
    float ClimbInput(AirplaneController of)
    {
        var wanted = isStarting ? climb : MathF.Min(climb, (of.ForwardSpeed - slowestFlight) * climbForSpeed);
        return Lead(-wanted, of.PitchAngle * Maths.RadiansToDegrees) * of.Transform.Up.Y;
    }

    float Lead(float wanted, float present) =>
        MathF.Abs(wanted) < Unmeant ? 0 : Math.Clamp((wanted - present) * firmness, -1, 1);
}
