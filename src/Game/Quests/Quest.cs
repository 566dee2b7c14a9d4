namespace App.Quests;

/// <summary>A task in several steps: the objectives below it, one after the other. Switched on only while it runs.</summary>
public sealed class Quest : Component
{
    /// <summary>That of its entry in the catalogue.</summary>
    [QuestID] public string questID = "";

    readonly ObjectiveData objectiveData = new();
    GameplayObjective[]? objectives;
    int objectiveIndex;
    Action? stateChanged;
    PlayerRespawner? respawner;
    bool isInitialized, isFinished;

    public string QuestID => questID;

    /// <summary>Its entry in the catalogue.</summary>
    public QuestSettingsItem Settings { get; private set; } = new();

    /// <summary>The vehicle, the person and the enemies of this quest.</summary>
    public ObjectiveData ObjectiveData => objectiveData;

    /// <summary>Stays so until the quest is on offer again.</summary>
    public bool IsFinished =>
        isFinished |= LastObjective.OrNull() is { currentState: GameplayObjective.State.Finished } last && CurrentObjective == last;

    public bool IsFailed => CurrentObjective.OrNull()?.currentState == GameplayObjective.State.Failed;

    /// <summary>The hero has taken it on; until then he is only called.</summary>
    public bool HasBegun => CurrentObjective.OrNull()?.IsInvitation != true;

    public GameplayObjective? CurrentObjective => GetObjectiveAt(objectiveIndex);

    public GameplayObjective? LastObjective => GetObjectiveAt((objectives?.Length ?? 0) - 1);

    public GameplayObjective? GetObjectiveAt(int index) =>
        index >= 0 && index < objectives?.Length ? objectives[index] : null;

    /// <summary>Such a step is under way or still to come.</summary>
    public bool HasAhead<T>() where T : GameplayObjective =>
        objectives is not null && Array.FindIndex(objectives, objectiveIndex, static step => step is T) >= 0;

    /// <summary>A hero who fell with his last blow goes on when he is up again, and so does whoever has to speak to him.</summary>
    protected override void OnFrame()
    {
        if (CurrentObjective.OrNull()?.currentState == GameplayObjective.State.Finished)
            ProcessSuccess();
    }

    /// <summary>Once; ignores an entry of another quest.</summary>
    public void Initialize(QuestSettingsItem? settings, bool alreadyFinished)
    {
        if (settings is null || isInitialized || settings.id != questID)
            return;
        (Settings, isInitialized, isFinished) = (settings, true, alreadyFinished);
    }

    /// <summary>False for a quest that can't begin: it has been done, or there is nothing to do.</summary>
    public bool Activate(Action stateChanged)
    {
        if (!isInitialized || isFinished)
            return false;
        objectiveData.DestroyRelatedObjects();
        FindObjectives();
        Object.Active = true;
        ResetObjectives();
        if (CurrentObjective.OrNull() is not { } first)
            return false;
        this.stateChanged = stateChanged;
        first.Activate(objectiveData, OnCurrentObjectiveChanged);
        return true;
    }

    /// <summary>Doing so twice does no harm.</summary>
    public void Deactivate()
    {
        if (objectives is null)
            return;
        foreach (var objective in objectives)
            objective.Deactivate();
        foreach (var cast in FindAllBelow<QuestCast>())
            cast.LetGo();
        stateChanged = null;
        Object.Active = false;
    }

    public void ResetObjectives()
    {
        foreach (var objective in objectives ?? [])
            objective.ResetState();
        objectiveIndex = 0;
    }

    /// <summary>Tells a designer what is missing.</summary>
    public void Validate()
    {
        if (questID == "")
            Log.Error($"Quest [{Object.Name}] QuestID is missing!");
        foreach (var objective in FindAllBelow<GameplayObjective>(includeInactive: true))
            objective.Validate();
    }

    /// <summary>All of its type are done, and they begin anew.</summary>
    internal void MakeAvailable() => isFinished = false;

    void FindObjectives()
    {
        if (objectives is not null)
            return;
        respawner = ServiceLocator.Get<PlayerRespawner>();
        objectives = [.. FindAllBelow<GameplayObjective>(includeInactive: true)];
        foreach (var objective in objectives)
            objective.Initialize();
    }

    void OnCurrentObjectiveChanged()
    {
        stateChanged?.Invoke();
        switch (CurrentObjective.OrNull()?.currentState)
        {
            case GameplayObjective.State.Finished:
                ProcessSuccess();
                break;
            case GameplayObjective.State.Failed:
                Deactivate();
                break;
        }
    }

    void ProcessSuccess()
    {
        if (CurrentObjective == LastObjective)
        {
            objectiveData.OnQuestFinished();
            Deactivate();
            return;
        }
        if (respawner.OrNull()?.IsPlayerDown == true || Speaker.IsDown(GetObjectiveAt(objectiveIndex + 1)!))
            return;
        CurrentObjective!.Deactivate();
        objectiveIndex++;
        CurrentObjective!.Activate(objectiveData, OnCurrentObjectiveChanged);
    }
}
