namespace Game.Tests.Vehicles;

/// <summary>Somebody keeps his foot down, though a parked vehicle stands across before him.</summary>
public sealed class ShovedCarTests : DrivingTest
{
    /// <param name="behind">What stands close behind that.</param>
    [Theory]
    [InlineData("van", null)]
    [InlineData("saloon", "van")]
    public void His_taxi_shoves_it_out_of_the_way(string id, string? behind)
    {
        var parked = Vehicle(id, yaw: 90);
        if (behind is not null)
            Vehicle(behind, new(0, 0, 2.3f), yaw: 90);
        var taxi = Vehicle("taxi", new(0, 0, -5));
        TakeTheWheel(taxi);
        Run(0.5f);
        Hands.Hold(Key.W);
        RunUntil(() => parked.Transform.Position.Length() > 3, 6);
    }

    /// <summary>It used to whizz off faster than he drove.</summary>
    /// <param name="yaw">Degrees.</param>
    [Theory]
    [InlineData(0)]
    [InlineData(90)]
    public void A_van_as_heavy_as_his_ambulance_goes_aside_ponderously_and_does_not_hold_him(float yaw)
    {
        var (car, parked) = (Vehicle("ambulance", new(0, 0, -9)), Vehicle("van", new(0.3f, 0, 0), yaw));
        TakeTheWheel(car);
        Run(0.5f);
        Hands.Hold(Key.W);
        RunUntil(() => parked.Transform.Position.Z > 0.3f, 3);
        var fastest = 0f;
        RunUntil(() =>
        {
            fastest = MathF.Max(fastest, parked.Find<Body>()!.Velocity.X);
            return parked.Transform.Position.X > 2.5f;
        }, 2);
        Assert.InRange(fastest, 2, 5);
    }

    /// <summary>He only keeps his foot down.</summary>
    /// <param name="aside">Metres from the middle of the other one to his own.</param>
    [Theory]
    [InlineData("motorbike", "taxi", 0.7f)]
    [InlineData("motorbike", "bus", -0.9f)]
    [InlineData("taxi", "bus", 1.2f)]
    public void Whoever_catches_up_with_slower_traffic_does_not_stick_to_it(string id, string other, float aside)
    {
        var (ride, slower) = (Vehicle(id, new(aside, 0, -30)), Vehicle(other));
        TakeTheWheel(ride);
        Run(0.5f);
        Hands.Hold(Key.W);
        ride.Find<Body>()!.Velocity = new(0, 0, 20);
        var touched = 0f;
        RunUntil(() =>
        {
            slower.Find<Body>()!.Velocity = new(0, 0, 11);
            touched += Vector3.Distance(ride.Transform.Position, slower.Transform.Position) < 9 ? Picture : 0;
            return ride.Transform.Position.Z > slower.Transform.Position.Z + 2;
        }, 12);
        Assert.InRange(touched, 0, 2.5f);
    }

    /// <summary>He only keeps his foot down, and hits it a little beside its middle.</summary>
    [Fact]
    public void One_that_stands_at_a_wall_slips_out_sideways()
    {
        World.Place(new SceneObject("Wall")
            { Transform = { LocalPosition = new(0, 2, 2.2f) }, Components = { new BoxCollider { size = new(40, 4, 2) } } });
        var parked = Vehicle("van", new(0.4f, 0, 0), yaw: 90);
        TakeTheWheel(Vehicle("taxi", new(0, 0, -5)));
        Run(0.5f);
        Hands.Hold(Key.W);
        RunUntil(() => parked.Transform.Position.X > 3, 6);
    }

    [Theory]
    [InlineData("taxi", Key.A)]
    [InlineData("ambulance", Key.D)]
    public void Whoever_has_run_into_the_last_one_of_a_queue_and_steers_gets_past_it(string id, Key side)
    {
        var queue = new[] { Vehicle("pickup"), Vehicle("bus", new(0, 0, 7.5f)) };
        var car = Vehicle(id, new(0, 0, -7));
        TakeTheWheel(car);
        Hands.Hold(Key.W);
        RunUntil(() => Stand() && car.Transform.Position.Z > -4.5f, 3);
        Hands.Hold(side);
        RunUntil(() => Stand() && MathF.Abs(car.Transform.Position.X) > 1.5f, 1.2f);

        bool Stand()
        {
            Array.ForEach(queue, static other => other.Find<CarController>()!.Move(0, 0, -1, 0));
            return true;
        }
    }

