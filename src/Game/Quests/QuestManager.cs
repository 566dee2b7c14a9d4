namespace App.Quests;

/// <summary>Runs one quest at a time: lends the list to those who offer quests, and sees to a worthy end.</summary>
public sealed class QuestManager : Component, IQuestManager
{
    /// <summary>Seconds from the last deed to the word about it.</summary>
    const float QUEST_FINISHED_DELAY = 2;

    /// <summary>Seconds for which the hero looks on at what was shown to him in the end.</summary>
    const float LastLook = 30;

    /// <summary>Everything below it that the catalogue knows can be played.</summary>
    public SceneObject? questsContainer;
    public QuestProvider[] questProviders = [];

    readonly List<Quest> questList = new(64);
    readonly DurationTimer lastLook = new();

    /// <summary>Kept, as the city asks in every frame whether it is to come.</summary>
    readonly Action fail;
    RewardManager? rewardManager;
    PlayerRespawner? respawner;
    PlayerSaveEntity? playerSave;

    public QuestManager() => fail = Fail;

    /// <summary>Another quest, or another step of it.</summary>
    public event Action<Quest>? QuestChanged;

    /// <summary>After its end until the player has read about it.</summary>
    public Quest? CurrentQuest { get; private set; }

    public Quest? ActiveQuest => CurrentQuest;

    /// <summary>Not one to which he was only called, nor one that is done or lost, though nobody has told the player yet.</summary>
    public Quest? QuestUnderWay => IsOnErrand && !IsInvoking(fail) ? CurrentQuest : null;

    /// <summary>The hero would lose what he does for somebody if he left the city.</summary>
    public bool IsOnErrand => CurrentQuest.OrNull() is { HasBegun: true, IsFinished: false };

    /// <summary>Has it again for whoever loses it.</summary>
    public QuestProvider? CurrentGiver =>
        Array.Find(questProviders, giver => giver.questType == CurrentQuest.OrNull()?.Settings.Type);

    /// <summary>There is more of it than what runs or has just ended, and the hero hasn't heard it yet.</summary>
    public bool IsStoryLeft => questList.Exists(quest => quest.Settings.Type == QuestType.Unrepeatable && quest != CurrentQuest
        && !GetIsQuestFinished(quest.QuestID) && !IsRepeat(quest));

    /// <summary>Something of this type is left; a story can be told anew at any time.</summary>
    public bool HasWork(QuestType type)
    {
        foreach (var quest in questList)
            if (quest.Settings.Type == type && (type == QuestType.Unrepeatable || !quest.IsFinished))
                return true;
        return false;
    }

    /// <summary>A story has just ended with a picture, and nothing else matters now.</summary>
    public bool IsEndOnShow => lastLook.InProgress();

    /// <summary>In the order of the catalogue.</summary>
    public IReadOnlyList<Quest> QuestList => questList;

    public QuestProvider[] QuestProviders => questProviders;

    /// <summary>The last deed is done, and the player hasn't been told yet.</summary>
    bool IsEnding => IsInvoking(Finish);

    protected override void OnCreated()
    {
        ServiceLocator.Begin();
        rewardManager = ServiceLocator.Get<RewardManager>(showError: true);
        respawner = ServiceLocator.Get<PlayerRespawner>();
        playerSave = ServiceLocator.Get<SaveEntities>(showError: true).OrNull()?.PlayerSave;
        LoadQuests();
        foreach (var provider in questProviders)
            provider.Initialize(this, GetQuestList);
        ServiceLocator.SubscribeMessage(MessageID.Player.Respawned, this,
            () => CurrentQuest.OrNull()?.ObjectiveData.BringVehicle(ServiceLocator.GetPlayerModel().Transform!));
        ServiceLocator.SubscribeMessage(MessageID.Game.SceneLoadingStarted, this, OnSceneLeft);
        ServiceLocator.SubscribeMessage(MessageID.Game.Ending, this, OnSceneLeft);
    }

    /// <summary>The game may have ended while he read that an errand was done.</summary>
    protected override void OnFirstFrame()
    {
        if (playerSave is not { unpaidQuest: not "" })
            return;
        CurrentQuest = questList.Find(quest => quest.QuestID == playerSave.unpaidQuest);
        FinishActiveQuest();
    }

    /// <summary>One that runs is dropped, one that was just done is paid.</summary>
    public void StartQuest(string questID)
    {
        SettleEnd();
        CurrentQuest.OrNull()?.Deactivate();
        CurrentQuest = questList.Find(quest => quest.QuestID == questID);
        if (!CurrentQuest.Exists())
            Log.Error($"Game does not define the Quest with QuestID {questID}");
        else if (CurrentQuest.Activate(OnQuestStateChanged))
            rewardManager.OrNull()?.AssignStartQuestReward(CurrentQuest);
        else
            CurrentQuest = null;
    }

    public void AbandonActiveQuest()
    {
        if (!CurrentQuest.Exists())
        {
            Log.Error("Trying to Abandon Current Quest, but the Quest is not set");
            return;
        }
        if (SettleEnd())
            return;
        CurrentQuest.ObjectiveData.DestroyRelatedObjects();
        CurrentQuest.Deactivate();
        CurrentQuest = null;
    }

    /// <summary>It counts as done with the same save that pays for it.</summary>
    public void FinishActiveQuest()
    {
        if (CurrentQuest.Exists())
        {
            if (CurrentQuest.LastObjective is ObjectiveText { landmark: not null })
                lastLook.Run(LastLook);
            CurrentQuest.Deactivate();
            playerSave?.advancedQuests.Remove(CurrentQuest.QuestID);
            if (CurrentQuest.Settings.Type != QuestType.Repeatable)
                playerSave?.finishedQuests.Add(CurrentQuest.QuestID);
        }
        playerSave?.unpaidQuest = "";
        rewardManager.OrNull()?.AssignQuestReward(GetQuestReward());
        CurrentQuest = null;
    }

