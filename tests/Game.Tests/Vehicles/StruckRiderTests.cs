namespace Game.Tests.Vehicles;

/// <summary>Somebody of the city rides into the way of a fast vehicle.</summary>
public sealed class StruckRiderTests : DrivingTest
{
    /// <summary>His way leads through a lorry that stands there.</summary>
    [Fact]
    public void A_standing_vehicle_stays_where_it_is_when_one_rides_into_it()
    {
        var (truck, other) = (Vehicle("fireTruck").Find<Body>()!, Vehicle("skateboard", new(0, 0, 8)).Find<StreetVehicleModesHelper>()!);
        Run(1);
        other.SetAIState();
        for (var time = 0f; time < 4; time += Time.PhysicsStep)
        {
            other.Transform.Position = new(0, 0, 8 - time * 1.5f);
            Loop.Frame(Time.PhysicsStep);
            Assert.InRange(truck.Velocity.Length(), 0, 0.2f);
        }
    }

    [Theory]
    [InlineData("van", "skateboard")]
    [InlineData("saloon", "skateboard")]
    [InlineData("van", "bicycle")]
    [InlineData("sportsCar", "gyroboard")]
    public void He_falls_and_it_drives_on_instead_of_stopping_as_at_a_wall(string kind, string ride)
    {
        var (car, other) = (Vehicle(kind).Find<Body>()!, Vehicle(ride, new(0, 0, 8), yaw: 90).Find<StreetVehicleModesHelper>()!);
        Run(1);
        other.SetAIState();
        car.Velocity = new(0, 0, 15);
        var hardest = 0f;
        for (var time = 0f; time < 1; time += Time.PhysicsStep)
        {
            var before = car.Velocity;
            Loop.Frame(Time.PhysicsStep);
            hardest = MathF.Max(hardest, Vector3.Distance(before, car.Velocity));
        }
        Assert.NotEqual(StreetVehicleMode.AI, other.Mode);
        Assert.InRange(hardest, 0, 1.5f);
    }
}
