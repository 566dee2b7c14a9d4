/*
 * Starts named errands in the loaded city and checks single moments of them. The constructor loads
 * the city, stops what FirstErrand has scheduled and keeps the quest manager, the views and the
 * hero. Tests start an errand and skip steps with Finish on Current, or let QuestPlayer play them,
 * until the step in question is reached. Then they close open screens with ShowLastGameplayView,
 * put the hero or a vehicle in place and let time run.
 */
using System.Text.RegularExpressions;
using Bots;
using Content.City.Plan;
using Content.Quests;
using static Content.Quests.Errand;

namespace Game.Tests.Quests;

/// <summary>What single errands promise, in the real city.</summary>
public sealed class TaleTests : GameTest
{
    readonly QuestManager manager;
    readonly ViewsManager views;
    readonly PlayerModel hero;

    public TaleTests()
    {
        LoadQuietCity();
        // Otherwise the call to the first errand could make a quest current that the test hasn't
        // started.
        World.Find<FirstErrand>()!.CancelInvokes();
        (manager, views, hero) = (World.Find<QuestManager>()!, World.Find<ViewsManager>()!, ServiceLocator.GetPlayerModel());
    }

    /// <summary>
    /// Read afresh at each use, so after Finish it gives the next step; the loops that skip steps
    /// depend on that. It needs a running quest and throws without one.
    /// </summary>
    GameplayObjective Current => manager.CurrentQuest!.CurrentObjective!;

    [Theory]
    [InlineData("runawayPages")]
    [InlineData("thickSkin")]
    [InlineData("vault")]
    public void Whoever_is_sent_to_Nora_at_the_end_is_led_to_her_and_paid_there(string errand)
    {
        manager.StartQuest(errand);
        // Ends at the first step whose description names her place, wherever that is in the
        // errand.
        while (!Current.LongDescription.Contains("the park gate"))
            Current.Finish();
        views.ShowLastGameplayView();
        Run(0.5f);
        // Heights are left out of the comparison. Single also demands that the map shows exactly
        // one goal.
        Assert.InRange(Vector3.Distance(Maths.Flat(World.Find<MapPlane>()!.Goals.Single()), Maths.Flat(Givers.Nora)), 0, 1);
        Assert.Contains("Nora", World.Find<QuestInfoSnippet>()!.textDescription!.text);

        hero.Transform!.Position = Givers.Nora + new Vector3(-2, 0.1f, 1);
        RunUntil(() => views.CompareActiveViewType(PanelType.QuestCompleted), 5);
        Run(0.5f);
        // Enter leaves the reward, and E then opens an offer: he is paid where he can take the
        // next errand.
        Press(Key.Enter);
        Press(ScreenChange, Key.E);
        Assert.True(views.CompareActiveViewType(PanelType.QuestOffer));
        Assert.True(manager.GetIsQuestFinished(errand));
    }

    /// <summary>He may be at work, with little time left.</summary>
    [Fact]
    public void Whoever_only_drives_past_Nora_is_not_stopped_by_her()
    {
        // She may still be inactive, so she is looked up with includeInactive and switched on;
        // without her there would be nobody to stop him.
        manager.questProviders[0].FindBelow<Speaker>(includeInactive: true)!.Object.Active = true;
        manager.StartQuest("runawayPages");
        // The step is kept for comparison at the end. The speed is 20 a second along z, and the
        // taxi starts 20 before Nora and 1.5 to the side, so it passes her after about 1 second of
        // the 2 that are watched.
        var (call, way) = (Current, Vector3.UnitZ * 20);
        var taxi = World.Find<PrefabsManager>()!.GetVehicle("taxi")!
            .Instantiate(Givers.Nora - way + new Vector3(-1.5f, 0.2f, 0), Quaternion.Identity);
        hero.HeroObject!.Find<CarDriver>()!.RunDirectlySitting(taxi.Find<VehicleComponents>()!);
        Run(0.3f);
        Hands.Hold(Key.W);
        taxi.Find<Body>()!.Velocity = way;
        var nearest = float.MaxValue;
        for (var time = 0f; time < 2; time += Picture)
        {
            Run(Picture);
            nearest = MathF.Min(nearest, Vector3.Distance(hero.Transform!.Position, call.Position));
        }
        // Both halves matter: he did come closer than 2, and the step is still the one he began
        // with. Without the first, a taxi that went astray would pass too.
        Assert.Equal((true, call), (nearest < 2, Current));
    }

