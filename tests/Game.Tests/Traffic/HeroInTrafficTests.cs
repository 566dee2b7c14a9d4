/*
 * Plays out meetings between the hero and a single car: he stands in its way, takes its seat,
 * shoots at it or faces it in a taxi. Most tests get their AI car from Driven and wait with
 * RunUntil for one stage before they start the next. Hero, Hands and Lane are inherited. Positions
 * are compared along the car's own forward direction where the side doesn't matter.
 */
using App.Traffic;
using Game.Tests.Law;

namespace Game.Tests.Traffic;

/// <summary>The hero and one car of the traffic, in the real city, with real keys.</summary>
public sealed class HeroInTrafficTests : EmergencyTest
{
    [Fact]
    public void A_car_brakes_for_him_and_drives_on_when_he_has_left_the_road()
    {
        var car = Driven();
        RunUntil(() => car.Speed > 7, 8, "a car on its way");
        // He appears 17 m ahead of a car that does more than 7 m/s. The range checked after its
        // halt, 2.5 to 12 m, means that it has rolled between 5 and 14.5 m.
        Hero.Transform.Position = car.Transform.Position + car.Transform.Forward * 17;
        var tyre = car.Find<CarController>()!.m_WheelEffects[^1];
        RunUntil(() => tyre.skidding, 3, "its marks on the road");
        Assert.True(tyre.skidParticles!.IsPlaying && car.Find<SkidEffectControl>()!.audioSource!.IsPlaying, "No smoke or squeal.");
        RunUntil(() => car.Speed < 0.1f, 5, "its halt");
        Assert.InRange(Ahead(car), 2.5f, 12);
        Assert.False(tyre.skidding);
        // The marks have to remain on the road after the skidding has ended.
        Assert.Contains(World.FindAll<TrailRenderer>(), mark => Vector3.Distance(mark.Transform.Position, tyre.Transform.Position) < 1);
        Assert.Equal(1, Hero.Find<Health>()!.GetCurrentHealth());

        // Nine metres to the side clears the way; the car must then start by itself.
        Hero.Transform.Position += car.Transform.Right * 9;
        RunUntil(() => car.Speed > 0.3f, 2.1f, "its departure");
    }

    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void Whoever_drives_is_thrown_out_and_the_car_obeys_the_hero_at_the_next_press(bool isPatient)
    {
        var car = Driven();
        var driver = car.Driver!;
        Run(1);
        Hero.Transform.Position = car.Transform.Position + car.Transform.Forward * 9;
        RunUntil(() => car.Speed < 0.1f, 5, "its halt");
        // Noted before the first press, so that the check below covers the whole change of
        // drivers: the car may not roll more than 1.5 m meanwhile.
        var halt = car.Transform.Position;
        // It waits for him, though the road before it is free again.
        Hands.Tap(Key.E);
        RunUntil(() => !car.Driver.Exists(), 12, "an empty seat");
        // The patient hero presses again only when he is detached from the car, the other one as
        // soon as the seat is empty. Both must end at the wheel.
        if (isPatient)
            RunUntil(() => !Hero.Parent.Exists(), 5, "the hero beside the door");
        Hands.Tap(Key.E);
        RunUntil(() => car.Driver == Hero.Transform, 5, "the hero at the wheel");
        Assert.InRange(Vector3.Distance(car.Transform.Position, halt), 0, 1.5f);
        Assert.False(driver.Object.Parent.Exists());
        Assert.True(driver.FindBelow<AggressionTracker>()!.KickedOutOffVehicleRecently(30));

        Hands.Hold(Key.W);
        RunUntil(() => car.Speed > 4, 3, "his first metres");
        // The AI's modes must be off while he drives, or two would be in control.
        Assert.False(car.FindBelow<AIVehicleModesHandler>(includeInactive: true)!.IsActiveAndEnabled);
    }

    /// <summary>Who sits in a car is not hit himself, but a few bullets into it are enough for him.</summary>
    [Fact]
    public void Whoever_is_shot_at_in_his_car_leaves_it_to_the_hero()
    {
        var car = Driven();
        var driver = car.Driver!;
        RunUntil(() => car.Speed > 5, 8, "a car on its way");
        // Shoots until health has dropped to 0.85 or below; the count of 100 keeps a car that
        // takes no damage from looping for ever.
        for (var shot = 0; car.health!.GetCurrentHealth() > 0.85f; shot++)
        {
            Assert.True(shot < 100, "It bears every bullet.");
            car.health.ApplyDamage(20, DamageTypes.Shot, Hero);
        }
        RunUntil(() => car.Speed < 0.1f && !car.Driver.Exists(), 10, "a car without a driver");
        Assert.False(driver.Object.Parent.Exists());
    }

