namespace App.Vehicles;

/// <summary>Stands on the top object of every vehicle; through it the rest of the game finds the vehicle's parts.</summary>
public sealed class VehicleComponents : Component
{
    /// <summary>Metres a second, 4 km/h: nobody opens a door of a faster vehicle.</summary>
    public const float FastestToOpen = 4 / Maths.KilometresPerHour;

    const string StolenName = "stolen";

    /// <summary>Seconds from one shot to the next, for whoever doesn't hold the trigger.</summary>
    const float ShotToShot = 2.2f;

    public VehicleType type;

    /// <summary>For vehicles that are won.</summary>
    public string displayName = "";

    /// <summary>Outside the driver's door, where people get in and land when they are thrown out.</summary>
    public Transform? handleTrigger;

    /// <summary>The way to the same seat from the right, on what has no doors.</summary>
    public Transform? rightHandleTrigger;

    /// <summary>Outside the passenger's door.</summary>
    public Transform? passengerHandleTrigger;

    /// <summary>They turn about their hinges.</summary>
    public Transform? door;
    public Transform? passengerDoor;

    /// <summary>The seat; whoever drives hangs below it.</summary>
    public Transform? sitPoint;
    public Transform? passengerSitPoint;

    /// <summary>Where bullets find whoever rides it.</summary>
    public Collider? riderSilhouette;

    /// <summary>What hits it in the cabin hits the driver.</summary>
    public Collider? driverCollider;

    /// <summary>Each keeps its seat for whoever comes for it, by whichever door.</summary>
    public DoorReservator? doorReservator;
    public DoorReservator? passengerDoorReservator;

    /// <summary>Only vehicles with an engine have one.</summary>
    public VehicleModesHandler? vehicleModesHandler;
    public VehicleStuckManager? vehicleStuckManager;
    public Health? health;

    public AmbulanceAI? ambulanceAI;
    public PoliceCarAI? policeCarAI;
    public PlayerFiretruckControl? playerFiretruckControl;
    public PlayerGarbageTruckControl? playerGarbageTruckControl;
    public PlayerClownCarControl? playerClownCarControl;

    public CarSounds? carSounds;

    /// <summary>What the vehicle cameras follow.</summary>
    public Transform? cameraTarget;

    /// <summary>Metres above the ground, where the sign hangs for whoever means it; 0 is above its cabin, or a rider's head.</summary>
    public float signHeight;

    /// <summary>Metres from its middle to whoever stands before something high, and wouldn't see the sign above it.</summary>
    public float signAside;

    public HelicopterManager? helicopterManager;
    public TankManager? tankManager;
    public MechManager? mechManager;
    public AirplaneManager? airplaneManager;

    /// <summary>Where a rider's hands and feet go.</summary>
    public Transform? leftHandle, rightHandle, leftPedal, rightPedal;

    public AIBicycleController? aIBicycleController;
    public StreetVehicleModesHelper? streetVehicleModesHelper;
    public AIGyroboardController? aiGyroboardController;
    public SkateboardAnimatorHandler? skateboardAnimatorHandler;

    /// <summary>How a rider sits: 0 upright, 1 bent over the handlebar.</summary>
    public float sittingBlend;

    /// <summary>Off for vehicles that nobody can be thrown out of.</summary>
    public bool driverKickable = true;

    /// <summary>Counts for nothing yet.</summary>
    public AudioClip[] deathSoundClips = [];

    public CameraViewSetting cameraViewSetting = new();

    /// <summary>The id in the catalogue; the template's own when empty.</summary>
    [VehicleID] public string vehicleID = "";

    readonly List<IRepairable> repairables = new(16);
    readonly DurationTimer aimingTimer = new();
    VehicleSettingsItem? settings;
    bool isSettingsLoaded;
    Body? body;
    BaseUnderwaterTrigger? water;

