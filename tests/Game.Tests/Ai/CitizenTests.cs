/*
 * Checks the everyday life of people on the street: flight and fighting back, falls and crowds,
 * resting places, crawling, rescue, and the clean state in which somebody begins anew. Tests place
 * people with Citizen or Idler, cause an event, and let time pass before they look at module,
 * position or animator flags. Where a fault could show for an instant and vanish again, they
 * advance by one Picture at a time and check after each. The resting tests share the occupation
 * cup, so its movements and things have to stay unchanged.
 */
using App.Fighting;
using App.Powers;
using App.Traffic;

namespace Game.Tests.Ai;

public sealed class CitizenTests : StreetLifeTest
{
    static readonly Occupation cup = new()
    {
        movements = ["Base Layer.StreetMachine.DrinkStanding"], things = [Resources.Load<SceneObject>("Belongings/Cup")!.Find<Held>()!],
    };

    [Fact]
    public void The_fearful_run_from_who_hits_them_and_the_brave_hit_back()
    {
        // Both get the same blow, so that the difference can come only from their temperament.
        var (coward, hothead) =
            (Citizen("Civilian", new(4, 0, 4), AITemperament.Fearful), Citizen("Civilian", new(-4, 0, 4), AITemperament.Brave));
        coward.Find<Health>()!.ApplyDamage(5, DamageTypes.Punch, Hero);
        hothead.Find<Health>()!.ApplyDamage(5, DamageTypes.Punch, Hero);
        Run(8);

        Assert.True(Does<FleeAIModule>(coward) && DistanceToHero(coward) > 25);
        Assert.True(Does<FightAIModule>(hothead) && DistanceToHero(hothead) < 3);
        RunUntil(() => Hero.Find<Health>()!.GetCurrentHealth() < 1, 15);

        foreach (var person in (SceneObject[])[coward, hothead])
        {
            // Calling the aggression off has to end flight and fight alike and bring back the
            // stroll.
            person.FindBelow<AITransitions>()!.SetIsStopAggressive(true);
            Run(1);
            Assert.True(Does<FreeWalkAIModule>(person) && !Does<FightAIModule>(person) && !Does<FleeAIModule>(person));
        }
    }

    [Fact]
    public void Whoever_hits_back_leaves_the_hero_his_turn_again_and_again()
    {
        var hothead = Citizen("Civilian", new(0, 0, 1.2f), AITemperament.Brave);
        var (fists, health) = (hothead.Find<PlayerAnimatorHandler>()!, Hero.Find<Health>()!);
        hothead.Find<Health>()!.ApplyDamage(5, DamageTypes.Punch, Hero);
        RunUntil(() => health.GetCurrentHealth() < 1);

        var (attack, longest) = (0f, 0f);
        // Measures the longest unbroken attack: the time grows while the combo goes on and falls
        // to 0 with a pause. Attacks of 0.6 and 1.1 s with a pause between them give 1.1.
        for (var time = 0f; time < 12; time += Picture)
        {
            Run(Picture);
            attack = fists.ContinueFightCombo ? attack + Picture : 0;
            longest = MathF.Max(longest, attack);
        }

        // The lower limit shows that he attacks at all, the upper one that he pauses within the
        // twelve seconds.
        Assert.InRange(longest, 0.3f, 5);
    }

    [Fact]
    public void A_hero_who_gets_up_has_a_moment_before_the_next_blow_and_no_longer()
    {
        var rowdy = Citizen("Gangster", new(0, 0, 1.2f));
        var (body, blows) = (Hero.Find<RagdollHelper>()!, Hero.Find<HitHandler>()!);
        rowdy.Find<Health>()!.ApplyDamage(5, DamageTypes.Punch, Hero);
        for (var fall = 0; fall < 4; fall++)
        {
            // From the second round on this also shows that the hero's respite ends, as he has to
            // be struck again before his next fall.
            RunUntil(() => blows.Running);
            body.Ragdolled = true;
            RunUntil(() => !body.Ragdolled);
            // Counted from the moment he is no longer limp; no blow may be under way at the end of
            // it.
            Run(0.8f);
            Assert.False(blows.Running);
        }
    }

