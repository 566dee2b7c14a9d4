namespace Game.Tests.Vehicles;

public sealed class BreakableTests : DrivingTest
{
    [Theory]
    [InlineData(4, false)]
    [InlineData(9, true)]
    public void A_lamp_falls_when_a_car_hits_it_hard_and_the_car_drives_on(float speed, bool falls)
    {
        var lamp = new SceneObject("Lamp")
        {
            Tag = Tags.Breakable, Layer = Layers.Impact, Transform = { LocalPosition = new(0, 0, 5) },
            Components =
            {
                new CapsuleCollider { center = new(0, 2.5f, 0), height = 5, radius = 0.15f },
                new BreakableItem { breakMomentum = 8000, mass = 100, tip = new(0, 4.7f, 0) },
            },
        };
        World.Place(lamp);
        var car = Vehicle("saloon");
        car.Find<CarStopper>()!.Enabled = false;
        Run(0.5f);
        car.Find<Body>()!.Velocity = new(0, 0, speed);
        Run(0.8f);

        Assert.Equal(falls, lamp.Find<Body>().Exists());
        Assert.Equal(falls, SpeedOf(car) > speed / 2);
        Run(3);
        Assert.Equal(falls, lamp.Transform.Up.Y < 0.5f);
        Run(27);
        Assert.Equal(falls, lamp.IsDestroyed);
    }

    [Fact]
    public void People_break_nothing_and_a_tank_needs_eight_times_the_weight()
    {
        var crate = new BreakableItem { tankObject = true, breakMomentum = 4000 };
        World.Place(new SceneObject("Wall") { Transform = { LocalPosition = new(0, 0, 5) }, Components = { new BoxCollider { size = new(4, 4, 1) }, crate } });
        World.Place(new SceneObject("Ball") { Transform = { LocalPosition = new(0, 1, 3) },
            Components = { new SphereCollider(), new Body { mass = 90000, useGravity = false } } }).Find<Body>()!.Velocity = new(0, 0, 10);
        Run(0.5f);
        Assert.False(crate.Find<Body>().Exists());
    }
}