    /// <summary>Somebody sits in a vehicle. People also hang below wagons, and below the errand that they belong to.</summary>
    public static bool IsAboard(SceneObject person) => (person.Parent.OrNull()?.FindAbove<VehicleComponents>()).Exists();

    /// <summary>The vehicle in which somebody sits, or to which something is fixed; else himself.</summary>
    public static SceneObject CarrierOf(SceneObject one) => (one.FindAbove<VehicleComponents>().OrNull()?.Object).OrNull() ?? one;

    /// <summary>It, or whoever sits in it, lies on its side or roof.</summary>
    public static bool IsToppled(Transform one) => one.Up.Y <= 0.4f;

    /// <summary>The person at the wheel, null when the vehicle is empty.</summary>
    public Transform? Driver
    {
        get;
        set
        {
            field = value;
            riderSilhouette.OrNull()?.Enabled = value.Exists();
        }
    }

    public Transform? Passenger { get; set; }

    /// <summary>An errand is about it: the hero takes it before any other.</summary>
    public bool IsAskedFor { get; set; }

    /// <summary>Runs for a while after the hero has got out because he wanted to: of several he means another one then.</summary>
    public DurationTimer JustLeft { get; } = new();

    /// <summary>Runs for a while after it has thrown the hero off: he means it before any other, and walks back to it.</summary>
    public DurationTimer LostRider { get; } = new();

    /// <summary>Nobody gets in, on any side: it was brought here for somebody else, or has to stay where it is.</summary>
    public bool IsLocked
    {
        get;
        set
        {
            // Some have doors that never open.
            if (field == value)
                return;
            field = value;
            foreach (var handle in (ReadOnlySpan<Transform?>)[handleTrigger, rightHandleTrigger, passengerHandleTrigger])
                handle.OrNull()?.Object.Active = !value;
        }
    }

    /// <summary>Degrees that the camera looks down while the driver works with something close before him.</summary>
    public float? WorkingPitch { get; set; }

    /// <summary>Degrees by which it looks to the right of his way then, past the vehicle.</summary>
    public float WorkingYaw { get; set; }

    /// <summary>Metres by which it stands farther ahead then.</summary>
    public float WorkingAhead { get; set; }

    /// <summary>Its driver has to get to something beside his lane.</summary>
    public bool IsBoundForKerb { get; set; }

    /// <summary>Its driver aims with his eyes, or did so a moment ago: the picture stays there.</summary>
    public bool IsAiming => aimingTimer.InProgress();

    /// <summary>It stands because it does something that its driver has to wait for.</summary>
    public bool IsAtWork { get; set; }

    public IReadOnlyList<Renderer> AllRenderers { get; private set; } = [];

    /// <summary>The catalogue's entry; null for vehicles that stand in none.</summary>
    public VehicleSettingsItem? Settings => GetSettings();

    /// <summary>Somebody has got in and taken it, whoever's it was. It goes by another name from then on.</summary>
    public bool IsStolen => Object.Name == StolenName;

    /// <summary>Ridden on pavements, without an engine's modes.</summary>
    public bool IsStreetVehicle => type is VehicleType.Bicycle or VehicleType.Gyroboard or VehicleType.Skateboard;

    /// <summary>Nothing is around whoever rides it.</summary>
    public bool IsOpen => type == VehicleType.Bike || IsStreetVehicle;

    /// <summary>Metres a second.</summary>
    public float Speed => body.Exists() ? body.Velocity.Length() : 0;

    /// <summary>Slow enough to get in or out.</summary>
    public bool OpenableVelocity => Speed < FastestToOpen;

    public bool IsUnderWater => water.OrNull() is { IsUnderWater: true };

    /// <summary>A clown car brings its own music.</summary>
    public bool HasRadio => !playerClownCarControl.Exists();

    /// <summary>Trains are driven like tanks.</summary>
    VehicleType DriverType => type == VehicleType.Train ? VehicleType.Tank : type;

