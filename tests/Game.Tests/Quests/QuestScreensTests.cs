/*
 * Plays the quest screens in the loaded city with keys and mouse, and checks which panel is shown
 * and which quest is running. Most tests bring a quest into the state they need through Manager,
 * often by finishing steps or setting their state directly, and then act as a player would. Meet
 * walks up to a giver and presses E, while ShowOffer opens an offer without walking there.
 * Starting a quest can open its conversation, so tests close that with ShowLastGameplayView before
 * they go on in the street. The short waits matter, since screens ignore keys pressed too early.
 */
using App.Minigames.TriggerZones;
using Bots;

namespace Game.Tests.Quests;

/// <summary>Keys at a giver's, in the real city.</summary>
public sealed class QuestScreensTests : GameTest
{
    public QuestScreensTests()
    {
        LoadQuietCity();
        // A call still scheduled here could start an errand or open a screen in the middle of a
        // test.
        World.Find<FirstErrand>()!.CancelInvokes();
    }

    /// <summary>
    /// Looked up at each use, so it follows the world that is loaded at the time.
    /// </summary>
    static QuestManager Manager => World.Find<QuestManager>()!;

    static PanelType Shown => World.Find<ViewsManager>()!.GetActiveView()!.GetViewType();

    [Fact]
    public void A_giver_is_asked_his_words_are_read_and_another_quest_replaces_the_running_one_only_when_the_player_says_so()
    {
        Meet(giver: 1);
        Press(Key.Enter);
        Assert.Equal(("againstTheClock", PanelType.QuestNotification), (Manager.CurrentQuest!.QuestID, Shown));

        // The first press shows the whole page, the next one the second page.
        var words = World.Find<QuestNotificationView>()!;
        // Read after one press, because the words appear gradually and the whole page is needed
        // for the comparison.
        Press(Key.E);
        var first = words.content.Value!;
        Assert.Equal(SettingsManager.QuestSettings["againstTheClock"]!.FinishReward.Amount, Manager.GetQuestReward());
        Assert.StartsWith("Two and a half minutes", first);
        // One press turns the page, the other completes it.
        Press(Key.E);
        Press(Key.E);
        Assert.StartsWith("I changed everything", words.content.Value);
        // Once too often.
        for (var press = 0; press < 2; press++)
        {
            Press(Key.E);
            Assert.Equal(PanelType.Game, Shown);
        }

        // Meant as a jump.
        Meet(giver: 1);
        Press(Key.Space);
        Assert.Equal((PanelType.Game, "againstTheClock"), (Shown, Manager.CurrentQuest!.QuestID));

        // A different giver is needed for the question, as the first one only offers what is
        // already running.
        Meet(giver: 0);
        Assert.Equal(PanelType.QuestOffer, Shown);
        Press(Key.Enter);
        Assert.Equal(PanelType.ConfirmDialog, Shown);
        Assert.Contains("Against the clock", World.Find<ConfirmView>()!.description.Value);
        // Space refuses and leads back to the offer, with the old quest still running.
        Press(Key.Space);
        Assert.Equal((PanelType.QuestOffer, "againstTheClock"), (Shown, Manager.CurrentQuest!.QuestID));
        Press(Key.E);
        // The dialog opens with the refusal chosen, so Enter alone would change nothing; Right
        // moves to the consent.
        Press(Key.Right);
        Press(Key.Enter);
        Assert.Equal("runawayPages", Manager.CurrentQuest!.QuestID);
    }

    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void Nobody_who_asks_for_more_at_once_is_asked_whether_he_gives_up_what_is_over(bool isDone)
    {
        Manager.StartQuest("insurance");
        var quest = Manager.CurrentQuest!;
        // Only the finished case skips ahead to the last step, since finishing an earlier one
        // would just bring up the next. A failure can happen at the first step.
        while (isDone && quest.CurrentObjective != quest.LastObjective)
            quest.CurrentObjective!.Finish();
        // An open conversation would swallow the E that Meet presses.
        World.Find<ViewsManager>()!.ShowLastGameplayView();
        quest.CurrentObjective!.SetState(isDone ? GameplayObjective.State.Finished : GameplayObjective.State.Failed);
        // Read before the new quest starts, because that start is what closes the old one and pays
        // for it.
        var cash = World.Find<SaveEntities>()!.PlayerSave.score;
        Meet(giver: 1);
        Press(Key.Enter);
        // One Enter leads straight to the new conversation, with no ConfirmDialog in between.
        Assert.Equal(("againstTheClock", PanelType.QuestNotification), (Manager.CurrentQuest!.QuestID, Shown));
        Assert.Equal(isDone, World.Find<SaveEntities>()!.PlayerSave.score > cash);
    }

