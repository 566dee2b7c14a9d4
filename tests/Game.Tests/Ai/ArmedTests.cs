/*
 * Puts a man or an officer on the street with the hero, provokes him and checks what he does with
 * his gun, his fists or his legs. A test sets the scene and hooks its counters first, then causes
 * the provocation, lets simulated time pass with Run or RunUntil, and reads the outcome from the
 * module that is at work or from the shots and hits counted. AIScanner.LastNoiseTime is static, so
 * it belongs to no single man, and tests which need him alert over a longer time renew it or set
 * it ahead.
 */
namespace Game.Tests.Ai;

public sealed class ArmedTests : StreetLifeTest
{
    /// <summary>Close by he uses his fists; further off he shoots, and comes nearer first if he has to.</summary>
    [Theory]
    [InlineData(3, false)]
    [InlineData(14, true)]
    [InlineData(24, true)]
    public void A_brave_man_with_a_gun_shoots_at_who_shot_him_unless_he_can_reach_him(float distance, bool shoots)
    {
        // The distance is his z coordinate: at 3 fists are expected, at 14 and 24 the gun.
        var man = Citizen("Gangster", new(0, 0, distance), AITemperament.Brave);
        AIScanner.LastNoiseTime = Time.Now;
        man.Find<Health>()!.ApplyDamage(5, DamageTypes.Shot, Hero);
        Run(1);
        // Comparing both modules at once demands that exactly one of them is at work. At 14 the
        // pair has to be (true, false).
        Assert.Equal((shoots, !shoots), (Does<ShotAIModule>(man), Does<FightAIModule>(man)));

        var hero = Hero.Find<Health>()!;
        RunUntil(() => hero.GetCurrentHealth() < 1, 20);
        // By now the hero has lost health, so the distance is the one from which he really struck
        // or shot.
        Assert.InRange(DistanceToHero(man), 0, shoots ? ShotAIModule.ShootableDistance : 3);
    }

    [Fact]
    public void He_shoots_at_an_even_pace_and_never_runs_out()
    {
        // With so high a maximum a minute of bullets doesn't kill the hero, whose death would end
        // the shooting.
        Hero.Find<Health>()!.maxHealth = 1e6f;
        var man = Citizen("Gangster", new(0, 0, 14), AITemperament.Brave);
        // The gun type is set to the same type that the query below looks for, so the listener
        // hangs on the gun he fires.
        man.FindBelow<ShotAIModule>()!.GunType = GunType.Pistol;
        var shots = new List<float>();
        var gun = man.Find<ShotController>()!.GetAllWeapons().OfType<WeaponLauncher>()
            .First(static gun => gun.GetGunType() == GunType.Pistol);
        gun.OnShot += () => shots.Add(Time.Now);
        // Twelve rounds of five seconds. Damage of zero names the hero as the one who shot without
        // wearing the man down, and the noise is renewed along with it.
        for (var time = 0; time < 60; time += 5)
        {
            man.Find<Health>()!.ApplyDamage(0, DamageTypes.Shot, Hero);
            AIScanner.LastNoiseTime = Time.Now;
            Run(5);
        }
        // Twice AmmoMax is more than one filling holds, so he must have got new ammunition on the
        // way. Sixty shots in sixty seconds is the upper limit.
        Assert.InRange(shots.Count, gun.AmmoMax * 2, 60);
        // Zip pairs a shot with its successor: shots at 10, 11 and 12.5 s give gaps of 1 and 1.5
        // s. The wide upper limit leaves room for longer pauses.
        Assert.All(shots.Zip(shots.Skip(1)), static pair => Assert.InRange(pair.Second - pair.First, 0.98f, 12));
    }

