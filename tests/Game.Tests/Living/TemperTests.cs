/*
 * Provokes citizens of different temperament and watches which of their AI modules takes over.
 * Citizen fetches a suitable person from the pool and places him on the pavement; blows come from
 * a bot or directly through ApplyDamage with the hero as the culprit. Does then tells what he is
 * up to, and the tests wait for one module to give way to another: flight, fists, gun, patrol or a
 * plain walk.
 */
using Bots;
using Game.Tests.Law;

namespace Game.Tests.Living;

/// <summary>What people in the real city do about a hero who lays hands on them.</summary>
public sealed class TemperTests : EmergencyTest
{
    [Fact]
    public void The_fearful_run_screaming_the_brave_strike_back_and_when_the_hero_comes_back_nobody_remembers()
    {
        var coward = Tough(Citizen(new(-3, 0, 0), AITemperament.Fearful, isArmed: false));
        var bot = new Bot(seed: 1, () => [new Blows(coward)]);
        var scream = coward.FindBelow<FleeAIModule>()!.Find<AudioSource>()!;
        Play(bot, () => Does<FleeAIModule>(coward), 30, "his flight");
        Play(bot, () => scream.IsPlaying, 3, "a scream");
        // The bot that strikes is replaced by one that only lingers, so that the distance comes
        // from the coward's flight.
        bot = new Bot(seed: 1, () => [new Linger()]);
        Play(bot, () => bot.Away(coward) > 25, 15, "a coward far away");

        var (hothead, health) = (Tough(Citizen(new(-3, 0, 0), AITemperament.Brave, isArmed: false)), Hero.Find<Health>()!);
        bot = new Bot(seed: 1, () => [new Blows(hothead)]);
        Play(bot, () => Does<FightAIModule>(hothead), 30, "an angry man");
        // The hero stops striking, so the wait shows whether the man goes on by himself.
        bot = new Bot(seed: 1, () => [new Linger()]);
        Play(bot, () => health.GetCurrentHealth() < 0.9f, 30, "his blows");

        hothead.BelongsToTraffic = false;
        health.Kill(0, null);
        RunUntil(() => !health.Dead(), 15, "the hero's return");
        // Face to face with the hero again, the man must just walk on, and the hero's health must
        // stay full.
        hothead.Transform.Position = Hero.Transform.Position + Hero.Transform.Forward * 3;
        Run(4);
        Assert.True(Does<FreeWalkAIModule>(hothead));
        Assert.Equal(1, health.GetCurrentHealth());
    }

    [Fact]
    public void A_brave_man_with_a_gun_comes_as_near_as_he_has_to_and_shoots_and_strikes_whoever_comes_close()
    {
        // Along the pavement, within earshot.
        var man = Citizen(Hero.Transform.Forward * 8 + Hero.Transform.Right * 20, AITemperament.Brave, isArmed: true);
        var gun = man.Find<ShotController>()!;
        var shots = new List<float>();
        // Includes weapons that are still put away, since he draws one only later.
        foreach (var weapon in man.FindAllBelow<WeaponLauncher>(includeInactive: true))
            weapon.OnShot += () => shots.Add(Vector3.Distance(man.Transform.Position, Hero.Transform.Position));
        man.Find<Health>()!.ApplyDamage(5, DamageTypes.Shot, Hero);
        AIScanner.LastNoiseTime = Time.Now;
        RunUntil(() => shots.Count > 3, 25, "his shots");
        // He may not shoot from farther than his range, nor come closer than 4 units.
        Assert.All(shots, static distance => Assert.InRange(distance, 4, ShotAIModule.ShootableDistance));

        // At 3 units he is too close for shooting: within 2 seconds the gun must rest and the
        // fists take over.
        Hero.Transform.Position = man.Transform.Position + man.Transform.Forward * 3;
        RunUntil(() => Does<FightAIModule>(man) && !gun.Running(), 2, "his fists");
    }

    [Fact]
    public void Whoever_stops_his_car_beside_an_angry_man_is_dragged_out_as_soon_as_the_door_is_open()
    {
        var car = Put("saloon", 30);
        Hero.Transform.Position = car.Transform.Position - car.Transform.Right * 2;
        var man = Citizen(car.Transform.Right * 8, AITemperament.Brave, isArmed: false);
        man.FindBelow<FightAIModule>()!.headStart = 0;
        man.Find<Health>()!.ApplyDamage(5, DamageTypes.Punch, Hero);
        Hero.Find<CarDriver>()!.RunDirectlySitting(car);
        Run(0.1f);
        var hands = man.Find<CarDriver>()!;
        // Set anew below as long as he neither pulls nor can reach the door, so that the 0.8
        // seconds count from the last time it came within reach and not from his first step.
        var begin = Time.Now;
        RunUntil(() =>
        {
            // On his way along the car he may touch the door and lose it again.
            if (!hands.Running() && !hands.Runnable(useTargetTrigger: true, checkOpenableVelocity: false))
                begin = Time.Now;
            return hands.Running();
        }, 18, "his pull");
        Assert.Equal(0.8f, Time.Now - begin, 0.1f);
        RunUntil(() => !car.Driver.Exists(), 5, "an empty seat");
    }