    /// <summary>Nor do crosshairs and ropes find it.</summary>
    [Fact]
    public void Nothing_unseen_that_an_errand_puts_into_the_street_stops_bullets() => Assert.DoesNotContain(
        manager.QuestList.SelectMany(static errand => errand.FindAllBelow<Collider>(includeInactive: true)),
        static zone => zone.isTrigger && zone.Object.Layer == Layers.Default);

    /// <summary>Seen from the man who tells him where it lies.</summary>
    [Fact]
    public void Whoever_flies_to_the_front_page_and_lets_go_above_it_comes_down_on_its_roof()
    {
        manager.StartQuest("runawayPages");
        // The page may be inactive until its step begins, hence includeInactive in the search.
        while (!Current.FindBelow<LiesOnGround>(includeInactive: true).Exists())
            Current.Finish();
        views.ShowLastGameplayView();
        hero.Transform!.Position = new(610, 0.3f, 688);
        Run(0.5f);
        var page = Current.FindBelow<LiesOnGround>()!.Transform.Position;
        var way = page - hero.Transform.Position;
        // X comes first in Atan2 because a yaw of 0 looks along z: a way of (1, 0, 0) gives 90
        // degrees.
        World.Find<CameraRigController>()!.Yaw = MathF.Atan2(way.X, way.Z) * Maths.RadiansToDegrees;
        Press(Key.F);
        Hands.Hold(Key.Space);
        // Up until he is 3 above the page, forward until less than 10 is left along x, then down
        // until landing ends the flight. Only x is measured, so the start has to lie on the lower
        // side of the page along x.
        RunUntil(() => hero.Transform.Position.Y > page.Y + 3);
        Hands.Release(Key.Space);
        Hands.Hold(Key.W);
        RunUntil(() => page.X - hero.Transform.Position.X < 10);
        Hands.Release(Key.W);
        Hands.Hold(Key.C);
        RunUntil(() => hero.CharacterModesHandler!.GetRunningMode() != CharacterMode.Fly);
        // Landing in the street beside the house would leave him far below this range.
        Assert.InRange(hero.Transform.Position.Y, page.Y - 2, page.Y + 3);
    }

    [Fact]
    public void The_hero_sees_what_he_has_blown_up_before_the_telephone_rings()
    {
        manager.StartQuest("thickSkin");
        while (Current is not ObjectiveDestroyVehicle)
            Current.Finish();
        Run(3);
        views.ShowLastGameplayView();
        Run(0.5f);
        // The errand's vehicle is recognised by its place, less than 1 from the goal that
        // QuestPlayer gives.
        World.FindAll<VehicleComponents>().Find(static vehicle => Vector3.Distance(vehicle.Transform.Position, QuestPlayer.Goal) < 1)!
            .health!.Kill(DamageTypes.Explosion, hero.HeroObject);

        var seconds = 0f;
        // The pause marks the moment the telephone takes over. If it never comes, the count stops
        // near 10, which the range below refuses as it does anything under 1.9.
        for (; !InputUtils.GetIsGamePaused() && seconds < 10; seconds += 0.1f)
            Run(0.1f);
        Assert.InRange(seconds, 1.9f, 9);
    }

    [Fact]
    public void Whoever_loses_the_lent_tank_and_the_spare_one_finds_another_in_the_yard()
    {
        manager.StartQuest("ironTide");
        while (Current is not ObjectiveDestroyVehicle)
        {
            // The steps are played here, a quarter of a second at a time, not skipped with Finish.
            QuestPlayer.Play();
            Run(0.25f);
        }
        views.ShowLastGameplayView();
        var lent = manager.CurrentQuest!.ObjectiveData.Vehicle!;
        // He has to be out of the tank before it blows up.
        lent.KickOffCurrentDriver(relocateCharacter: true, relocateForward: false);
        lent.health!.Kill(DamageTypes.Explosion, null);

        var yard = lent.Transform.Position;
        // The lent tank is dead by now and FindTank passes over it, so this is the spare one.
        FindTank(yard)!.health!.Kill(DamageTypes.Explosion, null);
        var isThere = false;
        for (var seconds = 0f; seconds < 10 && !isThere; seconds += 0.25f)
        {
            // He has gone to look for one elsewhere.
            hero.Transform!.Position = yard + new Vector3(-90, 0.1f, 0);
            Run(0.25f);
            // Keeps him alive while he waits, so that his death can't end the errand first.
            hero.Health!.ResetHealth(1);
            isThere = FindTank(yard).Exists();
        }
        Assert.True(isThere, Current.ShortDecription);
    }

