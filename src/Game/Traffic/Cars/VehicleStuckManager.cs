namespace App.Traffic;

/// <summary>Decides whether what blocks a car will ever go away.</summary>
public sealed class VehicleStuckManager : AbstractAIScript
{
    /// <summary>Seconds of standing before one looks what is in the way, and of pushing in vain each way.</summary>
    const float Patience = 5, PushDuration = 1.5f;

    readonly DurationTimer checkBoxSensorTimer = new(), forwardStuckTimer = new(), backStuckTimer = new();
    AICarBoxSensor? boxSensor;
    BoxAnalysisResult? boxAnalysisResult;
    bool isAsleep;

    /// <summary>The car will have to go around.</summary>
    public event Action? OnImobileObstacle;

    protected override void OnCreated()
    {
        boxSensor = ComponentsRoot.GetComponentInChildrenSafe<AICarBoxSensor>(includeInactive: true);
        if (boxSensor.Exists())
            boxSensor.OnAnalysisDone += OnAnalysisDone;
    }

    protected override void OnDestroyed()
    {
        if (boxSensor.Exists())
            boxSensor.OnAnalysisDone -= OnAnalysisDone;
    }

    /// <summary>Called again and again while the car stands; it looks once what is in its way.</summary>
    public void MarkSleeping()
    {
        if (!isAsleep)
        {
            isAsleep = true;
            checkBoxSensorTimer.Run(Patience);
        }
        else if (checkBoxSensorTimer.Done())
        {
            checkBoxSensorTimer.Stop();
            if (boxSensor.Exists() && boxSensor.Hit())
                boxSensor.AnalyzeContent();
            else
                checkBoxSensorTimer.Run(Patience);
        }
    }

    public void MarkWakeUp()
    {
        isAsleep = false;
        boxAnalysisResult = null;
    }

    /// <summary>Off the lanes: watches whether the car gets on at all.</summary>
    public void UpdateStates(float throttle, float absoluteSpeed)
    {
        var isMoving = absoluteSpeed >= StuckSensor.StuckSpeed;
        Watch(forwardStuckTimer, isMoving, throttle > 0);
        Watch(backStuckTimer, isMoving, throttle < 0);
    }

    public void ClearImobile()
    {
        forwardStuckTimer.Stop();
        backStuckTimer.Stop();
    }

    /// <summary>Neither forward nor back.</summary>
    public bool Imobile() => forwardStuckTimer.Done() && backStuckTimer.Done();

    /// <summary>Stands and waits for that car, among others.</summary>
    public bool IsBlockedBy(SceneObject car) => boxAnalysisResult?.HitVehicle(car) == true;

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
        if (result.HitImobileObstacle(ComponentsRoot.Object))
            OnImobileObstacle?.Invoke();
    }
}
