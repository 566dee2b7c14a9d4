/*
 * Checks that a citizen on foot gets over a road with a vehicle coming, without being run over. A
 * test builds a straight street, puts a vehicle on it and lets SendAcross set the citizen down in
 * its way, already walking. AssertCrosses then runs the world picture by picture until he is
 * beyond the lane or the time is up.
 */
using App.Traffic;
using Game.Tests.Traffic;

namespace Game.Tests.Ai;

public sealed class CrossingTheRoadTests : StreetLifeTest
{
    /// <summary>Metres from the hero to the middle of the road, and to its lane.</summary>
    const float Middle = 30, Lane = Middle + Streets.Lane;

    public CrossingTheRoadTests() => Place(new VehiclesManager());

    /// <summary>
    /// The car keeps 10 metres a second because its box sensor is off, so it reaches him after 1.6
    /// to 2.8 seconds, and only he can prevent the collision.
    /// </summary>
    [Theory]
    [InlineData(16)]
    [InlineData(20)]
    [InlineData(24)]
    [InlineData(28)]
    public void Whoever_is_half_way_across_lets_a_car_pass_that_does_not_brake_and_goes_on(float away)
    {
        var car = TestCar.On(Street(), 20);
        car.Speed = 10;
        car.FindBelow<AICarBoxSensor>()!.Enabled = false;
        var person = Citizen("Civilian", new(Middle - 6, 0, 0));
        SendAcross(person, new(Middle, 0, car.Transform.Position.Z + away));

        AssertCrosses(person, seconds: 12);
    }

    /// <summary>Where the side of a saloon wouldn't touch him.</summary>
    [Theory]
    [InlineData("bus", 9)]
    [InlineData("bus", 20)]
    [InlineData("garbageTruck", 13)]
    public void Whoever_stands_in_the_way_of_a_wide_vehicle_goes_on_when_it_brakes_for_him(string kind, float away)
    {
        const float speed = 10;
        var (place, segment) = Street().GetPosition(20);
        var car = Resources.Load<SceneObject>("Vehicles/" + kind)!.Instantiate(place + Vector3.UnitY * 0.05f, Quaternion.Identity);
        // Whoever is farther from the hero is taken out of the world before he can drive.
        var (driver, person) = (Citizen("Civilian", new(40, 0, 10)), Citizen("Civilian", new(Middle - 6, 0, 0)));
        // The driver must sit at the wheel before the seeker is tied to the road and the handler
        // is switched on. The speed is given last, so the vehicle arrives already moving, 0.9
        // seconds away in the shortest case.
        driver.Find<CarDriver>()!.RunDirectlySitting(car.Find<VehicleComponents>()!);
        var seeker = car.FindBelow<RoadSeeker>(includeInactive: true)!;
        seeker.Connect(segment, segment.road!.routes[0]);
        car.FindBelow<AIVehicleModesHandler>(includeInactive: true)!.Enabled = true;
        car.Find<Body>()!.Velocity = Vector3.UnitZ * speed;
        SendAcross(person, new(Lane - 1.8f, 0, seeker.Place.Z + away));

        AssertCrosses(person, seconds: 8);
    }

    [Fact]
    public void Nobody_waits_for_a_car_that_has_to_stop_before_the_crossing()
    {
        var (street, crossing) = (Street(end: 0), Street(begin: 0));
        street.LeadsTo(crossing);
        // A route that must be empty holds one vehicle, so the crossing is closed to the car. He
        // stands 3 metres beyond the line where it has to stop.
        crossing.mustBeEmptyRoutes = [new() { VehicleCount = 1 }];
        var person = Citizen("Civilian", new(Middle - 6, 0, 0));
        var car = TestCar.On(street, 40);
        car.Speed = 6;
        SendAcross(person, new(Middle, 0, 3));

        AssertCrosses(person, seconds: 6);
    }

    static TrafficRoute Street(float begin = -60, float end = 100) => Streets.Build([new(Middle, 0, begin), new(Middle, 0, end)]).routes[0];

    static void SendAcross(SceneObject person, Vector3 from)
    {
        var (legs, mind) = (person.FindBelow<NavmeshWalker>()!, person.FindBelow<PastimeAIModule>()!);
        person.Transform.SetPose(from, Maths.Euler(0, 90));
        // The goal must lie beyond the line that AssertCrosses waits for. From Lane - 1.8 he heads
        // for Lane + 6.2, and Lane + 3 is enough.
        legs.GoToPosition(mind, from + Vector3.UnitX * 8, NavmeshWalkerSpeed.Walk);
        // As if he had thought of it himself.
        legs.State = NavmeshWalkerState.RandomWalk;
    }

    static void AssertCrosses(SceneObject person, float seconds)
    {
        for (var time = 0f; person.Transform.Position.X < Lane + 3; time += Picture)
        {
            // Checked before the next picture, so somebody who waits for ever fails with his
            // position instead of hanging the test.
            Assert.True(time < seconds, $"He is still at {person.Transform.Position:0.0}.");
            Run(Picture);
            Assert.False(person.Find<RagdollHelper>()!.Ragdolled, "He is run over.");
        }
    }
}
