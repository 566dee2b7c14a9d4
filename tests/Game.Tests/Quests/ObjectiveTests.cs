/*
 * Checks one kind of objective after another in a small scene: how it is fulfilled, how it fails,
 * and what becomes of its people and cars afterwards. A test builds steps with Step, hands them to
 * Begin in their order and then does by hand what a player would do. Told collects the messages
 * about the end of the quest. Many tests add a distant ObjectiveGoTo as last step, so that success
 * shows as a change of the current step while the quest runs on.
 */
using App.Powers;
using App.Traffic;

namespace Game.Tests.Quests;

/// <summary>What each kind of objective takes for success and what for failure.</summary>
public sealed class ObjectiveTests : QuestTest
{
    const GameplayObjective.State Active = GameplayObjective.State.Active;

    /// <summary>
    /// The step allows 4.01 m when the time is up after 1 s. So 4 m succeeds and 5 m fails, both at
    /// 1.1 s; 30 m is beyond the limit of 20 and fails at once; a limit of 0 sets none, and nothing
    /// is decided after half a second.
    /// </summary>
    public static TheoryData<float, float, float, string> Vigils => new()
    {
        // Metres away, farthest that is allowed meanwhile, seconds, and how it ends.
        { 4, 20, 1.1f, MessageID.Quest.Completed },
        { 5, 20, 1.1f, MessageID.Quest.Failed },
        { 30, 20, 0.1f, MessageID.Quest.Failed },
        { 30, 0, 0.5f, "" },
    };

    [Theory, MemberData(nameof(Vigils))]
    public void Whoever_keeps_watch_stays_near_until_the_time_is_up(float away, float farthest, float seconds, string end)
    {
        Begin(QuestType.Repeatable, Step(new ObjectiveWait { maxDistance = 4.01f, failDistance = farthest, timeLimit = 1 }, z: away));
        Run(seconds);
        var isOver = Manager.CurrentQuest!.CurrentObjective!.currentState != Active;
        Assert.Equal(end != "", isOver);
        if (!isOver)
            return;
        // The state changes first and the message follows later, so it is read only after another
        // 2.1 s.
        Run(2.1f);
        Assert.Equal([end], Told);
    }

    [Fact]
    public void Whoever_lies_dead_when_the_time_is_up_has_not_held_out()
    {
        Place(new PlayerRespawner());
        // The time runs out while he lies dead. If that counted as held out, the quest would go on
        // to the second step and never tell of a failure.
        Begin(QuestType.Repeatable, Step(new ObjectiveWait { timeLimit = 1 }), Step(new ObjectiveGoTo(), z: 60));
        Hero.Find<Health>()!.Kill(DamageTypes.Shot, null);
        RunUntil(() => Told.Contains(MessageID.Quest.Failed), 20);
    }

    [Fact]
    public void The_ring_of_light_is_as_wide_as_what_counts()
    {
        // The mark is set before the quest begins, because the first step already shows its ring
        // then.
        ServiceLocator.Get<EffectsManager>()!.objectiveEffectPrefab =
            Resources.Load<SceneObject>("Effects/ObjectiveMark")!.Find<GameplayEffect>();
        var step = Step(new ObjectiveGoTo { minDistance = 7 }, z: 30);
        Begin(QuestType.Repeatable, step, Step(new ObjectiveGoTo { minDistance = 3 }, z: 60));
        Assert.Equal(7, Width(), 0.1f);
        step.Find<ObjectiveGoTo>()!.Finish();
        Assert.Equal(3, Width(), 0.1f);

        // Single throws when there is no ring or more than one, so the second measurement also
        // proves that the first ring is gone.
        static float Width() => World.FindAll<GameplayEffect>().Single(static mark => mark.ring.Exists()).ring!.WorldScale.X;
    }

    [Theory]
    [InlineData(0, 0)]
    [InlineData(3, 3)]
    [InlineData(9, 4)]
    public void The_police_want_him_as_much_as_the_story_needs(int wanted, int stars)
    {
        var law = World.Find<CrimeManager>()!;
        // A crime of 400 passes 50 and 300, which makes two stars to begin with. The step has to
        // lower them to 0 or raise them to 3, and a wish for 9 ends at 4 because there are four
        // thresholds.
        law.criminalityTresholds = [50, 300, 600, 900];
        law.SetCrime(400);
        Begin(QuestType.Repeatable, Step(new ObjectiveCrime { numberOfStars = wanted }), Step(new ObjectiveGoTo(), z: 50));
        Run(0.1f);
        Assert.Equal(stars, law.StarCount);
    }

