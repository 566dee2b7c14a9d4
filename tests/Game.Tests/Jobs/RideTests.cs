/*
 * Plays through jobs that carry people (taxi, ambulance, bus), and the work of the fire and
 * garbage trucks, in a running city. TaxiSpots leads through a ride: TargetSpot is first the place
 * where somebody waits, then the destination once TargetIsDestination turns true, and it is gone
 * after the arrival. Tests pose the vehicle with Stop or Bring and let time pass with Run or
 * RunUntil until the job has reacted. Results are read from TaxiSpots, Missions.Target, the purse
 * and the text in MissionLabel, so a step must not be checked before its wait is over.
 */
using App.Traffic;

namespace Game.Tests.Jobs;

public sealed class RideTests : JobTest
{
    /// <summary>
    /// One round for each vehicle: fetch, bring, get paid, see the next job come, then lose the
    /// vehicle so that the next round starts without a target.
    /// </summary>
    [Fact]
    public void Whoever_is_fetched_and_brought_pays_for_the_way_and_the_next_one_waits()
    {
        var spots = World.Find<TaxiSpots>()!;
        foreach (var id in (string[])["taxi", "ambulance", "bus"])
        {
            var vehicle = Drive(id);
            RunUntil(() => spots.TargetSpot.Exists(), 5, "somebody who waits");
            var pickup = spots.TargetSpot!;
            Assert.True(Vector3.Distance(pickup.Transform.Position, Hero.Transform.Position) > 100);

            // Of the three, the bus alone has to fetch its people at a bus stop.
            Assert.Equal(id == "bus", pickup.isBusStop);

            Stop(vehicle, pickup);
            RunUntil(() => vehicle.Passenger.Exists(), 10, $"a passenger in the {id}");
            RunUntil(() => spots.TargetIsDestination, 3, "his destination");
            var goal = spots.TargetSpot!;
            // The ambulance must be sent to the hospital, and the other two must not.
            Assert.Equal(id == "ambulance", goal == spots.hospitalSpot);
            // Read only now, after the pickup, so that the difference below holds nothing but the
            // pay for this way.
            var before = Purse.score;
            Stop(vehicle, goal);
            RunUntil(() => !spots.TargetSpot.Exists(), 20, "his arrival");
            // The pay is a fifth of the straight distance between the two spots, rounded up: 101
            // metres give 20.2 and so 21. The road that was really driven does not count.
            Assert.Equal(MathF.Ceiling(Vector3.Distance(pickup.Transform.Position, goal.Transform.Position) / 5), Purse.score - before);

            RunUntil(() => spots.TargetSpot.OrNull() is { Enabled: true }, 5, "the next one");
            // The hero leaves the wheel before his vehicle is destroyed, as the next round seats
            // him in another one.
            Hero.Find<CarDriver>()!.ResetStates();
            vehicle.Object.Destroy();
            // Without this wait the first RunUntil of the next round could be met at once by the
            // spot that is left from this job.
            RunUntil(() => !spots.TargetSpot.Exists(), 3, "the end of a job whose vehicle is gone");
        }
        Assert.Empty(Log.Errors);
    }

    /// <summary>
    /// The seconds are the time he has spent at the wheel when he starts to get out. No mission may
    /// have begun by the time he is on his feet.
    /// </summary>
    [Theory]
    [InlineData("taxi", 3.5f)]
    [InlineData("garbageTruck", 4.5f)]
    public void Nobody_is_given_work_while_he_gets_out(string id, float seconds)
    {
        Drive(id);
        Run(seconds);
        var driver = Hero.Find<CarDriver>()!;
        driver.Stop();
        RunUntil(() => !driver.Running(), 5, "the hero on his feet");
        Assert.Null(Missions.Target);
    }