    [Fact]
    public void Whoever_was_thrown_down_gets_up_and_goes_on()
    {
        var person = Citizen("Civilian", new(0, 0, 12));
        person.Find<RagdollHelper>()!.Ragdolled = true;
        Run(1);
        // Calmed while he still lies there. This must neither start his stroll nor switch on the
        // navigation agent, which would move a limp body.
        person.FindBelow<AITransitions>()!.SetIsStopAggressive(true);
        Assert.False(Does<FreeWalkAIModule>(person) || person.Find<NavigationAgent>()!.Enabled);
        // Long enough to get up; he must then be back on the navigation mesh as well as strolling.
        Run(9);
        Assert.True(Does<FreeWalkAIModule>(person) && person.Find<NavigationAgent>()!.IsOnMesh);
    }

    [Theory]
    [InlineData(3)]
    [InlineData(-2)]
    public void Whoever_is_above_the_street_falls_and_whoever_was_pressed_through_it_comes_back(float height)
    {
        var person = Citizen("Civilian", new(0, 0, 12));
        // 3 lifts him into the air, -2 puts him below the ground; both have to end at height 0.
        person.Transform.Position += Vector3.UnitY * height;
        Run(2);
        Assert.Equal(0, person.Transform.Position.Y, 0.1f);
    }

    [Theory]
    [InlineData(0, 0)]
    [InlineData(0.2f, 0)]
    [InlineData(0.2f, -30)]
    public void A_hero_who_lands_on_somebody_slips_off_his_head(float aside, float speed)
    {
        var person = Citizen("Civilian", new(0, 0, 12));
        Hero.Transform.Position = person.Transform.Position + new Vector3(aside, 4, 0);
        Hero.Find<Body>()!.Velocity = new(0, speed, 0);
        // Looks after every picture, because a person pressed into the ground for a moment could
        // be back up by the end.
        for (var time = 0f; time < 1.5f; time += Picture)
        {
            Run(Picture);
            Assert.InRange(person.Transform.Position.Y, -0.35f, 0.1f);
        }
        // Height 0 means that the hero reached the street and didn't remain standing on the head.
        Assert.Equal(0, Hero.Transform.Position.Y, 0.1f);
    }

    /// <summary>Those who stand and talk are as if rooted.</summary>
    [Theory]
    [InlineData(0)]
    [InlineData(-30)]
    public void A_hero_who_lands_on_a_dense_crowd_slides_down_between_them(float speed)
    {
        // Five rows of five, 0.7 apart. The division of i by 5 is one of integers: number 7 gets
        // column 2 and row 1, so x is 1.4 and z is 12.7.
        for (var i = 0; i < 25; i++)
            Resources.Load<SceneObject>("Citizens/Civilian")!.Instantiate(new(i % 5 * 0.7f, 0, 12 + i / 5 * 0.7f), Quaternion.Identity)
                .Find<RigidbodyHelper>()!.SetKinematic(true, this);
        // The middle between four of them: columns at 1.4 and 2.1, rows at 13.4 and 14.1. With
        // everybody kinematic he can't push them aside and has to find the gap.
        Hero.Transform.Position = new(1.75f, 4, 13.75f);
        Hero.Find<Body>()!.Velocity = new(0, speed, 0);
        Run(1.6f);
        Assert.Equal(0, Hero.Transform.Position.Y, 0.1f);
    }

    [Fact]
    public void Two_on_the_same_spot_step_apart_and_neither_goes_under()
    {
        var (one, other) = (Citizen("Civilian", new(0, 0, 12)), Citizen("Civilian", new(6, 0, 12)));
        // The one is held in place, so the other has to do the stepping aside.
        one.Find<RigidbodyHelper>()!.SetKinematic(true, one);
        // Exactly the same position, which leaves no direction between the two to part along.
        other.Transform.Position = one.Transform.Position;
        for (var time = 0f; time < 1; time += Picture)
        {
            Run(Picture);
            Assert.InRange(other.Transform.Position.Y, -0.25f, 0.25f);
        }
        Assert.True(Vector3.Distance(one.Transform.Position, other.Transform.Position) > 0.4f);
    }

