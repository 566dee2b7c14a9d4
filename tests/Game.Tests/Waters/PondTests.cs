/*
 * Drives and jumps into the shallow waters of the loaded city, where engines must keep running and
 * people must wade, not swim. The tests find a water by the name of its object and place vehicles
 * or the hero relative to it. Driving tests seat the player by RunDirectlySitting, let the physics
 * settle, then hold a key and set the speed of the body by hand, so that they need no long run-up.
 * What counts is read afterwards from the velocity, the water state and the splashes in the world.
 */
namespace Game.Tests.Waters;

public sealed class PondTests : GameTest
{
    [Fact]
    public void Engines_go_on_running_in_the_pond_of_the_park()
    {
        LoadQuietCity();
        var pond = World.FindAll<Water>().Find(water => water.Object.Name == "Pond")!.Transform.Position;
        // The offset i * 5 - 12 puts the six in a row from x -12 to 13 around the middle of the
        // pond, 5 apart.
        var cars = ((string[])["sportsCar", "hatchback", "taxi", "motorbike", "tank", "enemyTank"]).Select((id, i) =>
            Resources.Load<SceneObject>($"Vehicles/{id}")!.Instantiate(pond + new Vector3(i * 5 - 12, 0, 0), Quaternion.Identity)
                .Find<VehicleUnderwater>()!).ToArray();
        Run(3);
        // Both halves are needed: without ActiveWater a vehicle that missed the pond would pass as
        // well.
        Assert.All(cars, car => Assert.True(car.ActiveWater.Exists() && !car.IsUnderWater, car.Object.Name));
    }

    /// <summary>It bounces, and its engine is under water for a moment. At the fountain its nose hangs over the basin.</summary>
    [Fact]
    public void Whoever_drives_through_the_pond_or_into_the_fountain_still_steers()
    {
        LoadQuietCity();
        var pond = World.FindAll<Water>().Find(water => water.Object.Name == "Pond")!.Transform.Position;
        // Several waters may be called Basin, so the one nearest to the pond is taken.
        var fountain = World.FindAll<Water>().FindAll(water => water.Object.Name == "Basin")
            .MinBy(water => Vector3.Distance(water.Transform.Position, pond))!.Transform.Position;
        foreach (var (start, speed) in ((Vector3, float)[])[(pond - Vector3.UnitZ * 34, 26), (fountain - Vector3.UnitZ * 9, 18)])
        {
            var car = Resources.Load<SceneObject>("Vehicles/sportsCar")!.Instantiate(start with { Y = 0.4f }, Quaternion.Identity);
            var driver = World.FindByTag(Tags.Player)!.Find<CarDriver>()!;
            driver.RunDirectlySitting(car.Find<VehicleComponents>()!);
            Run(0.3f);
            Hands.Hold(Key.W);
            car.Find<Body>()!.Velocity = new(0, 0, speed);
            // Behind the park stands a house.
            Run(2);
            Hands.Release(Key.W);
            Hands.Hold(Key.S);
            Run(2.5f);
            // Measured along the car's own forward, so it holds whichever way the bounce has
            // turned it: below -1 it really drives backwards.
            Assert.True(Vector3.Dot(car.Find<Body>()!.Velocity, car.Transform.Forward) < -1, $"It ignores the keys at {car.Transform.Position}.");
            Hands.Release(Key.S);
            // The same driver takes the next car in the second round, so he is reset while this
            // one still exists.
            driver.ResetStates();
            car.DestroyNow();
            Run(0.3f);
        }
    }

    [Theory]
    [InlineData("taxi")]
    [InlineData("motorbike")]
    public void Whoever_drives_through_the_pond_gets_slower_and_throws_up_spray(string id)
    {
        LoadQuietCity();
        var pond = World.FindAll<Water>().Find(water => water.Object.Name == "Pond")!.Transform.Position;
        var ride = Resources.Load<SceneObject>($"Vehicles/{id}")!.Instantiate(pond - Vector3.UnitZ * 12, Quaternion.Identity);
        var hub = ride.Find<VehicleComponents>()!;
        VehicleDrivers.Of(World.FindByTag(Tags.Player)!, hub.type)!.RunDirectlySitting(hub);
        Run(1.5f);
        Hands.Hold(Key.W);
        ride.Find<Body>()!.Velocity = new(0, 0, 20);
        Run(0.8f);
        // W is held all the while, so a loss of at least 1 from the 20 isn't mere coasting. Below
        // 10 the pond would stop it too much.
        Assert.InRange(ride.Find<Body>()!.Velocity.Z, 10, 19);
        Assert.Contains(World.FindAll<GameplayEffect>(), splash => splash.Object.Name == "Splash" && splash.Object.ActiveInHierarchy
            && Vector3.Distance(splash.Transform.Position, ride.Transform.Position) < 6);
    }

    [Fact]
    public void Whoever_jumps_into_a_fountain_or_a_pool_splashes_and_wades_in_it()
    {
        LoadQuietCity();
        var hero = World.FindByTag(Tags.Player)!;
        foreach (var name in (string[])["Basin", "Pool"])
        {
            var water = World.FindAll<Water>().Find(water => water.Object.Name == name)!;
            var surface = water.Collider.Bounds.Center with { Y = water.WaterSurfaceYpos };
            hero.Transform.Position = surface + new Vector3(1.65f, 2, 0);
            // Only a splash within 2 of this surface counts, so one left over from the basin can't
            // pass for one in the pool. He falls from 2 above it, 1.65 beside its middle.
            RunUntil(() => World.FindAll<GameplayEffect>().Exists(splash => splash.Object.Name == "Splash"
                && splash.Object.ActiveInHierarchy && Vector3.Distance(splash.Transform.Position, surface) < 2), 3);
            Run(1);
            Assert.True(WaterManager.IsInsideWater(hero.Transform.Position + Vector3.UnitY * 0.05f));
            // He is in the water and yet in the default mode, which together make it wading.
            Assert.Equal(CharacterMode.Default, hero.Find<CharacterModesHandler>()!.GetRunningMode());
        }
    }
}