    [Theory]
    [InlineData(0)]
    [InlineData(2.5f)]
    public void He_also_hits_whoever_stands_higher(float height)
    {
        // The box is 1 high and its centre lies 0.5 below the wanted height, so its top is exactly
        // there: for 2.5 it reaches from 1.5 to 2.5.
        World.Place(new("Pedestal") { Components = { new BoxCollider { center = new(0, height - 0.5f, 0), size = new(2, 1, 2) } } });
        // Slightly above the top, so that he doesn't start inside the collider.
        Hero.Transform.Position = new(0, height + 0.05f, 0);
        var (hero, hits, shots) = (Hero.Find<Health>()!, 0, 0);
        hero.maxHealth = 1e6f;
        hero.OnDamage += (_, type, _) => hits += type == DamageTypes.Shot ? 1 : 0;
        var man = Citizen("Gangster", new(0, 0, 14), AITemperament.Brave);
        man.FindBelow<ShotAIModule>()!.GunType = GunType.Pistol;
        // Inactive launchers are included, so a gun he hasn't drawn yet is counted too.
        foreach (var gun in man.FindAllBelow<WeaponLauncher>(includeInactive: true))
            gun.OnShot += () => shots++;
        for (var time = 0; time < 30; time += 5)
        {
            man.Find<Health>()!.ApplyDamage(0, DamageTypes.Shot, Hero);
            AIScanner.LastNoiseTime = Time.Now;
            Run(5);
        }
        // The division is one of integers: of 29 shots more than 4 have to hit. The second
        // condition keeps a handful of lucky shots from passing.
        Assert.True(hits > shots / 6 && shots > 10, $"{hits} of {shots} shots hit.");
    }

    [Theory]
    [InlineData("Gangster")]
    [InlineData("Officer")]
    public void He_aims_over_a_hero_who_was_thrown_away_and_lies_there_and_never_at_the_dead(string kind)
    {
        var (man, health, body) = (Citizen(kind, new(0, 0, 14), kind == "Gangster" ? AITemperament.Brave : null),
            Hero.Find<Health>()!, Hero.Find<RagdollHelper>()!);
        var (shots, hits, farthest) = (0, 0, 0f);
        health.maxHealth = 1e6f;
        // Health is read as a share of the maximum, so 1 makes him whole again after the maximum
        // was raised.
        health.ResetHealth(1);
        health.OnDamage += (_, type, _) => hits += type == DamageTypes.Shot ? 1 : 0;
        man.FindBelow<ShotAIModule>()!.GunType = GunType.Pistol;
        foreach (var gun in man.FindAllBelow<WeaponLauncher>(includeInactive: true))
            gun.OnShot += () =>
            {
                // Both directions are flattened, so aiming above him counts as no deviation; only
                // the angle to the side is measured. The body's whereabouts are used because a
                // thrown body lies elsewhere than the hero's transform.
                var way = Maths.Flat(body.Whereabouts - gun.MissileOuter[0].Position);
                (shots, farthest) = (shots + 1, MathF.Max(farthest, Maths.Angle(way, Maths.Flat(gun.MissileOuter[0].Forward))));
            };
        AIScanner.LastNoiseTime = Time.Now + 30;
        man.FindBelow<AggressionTracker>()!.SetAggresion();
        RunUntil(() => shots > 1, 20);

        // He has to be limp before the throw. The timer of 20 s outlasts the roughly 14 s that the
        // rest of the test takes, so he doesn't get up in between.
        body.Ragdolled = true;
        body.SetRagdollVelocity(new(9, 4, 0));
        Hero.Find<RagdollInteractor>()!.SetStandUpTimer(20);
        // Gives him time to fly and come to rest. The counters are cleared afterwards, since shots
        // at a standing or flying hero say nothing about one who lies there.
        Run(2);
        (shots, hits, farthest) = (0, 0, 0);
        Run(8);
        // Makes sure that the body really lies apart from the transform; otherwise the angle would
        // look right even for a man who aims at the wrong one.
        Assert.InRange(Vector3.Distance(body.Whereabouts, Hero.Transform.Position), 5, 20);
        // Integer division again: of 8 shots at most 2 may hit.
        Assert.True(shots > 3 && hits <= shots / 3 && farthest < 10, $"{hits} of {shots} shots hit, up to {farthest:0} degrees beside.");

        health.Kill(DamageTypes.Shot, man);
        // Lets the man notice the death, so that a shot from that instant isn't held against him.
        Run(0.2f);
        shots = 0;
        Run(4);
        Assert.Equal(0, shots);
    }