    [Fact]
    public void Whoever_has_nothing_left_to_do_offers_nothing_and_says_so()
    {
        foreach (var quest in Manager.QuestList.Where(static quest => quest.Settings.Type == QuestType.Repeatable))
        {
            Manager.StartQuest(quest.QuestID);
            // Finishes step after step until there is no current one, or it is no longer active.
            while (quest.CurrentObjective.OrNull() is { IsActive: true } step)
                step.Finish();
            // Giving up a quest whose last step is done still counts it as done, so the giver runs
            // out of offers.
            Manager.AbandonActiveQuest();
        }
        World.Find<ViewsManager>()!.ShowLastGameplayView();
        Meet(giver: 1);
        var view = World.Find<QuestOfferView>()!;
        // The panel opens all the same, but with nothing to accept or give up, and Enter has no
        // effect.
        Assert.Equal((PanelType.QuestOffer, false, false), (Shown, view.canAccept.Value, view.canAbandon.Value));
        Assert.NotEqual("", view.description.Value);
        Press(Key.Enter);
        Assert.False(Manager.CurrentQuest.Exists());
    }

    /// <summary>Her list would only offer to give up what he has come for.</summary>
    [Fact]
    public void Whoever_has_called_the_hero_speaks_to_him_as_soon_as_he_could_ask_her_for_something()
    {
        Manager.StartQuest("runawayPages");
        var place = Manager.questProviders[0].Transform;
        // Exactly at the edge of the sensor's reach, and no key is pressed: coming near must be
        // enough.
        ServiceLocator.GetPlayerModel().Transform!.Position = place.Position + place.Forward * InteractiveObjectSensor.SCAN_DISTANCE;
        Run(0.1f);
        Assert.Equal(PanelType.QuestNotification, Shown);
    }

    [Fact]
    public void Two_who_talk_back_to_back_turn_around_and_the_speaker_back_when_the_hero_has_gone()
    {
        Manager.StartQuest("runawayPages");
        var (nora, hero) = (Manager.questProviders[0].FindBelow<Speaker>(includeInactive: true)!.Transform,
            ServiceLocator.GetPlayerModel().Transform!);
        nora.Object.Active = true;
        // He stands behind her and looks the same way as her back, so both have to turn by half a
        // circle to face each other.
        hero.SetPose(nora.Position - nora.Forward * InteractiveObjectSensor.SCAN_DISTANCE, Maths.LookRotation(-nora.Forward));
        // Noted before anybody turns, since Forward changes with the turn. "turned" points from
        // her to him, "away" is where she looked at first.
        var (turned, away) = (-nora.Forward, nora.Forward);
        Run(1);
        Assert.Equal(PanelType.QuestNotification, Shown);
        Assert.InRange(Maths.Angle(hero.Forward, away), 0, 5);
        // Even with him 10 units further off she keeps facing that way as long as the conversation
        // is open.
        hero.Position += turned * 10;
        Run(1);
        Assert.InRange(Maths.Angle(nora.Forward, turned), 0, 5);

        // Closing the conversation is what lets her turn back.
        World.Find<ViewsManager>()!.ShowLastGameplayView();
        Run(1);
        Assert.InRange(Maths.Angle(nora.Forward, away), 0, 1);
    }

