/*
 * Tests that burning cars are put out by the hero's fire engine and by one of the traffic, and
 * that a wall stops the jet. The hero's tests take the wheel through Drive and hold the mouse
 * button, while those of the traffic put a crew into the truck and only wait. Each waits for the
 * fire to burn before it waits for it to go out, since a car that never burned would pass at once.
 */
using App.Traffic;
using Engine.Particles;

namespace Game.Tests.Jobs;

public sealed class FireTests : JobTest
{
    [Fact]
    public void The_player_puts_out_a_burning_car_with_the_button_held_and_is_paid()
    {
        var truck = Drive("fireTruck");
        RunUntil(() => Missions.Target is not null, 6, "an alarm");
        var (place, _) = Missions.Target!.Value;
        // The job gives only a position, so the burning car is the one nearest to it.
        var car = World.FindAll<FireManager>().MinBy(fire => Vector3.Distance(fire.Transform.Position, place))!;
        RunUntil(() => car.IsInFire, 2, "smoke");
        Assert.True(IsInFlames());

        // Behind it on its lane.
        Bring(truck, car.Transform.Position - car.Transform.Forward * 14, car.Transform.EulerAngles.Y);
        Run(2);
        // Purse and reward are read while the job still runs, because finishing it changes the
        // purse and clears the target.
        var (before, pay) = (Purse.score, Missions.Rewards);
        Hands.Hold(Key.MouseLeft);
        RunUntil(() => !car.IsInFire, 8, "water on the flames");
        Run(0.1f);
        // The second value rules out a reward of zero, with which an unchanged purse would pass as
        // paid.
        Assert.Equal((pay, true), (Purse.score - before, pay > 0));
        Assert.Null(Missions.Target);
        // A single point of damage sets the car on fire again, but without flame particles: smoke
        // and flames are separate stages.
        car.Find<Health>()!.ApplyDamage(1, DamageTypes.HitByVehicle, null);
        Run(0.1f);
        Assert.Equal((true, false), (car.IsInFire, IsInFlames()));
        Assert.Empty(Log.Errors);

        bool IsInFlames() => car.FindAllBelow<ParticleSystem>().Exists(static part => part.material == ParticleMaterials.Flame);
    }

    [Fact]
    public void A_fire_engine_of_the_traffic_puts_out_a_car_that_burns_near_its_lane()
    {
        var truck = Put("fireTruck", 5);
        Crew(truck, EnemyType.Civil);
        var car = Put("saloon", 45);
        car.Object.BelongsToTraffic = true;
        // Half of its health is enough for flames and leaves the car whole, unlike the Kill in the
        // test of the wreck.
        car.health!.ApplyDamage(car.health.MaxHealth / 2, 0, null);
        var fire = car.Find<FireManager>()!;
        RunUntil(() => fire.IsInFire, 2, "flames");
        RunUntil(() => !fire.IsInFire, 40, "water on the flames");
        RunUntil(() => truck.FindBelow<AIVehicleModesHandler>()!.Mode == AIVehicleMode.Common, 8, "its departure");
        Assert.Empty(Log.Errors);
    }

    [Theory]
    [InlineData(true, 10)]
    [InlineData(false, 20)]
    public void Fire_engines_put_out_a_burning_wreck(bool isHeros, float seconds)
    {
        var truck = isHeros ? Drive("fireTruck") : Put("fireTruck", 5);
        if (!isHeros)
            Crew(truck, EnemyType.Civil);
        // After the kill the fire is looked up on the object named Wreck, not on the saloon that
        // was put there.
        Put("saloon", isHeros ? 34 : 45).health!.Kill(0, null);
        Run(0.5f);
        var fire = World.FindByName("Wreck")!.Find<FireManager>()!;
        Assert.True(fire.IsInFire);

        if (isHeros)
            Hands.Hold(Key.MouseLeft);
        RunUntil(() => !fire.IsInFire, seconds, "water on the flames");
        // The wreck must still be there, or the fire would have ended only because its object was
        // gone.
        Assert.True(fire.Exists());
    }

    [Fact]
    public void Houses_keep_the_water_out()
    {
        var truck = Drive("fireTruck");
        var wall = new SceneObject("Wall") { Layer = Layers.Climbable, Components = { new BoxCollider { size = new(60, 40, 1) } } };
        // The wall is 1 thick and centred 14 ahead of the truck, so its near face is at 13.5. A
        // jet that passed through would report more than the 14 allowed below.
        wall.Transform.SetPose(truck.Transform.Position + truck.Transform.Forward * 14, truck.Transform.Rotation);
        World.Place(wall);
        Hands.Hold(Key.MouseLeft);
        Run(5);
        Assert.InRange(truck.FindBelow<Cannon>()!.Distance, 5, 14);
    }
}