    [Fact]
    public void Panic_leads_across_the_road_and_after_a_fall_people_keep_to_the_pavement_again()
    {
        // He gets nowhere in any step.
        PicturesASecond = StepsASecond;
        var person = Citizen("Civilian", new(0, 0, 12), AITemperament.Fearful);
        var legs = person.Find<NavigationAgent>()!;
        person.Find<Health>()!.ApplyDamage(5, DamageTypes.Punch, Hero);
        // He runs against something.
        for (var time = 0f; time < 1.6f; time += Picture)
        {
            person.Transform.Position = new(0, 0, 12);
            Run(Picture);
        }
        // In panic the road costs nothing extra, so the shortest way may lead across it.
        Assert.Equal(0, legs.GetAreaCost(GroundKinds.Road));

        person.Find<RagdollHelper>()!.Ragdolled = true;
        // No time passes between the fall and this check: the fall itself has to restore the cost.
        Assert.Equal(GroundKinds.RoadCost, legs.GetAreaCost(GroundKinds.Road));
    }

    [Fact]
    public void Whoever_belongs_to_a_bench_sits_there_until_he_is_frightened_and_runs_but_not_past_the_hero()
    {
        var sitters = new List<(SceneObject Person, RestingPlace Place)>();
        // Five benches at -10, -5, 0, 5 and 10, each with a person of its own who starts 3 in
        // front of it.
        for (var x = -10; x <= 10; x += 5)
        {
            var bench = World.Place(Resources.Load<SceneObject>("City/Props/Bench")!.Copy());
            bench.Transform.Position = new(x, 0, 12);
            sitters.Add((Citizen("Civilian", new(x, 0, 9), AITemperament.Fearful), bench.FindBelow<RestingPlace>()!));
            sitters[^1].Person.FindBelow<PastimeAIModule>()!.Settle(sitters[^1].Place);
        }
        Run(60);
        // Sitting and holding the place belong together: a place that still counted as free could
        // be given to somebody else.
        Assert.All(sitters, static one => Assert.True(one.Person.Find<PlayerAnimatorHandler>()!.SitDown && !one.Place.IsFree));

        foreach (var (person, _) in sitters)
            person.Find<Health>()!.ApplyDamage(5, DamageTypes.Punch, Hero);
        Run(7);
        // The fright must release the place too, or the bench would stay taken by somebody who has
        // run away.
        Assert.All(sitters, one =>
            Assert.True(one.Place.IsFree && Does<FleeAIModule>(one.Person) && DistanceToHero(one.Person) > 13));
    }

    [Fact]
    public void Whoever_wants_to_lean_walks_up_to_his_place_before_he_turns_round()
    {
        // Within this distance of the place he may already turn round, so his direction is no
        // longer checked.
        const float step = 0.35f;
        var place = new RestingPlace { occupations = [cup] };
        World.Place(new("Place") { Transform = { LocalPosition = new(0, 0, 13), LocalRotation = Maths.Euler(0, 180) },
            Components = { place } });
        World.Place(new("Places") { Components = { new RestingPlaces() } });
        var person = Idler(new(0, 0, 9));

        // His body becomes kinematic when the last approach begins; the check of his direction
        // starts there.
        RunUntil(() => person.Find<Body>()!.isKinematic);
        // The way is worked out anew after each picture, as he comes nearer. Up to 45 degrees
        // beside it still counts as walking forwards.
        for (var way = place.Transform.Position - person.Transform.Position; way.Length() > step; way = place.Transform.Position
            - person.Transform.Position)
        {
            Assert.InRange(Maths.Angle(person.Transform.Forward, Maths.Flat(way)), 0, 45);
            Run(Picture);
        }
        // Having arrived, he has to end up facing the way the place does.
        RunUntil(() => Maths.Angle(person.Transform.Forward, place.Transform.Forward) < 5);
    }

    [Theory]
    [InlineData(true, "Cup")]
    [InlineData(false, "Helmet")]
    public void Only_who_is_in_trousers_wears_a_helmet_at_the_building_site(bool wearsSkirts, string thing)
    {
        // Both occupations share their movements, so the thing in his hand or on his head is what
        // tells them apart.
        var work = new Occupation
        {
            movements = cup.movements, things = [Resources.Load<SceneObject>("Belongings/Helmet")!.Find<Held>()!], inSkirt = cup,
        };
        World.Place(new("Place") { Transform = { LocalPosition = new(0, 0, 13) },
            Components = { new RestingPlace { occupations = [work] } } });
        World.Place(new("Places") { Components = { new RestingPlaces() } });
        var person = Idler(new(0, 0, 9));
        // Set before any time has passed, so it's in force when he picks his occupation.
        person.FindBelow<PastimeAIModule>()!.wearsSkirts = wearsSkirts;

        RunUntil(() => person.FindBelow<Held>().Exists());
        Assert.StartsWith(thing, person.FindBelow<Held>()!.Object.Name, StringComparison.Ordinal);
    }