    [Fact]
    public void Who_carried_a_gun_leaves_something_and_nobody_lies_there_longer_than_a_while()
    {
        // The range gives -1, 0 and 1, so they stand 3 units apart and don't share one spot.
        var men = Enumerable.Range(-1, 3).Select(i => Citizen(new(-8, 0, i * 3), AITemperament.Brave, isArmed: true)).ToArray();
        var before = World.FindAll<CollectableItem>().Count;
        foreach (var man in men)
            man.Find<Health>()!.Kill(DamageTypes.Shot, Hero);
        Run(44);
        // At least one thing for the three together and at most three for each, so 1 to 9.
        Assert.InRange(World.FindAll<CollectableItem>().Count - before, 1, men.Length * 3);
        Assert.All(men, static man => Assert.True(man.ActiveInHierarchy));
        // He looks the other way.
        Run(2);
        Assert.All(men, static man => Assert.False(man.ActiveInHierarchy));
    }

    [Fact]
    public void A_patrol_walks_its_round_and_turns_on_a_hero_who_comes_near_on_foot_but_not_in_a_car()
    {
        var car = Put("saloon", 30);
        // Beside the places where cars park.
        PatrolPoint[] round = [Point(new(-8, 0, 0)), Point(new(-8, 0, 5)), Point(new(-8, 0, -5))];
        Hero.Transform.Position = car.Transform.TransformPoint(new(-9, 0.1f, 32));
        var man = Citizen(new(0, 0, 0), AITemperament.Fearful, isArmed: true);
        // He begins at the last point, so the first ones to wait for are 0 and 1.
        man.Transform.Position = round[2].Position;
        var mind = man.FindBelow<AITransitions>()!;
        mind.RegisterPatrolModule(mind.Object.Add<PatrolAIModule>());
        mind.Blackboard.PatrolPoints.AddRange(round);
        mind.Blackboard.IsForceAgressive = true;
        Visits(0, 1);
        // The car stands beside the round, so the hero is now near, yet the patrol has to go on to
        // 2 and 0.
        Hero.Find<CarDriver>()!.RunDirectlySitting(car);
        Visits(2, 0);

        // Only getting out changes anything: on foot in the same place he is attacked.
        Hero.Find<CarDriver>()!.Stop();
        RunUntil(() => Does<ShotAIModule>(man) || Does<FightAIModule>(man), 5, "his attack");

        // Waits for the points one after another, so a wrong order runs out of time, and then
        // makes sure that he is still on patrol.
        void Visits(params int[] points)
        {
            foreach (var next in points)
                RunUntil(() => Vector3.Distance(round[next].Position, man.Transform.Position) < 0.6f, 25, $"the patrol at point {next}");
            Assert.True(Does<PatrolAIModule>(man));
        }

        PatrolPoint Point(Vector3 beside)
        {
            var point = Place(new PatrolPoint { waitForSeconds = new(0.5f, 1) });
            point.Transform.Position = car.Transform.TransformPoint(beside);
            Assert.True(point.ValidatePosition(2));
            return point;
        }
    }

    /// <summary>Of the city's people, on the pavement somewhere beside the hero.</summary>
    SceneObject Citizen(Vector3 beside, AITemperament temperament, bool isArmed)
    {
        // Only walkable ground within 8 units is accepted, so nobody is put on the roadway.
        Assert.True(NavigationMesh.SamplePosition(Hero.Transform.Position + beside, 8, 1 << NavigationAreas.Walkable, out var ground));
        // Takes the first person in the pool who is not in use and whose gun, or lack of one,
        // fits. Those people are inactive, hence the search through inactive objects; First throws
        // if nobody is left.
        var person = World.Find<HumanSpawner>()!.Spawn(World.Find<EnemyPooler>()!.civilPooler!.AllItems.First(
            person => !person.Object.ActiveInHierarchy && person.FindBelow<ShotController>(includeInactive: true)!.HasGuns == isArmed),
            ground.Position)!.Object;
        person.FindBelow<AITransitions>()!.temperament = temperament;
        return person;
    }

    /// <summary>Outlives the combo that fells others.</summary>
    static SceneObject Tough(SceneObject person)
    {
        var health = person.Find<Health>()!;
        health.maxHealth *= 10;
        health.ResetHealth(1);
        return person;
    }

    /// <summary>
    /// A module counts as what he does only while it is enabled and its object active; one that is
    /// missing or inactive throws.
    /// </summary>
    static bool Does<T>(SceneObject person) where T : Component => person.FindBelow<T>()!.IsActiveAndEnabled;

    sealed class Blows(SceneObject victim) : Pastime
    {
        /// <summary>
        /// Longer than the 30 seconds for which the tests wait for an answer to the blows.
        /// </summary>
        public override float Longest => 60;

        public override void Play(Bot bot) => bot.Fight(victim);
    }
}
