/*
 * Checks how the dog follows, fights, levels, dies and returns, and how it behaves when the hero
 * drives. Most tests don't play out a blow or a ride but send the message that the game would
 * send, then run the world and watch the dog. Waiting times of minutes are skipped by moving the
 * clock on, followed by a short run in which the game can react. Experience is read from the save,
 * the dog itself from its manager.
 */
using App.Bosses;
using App.Dogs;
using App.Powers;

namespace Game.Tests.Dogs;

/// <summary>The hero on the town square, with the dog that every new player has.</summary>
public sealed class DogTests : GameTest
{
    readonly SceneObject hero;
    readonly DogManager manager;

    /// <summary>
    /// The short run gives the dog time to appear beside him before a test begins.
    /// </summary>
    public DogTests()
    {
        SceneLoader.Load("Square");
        Run(0.2f);
        hero = World.FindByTag(Tags.Player)!;
        manager = hero.Find<DogManager>()!;
    }

    Dog Dog => manager.Dogs[0];

    float Distance => Vector3.Distance(Dog.Position, hero.Transform.Position);

    DogSaveEntity Saved => ServiceLocator.Get<SaveEntities>()!.PlayerSave.GetDogSave("shepherd")!;

    [Fact]
    public void A_new_hero_has_a_dog_that_runs_after_him()
    {
        Assert.True(Dog.IsOwned && Dog.IsPrimary && Dog.IsSpawned);

        hero.Transform.Position = new(-14, 0.02f, -14);
        RunUntil(() => Distance < 5);
    }

    [Fact]
    public void In_the_ice_it_stands_still_until_that_melts()
    {
        // He is moved away first, so that the dog has a reason to run and its standing still means
        // something.
        hero.Transform.Position = new(-14, 0.02f, -14);
        Run(0.5f);
        IceCoat.Paralyze(Dog.Object, 2);
        Run(0.2f);
        var place = Dog.Position;
        // With the 0.2 seconds before it this makes 1.7, still within the 2 seconds of the ice.
        Run(1.5f);
        Assert.Equal(0, Vector3.Distance(place, Dog.Position), 0.1f);
        RunUntil(() => Distance < 5);
    }

    [Theory]
    [InlineData("Shepherd")]
    [InlineData("Bulldog")]
    [InlineData("Husky")]
    public void Whatever_it_does_its_paws_neither_float_nor_sink_into_the_ground(string breed)
    {
        var dog = Resources.Load<SceneObject>("Dogs/" + breed)!.Instantiate(new(0, 0, -15), Quaternion.Identity);
        // Without its controller and its agent nothing moves the dog or changes its animation
        // while the states are played by hand.
        dog.Find<DogAIController>()!.Enabled = dog.Find<NavigationAgent>()!.Enabled = false;
        var paws = dog.FindAllBelow<MeshRenderer>().FindAll(part => part.Object.Name.StartsWith("DogFoot", StringComparison.Ordinal));
        foreach (var state in (string[])["Moving", "Rest.Sniff", "Rest.Sit", "Rest.Lie"])
        {
            dog.Find<Animator>()!.Play(state);
            Run(0.85f);
            Assert.All(paws, paw => Assert.InRange(paw.Bounds.Min.Y, -0.04f, 0.03f));
        }
        // Assert.All passes on an empty list, so this makes sure that the four paws were really
        // found.
        Assert.Equal(4, paws.Count);
    }

    [Fact]
    public void The_hero_runs_past_it_without_climbing_on_its_back()
    {
        Hands.Hold(Key.W);
        Run(0.4f);
        // Puts the dog right in the way of the running hero. His height is then checked in each
        // picture, as a short hop onto its back could be missed otherwise.
        Dog.Transform.Position = hero.Transform.Position + hero.Transform.Forward * 1.2f;
        for (var time = 0f; time < 0.5f; time += Picture)
        {
            Run(Picture);
            Assert.InRange(hero.Transform.Position.Y, -0.1f, 0.1f);
        }
    }

    [Fact]
    public void A_boss_who_strikes_around_himself_hurts_it_like_the_hero_and_does_not_smash_it()
    {
        var (blow, full) = (Place(new BossAreaDamage { Damage = 40 }), Dog.Health!.GetCurrentHealthNumeric());
        blow.Transform.Position = Dog.Position;
        blow.HitNow(blow.Object);
        // The full damage of 40 is taken and no more; a dog that was smashed would lose all its
        // health.
        Assert.Equal(full - 40, Dog.Health.GetCurrentHealthNumeric(), 1f);
    }

