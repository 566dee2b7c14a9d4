/*
 * Takes vehicles from the catalogue and checks that their templates exist, that each car stands,
 * drives, turns and stops, and that bicycles and boards fall over and get up again. The cars have
 * no driver: the test calls CarController.Move itself before each step. The rides are switched
 * through their StreetVehicleModesHelper.
 */
namespace Game.Tests.Vehicles;

/// <summary>Cars, bicycles and boards as players find them.</summary>
public sealed class FleetTests : DrivingTest
{
    /// <summary>
    /// xUnit reads this without an instance of the class, so Every has to manage with the settings
    /// alone, before any world is set up.
    /// </summary>
    public static TheoryData<string> Cars => [.. Every(VehicleType.Car)];

    public static TheoryData<string> Rides => [.. Every(VehicleType.Bicycle, VehicleType.Gyroboard, VehicleType.Skateboard)];

    [Fact]
    public void The_catalogue_names_a_template_for_everything_that_drives_on_streets()
    {
        // Listed by hand: a new category is checked only once it is added here.
        foreach (var category in (VehicleCategory[])
            [
                VehicleCategory.CommonCar, VehicleCategory.SportCar, VehicleCategory.PoliceCar, VehicleCategory.TaxiCar,
                VehicleCategory.AmbulanceCar,
                VehicleCategory.FiretruckCar, VehicleCategory.GarbageTruckCar, VehicleCategory.Motorbike, VehicleCategory.Skateboard,
                VehicleCategory.Bicycle, VehicleCategory.Gyroboard,
            ])
            Assert.All(SettingsManager.VehicleSettings[category]!, item =>
            {
                var template = Resources.Load<SceneObject>(item.deformablePrefab);
                Assert.True(template.Exists(), $"There is no {item.id}.");
                Assert.Equal(item.type, template.Find<VehicleComponents>()!.type);
            });
    }

    [Theory]
    [MemberData(nameof(Cars))]
    public void Stands_still_drives_straight_takes_a_curve_and_stops(string id)
    {
        var car = Vehicle(id);
        var (controller, body) = (car.Find<CarController>()!, car.Find<Body>()!);
        // The stopper is still on, so this is the parked car. It also settles on its springs
        // before the clearance of its solid colliders is measured; triggers may hang lower.
        Run(2);
        Assert.True(Vector3.Distance(car.Transform.Position, Vector3.Zero) < 0.05f, "It creeps away while it is parked.");
        Assert.Equal(0, body.Velocity.Length(), 0.03f);
        Assert.All(car.FindAllBelow<Collider>().Where(static part => !part.isTrigger),
            static part => Assert.True(part.Bounds.Min.Y > 0.1f, $"'{part.Object.Name}' scrapes over the road."));

        car.Find<CarStopper>()!.Enabled = false;
        Drive(12, 0, 1);
        Assert.True(SpeedOf(car) > 9, $"After 12 s it drives at {SpeedOf(car)} m/s.");
        Assert.True(MathF.Abs(car.Transform.Position.X) < 2.5f, "It pulls to one side.");

        // Brings fast cars down to 13 m/s before the curve, a tenth of a second at a time; slower
        // ones skip this. Braking is negative.
        while (SpeedOf(car) > 13)
            Drive(0.1f, 0, 0, -1);
        Drive(2, 0.4f, 0.3f);
        // Angles run from -180 to 180, so a car that has turned right by 200 degrees reads -160
        // and passes too. A slight turn to the left, say -20, fails.
        Assert.True(Maths.DeltaAngle(0, car.Transform.EulerAngles.Y) is > 15 or < -90, "It does not turn.");
        Assert.True(car.Transform.Up.Y > 0.97f, "It rolls over.");

        Drive(5, 0, 0, -1);
        Assert.True(body.Velocity.Length() < 0.3f, "It does not stop.");

        void Drive(float seconds, float steering, float accel, float brake = 0)
        {
            for (var time = 0f; time < seconds; time += Time.PhysicsStep)
            {
                // Given anew before each step, and each frame is exactly one physics step long.
                controller.Move(steering, accel, brake, 0);
                Loop.Frame(Time.PhysicsStep);
            }
        }
    }

    [Theory]
    [MemberData(nameof(Rides))]
    public void Falls_over_when_nobody_holds_it_and_stands_up_for_a_rider(string id)
    {
        var ride = Vehicle(id);
        var modes = ride.Find<StreetVehicleModesHelper>()!;
        Run(0.5f);
        // Still upright after half a second and free after one and a half, so the change lies in
        // between.
        Assert.Equal(StreetVehicleMode.EmptyStanding, modes.Mode);
        Run(1);
        Assert.Equal(StreetVehicleMode.Free, modes.Mode);

        // Lies almost on its side. SetEmptyStanding must take away the 80 degrees of roll but keep
        // the heading of 40.
        ride.Transform.Rotation = Maths.Euler(0, 40, 80);
        modes.SetPlayerState();
        Assert.True(modes.wheelHubs[0].Object.Active && modes.playerStateColliders!.Active && !modes.defaultColliders!.Active);
        modes.SetEmptyStanding();
        Assert.Equal(1, ride.Transform.Up.Y, 0.001f);
        Assert.Equal(40, ride.Transform.EulerAngles.Y, 1f);
    }
}
