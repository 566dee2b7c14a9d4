namespace Engine.Animation;

/// <summary>A state as it plays at this moment. The default value stands for "none" and matches no name.</summary>
public readonly struct PlayingState
{
    readonly StatePlan? state;

    internal PlayingState(StatePlan state, float length, double time)
    {
        this.state = state;
        Length = length;
        NormalizedTime = (float)time;
    }

    public bool Exists => state is not null;

    /// <summary>The layer, the group and the name: "Base Layer.CarMachine.GetInCar".</summary>
    public string Path => state?.Path ?? "";

    public int PathHash => state?.PathHash ?? 0;

    /// <summary>Of the name alone, without layer and group.</summary>
    public int NameHash => state?.NameHash ?? 0;

    public string Tag => state?.State.tag ?? "";

    /// <summary>In seconds, at the animator's normal speed.</summary>
    public float Length { get; }

    /// <summary>Counted in whole lengths since the start: 2.25 is a quarter through the third round.</summary>
    public float NormalizedTime { get; }
}
