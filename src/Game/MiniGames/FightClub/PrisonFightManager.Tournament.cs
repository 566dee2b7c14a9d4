namespace App.Minigames;

/// <summary>Four bouts to the prize.</summary>
public sealed partial class PrisonFightManager
{
    const int NotEntered = -1;

    Bracket? bracket;

    /// <summary>The round in which the hero is, from 0 on; -1 as long as he has not entered.</summary>
    public int LeaderboardLevel { get; private set; } = NotEntered;

    public bool EnteredTournament => LeaderboardLevel != NotEntered;

    /// <summary>A lost bout can be fought again, once in a tournament.</summary>
    public bool CanContinueViaAd { get; set; } = true;

    /// <summary>The bouts of each round.</summary>
    public LeaderBoardItemDefinition[][] TournamentLeaderboard => bracket!.Rounds;

    /// <summary>Who has won before finds himself in the same round; how the others fared is drawn anew.</summary>
    public void LoadTournamentDefinitions()
    {
        if (bracket is not null)
            return;
        bracket = new(PlayerFighter);
        bracket.Fill(() => CreateRandomNPCFighter(isLeft: false, FightDifficulty.Easy)!);
        // A damaged save would close the tournament for good.
        if (LeaderboardLevel < 0 || LeaderboardLevel >= TournamentLeaderboard.Length)
            LeaderboardLevel = NotEntered;
        for (var round = 0; round < LeaderboardLevel; round++)
            bracket.Settle(round);
    }

    public void TournamentFight()
    {
        ClearTeams();
        var opponent = TournamentLeaderboard[LeaderboardLevel][0].FighterB!;
        opponent.Object.Active = true;
        // Each round is harder than the one before.
        Prepare(opponent, isLeft: false, place: 0, (FightDifficulty)LeaderboardLevel);
        opponent.Object.Active = false;
        leftSideFighters.Add(PlayerFighter);
        rightSideFighters.Add(opponent);
        SetupReward(fightSettings.TournamentWinMoney, fightSettings.TournamentWinExp);
        Announce(FightSource.Tournament, winTournamentFightTextId);
    }

    /// <summary>Ends it. The same men come together again, under other names.</summary>
    public void ResetTournament()
    {
        (LeaderboardLevel, CanContinueViaAd) = (NotEntered, true);
        names.Forget();
        foreach (var bout in TournamentLeaderboard[0])
            foreach (var fighter in (BaseFighter[])[bout.FighterA!, bout.FighterB!])
                if (fighter != PlayerFighter)
                    fighter.Stats.Name = names.Draw();
        bracket!.Begin();
        SavePrisonFightMinigame();
    }

    /// <summary>True when that was the final.</summary>
    bool PropagateTournamentWinners()
    {
        if (LeaderboardLevel == TournamentLeaderboard.Length - 1)
        {
            ResetTournament();
            return true;
        }
        bracket!.Settle(LeaderboardLevel++);
        SavePrisonFightMinigame();
        return false;
    }

    void SettleTournamentBout()
    {
        if (wonLeftTeam)
        {
            CountWin();
            if (PropagateTournamentWinners())
            {
                PayPrize();
                screens.ShowWinMoneyPopup();
            }
            else
                screens.ShowTournamentContinuePopup();
        }
        else if (CanContinueViaAd)
        {
            screens.OfferRetry();
        }
        else
        {
            ResetTournament();
            screens.ShowLostPopup(FightSource.Tournament);
        }
    }

    void SavePrisonFightMinigame()
    {
        saves.PrisonFightMinigameSaveEntity.tournamentProgress = LeaderboardLevel;
        saves.PrisonFightMinigameSaveEntity.Save();
    }
}