    [Fact]
    public void It_bites_whom_the_hero_hits_and_grows_with_the_kill()
    {
        var victim = Resources.Load<SceneObject>("Citizens/Civilian")!.Instantiate(hero.Transform.Position + new Vector3(3, 0, 4),
            Quaternion.Identity);
        victim.Find<Health>()!.maxHealth = 100;
        victim.Find<Health>()!.ResetHealth(1);
        // The kill is worth 20: 90 becomes 110, which is enough for level 2. The save and the
        // living dog must both know it.
        Saved.experience = 90;

        // No blow is struck here. The message alone names the victim, so the damage that kills him
        // comes from the dog.
        ServiceLocator.SendMessage(MessageID.Player.MeeleAttackDone, hero, victim.Find<Health>());
        RunUntil(() => victim.Find<Health>()!.Dead());

        Assert.Equal((110, 2, 2), (Saved.experience, Saved.level, Dog.Level));
    }

    [Fact]
    public void It_runs_to_whom_the_hero_looks_at_from_afar()
    {
        // Hero and camera both look along x, where the victim will stand 26 metres away on the
        // same line.
        hero.Transform.SetPose(new(-14, 0.02f, -13.5f), Maths.Euler(0, 90));
        World.Find<CameraRigController>()!.Yaw = 90;
        Run(1);
        var victim = Resources.Load<SceneObject>("Citizens/Civilian")!.Instantiate(new(12, 0.02f, -13.5f), Quaternion.Identity);
        Run(0.1f);

        Dog.AttackTargetInDirection();
        RunUntil(() => victim.Find<Health>()!.GetCurrentHealth() < 1);
    }

    [Theory]
    [InlineData("Karcinomorph")]
    [InlineData("GravelKing")]
    [InlineData("Twinsting")]
    public void It_bites_the_boss_whom_its_master_hits(string who)
    {
        var boss = Put("Bosses/" + who, hero.Transform.Position + new Vector3(0, 0, 7));
        // The boss neither fights nor looks for victims, so that it can't kill the dog or the hero
        // before the bite.
        boss.Find<BossAIController>()!.Enabled = boss.FindBelow<NearbyVictimsDetector>()!.Object.Active = false;
        var isBitten = false;
        boss.Find<Health>()!.OnDamage += (_, type, _) => isBitten |= type == DamageTypes.Bite;
        ServiceLocator.SendMessage(MessageID.Player.MeeleAttackDone, hero, boss.Find<Health>());
        RunUntil(() => isBitten, 10);
    }

    [Fact]
    public void It_runs_to_where_somebody_was_thrown()
    {
        hero.Transform.Position = new(-14, 0.02f, -13.5f);
        var victim = Put("Citizens/Civilian", new(-8, 0.02f, -13.5f));
        Run(1);
        var body = victim.Find<RagdollHelper>()!;
        body.Ragdolled = true;
        body.SetRagdollVelocity(new(8, 4, 0));
        // Stays null until the dog does damage. The first bite sets it and later ones leave it as
        // it is; damage by others keeps it null.
        float? distance = null;
        victim.Find<Health>()!.OnDamage += (_, _, by) =>
            distance ??= by == Dog.Object ? Vector3.Distance(Dog.Position, body.HipsTransform.Position) : null;
        Run(1);
        // The body must lie well away from the victim's own position, or a dog that runs to the
        // wrong one of the two would pass unnoticed.
        Assert.True(Vector3.Distance(body.HipsTransform.Position, victim.Transform.Position) > 3);
        ServiceLocator.SendMessage(MessageID.Player.MeeleAttackDone, hero, victim.Find<Health>());
        RunUntil(() => distance is not null, 10);
        Assert.InRange(distance!.Value, 0, 2);
    }

