/*
 * Puts people on bicycles, gyroboards and skateboards and checks what they do when they fall, find
 * their way blocked, meet cars or see the hero. Most tests get their pair from Rider, which seats
 * a person on a vehicle and returns both. From then on the vehicle's own navigation agent steers
 * the pair, so tests warp and direct that one and not the person's. Where a fall must be noticed
 * at once the loops advance by one Picture and check after each; elsewhere only the outcome after
 * Run or RunUntil counts.
 */
using App.Traffic;
using Game.Tests.Traffic;

namespace Game.Tests.Ai;

public sealed class RiderTests : StreetLifeTest
{
    [Theory]
    [InlineData("bicycle")]
    [InlineData("gyroboard")]
    [InlineData("skateboard")]
    public void Whoever_fell_off_gets_up_fetches_his_vehicle_and_rides_on(string kind)
    {
        var (rider, ride) = Rider(kind, new(0, 0, 20));
        // He has to be more than 3 m from his start, so that the crash meets somebody who is
        // really riding.
        RunUntil(() => Vector3.Distance(ride.Transform.Position, new(0, 0, 20)) > 3, 10);

        ride.Find<StreetVehicleCrasher>()!.Crash();
        Run(0.5f);
        // Without this the wait below would be over at once for a rider who never fell off.
        Assert.False(ride.Driver.Exists());
        RunUntil(() => ride.Driver == rider.Transform, 40);
    }

    [Theory]
    [InlineData("bicycle")]
    [InlineData("gyroboard")]
    [InlineData("skateboard")]
    public void A_hero_who_glides_into_a_rider_takes_him_along(string kind)
    {
        var (rider, ride) = Rider(kind, new(0, 0, 20));
        Run(0.5f);
        var (glide, body) = (Hero.Find<GlideController>()!, Hero.Find<Body>()!);
        // High up and sinking, the hero gets into a glide that counts as crashable; only then is
        // he moved to the rider.
        Hero.Transform.Position = new(0, 50, 0);
        body.Velocity = new(0, -12, 0);
        RunUntil(glide.Crashable, 2);
        // He comes from 1.2 m behind and 1 m above, facing the same way. At 15 m/s he would cover
        // that gap in about 0.08 s if the rider stood still.
        Hero.Transform.SetPose(ride.Transform.Position - ride.Transform.Forward * 1.2f + Vector3.UnitY, ride.Transform.Rotation);
        body.Velocity = ride.Transform.Forward * 15 - Vector3.UnitY * 2;

        RunUntil(() => Hero.Find<RagdollHelper>()!.Ragdolled, 3);
        // A tenth of a second is all the rider gets, so he must fall through the same collision
        // and not later for some other reason.
        RunUntil(() => rider.Find<RagdollHelper>()!.Ragdolled && !ride.Driver.Exists(), 0.1f);
    }

    [Fact]
    public void Whoever_fetches_his_bicycle_throws_nobody_off_another_one()
    {
        var ((rider, ride), (other, otherRide)) = (Rider("bicycle", new(0, 0, 20)), Rider("bicycle", new(8, 0, 20)));
        ride.Find<StreetVehicleCrasher>()!.Crash();
        Run(1);
        // The occupied bicycle now stands 0.8 m beside the fallen one, so whoever comes back for
        // his own finds the wrong one within reach, too.
        otherRide.Find<NavigationAgent>()!.Warp(ride.Transform.Position + new Vector3(0.8f, 0, 0));
        // By then he has tried, or waits until there is room.
        otherRide.aIBicycleController!.Paralyze(15);
        // Looks once a second, for 40 seconds at most, whether the other rider still has his seat,
        // and stops early when the first is back on his own.
        for (var second = 0; second < 40 && ride.Driver != rider.Transform; second++)
        {
            Run(1);
            Assert.Equal(other.Transform, otherRide.Driver);
        }
        // The loop also ends when the time is up, so his return needs a check of its own.
        Assert.Equal(rider.Transform, ride.Driver);
    }

    [Theory]
    [InlineData("gyroboard")]
    [InlineData("skateboard")]
    public void Nobody_gets_on_a_board_that_lies_under_a_car(string kind)
    {
        var (rider, ride) = Rider(kind, new(0, 0, 20));
        Run(1);
        ride.Find<StreetVehicleCrasher>()!.Crash();
        Run(0.5f);
        // The car is set down 1.5 m further back on z than the board, which puts the board beneath
        // its front end.
        var bonnet = ride.Transform.Position with { Y = 0.05f } - Vector3.UnitZ * 1.5f;
        var car = Resources.Load<SceneObject>("Vehicles/saloon")!.Instantiate(bonnet, Quaternion.Identity);
        Run(15);
        // Neither may be true: that somebody sits on the board, or that it has come up through the
        // car to more than 0.2 m.
        Assert.False(ride.Driver.Exists() || ride.Transform.Position.Y > 0.2f);
        car.Destroy();
        // He must not have given the board up during those 15 seconds, but fetch it once there is
        // room.
        RunUntil(() => ride.Driver == rider.Transform, 14);
    }

