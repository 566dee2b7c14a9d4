/*
 * Checks the flights of the airfield in the city, with the hero placed near it and the traffic
 * manager kept from starting flights of its own. Some tests only ask which flights are ready, and
 * others start one with a plane prefab and follow it. To save the long way along the spline, a
 * test may set the plane's distance shortly before the place that matters. The middle of the field
 * serves as the reference for heights.
 */
using App.Traffic;

namespace Game.Tests.Traffic;

/// <summary>The airfield with nobody around but the hero, who looks on from before the terminal.</summary>
public sealed class AirfieldTests : GameTest
{
    readonly Vector3 middle;

    public AirfieldTests()
    {
        LoadQuietCity();
        var traffic = World.Find<AirTrafficManager>()!;
        // Puts the first flight of the manager's own far beyond the length of a test, so only
        // flights started here take place.
        traffic.startAfterZoneEnter = new(999, 999);
        middle = traffic.Transform.Position;
        ServiceLocator.GetPlayerModel().Transform!.Position = middle + new Vector3(92, 0.4f, -20);
        Run(1);
    }

    [Fact]
    public void Jets_roll_on_the_runway_and_not_in_it()
    {
        foreach (var flight in World.FindAll<AirTraffic>())
        {
            // Samples the path at each whole unit of its length and takes the lowest point,
            // measured from the height of the airfield. Down to 0.3 below is allowed.
            var lowest = Enumerable.Range(0, (int)flight.Spline!.Length).Min(way => flight.Spline.PositionAt(way).Y) - middle.Y;
            Assert.True(lowest > -0.3f, $"{flight.Object.Name} gets {-lowest:0.0} m deep.");
        }
    }

    [Fact]
    public void A_jet_comes_to_its_stand_only_when_nothing_stands_there()
    {
        var flight = World.Find<TakeOffAirTraffic>()!;
        Assert.True(flight.IsReady());
        // Nothing but this plane at the start of the path changes between the two checks, so it
        // alone must make the flight unready.
        World.Find<PrefabsManager>()!.GetVehicle("propellerPlane")!
            .Instantiate(flight.Spline!.PositionAt(0) + new Vector3(0, 1.2f, 0), Quaternion.Identity);
        Run(1);
        Assert.False(flight.IsReady());
    }

    [Fact]
    public void While_something_stands_where_jets_stop_one_only_flies_by()
    {
        World.Find<PrefabsManager>()!.GetVehicle("saloon")!
            .Instantiate(World.Find<TakeOffAirTraffic>()!.Spline!.PositionAt(0) + Vector3.UnitY, Quaternion.Identity);
        Run(1);
        // Exactly one flight may be ready, and it must be the one that flies by, which needs no
        // free place to stop.
        Assert.IsType<FlybyAirTraffic>(Assert.Single(World.FindAll<AirTraffic>(), static flight => flight.IsReady()));
    }

    [Fact]
    public void Passengers_stand_on_the_ground_when_they_get_out()
    {
        var flight = World.Find<LandingAirTraffic>()!;
        flight.Run(World.Find<PrefabsManager>()!.GetVehicle("trafficPlane")!.Find<AirplaneAIController>()!);
        // The plane exists only once the flight has been started. Set half a unit before the end
        // of the path, it comes to its stop almost at once.
        flight.Airplane!.Find<SplineFollower>()!.Distance = flight.Spline!.Length - 0.5f;
        SceneObject[] people = [];
        // The list is filled anew at each check, so it ends up holding the three or more active
        // people found within 20 units of the plane at the last one.
        RunUntil(() => (people = [.. World.FindAllByTag(Tags.Enemy).Where(person => person.ActiveInHierarchy
            && Vector3.Distance(person.Transform.Position, flight.Airplane.Transform.Position) < 20)]).Length > 2);
        Run(1);
        // Measured at the left foot bone, since the position of the object could be right while
        // the body hangs in the air or sinks into the ground.
        Assert.All(people, person => Assert.InRange(
            person.FindBelow<Animator>()!.GetBone(HumanBone.LeftFoot)!.Position.Y - middle.Y, -0.1f, 2));
    }

    [Fact]
    public void Whoever_misses_his_flight_walks_away()
    {
        var flight = World.Find<TakeOffAirTraffic>()!;
        // A short wait, which the run of 3.2 seconds below just outlasts, so that the flight
        // leaves while the passengers are on their way.
        flight.waitForPassengers = 3;
        flight.Run(World.Find<PrefabsManager>()!.GetVehicle("trafficPlane")!.Find<AirplaneAIController>()!);
        NavmeshWalker[] late = [];
        // Gathers those who are following this flight's command, at least two, and keeps them in
        // the list after the command has ended.
        RunUntil(() => (late = [.. World.FindAll<NavmeshWalker>()
            .Where(walker => walker.CompareCommand(flight, NavmeshWalkerState.FollowTarget))]).Length > 1);
        Run(3.2f);
        // If nobody were left active, the check of all of them below would pass without looking at
        // anyone.
        Assert.Contains(late, static walker => walker.Object.ActiveInHierarchy);
        Assert.All(late.Where(static walker => walker.Object.ActiveInHierarchy),
            static walker => Assert.NotEqual(NavmeshWalkerState.Stay, walker.State));
    }

    [Fact]
    public void A_jet_runs_over_whoever_stands_on_the_runway()
    {
        var (flight, hero) = (World.Find<LandingAirTraffic>()!, ServiceLocator.GetPlayerModel());
        var place = flight.Spline!.Length - 100;
        hero.Transform!.Position = flight.Spline.PositionAt(place) + new Vector3(0, 0.3f, 0);
        Run(1);
        flight.Run(World.Find<PrefabsManager>()!.GetVehicle("trafficPlane")!.Find<AirplaneAIController>()!);
        // The hero stands 100 units before the end of the path and the plane starts 40 behind him,
        // so it meets him while still rolling.
        flight.Airplane!.Find<SplineFollower>()!.Distance = place - 40;
        RunUntil(() => hero.HeroObject!.Find<RagdollHelper>()!.Ragdolled);
        // He must be hurt by the blow but survive it.
        Assert.InRange(hero.Health!.GetCurrentHealth(), 0.1f, 0.99f);
    }
}