    [Fact]
    public void Whoever_stands_there_with_the_soup_reads_which_key_hands_it_over()
    {
        manager.StartQuest("hotSoup");
        views.ShowLastGameplayView();
        var guest = manager.CurrentQuest!.ObjectiveData.NPC!.Transform;
        // 1.3 in front of the guest and turned to face him.
        hero.Transform!.SetPose(guest.Position + guest.Forward * 1.3f, Maths.LookRotation(-guest.Forward));
        Run(2);
        // The word boundaries ask for E standing alone: "press E" matches, "Enter" doesn't.
        Assert.Matches(new Regex(@"\bE\b"), Current.ShortDecription);
    }

    [Fact]
    public void A_car_waits_where_its_driver_comes_to_himself()
    {
        manager.StartQuest("againstTheClock");
        while (Current is not ObjectiveDestroyBreakableItems)
        {
            QuestPlayer.Play();
            Run(0.25f);
        }
        views.ShowLastGameplayView();
        var car = manager.CurrentQuest!.ObjectiveData.Vehicle!;
        car.KickOffCurrentDriver(relocateCharacter: true, relocateForward: false);
        World.Find<CrimeManager>()!.SetBusted(true);
        // The arrest has to run its course, since only afterwards does he stand where the car
        // should wait: at least 3 away, so not on top of him, and at most 20.
        RunUntil(() => !World.Find<CrimeManager>()!.Busted);
        Run(0.1f);
        Assert.InRange(Vector3.Distance(car.Transform.Position, hero.Transform!.Position), 3, 20);
        Assert.True(Current.IsActive);
    }

    [Fact]
    public void All_friends_are_still_on_the_pier_when_the_hero_reads_his_last_reward()
    {
        manager.StartQuest("theBayRemembers");
        var quest = manager.CurrentQuest!;
        // Stops at the last step without finishing it, so that the errand ends by his arrival
        // among the friends.
        while (quest.CurrentObjective != quest.LastObjective)
            quest.CurrentObjective!.Finish();
        var friends = quest.FindBelow<ObjectiveSetActive>(includeInactive: true)!.objectsOnScene;
        hero.Transform!.Position = friends[0]!.Transform.Position + new Vector3(2, 0.1f, 0);
        Assert.All(friends, static friend => Assert.True(friend!.ActiveInHierarchy));

        views.ShowLastGameplayView();
        RunUntil(() => views.GetActiveView()!.GetViewType() == PanelType.QuestCompleted);
        Assert.All(friends, static friend => Assert.True(friend!.ActiveInHierarchy));

        views.ShowLastGameplayView();
        // Only when he is 110 further on may they go.
        hero.Transform.Position += new Vector3(0, 0, 110);
        Run(1);
        // A friend who was removed counts as gone, just like one who is switched off: OrNull gives
        // null, and null == true is false.
        Assert.All(friends, static friend => Assert.False(friend.OrNull()?.ActiveInHierarchy == true));
    }

    [Fact]
    public void Wedding_guests_who_were_run_over_at_the_first_try_are_well_at_the_second()
    {
        manager.StartQuest("lostProperty");
        Run(0.2f);
        foreach (var guest in World.FindByName("Wedding")!.FindAllBelow<Health>())
            guest.Kill(DamageTypes.HitByVehicle, null);
        Run(1);
        manager.AbandonActiveQuest();

        manager.StartQuest("lostProperty");
        Run(0.2f);
        views.ShowLastGameplayView();
        // Looked up again, because the second start may have put other guests there than those who
        // were hit.
        Assert.All(World.FindByName("Wedding")!.FindAllBelow<Health>(), static guest => Assert.False(guest.Dead()));
    }

    [Fact]
    public void Whoever_has_all_armour_already_hears_the_gunsmith_at_his_counter()
    {
        // More than enough to count as full armour, so there is nothing left for him to buy.
        World.Find<SaveEntities>()!.PlayerSave.armor = 100_000;
        manager.StartQuest("thickSkin");
        views.ShowLastGameplayView();
        Run(3);
        Assert.Contains("Longshot", Current.ShortDecription);
        // Nothing is finished by hand here: coming to the shop has to be enough to lead on to the
        // next step.
        hero.Transform!.Position = By(PlaceKind.WeaponShop, 0, 0, -5);
        RunUntil(() => Current is ObjectiveDestroyVehicle, 10);
    }

