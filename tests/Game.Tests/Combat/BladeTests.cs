/*
 * Plays fights with katanas, knives and the chainsaw, and checks damage, animation states, sounds
 * and what becomes of the victim. Most tests follow one path: Own puts the weapon into the save,
 * Meet brings the hero, Draw takes the weapon in hand, a pressed key starts the swing, and Run
 * lets the time pass in which it lands. Some call MeleeWeaponController directly, where the blow
 * itself is not in question. Those with "Heron" are about katanas that belong to the heroine
 * herself and need not be owned through the save.
 */
using App.Butcher;
using App.Effects;
using App.Weapons;

namespace Game.Tests.Combat;

public sealed class BladeTests : CombatTest
{
    [Theory]
    [InlineData(GunType.DoubleKatana)]
    [InlineData(GunType.DoubleKnives)]
    [InlineData(GunType.Chainsaw)]
    public void A_swing_cuts_and_only_while_it_lasts(GunType type)
    {
        Own(type, 0, 0);
        var (hero, victim) = (Meet(), Opponent(new(0, 0, 1), health: 10000));
        var cuts = 0;
        // Only damage dealt by the hero is counted, so a fall or anything else can't pass for a
        // cut.
        Of<Health>(victim).OnDamage += (_, _, by) => cuts += by == hero ? 1 : 0;
        Run(0.3f);
        Of<WeaponInventory>(hero).SetControllers(type);
        Run(1.5f);
        // The blades have been out for a second and a half within reach of him, so touching alone
        // must not hurt.
        Assert.Equal(0, cuts);

        Press(Key.MouseLeft);
        Run(2);

        // More than one cut is allowed, since a single swing may land several times, but a blade
        // that cuts in each picture would go far beyond three.
        Assert.InRange(cuts, 1, 3);
    }

    /// <param name="isCrime">He isn't one of those whom an errand sends against the hero.</param>
    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void Katanas_bring_stars_only_where_fists_would(bool isCrime)
    {
        var law = Place(new CrimeManager());
        Own(GunType.DoubleKatana, 0, 0);
        var (hero, man) = (Meet(), Resources.Load<SceneObject>("Citizens/Civilian")!.Instantiate(new(0, 0, 1), Maths.Euler(0, 180)));
        (man.Find<Health>()!.MaxHealth, man.FindBelow<AggressionTracker>()!.IgnoreCrimeReporting) = (1e6f, !isCrime);
        // The argument is a share of MaxHealth, so this has to follow the line that raises it; 1
        // fills him up to the million compared with below.
        man.Find<Health>()!.ResetHealth(1);
        Draw(hero, GunType.DoubleKatana);
        // Cleared only once the blade is drawn, so that whatever is counted afterwards comes from
        // the swing.
        law.SetCrime(0);

        Press(Key.MouseLeft);
        Run(1);

        // The blow must have landed, or the case without stars would pass by a miss.
        Assert.True(HealthOf(man) < 1e6f);
        Assert.Equal(isCrime, law.CriminalityValue > 0);
    }

    [Theory]
    [InlineData(GunType.DoubleKatana)]
    [InlineData(GunType.DoubleKnives)]
    [InlineData(GunType.Chainsaw)]
    public void Heavy_hands_cut_deeper(GunType type)
    {
        Own(type, 0, 0);
        var (hero, victim, deepest) = (Meet(), Opponent(new(0, 0, 1), health: 10000), 0f);
        // Keeps the hardest of the blows, as one swing may deal several and they need not be
        // equal.
        Of<Health>(victim).OnDamage += (damage, _, _) => deepest = MathF.Max(deepest, damage);
        var agent = Of<PlayerAgent>(hero);
        agent.Saves.skillPoints = 3;
        // Upgrades until the skill takes no more or the points are spent, with a picture between
        // the steps.
        while (agent.SkillsManager.TryUpgrade("heavyHands", out _))
            Run(Picture);
        Draw(hero, type);

        Press(Key.MouseLeft);
        Run(2);

        // The skill fully learned is worth half as much again: a blade with damage 40 would have
        // to reach 60.
        Assert.Equal(1.5f * ((Blade)Of<MeleeWeaponController>(hero).GetWeapon()!).damage, deepest, 0.1f);
    }

