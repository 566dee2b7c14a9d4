/*
 * Plays the fighting club through its real scene: quick fights, bets, the tournament, and the two
 * who box behind the menu. Enter loads the scene, and loading it again within a test shows what
 * the save has kept. Tests about money and screens go through the menus with Press, with
 * GoToTournament, FightBout, WatchVideo and Win as the longer steps. Others call the fight manager
 * directly and start with no fee. Whether a fight is over is read from IsMenu.
 */
using App.Fighting;
using App.GUI;
using App.Weapons;
using Bots;

namespace Game.Tests.Places;

public sealed class FightClubTests : GameTest
{
    public FightClubTests()
    {
        Enter();
    }

    static PrisonFightManager Fights => World.Find<PrisonFightManager>()!;

    static SaveEntities Saves => World.Find<SaveEntities>()!;

    /// <summary>
    /// The money as the running scene knows it. Tests make a new SaveEntities where they want to
    /// know what has been stored.
    /// </summary>
    static int Cash => Saves.PlayerSave.score;

    static PanelType Screen => World.Find<ViewsManager>()!.GetActiveView()!.GetViewType();

    [Fact]
    public void A_quick_fight_costs_its_fee_and_pays_whoever_wins_it()
    {
        Saves.PlayerSave.Earn(60, autoSave: true);
        Press(ScreenChange, Key.Enter, Key.Enter);
        // The fee is 50, so 10 of the 60 are left.
        Assert.Equal((10, PanelType.PrisonFightPreFight), (Cash, Screen));
        Press(ScreenChange, Key.Enter);
        Assert.Equal(PanelType.PrisonFightEntrance, Screen);
        Run(2);
        Press(ScreenChange, Key.E);
        Assert.Equal(PanelType.Game, Screen);

        Win();
        // The prize must be stored while the news of the victory is still on the screen, not first
        // when it is closed.
        Assert.Equal((10 + Content.Money.Economy.EasyFight, PanelType.PrisonFightEntrance), (new SaveEntities().PlayerSave.score, Screen));
        Press(ScreenChange, Key.Enter);
        Assert.Equal((10 + Content.Money.Economy.EasyFight, PanelType.PrisonFightMainMenu), (Cash, Screen));
        Assert.Equal(1, Saves.PrisonFightMinigameSaveEntity.wins);
        Assert.Empty(Log.Errors);
    }

    [Fact]
    public void Whoever_thinks_better_of_it_when_he_sees_his_opponent_has_his_fee_back()
    {
        Saves.PlayerSave.Earn(60, autoSave: true);
        Press(ScreenChange, Key.Enter, Key.Enter);
        Assert.Equal((10, PanelType.PrisonFightPreFight), (Cash, Screen));
        Press(ScreenChange, Key.Escape);
        // Going back before the fight undoes the payment: 10 becomes 60 again.
        Assert.Equal((60, PanelType.PrisonFightMainMenu), (Cash, Screen));
    }

    [Fact]
    public void The_bouts_of_the_tournament_come_up_round_after_round()
    {
        Fights.LoadTournamentDefinitions();
        // Done twice, because cells left visible from the first time would spoil the second.
        for (var time = 0; time < 2; time++)
        {
            World.Find<BasePanelManager>()!.OpenPanel(PanelType.PrisonFightTournament, playOutro: false);
            Run(0.2f);
            // Shortly after opening, the first cell is ahead of the last. A second later both are
            // fully there.
            Assert.True(Seen(0) > Seen(^1));
            Run(1);
            Assert.Equal((1, 1), (Seen(0), Seen(^1)));
            World.Find<BasePanelManager>()!.OpenPanel(PanelType.PrisonFightMainMenu, playOutro: true);
            Run(1);
        }

        static float Seen(Index cell) => World.FindAll<BaseLeaderboardItem>()[cell].Find<CanvasGroup>()!.ShownAlpha;
    }

