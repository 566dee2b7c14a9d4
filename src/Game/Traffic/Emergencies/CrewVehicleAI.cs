namespace App.Traffic;

/// <summary>
/// A police car or an ambulance of the traffic. It hurries with its light bar on to where it is called and to dead bodies near
/// it, stops there and lets its crew out.
/// </summary>
public abstract class CrewVehicleAI : Component, IResetable
{
    public SireneController? sirene;

    /// <summary>Metres around the vehicle in which bodies matter.</summary>
    protected const float SearchDistance = 50;

    /// <summary>Metres at which the vehicle stops before the point on the lanes that is nearest to somebody behind houses.</summary>
    protected const float SceneDistance = 18;

    /// <summary>Metres behind it: for so few nobody drives round the block.</summary>
    const float PassedDistance = 35;

    /// <summary>Metres from the lanes at which somebody is still looked for.</summary>
    const float FarthestScene = 80;

    /// <summary>Seconds: the longest way straight to a body, the halt there, and until the door opens.</summary>
    const float LongestWay = 12, BrakeDuration = 5, DoorDelay = 3;

    /// <summary>Seconds between two questions where the vehicle is needed, and of patience where it doesn't get on.</summary>
    const float CallInterval = 1, Patience = 5;

    static readonly Vector3 eyes = new(0, 1.2f, 0);
    static readonly int walls = Layers.Mask(Layers.Default, Layers.Climbable);

    readonly DurationTimer getOutOffCarTimer = new(), checkDeathsTimer = new(), brakeTimer = new(), callTimer = new(),
        patienceTimer = new();
    VehicleModesHandler? modes;
    AIVehicleModesHandler? aiModes;
    TargettingVehicleController? targetDriver;
    RoadSeeker? seeker;
    SkidBrake? skidBrake;
    CrewAIModule? crew;
    HurriedDriver hurriedDriver = null!;
    LaneWay? lanes;
    IWay? way;
    bool targettingActivated, driverIsGettingOut;

    /// <summary>Where it lets its crew out when it can't drive straight to a body.</summary>
    Vector3? scene;

    public DeathTarget DeathTarget { get; set; }

    /// <summary>Its crew is at work near it and will come back.</summary>
    public bool IsAwaitingCrew => crew.Exists() && crew.MyVehicle == Hub && !Hub.Driver.Exists();

    /// <summary>One of the city's own people sits in it or is at work near it: no thief, and nobody who is dead.</summary>
    public bool HasCrew =>
        (IsAwaitingCrew ? crew : Hub.Driver.OrNull()?.FindBelow<CrewAIModule>(includeInactive: true)).OrNull()?.IsAlive == true;

    protected VehicleComponents Hub { get; private set; } = null!;

    protected DeathEnemiesMonitor? Monitor { get; private set; }

    /// <summary>Seconds.</summary>
    protected abstract float FirstCheck { get; }

    protected abstract float CheckInterval { get; }

    /// <summary>Metres to the body at which it stops.</summary>
    protected abstract float StopDistance { get; }

    /// <summary>Something else than a body calls the crew out, here and now.</summary>
    protected virtual bool IsAlarmed => false;

    /// <summary>Whoever it halted for is on his way again.</summary>
    protected virtual bool IsInVain => false;

    bool IsThere => Vector3.Distance(DeathTarget.TargetTransform!.Position, Transform.Position) < StopDistance
        || scene is { } place && Vector3.Distance(place, Transform.Position) < (IsBehind(place) ? PassedDistance : SceneDistance);

    protected override void OnCreated()
    {
        Hub = Find<VehicleComponents>()!;
        modes = Find<VehicleModesHandler>();
        aiModes = FindBelow<AIVehicleModesHandler>(includeInactive: true);
        targetDriver = FindBelow<TargettingVehicleController>(includeInactive: true);
        seeker = FindBelow<RoadSeeker>(includeInactive: true);
        skidBrake = FindBelow<SkidBrake>(includeInactive: true);
        Monitor = ServiceLocator.Get<DeathEnemiesMonitor>();
        hurriedDriver = new(Hub, seeker!, FindBelow<CarNavigationRaycasts>(includeInactive: true)!);
        if (seeker.Exists())
            lanes = new(seeker);
        checkDeathsTimer.Run(FirstCheck);
        callTimer.FakeDone(CallInterval);
    }

    protected override void OnPhysicsStep()
    {
        if (way is null || hurriedDriver.Drive(way))
            return;
        if (hurriedDriver.IsStuck)
        {
            patienceTimer.Run(Patience);
            // From a jam its crew goes on foot before long.
            if (DeathTarget.IsValid)
                brakeTimer.Run(LongestWay);
        }
        GoOnDriving();
    }

    protected override void OnFrame()
    {
        if (modes.OrNull()?.Mode != VehicleMode.AI)
        {
            Rest();
            return;
        }
        if (driverIsGettingOut)
        {
            // Somebody may have stood at his door when he first tried.
            Hub.GetCurrentDriver().OrNull()?.Stop();
            return;
        }
        Watch();
        if (checkDeathsTimer.Done())
        {
            checkDeathsTimer.Run(CheckInterval);
            CheckDeaths();
        }
        if (getOutOffCarTimer.Running() && !DeathTarget.IsValid && IsInVain)
            DriveOn();
        var isWaiting = getOutOffCarTimer.Running();
        if (DeathTarget.IsValid && (brakeTimer.Done() || !isWaiting && IsThere) || !isWaiting && IsAlarmed)
            Halt();
        else if (!isWaiting && !DeathTarget.IsValid && callTimer.Done())
            AnswerCalls();
        if (!getOutOffCarTimer.Done())
            return;
        getOutOffCarTimer.Stop();
        if (Hub.Driver.Exists() && (DeathTarget.IsValid || IsAlarmed))
            LetOut(Hub.Driver);
        else
            GoOnDriving();
    }