    /// <summary>Whichever side of it he comes from, and however close it stands to others.</summary>
    [Fact]
    public void One_press_beside_any_parked_car_and_he_gets_in()
    {
        var cars = World.FindAllByTag(Tags.Vehicle).Select(static car => car.Find<VehicleComponents>()!)
            .Where(car => car.type == VehicleType.Car && !car.Driver.Exists()
                && Vector3.Distance(car.Transform.Position, Hero.Transform.Position) < 100)
            .ToArray();
        // Makes sure that there are cars to try, as the loop would pass on an empty list.
        Assert.InRange(cars.Length, 3, 30);
        foreach (var (number, car) in cars.Take(4).Index())
        {
            // Alternates sides and shifts him along the car: number 0 gives x 2.2 and z -1, number
            // 1 gives -2.2 and 0, number 2 gives 2.2 and 1.
            Hero.Transform.Position = car.Transform.TransformPoint(new(number % 2 == 0 ? 2.2f : -2.2f, 0.2f, number % 3 - 1));
            Run(0.5f);
            Hands.Tap(Key.E);
            RunUntil(() => car.Driver == Hero.Transform, 12, $"the hero in parked car {number}, '{car.Object.Name}'");
            // He must be out and detached before the next round moves him to another car.
            Hands.Tap(Key.E);
            RunUntil(() => !Hero.Parent.Exists(), 6, "the hero on his feet");
            Run(1);
        }
    }

    /// <summary>Its driver brakes, and comes closer whenever there is room.</summary>
    [Fact]
    public void Whoever_keeps_his_foot_down_shoves_back_the_car_that_comes_towards_him()
    {
        var car = Driven();
        // The taxi stands 16 m ahead and is turned by 180 degrees, so the two face each other.
        var taxi = Resources.Load<SceneObject>("Vehicles/taxi")!
            .Instantiate(car.Transform.TransformPoint(new(0, 0.1f, 16)), car.Transform.Rotation * Maths.Euler(0, 180));
        Hero.Find<CarDriver>()!.RunDirectlySitting(taxi.Find<VehicleComponents>()!);
        Run(1);
        RunUntil(() => car.Speed < 0.1f, 8, "its halt before him");
        var halt = car.Transform.Position;
        Hands.Hold(Key.W);
        // Halt minus position, along its forward direction, grows as the car is pushed backwards.
        RunUntil(() => Vector3.Dot(halt - car.Transform.Position, car.Transform.Forward) > 5, 6, "the car five metres further back");
        Assert.True(car.Driver.Exists());
    }

    /// <summary>He has stood before it for so long that its driver looks for a way around him.</summary>
    [Fact]
    public void A_fire_engine_does_not_close_up_while_he_backs_off_to_get_past_it()
    {
        var car = Driven("fireTruck");
        var taxi = Resources.Load<SceneObject>("Vehicles/taxi")!
            .Instantiate(car.Transform.TransformPoint(new(0, 0.1f, 16)), car.Transform.Rotation * Maths.Euler(0, 180));
        Hero.Find<CarDriver>()!.RunDirectlySitting(taxi.Find<VehicleComponents>()!);
        Run(2);
        RunUntil(() => car.Speed < 0.1f, 8, "its halt before him");
        Keep(Key.W, 0.8f);
        Run(5);
        // Taken after five seconds of standing face to face, so the approach itself doesn't count.
        var halt = car.Transform.Position;
        for (var tries = 0; tries < 3; tries++)
        {
            Keep(Key.S, 1.3f);
            Keep(Key.W, 1.5f);
        }
        // The engine may back off by up to 5 m but come only 1 m closer. Movement to the side is
        // not measured.
        Assert.InRange(Vector3.Dot(car.Transform.Position - halt, car.Transform.Forward), -5, 1);

        // Releases the key at the end, so W and S are never held together.
        void Keep(Key key, float seconds)
        {
            Hands.Hold(key);
            Run(seconds);
            Hands.Release(key);
        }
    }

    /// <summary>
    /// Spawns the car 8 m along the lane, 5 cm above it, heading for the point one metre further
    /// on.
    /// </summary>
    VehicleComponents Driven(string id = "saloon")
    {
        var ((place, _), (next, _)) = (Lane.GetPosition(8), Lane.GetPosition(9));
        return World.Find<VehicleSpawner>()!.SpawnAIVehicle(Resources.Load<SceneObject>($"Vehicles/{id}")!,
            place + new Vector3(0, 0.05f, 0), Maths.LookRotation(next - place))!.Find<VehicleComponents>()!;
    }

    /// <summary>
    /// Negative when he is behind the car; his distance to the side has no influence.
    /// </summary>
    float Ahead(VehicleComponents car) => Vector3.Dot(Hero.Transform.Position - car.Transform.Position, car.Transform.Forward);
}
