using App.Traffic;

namespace Game.Tests.Traffic;

/// <summary>A lane of sixty metres, along which five boxes find room: the first ends where the traffic leaves it.</summary>
public sealed class TrafficTesterTests : GameTest
{
    static readonly Vector3 far = new(0, 0, -400);

    readonly Road road = Streets.Build([new(0, 0, 0), new(0, 0, 60)]);
    readonly TrafficTester tester = new();

    public TrafficTesterTests()
    {
        Place(new SaveEntities());
        Place(new QualitySchemeManager { schemes = Resources.Load<QualitySchemes>("Settings/QualitySchemes")! });
        Place(tester);
    }

    /// <summary>Something stands in the fourth box. Right before a car that drives there would be no room.</summary>
    [Theory]
    [InlineData(0, 30)]
    [InlineData(5, 42)]
    public void A_car_comes_before_one_that_stands_and_well_before_one_that_drives(float speed, float expected)
    {
        World.Place(new("Car")
        {
            Tag = Tags.Vehicle, Layer = Layers.Impact, Transform = { LocalPosition = new(Streets.Lane, 0, 18) },
            Components = { new Body { useGravity = false }, new BoxCollider { center = new(0, 1, 0), size = new(2, 1, 4) } },
        }).Find<Body>()!.Velocity = new(0, 0, speed);
        LanePose? found = null;
        tester.OnPositionFound += pose => found = pose;

        Assert.True(Prepare(to: 60, far));
        Run(0.1f);
        Assert.Equal(expected, found!.Value.Position.Z, 0.01f);
    }

    [Fact]
    public void Where_there_is_no_room_for_two_boxes_it_is_not_tried()
    {
        Assert.False(Prepare(to: 11, far));
        Assert.False(Prepare(to: 60, new(0, 0, 30)));
    }

    bool Prepare(float to, Vector3 player) => tester.Prepare(road.firstRoadSegment!, road.routes[0], 0, to, player);
}
