namespace App.Vehicles;

/// <summary>
/// A police car or an ambulance of the traffic: drives to a dead body with its light bar on, stops there and lets its crew out.
/// </summary>
public abstract class CrewVehicleAI : Component
{
    public SireneController? sirene;

    /// <summary>Metres around the vehicle in which bodies matter.</summary>
    protected const float SearchDistance = 50;

    /// <summary>Seconds: the longest way to a body, the halt there, and until the door opens.</summary>
    const float LongestWay = 12, BrakeDuration = 5, DoorDelay = 3;

    readonly DurationTimer getOutOffCarTimer = new(), checkDeathsTimer = new(), brakeTimer = new();
    VehicleComponents hub = null!;
    VehicleModesHandler? modes;
    AIVehicleModesHandler? aiModes;
    TargettingVehicleController? targetDriver;
    SkidBrake? skidBrake;
    bool targettingActivated, driverIsGettingOut;

    public DeathTarget DeathTarget { get; set; }

    protected DeathEnemiesMonitor? Monitor { get; private set; }

    /// <summary>Seconds.</summary>
    protected abstract float FirstCheck { get; }

    protected abstract float CheckInterval { get; }

    /// <summary>Metres to the body at which it stops.</summary>
    protected abstract float StopDistance { get; }

    /// <summary>Something else than a body calls the crew out, here and now.</summary>
    protected virtual bool IsAlarmed => false;

    protected override void OnCreated()
    {
        hub = Find<VehicleComponents>()!;
        modes = Find<VehicleModesHandler>();
        aiModes = FindBelow<AIVehicleModesHandler>(includeInactive: true);
        targetDriver = FindBelow<TargettingVehicleController>(includeInactive: true);
        skidBrake = FindBelow<SkidBrake>(includeInactive: true);
        Monitor = ServiceLocator.Get<DeathEnemiesMonitor>();
        checkDeathsTimer.Run(FirstCheck);
    }

    protected override void OnFrame()
    {
        if (modes.OrNull()?.Mode != VehicleMode.AI)
        {
            SwitchSiren(false);
            driverIsGettingOut = false;
            return;
        }
        if (driverIsGettingOut)
            return;
        if (checkDeathsTimer.Done())
        {
            checkDeathsTimer.Run(CheckInterval);
            CheckDeaths();
        }
        var isWaiting = getOutOffCarTimer.Running();
        if (DeathTarget.IsValid && (brakeTimer.Done() || !isWaiting && IsThere) || !isWaiting && IsAlarmed)
            Halt();
        if (!getOutOffCarTimer.Done())
            return;
        getOutOffCarTimer.Stop();
        if (hub.Driver.Exists() && (DeathTarget.IsValid || IsAlarmed))
            LetOut(hub.Driver);
    }

    protected abstract DeathTarget FindTarget();

    /// <summary>Before the driver leaves: tells him what to do.</summary>
    protected virtual void Brief(Transform driver)
    {
        if (DeathTarget.IsValid && driver.FindBelow<CrewAIModule>(includeInactive: true).OrNull() is { } crew)
            crew.DeathTarget = DeathTarget;
    }

    bool IsThere => Vector3.Distance(DeathTarget.TargetTransform!.Position, Transform.Position) < StopDistance;

    void CheckDeaths()
    {
        if (DeathTarget.IsValid)
            return;
        DeathTarget = FindTarget();
        if (DeathTarget.IsValid)
        {
            targettingActivated = true;
            targetDriver.OrNull()?.SetTarget(DeathTarget.TargetTransform);
            aiModes.OrNull()?.SetMode(AIVehicleMode.Target);
            brakeTimer.Run(LongestWay);
            getOutOffCarTimer.Stop();
            SwitchSiren(true);
        }
        else if (targettingActivated)
        {
            targettingActivated = false;
            GoOnDriving();
            if (IsAlarmed)
                return;
            getOutOffCarTimer.Stop();
            brakeTimer.Stop();
            SwitchSiren(false);
        }
    }

    void Halt()
    {
        brakeTimer.Stop();
        skidBrake.OrNull()?.ForceBrake(BrakeDuration);
        getOutOffCarTimer.Run(DoorDelay);
        SwitchSiren(true);
    }

    void LetOut(Transform driver)
    {
        driverIsGettingOut = true;
        Brief(driver);
        DeathTarget = default;
        targettingActivated = false;
        // Whoever drives it next keeps to the lanes.
        GoOnDriving();
        hub.GetCurrentDriver().OrNull()?.Stop();
    }

    void GoOnDriving()
    {
        targetDriver.OrNull()?.ClearTarget();
        aiModes.OrNull()?.SetMode(AIVehicleMode.Common);
    }

    void SwitchSiren(bool isOn)
    {
        if (!sirene.Exists() || sirene.Running == isOn)
            return;
        if (isOn)
            sirene.Run();
        else
            sirene.Stop();
    }
}
