namespace App.Traffic;

/// <summary>Decides whether what blocks a car will ever go away.</summary>
public sealed class VehicleStuckManager : AbstractAIScript
{
    /// <summary>Cars in a ring that wait for each other are found up to so many.</summary>
    const int LongestRing = 8;

    /// <summary>Looks after which one drives around people who stand in the road.</summary>
    const int MostLooks = 3;

    /// <summary>Seconds from one look at what is in the way to the next, and of pushing in vain each way.</summary>
    const float Patience = 5, PushDuration = 1.5f;

    /// <summary>Seconds from one honk to the next, and more for every one in vain; after a long silence one begins anew.</summary>
    const float HonkInterval = 4, Silence = 40;

    /// <summary>Metres of a car that gets on. Somebody who walks up and down before it lets it start again and again.</summary>
    const float Headway = 3;

    readonly DurationTimer checkBoxSensorTimer = new(), forwardStuckTimer = new(), backStuckTimer = new();
    AICarBoxSensor? boxSensor;
    RoadSeeker? seeker;
    BoxAnalysisResult? boxAnalysisResult;
    int looksInVain, honks;
    float honkedAt;
    Vector3 heldUpAt;

    /// <summary>What keeps the car from getting past something.</summary>
    internal Collider? Blocker { get; set; }

    /// <summary>The car will have to go around.</summary>
    public event Action? OnImobileObstacle;

    protected override void OnCreated()
    {
        seeker = Find<RoadSeeker>();
        boxSensor = ComponentsRoot.GetComponentInChildrenSafe<AICarBoxSensor>(includeInactive: true);
        if (boxSensor.Exists())
            boxSensor.OnAnalysisDone += OnAnalysisDone;
    }

    protected override void OnDestroyed()
    {
        if (boxSensor.Exists())
            boxSensor.OnAnalysisDone -= OnAnalysisDone;
    }

    /// <summary>Called again and again while the car stands; it looks now and then what is in its way.</summary>
    public void MarkSleeping()
    {
        if (Vector3.DistanceSquared(ComponentsRoot.Position, heldUpAt) > Headway * Headway)
        {
            heldUpAt = ComponentsRoot.Position;
            looksInVain = 0;
            checkBoxSensorTimer.Run(Patience);
        }
        else if (checkBoxSensorTimer.Done())
        {
            checkBoxSensorTimer.Run(Patience);
            if (boxSensor.Exists() && boxSensor.Hit())
                boxSensor.AnalyzeContent();
        }
    }

    public void MarkWakeUp() => boxAnalysisResult = null;

    /// <summary>Off the lanes: watches whether the car gets on at all.</summary>
    public void UpdateStates(float throttle, float absoluteSpeed)
    {
        var isMoving = absoluteSpeed >= StuckSensor.StuckSpeed;
        Watch(forwardStuckTimer, isMoving, throttle > 0);
        Watch(backStuckTimer, isMoving, throttle < 0);
    }

    public void ClearImobile()
    {
        Blocker = null;
        forwardStuckTimer.Stop();
        backStuckTimer.Stop();
    }

    /// <summary>Neither forward nor back.</summary>
    public bool Imobile() => forwardStuckTimer.Done() && backStuckTimer.Done();

    /// <summary>That car keeps it from getting past something.</summary>
    internal bool IsStoppedBy(SceneObject car) => Blocker.Exists() && Blocker.Object.IsBelow(car);

    /// <summary>Stands and waits for that car, be it at a crossing, or for another one that does.</summary>
    public bool IsBlockedBy(SceneObject car, int ring = LongestRing)
    {
        if (seeker.Exists() && car.FindBelow<RoadSeeker>().OrNull() is { } asking && seeker.WaitsFor(asking))
            return true;
        if (boxAnalysisResult is not { } result || ring == 0)
            return false;
        if (result.HitVehicle(car))
            return true;
        foreach (var other in result.Vehicles)
            if (other.Exists()
                && other.Find<VehicleComponents>().OrNull()?.vehicleStuckManager.OrNull()?.IsBlockedBy(car, ring - 1) == true)
                return true;
        return false;
    }

    /// <summary>What has run out stays so until the car moves, also while it pushes the other way.</summary>
    static void Watch(DurationTimer timer, bool isMoving, bool isPushing)
    {
        if (isMoving || !isPushing && timer.InProgress())
            timer.Stop();
        else if (isPushing && !timer.Running())
            timer.Run(PushDuration);
    }

    void OnAnalysisDone(BoxAnalysisResult result)
    {
        boxAnalysisResult = result;
        looksInVain++;
        var isForGood = result.HitImobileObstacle(ComponentsRoot.Object);
        // Others in a queue can't help it.
        if (isForGood || result.VehicleCount == 0)
            Honk();
        if (isForGood || result.VehicleCount == 0 && looksInVain >= MostLooks)
            OnImobileObstacle?.Invoke();
    }

    /// <summary>Ever more seldom.</summary>
    void Honk()
    {
        if (Time.Now - honkedAt > Silence)
            honks = 0;
        if (honks > 0 && Time.Now - honkedAt < HonkInterval * honks)
            return;
        honks++;
        honkedAt = Time.Now;
        (ComponentsRoot.Find<VehicleComponents>().OrNull()?.carSounds.OrNull()?.horn).OrNull()?.Play();
    }
}
