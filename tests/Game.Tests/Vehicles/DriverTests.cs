/*
 * Pins down when TryKickOffDriver empties a vehicle, whom it returns and where he lands. The tram
 * is bare, with just a seat and a door; the constructor puts the driver in it, so each test begins
 * with an occupied vehicle.
 */
namespace Game.Tests.Vehicles;

public sealed class DriverTests : GameTest
{
    readonly VehicleComponents tram = new() { type = VehicleType.Train };
    readonly Conductor driver = new();
    readonly CapsuleCollider body = new();

    public DriverTests()
    {
        var (seat, door) = (new SceneObject("seat"), new SceneObject("door"));
        (seat.Transform.LocalPosition, door.Transform.LocalPosition) = (new(0, 1, 3), new(2, 0, 3));
        (tram.sitPoint, tram.handleTrigger) = (seat.Transform, door.Transform);
        World.Place(new SceneObject { Components = { tram }, Children = { seat, door } });
        World.Place(new SceneObject("driver") { Components = { driver, body } });
        driver.RunDirectlySitting(tram);
    }

    [Fact]
    public void An_explosion_throws_the_driver_out_beside_the_door()
    {
        tram.Transform.Position = new(0, 0, 10);
        // The seat at (0, 1, 3) plus the tram's 10 m: he moves along at once, without a frame in
        // between.
        Assert.Equal(new(0, 1, 13), driver.Transform.Position);

        Assert.Same(driver.Object, tram.Object.TryKickOffDriver());

        // The door is now at (2, 0, 13); he lands 1 m above it and 2 m further along Z.
        Assert.Equal(new(2, 1, 15), driver.Transform.Position);
        Assert.True(body.Enabled && !driver.Object.Parent.Exists());
        Assert.Null(tram.Object.TryKickOffDriver());
    }

    [Fact]
    public void Nobody_leaves_a_vehicle_that_holds_its_driver_or_when_the_rule_refuses()
    {
        // The rule gets the vehicle and refuses a train. Below, driverKickable refuses without any
        // rule, and an object that is no vehicle gives null too.
        Assert.Null(tram.Object.TryKickOffDriver(vehicle => vehicle.type == VehicleType.Bike));
        tram.driverKickable = false;
        Assert.Null(tram.Object.TryKickOffDriver());
        Assert.Null(driver.Object.TryKickOffDriver());

        Assert.Same(driver, tram.GetCurrentDriver());
    }

    sealed class Conductor : AbstractVehicleDriver
    {
        /// <summary>
        /// Differs from the tram's type, yet RunDirectlySitting seats him all the same.
        /// </summary>
        public override VehicleType DriverType => VehicleType.Tank;

        public override CharacterMode CharacterMode => CharacterMode.Tank;
    }
}
