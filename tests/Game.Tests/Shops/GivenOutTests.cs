/*
 * Takes garages in a quiet city through handing out stored vehicles, and checks that what comes
 * out can be seen, boarded and driven off. The constructor loads the city before a test body runs;
 * Stand then places the hero in front of a garage, measured in the garage's own space. GiveOutAll
 * carries the main path: ids go into the garage's save, loading turns them into StoredVehicles,
 * preparing picks from that list, and spawning puts the picked ones into the interior. Those steps
 * depend on one another in that order.
 */
using App.AI;
using App.Garages;
using App.Houses;
using App.Spawn;

namespace Game.Tests.Shops;

/// <summary>Garages of the city, without anybody around.</summary>
public sealed class GivenOutTests : GameTest
{
    public GivenOutTests()
    {
        LoadQuietCity();
    }

    static GarageManager Garage(int number) => World.FindAll<GarageManager>().Find(garage => garage.garageNum == number)!;

    static SceneObject Hero => ServiceLocator.GetPlayerModel().HeroObject!;

    /// <summary>
    /// The distance runs along the garage's negative local Z, so 3 means the local point (0, 0.2,
    /// -3), however the garage is turned. The half second afterwards lets the game react to the new
    /// position.
    /// </summary>
    static void Stand(GarageManager garage, float away)
    {
        Hero.Transform.Position = garage.Transform.TransformPoint(new(0, 0.2f, -away));
        Run(0.5f);
    }

    /// <summary>As if the player had chosen it from the list.</summary>
    static VehicleComponents GiveOut(GarageManager garage, string id) => Assert.Single(GiveOutAll(garage, id));

    /// <summary>
    /// Expects ids that loading turns into stored vehicles, because the result of Find goes to
    /// PrepareVehicleWithdraw unchecked. The answer is read from below the GarageInterior after two
    /// seconds, so it holds what is there by then and not merely what was asked for.
    /// </summary>
    static List<VehicleComponents> GiveOutAll(GarageManager garage, params string[] ids)
    {
        World.Find<SaveEntities>()!.PlayerSave.GetGarageSave(garage.garageNum)!.Vehicles.AddRange(ids);
        garage.LoadStoredVehicles();
        foreach (var id in ids)
            garage.PrepareVehicleWithdraw(garage.StoredVehicles.Find(vehicle => vehicle.ID == id)!);
        garage.SpawnVehicles();
        Run(2);
        return garage.FindBelow<GarageInterior>()!.FindVehicles();
    }

    [Theory]
    [InlineData("mech")]
    [InlineData("rollerMech")]
    public void What_a_garage_gives_out_can_leave_it(string id)
    {
        Stand(Garage(0), 3);
        var machine = GiveOut(Garage(0), id);
        // The hero is put straight into the seat, so this test depends on no door or key, only on
        // the way out.
        VehicleDrivers.Of(Hero.Transform, machine.type)!.RunDirectlySitting(machine);
        Run(1.5f);
        // Measured after the machine has had 1.5 seconds to settle, so that coming to rest does
        // not count towards the 9 units it must cover.
        var from = machine.Transform.Position;
        Hands.Hold(Key.W);
        Run(8);
        Assert.True(Vector3.Distance(from, machine.Transform.Position) > 9, $"It is at {Garage(0).Transform.InverseTransformPoint(machine.Transform.Position)}.");
    }

    [Fact]
    public void Whoever_stands_before_a_garage_sees_the_motorbike_and_the_board_that_it_gives_out_beside_a_bus()
    {
        var garage = Garage(0);
        Stand(garage, 4);
        var vehicles = GiveOutAll(garage, "motorbike", "longboard", "bus");
        // The same 4 units before the garage at which the hero stands, but at 1.7 above its origin
        // instead of 0.2.
        var eyes = garage.Transform.TransformPoint(new(0, 1.7f, -4));
        Assert.Equal(3, vehicles.Count);
        Assert.All(vehicles, vehicle => Assert.False(IsHidden(vehicle), vehicle.Object.Name));

        // A vehicle counts as hidden only if the line to a point 0.4 above its origin meets a
        // collider that is not its own; meeting nothing at all means it is seen. The player's
        // layer is left out because the line begins where the hero stands.
        bool IsHidden(VehicleComponents vehicle) => PhysicsQuery.Line(eyes, vehicle.Transform.Position + Vector3.UnitY * 0.4f, out var hit,
            ~Layers.Mask(Layers.Player), Triggers.Ignore) && !hit.Collider!.Object.IsBelow(vehicle.Object);
    }

