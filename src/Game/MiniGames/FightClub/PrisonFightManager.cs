namespace App.Minigames;

/// <summary>Runs the evenings in the ring: who meets whom, how they come in, and what becomes of it.</summary>
public sealed partial class PrisonFightManager : Component
{
    /// <summary>Behind the doors. A team's members take one after the other.</summary>
    public Transform[] LeftSideInitPositions = [], RightSideInitPositions = [];

    /// <summary>In the ring, in the same order.</summary>
    public EntranceTargetPoint[] LeftSideTargetPositons = [], RightSideTargetPositons = [];
    public SlidingDoor LeftDoor = null!, RightDoor = null!;

    /// <summary>At the door, and in the ring.</summary>
    public CameraAnimationBase[] LeftSideEntranceCameras = [], RightSideEntranceCameras = [];

    /// <summary>Metres from here to the fence around the ring.</summary>
    public float ringReach = 6.5f;

    /// <summary>They lead from the first of these shots to the second.</summary>
    public CameraSwitchTrigger[] CameraSwitchTriggers = [];

    /// <summary>They fight while nobody else does.</summary>
    public SceneObject MenuFighterA = null!, MenuFighterB = null!;

    /// <summary>Circles the <see cref="Centroid"/>.</summary>
    public CameraAnimationBase MenuCameraAnimation = null!;
    public CentroidBetweenFighters Centroid = null!;
    public AudioSource NoMoneySound = null!, PurchaseSound = null!;

    readonly DurationTimer endFightTimer = new(), startMenuFightTimer = new();
    readonly List<BaseFighter> allFighters = [], leftSideFighters = [], rightSideFighters = [];
    readonly FighterNames names = new();
    PrisonFightSettings fightSettings = null!;
    DoubledRewardManager rewards = null!;
    IFightClubScreens screens = null!;
    Announcer announcer = null!;
    SaveEntities saves = null!;
    BaseFighter[] menuFighters = [];
    FighterPool pool = null!;
    bool isFight, wonLeftTeam;
    (int Money, int Exp) prize;

    public FightSource CurrentFightSource { get; set; }

    public bool IsMenu => CurrentFightSource == FightSource.Unknow;

    public PlayerFighter PlayerFighter => field.Exists() ? field : field = CreatePlayerFighter();

    public IReadOnlyList<BaseFighter> LeftSideFighters => leftSideFighters;

    public IReadOnlyList<BaseFighter> RightSideFighters => rightSideFighters;

    /// <summary>The first living fighter of a side.</summary>
    public SceneObject? FindNextTarget(bool targetLeftSide) =>
        Team(targetLeftSide).Find(static fighter => !fighter.Health.Dead()).OrNull()?.Object;

    protected override void OnCreated()
    {
        fightSettings = SettingsManager.PrisonFightSettings;
        rewards = ServiceLocator.Get<DoubledRewardManager>(showError: true)!;
        screens = ServiceLocator.Get<IFightClubScreens>(showError: true)!;
        saves = ServiceLocator.Get<SaveEntities>(showError: true)!;
        announcer = ServiceLocator.Get<Announcer>(showError: true)!;
        usualZoom = (LeftSideEntranceCameras[RingShot].minFov, LeftSideEntranceCameras[RingShot].dynamicZoomingDistanceMultiplier);
        if (ServiceLocator.Get<DogManager>().OrNull() is { } dogs)
            dogs.disableDogSpawn = true;
        ServiceLocator.SubscribeMessage(MessageID.PrisonFightClub.BackToMenu, this, BackToMenu);
    }

    protected override void OnFirstFrame()
    {
        ServiceLocator.Get<MusicPlayer>().OrNull()?.Stop();
        // Nobody likes to box a ghost.
        (ServiceLocator.Get<CameraManager>().OrNull()?.rigCamera).OrNull()?.keepsPeopleWhole = true;
        menuFighters = [EnlistForMenu(MenuFighterA), EnlistForMenu(MenuFighterB)];
        PlayNpcFightCamera(menuFighters);
        StartMenuFight();
        PlayerFighter.EnterRingController!.SwitchToCameraPreviewMode();
        PlayerFighter.Object.Active = false;
        pool = new(fightSettings.opponentTemplates);
        LeaderboardLevel = saves.PrisonFightMinigameSaveEntity.tournamentProgress;
        LoadTournamentDefinitions();
        ServiceLocator.SendMessage(MessageID.PrisonFightClub.UnsubscribeRespawn, this);
    }

    protected override void OnFrame()
    {
        if (IsMenu)
            BringBackWhoeverLeft(menuFighters);
        else if (isFight && !endFightTimer.Running())
        {
            BringBackWhoeverLeft(allFighters);
            CheckEndOfFight();
        }
        if (startMenuFightTimer.TryFinish())
            StartMenuFight();
        if (endFightTimer.TryFinish())
            ProcessFightOutcome();
    }

    List<BaseFighter> Team(bool isLeft) => isLeft ? leftSideFighters : rightSideFighters;

    /// <summary>Below anything else a fighter would soon lose his <see cref="AttackZone"/>.</summary>
    NPCFighter EnlistForMenu(SceneObject body)
    {
        body.SetParent(null);
        return Enlist<NPCFighter>(body);
    }

    void StartMenuFight()
    {
        for (var i = 0; i < menuFighters.Length; i++)
        {
            menuFighters[i].Object.Active = true;
            menuFighters[i].Stats.LeftSide = i == 0;
            menuFighters[i].SetUpTags();
        }
        SetAgainstEachOther(menuFighters[0], menuFighters[1]);
    }

    void PlayNpcFightCamera(IReadOnlyList<BaseFighter> fighters)
    {
        Centroid.fighters = fighters;
        MenuCameraAnimation.Play();
    }

    static void SetAgainstEachOther(BaseFighter one, BaseFighter other)
    {
        one.SetAggression(other);
        other.SetAggression(one);
    }

    /// <summary>Nobody fights after all, and nobody pays for it.</summary>
    void BackToMenu()
    {
        if (CurrentFightSource == FightSource.QuickFight)
            saves.PlayerSave.Earn(lastFee, autoSave: true);
        DismissFighters();
        leftSideFighters.Clear();
        rightSideFighters.Clear();
        CurrentFightSource = FightSource.Unknow;
    }

    void DismissFighters()
    {
        foreach (var fighter in allFighters)
        {
            fighter.Object.Active = false;
            // Whoever is on the board keeps his name.
            if (!bracket!.Contains(fighter) && pool.Release(fighter))
                names.GiveBack(fighter.Stats.Name);
        }
    }
}