    [Fact]
    public void An_officer_whom_he_has_struck_leaves_him_alone_when_the_story_clears_his_name()
    {
        World.Find<CrimeManager>()!.criminalityTresholds = [50];
        var officer = Citizen("Officer", new(0, 0, 4));
        // The blow names the hero as its cause, so that the officer has somebody to fight.
        officer.Find<Health>()!.ApplyDamage(1, DamageTypes.Punch, Hero);
        RunUntil(() => Does<FightAIModule>(officer));
        Begin(QuestType.Repeatable, Step(new ObjectiveCrime()), Step(new ObjectiveGoTo(), z: 50));
        RunUntil(() => !Does<FightAIModule>(officer), 1);
    }

    [Fact]
    public void Somebody_from_the_street_waits_to_be_spoken_to_and_his_death_ends_the_quest()
    {
        var quest = Begin(QuestType.Repeatable, Step(new ObjectiveTalkTo(), z: 10), Step(new ObjectiveGoTo(), z: 60));
        Run(0.2f);
        var person = quest.ObjectiveData.NPC!;
        person.Find<InteractiveObject>()!.Interact();
        Assert.IsType<ObjectiveGoTo>(quest.CurrentObjective);
        // Once he has been spoken to, he can no longer be addressed and walks on as part of the
        // traffic.
        Assert.False(person.Find<InteractiveObject>().Exists());
        Assert.True(Does<FreeWalkAIModule>(person.Object) && person.Object.BelongsToTraffic);

        // The quest is begun anew while its last step is still open; this time the person dies
        // before he is spoken to.
        Manager.StartQuest(Id);
        quest.ObjectiveData.NPC!.ApplyDamage(9999, DamageTypes.Shot, Hero);
        Run(2.2f);
        Assert.Equal([MessageID.Quest.Failed], Told);
    }

    [Fact]
    public void Whoever_stands_in_the_scene_is_spoken_to_each_time_and_replaced_when_he_is_dead()
    {
        var aunt = Citizen("Civilian", new(0, 0, 10));
        var quest = Begin(QuestType.Repeatable, Step(new ObjectiveTalkTo { inSceneTarget = aunt }, z: 10),
            Step(new ObjectiveGoTo(), z: 60));
        // Two runs are needed, since the first could use him up: he must be the partner again
        // after he has been spoken to and let go.
        for (var run = 0; run < 2; run++)
        {
            Assert.Equal(aunt, quest.ObjectiveData.NPC!.Object);
            aunt.Find<InteractiveObject>()!.Interact();
            Assert.IsType<ObjectiveGoTo>(quest.CurrentObjective);
            Manager.StartQuest(Id);
        }
        // A dead target cannot be spoken to, so the next start has to find somebody else for the
        // same step.
        aunt.Find<Health>()!.ApplyDamage(9999, DamageTypes.Shot, Hero);
        Manager.StartQuest(Id);
        Assert.NotEqual(aunt, quest.ObjectiveData.NPC!.Object);
    }

    [Fact]
    public void Somebody_known_stays_in_the_city_when_he_has_said_what_he_had_to_say()
    {
        // The friend is handed over as part of the step and not placed in the scene, yet he has to
        // outlast the step he came with.
        var friend = Resources.Load<SceneObject>("Citizens/Civilian")!.Copy();
        var quest = Begin(QuestType.Repeatable, Step(new ObjectiveTalkTo { inSceneTarget = friend }, z: 10, parts: friend),
            Step(new ObjectiveGoTo(), z: 60));
        Run(0.2f);
        var person = quest.ObjectiveData.NPC!;
        Assert.Equal(10, person.Transform.Position.Z, 1f);
        person.Find<InteractiveObject>()!.Interact();
        Run(0.2f);
        Assert.True(person.Exists() && person.Object.ActiveInHierarchy && Does<FreeWalkAIModule>(person.Object));
    }

    [Fact]
    public void The_same_passenger_waits_each_time_that_the_quest_begins_and_walks_off_when_it_is_given_up()
    {
        var friend = Resources.Load<SceneObject>("Citizens/Civilian")!.Copy();
        friend.Name = "Friend";
        var quest = Begin(QuestType.Repeatable, Step(new ObjectivePickupPassenger { passengerOnScene = friend }, z: 10, parts: friend));
        // While the quest runs he waits and does not walk about; given up, he does. The second run
        // shows that he can be called back from his walk.
        for (var run = 0; run < 2; run++)
        {
            Run(0.2f);
            var person = quest.ObjectiveData.NPC!.Object;
            Assert.Equal((friend.Name, false), (person.Name, Does<FreeWalkAIModule>(person)));
            Manager.AbandonActiveQuest();
            Run(0.2f);
            Assert.True(Does<FreeWalkAIModule>(person));
            Manager.StartQuest(Id);
        }
    }

