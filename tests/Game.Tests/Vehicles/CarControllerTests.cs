/*
 * Checks how CarController turns pedals, speed and paralysis into drive, brakes and gears. Most
 * tests set the Body's velocity, call Move once and read the controller straight away, without
 * running physics in between. The constructor switches the CarStopper off, as it would brake the
 * driverless car as well; the last test switches it on again.
 */
namespace Game.Tests.Vehicles;

public sealed class CarControllerTests : DrivingTest
{
    /// <summary>
    /// xUnit makes a new instance for each case, so changed top speeds and gears do not leak into
    /// the next.
    /// </summary>
    readonly SceneObject car;
    readonly CarController controller;
    readonly Body body;

    public CarControllerTests()
    {
        car = Vehicle("saloon");
        (controller, body) = (car.Find<CarController>()!, car.Find<Body>()!);
        car.Find<CarStopper>()!.Enabled = false;
        Run(0.5f);
    }

    [Theory]
    [InlineData(1.4f, 1)]
    [InlineData(1.6f, 0)]
    [InlineData(-1.6f, 0)]
    public void A_car_that_nobody_drives_is_held_when_it_creeps(float speed, float handbrake)
    {
        body.Velocity = new(0, 0, speed);
        controller.Move(0, 0, 0, 0);
        Assert.Equal(handbrake, controller.HandbreakInput);
        // The handbrake acts on wheel 2 and leaves wheel 0 free.
        Assert.Equal(handbrake > 0, controller.m_WheelColliders[2].brakeTorque > 1e30f);
        Assert.Equal(0, controller.m_WheelColliders[0].brakeTorque);
    }

    /// <summary>
    /// Against the motion the pedal brakes, as with -1 at speed 3. At speed 1 the car is slow
    /// enough to reverse at once.
    /// </summary>
    [Theory]
    [InlineData(1, 3, 1, 0)]
    [InlineData(-1, 3, 0, 1)]
    [InlineData(-1, 1, -1, 0)]
    [InlineData(1, -3, 0, 1)]
    [InlineData(0, 9, 0, 0)]
    public void The_pedal_against_the_way_brakes_first(int pedal, float speed, float accel, float brake) =>
        Assert.Equal((accel, brake), KeyPedals.Divide(pedal, speed));

    [Theory]
    [InlineData(SpeedType.KPH, 100, 27.78f)]
    [InlineData(SpeedType.MPH, 100, 44.7f)]
    public void Nothing_drives_faster_than_its_top_speed(SpeedType unit, float top, float metresPerSecond)
    {
        (controller.m_SpeedType, controller.m_Topspeed) = (unit, top);
        body.Velocity = new(0, 0, 80);
        controller.Move(0, 1, 0, 0);
        Assert.Equal(metresPerSecond, body.Velocity.Length(), 0.05f);
    }

    [Fact]
    public void A_paralysed_car_brakes_whatever_it_is_told()
    {
        controller.Move(0, 1, 0, 0);
        controller.Paralyze(1);
        Assert.Equal((0, 1), (controller.AccelInput, controller.HandbreakInput));
        controller.Move(1, 1, 0, 0);
        Assert.Equal((0, 0, 1), (controller.CurrentSteerAngle, controller.AccelInput, controller.HandbreakInput));
        // Outlasts the paralysis of one second.
        Run(1.1f);
        controller.Move(1, 1, 0, 0);
        Assert.Equal((controller.m_MaximumSteerAngle, 1, 0),
            (controller.CurrentSteerAngle, controller.AccelInput, controller.HandbreakInput));
    }

    [Fact]
    public void The_gears_change_one_by_one()
    {
        (controller.m_Topspeed, controller.NoOfGears) = (100, 5);
        Shift(0.25f, 1);
        Shift(0.65f, 2);
        Shift(0.65f, 3);
        Shift(0.15f, 2);

        void Shift(float share, int gear)
        {
            body.Velocity = new(0, 0, share * 100 / 2.23693629f);
            controller.Move(0, 0.01f, 0, 0);
            Assert.Equal(gear, controller.Gear);
        }
    }

    [Fact]
    public void A_car_without_a_driver_comes_to_rest_and_stays()
    {
        var stopper = car.Find<CarStopper>()!;
        stopper.Enabled = true;
        body.Velocity = new(0, 0, 8);
        RunUntil(() => body.IsSleeping);
        Assert.True(stopper.Stopping);

        stopper.Paralyze();
        body.Velocity = new(0, 0, 5);
        // A paralysed stopper no longer brakes, so most of the speed of 5 must remain.
        Run(0.3f);
        Assert.True(SpeedOf(car) > 3, "A rope could not pull it.");
    }
}