    [Theory]
    [InlineData(0)]
    [InlineData(0.3f)]
    [InlineData(-0.45f)]
    public void Whoever_wants_to_lean_where_somebody_stands_waits_and_goes_on_instead_of_pressing_him_into_the_wall(float aside)
    {
        // The wall's front is at z 14, as its centre is 14.5 and it is 1 thick. The place lies 0.4
        // before it, and the officer stands almost exactly there.
        var wall = new BoxCollider { center = new(0, 2, 14.5f), size = new(12, 4, 1) };
        // Equal limits make the stay exactly 4 s instead of a random time.
        var place = new RestingPlace { occupations = [cup], shortestStay = 4, longestStay = 4 };
        World.Place(new("Wall") { Components = { wall } });
        World.Place(new("Place") { Transform = { LocalPosition = new(0, 0, 13.6f), LocalRotation = Maths.Euler(0, 180) },
            Components = { place } });
        World.Place(new("Places") { Components = { new RestingPlaces() } });
        var officer = Resources.Load<SceneObject>("Citizens/Officer")!.Instantiate(new Vector3(aside, 0, 13.65f), Quaternion.Identity);
        // He may settle first, so that his own first movement isn't taken for being pressed.
        Run(0.5f);
        var stands = officer.Transform.Position;
        var person = Idler(new(0, 0, 10));

        // Three stages in order: the place is taken, he begins his approach, and he gives the
        // place up again.
        RunUntil(() => !place.IsFree);
        RunUntil(() => person.Find<Body>()!.isKinematic);
        RunUntil(() =>
        {
            // The condition is evaluated again and again while waiting, so a push is noticed along
            // the way and not just at the end.
            Assert.True(Vector3.Distance(stands, officer.Transform.Position) < 0.05f, $"He was pressed to {officer.Transform.Position}.");
            return place.IsFree;
        }, 12, "his giving up");
        // Having given up, he must be movable by physics again, or he would stay fixed where he
        // stopped.
        Assert.False(person.Find<Body>()!.isKinematic);
    }

    [Fact]
    public void A_new_life_begins_on_two_feet()
    {
        var person = Citizen("Civilian", new(0, 0, 12));
        var crawl = person.Add<CrawlController>();
        crawl.Run();
        Run(0.5f);
        Assert.True(crawl.Running());

        // Nothing runs between the reset and the check, so the reset itself has to end the crawl
        // and its animation.
        person.Find<Resetor>()!.ResetStates();
        Assert.False(crawl.Running() || person.Find<PlayerAnimatorHandler>()!.Crawl);
    }

    [Fact]
    public void Whoever_crawled_to_his_death_gets_up_when_he_is_brought_back()
    {
        var person = Citizen("Civilian", new(0, 0, 12));
        var (health, crawl) = (person.Find<Health>()!, person.Add<CrawlController>());
        (crawl.minCrawlDuration, crawl.maxCrawlDuration) = (1, 1);
        // With both limits at 1 the crawl to his death has a fixed length.
        crawl.Run();
        RunUntil(health.Dead);
        // A second in death before he is revived at half his health; it's the return of health
        // that has to make him get up.
        Run(1);
        health.ResetHealth(0.5f);
        RunUntil(() => !person.Find<RagdollHelper>()!.Ragdolled);
    }

    [Fact]
    public void What_a_wound_has_left_behind_is_not_taken_from_the_next_one_who_bleeds()
    {
        var blood = new SceneObject("Blood") { Components = { new Poolable { autoPushTime = 1 } } };
        var wounds = new[] { Citizen("Civilian", new(0, 0, 12)), Citizen("Civilian", new(4, 0, 12)) }
            .Select(person => person.Find<LimbController>()!).ToArray();
        foreach (var wound in wounds)
        {
            wound.bloodPrefab = blood;
            wound.CutBonePart(HumanBone.LeftLowerArm, null, playFleshGroundHitSounds: false, displayBoneBlood: true);
            // The first wound waits 2 s, longer than the blood's 1 s until it returns to the pool.
            // The second person can then be given that same object, while the first may still
            // remember it.
            Run(wound == wounds[0] ? 2 : 0.1f);
        }

        // The first one's reset must leave the blood alone, since it is the second one's by now;
        // it has to vanish with his reset.
        wounds[0].ResetStates();
        Assert.True(World.FindByName("Blood").Exists());
        wounds[1].ResetStates();
        Assert.False(World.FindByName("Blood").Exists());
    }

