/*
 * Follows people into, inside and out of a saloon, through the driver's door and the passenger's.
 * CarDriver on the person starts and ends a ride, and VehicleComponents on the car holds who sits
 * where, the doors and their reservators. A ride by the door goes on over many frames: Run
 * reserves the door, the person opens it, sits and lets go of it, so the tests wait with RunUntil
 * for the state they need. RunDirectlySitting skips the door and serves to fill a seat beforehand.
 */
namespace Game.Tests.Vehicles;

public sealed class CarDriverTests : DrivingTest
{
    readonly SceneObject car;
    readonly VehicleComponents hub;

    public CarDriverTests()
    {
        car = Vehicle("saloon");
        hub = car.Find<VehicleComponents>()!;
        Run(0.5f);
    }

    Vector3 AtDoor => hub.handleTrigger!.Position - new Vector3(0.3f, 0, 0.4f);

    [Fact]
    public void A_person_opens_the_door_sits_drives_and_gets_out_again()
    {
        var hero = Person(AtDoor, isPlayer: true);
        var driver = hero.Find<CarDriver>()!;
        var told = new List<string>();
        foreach (var id in (string[])[MessageID.Player.VehicleEnter, MessageID.Vehicle.Enter, MessageID.Vehicle.Leave,
            MessageID.Player.VehicleLeave])
            ServiceLocator.SubscribeMessage(id, this, (_, _) => told.Add(id));
        Run(0.2f);

        driver.Run(onlyThrowOutDriver: false, useTargetTrigger: false, isPassenger: false);
        var widest = 0f;
        RunUntil(() =>
        {
            // Measured at each check, since the door is shut again once he sits. An angle of 315
            // counts as 45 either way, because DeltaAngle makes it -45.
            widest = MathF.Max(widest, MathF.Abs(Maths.DeltaAngle(0, hub.door!.LocalEulerAngles.Y)));
            return hub.Driver.Exists();
        });

        Assert.Equal(45, widest, 1f);
        Assert.Equal(0, Maths.DeltaAngle(0, hub.door!.LocalEulerAngles.Y), 1f);
        Assert.Equal(VehicleMode.Player, hub.vehicleModesHandler!.Mode);
        Assert.True(Vector3.Distance(hero.Transform.Position, hub.sitPoint!.Position) < 0.1f);
        Assert.True(hub.IsStolen);
        // The door is free as soon as he sits, or nobody could use it after him.
        Assert.False(hub.doorReservator!.Reserved);

        driver.Stop();
        RunUntil(() => !driver.Running());

        Assert.False(hub.Driver.Exists() || hero.Parent.Exists());
        Assert.Equal(VehicleMode.Empty, hub.vehicleModesHandler!.Mode);
        Assert.True(Vector3.Distance(hero.Transform.Position, hub.handleTrigger!.Position) < 0.1f);
        // Comparing the whole list catches a message that is sent twice as well as a wrong order:
        // the player's message comes first on entry and last on leaving.
        Assert.Equal([MessageID.Player.VehicleEnter, MessageID.Vehicle.Enter, MessageID.Vehicle.Leave, MessageID.Player.VehicleLeave],
            told);
    }

    [Fact]
    public void Whoever_sits_in_the_car_is_pulled_out_first()
    {
        var citizen = Person(new(30, 0, 0));
        Run(0.1f);
        // Seated from 30 m away, so the door is free and shut when the hero comes.
        citizen.Find<CarDriver>()!.RunDirectlySitting(hub);
        RunUntil(() => hub.vehicleModesHandler!.Mode == VehicleMode.AI);

        var hero = Person(AtDoor, isPlayer: true);
        Run(0.2f);
        hero.Find<CarDriver>()!.Run(onlyThrowOutDriver: false, useTargetTrigger: false, isPassenger: false);
        RunUntil(() =>
        {
            // Checked all the while he pulls, so he neither sinks nor floats as the two move
            // together.
            Assert.InRange(hero.Transform.Position.Y, -0.05f, 0.05f);
            return citizen.Find<RagdollHelper>()!.Ragdolled;
        });
        RunUntil(() => hub.Driver == hero.Transform);

        Assert.False(citizen.Parent.Exists());
        Assert.Equal(VehicleMode.Player, hub.vehicleModesHandler!.Mode);
    }

