namespace App.Minigames;

/// <summary>Who fights whom, and for how much.</summary>
public sealed partial class PrisonFightManager
{
    const int winTournamentFightTextId = 19229, winQuickFightTextId = 19230, winBetFightTextId = 19231;

    /// <summary>Of the last fight that was paid for.</summary>
    int lastFee;

    /// <summary>Whether the player has bet on the left team.</summary>
    public bool BettedLeftTeam { get; set; }

    public void QuickFightEasy() =>
        QuickFight(FightDifficulty.Easy, fightSettings.QuickFight_EasyWinMoney, fightSettings.QuickFight_EasyWinExp);

    public void QuickFightModerate() =>
        QuickFight(FightDifficulty.Moderate, fightSettings.QuickFight_ModerateWinMoney, fightSettings.QuickFight_ModerateWinExp);

    public void QuickFightHard() =>
        QuickFight(FightDifficulty.Hard, fightSettings.QuickFight_HardWinMoney, fightSettings.QuickFight_HardWinExp);

    /// <summary>The reward follows when the player has made his bet.</summary>
    public void BetFight()
    {
        var difficulty = (FightDifficulty)Chance.Range(0, (int)FightDifficulty.Pro + 1);
        ClearTeams();
        // Whoever is called first strikes first: no side shall be worth more bets.
        var isLeftFirst = Chance.OneIn(2);
        AddTeam(difficulty, isLeftFirst);
        AddTeam(difficulty, !isLeftFirst);
        Announce(FightSource.Bet, winBetFightTextId);
    }

    /// <summary>For whoever wins. Before that nobody owes it to him, should he leave.</summary>
    public void SetupReward(int money, int exp) => prize = (money, exp);

    /// <param name="tournament">Whoever has won a bout has paid already.</param>
    public bool TryPayFee(int price, bool tournament)
    {
        if (tournament && LeaderboardLevel > 0)
            return true;
        if (!saves.PlayerSave.Pay(price, autoSave: true))
        {
            NoMoneySound.Play();
            return false;
        }
        PurchaseSound.Play();
        lastFee = price;
        if (tournament)
        {
            LeaderboardLevel = 0;
            SavePrisonFightMinigame();
        }
        return true;
    }

    void QuickFight(FightDifficulty difficulty, int money, int exp)
    {
        ClearTeams();
        leftSideFighters.Add(PlayerFighter);
        AddTeam(difficulty, isLeft: false);
        SetupReward(money, exp);
        Announce(FightSource.QuickFight, winQuickFightTextId);
    }

    void ClearTeams()
    {
        allFighters.Clear();
        leftSideFighters.Clear();
        rightSideFighters.Clear();
    }

    void Announce(FightSource source, int rewardTextID)
    {
        allFighters.AddRange(leftSideFighters);
        allFighters.AddRange(rightSideFighters);
        rewards.Message = LocalizationManager.GetLocalizedText(rewardTextID);
        CurrentFightSource = source;
    }

    void AddTeam(FightDifficulty difficulty, bool isLeft)
    {
        var lineUp = Chance.Of(difficulty switch
        {
            FightDifficulty.Easy => fightSettings.easyDifficultyFights,
            FightDifficulty.Moderate => fightSettings.moderateDifficultyFights,
            FightDifficulty.Hard => fightSettings.hardDifficultyFights,
            _ => fightSettings.proDifficultyFights,
        });
        foreach (var one in lineUp.fightedEnemies)
            if (CreateRandomNPCFighter(isLeft, one).OrNull() is { } fighter)
                Team(isLeft).Add(fighter);
    }

    PlayerFighter CreatePlayerFighter()
    {
        var hero = Enlist<PlayerFighter>(ServiceLocator.GetPlayerModel().HeroObject!);
        // No more than a word on his card: his strength is his own.
        Prepare(hero, isLeft: true, place: 0, FightDifficulty.Hard);
        return hero;
    }

    /// <summary>For the next place on his side.</summary>
    NPCFighter? CreateRandomNPCFighter(bool isLeft, FightDifficulty difficulty)
    {
        if (pool.Take().OrNull() is not { } body)
            return null;
        // He wakes for a moment, to know his own parts.
        body.Active = true;
        var fighter = Enlist<NPCFighter>(body);
        Prepare(fighter, isLeft, Team(isLeft).Count, difficulty);
        fighter.Stats.Name = names.Draw();
        body.Active = false;
        return fighter;
    }

    void Prepare(BaseFighter fighter, bool isLeft, int place, FightDifficulty difficulty) => fighter.Prepare(isLeft,
        (isLeft ? LeftSideInitPositions : RightSideInitPositions)[place],
        (isLeft ? LeftSideTargetPositons : RightSideTargetPositons)[place], difficulty);

    /// <summary>Makes a fighter of somebody who is none yet.</summary>
    T Enlist<T>(SceneObject body) where T : BaseFighter, new()
    {
        if (body.TryFind(out T? known))
            return known;
        var fighter = body.Add<T>();
        body.Add<RagdollEventsAnnouncer>();
        fighter.Particles = body.Find<FighterParticles>();
        fighter.EnterRingController = body.Add<EnterRingAnimationController>();
        fighter.EnterRingController.OnReachedDestination += OnReachedDestination;
        fighter.EnterRingController.OnEntranceCompleted += OnEntranceCompleted;
        return fighter;
    }
}