    /// <summary>With the bonus of the hero's skills.</summary>
    public int GetQuestReward() => !CurrentQuest.Exists() ? 0 : SkillBonusProvider.GetResultWithSkillBonus(
        CurrentQuest.Settings.FinishReward.Amount, AttributeType.QuestReward, isPercentual: true);

    public int GetCurrentQuestReward() => GetQuestReward();

    public IQuestProvider? GetActiveQuestProvider()
    {
        foreach (var provider in questProviders)
            if (CurrentQuest.Exists() && provider.Offer.Contains(CurrentQuest))
                return provider;
        return null;
    }

    public bool GetIsQuestFinished(string questID) => playerSave?.finishedQuests.Contains(questID) == true;

    /// <summary>The whole story has been told, and this part of it is told again.</summary>
    public bool IsRepeat(Quest quest) => playerSave?.repeatedQuests.Contains(quest.QuestID) == true;

    /// <summary>What is left of the giver's type; everything again, when all of it has been done.</summary>
    public void GetQuestList(QuestProvider provider, List<Quest> results)
    {
        FindUnfinished(provider.questType, results);
        if (results.Count > 0)
            return;
        foreach (var quest in questList)
            if (quest.Settings.Type == provider.questType)
            {
                quest.MakeAvailable();
                if (playerSave?.finishedQuests.Remove(quest.QuestID) == true)
                    playerSave.repeatedQuests.Add(quest.QuestID);
            }
        FindUnfinished(provider.questType, results);
    }

    /// <summary>For designers: reports what is missing.</summary>
    public void ValidateQuests()
    {
        Log.Info("Quest Validation Start");
        if (!questsContainer.Exists())
        {
            Log.Error("QuestManager - Quest container is NULL!");
            return;
        }
        if (questProviders.Length == 0 || questProviders.Any(static provider => !provider.Exists()))
            Log.Error("QuestManager - Quest Providers are not Set!");
        foreach (var quest in questsContainer.FindAllBelow<Quest>(includeInactive: true))
            quest.Validate();
        Log.Info("Quest Validation Completed");
    }

    void LoadQuests()
    {
        if (!questsContainer.Exists())
            return;
        var game = GameConfigProvider.Instance.GameConfig.GameTitle;
        var placed = questsContainer.FindAllBelow<Quest>(includeInactive: true);
        foreach (var settings in SettingsManager.QuestSettings.Quests)
        {
            if (settings is null || settings.isDisabled || !settings.IsGameSupported(game))
                continue;
            if (placed.Find(quest => quest.QuestID == settings.id).OrNull() is not { } quest)
            {
                Log.Warning($"Scene does not contain the Quest with ID {settings.id}");
                continue;
            }
            quest.Initialize(settings, GetIsQuestFinished(settings.id));
            questList.Add(quest);
            quest.Object.Active = false;
        }
    }

    void FindUnfinished(QuestType type, List<Quest> results)
    {
        results.Clear();
        foreach (var quest in questList)
            if (quest.Settings.Type == type && !GetIsQuestFinished(quest.QuestID))
                results.Add(quest);
    }

    void OnQuestStateChanged()
    {
        var quest = CurrentQuest!;
        QuestChanged?.Invoke(quest);
        // The last objective speaks twice: when it is done, and when it is switched off.
        if (quest.IsFinished)
        {
            if (!IsEnding)
                Invoke(Finish, QUEST_FINISHED_DELAY);
        }
        else if (quest.IsFailed)
            Invoke(Fail, QUEST_FINISHED_DELAY);
        else if (quest.CurrentObjective.OrNull() is { IsActive: true } objective && objective.longDescription != "")
            ServiceLocator.SendMessage(MessageID.Quest.Notification, this);
    }

    void Finish()
    {
        if (IsPutOff(Finish))
            return;
        // Whoever hears of it books the experience at once.
        playerSave?.unpaidQuest = CurrentQuest!.QuestID;
        playerSave?.Save();
        ServiceLocator.SendMessage(MessageID.Quest.Completed, this, CurrentQuest!.Settings);
    }

    void Fail()
    {
        if (IsPutOff(Fail))
            return;
        var quest = CurrentQuest!;
        quest.ObjectiveData.OnQuestFinished();
        quest.Deactivate();
        ServiceLocator.SendMessage(MessageID.Quest.Failed, this);
        CurrentQuest = null;
    }

    /// <summary>Nobody is told how it went while he lies there: his own screens come first, and what they bring with them.</summary>
    bool IsPutOff(Action end)
    {
        if (respawner.OrNull()?.IsPlayerDown != true && ServiceLocator.Get<timeRekl>().OrNull()?.IsCounting != true)
            return false;
        Invoke(end, QUEST_FINISHED_DELAY);
        return true;
    }

    /// <summary>
    /// Something else begins before the player has read how it went: he gets at once what is his. Answers whether there was an end to
    /// settle.
    /// </summary>
    bool SettleEnd()
    {
        var (isDone, isLost, isTold) = (CurrentQuest.OrNull()?.IsFinished == true, IsInvoking(Fail), !IsEnding);
        CancelInvokes();
        if (isDone)
        {
            var settings = CurrentQuest!.Settings;
            FinishActiveQuest();
            if (!isTold)
                ServiceLocator.SendMessage(MessageID.Quest.Completed, this, settings);
        }
        else if (isLost)
        {
            CurrentQuest!.ObjectiveData.OnQuestFinished();
            CurrentQuest.Deactivate();
            CurrentQuest = null;
        }
        return isDone || isLost;
    }

    void OnSceneLeft() => SettleEnd();
}