    /// <summary>
    /// The numbers are those of localized texts: stop is shown while somebody waits and the vehicle
    /// is not there, wait while he walks to the door.
    /// </summary>
    [Theory]
    [InlineData("taxi", 5013, 320915)]
    [InlineData("ambulance", 5012, 320916)]
    [InlineData("bus", 5018, 320917)]
    public void The_driver_is_told_to_wait_from_the_first_step_to_his_door_and_to_stop_again_when_he_drives_on(
        string id, int stop, int wait)
    {
        var vehicle = Drive(id);
        var spots = World.Find<TaxiSpots>()!;
        // Waits for the person and not just for the spot, because TargetSpot can be set while
        // WaitingCustomer is still missing.
        RunUntil(() => (spots.TargetSpot.OrNull()?.WaitingCustomer).Exists(), 6, "somebody who waits");
        var ((place, _), told) = (Lane.GetPosition(20), World.Find<MissionLabel>()!);
        // Two rounds, so that the label has to change back to the first text after driving off and
        // then to the second one again.
        foreach (var _ in (int[])[1, 2])
        {
            AssertTold(stop);
            Stop(vehicle, spots.TargetSpot!);
            Run(0.1f);
            AssertTold(wait);
            // The police leave him there.
            Assert.True(vehicle.IsAtWork);
            // Driving off is played by setting the vehicle on a lane away from the spot, before
            // anybody has got in.
            Bring(vehicle, place, yaw: 0);
            Run(0.1f);
            Assert.False(vehicle.IsAtWork);
        }
        Stop(vehicle, spots.TargetSpot!);
        RunUntil(() => vehicle.Passenger.Exists(), 30, "a passenger");
        Run(0.1f);
        // Once the passenger sits there but has not named his destination, each vehicle shows a
        // text of its own. The taxi takes the default, 320918.
        AssertTold(id switch { "ambulance" => 320922, "bus" => 320923, _ => 320918 });
        RunUntil(() => spots.TargetIsDestination, 3, "his destination");
        AssertTold(id == "ambulance" ? 5010 : 5011);

        // Compares the whole label, so a second line in it would fail here, unlike in AssertOver,
        // which expects two.
        void AssertTold(int text) => Assert.Equal(LocalizationManager.GetLocalizedText(text), told.Label);
    }

    /// <summary>
    /// Both cases strike while the customer is still on his way to the door: either the hero is put
    /// 40 metres away from his taxi, or the customer dies. The job has one second to end.
    /// </summary>
    [Theory]
    [InlineData(true, 320908)]
    [InlineData(false, 320907)]
    public void A_ride_that_cannot_be_finished_any_more_is_over_at_once_and_says_why(bool heroLeaves, int reason)
    {
        var (taxi, spots) = DriveToCustomer();
        Stop(taxi, spots.TargetSpot!);
        Run(0.1f);
        if (heroLeaves)
        {
            Hero.Find<CarDriver>()!.ResetStates();
            Hero.Transform.Position += new Vector3(0, 0, 40);
        }
        else
        {
            spots.TargetSpot!.WaitingCustomer!.Find<Health>()!.Kill(DamageTypes.Shot, null);
        }
        RunUntil(() => Missions.Target is null, 1, "the end of the job");
        AssertOver(reason);
        Assert.Empty(Log.Errors);
    }

    /// <summary>
    /// Here the customer already sits in the taxi. A destroyed taxi gives the same reason, 320908,
    /// as a hero who walks away from it, while a dead passenger has his own, 320909.
    /// </summary>
    [Theory]
    [InlineData(true, 320908)]
    [InlineData(false, 320909)]
    public void A_ride_that_ends_on_the_way_says_why(bool isTaxiLost, int reason)
    {
        var (taxi, spots) = DriveToCustomer();
        Stop(taxi, spots.TargetSpot!);
        // Passenger is read in the next step, so the ride must have got this far, or there would
        // be nobody to find a Health on.
        RunUntil(() => spots.TargetIsDestination, 30, "the customer in the taxi");
        (isTaxiLost ? taxi.health! : taxi.Passenger!.Find<Health>()!).Kill(DamageTypes.Shot, null);
        RunUntil(() => Missions.Target is null, 1, "the end of the ride");
        AssertOver(reason);
    }

    [Theory]
    [InlineData("fireTruck", true)]
    [InlineData("fireTruck", false)]
    [InlineData("garbageTruck", true)]
    [InlineData("garbageTruck", false)]
    public void Work_without_its_truck_is_over_and_says_so(string id, bool heroLeaves)
    {
        var truck = Drive(id);
        RunUntil(() => Missions.Target is not null, 10, "work");
        Hero.Find<CarDriver>()!.ResetStates();
        // Forty metres away is enough to end the work. In the other case he stands only 15 metres
        // off, and the destroyed truck has to end it with the same reason.
        Hero.Transform.Position += new Vector3(0, 0, heroLeaves ? 40 : 15);
        Run(0.1f);
        if (!heroLeaves)
            truck.health!.Kill(DamageTypes.Shot, null);
        RunUntil(() => Missions.Target is null, 1, "the end of the job");
        AssertOver(reason: 320908);
    }

