/*
 * Tests wheels by letting vehicles settle, drive and brake in simulated time, then comparing
 * heights, loads and speeds within tolerances. The nested Car builds a body on four wheels and
 * places it in its constructor, so the ground is put down first and some time must pass before the
 * car stands. Steer and Drive set values on the wheels that stay in force for all following steps
 * until they are set again.
 */
using static Engine.Tests.Physics.PhysicsScene;

namespace Engine.Tests.Physics;

public sealed class WheelTests : IDisposable
{
    readonly TestWorld world = new();

    public void Dispose() => world.Dispose();

    [Fact]
    public void A_car_stands_drives_steers_and_brakes_to_a_stop()
    {
        Floor();
        var car = new Car(new(0, 1, 0));
        // The model hangs below the wheel's object but must end up at the wheel's pose, 0.15
        // lower, as WheelFollower moves it there.
        var model = new SceneObject("Tyre") { Components = { new WheelFollower() } };
        model.SetParent(car.Wheels[0].Object);
        world.Seconds(2);
        Assert.All(car.Wheels, wheel => Assert.True(wheel.IsGrounded));
        // The wheels together carry the car's weight, 1200 × 9.81 = 11,772 N.
        Assert.Equal(1200 * 9.81f, car.Wheels.Sum(wheel => wheel.Ground.Load), 100f);
        // The spring's target is half of the travel, so the wheels' centres lie 0.15 m below their objects.
        Assert.Equal(0.35f, car.Wheels[0].Pose.Position.Y, 0.02f);
        Assert.Equal(0.5f, car.Wheels[0].Transform.Position.Y, 0.02f);
        Assert.Equal(0.35f, model.Transform.Position.Y, 0.02f);

        car.Drive(motor: 400);
        world.Seconds(3);
        Assert.InRange(car.Speed, 8, 14);
        Assert.Equal(0, car.Body.Transform.Position.X, 0.1f);
        // A rolling wheel turns at speed / radius. At 10 m/s and 0.35 m that is 28.6 radians a
        // second, or about 273 turns a minute.
        Assert.Equal(car.Speed / 0.35f * 60 / MathF.Tau, car.Wheels[0].Rpm, 20f);

        car.Steer(10);
        world.Seconds(1);
        Assert.InRange(car.Body.Transform.EulerAngles.Y, 20, 120);
        // Up.Y is the cosine of the tilt, so 0.98 permits about 11 degrees.
        Assert.True(car.Body.Transform.Up.Y > 0.98f);

        car.Steer(0);
        car.Drive(motor: 0, brake: 3000);
        world.Seconds(3);
        Assert.True(car.Body.Velocity.Length() < 0.01f);
    }

    [Theory]
    [InlineData(float.MaxValue)]
    [InlineData(2000)]
    public void A_braked_car_stands_still_on_a_slope(float brake)
    {
        var slope = Floor();
        slope.Transform.Rotation = Maths.Euler(15, 20);
        var car = new Car(new(0, 1, 0));
        car.Body.Transform.Rotation = Maths.Euler(15, 20);
        car.Drive(motor: 0, brake);
        world.Seconds(3);
        // Measured only after the springs have settled, so that the 1 cm allowed below is for
        // creeping alone.
        var start = car.Body.Transform.Position;

        world.Seconds(20);

        Assert.True(Vector3.Distance(start, car.Body.Transform.Position) < 0.01f);
        // The counter-check: once released, the car must roll, or standing still would prove
        // nothing.
        car.Drive(motor: 0, brake: 0);
        world.Seconds(2);
        Assert.True(Vector3.Distance(start, car.Body.Transform.Position) > 2);
    }

    [Theory]
    [InlineData(1)]
    [InlineData(2)]
    [InlineData(12)]
    public void One_wheel_two_or_twelve_carry_their_vehicle(int count)
    {
        Floor();
        // The wheels stand in one line, so nothing else would keep the board from tipping over
        // sideways, or lengthwise on a single wheel.
        var body = new Body { mass = 80, frozen = FrozenAxes.RotationZ | FrozenAxes.RotationX };
        var board = Place("Board", new(0, 1, 0), new BoxCollider { size = new(0.5f, 0.1f, 2) }, body);
        // Spreads the wheels evenly over the board's 2 m: one stands at z = 0, two stand at -0.5
        // and 0.5.
        for (var i = 0; i < count; i++)
            Place("Wheel", new(0, 1, (i + 0.5f) / count * 2 - 1), new Wheel { radius = 0.2f, travel = 0.1f, mass = 0.5f })
                .SetParent(board);
        world.Seconds(2);

        // The radius of 0.2 plus half of the 0.1 travel.
        Assert.Equal(0.25f, board.Transform.Position.Y, 0.03f);
        Assert.True(body.Velocity.Length() < 0.02f);
        // The total torque is 40 whatever the count. At a radius of 0.2 that is 200 N on 80 kg, or
        // 2.5 m/s², which gives roughly the expected speed after one second.
        foreach (var wheel in board.Children)
            wheel.Find<Wheel>()!.motorTorque = 40f / count;
        world.Seconds(1);
        Assert.Equal(2.4f, Vector3.Dot(body.Velocity, board.Transform.Forward), 0.5f);
    }

