/*
 * Covers officers on foot: how they come, find the hero, strike, warn and arrest him, and when
 * they must let him be. Most tests set the stars with Want, put an officer some metres from the
 * hero and wait for a state with RunUntil. Several act inside the condition of that wait, which is
 * how they hold the hero down, deal blows or count time at each check. The helpers at the class's
 * own level read distances, free officers and the text on the screen.
 */
namespace Game.Tests.Law;

public sealed class OfficersTests : EmergencyTest
{
    [Fact]
    public void While_the_hero_is_wanted_more_officers_come_on_foot_and_look_for_him()
    {
        var spawner = World.Find<HumanSpawner>()!;
        var crime = Want(stars: 2);
        spawner.Enabled = true;
        RunUntil(() => Officers().Count() >= 2, 20, "two officers for two stars");
        Assert.All(Officers(), officer => Assert.True(officer.Find<NavigationAgent>()!.Enabled));
        // Either end shows that he was found, since an officer may have a gun or only his hands.
        RunUntil(() => crime.Busted || Hero.Find<Health>()!.GetCurrentHealth() < 1, 60, "an officer who has found him");
        Assert.Empty(Log.Errors);
    }

    [Fact]
    public void While_an_officer_with_a_gun_keeps_the_hero_at_a_distance_another_comes_to_arrest_him()
    {
        var crime = Want(stars: 1);
        // The star must not wear off while the armed officer holds him at bay, as the second one
        // may take up to a minute.
        crime.decreaseCriminalitySpeed = 0;
        Officer(Hero.Transform.Position + new Vector3(0, 0, -15), isArmed: true);
        World.Find<HumanSpawner>()!.Enabled = true;
        RunUntil(() => crime.Busted, 60, "the arrest");
        Assert.Empty(Log.Errors);
    }

    [Fact]
    public void An_officer_behind_the_players_back_hits_him_in_a_busy_street()
    {
        World.Find<Regulars>()!.Enabled = true;
        Want(stars: 1);
        var health = Hero.Find<Health>()!;
        // The health before the shot is kept, so that any loss counts, however small.
        var unhurt = health.GetCurrentHealth();
        Officer(Hero.Transform.Position + new Vector3(0, 0, -15), isArmed: true);
        RunUntil(() => health.GetCurrentHealth() < unhurt, 20, "a shot that hits");
        Assert.Empty(Log.Errors);
    }

    [Fact]
    public void A_police_car_stops_where_the_hero_was_seen_last_and_its_officer_gets_out_to_look_for_him()
    {
        var car = Put("policeCar", 5);
        Crew(car, EnemyType.Police);
        // From within he would never notice him.
        car.FindBelow<AIScanner>(includeInactive: true)!.Enabled = false;
        Want(stars: 3);
        RunUntil(() => !car.Driver.Exists(), 60, "an officer on foot");
        // The car may stop up to 60 metres away; what matters is that it went to him at all and
        // did not empty somewhere else.
        Assert.InRange(Vector3.Distance(car.Transform.Position, Hero.Transform.Position), 0, 60);
        Assert.Empty(Log.Errors);
    }

    [Fact]
    public void An_officer_whose_suspect_is_no_longer_wanted_turns_away()
    {
        Want(stars: 1);
        var officer = Officer(Hero.Transform.Position + new Vector3(0, 0, -8), isArmed: false);
        RunUntil(() => DistanceTo(officer) < 2, 15, "an officer beside him");
        // He may look around before he goes, and more than once.
        officer.FindBelow<PastimeAIModule>(includeInactive: true)!.lookChance = 0;
        Want(stars: 0);
        // He came within 2 metres and has to be more than 5 away, so a mere step aside does not
        // count as leaving.
        RunUntil(() => DistanceTo(officer) > 5, 12, "an officer on his way");
    }

