/*
 * Checks that errands bring and remove people, props and vehicles only where the hero does not see
 * it. The constructor loads the city and fetches the quest manager, views and hero that the tests
 * share. A test starts an errand, skips steps by finishing Current, moves the hero by setting his
 * position and checks what is still active. IsFarFromHisEyes and IsFighting hold the two
 * conditions that several checks use.
 */
using Content.Quests;

namespace Game.Tests.Quests;

/// <summary>Who and what belongs to an errand neither comes nor goes before the hero's eyes.</summary>
public sealed class ErrandSceneTests : GameTest
{
    readonly QuestManager manager;
    readonly ViewsManager views;
    readonly PlayerModel hero;

    public ErrandSceneTests()
    {
        LoadQuietCity();
        // Pending invokes are dropped here for the whole class, so that the errand each test
        // starts is the one that stays current.
        World.Find<FirstErrand>()!.CancelInvokes();
        (manager, views, hero) = (World.Find<QuestManager>()!, World.Find<ViewsManager>()!, ServiceLocator.GetPlayerModel());
    }

    /// <summary>
    /// Read anew each time, so after Finish it already names the next step. Tests that need the
    /// earlier one keep it in a local.
    /// </summary>
    GameplayObjective Current => manager.CurrentQuest!.CurrentObjective!;

    /// <summary>
    /// Searches the world at each read and yields those who are assigned to some objective at that
    /// moment.
    /// </summary>
    static List<AITransitions> Sent => World.FindAll<AITransitions>().FindAll(static mind => mind.Blackboard.AssignedObjective.Exists());

    [Fact]
    public void Whoever_rings_Nora_before_the_casino_sees_nobody_come_out_of_nothing_and_then_the_gunmen_arrive()
    {
        hero.Transform!.Position = Givers.Build()[2].Transform.Position + new Vector3(0, 0.1f, 1);
        Run(0.5f);
        manager.StartQuest("vault");
        Assert.Equal(3, Sent.Count);
        // Checked before any time has run, so this is where they were put and not where they have
        // walked to.
        Assert.All(Sent, IsFarFromHisEyes);

        views.ShowLastGameplayView();
        hero.Health!.maxHealth = 1e6f;
        // Health is refilled after the maximum was raised, as the share of 1 has to refer to the
        // new maximum. The hero must survive until all have arrived.
        hero.Health.ResetHealth(1);
        // A man has arrived when he shoots, fights or stands within a metre of his guard position.
        RunUntil(() => Sent.TrueForAll(static man => man.FindBelow<ShotAIModule>()!.Enabled || man.FindBelow<FightAIModule>()!.Enabled
            || Vector3.Distance(man.ComponentsRoot.Position, man.Blackboard.GuardPosition!.Position) < 1), 20);
    }

    [Fact]
    public void Whom_the_police_look_for_comes_around_a_corner_when_the_hero_waits_there()
    {
        var calls = World.Find<App.Quests.CrimeObjectives>()!;
        var call = calls.FindAllBelow<ObjectiveKillTarget>(includeInactive: true)[0];
        hero.Transform!.Position = call.Position + new Vector3(0, 0.1f, 3);
        Run(0.5f);
        // The objective is drawn at random, so the current one is dropped and another drawn until
        // it is the one beside which the hero waits.
        while (calls.CurrentObjective != call)
        {
            calls.DeactivateObjective();
            calls.ActivateRandomObjective(static _ => { });
        }
        Assert.All(Sent, IsFarFromHisEyes);
    }

    [Fact]
    public void Whoever_drives_over_what_he_has_to_pick_up_has_it()
    {
        manager.StartQuest("runawayPages");
        while (Current is not ObjectiveCollect)
            Current.Finish();
        views.ShowLastGameplayView();
        var page = Current;
        var taxi = Resources.Load<SceneObject>("Vehicles/taxi")!.Instantiate(page.Position + new Vector3(1, 0.4f, 0), Quaternion.Identity);
        hero.HeroObject!.Find<CarDriver>()!.RunDirectlySitting(taxi.Find<VehicleComponents>()!);
        // The hero sits in the taxi a metre from the page and does not drive. The step has to
        // change within a second, so a seated hero must count as reaching it.
        RunUntil(() => Current != page, 1);
    }

    [Theory]
    [InlineData("rosasRent", "Armchair", true)]
    [InlineData("againstTheClock", "Crate", true)]
    [InlineData("againstTheClock", "Crate", false)]
    [InlineData("lostProperty", "Pergola", false)]
    [InlineData("windfall", "Post cart", false)]
    public void What_an_errand_was_about_is_there_when_it_is_over_and_leaves_when_the_hero_does(string errand, string name, bool isDone)
    {
        manager.StartQuest(errand);
        var quest = manager.CurrentQuest!;
        Current.Finish();
        Run(0.2f);
        // Gathered while the errand still runs, because afterwards they could no longer be found
        // below the quest.
        Component[] things =
            [.. quest.FindAllBelow<Collider>().Where(thing => thing.Object.Name == name), .. quest.FindAllBelow<ComesRound>()];
        hero.Transform!.Position = things[0].Transform.Position + new Vector3(3, 0.1f, 3);
        // The last objective is not finished by hand; the wait for the closing view lets it
        // complete in its own time.
        while (isDone && Current != quest.LastObjective)
            Current.Finish();
        if (!isDone)
            Current.Fail();
        views.ShowLastGameplayView();
        RunUntil(() => views.GetActiveView()!.GetViewType() is PanelType.QuestCompleted or PanelType.QuestFailed);
        Assert.All(things, static thing => Assert.True(thing.Object.ActiveInHierarchy));

        views.ShowLastGameplayView();
        hero.Transform.Position += new Vector3(0, 0, 110);
        Run(1);
        // Gone may mean destroyed or merely inactive: OrNull covers the first, and the comparison
        // with true turns a null into false.
        Assert.All(things, static thing => Assert.False(thing.OrNull()?.Object.ActiveInHierarchy == true));
    }

