/*
 * Plays fights between the hero and a boss on the small ground that BossTest sets up. Most tests
 * use Call, which returns once the boss has arrived and finished roaring, then arrange positions
 * or deal damage and wait for the effect. Health, crime, money and the boss display are read from
 * the live components, so the order of placing, calling and hurting matters. RunUntil waits for
 * things whose moment depends on the boss's own decisions, while Run with fixed seconds pins exact
 * timings.
 */
using App.AI;
using App.Bosses;
using App.Minigames.TriggerZones;
using Content.Money;

namespace Game.Tests.Bosses;

public sealed class BossFightTests : BossTest
{
    [Fact]
    public void The_player_calls_a_boss_who_arrives_after_a_quarter_of_the_shot_and_roars_first()
    {
        var zone = World.Find<SpawnBossTriggerZone>()!;

        // The test enters the zone directly instead of walking the hero into it. The boss is known
        // to the manager at once, but stays inactive until his arrival between 1.9 and 2.1 s
        // later.
        zone.Enter(new());

        var boss = Manager.Boss!;
        Assert.False(zone.Object.Active);
        Run(1.9f);
        Assert.False(boss.Object.Active || Manager.ShowsBossStats);
        Run(0.2f);
        Assert.True(boss.Object.Active && Manager.ShowsBossStats);
        Run(0.4f);
        // The state path is made of names joined by dots, and only the last one tells the
        // animation.
        Assert.Equal("Roar", boss.Find<Animator>()!.GetState().Path.Split('.')[^1]);
        Assert.Equal(boss.Settings.health, boss.Health!.GetCurrentHealthNumeric());
    }

    [Fact]
    public void He_comes_up_to_the_hero_and_strikes_him_down()
    {
        Call("karcinomorph");
        var full = HeroHealth.GetCurrentHealthNumeric();

        RunUntil(() => HeroHealth.GetCurrentHealthNumeric() < full);

        Assert.True(Hero.Find<RagdollHelper>()!.Ragdolled);
    }

    [Theory]
    [InlineData("karcinomorph")]
    [InlineData("twinsting")]
    [InlineData("gravelKing")]
    public void On_a_roof_the_hero_is_not_safe_from_him(string id)
    {
        // The box is 12 m high around y = 6, so its roof lies at 12 and the hero stands just above
        // it.
        World.Place(new SceneObject("House")
        {
            Layer = Layers.Climbable, Transform = { LocalPosition = new(0, 6, -18) }, Components = { new BoxCollider { size = new(12) } },
        });
        Hero.Transform.Position = new(0, 12.02f, -18);
        Call(id);
        var full = HeroHealth.GetCurrentHealthNumeric();
        RunUntil(() => HeroHealth.GetCurrentHealthNumeric() < full);
        // The body must still be up near the roof when he is struck. This rules out a hero who
        // first fell down and was hit in the street.
        Assert.True(Hero.Find<RagdollHelper>()!.Whereabouts.Y > 10);
    }

    [Theory]
    [InlineData("karcinomorph")]
    [InlineData("twinsting")]
    [InlineData("gravelKing")]
    public void He_strikes_at_whoever_stands_on_a_kiosk_beside_him(string id)
    {
        // The kiosk is 3.6 m high around 1.8, so its top is at 3.6. Its front side is at z = -11,
        // 2.5 m from where the boss is set down.
        World.Place(new SceneObject("Kiosk")
        {
            Layer = Layers.Climbable, Transform = { LocalPosition = new(0, 1.8f, -12) },
            Components = { new BoxCollider { size = new(2, 3.6f, 2) } },
        });
        var boss = Call(id);
        var full = HeroHealth.GetCurrentHealthNumeric();
        // Warp moves him through his navigation agent, so the agent's own position stays in step
        // with his transform.
        boss.Find<NavigationAgent>()!.Warp(new(0, 0, -8.5f));
        Hero.Transform.Position = new(0, 3.65f, -12);
        RunUntil(() => HeroHealth.GetCurrentHealthNumeric() < full, 10);
    }

    [Fact]
    public void Behind_a_shield_that_absorbs_he_takes_no_harm()
    {
        var boss = Call("karcinomorph");
        var shield = boss.Find<BossAbilityManager>()!.CreateAbility("mechShield", 1)[0];
        shield.Activate(boss.Transform.Position);
        boss.Health!.ApplyDamage(5000, DamageTypes.Shot, Hero);
        // The shield must still be running, or the full health would not show that it absorbed the
        // 5000.
        Assert.Equal((true, boss.Settings.health), (shield.IsRunning, boss.Health.GetCurrentHealthNumeric()));
    }