    protected override void OnCreated()
    {
        body = Find<Body>();
        water = Find<BaseUnderwaterTrigger>();
        FindAllBelow(repairables, includeInactive: true);
        AllRenderers = FindAllBelow<Renderer>(includeInactive: true);
        // Looked up now, and not when somebody gets in.
        GetSettings();
    }

    public VehicleSettingsItem? GetSettings()
    {
        if (isSettingsLoaded)
            return settings;
        isSettingsLoaded = true;
        if (vehicleID == "" && TryFind(out VehiclePrefabId? template))
            vehicleID = template.tid;
        return settings = vehicleID == "" ? null : SettingsManager.VehicleSettings[vehicleID];
    }

    public AbstractVehicleDriver? GetCurrentDriver() => DriverOn(Driver, DriverType);

    public void MarkStolen() => Object.Name = StolenName;

    /// <summary>In each frame or step in which its driver shoots where he looks.</summary>
    public void Aim() => aimingTimer.Run(ShotToShot);

    /// <summary>Throws the driver out and answers him; null when there is none or he can't be thrown out.</summary>
    public AbstractVehicleDriver? KickOffCurrentDriver(bool relocateCharacter, bool relocateForward)
    {
        if (!driverKickable || GetCurrentDriver().OrNull() is not { } driver)
            return null;
        driver.HandleKickOutOffVehicle(relocateCharacter, relocateForward);
        return driver;
    }

    /// <summary>The same in a crash, after which the hero looks for it for a while.</summary>
    public AbstractVehicleDriver? ThrowOffDriver(bool relocateCharacter)
    {
        const float search = 30;
        var driver = KickOffCurrentDriver(relocateCharacter, relocateForward: relocateCharacter);
        if (driver.OrNull()?.isPlayer == true)
            LostRider.Run(search);
        return driver;
    }

    /// <summary>Passengers sit as in a car, whatever the vehicle.</summary>
    public AbstractVehicleDriver? KickOffPassenger(bool relocateCharacter)
    {
        if (DriverOn(Passenger, VehicleType.Car).OrNull() is not { } passenger)
            return null;
        passenger.HandleKickOutOffVehicle(relocateCharacter, relocateForward: false);
        return passenger;
    }

    /// <summary>Before it is taken away: whoever sits in it, or is just getting in or out, would go with it.</summary>
    public void KickOffEverybody()
    {
        foreach (var person in FindAllBelow<AbstractVehicleDriver>(includeInactive: true))
            if (person.Running())
                person.HandleKickOutOffVehicle(relocateCharacter: true, relocateForward: false);
    }

    public void Repair()
    {
        for (var i = 0; i < repairables.Count; i++)
            if (repairables[i].Exists())
                repairables[i].Repair();
            else
                Log.Error($"Repairable Part is Null, index {i}");
    }

    /// <summary>Whom a hit on this collider reaches: the driver, through his cabin if he has one.</summary>
    public SceneObject? GetPersonByCollider(Collider? collider) =>
        collider.Exists() && (IsOpen || collider == driverCollider) ? Driver.OrNull()?.Object : null;

    /// <summary>The same for what lasts, like flames, which reaches him once a step and not with each collider of what he rides.</summary>
    /// <param name="isFirst">The step's first collider of this vehicle. In a car it needn't be the cabin: ask with all.</param>
    public SceneObject? GetPersonByCollider(Collider collider, bool isFirst) =>
        isFirst || !IsOpen ? GetPersonByCollider(collider) : null;

    /// <summary>How a rider without a player finds his way; null for vehicles with an engine.</summary>
    public IFollowingVehicle? GetFollowingVehicle() => type switch
    {
        VehicleType.Bicycle => aIBicycleController,
        VehicleType.Gyroboard or VehicleType.Skateboard => aiGyroboardController,
        _ => null,
    };

    static AbstractVehicleDriver? DriverOn(Transform? person, VehicleType type) =>
        person.Exists() ? VehicleDrivers.Of(person, type) : null;
}