    [Fact]
    public void Locked_rear_wheels_slide_and_a_spinning_one_reports_its_slip()
    {
        Floor();
        var car = new Car(new(0, 0.7f, 0));
        world.Seconds(1);
        car.Drive(motor: 5000);
        world.Seconds(0.5f);
        // Each wheel carries about 2,943 N, while the motor pushes at its rim with 5000 / 0.35,
        // about 14,286 N. The tyre cannot pass that on, so it spins faster than the car moves.
        Assert.True(car.Wheels[2].Ground.ForwardSlip > 0.3f);

        car.Drive(motor: 0);
        // The speed is set by hand, and the half second that follows lets the wheels take it up
        // before the rear ones are locked.
        car.Body.Velocity = car.Body.Transform.Forward * 20;
        world.Seconds(0.5f);
        car.Wheels[2].brakeTorque = car.Wheels[3].brakeTorque = float.MaxValue;
        world.Seconds(0.2f);
        Assert.Equal(0, car.Wheels[2].Rpm);
        // A locked wheel slides with the car's full speed, which is a slip close to -1.
        Assert.True(car.Wheels[2].Ground.ForwardSlip < -0.9f);
    }

    [Fact]
    public void A_car_lands_on_its_wheels_again_and_spins_round_on_the_handbrake_without_rolling_over()
    {
        Floor();
        var car = new Car(new(0, 6, -60));
        world.Seconds(4);
        Assert.Equal(0.5f, car.Body.Transform.Position.Y, 0.02f);

        car.Body.Velocity = new(0, 0, 18);
        car.Steer(25);
        car.Wheels[2].brakeTorque = car.Wheels[3].brakeTorque = float.MaxValue;
        // The tilt is checked after every frame, since a car could tip and fall back before the
        // end. 0.97 is about 14 degrees.
        for (var i = 0; i < 150; i++)
        {
            world.Frames();
            Assert.True(car.Body.Transform.Up.Y > 0.97f);
        }
        // The car set off along z, so a heading between 90 and 270 means that it has swung round
        // by at least a quarter turn.
        Assert.InRange(car.Body.Transform.EulerAngles.Y, 90, 270);
    }

    [Fact]
    public void A_wheel_stands_on_its_ground_alone_and_wakes_when_that_goes()
    {
        var lift = Place("Lift", new(0, -0.5f, 0), new BoxCollider { size = new(10, 1, 10) }, new Body { isKinematic = true });
        var car = new Car(new(0, 0.7f, 0));
        car.Drive(motor: 0, brake: 1000);
        world.Seconds(5);
        // The car has to be asleep here, or the next steps would not show that losing its ground
        // wakes it.
        Assert.True(car.Body.IsSleeping);
        Assert.Same(lift.Find<Collider>(), car.Wheels[3].Ground.Collider);

        lift.Transform.Position = new(0, -1.5f, 0);
        world.Seconds(2);
        // The lift's top went from 0 to -1, and the hubs stand 0.5 above it.
        Assert.Equal(-0.5f, car.Wheels[0].Transform.Position.Y, 0.05f);

        lift.DestroyNow();
        world.Seconds(1);
        Assert.True(car.Body.Transform.Position.Y < -3);
        // With nothing below, the ground data go back to their default instead of keeping the last
        // contact.
        Assert.Equal(default, car.Wheels[0].Ground);
    }

    [Fact]
    public void A_car_climbs_a_kerb_and_stops_at_a_wall()
    {
        Floor();
        Place("Kerb", new(0, 0.07f, 15), new BoxCollider { size = new(20, 0.14f, 10) });
        Place("Wall", new(0, 1, 30), new BoxCollider { size = new(20, 4, 1) });
        var car = new Car(new(0, 0.7f, 0));
        car.Drive(motor: 250);

        var highest = 0f;
        for (var i = 0; i < 500; i++)
        {
            world.Frames();
            highest = MathF.Max(highest, car.Body.Transform.Position.Y);
        }

        // The wall's near face is at z = 29.5 and the car reaches 2.1 ahead of its middle, so it
        // stops near 27.4.
        Assert.InRange(car.Body.Transform.Position.Z, 26, 28);
        Assert.InRange(highest, 0.55f, 1.2f);
        Assert.True(car.Body.Transform.Up.Y > 0.9f);
    }

    /// <summary>1,200 kg on four wheels; the first two steer, all are driven.</summary>
    sealed class Car
    {
        /// <summary>
        /// The centre of mass lies at the height of the hubs, 0.4 below the middle of the box,
        /// which helps the car to stay upright in bends.
        /// </summary>
        public readonly Body Body = new() { mass = 1200, centerOfMass = new(0, 0, 0) };
        public readonly List<Wheel> Wheels = [];

        public Car(Vector3 at)
        {
            var root = new SceneObject("Car")
            {
                Transform = { LocalPosition = at },
                Components = { new BoxCollider { center = new(0, 0.4f, 0), size = new(1.8f, 0.8f, 4.2f) }, Body },
            };
            // The order matters: front left, front right, rear left, rear right. Steer relies on 0
            // and 1 being in front, and the tests lock 2 and 3 as the rear pair.
            foreach (var z in (float[])[1.3f, -1.3f])
                foreach (var x in (float[])[-0.8f, 0.8f])
                {
                    Wheels.Add(new Wheel());
                    var hub = new SceneObject("Wheel") { Transform = { LocalPosition = new(x, 0, z) } };
                    hub.Components.Add(Wheels[^1]);
                    root.Children.Add(hub);
                }
            World.Place(root);
        }

        /// <summary>
        /// Signed: negative in reverse, and sideways sliding does not count.
        /// </summary>
        public float Speed => Vector3.Dot(Body.Velocity, Body.Transform.Forward);

        public void Steer(float angle) => Wheels[0].steerAngle = Wheels[1].steerAngle = angle;

        /// <summary>
        /// Sets both values on all wheels, so a call that names only the motor also releases the
        /// brake.
        /// </summary>
        public void Drive(float motor, float brake = 0)
        {
            foreach (var wheel in Wheels)
                (wheel.motorTorque, wheel.brakeTorque) = (motor, brake);
        }
    }
}