    /// <summary>The world stands still while they talk.</summary>
    [Fact]
    public void Whoever_waved_to_a_running_hero_lowers_her_arm_to_speak_and_no_wind_hangs_around_him()
    {
        Manager.StartQuest("runawayPages");
        var hero = ServiceLocator.GetPlayerModel().Transform!;
        var nora = Manager.questProviders[0].FindBelow<Speaker>(includeInactive: true)!;
        nora.Object.Active = true;
        var (body, wind) = (nora.Find<Animator>()!, hero.Find<SpeedParticlesManager>()!.partiklyAir);
        // IsWaving reads the positions of her bones, so they have to be kept up to date
        // throughout.
        body.alwaysPosed = true;
        Hands.Hold(Key.W);
        Hands.Hold(Key.LeftShift);
        // Both must be going on at the moment he is moved to her, or the check below would prove
        // nothing.
        RunUntil(() => IsWaving() && wind.Active);
        hero.Position = nora.Transform.Position + nora.Transform.Forward * InteractiveObjectSensor.SCAN_DISTANCE;
        // The limit of 0.3 seconds makes sure she speaks at once. W and Shift stay held all the
        // while.
        RunUntil(static () => Shown == PanelType.QuestNotification, 0.3f);
        Run(0.5f);
        Assert.Equal((false, false), (IsWaving(), wind.Active));

        // A right hand higher than the head counts as waving.
        bool IsWaving() => body.GetBone(HumanBone.RightHand)!.Position.Y > body.GetBone(HumanBone.Head)!.Position.Y;
    }

    [Fact]
    public void Whoever_presses_the_key_once_too_often_after_a_call_stays_at_the_wheel()
    {
        var hero = World.FindByTag(Tags.Player)!;
        var car = Resources.Load<SceneObject>("Vehicles/saloon")!.Instantiate(hero.Transform.Position, Quaternion.Identity);
        // Puts him at the wheel at once, without the way through the door.
        hero.Find<CarDriver>()!.RunDirectlySitting(car.Find<VehicleComponents>()!);
        Run(0.5f);
        Manager.StartQuest("againstTheClock");
        RunUntil(() => Shown == PanelType.QuestNotification);
        while (Shown == PanelType.QuestNotification)
            Press(Key.E);
        // The conversation has just closed, and E is also the key for getting out. This press has
        // to be lost, while the one a second later works.
        Press(Key.E);
        Run(1);
        Assert.True(hero.Find<CarDriver>()!.SittingInVehicle);
        Press(Key.E);
        RunUntil(() => !hero.Find<CarDriver>()!.SittingInVehicle);
    }

    [Fact]
    public void Whoever_falls_with_his_last_blow_hears_about_it_when_he_is_up_again()
    {
        Manager.StartQuest("insurance");
        var steps = Manager.CurrentQuest!.FindAllBelow<GameplayObjective>(includeInactive: true);
        // Words end it.
        while (Manager.CurrentQuest.CurrentObjective != steps[^2])
            Manager.CurrentQuest.CurrentObjective!.Finish();
        World.Find<ViewsManager>()!.ShowLastGameplayView();
        // More damage than any health can bear, and dealt before the step is finished, so the
        // conversation falls due while he is down.
        ServiceLocator.GetPlayerModel().Health!.ApplyDamage(float.MaxValue, DamageTypes.Explosion, null);
        Manager.CurrentQuest.CurrentObjective!.Finish();
        RunUntil(InputUtils.GetIsGamePaused);
        Run(0.5f);
        Assert.Equal(PanelType.Respawn, Shown);
        // The order is the point: conversation, then reward, then game. Enter is tapped again at
        // every check, because a screen may not take the key yet when it has just opened.
        foreach (var next in (PanelType[])[PanelType.QuestNotification, PanelType.QuestCompleted, PanelType.Game])
        {
            RunUntil(() =>
            {
                Hands.Tap(Key.Enter);
                return Shown == next;
            });
        }
        Assert.False(Manager.CurrentQuest.Exists());
    }

