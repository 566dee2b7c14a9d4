namespace App.Minigames;

/// <summary>The fight itself, and what becomes of it.</summary>
public sealed partial class PrisonFightManager
{
    /// <summary>Seconds in which the winners are seen, and after which the two of the menu are back.</summary>
    const float EndOfFight = 2, MenuFightDelay = 2;

    /// <summary>Degrees: over the hero's shoulder, at whoever stands on the other side.</summary>
    const float FirstPitch = 9.2f, FirstYaw = -260;

    /// <summary>A bout of the tournament is no fight of its own.</summary>
    bool IsSingleFightWon => CurrentFightSource == FightSource.QuickFight && wonLeftTeam
        || CurrentFightSource == FightSource.Bet && wonLeftTeam == BettedLeftTeam;

    void StartFight()
    {
        isFight = true;
        // Whoever is driven against the gate would take the picture away.
        SwitchCameraTriggers(false);
        ServiceLocator.SendMessage(MessageID.GameEvents.StopAllCamerasAnimations, this);
        foreach (var fighter in allFighters)
            fighter.EnterRingController!.ResetController();
        var isBet = CurrentFightSource == FightSource.Bet;
        if (!isBet)
        {
            LeftDoor.InteractWithDoor(false);
            RightDoor.InteractWithDoor(false);
        }
        StartAggression();
        PlayerFighter.Release();
        if (ServiceLocator.Get<CameraRigController>().OrNull() is { } rig)
            (rig.Pitch, rig.Yaw) = (FirstPitch, FirstYaw);
        SetZoom(LeftSideEntranceCameras, usualZoom);
        SetZoom(RightSideEntranceCameras, usualZoom);
        announcer.PlayFight();
        ServiceLocator.SendMessage(MessageID.PrisonFightClub.EntranceDone, this);
        if (isBet)
            PlayNpcFightCamera(allFighters);
    }

    /// <summary>Everybody has an opponent; who is alone on his side has several.</summary>
    void StartAggression()
    {
        for (var i = 0; i < Math.Max(leftSideFighters.Count, rightSideFighters.Count); i++)
            SetAgainstEachOther(
                leftSideFighters[i < leftSideFighters.Count ? i : 0], rightSideFighters[i < rightSideFighters.Count ? i : 0]);
    }

    /// <summary>Blows, leaps and powers carry fighters out of the cage, where nobody would ever end the fight.</summary>
    void BringBackWhoeverLeft(IReadOnlyList<BaseFighter> fighters)
    {
        foreach (var fighter in fighters)
            if (fighter.Object.Active && !fighter.Health.Dead() && !fighter.IsOnTheGround && !IsInRing(fighter.Transform.Position))
                fighter.Transform.Position = SpotOf(fighter).Transform.Position;
    }

    /// <summary>The two of the menu have none of their own.</summary>
    EntranceTargetPoint SpotOf(BaseFighter fighter) =>
        fighter.TargetStandPosition.OrNull() ?? (fighter.Stats.LeftSide ? LeftSideTargetPositons : RightSideTargetPositons)[0];

    bool IsInRing(Vector3 place)
    {
        var way = Vector3.Abs(place - Transform.Position);
        // The fence has eight sides, the first of them across the z axis.
        return MathF.Max(MathF.Max(way.X, way.Z), (way.X + way.Z) / MathF.Sqrt(2)) < ringReach;
    }

    void CheckEndOfFight()
    {
        var rightFights = FindNextTarget(targetLeftSide: false).Exists();
        if (rightFights && FindNextTarget(targetLeftSide: true).Exists())
            return;
        wonLeftTeam = !rightFights;
        if (wonLeftTeam)
            announcer.PlayEndSuccessClip();
        else
            announcer.PlayEndFailClip();
        endFightTimer.Run(EndOfFight);
        foreach (var fighter in allFighters)
            if (!fighter.Health.Dead())
            {
                fighter.Celebrate();
                // They are seen from the front.
                Centroid.Transform.Rotation = Maths.Euler(0, fighter.Transform.EulerAngles.Y + 180);
            }
        PlayNpcFightCamera(allFighters);
        if (PlayerFighter.Health.Dead())
            Centroid.ShowBeaten(PlayerFighter);
        PaySingleFight();
    }

    /// <summary>He has paid for it, and may leave while the winners are still seen. A tournament goes on where he left it.</summary>
    void PaySingleFight()
    {
        if (!IsSingleFightWon)
            return;
        if (CurrentFightSource == FightSource.QuickFight)
            CountWin();
        PayPrize();
    }

    void ProcessFightOutcome()
    {
        EndFight();
        var (fight, isWon) = (CurrentFightSource, IsSingleFightWon);
        CurrentFightSource = FightSource.Unknow;
        switch (fight)
        {
            case FightSource.QuickFight or FightSource.Bet when isWon:
                screens.ShowWinMoneyPopup();
                break;
            case FightSource.QuickFight or FightSource.Bet:
                screens.ShowLostPopup(fight);
                break;
            case FightSource.Tournament:
                SettleTournamentBout();
                break;
            default:
                throw new InvalidOperationException("Unknown fight source!");
        }
    }

    void PayPrize() => rewards.SetRewards(prize.Money, prize.Exp);

    void CountWin()
    {
        saves.PrisonFightMinigameSaveEntity.wins++;
        saves.PrisonFightMinigameSaveEntity.Save();
        ServiceLocator.SendMessage(MessageID.PrisonFightClub.RefreshRank, this);
    }

    void EndFight()
    {
        isFight = false;
        startMenuFightTimer.Run(MenuFightDelay);
        Centroid.ShowBeaten(null);
        PlayNpcFightCamera(menuFighters);
        foreach (var fighter in allFighters)
        {
            fighter.ResetFighter();
            fighter.Particles.OrNull()?.DisableParticles();
        }
        DismissFighters();
    }
}