    [Theory]
    [InlineData(false, 1.2f)]
    [InlineData(true, 2.6f)]
    public void Knives_in_the_hands_hold_nobody_on_the_ground(bool sprints, float height)
    {
        Own(GunType.DoubleKnives, 0, 0);
        var hero = Meet();
        Draw(hero, GunType.DoubleKnives);
        Hands.Hold(Key.W);
        if (sprints)
            Hands.Hold(Key.LeftShift);
        Run(1);

        Press(Key.Space);

        // The jump has to carry him above the height given for his pace, 1.2 metres when walking
        // and 2.6 when sprinting, which a hero held down by his weapon would not reach.
        RunUntil(() => hero.Transform.Position.Y > height, 1.5f);
        Hands.Release(Key.W);
        Hands.Release(Key.LeftShift);
        // With the keys let go he must also come to rest, and not hang in a state of the jump.
        RunUntil(() => StateOf(hero) == "Idle", 3);
    }

    [Theory]
    [InlineData(GunType.DoubleKatana)]
    [InlineData(GunType.DoubleKnives)]
    [InlineData(GunType.Chainsaw)]
    public void Who_lies_on_the_ground_is_found_and_cut(GunType type)
    {
        Own(type, 0, 0);
        var (hero, victim) = (Meet(), Opponent(new(0.5f, 0, 0.8f), health: 1000));
        Draw(hero, type);
        // The second that follows lets the body fall and settle before anybody looks for it on the
        // ground.
        Of<RagdollHelper>(victim).Ragdolled = true;
        Run(1);

        Press(Key.MouseLeft);
        Run(0.1f);
        // Asked this early because the state passes with the swing; the wound is looked for only a
        // second later.
        Assert.Equal("GroundAttack", StateOf(hero));
        Run(1);

        Assert.True(HealthOf(victim) < 1000);
    }

    [Fact]
    public void Whoever_belongs_to_an_errand_is_cut_where_he_lies_like_others()
    {
        Own(GunType.DoubleKatana, 0, 0);
        var (hero, victim) = (Meet(), Opponent(new(0.5f, 0, 0.8f), health: 1000));
        // Under a parent he is no longer the root of his own hierarchy, so a search that takes the
        // root for the victim would find the errand instead.
        victim.SetParent(World.Place(new SceneObject("Errand")));
        Draw(hero, GunType.DoubleKatana);
        Of<RagdollHelper>(victim).Ragdolled = true;
        Run(1);

        Press(Key.MouseLeft);
        Run(0.1f);

        Assert.Equal("GroundAttack", StateOf(hero));
    }

    /// <param name="later">Seconds from the first blow to the second: he lies, or is getting up.</param>
    [Theory]
    [InlineData(1)]
    [InlineData(3)]
    public void Whoever_is_struck_again_where_he_lies_out_cold_gets_up_once_and_stays_on_his_feet(float later)
    {
        // The opponent stands three metres off and the fall is called for directly, so no blade
        // has to reach him.
        var (blades, victim) = (Of<MeleeWeaponController>(Meet()), Opponent(new(0, 0, 3), health: 1000));
        var body = Of<PlayerAnimatorHandler>(victim);
        Run(0.3f);
        blades.TryDoKOFall(body);
        Run(later);
        blades.TryDoKOFall(body);
        RunUntil(() => StateOf(victim) == "Grounded", 15);

        // Looks at each picture for two seconds, as a short second fall could be over again by the
        // end.
        for (var time = 0f; time < 2; time += Picture)
        {
            Run(Picture);
            Assert.NotEqual("Fall", StateOf(victim));
        }
    }