    [Fact]
    public void His_death_pays_calms_the_city_and_leaves_the_body_for_a_while()
    {
        var boss = Call("karcinomorph");
        // Experience is added before the values are noted, so the level gained from it is part of
        // the start and only the boss's 2000 are counted afterwards.
        Hero.Find<PlayerAgent>()!.ExperienceManager.AddExperience(1500);
        var (money, experience) = (Save.score, Save.experience);
        World.Find<CrimeManager>()!.SetCrime(300);

        // Nobody is named as the attacker, and the hero is paid all the same.
        boss.Health!.ApplyDamage(1e6f, DamageTypes.Shot, null);
        Run(0.1f);

        Assert.Equal(money + Economy.Boss, Save.score);
        Assert.Equal(experience + 2000, Save.experience);
        // Skill points follow from the total experience: the level reached times the points per
        // level, not just the levels gained by this death.
        Assert.Equal(ExperienceManager.GetLevelFromExperience(Save.experience)
            * SettingsManager.GameSettings.PlayerExpSettings.SkillPointsPerLevel, Save.skillPoints);
        Assert.Equal(0, World.Find<CrimeManager>()!.CriminalityValue);
        Assert.False(Manager.ShowsBossStats);
        // The body is still there 14.1 s after the blow and gone after 15.6 s.
        Run(14);
        Assert.True(boss.Object.Active);
        Run(1.5f);
        Assert.False(boss.Object.Active);
    }

    [Fact]
    public void Whoever_got_away_from_him_has_his_screen_for_other_things()
    {
        Call("karcinomorph");
        Assert.True(Manager.ShowsBossStats);

        // No frame runs between the move and the check, so the answer must follow the hero's
        // position at once. This place is about 166 m from where the boss arrives, the next one
        // about 75 m, which still counts as near.
        Hero.Transform.Position = new(110, 0.02f, -110);
        Assert.False(Manager.ShowsBossStats || Manager.IsNear);

        Hero.Transform.Position = new(0, 0.02f, -60);
        Assert.True(Manager.ShowsBossStats);
    }

    [Fact]
    public void After_the_heros_death_the_boss_stands_where_he_arrived_with_the_health_he_had()
    {
        var boss = Call("karcinomorph");
        boss.Health!.ApplyDamage(1000, DamageTypes.Shot, Hero);
        Run(1);

        // The message alone stands for the hero's return, so the test needs no real death. The
        // boss goes back to his spawn point but keeps the loss of 1000.
        ServiceLocator.SendMessage(MessageID.Player.Respawned, Hero);

        Assert.True(Vector3.Distance(boss.Transform.Position, World.Find<BossSpawnPoint>()!.Transform.Position) < 0.5f);
        Assert.Equal(boss.Settings.health - 1000, boss.Health.GetCurrentHealthNumeric());
    }

    [Fact]
    public void He_leaves_an_empty_tank_alone_and_goes_on_after_the_hero()
    {
        var tank = Resources.Load<SceneObject>("Vehicles/tank")!.Instantiate(new Vector3(0, 0.5f, -6), Quaternion.Identity);
        Hero.Find<TankDriver>()!.RunDirectlySitting(tank.Find<VehicleComponents>()!);
        var boss = Call("karcinomorph");
        // The tank itself is named as the attacker, which makes the boss turn on the vehicle
        // rather than on the hero inside.
        boss.Health!.ApplyDamage(10, DamageTypes.Shot, tank);
        RunUntil(() => boss.Find<BossAIController>()!.CurrentTarget == tank);

        // The hero leaves the tank and stands 34 m beyond it. If the boss stayed with the empty
        // tank, the hero's health would not fall and the wait would fail.
        Hero.Find<TankDriver>()!.ResetStates();
        Hero.Transform.Position = new(0, 0.02f, -40);
        var full = HeroHealth.GetCurrentHealthNumeric();

        RunUntil(() => HeroHealth.GetCurrentHealthNumeric() < full);
    }