    /// <summary>In between he keeps what he has in his hand.</summary>
    [Fact]
    public void He_puts_his_gun_away_only_right_before_the_hero_and_takes_it_again_only_far_from_him()
    {
        var man = Citizen("Gangster", new(0, 0, 14), AITemperament.Brave);
        AIScanner.LastNoiseTime = Time.Now + 10;
        man.FindBelow<AggressionTracker>()!.SetAggresion();
        // The order matters: 7 occurs twice with opposite results, because what counts there is
        // whether he came from 14 or from 3. The cases therefore share one man and can't be run
        // separately.
        foreach (var (distance, shoots) in (ReadOnlySpan<(float, bool)>)[(14, true), (7, true), (3, false), (7, false), (12, true)])
        {
            // Measured from where he stands and looks now, since he may have moved in the step
            // before.
            Hero.Transform.Position = man.Transform.Position + man.Transform.Forward * distance;
            Run(0.1f);
            // The distance stands on both sides just to show in a failure which step it was.
            Assert.Equal((distance, shoots, !shoots), (distance, Does<ShotAIModule>(man), Does<FightAIModule>(man)));
        }
    }

    /// <summary>He has a gun, so it doesn't frighten him that he was shot.</summary>
    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void Whoever_was_thrown_down_uses_his_fists_until_his_hand_is_steady_again(bool wasShot)
    {
        var man = Citizen("Gangster", new(0, 0, 14), AITemperament.Brave);
        var up = 0f;
        // Remembers when he stopped being limp, which is the moment the delay at the end is
        // counted from.
        man.Find<RagdollHelper>()!.OnRaggdolled += isLimp => up = isLimp ? 0 : Time.Now;
        man.Find<RagdollHelper>()!.Ragdolled = true;
        // The shot falls while he is still limp. Without it he is made aggressive further down,
        // after he has got up.
        if (wasShot)
            man.Find<Health>()!.ApplyDamage(5, DamageTypes.Shot, Hero);
        RunUntil(() => !man.Find<RagdollHelper>()!.Ragdolled);
        AIScanner.LastNoiseTime = Time.Now + 10;
        if (!wasShot)
            man.FindBelow<AggressionTracker>()!.SetAggresion();
        // Waits for any of the three modules, so that a wrong first choice fails at once in the
        // next check.
        RunUntil(() => Does<FightAIModule>(man) || Does<ShotAIModule>(man) || Does<FleeAIModule>(man));
        Assert.True(Does<FightAIModule>(man));
        RunUntil(() => Does<ShotAIModule>(man));
        // The gun comes back 2.5 s after he got up; the tenth of a second above that is tolerance.
        Assert.InRange(Time.Now - up, 2.5f, 2.6f);
    }

    [Fact]
    public void Whom_a_dog_has_bitten_shoots_at_the_dog()
    {
        var man = Citizen("Gangster", new(0, 0, 14), AITemperament.Brave);
        var dog = World.Place(new("Dog")
            { Tag = Tags.Dog, Layer = Layers.Enemy, Transform = { LocalPosition = new(3, 0.5f, 22) },
                Components = { new Health { maxHealth = 100 }, new BoxCollider() } });
        // The damage names the dog as its source, which is how he knows whom to turn on.
        man.Find<Health>()!.ApplyDamage(1, DamageTypes.Bite, dog);
        Run(2);
        Assert.Equal((true, dog.Find<Health>()), (Does<ShotAIModule>(man), man.FindBelow<AITransitions>()!.GetTarget()));
        // Having the target isn't enough, he must also have turned to it. Heights are left out,
        // because the dog's position is half a metre up.
        Assert.InRange(Maths.Angle(man.Transform.Forward, Maths.Flat(dog.Transform.Position - man.Transform.Position)), 0, 10);
    }