    [Theory]
    [InlineData("bicycle")]
    [InlineData("skateboard")]
    public void Nobody_appears_in_a_rider(string kind)
    {
        const float radius = 14, elbowroom = 9;
        var (_, ride) = Rider(kind, new(0, 0, 40));
        Run(0.5f);
        var spawner = World.Find<HumanSpawner>()!;
        // If no try finds a place this value stays, and the upper limit of 28 m below fails the
        // test instead of letting it pass with nothing measured.
        var nearest = float.MaxValue;
        for (var i = 0; i < 60; i++)
            if (spawner.TryFindPosition(out var place, ride.Transform, NavigationAreas.All, radius - spawner.maxDistance, false, false))
                nearest = MathF.Min(nearest, Vector3.Distance(place, ride.Transform.Position));
        Assert.InRange(nearest, elbowroom, radius * 2);
    }

    [Theory]
    [InlineData("bicycle")]
    [InlineData("skateboard")]
    public void A_rider_lets_a_car_pass_before_he_crosses_its_lane(string kind)
    {
        Place(new VehiclesManager());
        var (stranger, (rider, ride)) = (Citizen("Civilian", new(40, 0, 40)), Rider(kind, new(-10, 0, 30)));
        var car = Resources.Load<SceneObject>("Vehicles/saloon")!.Instantiate(new Vector3(0, 0.05f, -3), Quaternion.Identity)
            .Find<VehicleComponents>()!;
        stranger.Find<CarDriver>()!.RunDirectlySitting(car);
        ride.Find<NavigationAgent>()!.Warp(new(-10, 0, 30));
        ride.Find<NavigationAgent>()!.SetDestination(new(12, 0, 30));

        // The car has 33 m to go from z = -3 to his line at z = 30, which takes 2.75 s at 12 m/s.
        // He has 10 m to go to its lane at x = 0, so their ways meet closely enough for him to
        // have to wait.
        for (var time = 0f; time < 9 && ride.Transform.Position.X < 5; time += Picture)
        {
            // Set anew before each step, so that the car keeps its 12 m/s whatever its driver
            // does, and giving way is left to the rider.
            car.Find<Body>()!.Velocity = Vector3.UnitZ * 12;
            Run(Picture);
            Assert.True(ride.Driver == rider.Transform,
                $"He fell at {ride.Transform.Position:0.0}, the car is at {car.Transform.Position:0.0}.");
        }
        // Tells a rider who got across from one who was still waiting when the 9 seconds were
        // over.
        Assert.True(ride.Transform.Position.X >= 5, $"He still waits at {ride.Transform.Position:0.0}.");
        // Waiting must not have cost him his goal.
        Assert.Equal(12, ride.Find<NavigationAgent>()!.Destination.X);
    }

    /// <summary>Across his way; he sets out before it from so many metres.</summary>
    [Theory]
    [InlineData("bicycle", "bus", true, 20)]
    [InlineData("bicycle", "van", true, 20)]
    [InlineData("skateboard", "fireTruck", true, 20)]
    [InlineData("bicycle", "motorbike", false, 3)]
    [InlineData("gyroboard", "saloon", false, 3)]
    public void A_rider_gets_around_whatever_stands_in_his_way(string kind, string obstacle, bool isDriven, float way)
    {
        // Turned by 90 degrees, it stands with its long side across his way, which leads along z.
        var thing = Resources.Load<SceneObject>("Vehicles/" + obstacle)!.Instantiate(new Vector3(0.5f, 0.05f, 30), Maths.Euler(0, 90))
            .Find<VehicleComponents>()!;
        // VehicleDrivers picks the driving component that suits the type of vehicle, so one line
        // serves bus, van and fire engine. The driver is taken from far off the rider's way.
        if (isDriven)
            new VehicleDrivers(Citizen("Civilian", new(40, 0, 40))).For(thing.type)!.RunDirectlySitting(thing);
        var (rider, ride) = Rider(kind, new(20, 0, 20));
        var agent = ride.Find<NavigationAgent>()!;
        // With 20 he starts at z = 10 and has room to swing out early; with 3 he starts at z = 27,
        // right before the obstacle at z = 30.
        agent.Warp(new(0, 0, 30 - way));
        agent.SetDestination(new(0, 0, 45));

        for (var time = 0f; ride.Transform.Position.Z < 40; time += Picture)
        {
            // The loop itself ends only beyond z = 40, so this limit keeps a stuck rider from
            // running it forever.
            Assert.True(time < 15, $"He is still at {ride.Transform.Position:0.0}.");
            Run(Picture);
            Assert.True(ride.Driver == rider.Transform, $"He fell at {ride.Transform.Position:0.0}.");
        }
    }

