namespace App.Vehicles;

/// <summary>
/// A train on a track: cars in a row that share one speed. It drives on where nobody sees it; only its looks rest there.
/// </summary>
public sealed class SplineTrainManager : Component
{
    public RailroadTrainController mainTrainController = null!;

    /// <summary>In the last car: drives while the train runs the other way.</summary>
    public RailroadTrainController? secondaryTrainController;

    public Spline? Spline;

    /// <summary>Metres a second at full throttle.</summary>
    public float MaxSpeed = 20;

    /// <summary>How fast it gets there, and how fast it stops: shares a second.</summary>
    public float AccelerationSpeed = 2, BrakeSpeed = 2;

    /// <summary>Along the track, of the front car's front end.</summary>
    public float Position;

    /// <summary>Metres: of a car, between its axles, between two cars, and how much of that may be missing.</summary>
    public float CarSize = 10, AxisDistance = 8, CarGap = 1, Limit = 0.2f;

    /// <summary>Front first.</summary>
    public SplineTrainCarManager[] Cars = [];

    /// <summary>For good: a car is broken.</summary>
    public bool Stopping;

    /// <summary>Metres from the eye beyond which locomotives and wagons are drawn in less detail, and not at all.</summary>
    public float LOD1Distance = 100, LOD2Distance = 500, LOD1Distance_Wagon = 100, LOD2Distance_Wagon = 300;

    public float LowQuality_LODMultiplier = 0.5f, MediumQuality_LODMultiplier = 1;
    public float HighQuality_LODMultiplier = 1.5f, VeryHighQuality_LODMultiplier = 2;

    /// <summary>On the map.</summary>
    public Transform? trainIcon;
    public float fixedTrainIconYPosition = -255;

    const float SecondsBetweenLooks = 1;

    /// <summary>Metres a second; slower, a train with its brake on stands.</summary>
    const float SlowestBraking = 0.5f;

    readonly DurationTimer lodCheckTimer = new();
    readonly List<TrainBumper> bumpers = [];
    float speed, currentQualityMultiplier = 1;
    int currentLOD, currentLOD_wagon;
    bool isSetup, isReversed;

    public float Speed
    {
        get => speed;
        set => speed = value;
    }

    /// <summary>Metres that it still rolls with the brake on.</summary>
    public float StoppingDistance => MathF.Max(0, speed - SlowestBraking) / BrakeSpeed;

    float Middle => Cars[0].Position - (Cars.Length - 1) * (CarSize + CarGap) / 2;

    /// <summary>Metres from the middle of the train to a place on its loop, the way it drives.</summary>
    public float WayTo(float distance) => Maths.Repeat(isReversed ? Middle - distance : distance - Middle, Spline!.Length);

    public void ReverseDirection()
    {
        isReversed = !isReversed;
        if (secondaryTrainController.Exists())
        {
            Switch(mainTrainController, !isReversed);
            Switch(secondaryTrainController, isReversed);
        }
        foreach (var car in Cars)
            car.ReverseDirection();
    }

    public void StopAllWagons() => Stopping = true;

    public void DestroyAllWagons()
    {
        foreach (var car in Cars)
            car.Health.Kill(0, null);
    }

    protected override void OnCreated()
    {
        if (isSetup || !Spline.Exists())
            return;
        setup();
        if (secondaryTrainController.Exists())
            Switch(secondaryTrainController, false);
    }

    protected override void OnDisabled() => isSetup = false;

    protected override void OnFrame()
    {
        var controller = isReversed && secondaryTrainController.Exists() ? secondaryTrainController : mainTrainController;
        var (throttle, brake) = (controller.acceleration, controller.brake);
        if (Stopping)
            controller.brake = brake = 1;
        speed = Maths.Lerp(speed, Stopping ? 0 : throttle * MaxSpeed, Math.Clamp(Time.Delta * AccelerationSpeed * throttle, 0, 1));
        // A brake that isn't pulled to its end leaves it a crawl.
        speed = Maths.Lerp(speed, Stopping ? 0 : 1 - brake, Math.Clamp(Time.Delta * BrakeSpeed * brake, 0, 1));
        if (brake >= 1 && MathF.Abs(speed) < SlowestBraking)
            speed = 0;
        foreach (var car in Cars)
            car.UpdateSpeed();
        if (lodCheckTimer.Done())
            LookAround();
    }

    void setup()
    {
        for (var i = 0; i < Cars.Length; i++)
        {
            Cars[i].setup();
            Cars[i].Health.OnDie += WagoonDied;
            Cars[i].Position = Position - CarSize / 2 - i * (CarSize + CarGap);
        }
        isSetup = true;
        lodCheckTimer.Run(SecondsBetweenLooks);
        if (ServiceLocator.Get<SaveEntities>().OrNull()?.SettingsSave is not { } settings)
            return;
        currentQualityMultiplier = settings.graphicQuality switch
        {
            0 => LowQuality_LODMultiplier,
            1 => MediumQuality_LODMultiplier,
            2 => HighQuality_LODMultiplier,
            3 => VeryHighQuality_LODMultiplier,
            _ => currentQualityMultiplier,
        };
        FindAllBelow(bumpers, includeInactive: true);
    }

    void WagoonDied(SceneObject? killer, int damageType) => Stopping = true;

    static void Switch(RailroadTrainController controller, bool isOn)
    {
        controller.Enabled = isOn;
        if (controller.TryFind(out RailroadStationController? stations))
            stations.Enabled = isOn;
    }

    void LookAround()
    {
        lodCheckTimer.Run(SecondsBetweenLooks);
        if (Cars.Length == 0 || !Cars[0].Waggon.Exists())
            return;
        var front = Cars[0].Waggon!.Transform.Position;
        if (trainIcon.Exists())
            trainIcon.Position = front with { Y = fixedTrainIconYPosition };
        if (!Camera.Main.Exists())
            return;
        var away = Vector3.Distance(Camera.Main.Transform.Position, front) / currentQualityMultiplier;
        var (lod, wagonLod) = (LevelAt(away, LOD1Distance, LOD2Distance), LevelAt(away, LOD1Distance_Wagon, LOD2Distance_Wagon));
        if (lod == currentLOD && wagonLod == currentLOD_wagon)
            return;
        (currentLOD, currentLOD_wagon) = (lod, wagonLod);
        foreach (var bumper in bumpers)
            bumper.Object.Active = wagonLod == 0;
        foreach (var car in Cars)
            if (!car.Health.Dead())
                Show(car, car.IsTrain ? lod : wagonLod);
    }

    static int LevelAt(float away, float middle, float far) => away > far ? 2 : away > middle ? 1 : 0;

    static void Show(SplineTrainCarManager car, int level)
    {
        car.WagonObject.Active = level < 2;
        car.EnableAxis(level == 0);
    }
}