    [Fact]
    public void Whoever_is_shot_and_has_no_gun_runs_however_brave_he_is()
    {
        // He is made brave so that his running can't come from a fearful temperament.
        var man = Citizen("Civilian", new(0, 0, 10), AITemperament.Brave);
        man.Find<Health>()!.ApplyDamage(5, DamageTypes.Shot, Hero);
        Run(4);
        Assert.True(Does<FleeAIModule>(man) && DistanceToHero(man) > 15);
    }

    [Fact]
    public void Whoever_has_lost_a_leg_crawls_for_some_seconds_and_dies()
    {
        var man = Citizen("Civilian", new(0, 0, 10));
        man.Find<LimbController>()!.CutBonePart(HumanBone.LeftUpperLeg, Hero, playFleshGroundHitSounds: false, displayBoneBlood: false);
        var crawl = man.Find<CrawlController>()!;
        // Checked on both sides of the end: after 6.5 s he still crawls and lives, after 10.5 s he
        // is dead and limp.
        Run(6.5f);
        Assert.True(crawl.Running() && !man.Find<Health>()!.Dead());
        Run(4);
        Assert.True(!crawl.Running() && man.Find<Health>()!.Dead() && man.Find<RagdollHelper>()!.Ragdolled);
    }

    [Fact]
    public void An_officer_looks_into_a_dead_body_until_it_is_gone()
    {
        // Else he would rather go for the hero as soon as he sees him.
        World.Find<CrimeManager>()!.criminalityTresholds = [500];
        var body = Citizen("Civilian", new(0, 0, 14)).Find<Health>()!;
        body.Kill(DamageTypes.Punch, null);
        Run(1);
        var officer = Citizen("Officer", new(5, 0, 14));
        var duty = officer.FindBelow<PoliceAIModule>()!;
        duty.DeathTarget = new(body);
        // The module takes up the body first; then the walker is told to follow it in the module's
        // name.
        Run(0.1f);
        officer.FindBelow<NavmeshWalker>()!.FollowTransform(duty, body.GetTargetBone(), NavmeshWalkerSpeed.Walk);
        Run(10);
        Assert.True(officer.Find<PlayerAnimatorHandler>()!.Investigate);

        // Back in the pool the body is gone for the officer, who has to straighten up within a
        // second and stroll on soon after.
        World.Find<EnemyPooler>()!.Push(body.Transform);
        Run(1);
        Assert.False(officer.Find<PlayerAnimatorHandler>()!.Investigate);
        Run(5);
        Assert.True(Does<FreeWalkAIModule>(officer));
    }

    [Fact]
    public void Whoever_has_lost_the_hand_that_held_his_gun_shoots_no_more()
    {
        Hero.Find<Health>()!.maxHealth = 1e6f;
        var (man, shots) = (Citizen("Gangster", new(0, 0, 14), AITemperament.Brave), 0);
        man.FindBelow<ShotAIModule>()!.GunType = GunType.Pistol;
        foreach (var gun in man.FindAllBelow<WeaponLauncher>(includeInactive: true))
            gun.OnShot += () => shots++;
        AIScanner.LastNoiseTime = Time.Now + 10;
        man.FindBelow<AggressionTracker>()!.SetAggresion();
        // Two shots prove that he could shoot before he loses the hand.
        RunUntil(() => shots > 1);

        man.Find<LimbController>()!.CutBonePart(HumanBone.RightLowerArm, Hero, playFleshGroundHitSounds: false, displayBoneBlood: false);
        // Whatever was under way at the cut may still end; counting starts afresh after it.
        Run(0.5f);
        shots = 0;
        // Provoked anew, so that his silence can't come from having calmed down.
        man.FindBelow<AggressionTracker>()!.SetAggresion();
        Run(10);
        // He must also be alive, as a dead man would shoot no more either.
        Assert.Equal((0, false), (shots, man.Find<Health>()!.Dead()));
    }
}