    [Fact]
    public void The_picture_closes_in_on_whoever_shows_off_and_opens_again_for_the_fight()
    {
        Fights.QuickFightEasy();
        Fights.StartFightEntrance();
        // Taken before the show begins, as the measure for closing in and for opening again.
        var usual = Camera.Main!.fieldOfView;
        RunUntil(() => Camera.Main!.fieldOfView < usual * 0.8f, 30);
        Fights.SkipEntrance();
        Run(2);
        Assert.Equal(usual, Camera.Main!.fieldOfView, 1f);
    }

    [Fact]
    public void Whoever_is_driven_against_the_gate_in_a_fight_does_not_take_the_picture_away()
    {
        Fights.QuickFightEasy();
        Fights.StartFightEntrance();
        Fights.SkipEntrance();
        Run(1);
        foreach (var trigger in Fights.CameraSwitchTriggers)
        {
            // The fighter is set right onto each trigger, as if he had been driven there. None may
            // start a camera flight while the fight is on.
            Fights.PlayerFighter.Transform.Position = trigger.Transform.Position;
            Run(0.1f);
            Assert.DoesNotContain(World.FindAll<CameraAnimationBase>(), static shot => shot.IsPlaying);
        }
    }

    [Fact]
    public void The_prize_is_his_with_the_last_blow_and_paid_once()
    {
        Fights.QuickFightEasy();
        Fights.StartFightEntrance();
        Fights.SkipEntrance();
        Run(2.5f);
        Fights.RightSideFighters[0].Health.Kill(DamageTypes.Punch, null);
        Run(0.1f);
        // After a tenth of a second the prize is already stored.
        Assert.Equal(Content.Money.Economy.EasyFight, new SaveEntities().PlayerSave.score);
        RunUntil(() => Fights.IsMenu);
        // The end of the fight must not pay it a second time.
        Assert.Equal(Content.Money.Economy.EasyFight, Cash);
    }

    [Fact]
    public void No_ice_helps_a_hero_who_is_almost_beaten()
    {
        Fights.QuickFightEasy();
        Fights.StartFightEntrance();
        Fights.SkipEntrance();
        Run(2.5f);
        var opponent = Fights.RightSideFighters[0].Health;
        // The opponent is made whole, so that any harm done to him afterwards shows.
        opponent.ResetHealth(1);

        // Almost beaten, but not yet out, and nobody presses a key for him. So whatever the
        // opponent lost now would come from something other than the player's blows.
        ServiceLocator.GetPlayerModel().Health!.ResetHealth(0.08f);
        Run(0.5f);

        Assert.Equal(1, opponent.GetCurrentHealth());
    }

    [Fact]
    public void Whoever_fights_again_at_once_meets_nobody_in_the_ring_but_his_opponent()
    {
        // The second fight begins right after the first, which is when somebody left over from the
        // menu could still be in the ring.
        for (var fight = 0; fight < 2; fight++)
        {
            Fights.QuickFightEasy();
            Fights.StartFightEntrance();
            Fights.SkipEntrance();
            Run(2.5f);
            Assert.False(Fights.MenuFighterA.Active || Fights.MenuFighterB.Active);
            Fights.RightSideFighters[0].Health.Kill(DamageTypes.Punch, null);
            RunUntil(() => Fights.IsMenu);
        }
    }

    [Fact]
    public void His_opponent_comes_to_him_also_where_only_ten_pictures_a_second_are_to_be_had()
    {
        PicturesASecond = 10;
        Fights.QuickFightEasy();
        Fights.StartFightEntrance();
        // The hero does nothing, so he can lose health only if the opponent has reached him and
        // struck.
        RunUntil(() => Fights.PlayerFighter.Health.GetCurrentHealth() < 1);
    }

    [Fact]
    public void Fighters_run_into_the_ring_and_are_asked_whether_they_are_ready()
    {
        Saves.PlayerSave.Earn(60, autoSave: true);
        Press(ScreenChange, Key.Enter, Key.Enter);
        Press(ScreenChange, Key.Enter);
        var inRing = 0;
        foreach (var fighter in World.FindAll<EnterRingAnimationController>())
            fighter.OnReachedDestination += _ => inRing++;
        // The two run in one after the other: the first has 4 seconds, the second 8 more.
        RunUntil(() => inRing == 1, 4);
        RunUntil(() => inRing == 2, 8);
        var announcer = World.Find<Announcer>()!;
        // Looked at in the moment when the second arrives, since that is what the question waits
        // for.
        Assert.Same(announcer.fightCountingClips[0], announcer.Find<AudioSource>()!.clip);
    }