    [Fact]
    public void A_customer_waves_to_the_taxi_that_comes_for_him()
    {
        var (taxi, spots) = DriveToCustomer();
        var (spot, customer) = (spots.TargetSpot!, spots.TargetSpot!.WaitingCustomer!.Find<Animator>()!);
        // Shows first that he stands still while the taxi is far away, otherwise the wave below
        // would prove nothing.
        Run(1);
        Assert.False(IsWaving());
        var yaw = spot.Transform.EulerAngles.Y + 90;
        // Puts the taxi 25 metres short of the spot and heading for it. With a spot at yaw 0 the
        // heading is 90, which points along +X, so the taxi stands at X minus 25.
        Bring(taxi, spot.spotObject!.Transform.Position - Vector3.Transform(Vector3.UnitZ * 25, Maths.Euler(0, yaw)), yaw);
        RunUntil(IsWaving, 2);

        bool IsWaving() => customer.GetState().Path == "Base Layer.WaitMachine.Wave";
    }

    [Fact]
    public void After_a_ride_that_ended_before_the_customer_said_where_to_go_the_next_one_is_fetched_first()
    {
        var (taxi, spots) = DriveToCustomer();
        Stop(taxi, spots.TargetSpot!);
        // The passenger is in his seat, but TargetIsDestination is not awaited: the ride has to
        // end in the gap between the two.
        RunUntil(() => taxi.Passenger.Exists(), 30, "a passenger");
        // Fifteen percent of the health in one blow is more than a passenger puts up with, so the
        // ride ends although the taxi still runs.
        taxi.health!.ApplyDamage(taxi.health.MaxHealth * 0.15f, DamageTypes.HitByVehicle, null);
        RunUntil(() => Missions.Target is null, 2, "the end of the ride");
        RunUntil(() => Missions.Target is not null, 8, "the next job");
        Run(1);
        // The new job has to begin with a pickup and must not take over the state of the ride that
        // was broken off.
        Assert.False(spots.TargetIsDestination);
    }

    [Fact]
    public void Somebody_else_in_the_taxi_is_not_taken_for_the_customer_who_finds_no_seat_then()
    {
        var (taxi, spots) = DriveToCustomer();
        var door = taxi.passengerHandleTrigger!;
        // The friend appears right at the passenger door and gets its handle as his target, so
        // that he can take the seat before the customer has been fetched.
        var friend = World.Find<HumanSpawner>()!.Spawn(EnemyType.Civil, door.Position, isWalking: false, force: true)!;
        friend.Find<VehicleHandleSensor>()!.SetTargetHandle(door);
        Run(0.2f);
        friend.Find<CarDriver>()!.RunPassenger(stayInCar: true);
        RunUntil(() => taxi.Passenger == friend.Transform, 10, "a friend beside him");
        // Three seconds are what a real customer gets in other tests to name his destination, so a
        // friend mistaken for him would show by now.
        Run(3);
        Assert.False(spots.TargetIsDestination);

        var customer = spots.TargetSpot!.WaitingCustomer!;
        Stop(taxi, spots.TargetSpot);
        Run(15);
        // The friend still belongs to the taxi's object tree and the customer does not, even after
        // 15 seconds beside the door.
        Assert.Equal((true, false), (friend.Object.IsBelow(taxi.Object), customer.Object.IsBelow(taxi.Object)));
    }

    [Fact]
    public void Nobody_gets_into_a_taxi_that_rushes_past_him()
    {
        var (taxi, spots) = DriveToCustomer();
        var customer = spots.TargetSpot!.WaitingCustomer!;
        var along = customer.Transform.Right;
        // Turned first and moved afterwards, because the place of the door depends on the heading.
        // The shift then leaves the door 8 metres back along the way, and the height of the taxi
        // stays as it was.
        Bring(taxi, customer.Transform.Position, Maths.EulerOf(Maths.LookRotation(along)).Y);
        // His door comes by half a metre before him.
        taxi.Transform.Position += customer.Transform.Position + customer.Transform.Forward * 0.5f - along * 8
            - taxi.passengerHandleTrigger!.Position with { Y = customer.Transform.Position.Y };
        // At 12 metres a second the 1.2 seconds below cover about 14 metres, from 8 before him to
        // some 6 beyond.
        taxi.Find<Body>()!.Velocity = along * 12;
        var nearest = float.MaxValue;
        for (var time = 0f; time < 1.2f; time += Picture)
        {
            Run(Picture);
            nearest = MathF.Min(nearest, Vector3.Distance(taxi.passengerHandleTrigger.Position, customer.Transform.Position));
            Assert.False(customer.Find<CarDriver>()!.Running());
        }
        // Makes sure that the door really came within reach. Had the taxi missed him by far, the
        // checks in the loop would have passed for nothing.
        Assert.InRange(nearest, 0, 1.5f);
    }

