namespace App.Traffic;

/// <summary>One flight that the air traffic can begin: a path, and what must be free before.</summary>
public abstract class AirTraffic : Component
{
    /// <summary>Metres from the player at which an aeroplane that has arrived is taken away.</summary>
    public float airplaneDespawnDistance = 200;

    protected static readonly int blocking = Layers.Mask(Layers.Impact, Layers.Player);

    readonly List<BoundsValidator> validators = [];
    Action<AirTraffic>? onFinished;
    bool isInitialized;

    public Spline? Spline { get; private set; }

    public bool IsRunning { get; protected set; }

    public AirplaneAIController? Airplane { get; private set; }

    /// <summary>
    /// It doesn't land here. The manager doesn't go by this, but by the kind: whoever circles is a flight like any other.
    /// </summary>
    public virtual bool IsFallback => false;

    public virtual bool IsLoop => false;

    protected PlayerModel Player { get; private set; } = null!;

    /// <summary>Metres between the player and the aeroplane.</summary>
    protected float PlayerDistance => Player.Transform.Exists() && Airplane.Exists()
        ? Vector3.Distance(Player.Transform.Position, Airplane.Transform.Position) : float.MaxValue;

    public void Initalize(Action<AirTraffic> finished)
    {
        if (isInitialized)
            return;
        (isInitialized, onFinished, Player) = (true, finished, ServiceLocator.GetPlayerModel());
        Spline = FindBelow<Spline>(includeInactive: true);
        FindAllBelow(validators, includeInactive: true);
        OnInitialize();
    }

    public bool IsReady() => !IsRunning && !Airplane.Exists() && validators.TrueForAll(static validator => validator.Validate(blocking));

    public void Run(AirplaneAIController template)
    {
        Airplane = template.Object.Instantiate(Spline!.PositionAt(0), Quaternion.Identity).Find<AirplaneAIController>()!;
        Airplane.Initialize();
        Airplane.Object.Active = true;
        IsRunning = true;
        Airplane.Run(this, OnAirplanePathFinished);
        OnRun(Airplane);
    }

    /// <param name="force">The aeroplane goes, too, wherever it is.</param>
    public void Stop(bool force)
    {
        OnStop();
        IsRunning = false;
        if (force)
            RemoveAirplane();
    }

    protected virtual void OnInitialize() { }

    protected virtual void OnRun(AirplaneAIController airplane) { }

    protected virtual void OnStop() { }

    protected virtual void OnUpdate(float delta) { }

    protected virtual void OnAirplanePathFinished(AirplaneAIController airplane) => IsRunning = false;

    protected virtual void TryDespawnAirplane()
    {
        if (PlayerDistance < airplaneDespawnDistance)
            return;
        RemoveAirplane();
        onFinished?.Invoke(this);
    }

    protected override void OnFrame()
    {
        if (!isInitialized)
            return;
        if (!IsRunning && Airplane.Exists())
            TryDespawnAirplane();
        OnUpdate(Time.Delta);
    }

    void RemoveAirplane()
    {
        if (Airplane.Exists())
        {
            Airplane.Clean();
            Airplane.Object.Active = false;
            Airplane.Object.Destroy();
        }
        Airplane = null;
    }
}
