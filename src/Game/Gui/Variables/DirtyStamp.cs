namespace App.GUI;

/// <summary>A moment in the order of all changes: several within one frame still differ.</summary>
public readonly struct DirtyStamp
{
    static float lastTime;
    static int iterator;

    readonly float time;
    readonly int iterationNumber;

    DirtyStamp(float time, int iterationNumber) => (this.time, this.iterationNumber) = (time, iterationNumber);

    /// <summary>Newer than all before.</summary>
    public static DirtyStamp FetchStamp()
    {
        if (lastTime < Time.RealNow)
            (lastTime, iterator) = (Time.RealNow, 0);
        return new(lastTime, iterator++);
    }

    public bool IsOlderThan(DirtyStamp other) =>
        time < other.time || time == other.time && iterationNumber < other.iterationNumber;
}