    [Fact]
    public void Whoever_was_stabbed_where_he_lay_gets_up_and_stays_on_his_feet()
    {
        Own(GunType.DoubleKatana, 0, 0);
        var (hero, victim) = (Meet(), Opponent(new(0.5f, 0, 0.8f), health: 1000));
        Draw(hero, GunType.DoubleKatana);
        var ragdoll = Of<RagdollHelper>(victim);
        ragdoll.Ragdolled = true;
        Run(1);
        // The knockout comes on top of a body that is limp already, which must not leave a fall
        // waiting for when he gets up.
        Of<MeleeWeaponController>(hero).TryDoKOFall(Of<PlayerAnimatorHandler>(victim));

        RunUntil(() => !ragdoll.Ragdolled, 15);

        for (var time = 0f; time < 2; time += Picture)
        {
            Run(Picture);
            Assert.NotEqual("Fall", StateOf(victim));
        }
    }

    [Theory]
    [InlineData(120)]
    [InlineData(240)]
    public void Whoever_lies_farther_away_than_the_chainsaw_reaches_is_stepped_up_to_and_cut(float yaw)
    {
        Own(GunType.Chainsaw, 0, 0);
        var (hero, victim) = (Meet(), Opponent(new(0, 0, 20), yaw, health: 1000));
        Draw(hero, GunType.Chainsaw);
        Of<RagdollHelper>(victim).Ragdolled = true;
        // Keeps him down for a minute, so that all the swings below, up to six seconds of them,
        // meet someone lying.
        Of<RagdollInteractor>(victim).SetStandUpTimer(60);
        Run(1.6f);
        // Measured from where the body came to rest, since falling may have carried it away from
        // where he was placed. Y is set to 0 to keep the hero on the ground, 1.6 metres short of
        // him.
        hero.Transform.Position = victim.Whereabouts with { Y = 0 } - Vector3.UnitZ * 1.6f;
        Run(0.3f);

        // Four tries at most, ended by the first wound, because stepping up may use up a swing.
        for (var swing = 0; swing < 4 && HealthOf(victim) == 1000; swing++)
        {
            Press(Key.MouseLeft);
            Run(1.5f);
        }

        Assert.True(HealthOf(victim) < 1000);
        var place = hero.Transform.Position;
        Run(1);
        // Once he has cut he must stand still; five centimetres in a second are allowed.
        Assert.Equal(0, Vector3.Distance(place, hero.Transform.Position), 0.05f);
    }

    [Fact]
    public void Who_still_stands_is_struck_before_the_dead_at_his_feet()
    {
        Own(GunType.DoubleKnives, 0, 0);
        // The living one is farther off and on the opposite side from the dead one, so neither
        // distance nor direction speaks for him, only that he stands.
        var (hero, dead, alive) = (Meet(), Opponent(new(0, 0, 0.8f)), Opponent(new(0, 0, -1.3f), yaw: 0, health: 1000));
        Of<Health>(dead).ApplyDamage(1000, 0, null);
        Run(1.5f);
        // The limp body may have rolled anywhere, so its hips are put back to where a search on
        // the ground would find them.
        dead.Find<RagdollHelper>()!.HipsTransform.Position = new(0, 0.2f, 0.6f);
        Draw(hero, GunType.DoubleKnives);

        Press(Key.MouseLeft);
        Run(1);

        Assert.True(HealthOf(alive) < 1000);
    }

