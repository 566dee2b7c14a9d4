namespace Game.Tests.Vehicles;

/// <summary>In the real city he has let go of the steering keys and keeps his foot down.</summary>
public sealed class StraightOnTests : GameTest
{
    TrafficRoute lane = null!;
    (Vector3 Position, RoadSegment Segment) start;

    float Street => Maths.EulerOf(Maths.LookRotation(lane.GetHeading(start.Segment))).Y;

    /// <summary>Also against the traffic. Whoever looks farther aside wants to get there.</summary>
    [Theory]
    [InlineData("taxi", 0, 8, 0)]
    [InlineData("sportsCar", 180, -8, 0)]
    [InlineData("bus", 0, -8, 0)]
    [InlineData("motorbike", 180, 8, 0)]
    [InlineData("taxi", 180, -18, 0)]
    [InlineData("taxi", 0, 40, 40)]
    public void Settles_along_the_street_when_it_is_a_little_off(string id, float way, float off, float inTheEnd)
    {
        var (ride, body) = Start(id, metres: way == 0 ? 10 : 60, way, off);
        body.Velocity = ride.Transform.Forward * 11;
        Run(inTheEnd == 0 ? 2.5f : 0.8f);
        Assert.Equal(inTheEnd, Off(ride, way), 2.5f);
    }

    /// <summary>Turned back, he would end up at the corner.</summary>
    [Fact]
    public void Goes_on_turning_where_a_crossing_begins()
    {
        var (ride, body) = Start("taxi", metres: -4, way: 0, off: 15);
        body.Velocity = ride.Transform.Forward * 8;
        Run(1);
        Assert.Equal(15, Off(ride, 0), 2f);
    }

    /// <summary>With W held he would fell a row of trees there.</summary>
    /// <param name="aside">Metres to the right of the lane: on the pavement, on the kerb, and on the strip in the middle.</param>
    [Theory]
    [InlineData("motorbike", 6.5f)]
    [InlineData("taxi", 6)]
    [InlineData("taxi", -3.5f)]
    public void Gets_back_from_the_pavement_and_the_planted_strip_to_the_street(string id, float aside)
    {
        var (ride, body) = Start(id, metres: 10, way: 0, off: 0, aside);
        body.Velocity = ride.Transform.Forward * 11;
        Run(2.5f);
        Assert.InRange(Aside(ride), -2, 5);
    }

    /// <summary>On one side is a planted strip, on the other are those who park.</summary>
    [Theory]
    [InlineData("taxi", 100, Key.A)]
    [InlineData("taxi", 100, Key.D)]
    [InlineData("bus", 70, Key.A)]
    [InlineData("motorbike", 100, Key.D)]
    public void A_tap_does_not_lead_off_the_lanes_of_an_avenue(string id, float speed, Key key)
    {
        var (ride, body) = Start(id, metres: 10, way: 0, off: 0);
        body.Velocity = ride.Transform.Forward * (speed / Maths.KilometresPerHour);
        Hands.Hold(key);
        Run(0.3f);
        Hands.Release(key);
        for (var time = 0f; time < 1.5f; time += Picture)
        {
            Run(Picture);
            Assert.InRange(Aside(ride), -2.3f, 2.8f);
        }
        Assert.Equal(0, Off(ride, 0), 3f);
    }

    /// <param name="metres">From the beginning of the street, or before its end.</param>
    /// <param name="way">180 against the traffic.</param>
    /// <param name="aside">Metres to the right of the lane.</param>
    (SceneObject Ride, Body Body) Start(string id, float metres, float way, float off, float aside = 0)
    {
        LoadQuietCity();
        lane = NearestLane.Find(new(656, 0, 697), 20, Vector3.UnitZ)!.Value.Route;
        start = lane.GetPosition(metres > 0 ? metres : lane.road!.Length + metres);
        var place = start.Position + Vector3.Transform(Vector3.UnitX, Maths.Euler(0, Street)) * aside;
        var ride = Resources.Load<SceneObject>($"Vehicles/{id}")!.Instantiate(place, Maths.Euler(0, Street + way + off));
        var hub = ride.Find<VehicleComponents>()!;
        VehicleDrivers.Of(World.FindByTag(Tags.Player)!, hub.type)!.RunDirectlySitting(hub);
        Run(0.3f);
        Hands.Hold(Key.W);
        return (ride, ride.Find<Body>()!);
    }

    float Off(SceneObject ride, float way) => Maths.DeltaAngle(Street + way, ride.Transform.EulerAngles.Y);

    float Aside(SceneObject ride) =>
        Vector3.Dot(ride.Transform.Position - start.Position, Vector3.Transform(Vector3.UnitX, Maths.Euler(0, Street)));
}