    /// <summary>On his left is a house, too. He used to be turned back towards it again and again.</summary>
    [Theory]
    [InlineData("taxi", "van")]
    [InlineData("taxi", "policeCar")]
    [InlineData("taxi", "saloon")]
    [InlineData("ambulance", "policeCar")]
    public void Whoever_has_pushed_one_against_a_house_gets_out_where_he_steers(string id, string other)
    {
        World.Place(new SceneObject("Houses") { Layer = Layers.Climbable, Components =
        {
            new BoxCollider { center = new(0, 4, 20), size = new(100, 8, 10) },
            new BoxCollider { center = new(-7, 4, 0), size = new(10, 8, 100) },
        } });
        Vehicle(other, new(0, 0, 12.5f), yaw: 60);
        var car = Vehicle(id, new(-0.3f, 0, 0));
        TakeTheWheel(car);
        Run(0.5f);
        Hands.Hold(Key.W);
        RunUntil(() => SpeedOf(car) > 6, 3);
        RunUntil(() => SpeedOf(car) < 1, 3);
        Run(0.5f);
        Hands.Hold(Key.D);
        RunUntil(() => car.Transform.Position.X > 4, 2);
    }

    /// <summary>It used to ride before his nose for as long as he kept his foot down.</summary>
    [Fact]
    public void A_motorbike_that_he_has_caught_up_with_slips_out_of_his_way()
    {
        var (car, bike) = (Vehicle("saloon"), Vehicle("motorbike", new(0, 0, 6)));
        bike.Find<VehicleComponents>()!.Driver = World.Place(new SceneObject("Driver")).Transform;
        TakeTheWheel(car);
        Run(0.3f);
        Hands.Hold(Key.W);
        (car.Find<Body>()!.Velocity, bike.Find<Body>()!.Velocity) = (new(0, 0, 16), new(0, 0, 8));
        RunUntil(() =>
        {
            var place = bike.Transform.Position;
            bike.Find<MotorbikeControl>()!.Control(Math.Clamp(-place.X * 0.15f, -1, 1), 0.5f, 0, 0);
            return MathF.Abs(car.Transform.InverseTransformPoint(place).X) > 1.3f;
        }, 3);
    }

    /// <summary>He came slowly and keeps his foot down, and the other one brakes.</summary>
    [Theory]
    [InlineData("taxi", "saloon", 0.2f, 30)]
    [InlineData("taxi", "van", 0.2f, 20)]
    [InlineData("ambulance", "van", 0.3f, 25)]
    public void One_that_comes_towards_him_does_not_stay_before_his_nose(string id, string oncoming, float aside, float speed)
    {
        var (car, other) = (Vehicle(id), Vehicle(oncoming, new(aside, 0, 9), yaw: 180));
        other.Find<VehicleComponents>()!.Driver = World.Place(new SceneObject("Driver")).Transform;
        TakeTheWheel(car);
        Run(0.3f);
        Hands.Hold(Key.W);
        car.Find<Body>()!.Velocity = car.Transform.Forward * (speed / Maths.KilometresPerHour);
        RunUntil(() =>
        {
            other.Find<CarController>()!.Move(0, 0, -1, 0);
            return car.Transform.InverseTransformPoint(other.Transform.Position).Z < 0;
        }, 4);
    }

    /// <summary>Its driver brakes. He used to push it down the street for as long as he kept his foot down.</summary>
    /// <param name="speed">Kilometres an hour, and those with which the other one comes towards him.</param>
    [Theory]
    [InlineData("ambulance", 0.1f, 60, 30)]
    [InlineData("taxi", -0.6f, 50, 50)]
    [InlineData("sportsCar", 0.6f, 60, 0)]
    public void One_that_he_rams_head_on_flies_aside_and_turns(string id, float aside, float speed, float oncoming)
    {
        var (car, other) = (Vehicle(id), Vehicle("taxi", new(aside, 0, 9), yaw: 180));
        other.Find<VehicleComponents>()!.Driver = World.Place(new SceneObject("Driver")).Transform;
        TakeTheWheel(car);
        Run(0.3f);
        Hands.Hold(Key.W);
        car.Find<Body>()!.Velocity = car.Transform.Forward * (speed / Maths.KilometresPerHour);
        other.Find<Body>()!.Velocity = other.Transform.Forward * (oncoming / Maths.KilometresPerHour);
        RunUntil(() =>
        {
            other.Find<CarController>()!.Move(0, 0, -1, 0);
            return MathF.Abs(car.Transform.InverseTransformPoint(other.Transform.Position).X) > 2;
        }, 2);
        Assert.InRange(Maths.Angle(other.Transform.Rotation, Maths.Euler(0, 180)), 15, 120);
    }
}