    /// <summary>Another crew takes over.</summary>
    public virtual void ResetStates()
    {
        crew = null;
        DeathTarget = default;
        targettingActivated = false;
        getOutOffCarTimer.Stop();
        brakeTimer.Stop();
        checkDeathsTimer.Run(FirstCheck);
        if (seeker.Exists())
            seeker.Destination = null;
        Rest();
    }

    /// <summary>Metres that it would have to drive.</summary>
    protected float GetWayTo(Vector3 place)
    {
        var distance = Vector3.Distance(place, Transform.Position);
        return distance < SearchDistance || !seeker.Exists() ? distance : seeker.GetWayTo(place);
    }

    /// <summary>Where lanes lead nearest to a place.</summary>
    protected static Vector3 SceneOf(Vector3 place) =>
        NearestLane.Find(place, FarthestScene) is var (_, lane) ? lane.GetClosestPosition(place).Position : place;

    protected abstract DeathTarget FindTarget();

    /// <summary>A place farther away where the vehicle is needed.</summary>
    protected abstract Vector3? FindCall();

    /// <summary>A better way there than the lanes.</summary>
    private protected virtual IWay? FindWay(IWay? present) => null;

    /// <summary>Looks around, every frame.</summary>
    protected virtual void Watch() { }

    /// <summary>Before the driver leaves: tells him what to do.</summary>
    protected virtual void Brief(Transform driver)
    {
        crew = driver.FindBelow<CrewAIModule>(includeInactive: true);
        if (DeathTarget.IsValid && crew.Exists())
            crew.DeathTarget = DeathTarget;
    }

    /// <summary>Nobody sits in it, or somebody who has no such duties. Whoever drives it next keeps to the lanes.</summary>
    void Rest()
    {
        SwitchSiren(false);
        driverIsGettingOut = false;
        GoOnDriving();
    }

    void CheckDeaths()
    {
        if (DeathTarget.IsValid)
            return;
        DeathTarget = FindTarget();
        if (DeathTarget.IsValid)
        {
            targettingActivated = true;
            brakeTimer.Stop();
            getOutOffCarTimer.Stop();
            DriveTo(DeathTarget.TargetTransform!);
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

    /// <summary>Straight there, or as far as the lanes lead when a house is in the way or it has driven past.</summary>
    void DriveTo(Transform body)
    {
        if (lanes is not null && (IsBehind(body.Position)
                || PhysicsQuery.Line(Transform.Position + eyes, body.Position + eyes, out _, walls, Triggers.Ignore)))
        {
            seeker!.Destination = scene = SceneOf(body.Position);
            Hurry(lanes);
            return;
        }
        (way, scene) = (null, null);
        brakeTimer.Run(LongestWay);
        targetDriver.OrNull()?.SetTarget(body);
        aiModes.OrNull()?.SetMode(AIVehicleMode.Target);
    }

    bool IsBehind(Vector3 place) => Vector3.Dot(place - Transform.Position, Transform.Forward) < 0;

    /// <summary>Near the place the crew finds its own work.</summary>
    void AnswerCalls()
    {
        callTimer.Run(CallInterval);
        var call = FindCall();
        SwitchSiren(call is not null);
        if (seeker.Exists())
            seeker.Destination = call;
        if (call is not { } place)
        {
            // Whoever is on his way around an obstacle is left to it.
            if (way is not null || targettingActivated)
                GoOnDriving();
            return;
        }
        if (Vector3.Distance(place, Transform.Position) < SearchDistance)
            checkDeathsTimer.FakeDone(CheckInterval);
        if (!patienceTimer.InProgress() && (FindWay(way) ?? lanes) is { } chosen)
            Hurry(chosen);
    }

    void Hurry(IWay chosen)
    {
        if (way == chosen)
            return;
        // From a way of one's own back to the lanes, wherever they are by now.
        if (chosen == lanes && way is not null)
            seeker!.Reconnect();
        way = chosen;
        hurriedDriver.Begin();
        targetDriver.OrNull()?.ClearTarget();
        aiModes.OrNull()?.SetMode(AIVehicleMode.Manual);
        // On the lanes others give way.
        seeker!.Enabled = chosen == lanes;
    }

    void GoOnDriving()
    {
        way = null;
        targetDriver.OrNull()?.ClearTarget();
        if (aiModes.OrNull() is not { Mode: not AIVehicleMode.Common } wheel)
            return;
        seeker.OrNull()?.Reconnect();
        wheel.SetMode(AIVehicleMode.Common);
    }

    /// <summary>Only off the lanes the brake is heeded.</summary>
    void Halt()
    {
        way = null;
        brakeTimer.Stop();
        if (!DeathTarget.IsValid)
            targetDriver.OrNull()?.ClearTarget();
        aiModes.OrNull()?.SetMode(AIVehicleMode.Target);
        skidBrake.OrNull()?.ForceBrake(BrakeDuration);
        getOutOffCarTimer.Run(DoorDelay);
        SwitchSiren(true);
    }

    void DriveOn()
    {
        getOutOffCarTimer.Stop();
        skidBrake.OrNull()?.Release();
        callTimer.FakeDone(CallInterval);
    }

    /// <summary>Without a goal the car stands still while its door opens.</summary>
    void LetOut(Transform driver)
    {
        driverIsGettingOut = true;
        Brief(driver);
        DeathTarget = default;
        targettingActivated = false;
        targetDriver.OrNull()?.ClearTarget();
        Hub.GetCurrentDriver().OrNull()?.Stop();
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
