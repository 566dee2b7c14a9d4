namespace App.Vehicles;

/// <summary>How full the garbage truck is, as its driver reads it.</summary>
public sealed class GarbageCapacity : Component
{
    /// <summary>Of the gauge, for each dumpster, and the share of the way that it makes good in a second.</summary>
    const float OneDumpster = 1f / GarbageSettings.Capacity, Pace = 2;

    /// <summary>The needle is there.</summary>
    const float There = 0.002f;

    static readonly Kept<GarbageCapacity?> instance = new(static () => null);

    float nextValue, startFillTime, dumpingDelay;
    bool canDoAction, inDump;

    public static GarbageCapacity Instance => instance.Value.Exists() ? instance.Value
        : World.Place(new SceneObject("~GarbageCapacity~") { Components = { new GarbageCapacity() } }).Find<GarbageCapacity>()!;

    /// <summary>0 to 1.</summary>
    public float Progress { get; private set; }

    public bool IsActive { get; private set; }

    protected override void OnCreated() => instance.Value = this;

    protected override void OnFrame()
    {
        if (inDump)
        {
            Progress = MathF.Max(0, 1 - (Time.Now - startFillTime) / dumpingDelay);
            if (Progress == 0)
                StopDump();
        }
        else if (canDoAction)
        {
            Progress = Maths.Lerp(Progress, nextValue, Pace * Time.Delta);
            if (MathF.Abs(Progress - nextValue) < There)
                (Progress, canDoAction) = (nextValue, false);
        }
    }

    public void Activate() => IsActive = true;

    public void Deactivate() => IsActive = false;

    /// <param name="value">Dumpsters.</param>
    public void SetValue(int value) => (nextValue, canDoAction) = (value * OneDumpster, true);

    /// <summary>Runs down within so many seconds.</summary>
    public void Dump(float delay) => (dumpingDelay, inDump, startFillTime) = (delay, true, Time.Now);

    public void StopDump() => (inDump, dumpingDelay, startFillTime) = (false, 0, 0);

    public void ResetSlider()
    {
        StopDump();
        (Progress, nextValue, canDoAction) = (0, 0, false);
    }
}
