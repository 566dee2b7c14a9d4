namespace App.Minigames;

/// <summary>A puzzle against the clock. It runs on real time, because the world stands still meanwhile.</summary>
public abstract class Minigame
{
    public MinigameResult Result { get; protected set; }

    /// <summary>Seconds left.</summary>
    public float TimeLimit { get; protected set; }

    /// <summary>Seconds at the start.</summary>
    public float MaxTimeLimit { get; private set; }

    public void Start(Config config)
    {
        Result = MinigameResult.None;
        TimeLimit = MaxTimeLimit = config.TimeLimit;
        OnStart(config);
    }

    /// <summary>Once a frame.</summary>
    public void Update()
    {
        if (Result != MinigameResult.None)
            return;
        OnUpdate(Time.RealDelta);
        TimeLimit -= Time.RealDelta;
        if (TimeLimit <= 0)
            Result = MinigameResult.Failed;
    }

    protected virtual void OnStart(Config config) { }

    protected virtual void OnUpdate(float deltaTime) { }
}
