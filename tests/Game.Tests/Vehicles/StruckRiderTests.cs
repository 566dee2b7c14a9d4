/*
 * Moves a rider by hand, or leaves him in the way, so that he and a vehicle meet, and checks both
 * after each physics step. Every test settles the vehicles first and then calls SetAIState; a Mode
 * other than AI later shows that the rider was thrown. The loops step by Time.PhysicsStep so that
 * no single contact is missed.
 */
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
            // At 1.5 a second he goes from 8 to 2 in 4 seconds, straight into the truck.
            other.Transform.Position = new(0, 0, 8 - time * 1.5f);
            Loop.Frame(Time.PhysicsStep);
            Assert.InRange(truck.Velocity.Length(), 0, 0.2f);
        }
    }

    /// <summary>A touch at a walking pace throws nobody, but the van goes on, or he does.</summary>
    [Theory]
    [InlineData(0.4f, 0)]
    [InlineData(0, 1.5f)]
    [InlineData(0.4f, 1.2f)]
    public void Nobody_gets_through_a_vehicle_however_slowly_they_meet(float vanSpeed, float ownSpeed)
    {
        var (van, other) = (Vehicle("van").Find<Body>()!, Vehicle("skateboard", new(0, 0, 4)).Find<StreetVehicleModesHelper>()!);
        Run(1);
        // Otherwise the van could brake for him and they would never touch.
        van.Find<CarStopper>()!.Enabled = false;
        other.SetAIState();
        for (var time = 0f; time < 5 && other.Mode == StreetVehicleMode.AI; time += Time.PhysicsStep)
        {
            // Set anew in each step, so contact can't slow the van down for good.
            van.Velocity = new(0, 0, vanSpeed);
            other.Transform.Position = new(0, 0, 4 - time * ownSpeed);
            Loop.Frame(Time.PhysicsStep);
            Assert.True(other.Transform.Position.Z > van.Transform.Position.Z + 1.8f, "They are in each other.");
        }
        Assert.NotEqual(StreetVehicleMode.AI, other.Mode);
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
            // The largest change within one step tells a wall from a person: a dead stop would
            // cost up to 15 at once, and 1.5 is allowed.
            hardest = MathF.Max(hardest, Vector3.Distance(before, car.Velocity));
        }
        Assert.NotEqual(StreetVehicleMode.AI, other.Mode);
        Assert.InRange(hardest, 0, 1.5f);
    }
}