    [Fact]
    public void Nobody_is_told_what_went_wrong_while_an_interruption_is_counted_down()
    {
        Manager.StartQuest("insurance");
        World.Find<ViewsManager>()!.ShowLastGameplayView();
        Manager.CurrentQuest!.CurrentObjective!.SetState(GameplayObjective.State.Failed);
        var countdown = World.Find<timeRekl>()!;
        countdown.ShowAdsWithCountDown();
        // The assertion sits inside the condition, so it is repeated for as long as the countdown
        // lasts and not just at its end.
        RunUntil(() =>
        {
            Assert.Equal(PanelType.Game, Shown);
            return !countdown.IsCounting;
        });
        // The news is put off, not dropped.
        RunUntil(static () => Shown == PanelType.QuestFailed);
    }

    [Theory]
    [InlineData("insurance", "Go to Thread & Needle on Grand Avenue", "telephone")]
    [InlineData("hotSoup", "Bring soup to the taxi rank at the hospital: E hands it over", "Gus")]
    public void Whoever_has_failed_reads_what_he_was_to_do_and_where_he_gets_his_errand_again(string errand, string task, string way)
    {
        Manager.StartQuest(errand);
        World.Find<ViewsManager>()!.ShowLastGameplayView();
        Manager.CurrentQuest!.CurrentObjective!.SetState(GameplayObjective.State.Failed);
        RunUntil(static () => Shown == PanelType.QuestFailed);
        var view = World.Find<QuestFailedView>()!;
        Assert.Equal(task, view.textTask!.text);
        Assert.Contains(way, view.textWayBack!.text);

        // Nor is there a gap where the step has no words.
        view.task.Value = "";
        Run(0.1f);
        Assert.False(view.textTask.Object.Active);
    }

    /// <summary>He was about to jump.</summary>
    [Theory]
    [InlineData(PanelType.QuestFailed)]
    [InlineData(PanelType.QuestCompleted)]
    public void Whoever_is_just_pressing_a_key_does_not_miss_how_his_errand_ended(PanelType screen)
    {
        Manager.StartQuest("insurance");
        World.Find<ViewsManager>()!.ShowLastGameplayView();
        if (screen == PanelType.QuestFailed)
            Manager.CurrentQuest!.CurrentObjective!.SetState(GameplayObjective.State.Failed);
        // For the completed case this plays the whole errand: conversations are closed and steps
        // finished until the reward screen appears. In the failed case it only waits.
        RunUntil(() =>
        {
            if (Shown == PanelType.QuestNotification)
                World.Find<ViewsManager>()!.ShowLastGameplayView();
            else if (screen == PanelType.QuestCompleted && Shown == PanelType.Game)
                Manager.CurrentQuest!.CurrentObjective.OrNull()?.Finish();
            return Shown == screen;
        });
        // Pressed the moment the screen appears, these keys must not close it. Half a second later
        // the same Space does.
        Press(Key.Space, Key.E);
        Assert.Equal(screen, Shown);
        Run(0.5f);
        Press(Key.Space);
        Assert.Equal(PanelType.Game, Shown);
    }

    [Fact]
    public void One_click_too_many_at_the_end_of_a_talk_strikes_nobody()
    {
        Manager.StartQuest("insurance");
        var fists = ServiceLocator.GetPlayerModel().HeroObject!.Find<AdvancedFightController>()!;
        Run(0.5f);
        var next = World.Find<QuestNotificationView>()!.buttonContinue!.Find<UiRect>()!;
        // The centre of the button's area is local to the button; TransformPoint turns it into the
        // position the mouse needs.
        var middle = next.Transform.TransformPoint(new(next.Area.Center, 0));
        Hands.MoveMouse(new(middle.X, middle.Y));
        for (var clicks = 0; Shown == PanelType.QuestNotification; clicks++)
        {
            // Ends the test instead of looping forever if the clicks miss the button.
            Assert.True(clicks < 20);
            Press(Key.MouseLeft);
        }
        // Falls right after the click that closed the conversation, and must not become a blow.
        Press(Key.MouseLeft);
        Assert.False(fists.Running());
        Run(1);
        // Shows that a click does strike once a second has passed, so the calm before was not due
        // to fists that never work.
        Press(Key.MouseLeft);
        Assert.True(fists.Running());
    }