    [Fact]
    public void A_passenger_gets_out_at_the_next_stop_when_it_is_too_late_to_bring_him_anywhere()
    {
        var car = Resources.Load<SceneObject>("Vehicles/saloon")!.Instantiate(new Vector3(0, 0.3f, 20), Quaternion.Identity)
            .Find<VehicleComponents>()!;
        // The car at 20 m is within 14 m of the first stop at 26 m, so the passenger gets in
        // without a drive. The second step then allows just 1 s, which is sure to be too little.
        Begin(QuestType.Repeatable, Step(new ObjectivePickupPassenger { stopDistance = 14 }, z: 26),
            Step(new ObjectiveDropOffPassenger { timeLimit = 1 }, z: 80));
        Hero.Find<CarDriver>()!.RunDirectlySitting(car);
        RunUntil(() => car.Passenger.Exists());
        var passenger = car.Passenger;
        for (var end = Time.Now + 6; Time.Now < end; Run(Time.PhysicsStep))
        {
            // The speed is set at each physics step so that nothing slows the car. It is 5 m/s
            // until the last tenth of a second and then 0; the passenger must stay in all the
            // while, though the quest has long failed.
            car.Find<Body>()!.Velocity = car.Transform.Forward * (Time.Now < end - 0.1f ? 5 : 0);
            Assert.Equal(passenger, car.Passenger);
        }
        Assert.Contains(MessageID.Quest.Failed, Told);
        RunUntil(() => !car.Passenger.Exists());
    }

    [Fact]
    public void A_car_of_the_scene_that_was_lost_at_the_first_try_is_replaced_at_the_second()
    {
        var car = Resources.Load<SceneObject>("Vehicles/saloon")!.Instantiate(new Vector3(0, 0.3f, 20), Quaternion.Identity)
            .Find<VehicleComponents>()!;
        // The step has both a car in the scene and an id to spawn from. Giving up removes the
        // first, and the second try has to fall back on the id.
        var quest = Begin(QuestType.Repeatable, Step(new ObjectiveUseVehicle { inSceneVehicle = car, vehicleToSpawnID = "saloon" }, z: 30),
            Step(new ObjectiveGoTo(), z: 60));
        Run(0.2f);
        Manager.AbandonActiveQuest();
        Run(0.1f);
        Assert.False(car.Exists());

        Manager.StartQuest(Id);
        Run(0.2f);
        Hero.Find<CarDriver>()!.RunDirectlySitting(quest.ObjectiveData.Vehicle!);
        Run(0.2f);
        Assert.IsType<ObjectiveGoTo>(quest.CurrentObjective);
    }

    [Theory]
    [InlineData("saloon")]
    [InlineData("motorbike")]
    public void What_was_brought_for_a_quest_is_closed_from_all_sides_until_that_is_given_up(string id)
    {
        var ride = Resources.Load<SceneObject>($"Vehicles/{id}")!.Instantiate(new Vector3(0, 0.3f, 30), Quaternion.Identity)
            .Find<VehicleComponents>()!;
        // Two vehicles are asked for and one is brought, so the quest stays open and the doors can
        // be looked at while it runs.
        var yard = Step(new ObjectiveDeliverVehicle { deliveryData = [new() { VehicleType = ride.type, Amount = 2 }] }, z: 30);
        yard.Components.Add(new BoxCollider { isTrigger = true, size = new(16, 4, 10) });
        Begin(QuestType.Repeatable, yard);
        Hero.FindAll<AbstractVehicleDriver>().Find(driver => driver.DriverType == ride.type)!.RunDirectlySitting(ride);
        Run(0.2f);
        ride.KickOffCurrentDriver(relocateCharacter: true, relocateForward: false);
        Transform?[] doors = [ride.handleTrigger, ride.rightHandleTrigger, ride.passengerHandleTrigger];
        // A vehicle may lack one of these handles. Here a missing one counts as closed, and in the
        // last assertion it passes as open, so the same test fits the car and the motorbike.
        RunUntil(() => doors.All(static door => door.OrNull()?.Object.Active != true));
        Manager.AbandonActiveQuest();
        Assert.All(doors, static door => Assert.NotEqual(false, door.OrNull()?.Object.Active));
    }

    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void Whoever_has_to_wreck_a_car_may_drive_off_in_it_unless_it_is_locked(bool isLocked)
    {
        var car = Resources.Load<SceneObject>("Vehicles/saloon")!.Instantiate(new Vector3(0, 0.3f, 20), Quaternion.Identity)
            .Find<VehicleComponents>()!;
        Begin(QuestType.Repeatable, Step(new ObjectiveDestroyVehicle { inSceneVehicle = car, isLocked = isLocked }, z: 30));
        // He is set on the ground at the door handle, so that distance cannot be the reason for a
        // refusal.
        Hero.Transform.Position = car.handleTrigger!.Position with { Y = 0.02f };
        Run(0.5f);
        var driver = Hero.Find<CarDriver>()!;
        Assert.Equal(!isLocked, driver.Runnable(useTargetTrigger: false, checkOpenableVelocity: true));
        Manager.AbandonActiveQuest();
        Run(0.5f);
        Assert.True(driver.Runnable(useTargetTrigger: false, checkOpenableVelocity: true));
    }