    [Theory]
    [InlineData(AITemperament.Brave)]
    [InlineData(AITemperament.Fearful)]
    public void A_customer_who_was_run_into_and_is_angry_or_afraid_gets_in_all_the_same(AITemperament temperament)
    {
        var (taxi, spots) = DriveToCustomer();
        var customer = spots.TargetSpot!.WaitingCustomer!;
        customer.FindBelow<AITransitions>(includeInactive: true)!.temperament = temperament;
        // Six metres before him and facing him, so that 9 metres a second bring the crash well
        // within the two seconds allowed.
        Bring(taxi, customer.Transform.Position - Vector3.UnitZ * 6, yaw: 0);
        taxi.Find<Body>()!.Velocity = Vector3.UnitZ * 9;
        RunUntil(() => customer.Find<RagdollHelper>()!.Ragdolled, 2, "the crash");
        Stop(taxi, spots.TargetSpot);
        RunUntil(() => taxi.Passenger == customer.Transform, 25, "the customer in the taxi");
    }

    [Fact]
    public void A_customer_who_was_knocked_over_gets_in_all_the_same_and_out_again_when_the_taxi_crashes_too_often()
    {
        var (taxi, spots) = DriveToCustomer();
        Stop(taxi, spots.TargetSpot!);
        spots.TargetSpot!.WaitingCustomer!.Find<RagdollHelper>()!.Ragdolled = true;
        RunUntil(() => spots.TargetIsDestination, 40, "the customer in the taxi");

        var damage = taxi.health!;
        // Seven percent only makes him complain. The eight percent that follow would not be enough
        // alone either, but together they make 15, so the damage of a ride has to add up.
        damage.ApplyDamage(damage.MaxHealth * 0.07f, DamageTypes.HitByVehicle, null);
        Run(0.5f);
        Assert.Equal(LocalizationManager.GetLocalizedText(320924), World.Find<MissionLabel>()!.Label);
        damage.ApplyDamage(damage.MaxHealth * 0.08f, DamageTypes.HitByVehicle, null);

        RunUntil(() => Missions.Target is null, 2, "the end of the ride");
        AssertOver(reason: 320906);
        Assert.Empty(Log.Errors);
    }

    /// <summary>It is built for busy streets, and drives on as if nothing had happened.</summary>
    /// <param name="speed">Kilometres an hour, head-on into a fire engine.</param>
    [Theory]
    [InlineData(70, true)]
    [InlineData(20, false)]
    public void A_passenger_speaks_up_after_each_hard_crash(float speed, bool isHard)
    {
        var (taxi, spots) = DriveToCustomer();
        Stop(taxi, spots.TargetSpot!);
        RunUntil(() => spots.TargetIsDestination, 30, "the customer in the taxi");
        var engine = Put("fireTruck", 34).Transform;
        for (var crash = 0; crash < 2; crash++)
        {
            // Nine metres before the nose of the fire engine and turned to face it. The pose is
            // set anew for both crashes, as the first one throws the taxi about.
            taxi.Transform.SetPose(engine.Position + engine.Forward * 9, engine.Rotation * Maths.Euler(0, 180));
            taxi.Find<Body>()!.Velocity = taxi.Transform.Forward * (speed / Maths.KilometresPerHour);
            Run(1);
            Assert.Equal(isHard, World.Find<MissionLabel>()!.Label == LocalizationManager.GetLocalizedText(320924));
            // Gives the words time to vanish, so that the second round cannot pass with the label
            // of the first.
            Run(6);
        }
    }

