/*
 * Plays the errands of Gus in the real city and checks where they meet other systems: garage
 * doors, arrests, frightened customers and his own gesture. The constructor loads the city, stops
 * what FirstErrand has scheduled and keeps the managers that the tests share. A test then starts a
 * quest by its id, gets to the step it wants through QuestPlayer or by calling Finish, and closes
 * screens with ShowLastGameplayView so that the game runs on.
 */
using App.Garages;
using App.Player;
using Bots;
using Content.City.Plan;

namespace Game.Tests.Quests;

/// <summary>Work for Gus, in the real city.</summary>
public sealed class GusErrandTests : GameTest
{
    readonly QuestManager manager;
    readonly ViewsManager views;
    readonly PlayerModel hero;

    /// <summary>
    /// xUnit makes a new instance for each test, so every test begins with a freshly loaded city.
    /// </summary>
    public GusErrandTests()
    {
        LoadQuietCity();
        World.Find<FirstErrand>()!.CancelInvokes();
        (manager, views, hero) = (World.Find<QuestManager>()!, World.Find<ViewsManager>()!, ServiceLocator.GetPlayerModel());
    }

    /// <summary>
    /// It is looked up at each use, because the step changes while a test runs.
    /// </summary>
    GameplayObjective Current => manager.CurrentQuest!.CurrentObjective!;

    [Fact]
    public void A_car_for_Gus_counts_inside_the_garage_and_is_gone_with_its_door_but_not_the_heros_own()
    {
        manager.StartQuest("spareParts");
        views.ShowLastGameplayView();
        var garage = World.FindAll<GarageManager>().Find(static one => one.garageNum == 0)!;
        var car = World.Find<VehicleSpawner>()!.SpawnVehicle(garage.Transform.TransformPoint(new(0, 0.3f, 5.3f)),
            World.Find<PrefabsManager>()!.GetVehicle("saloon"))!.Find<VehicleComponents>()!;
        // The hero is put straight into the seat and taken out again, since it is a car he has
        // driven in and left that has to count.
        hero.HeroObject!.Find<CarDriver>()!.RunDirectlySitting(car);
        Run(0.5f);
        car.KickOffCurrentDriver(relocateCharacter: true, relocateForward: false);
        Run(0.5f);
        Assert.Contains("1/2 Car", Current.ShortDecription);

        // He looks back at it, and his door closes behind him.
        World.Find<CameraRigController>()!.Yaw = CityLayout.Place(PlaceKind.Garage).Yaw + 180;
        Run(1);
        // He is moved 40 m away along the garage's own axis so that the door can close. After that
        // the car is neither stored nor there, but the count must still say one of two.
        hero.Transform!.Position = garage.Transform.TransformPoint(new(0, 0.1f, -40));
        RunUntil(() => garage.FindBelow<GarageDoors>()!.State == GarageDoorsState.Closed, 20);
        Run(0.5f);
        Assert.Empty(garage.StoredVehicles);
        Assert.False(car.Exists());
        Assert.Contains("1/2 Car", Current.ShortDecription);
    }

    [Fact]
    public void The_last_ride_for_Gus_is_still_there_when_he_calls_and_gone_when_the_hero_has_left()
    {
        manager.StartQuest("spareParts");
        VehicleComponents? last = null;
        // The limit is 100 looks of a quarter of a second, so 25 s of play.
        for (var moment = 0; Current is ObjectiveDeliverVehicle && moment < 100; moment++)
        {
            QuestPlayer.Play();
            Run(0.25f);
            // Once he has got out there is no vehicle to read, and the last one found is kept.
            last = hero.PlayerMonitor!.GetVehicle().OrNull() ?? last;
        }
        Assert.IsType<ObjectiveText>(Current);
        Assert.True(last!.Exists());

        views.ShowLastGameplayView();
        hero.Transform!.Position = CityLayout.Crossings[0].Position;
        RunUntil(() => !last.Exists(), 5);
    }

    [Fact]
    public void Whoever_is_arrested_with_the_last_pot_of_soup_has_not_delivered_it()
    {
        List<string> told = [];
        // Both messages are listened to, so the assertion at the end also rules out a quest that
        // is told as completed and failed.
        foreach (var message in (string[])[MessageID.Quest.Completed, MessageID.Quest.Failed])
            ServiceLocator.SubscribeMessage(message, this, (_, _) => told.Add(message));
        manager.StartQuest("hotSoup");
        while (Current is not ObjectiveGoTo)
            Current.Finish();
        Run(0.2f);
        views.ShowLastGameplayView();
        World.Find<CrimeManager>()!.SetBusted(true);
        RunUntil(() => !World.Find<CrimeManager>()!.Busted);
        Run(0.2f);
        // Screens are closed at each look, because an open one would hold up the game and with it
        // the message.
        RunUntil(() =>
        {
            views.ShowLastGameplayView();
            return told.Count > 0;
        }, 20);
        Assert.Equal([MessageID.Quest.Failed], told);
    }

    [Fact]
    public void Whoever_waits_for_his_soup_waits_on_though_the_hero_has_landed_on_him_or_frightened_him()
    {
        manager.StartQuest("hotSoup");
        // The quest is started once and serves all three harms: speaking to a customer leads on to
        // the next, whose position Current then gives.
        foreach (var harm in (int[])[DamageTypes.GlideCrash, DamageTypes.Shot, DamageTypes.Punch])
        {
            hero.Transform!.Position = Current.Position + Vector3.UnitZ * 2;
            Run(0.5f);
            views.ShowLastGameplayView();
            var customer = manager.CurrentQuest!.ObjectiveData.NPC!;
            customer.Find<RagdollHelper>()!.Ragdolled = harm == DamageTypes.GlideCrash;
            customer.ApplyDamage(5, harm, hero.HeroObject);
            // In 12 s somebody frightened could run far, but he has to be within 1 m of the step.
            Run(12);
            Assert.Equal(0, Vector3.Distance(customer.Transform.Position, Current.Position), 1f);
            customer.Find<InteractiveObject>()!.Interact();
        }
    }

    [Fact]
    public void Gus_waves_only_while_he_has_work()
    {
        var gus = manager.QuestProviders.First(static giver => giver.questType == QuestType.Repeatable);
        gus.Object.Children[0].Active = true;
        Run(0.2f);
        Assert.True(gus.FindBelow<Animator>()!.GetBool(QuestProvider.Gesture));
        // Every repeatable errand is finished by hand, since one left over would be a reason to go
        // on waving.
        foreach (var errand in manager.QuestList.Where(static quest => quest.Settings.Type == QuestType.Repeatable))
        {
            manager.StartQuest(errand.QuestID);
            while (!errand.IsFinished)
                errand.CurrentObjective!.Finish();
        }
        RunUntil(() =>
        {
            views.ShowLastGameplayView();
            return !manager.CurrentQuest.Exists();
        }, 10);
        Run(0.2f);
        Assert.False(gus.FindBelow<Animator>()!.GetBool(QuestProvider.Gesture));
    }
}
