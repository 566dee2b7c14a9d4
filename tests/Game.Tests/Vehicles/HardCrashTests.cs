namespace Game.Tests.Vehicles;

public sealed class HardCrashTests : DrivingTest
{
    readonly SceneObject car, driver;
    readonly VehicleComponents hub;

    public HardCrashTests()
    {
        car = Vehicle("saloon");
        hub = car.Find<VehicleComponents>()!;
        car.Find<CarStopper>()!.Enabled = false;
        driver = Person(new(6, 0, 0));
        Run(0.5f);
        driver.Find<CarDriver>()!.RunDirectlySitting(hub);
        Run(0.2f);
    }

    /// <param name="speed">Metres a second, against something that stands five metres ahead.</param>
    void Hit(float speed, float width = 12, float aside = 0)
    {
        var wall = World.Place(new SceneObject("Wall") { Transform = { LocalPosition = car.Transform.Position + new Vector3(aside, 1, 5) },
            Components = { new BoxCollider { size = new(width, 4, 1) } } });
        car.Find<Body>()!.Velocity = new(0, 0, speed);
        Run(1.5f);
        wall.Destroy();
    }

    [Fact]
    public void A_hard_crash_throws_the_driver_out_through_the_windscreen_and_a_bump_does_not()
    {
        Hit(7);
        Assert.Equal(driver.Transform, hub.Driver);
        Hit(45);
        Assert.False(hub.Driver.Exists());
        Assert.True(driver.Transform.Position.Z > car.Transform.Position.Z);
    }

    /// <summary>He sits right behind a flat front, and it stands before his seat.</summary>
    [Theory]
    [InlineData("bus")]
    [InlineData("garbageTruck")]
    public void Whoever_fells_a_tree_with_something_big_stays_at_the_wheel(string id)
    {
        var big = Vehicle(id, new(20, 0, 0));
        var seat = big.Find<VehicleComponents>()!;
        big.Find<CarStopper>()!.Enabled = false;
        Run(0.5f);
        Person(new(26, 0, 0)).Find<CarDriver>()!.RunDirectlySitting(seat);
        Run(0.2f);
        Resources.Load<SceneObject>("Plants/Linden")!.Instantiate(new(seat.sitPoint!.Position.X, 0, 7), Quaternion.Identity);
        big.Find<Body>()!.Velocity = new(0, 0, 14);
        Run(1.5f);
        Assert.True(seat.Driver.Exists() && big.Transform.Position.Z > 7);
    }

    [Fact]
    public void A_heavy_crash_at_a_wheel_takes_it_and_a_bump_does_not()
    {
        int Wheels() => car.Find<CarController>()!.m_WheelMeshes.Count(static wheel => wheel.Active);
        Hit(7, width: 0.8f, aside: -0.8f);
        Assert.Equal(4, Wheels());
        Hit(45, width: 0.8f, aside: -0.8f);
        Assert.InRange(Wheels(), 2, 3);
    }

    [Fact]
    public void A_crushed_car_that_has_burnt_is_gone_when_nobody_looks()
    {
        car.Find<Deformation>()!.Crash();
        Run(1);
        hub.health!.Kill(0, null);
        var eye = ServiceLocator.GetCamera()!.Transform;
        eye.Forward = -eye.Forward;
        Run(60);
        Assert.False(car.Exists());
    }
}
