/*
 * Checks that the places of the city plan are usable in the loaded city. Most tests ask the
 * navigation mesh for a path between a place and the hero's start, and others use physics queries
 * or the plan alone. One NavigationPath is refilled by each query within a test, so its status or
 * length must be read before the next call.
 */
using App.Spawn;
using App.Traffic;
using Content.City.Plan;

namespace Game.Tests.City;

[Collection("city")]
public sealed class PlaceTests(LoadedCity city)
{
    /// <summary>From the car to any place, in metres. The meadow lies in the middle of the park.</summary>
    const float LongestWalk = 110;

    /// <summary>
    /// The common end of the walking tests: what connects to it is connected with everything else
    /// that does.
    /// </summary>
    static readonly Vector3 start = CityLayout.Place(PlaceKind.HeroStart).Position;

    [Fact]
    public void Every_place_can_be_reached_on_foot()
    {
        Assert.Empty(city.Errors);
        var path = new NavigationPath();
        // A place fails if there is no walkable ground within 1.5 m, if no path is found, or if
        // the path is only partial. The query is lazy and runs inside the assertion, one place at
        // a time.
        var unreached = CityLayout.Places.Where(place =>
            !NavigationMesh.SamplePosition(place.Position, 1.5f, out var ground)
            || !NavigationMesh.CalculatePath(start, ground.Position, NavigationAreas.All, path)
            || path.Status != NavigationPathStatus.Complete);
        Assert.Empty(unreached.Select(place => place.Name));
    }

    /// <summary>Else the police would crowd before the houses around a hero who flew in.</summary>
    [Fact]
    public void Every_court_can_be_reached_on_foot()
    {
        var path = new NavigationPath();
        // Blocks without a court give null and drop out here, which the access to Value below
        // relies on.
        var courts = CityLayout.Blocks.Where(block => block.HasLots).Select(block => (block.Name, Ground: LotCutter.Court(block)))
            .Where(court => court.Ground is not null);
        // A court may have something in its middle, so ground within 10 m of it will do.
        var closed = courts.Where(court => !NavigationMesh.SamplePosition(court.Ground!.Value.Center, 10, out var ground)
            || !NavigationMesh.CalculatePath(start, ground.Position, NavigationAreas.All, path)
            || path.Status != NavigationPathStatus.Complete);
        Assert.Empty(closed.Select(court => court.Name));
    }

    /// <summary>Else the next car would come down in the one that the hero has left there.</summary>
    [Fact]
    public void The_room_that_is_kept_free_for_a_parked_car_lies_as_the_car_does()
    {
        // No car is 2 m long: such a room lies across it.
        var askew = World.Find<EmptyCarSpawner>()!.FindAllBelow<CarSpawnPoint>().Where(static place =>
            place.vehicleID == "" && Vector3.Dot(Vector3.Abs(place.Forward), place.Bounds.Size) < 2);
        // The dot product is the room's extent along the car. A room 1.8 m wide and 5 m long gives
        // 5 if the car looks along it, but 1.8 if it looks across, and is then listed.
        Assert.Empty(askew.Select(static place => place.Object.Name));
    }

    [Fact]
    public void Stairs_lead_up_to_both_platforms_and_nobody_walks_on_their_roofs()
    {
        var path = new NavigationPath();
        foreach (var station in RailwayLayout.Stations)
        {
            // The middle between the inner and outer edge, at platform height, turned with the
            // station.
            var platform = station.Origin
                + Vector3.Transform(new((RailwayStation.Inner + RailwayStation.Outer) / 2, RailwayStation.PlatformHeight, 0),
                    Maths.Euler(0, station.Yaw));
            NavigationMesh.CalculatePath(start, platform, NavigationAreas.All, path);
            Assert.Equal(NavigationPathStatus.Complete, path.Status);
            // A way that ends on the ground beneath the platform would not do, so the height of
            // its last corner counts too.
            Assert.Equal(platform.Y, path.Corners[^1].Y, 0.3f);
            // Covers 2 to 5 m above the platform, where the roof is.
            Assert.False(NavigationMesh.SamplePosition(platform + Vector3.UnitY * 3.5f, 1.5f, out _));
        }
    }