    [Fact]
    public void The_two_who_box_behind_the_menu_go_on_striking_each_other()
    {
        Run(4);
        var (byOne, byOther) = (0, 0);
        // What one of them suffers counts as a blow of the other: harm to B is a strike by A.
        Fights.MenuFighterB.Find<Health>()!.OnDamage += (_, _, _) => byOne++;
        Fights.MenuFighterA.Find<Health>()!.OnDamage += (_, _, _) => byOther++;
        RunUntil(() => byOne > 0 && byOther > 0);
    }

    [Fact]
    public void When_those_two_are_sent_away_in_the_middle_of_a_throw_others_can_throw_each_other()
    {
        var figures = World.Find<AnimationSimulator>()!;
        RunUntil(() => figures.IsRunning);
        // The throw is now under way, so the fight begins in the middle of it.
        Run(0.3f);
        Fights.QuickFightEasy();
        Fights.StartFightEntrance();
        Run(1);
        // A throw left running by those who were sent away would keep the simulator busy.
        Assert.False(figures.IsRunning);
    }

    /// <summary>Nobody could end a fight with somebody out there.</summary>
    [Theory]
    [InlineData(7.2f, 0, 0)]
    [InlineData(-5.5f, 0, 5.5f)]
    [InlineData(0, 9, -12)]
    public void Whoever_leaves_the_cage_during_a_fight_is_back_in_it_at_once(float x, float y, float z)
    {
        Fights.QuickFightEasy();
        Fights.StartFightEntrance();
        Fights.SkipEntrance();
        var ring = Fights.Transform.Position;
        foreach (var fighter in (BaseFighter[])[Fights.PlayerFighter, Fights.RightSideFighters[0]])
        {
            // The places count from the ring: 7.2 m to one side, for instance, or 12 m away and 9
            // m up. Both fighters are put out in turn.
            fighter.Transform.Position = ring + new Vector3(x, y + 0.8f, z);
            Run(0.1f);
            // Measured from above, so the height does not matter here.
            Assert.InRange(Maths.Flat(fighter.Transform.Position - ring).Length(), 0, 6);
        }
    }

    [Fact]
    public void A_tournament_goes_on_where_it_was_left_gives_one_second_chance_and_pays_the_prize()
    {
        // The first one is free.
        GoToTournament();
        FightBout(isWon: true);
        Press(ScreenChange, Key.Enter);
        // One victory leads from round 0 to round 1.
        Assert.Equal((PanelType.PrisonFightTournament, 1, 1), (Screen, Fights.LeaderboardLevel, Saves.PrisonFightMinigameSaveEntity.wins));

        // Loading the scene again stands for leaving and coming back. The round and his next bout
        // have to come from the save.
        Enter();
        Assert.Equal(1, Fights.LeaderboardLevel);
        var bout = Fights.TournamentLeaderboard[1][0];
        Assert.Equal((Fights.PlayerFighter, LeaderBoardState.Highlighted), (bout.FighterA, bout.State));

        GoToTournament();
        FightBout(isWon: false);
        Assert.Equal(PanelType.PrisonFightAdContinue, Screen);
        WatchVideo();
        // The second chance keeps him in round 1 and is used up by it.
        Assert.Equal((PanelType.PrisonFightTournament, 1, false), (Screen, Fights.LeaderboardLevel, Fights.CanContinueViaAd));

        // Rounds 1 and 2 are won here. The last one follows on its own, because the save is read
        // before its news is closed.
        foreach (var round in (int[])[1, 2])
        {
            Assert.Equal(round, Fights.LeaderboardLevel);
            FightBout(isWon: true);
            Press(ScreenChange, Key.Enter);
        }
        FightBout(isWon: true);
        // While he still reads of it.
        var (saved, prize) = (new SaveEntities(), SettingsManager.PrisonFightSettings.TournamentWinMoney);
        // A progress of -1 means that no tournament is under way, so the entry is gone as soon as
        // the prize is stored.
        Assert.Equal((prize, -1), (saved.PlayerSave.score, saved.PrisonFightMinigameSaveEntity.tournamentProgress));
        Press(ScreenChange, Key.Enter);
        Assert.Equal((prize, PanelType.PrisonFightMainMenu), (Cash, Screen));
        Enter();
        Assert.False(Fights.EnteredTournament);
        Assert.Empty(Log.Errors);
    }

