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
}