    [Fact]
    public void Whoever_begins_an_errand_anew_finds_everything_once()
    {
        // Crates are counted while each errand runs and before it is abandoned. If the first run
        // left its crates behind, the second count would be higher.
        var crates = Enumerable.Range(0, 2).Select(_ =>
        {
            manager.StartQuest("againstTheClock");
            Run(0.2f);
            var count = World.FindAll<BreakableItem>().Count(static thing => thing.Object.Name == "Crate");
            manager.AbandonActiveQuest();
            return count;
        }).ToArray();
        Assert.Equal(crates[0], crates[1]);
    }

    [Fact]
    public void The_friends_of_the_man_with_the_list_fight_on_when_he_falls_and_walk_off_when_Nora_rings()
    {
        manager.StartQuest("umbrella");
        views.ShowLastGameplayView();
        hero.Transform!.Position = Current.Position + new Vector3(4, 0.1f, 0);
        hero.Health!.maxHealth = 1e6f;
        hero.Health.ResetHealth(1);
        var friends = manager.CurrentQuest!.ObjectiveData.Enemies.Select(static enemy => enemy.AITransitions!).ToArray();
        Assert.Equal(4, friends.Length);
        RunUntil(() => friends.Any(IsFighting), 20);
        Current.Finish();
        Run(0.2f);
        Assert.IsType<ObjectiveCollect>(Current);
        // Finishing the step stands for the man's fall, and his friends must not stop because of
        // it.
        Assert.Contains(friends, IsFighting);

        // Overlooks is true for a place the hero does not see, so these are the men in his sight.
        // The array is filled before the next Finish, since that removes the others and would
        // change the answer.
        var seen = friends.Where(static friend => !PlayerView.Overlooks(friend.ComponentsRoot.Object.Whereabouts)).ToArray();
        Current.Finish();
        // Those in sight stay active and those out of sight are gone at once.
        Assert.All(friends, friend => Assert.Equal(seen.Contains(friend), friend.Object.ActiveInHierarchy));
        views.ShowLastGameplayView();
        Run(1);
        // Without somebody in sight the check that follows would pass for an empty list.
        Assert.NotEmpty(seen);
        Assert.DoesNotContain(seen, IsFighting);
    }

    /// <summary>
    /// Asks for active and enabled, so a man whose object has been switched off does not count as
    /// fighting even if his module is still enabled.
    /// </summary>
    static bool IsFighting(AITransitions man) =>
        man.FindBelow<ShotAIModule>()!.IsActiveAndEnabled || man.FindBelow<FightAIModule>()!.IsActiveAndEnabled;

    [Fact]
    public void Whoever_looks_through_the_casinos_skylight_still_stands_on_it_when_the_errand_is_done()
    {
        manager.StartQuest("vanWithoutNumber");
        var quest = manager.CurrentQuest!;
        while (Current != quest.LastObjective)
            Current.Finish();
        views.ShowLastGameplayView();
        hero.Transform!.Position = new(604, 10.3f, 334);
        RunUntil(() => views.GetActiveView()!.GetViewType() == PanelType.QuestCompleted);
        views.ShowLastGameplayView();
        Run(1);
        // He was set down at 10.3. A lower height would mean that the skylight was removed from
        // under him when the errand ended.
        Assert.InRange(hero.Transform.Position.Y, 10.1f, 10.4f);
    }

    /// <summary>The lowest quality of the picture takes cars away from there.</summary>
    [Fact]
    public void The_van_that_has_parked_waits_for_the_hero_though_no_arrow_points_to_it()
    {
        manager.StartQuest("vanWithoutNumber");
        while (Current is not ObjectiveFollowVehicle)
            Current.Finish();
        views.ShowLastGameplayView();
        var data = manager.CurrentQuest!.ObjectiveData;
        // Waits until the arrow exists, so that its absence later shows it was taken away.
        RunUntil(() => data.VehicleArrow.Exists(), 5);
        var van = data.Vehicle!;
        Current.Finish();
        views.ShowLastGameplayView();
        hero.Transform!.Position = van.Transform.Position + new Vector3(0, 0.1f, -240);
        Run(0.5f);
        // The hero is 240 metres away and the arrow is gone, yet the van has to stay active.
        Assert.Equal((false, true), (data.VehicleArrow.Exists(), van.Object.ActiveInHierarchy));
        // Nor does it follow whoever is arrested for pulling out its driver.
        van.KickOffCurrentDriver(relocateCharacter: true, relocateForward: false);
        data.BringVehicle(hero.Transform);
        // BringVehicle must leave the parked van where it is: the distance stays near 240 instead
        // of dropping to almost nothing.
        Assert.InRange(Vector3.Distance(van.Transform.Position, hero.Transform.Position), 200, 300);
        Current.Finish();
        // Only when the step after the chase is done is the van handed over to the traffic.
        Assert.True(van.Object.BelongsToTraffic);
    }

    /// <summary>
    /// Far means both out of his sight and more than 7 metres away, so a man just behind his back
    /// does not pass.
    /// </summary>
    void IsFarFromHisEyes(AITransitions man) => Assert.True(PlayerView.Overlooks(man.ComponentsRoot.Position)
        && Vector3.Distance(man.ComponentsRoot.Position, hero.Transform!.Position) > 7, $"{man.ComponentsRoot.Position}");
}