    [Fact]
    public void Whom_the_chainsaw_leaves_weak_crawls_screams_and_dies()
    {
        Own(GunType.Chainsaw, 0, 0);
        var (hero, victim) = (Meet(), Resources.Load<SceneObject>("Citizens/Civilian")!.Instantiate(new(0, 0, 1), Maths.Euler(0, 180)));
        Of<Health>(victim).MaxHealth = 10000;
        // He doesn't fight back.
        victim.FindBelow<AITransitions>(includeInactive: true)!.Object.Active = false;
        Draw(hero, GunType.Chainsaw);
        for (var swing = 0; swing < 20 && !IsCrawling(); swing++)
        {
            // Weak, but not so soon dead; and within reach again.
            Of<Health>(victim).ResetHealth(0.3f);
            victim.Transform.Position = hero.Transform.TransformPoint(new(0, 0, 1));
            Press(Key.MouseLeft);
            // Waits picture by picture and stops as soon as he crawls, so that the time measured
            // below starts with the crawling.
            for (var wait = 0f; wait < 2 && !IsCrawling(); wait += Picture)
                Run(Picture);
        }
        Assert.True(IsCrawling());

        var (time, hasScreamed) = (0f, false);
        // The limit of 11 lies above the range allowed below, so a victim who doesn't die fails
        // there instead of running on.
        for (; time < 11 && !Of<Health>(victim).Dead(); time += Picture)
        {
            Run(Picture);
            // Gathered on the way, since the scream may be over by the time he is dead.
            hasScreamed |= victim.FindBelow<ThrowOutVictimSounds>()!.IsScreaming();
        }
        Assert.InRange(time, 6.9f, 10.1f);
        Assert.True(hasScreamed && Of<RagdollHelper>(victim).Ragdolled);

        // He may have no CrawlController at all, which counts as not crawling.
        bool IsCrawling() => victim.Find<CrawlController>().OrNull()?.Running() == true;
    }

    [Fact]
    public void A_second_blade_hurts_again_until_it_counts_as_a_hit_of_its_own()
    {
        var (hero, victim) = (Meet(), Opponent(new(0, 0, 1)));
        var hits = Of<MeleeWeaponController>(hero);
        // These are never placed in the world; they only tell the two blades apart for the list of
        // targets.
        var (left, right) = (new SphereCollider(), new SphereCollider());
        Run(0.1f);

        hits.DoHitBaseEffect(victim, left, displayBlood: false);
        hits.DoHitBaseEffect(victim, right, displayBlood: false);
        // Straight after the left blade, the right one is not entered as a hit of its own; after
        // 0.6 seconds more it is.
        Assert.Equal((true, false), (hits.IsTargetInTargetList(victim, left), hits.IsTargetInTargetList(victim, right)));

        Run(0.6f);
        hits.DoHitBaseEffect(victim, right, displayBlood: false);
        Assert.True(hits.IsTargetInTargetList(victim, right));
    }

    [Fact]
    public void A_chainsaw_screams_at_each_cut_and_idles_again_also_after_one_that_was_broken_off()
    {
        Own(GunType.Chainsaw, 0, 0);
        var hero = Meet();
        for (var cut = 1; cut <= 2; cut++)
        {
            Draw(hero, GunType.Chainsaw);
            // Looked up anew in each round, after the weapon is drawn. The last source is the one
            // that runs at idle, the one before it runs while cutting.
            var motors = hero.FindBelow<ChainsawSound>()!.FindAll<AudioSource>();
            RunUntil(() => motors[^1].IsPlaying && motors[^1].volume > 0.5f, 3);
            Hands.Hold(Key.MouseLeft);
            RunUntil(() => motors[^2].IsPlaying && motors[^2].volume > 0.3f, 1);
            Hands.Release(Key.MouseLeft);
            // Puts the saw away right after the button is let go, in the midst of the cut; the
            // second round then shows that the idle sound comes back.
            Of<WeaponInventory>(hero).SetControllers(GunType.Unknown);
            Run(1);
        }
    }