    [Fact]
    public void Police_cars_that_were_shaken_off_leave_the_hero_time_to_get_away()
    {
        var hunt = World.Find<Manhunt>()!;
        Want(stars: 1);
        Run(0.1f);
        World.Find<VehicleSpawner>()!.Enabled = true;
        RunUntil(() => Patrols().Any(), 30, "a police car");
        Run(5);
        foreach (var car in Patrols())
            car.Find<DestroyGameObject>()!.Remove();
        // For 30 seconds the hero is reported each second and still no car may come. After that
        // one has to come within 40, so the pause must also end.
        for (var second = 0; second < 30; second++)
        {
            hunt.Report();
            Run(1);
            Assert.Empty(Patrols());
        }
        RunUntil(() => { hunt.Report(); return Patrols().Any(); }, 40, "the next police car");

        static PoliceCarAI[] Patrols() =>
            [.. World.FindAll<PoliceCarAI>().Where(static car => car.Enabled && car.Find<VehicleComponents>()!.Driver.Exists())];
    }

    float DistanceTo(Resetor officer) => Vector3.Distance(officer.Transform.Position, Hero.Transform.Position);

    static IEnumerable<Transform> Officers()
    {
        // The pooler fills the list handed to it. Officers inside other objects, such as those in
        // cars, are left out.
        var free = new List<Resetor>();
        World.Find<EnemyPooler>()!.policePooler!.GetSpawned(free, includeHumansInOtherObjects: false);
        return free.Select(officer => officer.Transform);
    }

    [Fact]
    public void Whoever_lies_before_an_officer_reads_what_he_can_do_before_he_is_arrested()
    {
        var (law, known) = (Want(stars: 1), new HashSet<string>());
        Officer(Hero.Transform.Position + new Vector3(0, 0, -3), isArmed: false);
        RunUntil(() =>
        {
            // Lines are gathered only while he is still on his feet. Whatever is on the screen
            // later and not among them must have appeared because he is down.
            var isDown = Hero.Find<RagdollHelper>()!.VeryRagdolled;
            if (!isDown)
                known.UnionWith(Lines());
            return isDown;
        }, 60, "a blow that throws him down");
        // Ends with the arrest or with a new line, whichever is first. The check after it makes
        // sure that it was the line.
        RunUntil(() => law.Busted || Lines().Except(known).Any(), 60, "a word about the arrest");
        Assert.False(law.Busted);
        // Looks for a backslash followed by the letter n, which the player would see if a line
        // break in a text were left unresolved.
        Assert.DoesNotContain(Lines(), static line => line.Contains("\\n"));
    }

    [Fact]
    public void Whoever_is_pushed_about_by_an_officers_blows_does_not_resist_his_arrest()
    {
        var (law, hunt, hits, body) = (Want(stars: 1), World.Find<Manhunt>()!, Hero.Find<HitHandler>()!, Hero.Find<RagdollHelper>()!);
        Run(0.1f);
        // A fresh star counts as defiance for a while. The blows must start after that, or the
        // check inside the loop would fail from the beginning.
        RunUntil(() => !hunt.IsDefiant, 10, "the moment when he has given up");
        var officer = Officer(Hero.Transform.Position + new Vector3(0, 0, -3), isArmed: false);
        // Without a respite the next blow can land as soon as the last one is over.
        hits.respite = 0;
        var blows = 0;
        RunUntil(() =>
        {
            // A blow counts only if it was accepted, and none is tried while he still reels or
            // lies. Five of them, or an earlier arrest, end the loop.
            if (!hits.Running && !body.Ragdolled && hits.HandleHit(new() { power = FightHitPower.Stagger }, officer.Transform))
                blows++;
            Assert.False(hunt.IsDefiant);
            return blows == 5 || law.Busted;
        });
        RunUntil(() => law.Busted, 60, "the arrest");
    }