    [Fact]
    public void Whoever_stopped_looking_for_the_hero_long_ago_or_is_somebody_else_now_has_to_find_him_anew()
    {
        var eyes = Citizen("Civilian", new(0, 0, 12)).FindBelow<AIScanner>()!;
        eyes.Enabled = true;
        AIScanner.LastNoiseTime = Time.Now;
        // Switched off so that noticing the hero doesn't make him act, and just the scanner is
        // tested.
        eyes.Find<AITransitions>()!.Enabled = false;
        Run(0.9f);
        Assert.True(eyes.HasTrackToPlayer);

        eyes.Enabled = false;
        Run(10);
        // He has strolled on meanwhile.
        eyes.ComponentsRoot.SetPose(new(0, 0, 12), Maths.Euler(0, 180));
        eyes.Enabled = true;
        // Read right after enabling: the old track must be gone before he has looked around again.
        Assert.False(eyes.HasTrackToPlayer);

        AIScanner.LastNoiseTime = Time.Now;
        RunUntil(() => eyes.HasTrackToPlayer);
        // The other way to lose a track: the reset for a new life clears it even though it was
        // fresh.
        eyes.ComponentsRoot.Find<Resetor>()!.ResetStates();
        Assert.False(eyes.HasTrackToPlayer);
    }

    [Fact]
    public void Friends_talk_until_one_of_them_is_frightened_away()
    {
        // Builds one of two places that need company and belong to regulars. They lie 1 apart with
        // opposite yaws, 90 and -90.
        static SceneObject Place(float x, float yaw) => new("Place")
        {
            Transform = { LocalPosition = new(x, 0, 12), LocalRotation = Maths.Euler(0, yaw) },
            Components = { new RestingPlace { needsCompany = true, isForRegulars = true, occupations = [cup] } },
        };
        var corner = World.Place(new SceneObject("Corner") { Children = { Place(-0.5f, 90), Place(0.5f, -90) } });
        var places = corner.FindAllBelow<RestingPlace>();
        var (one, other) =
            (Citizen("Civilian", new(-3, 0, 9), AITemperament.Fearful), Citizen("Civilian", new(3, 0, 9), AITemperament.Brave));
        one.FindBelow<PastimeAIModule>()!.Settle(places[0]);
        other.FindBelow<PastimeAIModule>()!.Settle(places[1]);
        Run(30);
        Assert.All(places, static place => Assert.False(place.IsFree));
        Assert.True(other.FindBelow<Held>().Exists());

        // Just one is struck, yet both places must become free: the other, though brave, loses the
        // company his place needs. The things in their hands have to go as well.
        one.Find<Health>()!.ApplyDamage(5, DamageTypes.Punch, Hero);
        Run(5);
        Assert.All(places, static place => Assert.True(place.IsFree));
        Assert.False(one.FindBelow<Held>().Exists() || other.FindBelow<Held>().Exists());
    }

    [Theory]
    [InlineData("a blow")]
    [InlineData("frost")]
    [InlineData("snowballs")]
    public void A_paramedic_kneels_down_and_brings_the_dead_back(string death)
    {
        var victim = Citizen("Civilian", new(0, 0, 10)).Find<Health>()!;
        // Materials and layer are remembered while he is unharmed, because he must have exactly
        // these again after freezing and revival.
        var (skin, layer) = (victim.FindBelow<SkinnedMeshRenderer>()!, victim.Object.Layer);
        var own = skin.materials;
        // Three ways to die that leave different traces: frozen through, hit by three snowballs
        // half a second apart, or struck down.
        if (death == "frost")
            FreezeThrough(victim.Object);
        else if (death == "snowballs")
            for (var ball = 0; ball < 3; ball++)
            {
                IceCoat.Freeze(victim.Object, Resources.Load<SceneObject>("Effects/IceCrystal")!.Find<GameplayEffect>(), Hero);
                Run(0.5f);
            }
        else
            victim.Kill(DamageTypes.Punch, null);
        RunUntil(victim.Dead);
        Run(1);
        var medic = Citizen("Rescuer", new(6, 0, 12));
        medic.FindBelow<RescuerAIModule>()!.DeathTarget = new(victim);
        // The module has to be at work before the walker is told to follow the body for it.
        Run(0.1f);
        Assert.True(Does<RescuerAIModule>(medic));
        medic.FindBelow<NavmeshWalker>()!.FollowTransform(medic.FindBelow<RescuerAIModule>()!, victim.GetTargetBone(),
            NavmeshWalkerSpeed.Run);
        RunUntil(() => !victim.Dead(), 20);

        // He comes back with half his health, while the medic is still kneeling; the medic walks
        // on later.
        Assert.Equal(0.5f, victim.GetCurrentHealth(), 0.01f);
        Run(0.5f);
        Assert.True(medic.Find<PlayerAnimatorHandler>()!.Rescue);
        Run(12);
        Assert.True(Does<FreeWalkAIModule>(medic));
        Assert.False(victim.Find<RagdollHelper>()!.Ragdolled);
        Assert.True(victim.Find<Animator>()!.speed > 0, "He stands there like a statue.");
        Assert.Equal(own, skin.materials);
        Assert.Equal(layer, victim.Object.Layer);
    }