    [Fact]
    public void Nora_can_be_called_from_both_public_telephones()
    {
        // The telephones come after the two people in questProviders, hence the start at 2.
        for (var telephone = 2; telephone < Manager.questProviders.Length; telephone++)
        {
            Meet(telephone);
            Assert.Equal(PanelType.QuestOffer, Shown);
            // Single also fails if a telephone offers more than this one quest.
            Assert.Equal("runawayPages", Manager.questProviders[telephone].Offer.Single().QuestID);
            World.Find<ViewsManager>()!.ShowLastGameplayView();
            Run(0.2f);
        }
    }

    /// <summary>Else it would seem to belong to whoever passes by.</summary>
    [Fact]
    public void The_sign_of_somebody_to_speak_to_hangs_over_his_head_wherever_one_looks()
    {
        // Only approaches, since pressing E would open the offer instead of leaving the sign up.
        Approach(giver: 1);
        var (sign, eye) = (World.Find<OfferPlace>()!.Find<UiRect>()!, World.Find<CameraRigController>()!);
        Assert.Equal("Gus Tanner", World.Find<OfferCaption>()!.Find<Label>()!.text);
        foreach (var turn in (float[])[0, 60, 120])
        {
            // Turns the camera around the hero while he stands still, so the giver's place on the
            // screen moves and the sign has to follow.
            eye.Yaw = ServiceLocator.GetPlayerModel().Transform!.EulerAngles.Y + turn;
            Run(0.5f);
            // Two units above the giver's feet, projected onto the screen. Only the horizontal
            // position is compared, with 40 to spare.
            var head = ServiceLocator.GetCamera()!.WorldToScreen(Manager.questProviders[1].Transform.Position + Vector3.UnitY * 2).X;
            Assert.Equal(head, sign.Transform.Position.X, tolerance: 40);
        }
    }

    /// <summary>But for somebody who was only waved at.</summary>
    [Fact]
    public void A_door_warns_whoever_would_lose_his_errand_behind_it()
    {
        var door = World.FindAll<EnterMiniGameTriggerZone>().Find(static zone => zone.hasPlayerInteraction)!.Transform;
        // One unit in front of the door and turned by 180 degrees, so that he looks at it.
        ServiceLocator.GetPlayerModel().Transform!.SetPose(door.Position + door.Forward, Maths.Euler(0, door.EulerAngles.Y + 180));
        Manager.StartQuest("runawayPages");
        Run(0.7f);
        // This errand has only just been called out to him, so there is nothing to lose yet.
        Assert.DoesNotContain("errand", Caption());

        Manager.StartQuest("insurance");
        World.Find<ViewsManager>()!.ShowLastGameplayView();
        Run(0.1f);
        Assert.Contains("Your errand ends there.", Caption());
        Assert.EndsWith("Nora Quill gives it to you again.", Caption());
        // Looks for a backslash followed by an n, which would mean that a line break was shown as
        // text.
        Assert.DoesNotContain("\\n", Caption());

        static string Caption() => World.Find<OfferCaption>()!.Find<Label>()!.text;
    }

    [Fact]
    public void The_pause_screen_warns_whoever_would_lose_his_errand_in_the_menu()
    {
        // Without an errand the remark must not mention one. The second P closes the pause screen
        // again.
        Press(Key.P);
        Assert.DoesNotContain("errand", World.Find<PauseView>()!.textRemark.text);
        Press(Key.P);
        Assert.Equal(PanelType.Game, Shown);

        Manager.StartQuest("insurance");
        World.Find<ViewsManager>()!.ShowLastGameplayView();
        Press(Key.P);
        Assert.Equal(PanelType.Pause, Shown);
        Assert.StartsWith("The main menu ends your errand", World.Find<PauseView>()!.textRemark.text);
    }

