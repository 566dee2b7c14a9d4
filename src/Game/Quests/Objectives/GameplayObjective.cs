namespace App.Quests;

/// <summary>One thing to do in a quest. Its object is switched on only while it is the one to do.</summary>
public abstract class GameplayObjective : Component, INavigationItem
{
    /// <summary>Whether the map shows it.</summary>
    public bool isVisbleOnMap = true;

    /// <summary>Seconds; 0 or less for as long as it takes.</summary>
    public float timeLimit;

    /// <summary>Whether the player is not told how much time is left.</summary>
    public bool hideTimeLimit;

    /// <summary>The line on the HUD, what the player is told when it begins, and who says it; 0 for nothing.</summary>
    [LocalizeID]
    public int shortDescriptionID, longDescriptionID, dialogHeaderTextID;

    /// <summary>Nothing has begun yet: its line gives way to whatever else there is to do.</summary>
    public bool isInvitation;

    /// <summary>The line of an invitation for a hero who has asked for the errand himself.</summary>
    [LocalizeID]
    public int acceptedDescriptionID;

    /// <summary>Shows the mark below, or none, in place of the usual one.</summary>
    public bool disableDefaultEffect;
    public GameplayEffect? customEffect;

    /// <summary>Metres from the place to its mark.</summary>
    public Vector3 effectOffset;
    public DataManagement dataManagement = new();

    /// <summary>The texts as they were written, for kinds that count in them.</summary>
    protected string shortDescriptionOrg = "", longDescriptionOrg = "";
    protected ObjectiveData? data;

    readonly DurationTimer timer = new();
    (int Count, int Total)? shownCount;
    EnemySquad? enemies;
    GameplayEffect? effect;
    bool isAccepted;
    Action? stateChanged;

    public enum State
    {
        Inactive = 0,
        Active = 1,
        Finished = 2,
        Failed = 3,
    }

    /// <summary>One listener: whoever shows the text.</summary>
    public Action? TextChanged { get; set; }

    public State currentState { get; private set; }

    public State CurrentState
    {
        get => currentState;
        set => SetState(value);
    }

    public bool IsActive => currentState == State.Active;

    /// <summary>The hero is only called, and hasn't asked for it.</summary>
    public bool IsInvitation => isInvitation && !isAccepted;

    public string shortDescription { get; private set; } = "";
    public string longDescription { get; private set; } = "";
    public string header { get; private set; } = "";

    public string ShortDecription => GetShortDescription();

    public string LongDescription => GetLongDescription();

    public string Header => header;

    public int HeaderTextID => dialogHeaderTextID;

    public bool HideTimeLimit => hideTimeLimit;

    /// <summary>Seconds; 0 without a limit.</summary>
    public float RemainingTime => MathF.Max(0, timer.Running() ? timer.GetRemainingTime() : IsActive ? 0 : timeLimit);

    public Vector3 Position => Transform.Position;

    Vector3 INavigationItem.Position => GetNavigationPosition();

    public bool ShowOnMap => isVisbleOnMap;

    public PlayerModel Player { get; private set; } = null!;

    public EffectsManager? EffectManager { get; private set; }

    /// <summary>Metres around its place that count.</summary>
    protected virtual float Reach => 1;

    protected float DistanceToPlayer => Player.Transform.Exists() ? Vector3.Distance(Player.Transform.Position, Position) : float.MaxValue;

    /// <summary>Any other would do here, but this one is lost, or is no use for the garage that it has to get to.</summary>
    protected bool IsVehicleMissed => data!.IsVehicleLost
        || data.IsVehicleUseless && FindAbove<Quest>().OrNull()?.HasAhead<ObjectiveGarage>() == true;

    /// <summary>Once, before the quest runs for the first time.</summary>
    public void Initialize()
    {
        SetState(State.Inactive);
        OnReset();
        Player = ServiceLocator.GetPlayerModel();
        EffectManager = ServiceLocator.Get<EffectsManager>();
        shortDescription = shortDescriptionOrg = TextOf(shortDescriptionID);
        longDescription = longDescriptionOrg = TextOf(longDescriptionID);
        header = TextOf(dialogHeaderTextID);
        enemies = new(this);
        enemies.Initialize();
        OnInitialized();
        Object.Active = false;
    }