    [Fact]
    public void It_is_sent_at_somebody_beyond_parked_cars()
    {
        hero.Transform.SetPose(new(-14, 0.02f, -13.5f), Maths.Euler(0, 90));
        World.Find<CameraRigController>()!.Yaw = 90;
        // The cars stand lengthwise on both sides of the line z = -13.5, 2.3 metres from it, and
        // leave a lane between the hero and his victim.
        foreach (var (x, z) in ((float, float)[])[(-7, -11.2f), (-1, -11.2f), (-4, -15.8f)])
            Put("Vehicles/saloon", new(x, 0.1f, z)).Transform.Rotation = Maths.Euler(0, 90);
        Run(1);
        var victim = Put("Citizens/Civilian", new(8, 0.02f, -13.5f));
        Run(0.1f);
        Dog.AttackTargetInDirection();
        // The target is asked for at once, with no run in between, so it has to be chosen within
        // the call.
        Assert.Equal(victim, Dog.Find<DogAIController>()!.TargetManager.GetTarget());
    }

    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void Its_bite_throws_off_the_rider_whom_it_kills_and_nobody_whom_it_gave_up(bool givesUp)
    {
        var (bicycle, rider) = (Put("Vehicles/bicycle", new(12, 0.05f, -13.5f)), Put("Citizens/Civilian", new(12, 0.02f, -12)));
        var ride = bicycle.Find<VehicleComponents>()!;
        rider.Find<BicycleDriver>()!.RunDirectlySitting(ride);
        var walker = Put("Citizens/Civilian", Dog.Position + new Vector3(2, 0, 0));
        Run(0.1f);
        // A target manager of the test's own, so that the one in the dog's controller doesn't
        // interfere with the order of the calls.
        var targets = new DogTargetManager(Dog);
        targets.SetTarget(bicycle);
        // Whoever sets a vehicle as the target gets its rider.
        Assert.Equal(rider, targets.Target);
        if (givesUp)
            targets.RemoveTarget();
        targets.AddTargetToList(walker);
        // A target that is still held isn't replaced by this. Without giving up, the bite below
        // therefore hits the rider, and the walker follows him as the target; after giving up, it
        // hits the walker.
        targets.SetTarget(walker);

        targets.TargetHealth!.ApplyDamage(5000, DamageTypes.Bite, Dog.Object);
        targets.StopActiveDriver(kickOut: true);
        // Given up, the rider lives and keeps his seat. Otherwise he is dead and the bicycle has
        // no driver.
        Assert.Equal((givesUp, !givesUp), (ride.Driver.Exists(), rider.Find<Health>()!.Dead()));
        Assert.Equal(givesUp ? null : walker, targets.Target);
        targets.Deinitialize();
    }

    static SceneObject Put(string what, Vector3 place) => Resources.Load<SceneObject>(what)!.Instantiate(place, Quaternion.Identity);

    [Fact]
    public void A_dead_dog_loses_experience_and_is_back_after_five_minutes()
    {
        Saved.experience = 99;
        Dog.Health!.ApplyDamage(5000, DamageTypes.Shot, null);
        Run(0.1f);

        Assert.Equal(80, Saved.experience);
        Assert.False(manager.IsAnyDogAlive);
        // 298 seconds are just short of the five minutes; the 2 added later make 300. Each run
        // after a jump of the clock gives the game time to notice it.
        Later(298);
        Run(1.2f);
        Assert.False(Dog.IsAlive);
        Later(2);
        Run(1.2f);
        Assert.True(Dog.IsAlive && Dog.RemainingReviveTime == TimeSpan.Zero);
    }

    [Fact]
    public void A_new_start_doesnt_shorten_its_time()
    {
        Dog.Health!.ApplyDamage(5000, DamageTypes.Shot, null);
        Run(0.1f);
        Later(100);

        SceneLoader.Load("Square");
        Run(0.2f);

        var dog = World.Find<DogManager>()!.Dogs[0];
        Assert.False(dog.IsAlive);
        // 100 of the 300 seconds are gone, so about 200 remain. A time that began anew with the
        // scene would be close to 300.
        Assert.InRange(dog.RemainingReviveTime.TotalSeconds, 195, 200);
    }

    [Fact]
    public void Whenever_it_dies_it_stays_dead()
    {
        // Each pass runs three pictures, so the deaths are spread over about three seconds and
        // fall at different moments of anything that is done only now and then.
        for (var frame = 0; frame < 1 / Picture; frame++)
        {
            Dog.Health!.ApplyDamage(5000, DamageTypes.Shot, null);
            Run(Picture * 3);
            Assert.False(Dog.IsAlive);
            Dog.Respawn();
        }
    }