    [Fact]
    public void Whoever_runs_more_slowly_than_others_runs_straight_away_from_the_hero_too()
    {
        var slow = Citizen("Civilian", new(0, 0.02f, 4), AITemperament.Fearful);
        slow.Find<CharacterControl>()!.m_AnimSpeedMultiplier = 0.88f;
        slow.Find<Health>()!.ApplyDamage(5, DamageTypes.Punch, Hero);
        Run(2);
        // The direction is fixed once, after two seconds of running. Measured afresh every time, a
        // slow turn to the side would go unnoticed.
        var ahead = Maths.SafeNormalize(Maths.Flat(slow.Transform.Position - Hero.Transform.Position));
        for (var second = 0; second < 5; second++)
        {
            var before = slow.Transform.Position;
            Run(1);
            // The dot product counts just the part of the way that leads along that direction: 3 m
            // run at 60 degrees to it count as 1.5 and fail. The message adds the 2 s already run.
            Assert.True(Vector3.Dot(slow.Transform.Position - before, ahead) > 2.5f, $"He turned aside after {second + 2} s.");
        }
    }

    [Fact]
    public void Whoever_runs_for_his_life_has_not_calmed_down_when_the_hero_is_long_gone()
    {
        var person = Citizen("Civilian", new(0, 0, 4), AITemperament.Fearful);
        Keep(person);
        person.Find<Health>()!.ApplyDamage(1, DamageTypes.Punch, Hero);
        Run(1);
        // Puts 110 between them at a stroke; after another 35 s he must still be fleeing.
        Hero.Transform.Position = person.Transform.Position + Vector3.UnitX * 110;
        Run(35);
        Assert.True(Does<FleeAIModule>(person));
    }

    [Fact]
    public void Whose_fright_is_forgotten_while_he_gets_up_walks_on()
    {
        var person = Citizen("Civilian", new(0, 0, 12), AITemperament.Fearful);
        var body = person.Find<RagdollHelper>()!;
        body.Ragdolled = true;
        Run(0.5f);
        // Frightened while he lies there, so the flight can't begin yet and has to wait until he
        // is up.
        person.Find<Health>()!.ApplyDamage(1, DamageTypes.Punch, Hero);
        // Getting up comes after being limp, so both flags must be off before he can be expected
        // to act.
        RunUntil(() => !body.Ragdolled && !body.StandingUp);
        Run(0.2f);
        // In this gap neither module is at work; it is where he would be stuck if the message
        // below didn't set him strolling.
        Assert.False(Does<FreeWalkAIModule>(person) || Does<FleeAIModule>(person));

        ServiceLocator.SendMessage(MessageID.Player.Respawned, this);
        Run(0.2f);
        Assert.True(Does<FreeWalkAIModule>(person));
    }

    /// <summary>Wants nothing but a place to rest, and doesn't stroll away from it first.</summary>
    static SceneObject Idler(Vector3 at)
    {
        var person = Citizen("Civilian", at);
        var mind = person.FindBelow<PastimeAIModule>()!;
        (mind.lookChance, mind.restChance) = (0, 1);
        // Switching off, resetting and switching on again makes him choose anew with the chances
        // just set, in place of whatever he began with when he was placed.
        mind.Enabled = false;
        mind.ResetStates();
        mind.Enabled = true;
        return person;
    }
}
