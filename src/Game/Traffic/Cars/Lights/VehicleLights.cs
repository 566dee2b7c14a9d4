namespace App.Vehicles;

/// <summary>Switches the lamps of a vehicle, so that others know what its driver is up to.</summary>
public sealed class VehicleLights : Component
{
    /// <summary>Seconds that an indicator is on, and off.</summary>
    const float BlinkTime = 0.36f;

    /// <summary>Metres a second backwards. Until then whoever wants to go back is still braking.</summary>
    const float Rolling = 0.4f;

    /// <summary>What is seen of them while they shine.</summary>
    public Renderer? headlamps, brake, reverse;
    public Renderer[] leftIndicators = [], rightIndicators = [];

    public IEnumerable<Renderer> All =>
        new[] { headlamps, brake, reverse }.Where(lamp => lamp.Exists()).Concat(leftIndicators).Concat(rightIndicators)!;

    readonly TurnSignal signal = new();
    VehicleComponents vehicle = null!;
    Body body = null!;
    IDrivenVehicle? controls;
    float blinksSince;
    int side;

    protected override void OnCreated()
    {
        vehicle = this.GetComponentSafe<VehicleComponents>()!;
        body = this.GetComponentSafe<Body>()!;
        controls = Find<IDrivenVehicle>();
        signal.Watch(vehicle, controls);
    }

    protected override void OnFrame()
    {
        var isDriven = vehicle.Driver.Exists() && controls.Exists();
        // The headlamps tell whether anything still shines.
        if (!isDriven && !headlamps!.Enabled)
            return;
        Set(headlamps, isDriven);
        var wantsBack = isDriven && controls!.AccelInput < 0;
        var goesBack = wantsBack && Vector3.Dot(body.Velocity, Transform.Forward) < -Rolling;
        Set(brake, isDriven && controls!.BrakeInput > 0 || wantsBack && !goesBack);
        Set(reverse, goesBack);
        Blink(isDriven ? signal.Side : 0);
    }

    void Blink(int wanted)
    {
        if (side != wanted)
            (side, blinksSince) = (wanted, Time.Now);
        var isOn = side != 0 && (int)((Time.Now - blinksSince) / BlinkTime) % 2 == 0;
        foreach (var lamp in leftIndicators)
            Set(lamp, isOn && side < 0);
        foreach (var lamp in rightIndicators)
            Set(lamp, isOn && side > 0);
    }

    static void Set(Renderer? lamp, bool isOn)
    {
        if (lamp.Exists() && lamp.Enabled != isOn)
            lamp.Enabled = isOn;
    }
}