    [Fact]
    public void It_vanishes_four_seconds_after_the_hero_drives_off_and_is_back_when_he_gets_out()
    {
        ServiceLocator.SendMessage(MessageID.Player.VehicleEnter, hero);
        Run(3.8f);
        Assert.True(Dog.Object.Active);
        Run(0.4f);
        Assert.False(Dog.Object.Active);

        ServiceLocator.SendMessage(MessageID.Player.VehicleLeave, hero);
        // Nothing runs between the message and this check: the dog has to be back when the message
        // has been handled.
        Assert.True(Dog.Object.Active && Distance < 3);
    }

    [Fact]
    public void It_comes_beside_the_car_that_stands_at_his_side()
    {
        ServiceLocator.SendMessage(MessageID.Player.VehicleEnter, hero);
        Run(4.2f);
        // The car is put on the very spot meant for the dog, after the dog has gone, so that it
        // must find another place.
        var car = Resources.Load<SceneObject>("Vehicles/saloon")!.Instantiate(Dog.Spot.Transform.Position, hero.Transform.Rotation);
        ServiceLocator.SendMessage(MessageID.Player.VehicleLeave, hero);
        Assert.True(Dog.IsSpawned && Distance < 5);
        // In the car's own space the bounds are the same whichever way it is turned. Being outside
        // in one direction is enough: 1.5 to the side is beside the car even with Z at 0.
        var place = car.Transform.InverseTransformPoint(Dog.Position);
        Assert.True(MathF.Abs(place.X) > 1.1f || MathF.Abs(place.Z) > 2.5f, $"It stands in the car, at {place}.");
    }

    [Fact]
    public void It_doesnt_run_off_to_whoever_shot_at_the_hero_while_he_drove()
    {
        var gunman = Put("Citizens/Civilian", hero.Transform.Position + new Vector3(9, 0, 4));
        ServiceLocator.SendMessage(MessageID.Player.VehicleEnter, hero);
        Run(4.2f);
        // The shot falls between getting in and getting out, when the dog isn't there. It must not
        // be remembered as a target afterwards.
        hero.Find<Health>()!.ApplyDamage(5, DamageTypes.Shot, gunman);
        ServiceLocator.SendMessage(MessageID.Player.VehicleLeave, hero);
        Run(1);
        Assert.True(Dog.IsSpawned && !Dog.Find<DogAIController>()!.TargetManager.GetTarget().Exists());
    }

    [Fact]
    public void Whenever_its_time_comes_while_the_hero_drives_it_waits_until_he_gets_out()
    {
        Dog.Health!.ApplyDamage(5000, DamageTypes.Shot, null);
        var car = Put("Vehicles/saloon", hero.Transform.Position + new Vector3(0, 0.3f, 2));
        // Here he really sits in the car, so that the game itself, and not only a message, knows
        // that he drives.
        hero.Find<CarDriver>()!.RunDirectlySitting(car.Find<VehicleComponents>()!);
        Run(5);

        Later(301);
        Run(1.2f);
        // Even an explicit call must not put the dog into the street while he drives: it is alive
        // but not shown.
        manager.RespawnAlive();
        Assert.Equal((true, false), (Dog.IsAlive, Dog.Object.Active));

        hero.Find<CarDriver>()!.Stop();
        RunUntil(() => Dog.Object.Active);
        Assert.InRange(Distance, 0, 3);
    }

    /// <summary>
    /// Moves the clock without running the world, so nothing reacts before the next run.
    /// </summary>
    static void Later(int seconds) => ((SetClock)Clock.Source).Now += TimeSpan.FromSeconds(seconds);

    /// <summary>
    /// The level is the number of entries in the table that the experience has reached. 99 has
    /// reached only the 0, 100 counts as reached, and 650 is past the last, which gives 4.
    /// </summary>
    [Theory]
    [InlineData(99, 1)]
    [InlineData(100, 2)]
    [InlineData(650, 4)]
    public void Levels_come_with_experience(int experience, int level) =>
        Assert.Equal(level, new DogSettings { expTable = [0, 100, 300, 600] }.GetLevel(experience));
}