    [Fact]
    public void The_man_who_looks_out_for_the_smugglers_is_on_their_boat_from_the_first_and_still_there_when_the_errand_fails()
    {
        manager.StartQuest("darkLighthouse");
        while (Current is not ObjectiveWait)
            Current.Finish();
        views.ShowLastGameplayView();
        hero.Transform!.Position = Current.Position + new Vector3(0, 0.1f, 0);
        Run(1);
        var boat = World.FindByName("Smugglers")!;
        // Far enough out to be a boat at sea, near enough to be seen from the quay.
        Assert.InRange(Vector3.Distance(boat.Transform.Position, hero.Transform.Position), 85, 130);
        // Skinned meshes are those that move with bones, so finding one means that somebody is on
        // board.
        Assert.NotEmpty(boat.FindAllBelow<SkinnedMeshRenderer>());
        Current.Fail();
        RunUntil(() => views.GetActiveView()!.GetViewType() == PanelType.QuestFailed);
        views.ShowLastGameplayView();
        // He runs after it, along the quay.
        hero.Transform.Position -= new Vector3(100, 0, 0);
        Run(1);
        Assert.True(boat.Exists() && boat.ActiveInHierarchy);
    }

    [Fact]
    public void Whoever_has_to_stay_at_the_quay_for_the_smugglers_is_not_arrested_there_for_what_he_did_on_the_way()
    {
        manager.StartQuest("darkLighthouse");
        var police = World.Find<CrimeManager>()!;
        // The star is set before the steps are skipped, so that reaching the wait has to clear it.
        police.SetCrime(police.CrimeOf(1));
        while (Current is not ObjectiveWait)
            Current.Finish();
        views.ShowLastGameplayView();
        Run(0.1f);
        Assert.Equal(0, police.StarCount);
    }

    /// <summary>
    /// Gives a tank the hero could take: not wrecked, without an AIController, and less than 60
    /// from the yard. That is why he can wait 90 away without a tank near him being counted. Null
    /// if there is none.
    /// </summary>
    static VehicleComponents? FindTank(Vector3 yard) => World.FindAll<VehicleComponents>().Find(tank => tank.type == VehicleType.Tank
        && !tank.health!.Dead() && !tank.Find<AIController>().Exists() && Vector3.Distance(tank.Transform.Position, yard) < 60);

    [Fact]
    public void There_is_room_to_run_all_the_way_around_the_first_car()
    {
        // Read from the errand's own objects, active or not, so it needn't be started.
        var place = manager.QuestList.First(static quest => quest.QuestID == "runawayPages")
            .FindAllBelow<VehicleGameplayObjective>(includeInactive: true)[0].Transform;
        var inTheWay = new List<Collider>();
        // Raised by 1 to keep the ground out of the box. Triggers are ignored because they stand
        // in nobody's way.
        PhysicsQuery.OverlapBox(FreeSpot.Near(place) + Vector3.UnitY, new(1.8f, 0.5f, 3.2f), place.Rotation, inTheWay,
            triggers: Triggers.Ignore);
        // Names are compared, so that a failure tells what is in the way.
        Assert.Empty(inTheWay.Select(static thing => thing.Object.Name));
    }

    [Fact]
    public void The_first_car_does_not_come_down_in_a_dumpster_because_another_one_stands_in_its_place()
    {
        var place = World.Find<QuestManager>()!.QuestList.First(static quest => quest.QuestID == "runawayPages")
            .FindAllBelow<VehicleGameplayObjective>(includeInactive: true)[0].Transform;
        World.FindByTag(Tags.Player)!.Transform.Position = place.Position + new Vector3(8, 0.2f, 0);
        Run(0.3f);
        // The saloon stands 2 ahead of the place, in the place's own direction, so FreeSpot has to
        // move aside.
        World.Find<PrefabsManager>()!.GetVehicle("saloon")!.Instantiate(place.TransformPoint(new(0, 0, 2)), place.Rotation);
        Run(0.4f);

        var inTheWay = new List<Collider>();
        // A smaller box than in the test above, 0.8 by 1.8 against 1.8 by 3.2: the car itself must
        // fit, but room to run around it isn't asked for.
        PhysicsQuery.OverlapBox(FreeSpot.Near(place) + Vector3.UnitY, new(0.8f, 0.5f, 1.8f), place.Rotation, inTheWay,
            triggers: Triggers.Ignore);
        Assert.Empty(inTheWay.Select(static thing => thing.Object.Name));
    }
}