    [Fact]
    public void A_passenger_shuts_his_door_with_the_hand_that_is_next_to_it()
    {
        var person = Passenger();
        // Compares how far sideways each hand gets during that one animation state. The door is on
        // his right and the driver on his left.
        var (left, right) = Farthest(person, HumanBone.LeftHand, HumanBone.RightHand,
            person.Find<PlayerAnimatorHandler>()!.CloseCarDoorFromInsideState, static hand => MathF.Abs(hand.X));
        Assert.True(right > left, $"He reaches {left:0.0} m to the left, to the driver, and {right:0.0} m to the right.");
    }

    [Fact]
    public void Nobody_else_uses_a_passengers_door_while_he_gets_out()
    {
        var passenger = Passenger();
        RunUntil(() => hub.Passenger == passenger.Transform);
        Run(1);
        // Free again a second after he sat down, so the reservation checked below is a new one,
        // made for getting out.
        Assert.False(hub.passengerDoorReservator!.Reserved);
        passenger.Find<CarDriver>()!.Stop();
        RunUntil(() => passenger.Find<PlayerAnimatorHandler>()!.GetOutOffCarState.Running);
        Assert.Equal(passenger.Transform, hub.passengerDoorReservator.Reservator);
        RunUntil(() => !passenger.Find<CarDriver>()!.Running());
        Assert.False(hub.passengerDoorReservator.Reserved);
    }

    [Fact]
    public void Whoever_has_once_robbed_a_driver_rides_along_with_the_next_one_and_does_not_drag_him_out()
    {
        var (driver, passenger) = (Person(new(30, 0, 0)), Passenger(hasRobbed: true));
        // The driver sits at once while the passenger is still on his way, so the seat next to him
        // is taken with somebody at the wheel.
        driver.Find<CarDriver>()!.RunDirectlySitting(hub);
        RunUntil(() => hub.Passenger == passenger.Transform, 10);
        Assert.Equal(driver.Transform, hub.Driver);
    }

    [Fact]
    public void A_passenger_who_tumbles_out_of_an_overturned_car_has_left_it()
    {
        var person = Passenger();
        RunUntil(() => hub.Passenger == person.Transform);
        // Upside down, with height enough for the roof; the run below lets the car settle before
        // he gets out.
        hub.Transform.SetPose(new(0, 1.6f, 0), Maths.Euler(0, 0, 180));
        Run(2);
        person.Find<CarDriver>()!.GetOutAtStop();
        RunUntil(() => person.Find<RagdollHelper>()!.Ragdolled);
        Run(0.5f);
        Assert.False(hub.Passenger.Exists());
    }

    [Fact]
    public void A_person_from_the_pool_sits_down_at_once_again()
    {
        var driver = Person(new(30, 0, 0)).Find<CarDriver>()!;
        Run(0.1f);
        // The same person is used twice, with ResetStates in between as on a return to the pool.
        // Whatever the first ride left behind would break the second.
        for (var use = 0; use < 2; use++)
        {
            driver.RunDirectlySitting(hub);
            Run(1);
            Assert.True(driver.SittingInVehicle);
            Assert.Equal(VehicleMode.AI, hub.vehicleModesHandler!.Mode);
            Assert.Equal(0, Maths.DeltaAngle(0, hub.door!.LocalEulerAngles.Y), 1f);
            driver.ResetStates();
            Run(0.1f);
        }
    }

    [Fact]
    public void Only_one_person_at_a_time_uses_a_door()
    {
        var (first, second) = (Person(AtDoor), Person(AtDoor + new Vector3(-0.2f, 0, 0.3f)));
        Run(0.2f);
        first.Find<CarDriver>()!.Run(false, false, false);
        // Called in the same frame as the first, so the door must be taken at the moment of Run
        // and not only when the first one touches it.
        second.Find<CarDriver>()!.Run(false, false, false);

        Assert.True(first.Find<CarDriver>()!.Running());
        Assert.False(second.Find<CarDriver>()!.Running());

        // Nor does anybody get out of a door that another one holds.
        RunUntil(() => hub.Driver.Exists());
        // The first has let go of the door by sitting down, so another can hold it now. Stop must
        // then leave him in his seat.
        hub.doorReservator!.Reserve(second.Transform);
        first.Find<CarDriver>()!.Stop();
        Run(3);
        Assert.True(first.Find<CarDriver>()!.SittingInVehicle);
    }