    [Fact]
    public void An_officer_who_had_no_air_during_an_arrest_warns_the_hero_again_before_he_has_him()
    {
        var (law, hunt, body) = (Want(stars: 1), World.Find<Manhunt>()!, Hero.Find<RagdollHelper>()!);
        Run(0.1f);
        RunUntil(() => !hunt.IsDefiant, 10, "the moment when he has given up");
        var officer = Officer(Hero.Transform.Position + new Vector3(0, 0, -2), isArmed: false);
        // He is made limp anew at each picture for 3 seconds, so that he cannot get up and the
        // officer can begin the arrest.
        for (var begin = Time.Now; Time.Now < begin + 3; Run(Picture))
            body.Ragdolled = true;

        var lungs = officer.Find<PlayerAnimatorHandler>()!;
        lungs.Choke = 1;
        Run(4);
        // He is put 1.2 metres in front of the officer, within reach, before the air comes back.
        // If the progress made before the choking still counted, the 2 seconds that follow could
        // be enough for an arrest.
        Hero.Transform.Position = officer.Transform.TransformPoint(new(0, 0, 1.2f));
        lungs.Choke = 0;
        Run(2);

        Assert.False(law.Busted);
    }

    [Fact]
    public void Whoever_has_only_struck_an_officer_sees_a_star_before_that_one_arrests_him()
    {
        var (law, body) = (Want(stars: 0), Hero.Find<RagdollHelper>()!);
        var officer = Officer(Hero.Transform.Position + new Vector3(0, 0, -2), isArmed: false);
        officer.Find<Health>()!.ApplyDamage(1, DamageTypes.Punch, Hero);
        var seconds = 0f;
        RunUntil(() =>
        {
            // He is kept down throughout, so that nothing but the missing star can delay the
            // officer.
            body.Ragdolled = true;
            // Time counts only under a star and returns to 0 without one. An arrest that comes
            // before the star, or together with it, stays below the 1 second asked for.
            seconds = law.StarCount > 0 ? seconds + Picture : 0;
            return law.Busted;
        }, 30, "the arrest");
        Assert.InRange(seconds, 1, 30);
    }

    /// <summary>What is written on the screen, without counters.</summary>
    static IEnumerable<string> Lines() =>
        World.FindAll<Label>().Where(static label => label.text.Length > 12 && label.text.Contains(' ')).Select(static label => label.text);

    [Fact]
    public void An_officer_who_was_there_when_a_boss_died_is_after_whoever_earns_new_stars()
    {
        var officer = Officer(Hero.Transform.TransformPoint(new(0, 0, 6)), isArmed: true);
        var boss = World.Find<BossManager>()!.SpawnBoss("karcinomorph");
        // The boss does not have to be active at once, and the blow is meant for one who is.
        RunUntil(() => boss.Object.Active);
        boss.Health!.ApplyDamage(1e6f, DamageTypes.Shot, Hero);
        Run(1);

        Want(stars: 3);

        // Fists or gun, either will do, as the officer may choose by distance.
        RunUntil(() => officer.FindBelow<FightAIModule>(includeInactive: true)!.Enabled
            || officer.FindBelow<ShotAIModule>(includeInactive: true)!.Enabled, 10, "an officer who does his duty");
    }

    /// <summary>He obeys no key there, so that he could neither get up nor run.</summary>
    [Fact]
    public void Nobody_is_knocked_down_or_arrested_while_he_chooses_at_a_counter()
    {
        World.Find<FirstErrand>()!.CancelInvokes();
        var counter = World.FindAll<ShoppingZone>().Find(static zone => zone.GetPanelType() == PanelType.GunShop)!.Transform;
        Hero.Transform.SetPose(counter.Position + new Vector3(0, 0.3f, 0), counter.Rotation);
        Run(1);
        Hands.Tap(Key.E);
        // The panel must be open before he becomes wanted, since the test is about somebody who
        // already stands at the counter.
        RunUntil(static () => World.Find<ViewsManager>()!.CompareActiveViewType(PanelType.GunShop));

        var crime = Want(stars: 2);
        Officer(Hero.Transform.Position - counter.Forward * 5, isArmed: false);
        Officer(Hero.Transform.Position - counter.Forward * 6, isArmed: false);
        // Both conditions are checked after every second, so a fall from which he has recovered by
        // the end is not likely to be missed.
        for (var second = 1; second <= 40; second++)
        {
            Run(1);
            Assert.False(Hero.Find<RagdollHelper>()!.Ragdolled, $"He lies there after {second} seconds.");
            Assert.False(crime.Busted, $"He is arrested after {second} seconds.");
        }
    }
}