    [Theory]
    [InlineData("enemyTank")]
    [InlineData("enemyMech")]
    public void An_errand_sends_a_war_machine_that_the_hero_has_to_destroy(string id)
    {
        World.Place(new SceneObject("Army") { Components = { new AITankSpawner(), new AIMechSpawner() } });
        var place = World.Place(new SceneObject("Place") { Transform = { LocalPosition = new(0, 0.2f, 40) } });
        Begin(QuestType.Repeatable, Step(new ObjectiveDestroyVehicle { vehicleToSpawnID = id, spawnPosition = place.Transform }, z: 30));
        Run(0.5f);
        // Single makes sure that exactly one machine with this id was sent.
        World.FindAll<VehicleComponents>().Single(machine => machine.Settings?.ID == id).health!.Kill(DamageTypes.Explosion, Hero);
        Run(3);
        Assert.Equal([MessageID.Quest.Completed], Told);
    }

    [Fact]
    public void Those_who_attack_can_be_beaten_again_after_a_first_try()
    {
        SceneObject[] men = [Citizen("Gangster", new(10, 0, 10)), Citizen("Gangster", new(-10, 0, 10))];
        var quest = Begin(QuestType.Repeatable, Step(new ObjectiveNPCAttack { npc = men, timeLimit = 1 }),
            Step(new ObjectiveGoTo(), z: 60));
        // One of the two is beaten and the other not when the second is up, so the first try fails
        // with one man left alive.
        men[0].Find<Health>()!.ApplyDamage(9999, DamageTypes.Shot, Hero);
        Run(3.2f);
        Assert.Equal([MessageID.Quest.Failed], Told);

        Manager.StartQuest(Id);
        Run(0.2f);
        // The survivor has to be at it again in the second try, and his death alone must be enough
        // to go on.
        Assert.True(men[1].FindBelow<AggressionTracker>()!.AttackedRecently(1));
        men[1].Find<Health>()!.ApplyDamage(9999, DamageTypes.Shot, Hero);
        Run(0.2f);
        Assert.IsType<ObjectiveGoTo>(quest.CurrentObjective);
    }

    [Fact]
    public void Whoever_belongs_to_a_quest_is_there_again_when_it_begins_anew_though_he_died_or_went_his_way()
    {
        SceneObject[] men = [Citizen("Gangster", new(10, 0, 10)), Citizen("Gangster", new(-10, 0, 10))];
        foreach (var man in men)
            man.Active = false;
        var quest = Begin(QuestType.Repeatable, Step(new ObjectiveSetActive { active = true, objectsOnScene = men }),
            Step(new ObjectiveNPCAttack { npc = men }),
            Step(new ObjectiveAutoDestroyNPC { npc = men }), Step(new ObjectiveGoTo(), z: 60));
        // The cast can be attached only after Begin has made the quest. It is therefore given up
        // once and started again, so that both runs begin with the cast known.
        Manager.AbandonActiveQuest();
        quest.Object.AddUniqueComponent<QuestCast>().members = men;
        // The first run begins with men who are switched off, the second with men who were shot in
        // the first. Both times the fight must be waiting and not already won.
        for (var run = 0; run < 2; run++)
        {
            Manager.StartQuest(Id);
            Run(0.2f);
            Assert.IsType<ObjectiveNPCAttack>(quest.CurrentObjective);
            foreach (var man in men)
                man.Find<Health>()!.ApplyDamage(9999, DamageTypes.Shot, Hero);
            Run(0.2f);
            Assert.IsType<ObjectiveGoTo>(quest.CurrentObjective);
        }
    }