    /// <summary>One gets to it from the passenger's door, too.</summary>
    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void Of_two_people_at_both_doors_who_want_the_wheel_only_the_first_sets_out(bool isRightFirst)
    {
        // Index 0 is the person at the driver's door and index 1 the one at the passenger's.
        var drivers = new[] { hub.handleTrigger!, hub.passengerHandleTrigger! }.Select(static door =>
        {
            var person = Person(door.Position);
            person.Find<VehicleHandleSensor>()!.SetTargetHandle(door);
            return person.Find<CarDriver>()!;
        }).ToArray();
        Run(0.2f);
        var (first, second) = isRightFirst ? (drivers[1], drivers[0]) : (drivers[0], drivers[1]);
        first.Run(onlyThrowOutDriver: false, useTargetTrigger: true, isPassenger: false);
        second.Run(onlyThrowOutDriver: false, useTargetTrigger: true, isPassenger: false);
        // They stand at different doors but want the same seat, so a free door is not enough for
        // the second to set out.
        Assert.Equal((true, false), (first.Running(), second.Running()));
        RunUntil(() => hub.Driver == first.Transform);
    }

    [Fact]
    public void A_door_that_has_fallen_off_stays_where_it_lies_when_somebody_gets_in()
    {
        var (door, person) = (hub.door!, Person(AtDoor));
        door.Find<DropOff>()!.Now();
        // Moved well aside, so that the person does not touch it on his way in; any later movement
        // then comes from the entry itself.
        door.Position -= Vector3.UnitX * 5;
        // Its place is noted only once it sleeps, because the comparison at the end is exact.
        RunUntil(() => door.Find<Body>()!.IsSleeping);
        var place = (door.Position, door.Rotation);
        person.Find<CarDriver>()!.Run(onlyThrowOutDriver: false, useTargetTrigger: false, isPassenger: false);
        RunUntil(() => hub.Driver.Exists());
        Assert.Equal(place, (door.Position, door.Rotation));
    }

    [Fact]
    public void An_explosion_throws_the_driver_out_over_the_front()
    {
        var driver = Person(new(30, 0, 0));
        Run(0.1f);
        driver.Find<CarDriver>()!.RunDirectlySitting(hub);
        Run(0.3f);

        hub.driverKickable = false;
        // Null means that nobody was thrown. The driver must keep his seat through both refusals,
        // the flag and the filter for bikes, or the third call would have nobody to return.
        Assert.Null(car.TryKickOffDriver());
        hub.driverKickable = true;
        Assert.Null(car.TryKickOffDriver(vehicle => vehicle.type == VehicleType.Bike));
        Assert.Same(driver, car.TryKickOffDriver());

        Assert.Equal(hub.handleTrigger!.Position.Z + 2, driver.Transform.Position.Z, 0.1f);
        // The seat is empty after the throw, so a second try finds nobody.
        Assert.Null(car.TryKickOffDriver());
    }

    /// <summary>On his way to the seat beside the driver.</summary>
    SceneObject Passenger(bool hasRobbed = false)
    {
        var person = Person(hub.passengerHandleTrigger!.Position);
        // Stands for an earlier robbery: the flag is still set when he goes to ride along.
        person.Find<PlayerAnimatorHandler>()!.ThrowOutDriver = hasRobbed;
        person.Find<VehicleHandleSensor>()!.SetTargetHandle(hub.passengerHandleTrigger);
        Run(0.2f);
        // Returns while he is still getting in, so callers wait until the hub names him as
        // passenger where they need him seated.
        person.Find<CarDriver>()!.RunPassenger(stayInCar: true);
        return person;
    }
}