    [Fact]
    public void A_hero_with_katanas_of_her_own_draws_them_for_fights_and_carries_them_when_she_holds_another_weapon()
    {
        Own(GunType.Pistol, 12, 12);
        var (hero, victim) = (Meet(who: "Heron"), Opponent(new(0, 0, 1.3f), health: 1000));
        // These are fetched once and asked again after each change of weapon, so they have to stay
        // the same objects throughout.
        var blades = Of<KatanaSheaths>(hero).blades;
        Run(0.5f);
        Assert.False(AreDrawn());

        Press(Key.MouseLeft);
        RunUntil(() => HealthOf(victim) < 1000, 3);
        Assert.True(AreDrawn());
        Assert.Contains("DoubleKatana", Of<Animator>(hero).GetClip()!.Name);

        Run(1.5f);
        Draw(hero, GunType.Pistol);
        Assert.False(AreDrawn());
        // With no other weapon in hand her own katanas serve again, and the next press draws them.
        Draw(hero, GunType.Unknown);
        Press(Key.MouseLeft);
        Assert.True(AreDrawn());

        bool AreDrawn() => Array.TrueForAll(blades, static blade => blade.IsActiveAndEnabled);
    }

    [Fact]
    public void The_tips_of_drawn_katanas_stay_off_the_ground()
    {
        // Measured along the blade's own Z axis from its origin, so the point tested below is the
        // tip.
        const float Length = 0.92f;
        var hero = Meet(who: "Heron");
        Of<Animator>(hero).alwaysPosed = true;
        Run(0.5f);
        Press(Key.MouseLeft);
        // No key is released between the rounds, so they add up: standing, then walking, then W
        // and shift together for running.
        foreach (var pace in (Key[])[Key.None, Key.W, Key.LeftShift])
        {
            Hands.Hold(pace);
            for (var time = 0f; time < 1.2f; time += Picture)
            {
                Run(Picture);
                Assert.All(Of<KatanaSheaths>(hero).blades, static blade =>
                    Assert.InRange(blade.Transform.TransformPoint(new(0, 0, Length)).Y, 0.1f, 4));
            }
        }
    }

    [Fact]
    public void Whoever_was_turned_to_stone_has_katanas_of_her_own_again()
    {
        var stones = Place(new TurnToStoneManager { turnToStonePreffabEffect = Resources.Load<SceneObject>("Powers/Petrifaction") });
        var hero = Meet(who: "Heron");
        Run(0.5f);

        stones.TurnToStone(hero, damage: 1);
        Run(0.5f);
        // While she is stone her own weapon is switched off; it has to come back when the stone
        // goes, within four seconds.
        Assert.False(Of<ShotController>(hero).defaultWeapon!.Active);

        RunUntil(() => Of<ShotController>(hero).defaultWeapon!.Active, 4);
    }

    [Theory]
    [InlineData(GunType.DoubleKatana, "City/Props/Mailbox", true)]
    [InlineData(GunType.DoubleKatana, "City/Props/NewsBoxes", true)]
    [InlineData(GunType.Chainsaw, "City/Props/SwitchBox", true)]
    [InlineData(GunType.DoubleKatana, "City/Props/Lamp", false)]
    public void Blades_knock_over_what_is_no_taller_than_a_man(GunType blade, string prop, bool falls)
    {
        Own(blade, 0, 0);
        var (hero, thing) = (Meet(), Resources.Load<SceneObject>(prop)!.Instantiate(new(0, 0, 1.1f), Quaternion.Identity));
        Draw(hero, blade);

        Hands.Hold(Key.MouseLeft);
        Run(4);

        // The Y of its up vector is the cosine of its tilt, so below 0.5 it leans by more than 60
        // degrees.
        Assert.Equal(falls, thing.Transform.Up.Y < 0.5f);
    }

    [Fact]
    public void Whomever_a_heroine_strikes_with_katanas_of_her_own_reels_and_her_dogs_hear_of_it()
    {
        var (victim, tellsDogs) = (Opponent(new(0, 0, 1), health: 10000), false);
        Meet(who: "Heron");
        Run(0.5f);
        // Subscribed before the blow, or the message would be gone by the time anyone listened.
        ServiceLocator.SubscribeMessage(MessageID.Player.MeeleAttackDone, this, (_, _) => tellsDogs = true);

        Press(Key.MouseLeft);

        RunUntil(() => Of<App.Fighting.HitHandler>(victim).Running, 1);
        Assert.True(tellsDogs);
    }
}
