namespace Game.Tests.Vehicles;

/// <summary>In the real city he has let go of the steering keys and keeps his foot down.</summary>
public sealed class StraightOnTests : GameTest
{
    /// <summary>Also against the traffic. Whoever looks farther aside wants to get there.</summary>
    [Theory]
    [InlineData("taxi", 0, 8, 0)]
    [InlineData("sportsCar", 180, -8, 0)]
    [InlineData("bus", 0, -8, 0)]
    [InlineData("motorbike", 180, 8, 0)]
    [InlineData("taxi", 0, 22, 22)]
    public void Settles_along_the_street_when_it_is_a_little_off(string id, float way, float off, float inTheEnd)
    {
        LoadQuietCity();
        var lane = NearestLane.Find(new(656, 0, 697), 20, Vector3.UnitZ)!.Value.Route;
        var start = lane.GetPosition(way == 0 ? 10 : 60);
        var street = Maths.EulerOf(Maths.LookRotation(lane.GetHeading(start.Segment))).Y;
        var ride = Resources.Load<SceneObject>($"Vehicles/{id}")!.Instantiate(start.Position, Maths.Euler(0, street + way + off));
        var (hub, body) = (ride.Find<VehicleComponents>()!, ride.Find<Body>()!);
        VehicleDrivers.Of(World.FindByTag(Tags.Player)!, hub.type)!.RunDirectlySitting(hub);
        Run(0.3f);
        Hands.Hold(Key.W);
        body.Velocity = ride.Transform.Forward * 11;
        Run(inTheEnd == 0 ? 2.5f : 0.8f);
        Assert.Equal(inTheEnd, Maths.DeltaAngle(street + way, ride.Transform.EulerAngles.Y), 2.5f);
    }
}