    [Fact]
    public void Who_loses_twice_is_out_and_pays_for_the_next_tournament()
    {
        GoToTournament();
        FightBout(isWon: false);
        // The first defeat can still be made good; the second, below, ends it.
        WatchVideo();
        FightBout(isWon: false);
        Assert.False(Fights.EnteredTournament);
        Press(ScreenChange, Key.Enter);
        Assert.Equal(PanelType.PrisonFightMainMenu, Screen);

        // Without money nobody gets in, with it the entry is there to stay.
        Press(ScreenChange, Key.Up, Key.Enter, Key.Enter);
        Assert.Equal((PanelType.PrisonFightMainMenu, false), (Screen, Fights.EnteredTournament));
        Saves.PlayerSave.Earn(450, autoSave: true);
        Press(ScreenChange, Key.Up, Key.Enter, Key.Enter);
        // The entry costs 400 of the 450.
        Assert.Equal((PanelType.PrisonFightTournament, 50), (Screen, Cash));
        Enter();
        // After loading again he is still in, at the first round, and has not paid twice.
        Assert.Equal((0, 50), (Fights.LeaderboardLevel, Cash));
        Assert.Empty(Log.Errors);
    }

    /// <summary>
    /// Rounds go from 0 to 3 and -1 stands for none, so 4 is just above and -2 just below what can
    /// be saved.
    /// </summary>
    [Theory]
    [InlineData(4)]
    [InlineData(-2)]
    public void A_saved_round_that_does_not_exist_closes_the_tournament_to_nobody(int round)
    {
        Saves.PrisonFightMinigameSaveEntity.tournamentProgress = round;
        // Stored before Enter, so that the loading scene meets the impossible round.
        Saves.PrisonFightMinigameSaveEntity.Save();
        Saves.PlayerSave.Earn(450, autoSave: true);
        Enter();
        Assert.False(Fights.EnteredTournament);

        Press(ScreenChange, Key.Up, Key.Enter, Key.Enter);
        // A new entry begins at round 0, whatever was saved before.
        Assert.Equal((PanelType.PrisonFightTournament, 0), (Screen, Fights.LeaderboardLevel));
        Assert.Empty(Log.Errors);
    }

    [Fact]
    public void Either_team_can_win_a_bet_and_the_stake_comes_back_doubled()
    {
        var (leftWins, rightWins) = (0, 0);
        // Chance decides who wins, so it takes several bets to see both teams win.
        for (var bet = 0; bet < 10; bet++)
        {
            // Brings the money to exactly 50, which is the stake, so that afterwards it is either
            // 0 or 100.
            Saves.PlayerSave.Earn(50 - Cash, autoSave: true);
            Press(ScreenChange, Key.Down, Key.Enter, Key.Enter);
            // The stake is gone, and both teams are equally strong in number.
            Assert.Equal((0, Fights.LeftSideFighters.Count), (Cash, Fights.RightSideFighters.Count));
            Press(ScreenChange, Key.E);
            Assert.Equal(PanelType.PrisonFightEntrance, Screen);
            // Nobody helps with keys here; the fighters settle it among themselves and may take up
            // to three minutes.
            RunUntil(() => Fights.IsMenu, 180);
            Run(ScreenChange);
            Press(ScreenChange, Key.Enter);
            Assert.Equal(PanelType.PrisonFightMainMenu, Screen);
            Assert.Contains(Cash, (int[])[0, 100]);
            if (Cash > 0)
                leftWins++;
            else
                rightWins++;
            // Empties the purse, so that the next bet starts like the first.
            Saves.PlayerSave.Pay(Cash, autoSave: true);
        }
        Assert.True(leftWins > 0 && rightWins > 0, $"{leftWins} to {rightWins}");
        Assert.Empty(Log.Errors);
    }