    public void Activate(ObjectiveData data, Action objectiveChanged)
    {
        (this.data, stateChanged) = (data, objectiveChanged);
        if (dataManagement.CleanVehicle)
            data.CleanVehicle(destroy: false);
        if (dataManagement.ParkVehicle)
            data.ParkVehicle();
        if (dataManagement.CleanNPC)
            data.CleanNPC();
        if (dataManagement.CleanEnemies)
            data.CleanEnemies();
        enemies?.TakePosts(data);
        SetState(State.Active);
        if (IsActive)
            OnActivated();
    }

    public void Deactivate()
    {
        SetState(State.Inactive);
        OnDeactivated();
    }

    public void ResetState()
    {
        SetState(State.Inactive);
        if (isAccepted)
            SetShortDescription(shortDescriptionOrg);
        isAccepted = false;
        OnReset();
    }

    /// <summary>The hero was not called: he has asked for it, and the errand has begun.</summary>
    public void Accept()
    {
        if (!IsInvitation)
            return;
        isAccepted = true;
        SetShortDescription(TextOf(acceptedDescriptionID));
        stateChanged?.Invoke();
    }

    public void Finish() => SetState(State.Finished);

    public void Fail() => SetState(State.Failed);

    /// <summary>The owner hears of it first: he may have gone on to the next objective before this one hears of its own end.</summary>
    public void SetState(State state)
    {
        Object.Active = state == State.Active;
        if (state == State.Active && timeLimit > 0)
            SetTimeLeft(timeLimit);
        else
            timer.Stop();
        if (state == currentState)
            return;
        currentState = state;
        stateChanged?.Invoke();
        OnStateChanged();
        if (state == State.Active && IsActive)
            ShowEffect();
        else if (state == State.Inactive)
        {
            effect.OrNull()?.Deactivate();
            (effect, stateChanged) = (null, null);
        }
    }

    /// <summary>For designers: reports what is missing.</summary>
    public void Validate()
    {
        if (!OnValidate())
            Log.Error($"GameplayObjective [{Object.Name}] Type [{GetType().Name}] Consistency check failed!");
    }

    /// <summary>Puts both numbers into the line as it was written. Asking for the same again costs nothing.</summary>
    protected void ShowCount(int count, int total = 0)
    {
        if (shownCount == (count, total))
            return;
        shownCount = (count, total);
        SetShortDescription(string.Format(shortDescriptionOrg, count, total));
    }

    /// <summary>Seconds, for this time only.</summary>
    protected void SetTimeLeft(float seconds) => timer.Run(seconds);

    protected void SetShortDescription(string text)
    {
        shortDescription = text;
        TextChanged?.Invoke();
    }

    protected void SetLongDescription(string text)
    {
        longDescription = text;
        TextChanged?.Invoke();
    }

    protected void SetHeader(string text)
    {
        header = text;
        TextChanged?.Invoke();
    }

    protected virtual void OnInitialized() { }

    protected virtual void OnActivated() { }

    /// <summary>At each end of the quest, for objectives too that never began.</summary>
    protected virtual void OnDeactivated() { }

    /// <summary>At each beginning of the quest.</summary>
    protected virtual void OnReset() { }

    protected virtual void OnStateChanged() { }

    /// <summary>Each frame while it is to be done.</summary>
    protected virtual void OnUpdate(float deltaTime) { }

    /// <summary>Where its mark stands and the map points to.</summary>
    protected virtual Vector3 GetNavigationPosition() => Position;

    protected virtual string GetShortDescription() => shortDescription;

    protected virtual string GetLongDescription() => longDescription;

    protected virtual bool OnValidate() => new EnemySquad(this).Validate();

    protected virtual void OnTimeIsUp() => Fail();

    protected override void OnFrame()
    {
        if (!IsActive)
            return;
        effect.OrNull()?.Transform.Position = GetNavigationPosition() + effectOffset;
        data?.WatchVehicle();
        data?.UpdateVehicleArrowEffect(this);
        data?.UpdateNPCMarkEffect(this);
        OnUpdate(Time.Delta);
        if (timer.TryFinish())
            OnTimeIsUp();
    }

    void ShowEffect()
    {
        effect = EffectManager.OrNull()?.GetEffect(disableDefaultEffect ? customEffect : EffectManager!.objectiveEffectPrefab);
        effect.OrNull()?.Activate(GetNavigationPosition() + effectOffset);
        effect.OrNull()?.Encircle(Reach);
    }

    static string TextOf(int id) => id == 0 ? "" : LocalizationManager.GetLocalizedText(id);
}