    /// <summary>Whom the rope drew into a lower gap was pressed through the ground.</summary>
    [Fact]
    public void Under_the_pier_one_can_stand_or_not_get_in()
    {
        // A line along the pier, 3 m beside the middle of the first avenue, tested metre by metre.
        var (x, layer) =
            (Array.Find(CityPlan.NorthwardStreets, street => street.Kind == StreetKind.Avenue)!.At - 3, Layers.Mask(Layers.Ground));
        for (var z = 180f; z < 270; z++)
        {
            Assert.True(PhysicsQuery.Ray(new(x, 20, z), -Vector3.UnitY, out var boards, 40, layer));
            // Measured from the top of the boards, this puts the point just beneath them.
            var below = boards.Point - Vector3.UnitY * 0.55f;
            var isClosed = PhysicsQuery.OverlapSphere(below, 0.04f, new Collider[1], layer) > 0;
            // Three cases pass: the point lies in something solid, there is no ground within 40 m,
            // or the ground is more than 1.9 m down, enough to stand.
            Assert.True(isClosed || !PhysicsQuery.Ray(below, -Vector3.UnitY, out var ground, 40, layer) || ground.Distance > 1.9f,
                $"The gap at {z} is too low.");
        }
    }

    [Fact]
    public void Nobody_walks_about_inside_the_fight_hall()
    {
        var square = CityLayout.Place(PlaceKind.FightClub);
        // The place lies before the hall and faces away from it, so the ring is 65 m behind its
        // back.
        var ring = square.Position - Vector3.Transform(Vector3.UnitZ, Maths.Euler(0, square.Yaw)) * 65;
        Assert.False(NavigationMesh.SamplePosition(ring, 10, out var ground), $"There is ground at {ground.Position}.");
    }

    [Fact]
    public void People_who_appear_on_the_pavement_can_walk_to_the_player()
    {
        var path = new NavigationPath();
        // The area is a bit number and the query wants a mask. It limits only where people appear;
        // their way may cross all areas.
        const int Pavement = 1 << NavigationAreas.Walkable;
        // A grid of 25 by 23 points. Those with no pavement within 12 m are passed over.
        for (var x = 270f; x < 1040; x += 31)
            for (var z = 310f; z < 970; z += 29)
                if (NavigationMesh.SamplePosition(new(x, 0, z), 12, Pavement, out var ground))
                {
                    NavigationMesh.CalculatePath(ground.Position, start, NavigationAreas.All, path);
                    Assert.True(path.Status == NavigationPathStatus.Complete, $"No way leads from {ground.Position}.");
                }
    }

    /// <summary>All lanes are one circuit, so the way from the nearest lane decides.</summary>
    [Fact]
    public void Every_place_can_be_reached_by_car()
    {
        var lanes = World.FindAll<TrafficRoute>();
        var path = new NavigationPath();
        Assert.All(CityLayout.Places, place =>
        {
            // Takes the closest point of each lane, then the nearest of those in a straight line;
            // the walk from there may still be longer.
            var exit = lanes.Select(lane => lane.GetClosestPosition(place.Position).Position)
                .MinBy(point => Vector3.Distance(point, place.Position));
            NavigationMesh.CalculatePath(exit, place.Position, NavigationAreas.All, path);
            Assert.True(path.Length < LongestWalk, $"It is {path.Length} m from the nearest lane to {place.Name}.");
        });
    }

    /// <summary>A tree between him and the door costs every driver of a taxi five seconds.</summary>
    [Fact]
    public void Whoever_waits_for_a_ride_goes_straight_to_it()
    {
        const float Detour = 1;
        var path = new NavigationPath();
        Assert.All(World.Find<TaxiSpots>()!.FindAllBelow<TaxiSpot>(includeInactive: true), spot =>
        {
            var (waits, stops) = (spot.waiterSpawnPosition!.Position, spot.spotObject!.Transform.Position);
            NavigationMesh.CalculatePath(waits, stops, NavigationAreas.All, path);
            // If the two are 20 m apart, the way may be 21 m at most. More means that something
            // stands between them.
            Assert.True(path.Length < Vector3.Distance(waits, stops) + Detour, $"{spot.Object.Name}: {path.Length} m to the vehicle.");
        });
    }