    /// <summary>A tenth of the health frightens him.</summary>
    [Theory]
    [InlineData("Vehicles/taxi")]
    [InlineData("PlainVehicles/taxi")]
    public void No_customer_is_lost_with_the_first_crash_at_fifty(string form)
    {
        var parked = Put("hatchback", 34);
        // Loaded by its path and not through Drive, because two forms of the same taxi are
        // compared. It starts 14 metres behind the parked car, facing its back.
        var taxi = Resources.Load<SceneObject>(form)!.Instantiate(
            parked.Transform.Position - parked.Transform.Forward * 14, parked.Transform.Rotation).Find<VehicleComponents>()!;
        Hero.Find<CarDriver>()!.RunDirectlySitting(taxi);
        Run(0.8f);
        taxi.Find<Body>()!.Velocity = taxi.Transform.Forward * (50 / 3.6f);
        Run(3);
        // Health is a share of one here. The crash must do at least a hundredth of damage, to show
        // that it took place, and at most the tenth that would frighten a customer.
        Assert.InRange(1 - taxi.health!.GetCurrentHealth(), 0.01f, 0.1f);
    }

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void A_passenger_whose_time_is_up_or_who_is_frightened_stays_in_his_seat_until_the_taxi_stands(bool isFrightened)
    {
        var (taxi, spots) = DriveToCustomer();
        Stop(taxi, spots.TargetSpot!);
        RunUntil(() => spots.TargetIsDestination, 30, "the customer in the taxi");
        var (customer, body) = (taxi.Passenger!, taxi.Find<Body>()!);
        // Two neighbouring places on the lane give the direction of the road, so that the taxi has
        // free way ahead.
        var ((place, _), (next, _)) = (Lane.GetPosition(5), Lane.GetPosition(6));
        taxi.Transform.SetPose(place + Vector3.UnitY * 0.1f, Maths.LookRotation(next - place));

        if (isFrightened)
            taxi.health!.ApplyDamage(taxi.health.MaxHealth * 0.15f, DamageTypes.HitByVehicle, null);
        else
            Missions.StartMission("", null);
        for (var end = Time.Now + 4; Time.Now < end; Loop.Frame(Time.PhysicsStep))
        {
            // Set again before each check, at 20 metres a second or 72 km/h. Left to itself the
            // taxi would slow down, and the customer might rightly get out.
            body.Velocity = taxi.Transform.Forward * 20;
            Assert.True(customer.Find<CarDriver>()!.SittingInVehicle, $"He got up at {taxi.Speed * 3.6f:0} km/h.");
        }
        body.Velocity = default;
        RunUntil(() => !customer.Object.IsBelow(taxi.Object), 8, "the customer on the pavement");
    }

    /// <summary>Its nose with the passenger points away from there.</summary>
    [Fact]
    public void A_bus_that_stands_askew_beside_the_light_has_arrived()
    {
        var bus = Drive("bus");
        var spots = World.Find<TaxiSpots>()!;
        RunUntil(() => (spots.TargetSpot.OrNull()?.WaitingCustomer).Exists(), 6, "somebody who waits");
        Stop(bus, spots.TargetSpot!);
        RunUntil(() => spots.TargetIsDestination, 30, "the passenger in the bus");
        var light = spots.TargetSpot!.spotObject!.Transform;
        var yaw = spots.TargetSpot.Transform.EulerAngles.Y;
        // The offset is turned with the spot and leaves the bus about 4.7 metres from the light.
        // Its yaw is 140 degrees away from the one that Stop would give it.
        Bring(bus, light.Position + Vector3.Transform(new(-2.8f, 0, 3.8f), Maths.Euler(0, yaw)), yaw - 50);
        RunUntil(() => !spots.TargetIsDestination, 4, "his arrival");
    }

    [Fact]
    public void A_customer_with_a_shoulder_bag_walks_off_with_it()
    {
        var (taxi, spots) = DriveToCustomer();
        var customer = spots.TargetSpot!.WaitingCustomer!;
        // The bag is handed over before the pickup, so that it goes through getting in, the ride
        // and getting out.
        customer.FindBelow<PastimeAIModule>(includeInactive: true)!.luggage =
            Resources.Load<SceneObject>("Belongings/RedBag")!.Find<Held>();
        Stop(taxi, spots.TargetSpot);
        RunUntil(() => spots.TargetIsDestination, 30, "the customer in the taxi");

        Stop(taxi, spots.TargetSpot);
        // Four metres from the middle of the taxi means that she is out of it and walking, not
        // just standing at the door.
        RunUntil(() => Vector3.Distance(customer.Transform.Position, taxi.Transform.Position) > 4, 30, "the customer on her way");

        Assert.True(customer.Object.FindBelow<Held>().Exists());
    }

    /// <summary>
    /// The label must hold exactly two lines: the reason, then text 5007.
    /// </summary>
    static void AssertOver(int reason) => Assert.Equal(
        [LocalizationManager.GetLocalizedText(reason), LocalizationManager.GetLocalizedText(5007)],
        World.Find<MissionLabel>()!.Label.Split('\n'));

    /// <summary>At the kerb, with the door towards him.</summary>
    static void Stop(VehicleComponents vehicle, TaxiSpot spot) =>
        Bring(vehicle, spot.spotObject!.Transform.Position, spot.Transform.EulerAngles.Y + 90);

    /// <summary>He is on his way there.</summary>
    (VehicleComponents Taxi, TaxiSpots Spots) DriveToCustomer()
    {
        var taxi = Drive("taxi");
        var spots = World.Find<TaxiSpots>()!;
        // Returns only when both the spot and its customer exist, which lets the tests use them
        // without waiting again.
        RunUntil(() => (spots.TargetSpot.OrNull()?.WaitingCustomer).Exists(), 6, "somebody who waits");
        return (taxi, spots);
    }
}