    [Fact]
    public void Passers_by_flee_from_him_and_policemen_stand_their_ground()
    {
        // The two differ in temperament: the civilian must flee, while the officer must take the
        // boss for his attacker, though nobody has hurt him.
        var (citizen, officer) = (Citizen("Civilian", new(6, 0.02f, 20)), Citizen("Officer", new(-12, 0.02f, 8), AITemperament.Policeman));
        var boss = Call("karcinomorph");

        Run(1);

        Assert.True(Does<FleeAIModule>(citizen));
        Assert.Equal(boss.Health, officer.FindBelow<AITransitions>()!.LastAttacker);
        RunUntil(() => boss.Health!.GetCurrentHealth() < 1);
    }

    /// <summary>His body lies beside the street for a quarter of a minute. A car without its driver would hold up all others.</summary>
    [Fact]
    public void Whoever_comes_by_when_he_is_dead_leaves_the_hero_alone_and_stays_in_his_car()
    {
        var boss = Call("karcinomorph");
        boss.Health!.ApplyDamage(1e6f, DamageTypes.Shot, Hero);
        Run(0.5f);
        // The place is read after the fall, so that people and car are arranged around the body
        // where it really lies.
        var near = boss.Transform.Position;
        Hero.Transform.Position = near - new Vector3(0, 0, 16);
        var car = Resources.Load<SceneObject>("Vehicles/saloon")!.Instantiate(near + new Vector3(12, 0.05f, 0), Quaternion.Identity)
            .Find<VehicleComponents>()!;
        var (driver, officer) = (Citizen("Civilian", near + new Vector3(16, 0, 0)),
            Citizen("Officer", near - new Vector3(5, 0, 16), AITemperament.Policeman));
        driver.Find<CarDriver>()!.RunDirectlySitting(car);

        // Checked after each second, because an officer who turns hostile or a driver who gets out
        // for a moment could look calm again at the end.
        for (var second = 0; second < 6; second++)
        {
            Run(1);
            Assert.Null(officer.FindBelow<AITransitions>()!.LastAttacker);
            Assert.Equal(driver.Transform, car.Driver);
        }
    }

    [Fact]
    public void Trees_fall_where_he_runs_into_them()
    {
        // The tree stands on the straight way from the boss at about z = 15 to the hero at z =
        // -20.
        var tree = Resources.Load<SceneObject>("Plants/Linden")!.Instantiate(new Vector3(0, 0, 4), Quaternion.Identity);
        Hero.Transform.Position = new(0, 0.02f, -20);

        Call("karcinomorph");

        // An upward axis below 0.3 means that the trunk leans more than 72 degrees.
        RunUntil(() => tree.Transform.Up.Y < 0.3f);
    }

    [Fact]
    public void Nobody_blames_the_hero_for_those_who_die_near_him()
    {
        var citizen = Citizen("Civilian", new(6, 0.02f, 20));
        var boss = Call("karcinomorph");
        // The boss is named as the killer, so the death close to the hero must not raise the crime
        // value.
        citizen.Find<Health>()!.Kill(0, boss.Object);
        Run(0.1f);
        Assert.Equal(0, World.Find<CrimeManager>()!.CriminalityValue);
    }

    [Fact]
    public void Vehicles_hurt_him_less()
    {
        var boss = Call("karcinomorph");

        // Of 1000 points from a vehicle 800 arrive, a fifth less.
        boss.Health!.ApplyDamage(1000, DamageTypes.HitByVehicle, new SceneObject("Car") { Tag = Tags.Vehicle });

        Assert.Equal(boss.Settings.health - 800, boss.Health.GetCurrentHealthNumeric());
    }

    [Fact]
    public void A_charge_over_the_edge_of_a_quay_ends_on_the_quay()
    {
        var boss = Call("karcinomorph");
        var brain = boss.Find<BossAIController>()!;
        // This setting makes him choose the charge, so the test does not depend on which attack he
        // would pick himself.
        brain.SpecialAttacksManager.debugSpecialAttack = Array.Find(boss.SpecialAttacks, static one => one.ToString() == "Charge")!;
        Hero.Transform.Position = boss.Transform.TransformPoint(new(0, 0.02f, 16));
        // During the charge his body is left to physics and is not kinematic. Both signs are
        // awaited, so that he is moved in the middle of the run.
        RunUntil(() => brain.BossBlackboard.IsCharging && !boss.Rigidbody.isKinematic);

        boss.Transform.Position = new(0, 1, 135);
        RunUntil(() => boss.Rigidbody.isKinematic);
        Run(0.1f);

        // After the charge he must be within half a metre of the navigation mesh, or his agent
        // could not walk on from there.
        Assert.True(NavigationMesh.SamplePosition(boss.Transform.Position, 0.5f, out _));
    }
}