    /// <summary>
    /// Both lists are sorted by name, so only the content counts: a site without a lot fails, and
    /// so does one that got two.
    /// </summary>
    [Fact]
    public void Every_building_with_a_purpose_got_its_lot() =>
        Assert.Equal(CityPlaces.Sites.OrderBy(site => site.Name),
            CityLayout.Lots.Select(lot => lot.Site).OfType<Site>().OrderBy(site => site.Name));

    [Fact]
    public void Nothing_stands_on_the_ground_of_a_place()
    {
        // But vehicles may, and what one comes there for.
        var found = new List<Collider>();
        var open = CityLayout.Places.Where(
            place => place.Kind is not (PlaceKind.HeroStart or PlaceKind.CashMachine or PlaceKind.Dumpster or PlaceKind.Parking
                or PlaceKind.LootShop));
        // Comparing with an empty text puts all offenders into the message at once.
        Assert.Equal("", string.Concat(open.SelectMany(InTheWay)));

        IEnumerable<string> InTheWay(Place place)
        {
            // The box reaches from 0.3 to 2.3 m above the ground and stays 0.1 m inside the free
            // area, so that kerbs and neighbours at the edge do not count. It refills the shared
            // list, which is read to the end before the next place comes.
            PhysicsQuery.OverlapBox(place.Position + new Vector3(0, 1.3f, 0), new(place.Free.X / 2 - 0.1f, 1, place.Free.Y / 2 - 0.1f),
                Maths.Euler(0, place.Yaw), found, Layers.Seen & ~Layers.Mask(Layers.Impact), Triggers.Ignore);
            return found.Where(thing => !BelongsTo(thing.Object, place)).Select(thing => $"{place.Name}: {thing.Object.Name}. ");
        }

        // Climbs the parents until one bears the name of the place, and gives up at the root. The
        // thing's own name does not count.
        static bool BelongsTo(SceneObject thing, Place place) =>
            thing.Parent.OrNull() is { } above && (above.Name == place.Name || BelongsTo(above, place));
    }

    [Theory]
    [InlineData(PlaceKind.Taxi, 6, 100)]
    [InlineData(PlaceKind.CashMachine, 6, 50)]
    [InlineData(PlaceKind.Dumpster, 8, 50)]
    [InlineData(PlaceKind.Parking, 30, 6)]
    [InlineData(PlaceKind.Garage, 11, 50)]
    [InlineData(PlaceKind.House, 2, 50)]
    [InlineData(PlaceKind.Boss, 4, 100)]
    [InlineData(PlaceKind.Station, 2, 200)]
    public void Places_of_a_kind_lie_apart(PlaceKind kind, int least, float distance)
    {
        var places = CityLayout.Places.Where(place => place.Kind == kind).ToArray();
        // Guards the loops below, which would pass with a single place or none.
        Assert.True(places.Length >= least);
        // Each pair is compared in a straight line; a place is not held against itself.
        foreach (var place in places)
            foreach (var other in places)
                Assert.True(place == other || Vector3.Distance(place.Position, other.Position) > distance,
                    $"{place.Name} lies near {other.Name}.");
    }

    /// <summary>
    /// There must be at least three of each kind, and each must lie more than 200 m from the start
    /// in a straight line.
    /// </summary>
    [Theory]
    [InlineData(PlaceKind.Tank)]
    [InlineData(PlaceKind.Mech)]
    [InlineData(PlaceKind.Helicopter)]
    public void War_machines_stand_far_from_the_start(PlaceKind kind)
    {
        var places = CityLayout.Places.Where(place => place.Kind == kind).ToArray();
        Assert.True(places.Length >= 3);
        Assert.All(places, place => Assert.True(Vector3.Distance(place.Position, start) > 200, place.Name));
    }
}