    [Fact]
    public void However_often_somebody_looks_who_would_fight_they_have_names()
    {
        var nameless = 0;
        for (var look = 0; look < 40; look++)
        {
            Fights.BetFight();
            // "Fighter" is the name of somebody for whom none was found.
            nameless += Fights.LeftSideFighters.Concat(Fights.RightSideFighters).Count(static fighter => fighter.Stats.Name == "Fighter");
            // Ends the look before the next one, so that the fighters of one bet do not pile up
            // with those of another.
            ServiceLocator.SendMessage(MessageID.PrisonFightClub.BackToMenu, null);
        }
        // By bad luck one or another finds none that is free.
        Assert.InRange(nameless, 0, 3);
    }

    [Fact]
    public void A_hero_with_katanas_of_her_own_fights_with_bare_hands()
    {
        // Chosen before Enter, so that the scene loads with her as the hero.
        Saves.PlayerSave.characterIndex = Array.FindIndex(Content.People.Heroes.All, static hero => hero.Name == "Heron");
        Saves.PlayerSave.Earn(60, autoSave: true);
        Enter();
        Press(ScreenChange, Key.Enter, Key.Enter, Key.Enter);
        Run(2);
        Press(ScreenChange, Key.E);
        var hero = World.FindByTag(Tags.Player)!;

        Hands.Hold(Key.MouseLeft);
        // Waits until a blow is under way, and a little longer so that its clip is the one being
        // played.
        RunUntil(() => hero.Find<AdvancedFightController>()!.GetMovementHandler.Definition is not null, 6);
        Run(0.2f);

        Assert.DoesNotContain("Katana", hero.Find<Animator>()!.GetClip()!.Name);
        // It is not enough that she does not strike with them; the blades must be out of sight
        // too.
        Assert.All(hero.Find<KatanaSheaths>()!.blades, static blade => Assert.False(blade.IsActiveAndEnabled));
    }

    static void Enter()
    {
        SceneLoader.Load(SceneNames.PrisonFightClubScene);
        // Gives the menu time to open before the first key.
        Run(0.5f);
    }

    void GoToTournament()
    {
        Press(ScreenChange, Key.Up, Key.Enter);
        Assert.Equal(PanelType.PrisonFightTournament, Screen);
    }

    /// <summary>For a second chance.</summary>
    void WatchVideo()
    {
        Press(ScreenChange, Key.Enter);
        // The card is on the screen as long as the video lasts. The reward comes when it is gone.
        RunUntil(() => !World.Find<AdCard>().Exists());
        Run(ScreenChange);
    }

    /// <summary>From the board to the news of how it went.</summary>
    void FightBout(bool isWon)
    {
        Press(ScreenChange, Key.Enter, Key.Enter, Key.E);
        if (isWon)
        {
            Win();
            return;
        }
        // A defeat needs no fight: the hero is struck down at once, and three seconds bring the
        // news of it.
        Fights.PlayerFighter.Health.Kill(DamageTypes.Punch, null);
        Run(3);
    }

    /// <summary>With blows that nobody takes twice.</summary>
    void Win()
    {
        // The hero hits a hundred times as hard, so one blow that lands should do.
        Fights.PlayerFighter.Find<AdvancedFightController>()!.damageMultiplier = 100;
        var boxer = new Boxer(Hands);
        // At most 600 steps of a tenth of a second, so a fight that does not end fails after one
        // minute and does not hang.
        for (var step = 0; step < 600 && !Fights.IsMenu; step++)
        {
            boxer.Play();
            Run(0.1f);
        }
        // Comes before the check, so the boxer is at rest whether or not the fight was won in
        // time.
        boxer.Rest();
        Assert.True(Fights.IsMenu, "The fight never ends.");
        Run(ScreenChange);
    }
}