    [Theory]
    [InlineData("bicycle")]
    [InlineData("skateboard")]
    public void A_rider_gets_around_a_row_of_people_and_goes_on_to_where_he_wanted(string kind)
    {
        // Seven people stand 0.8 m apart from x = -2.4 to 2.4. Their walking is switched off, else
        // the row would dissolve before he arrives.
        for (var place = -3; place <= 3; place++)
            Citizen("Civilian", new(place * 0.8f, 0, 30)).FindBelow<FreeWalkAIModule>()!.Enabled = false;
        var (rider, ride) = Rider(kind, new(20, 0, 20));
        var agent = ride.Find<NavigationAgent>()!;
        agent.Warp(new(0, 0, 22));
        agent.SetDestination(new(0, 0, 45));

        for (var time = 0f; ride.Transform.Position.Z < 40; time += Picture)
        {
            Assert.True(time < 12, $"He is still at {ride.Transform.Position:0.0}.");
            Run(Picture);
            // Checked after each step, so that he can't get around them by putting another
            // destination in the place of his own, not even for a moment.
            Assert.Equal((rider.Transform, 45f), (ride.Driver, agent.Destination.Z));
        }
    }

    [Fact]
    public void Whoever_turns_round_beside_a_parked_car_does_not_fall_over_it()
    {
        Resources.Load<SceneObject>("Vehicles/saloon")!.Instantiate(new Vector3(0, 0.05f, 20), Quaternion.Identity);
        var (rider, ride) = Rider("bicycle", new(8, 0, 20));
        Run(1);
        var agent = ride.Find<NavigationAgent>()!;
        // He stands 1.42 m beside the middle of the car and faces along z, while his goal lies
        // behind him on the far side. The shorter way to turn therefore leads towards the car.
        agent.Warp(new(1.42f, 0, 20.3f));
        ride.Transform.EulerAngles = default;
        agent.SetDestination(new(-4.6f, 0, 9.6f));
        Run(2);
        Assert.Equal(rider.Transform, ride.Driver);
        // From z = 20.3 he must have come at least 4.3 m in two seconds, so standing still doesn't
        // pass.
        Assert.InRange(ride.Transform.Position.Z, 9, 16);
    }

    [Theory]
    [InlineData("bicycle")]
    [InlineData("skateboard")]
    public void Whoever_turns_round_rolls_meanwhile(string kind)
    {
        // Half a turn of 180 degrees thus takes at least 0.72 m of way, which rules out turning on
        // the spot.
        const float degreesPerMetre = 250;
        var (_, ride) = Rider(kind, new(0, 0, 20));
        Run(0.5f);
        var agent = ride.Find<NavigationAgent>()!;
        agent.Warp(new(0, 0, 20));
        ride.Transform.EulerAngles = default;
        agent.SetDestination(new(0, 0, 0));
        var (place, yaw) = (ride.Transform.Position, 0f);
        // Place and yaw are carried over after each step, so that way sums up the path really
        // ridden and not the distance from the start. The loop ends at 170 degrees, because
        // DeltaAngle doesn't grow beyond 180.
        for (var way = 0f; MathF.Abs(Maths.DeltaAngle(0, yaw)) < 170; (place, yaw) =
            (ride.Transform.Position, ride.Transform.EulerAngles.Y))
        {
            Run(Picture);
            way += Vector3.Distance(place, ride.Transform.Position);
            // The limit grows with the way: after 0.2 m he may have turned by 50 degrees at most.
            Assert.InRange(MathF.Abs(Maths.DeltaAngle(0, ride.Transform.EulerAngles.Y)), 0, way * degreesPerMetre);
        }
    }

    [Fact]
    public void No_push_turns_a_rider_around_who_waits()
    {
        var (_, ride) = Rider("bicycle", new(0, 0, 20));
        Run(1);
        // Five seconds outlast the rest of the test, so he is still waiting when the push comes
        // and when it is measured.
        ride.aIBicycleController!.Paralyze(5);
        Run(0.1f);
        var yaw = ride.Transform.EulerAngles.Y;
        // Two radians a second would turn him by about 115 degrees in the second that follows, if
        // nothing held him; 5 are allowed.
        ride.Find<Body>()!.AngularVelocity = new(0, 2, 0);
        Run(1);
        Assert.Equal(0, Maths.DeltaAngle(yaw, ride.Transform.EulerAngles.Y), 5f);
    }