    [Theory]
    [InlineData(DamageTypes.Laser)]
    [InlineData(DamageTypes.Burn)]
    public void Those_of_whom_only_bones_are_left_do_not_stand_there_when_the_fight_is_over(int cause)
    {
        SceneObject[] men = [Citizen("Gangster", new(10, 0, 10)), Citizen("Gangster", new(-10, 0, 10))];
        var quest = Begin(QuestType.Repeatable, Step(new ObjectiveNPCAttack { npc = men }),
            Step(new ObjectiveAutoDestroyNPC { npc = men }), Step(new ObjectiveGoTo(), z: 60));
        foreach (var man in men)
        {
            // They die one after the other, with 2 s for each to turn to bones before the result
            // is looked at.
            man.Find<Health>()!.Kill(cause, Hero);
            Run(2);
        }
        Assert.IsType<ObjectiveGoTo>(quest.CurrentObjective);
        // Destroyed and switched off are both accepted as gone.
        Assert.DoesNotContain(men, static man => man.Exists() && man.ActiveInHierarchy);
    }

    /// <summary>A car that was to be destroyed is; a car that was needed is lost.</summary>
    [Theory]
    [InlineData(true, MessageID.Quest.Completed)]
    [InlineData(false, MessageID.Quest.Failed)]
    public void An_errands_car_that_a_black_hole_swallows_counts_as_destroyed(bool isTarget, string end)
    {
        // The car comes from the pool, so it may be switched off instead of destroyed when it
        // vanishes. The wait further down accepts either.
        var car = ServiceLocator.Get<SmartPooler>()!.Pop(
            Resources.Load<SceneObject>("Vehicles/saloon")!, new(0, 0.3f, 20), Quaternion.Identity).Find<VehicleComponents>()!;
        Begin(QuestType.Repeatable, Step(isTarget
            ? new ObjectiveDestroyVehicle { inSceneVehicle = car } : new ObjectiveUseVehicle { inSceneVehicle = car }, z: 30));
        Run(0.5f);
        var powers = Hero.Find<AbilityManager>()!;
        powers.ClearAllAbilities();
        // The other abilities are cleared first, so that Primary is the black hole and nothing
        // else.
        powers.SetAbility("blackHole", 0);

        powers.Primary!.Activate(car.Transform.Position with { Y = 0 });
        RunUntil(() => !car.Exists() || !car.Object.ActiveInHierarchy);
        Run(3);

        Assert.Equal([end], Told);
    }

    [Fact]
    public void An_errand_does_not_wait_for_ever_for_a_car_that_lies_on_its_roof()
    {
        Begin(QuestType.Repeatable, Step(new ObjectiveUseVehicle { inSceneVehicle = Upturned() }, z: 30));
        // Nothing may be told in the first 4 s, as a car can still be on the roll; after that the
        // quest has to fail within 10 more.
        Run(4);
        Assert.Empty(Told);
        RunUntil(() => Told.Contains(MessageID.Quest.Failed), 10);
    }

    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void A_passenger_is_fetched_in_another_car_unless_the_one_on_its_roof_has_to_get_to_a_garage(bool isNeeded)
    {
        // The steps differ only in the last one: a garage needs this very car, a place to go to
        // does not. So the same wreck ends the quest in one case and is ignored in the other.
        var quest = Begin(QuestType.Repeatable, Step(new ObjectiveUseVehicle { inSceneVehicle = Upturned() }, z: 30),
            Step(new ObjectivePickupPassenger(), z: 60), Step(isNeeded ? new ObjectiveGarage() : new ObjectiveGoTo(), z: 90));
        quest.CurrentObjective!.Finish();
        // These 11 s are longer than the wait after which a car on its roof is given up, so
        // silence means that it no longer matters.
        Run(11);
        Assert.Equal(isNeeded, Told.Contains(MessageID.Quest.Failed));
    }

    [Fact]
    public void Whoever_comes_to_himself_beside_the_errands_car_finds_it_on_its_wheels()
    {
        var car = Upturned();
        var quest = Begin(QuestType.Repeatable, Step(new ObjectiveUseVehicle { inSceneVehicle = car }, z: 30));
        Run(3);
        quest.ObjectiveData.BringVehicle(Hero.Transform);
        // Up is a unit vector, and a Y above 0.9 means that the car leans less than about 26
        // degrees.
        Assert.True(car.Transform.Up.Y > 0.9f);
    }

    /// <summary>
    /// The car is turned by half a circle about its long axis and dropped from 2 m, so it comes
    /// down on its roof.
    /// </summary>
    static VehicleComponents Upturned() => Resources.Load<SceneObject>("Vehicles/saloon")!
        .Instantiate(new Vector3(0, 2, 20), Maths.Euler(0, 0, 180)).Find<VehicleComponents>()!;
}
