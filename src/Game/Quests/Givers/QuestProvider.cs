namespace App.Quests;

/// <summary>Offers quests of one type, a few at a time, in the order of the catalogue.</summary>
public sealed class QuestProvider : InteractiveObject, INavigationItem, IQuestProvider
{
    [LocalizeID]
    public int nameID;

    /// <summary>At least one.</summary>
    public int maxOffersCount = 3;

    public QuestType questType;

    /// <summary>Over his head while nobody is on an errand: whoever is would take it for his goal.</summary>
    public SceneObject? sign;

    /// <summary>Of his animator.</summary>
    public const string Gesture = "Gesture";

    static readonly NameHash gesture = Gesture;

    readonly List<Quest> offer = new(8), availableQuests = new(16), questList = new(16);
    QuestManager? questManager;
    Animator? animator;
    Action<QuestProvider, List<Quest>>? getQuestList;

    public string Name { get; private set; } = "";

    public List<Quest> Offer => offer;

    public Quest? ActiveQuest => questManager.OrNull()?.QuestUnderWay;

    public Vector3 Position => Transform.Position;

    public bool ShowOnMap => true;

    /// <param name="getQuestListCallback">Fills a list with what is left to do of this giver's type.</param>
    public void Initialize(QuestManager manager, Action<QuestProvider, List<Quest>> getQuestListCallback)
    {
        (questManager, getQuestList) = (manager, getQuestListCallback);
        Initialize();
    }

    /// <summary>What was on offer stays; others join it.</summary>
    public void ShowOffer()
    {
        LoadAvailableQuests();
        GenerateOffer();
        ServiceLocator.SendMessage(MessageID.Quest.Offer, this);
    }

    public void StartQuest(string questID)
    {
        if (GetQuest(questID).OrNull() is { } quest)
        {
            questManager.OrNull()?.StartQuest(questID);
            quest.CurrentObjective.OrNull()?.Accept();
        }
        else
            Log.Error("Trying to start a Quest, which is not in the offer");
    }

    public void AbandonActiveQuest() => questManager.OrNull()?.AbandonActiveQuest();

    public Quest? GetQuest(string questID)
    {
        foreach (var quest in offer)
            if (quest.QuestID == questID)
                return quest;
        return null;
    }

    /// <summary>Nobody has work for others while he lies on the ground himself.</summary>
    public override bool IsInReach(Vector3 hero) =>
        base.IsInReach(hero) && FindBelow<RagdollHelper>().OrNull() is not { Ragdolled: true };

    public bool IsRepeat(Quest quest) => questManager.OrNull()?.IsRepeat(quest) == true;

    protected override void OnInitialized()
    {
        Name = LocalizationManager.GetLocalizedText(nameID);
        questManager!.QuestChanged += OnQuestChanged;
        animator = FindBelow<Animator>();
    }

    protected override void OnInteract() => ShowOffer();

    protected override void OnUpdate()
    {
        var (isFree, isGoal) = (!ActiveQuest.Exists() && questManager.OrNull()?.HasWork(questType) == true, IsGoal());
        // A light stands around him already.
        sign.SetActiveSafe(isFree && !isGoal && !IsOffered());
        animator.OrNull()?.SetBool(gesture, isFree || isGoal);
    }

    /// <summary>The player is called by him, or is on his way back to him.</summary>
    bool IsGoal() => (questManager.OrNull()?.CurrentQuest.OrNull()?.CurrentObjective).OrNull() is { IsActive: true } step
        && Vector3.Distance(step.Position, Transform.Position) < 1;

    /// <summary>By now his name hangs where the sign would be.</summary>
    bool IsOffered() => ServiceLocator.GetPlayerModel().PlayerMonitor.OrNull()?.InteractiveObjectSensor.InteractiveObject == this;

    protected override void OnDestroyed()
    {
        if (questManager.Exists())
            questManager.QuestChanged -= OnQuestChanged;
        base.OnDestroyed();
    }

    void LoadAvailableQuests()
    {
        if (availableQuests.Count > 0)
            return;
        getQuestList?.Invoke(this, questList);
        foreach (var quest in questList)
            if (!quest.IsFinished)
                availableQuests.Add(quest);
    }

    void GenerateOffer()
    {
        for (var i = 0; i < availableQuests.Count && offer.Count < Math.Max(1, maxOffersCount); i++)
            offer.AddUnique(availableQuests[i]);
    }

    void OnQuestChanged(Quest quest)
    {
        if (!quest.IsFinished)
            return;
        offer.Remove(quest);
        availableQuests.Remove(quest);
        GenerateOffer();
    }
}