    [Theory]
    [InlineData(20)]
    [InlineData(22)]
    [InlineData(24)]
    [InlineData(26)]
    public void A_rider_lets_a_car_pass_that_comes_around_the_corner(float way)
    {
        // The car's speed, and the x beyond which it has left his line at x = 34 well behind.
        const float speed = 6, passed = 45;
        Place(new VehiclesManager());
        var (rider, ride) = Rider("bicycle", new(34, 0, -8));
        var agent = ride.Find<NavigationAgent>()!;
        agent.Warp(new(34, 0, -8));
        agent.SetDestination(new(34, 0, 22));
        // The lane comes up along x = 20, bends between z = 0 and z = 8 and then runs along z = 8.
        // It crosses the rider's line at x = 34 only after the corner, so a car before the bend
        // isn't heading for him yet.
        var bend = Streets.Build([new(20, 0, -40), new(20, 0, -8), new(22, 0, 0), new(28, 0, 6), new(36, 0, 8), new(100, 0, 8)]);
        // The four starts lie 6 m apart at most, which at 6 m/s shifts the meeting by up to a
        // second.
        var car = TestCar.On(bend.routes[0], way);
        // The car shall not be the one that brakes: its sensor is off and its speed is set again
        // before each step.
        car.FindBelow<AICarBoxSensor>()!.Enabled = false;

        // Goes on until the car is past and he moves at 1 m/s or more, so a rider who never sets
        // out again runs into the time limit.
        for (var time = 0f; car.Transform.Position.X < passed || agent.Velocity.Length() < 1; time += Picture)
        {
            Assert.True(time < 15, $"He still waits at {ride.Transform.Position:0.0}, the car is at {car.Transform.Position:0.0}.");
            car.Speed = speed;
            Run(Picture);
            Assert.True(ride.Driver == rider.Transform,
                $"He fell at {ride.Transform.Position:0.0}, the car is at {car.Transform.Position:0.0}.");
        }
    }

    [Fact]
    public void Whoever_has_lost_his_vehicle_for_good_walks()
    {
        var (rider, ride) = Rider("bicycle", new(0, 0, 20));
        ride.Find<StreetVehicleCrasher>()!.Crash();
        Run(0.5f);
        // It vanishes half a second after his fall, when he is already off it and would be about
        // to fetch it.
        ride.Object.Destroy();
        Run(12);
        Assert.True(Does<FreeWalkAIModule>(rider) && !Does<StreetVehicleAIModule>(rider));
    }

    [Theory]
    [InlineData("saloon", true)]
    [InlineData("saloon", false)]
    [InlineData("bus", true)]
    [InlineData("motorbike", true)]
    public void Whoever_is_run_down_remembers_it_only_if_the_hero_did_it(string kind, bool isHero)
    {
        var (victim, stranger) = (Citizen("Civilian", new(0, 0, 30), AITemperament.Brave), Citizen("Civilian", new(8, 0, 0)));
        // He has to stay where he is, in the line of the vehicle.
        victim.FindBelow<FreeWalkAIModule>()!.Enabled = false;
        var ride = Resources.Load<SceneObject>("Vehicles/" + kind)!.Instantiate(victim.Transform.Position - Vector3.UnitZ * 9,
            Quaternion.Identity)
            .Find<VehicleComponents>()!;
        new VehicleDrivers(isHero ? Hero : stranger).For(ride.type)!.RunDirectlySitting(ride);
        // The 9 m take 0.75 s at 12 m/s; the loop stops with the first loss of health or after two
        // seconds.
        for (var time = 0f; time < 2 && victim.Find<Health>()!.GetCurrentHealth() == 1; time += Picture)
        {
            ride.Find<Body>()!.Velocity = Vector3.UnitZ * 12;
            Run(Picture);
        }
        // A vehicle that missed him would otherwise satisfy the cases in which he is to remember
        // nothing.
        Assert.True(victim.Find<Health>()!.GetCurrentHealth() < 1, "He wasn't run down.");
        Assert.Equal(isHero, victim.FindBelow<AggressionTracker>()!.HitByVehicleRecently(30));
    }