    [Fact]
    public void No_garage_offers_a_vehicle_that_another_one_has_given_out_or_keeps_a_place_for_it()
    {
        // A shared vehicle is offered by more than one garage, and the message makes them read
        // their lists anew before the test looks at them.
        OwnedItemsManager.Instance.AddSharedVehicleID("tank");
        ServiceLocator.SendMessage(MessageID.Garage.ReloadStoredVehicles, this);
        var (one, other) = (Garage(0), Garage(1));
        // The other garage only prepares the tank and never spawns it, so it holds a claim on the
        // vehicle when the first garage gives it out.
        other.PrepareVehicleWithdraw(Assert.Single(other.StoredVehicles));
        Stand(one, 3);
        one.PrepareVehicleWithdraw(one.StoredVehicles[0]);
        one.SpawnVehicles();
        Run(0.5f);
        Assert.Empty(other.StoredVehicles);
        // With the tank gone from its list, the other garage must also have dropped the place
        // prepared for it, or a bus might find no room.
        Assert.True(other.CanWithdrawVehicle(SettingsManager.VehicleSettings["bus"]!));
    }

    [Fact]
    public void Whoever_sits_in_a_car_that_is_left_in_a_garage_does_not_vanish_with_it()
    {
        var garage = Garage(0);
        Stand(garage, 3);
        var taxi = GiveOut(garage, "taxi");
        var door = taxi.passengerHandleTrigger!;
        var customer = World.Find<HumanSpawner>()!.Spawn(EnemyType.Civil, door.Position, isWalking: false, force: true)!;
        customer.Find<VehicleHandleSensor>()!.SetTargetHandle(door);
        Run(0.2f);
        customer.Find<CarDriver>()!.RunPassenger(stayInCar: true);
        RunUntil(() => taxi.Passenger == customer.Transform);
        // Going 30 units away is what lets the doors close. The extra half second after that gives
        // the garage time to clear its interior before the customer is looked for.
        Stand(garage, 30);
        RunUntil(() => garage.FindBelow<GarageDoors>()!.State == GarageDoorsState.Closed);
        Run(0.5f);
        Assert.True(customer.Exists());
    }

    [Theory]
    [InlineData("hillVilla", "saloon", 0)]
    [InlineData("seaVilla", "pickup", 3)]
    [InlineData("hillVilla", "van", -3)]
    public void He_gets_into_his_car_in_the_open_garage_of_his_house(string id, string vehicle, float aside)
    {
        var house = World.FindAll<House>().Find(house => house.HouseID == id)!;
        World.Find<SaveEntities>()!.PlayerSave.score = 10000000;
        Assert.True(house.BuyHouse());
        var garage = house.FindBelow<GarageManager>()!;
        Stand(garage, 5);
        var car = GiveOut(garage, vehicle);
        // GiveOut has already run with the hero in the middle; only now is he moved sideways, by
        // 0, 3 or -3 along the garage's local X, to start his walk to the car.
        Hero.Transform.Position = garage.Transform.TransformPoint(new(aside, 0.2f, -3.5f));
        Run(2);
        Hands.Tap(Key.E);
        // Looks once a second, for at most seven seconds, and stops as soon as he sits. The
        // assertion below repeats the condition so that a failure can tell where he got stuck.
        for (var second = 0; second < 7 && car.Driver != Hero.Transform; second++)
            Run(1);
        Assert.True(car.Driver == Hero.Transform, $"He is at {garage.Transform.InverseTransformPoint(Hero.Transform.Position)}.");
    }
}