    [Fact]
    public void Whoever_asks_again_for_what_he_is_busy_with_has_the_way_back_chosen_and_not_the_end_of_it()
    {
        Meet(giver: 1);
        Press(Key.Enter);
        Assert.Equal("againstTheClock", Manager.CurrentQuest!.QuestID);
        World.Find<ViewsManager>()!.ShowLastGameplayView();
        // Lets the time pass in which E is ignored after a conversation, so that the next press
        // reaches the giver.
        Run(1);
        Press(Key.E);
        Run(0.2f);
        // With the closing button selected, a careless Enter leaves the errand running.
        Assert.Equal((PanelType.QuestOffer, World.Find<QuestOfferView>()!.buttonClose!.Object), (Shown, Selection.Current));
    }

    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void Enter_does_what_the_mouse_lies_on_be_it_the_way_back_or_the_second_errand(bool isWayBack)
    {
        var (second, offer) = ShowOffer();
        // 0.1 seconds on a row are enough for Enter, as long as the mouse is still there. Leaving
        // it so soon would not count as a choice.
        PointAt(isWayBack ? World.Find<QuestOfferView>()!.buttonClose! : second);
        Run(0.1f);
        Hands.Tap(Key.Enter);
        Run(0.2f);
        // No quest is expected after the way back, so null stands for that case.
        Assert.Equal(isWayBack ? null : offer[1].QuestID, Manager.CurrentQuest.OrNull()?.QuestID);
    }

    /// <summary>All rows lie between the first one and the answers.</summary>
    [Theory]
    [InlineData(0.1f, 0)]
    [InlineData(0.6f, 1)]
    public void Whoever_rests_on_an_errand_means_it_and_whoever_passes_over_it_does_not(float seconds, int taken)
    {
        var (second, offer) = ShowOffer();
        PointAt(second);
        Run(seconds);
        // On the way to the accept button the choice must hold: 0.1 seconds on the second row
        // leave the first one chosen, 0.6 seconds take the second.
        PointAt(World.Find<QuestOfferView>()!.buttonAccept!);
        Run(0.1f);
        Hands.Tap(Key.MouseLeft);
        Run(0.2f);
        Assert.Equal(offer[taken].QuestID, Manager.CurrentQuest.OrNull()?.QuestID);
    }

    (Button Second, List<Quest> Offer) ShowOffer()
    {
        // Opens the list of the second giver directly, so no key is pressed that could choose
        // something.
        var giver = Manager.questProviders[1];
        giver.ShowOffer();
        Run(0.3f);
        // Moves the mouse into a corner, so that it rests on no row before the test points at one.
        Hands.MoveMouse(new Vector2(5, 5));
        Run(0.1f);
        // Rows that are not in use stay in the world but inactive, so they are filtered out before
        // the second is taken.
        return (World.FindAll<QuestItemControl>().FindAll(static row => row.Object.ActiveInHierarchy)[1].FindBelow<Button>()!, giver.Offer);
    }

    /// <summary>
    /// Moves the mouse to the middle of the button, wherever the layout has put it.
    /// </summary>
    void PointAt(Button button)
    {
        var middle = button.Transform.TransformPoint(new(button.Rect.Area.Center, 0));
        Hands.MoveMouse(new(middle.X, middle.Y));
    }

    /// <summary>
    /// Opens the giver's offer the way a player does, by walking up and pressing E.
    /// </summary>
    void Meet(int giver)
    {
        Approach(giver);
        Press(Key.E);
    }

    static void Approach(int giver)
    {
        var place = Manager.questProviders[giver].Transform;
        // Stands 1.5 units in front of the giver and faces him.
        ServiceLocator.GetPlayerModel().Transform!.SetPose(place.Position + place.Forward * 1.5f,
            Maths.Euler(0, place.EulerAngles.Y + 180));
        // Gives the sensor time to notice the giver; an E pressed earlier might find nobody.
        Run(0.7f);
    }
}