    [Fact]
    public void Whoever_cannot_leave_his_damaged_car_yet_is_not_hurt_by_trying()
    {
        var car = Resources.Load<SceneObject>("Vehicles/saloon")!.Instantiate(new Vector3(0, 0.05f, 20), Quaternion.Identity)
            .Find<VehicleComponents>()!;
        var person = Citizen("Civilian", new(4, 0, 20));
        var (driver, health) = (person.Find<CarDriver>()!, person.Find<Health>()!);
        driver.RunDirectlySitting(car);
        Run(0.5f);
        // The hero holds the door, so the driver can't get out by it until the reservation is
        // released.
        car.doorReservator!.Reserve(Hero.Transform);
        // A fifth of the car's health is enough to make him want to leave it.
        car.health!.ApplyDamage(car.health.MaxHealth * 0.2f, DamageTypes.Shot, Hero);
        Run(1);
        // Full health and still seated: a try that fails because of the door may cost nothing.
        Assert.Equal((1f, true), (health.GetCurrentHealth(), driver.SittingInVehicle));
        car.doorReservator.ReleaseReservation(Hero.Transform);
        Run(5);
        Assert.False(person.Parent.Exists());
        // Getting out at last costs him one point. GetCurrentHealth gives a share from 0 to 1, so
        // it is multiplied by the maximum to get points.
        Assert.Equal(health.MaxHealth - 1, health.GetCurrentHealth() * health.MaxHealth, 0.01f);
    }

    [Theory]
    [InlineData("bicycle")]
    [InlineData("gyroboard")]
    public void An_officer_who_sees_a_wanted_hero_rides_up_to_him_and_jumps_off(string kind)
    {
        var (officer, ride) = Rider(kind, new(0, 0, 34), "Officer");
        // With a single threshold of 500 and no decrease over time, SetCrime(500) makes the hero
        // wanted at once and keeps him so.
        var crime = World.Find<CrimeManager>()!;
        (crime.decreaseCriminalitySpeed, crime.criminalityTresholds) = (0, [500]);
        Run(1);
        // Rules out that he was following the hero already before there was a reason.
        Assert.False(ride.GetFollowingVehicle()!.FollowingPlayer);
        crime.SetCrime(500);
        AIScanner.LastNoiseTime = Time.Now;
        Hero.Transform.Position = officer.Transform.Position + new Vector3(22, 0, 0);
        Run(1);
        Assert.True(ride.GetFollowingVehicle()!.FollowingPlayer);
        RunUntil(() => !ride.Driver.Exists(), 15);
        // The hero was put 22 m away, so at 17 m or less the officer has come closer before he
        // jumped off.
        Assert.InRange(DistanceToHero(officer), 0, 17);
        Run(5);
        Assert.True(Does<ShotAIModule>(officer) || Does<FightAIModule>(officer));
    }

    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void Whoever_gets_off_because_his_skateboard_is_shot_at_turns_on_the_hero_only_if_it_was_him(bool isHero)
    {
        var (rider, ride) = Rider("skateboard", new(0, 0, 20), "Gangster");
        rider.FindBelow<AIScanner>()!.Track(30);
        Run(1);
        // Noise goes with the hero's shot only; in the other case the damage has nobody behind it.
        if (isHero)
            AIScanner.LastNoiseTime = Time.Now;
        ride.health!.ApplyDamage(1, DamageTypes.Shot, isHero ? Hero : null);
        Run(4);
        // He gets off in both cases. What differs is whether he then shoots or fights.
        Assert.Equal((false, isHero), (ride.Driver.Exists(), Does<ShotAIModule>(rider) || Does<FightAIModule>(rider)));
    }

    /// <summary>
    /// Seats a person on a vehicle of the given kind at the same place and hands the riding over to
    /// his AI.
    /// </summary>
    static (SceneObject Person, VehicleComponents Ride) Rider(string kind, Vector3 at, string who = "Civilian")
    {
        // Civilians are made fearful; for others null is passed, which asks for no particular
        // temperament.
        var person = Citizen(who, at, who == "Civilian" ? AITemperament.Fearful : null);
        var ride = Resources.Load<SceneObject>("Vehicles/" + kind)!.Instantiate(at, Quaternion.Identity).Find<VehicleComponents>()!;
        var module = person.FindBelow<StreetVehicleAIModule>()!;
        // His walking and his own agent are switched off before he is seated, else they would pull
        // him away from the vehicle that carries him.
        person.FindBelow<FreeWalkAIModule>()!.Enabled = person.Find<NavigationAgent>()!.Enabled = false;
        // The module gets its vehicle before it is enabled, so that it doesn't start without one.
        module.MyVehicle = ride;
        ride.streetVehicleModesHelper!.SetAIState();
        module.Enabled = true;
        new VehicleDrivers(person).For(ride.type)!.RunDirectlySitting(ride);
        return (person, ride);
    }
}
