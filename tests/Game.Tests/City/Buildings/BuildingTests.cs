/*
 * Measures the buildings of the loaded city: rooms must be empty and reachable, the air over
 * pavements clear, and roofs worth the climb. Two helpers serve the rooms: AssertFree lays a box
 * into the lot's own frame and wants no collider in it, and AssertWayIn looks for a walkable path
 * from the street. Places are given relative to the lot and its forecourt, so the same numbers
 * hold wherever a lot lies and however it is turned.
 */
using App.Garages;
using Content.City.Plan;

namespace Game.Tests.City.Buildings;

[Collection("city")]
public sealed class BuildingTests(LoadedCity city)
{
    /// <summary>Metres over the floor at which measuring begins.</summary>
    const float Floor = 0.3f;

    /// <summary>
    /// Filled by the overlap queries; an AssertFree that passes leaves it empty for the next.
    /// </summary>
    readonly List<Collider> inTheWay = [];

    /// <summary>
    /// Taken from the list of sites, so a garage added there is tested without a change here.
    /// </summary>
    public static TheoryData<string> Garages => [.. Named(PlaceKind.Garage)];

    public static TheoryData<string> TownHouses => ["Harbour View", "Hilltop Villa"];

    [Theory, MemberData(nameof(Garages))]
    public void A_garage_has_room_for_its_cars_and_a_gate_that_they_fit_through(string name)
    {
        var lot = Lot(name);
        // A bench stands at the back wall.
        AssertFree(lot, from: new(-5.4f, lot.Forecourt + 0.4f), to: new(5.4f, lot.Forecourt + 9.6f), height: 3.3f);
        // The gateway, 4.4 m wide and 2.9 m high; it runs 0.6 m into the box above, so no strip
        // between the two goes unmeasured.
        AssertFree(lot, from: new(-2.2f, 0), to: new(2.2f, lot.Forecourt + 1), height: 2.9f);
        AssertWayIn(lot, new(0, lot.Forecourt + 5));
    }

    [Theory, MemberData(nameof(TownHouses))]
    public void A_town_house_has_two_rooms_and_a_garage_that_one_can_walk_into(string name)
    {
        var lot = Lot(name);
        var (front, back) = (lot.Forecourt + 0.5f, lot.Forecourt + 7.5f);
        // The gaps between the three boxes, from -4 to -2.8 and from 3.6 to 4.6, leave space for
        // inner walls.
        AssertFree(lot, from: new(-10.5f, front), to: new(-4, back), height: 2.5f);
        AssertFree(lot, from: new(-2.8f, front), to: new(3.6f, back), height: 2.5f);
        AssertFree(lot, from: new(4.6f, front), to: new(10.5f, back), height: 2.5f);
        foreach (var x in (float[])[-7, 0, 7.5f])
            AssertWayIn(lot, new(x, lot.Forecourt + 4));
    }

    [Fact]
    public void Nothing_hangs_over_those_who_climb_up_from_the_street()
    {
        Assert.Empty(city.Errors);
        foreach (var lot in CityLayout.Lots.Where(lot => lot.Forecourt == 0))
            for (var share = -0.4f; share < 0.5f; share += 0.2f)
            {
                // Five points along the front, each 0.4 m before it and 1 m up.
                var foot = lot.Ground.Point(lot.Width * share, -0.4f, 1);
                Assert.False(
                    PhysicsQuery.Ray(foot, Vector3.UnitY, out var hit, 200, Layers.Mask(Layers.Climbable)),
                    $"Something reaches over the pavement at {hit.Point}.");
            }
    }

    [Fact]
    public void Every_roof_is_worth_the_climb()
    {
        var lures = World.FindAll<Collider>().Where(solid => solid.Object.Name is "Take-off ramp" or "Lookout")
            .Select(solid => solid.Transform.Position).ToArray();
        foreach (var lot in CityLayout.Lots)
            Assert.True(Array.Exists(lures, lot.Ground.Area.Contains),
                $"Nothing waits on the roof at {lot.Ground.Point(0, lot.Depth / 2)}.");
    }

    [Fact]
    public void Nothing_stands_in_the_way_of_whoever_looks_round_from_a_lookout()
    {
        // The box is 1.8 m on each side and, centred 1.5 above the lookout in its own frame,
        // begins at 0.6, so that the floor itself does not count.
        foreach (var lookout in World.FindAll<BoxCollider>().Where(static solid => solid.Object.Name == "Lookout"))
            Assert.Equal(0, PhysicsQuery.OverlapBox(lookout.Transform.TransformPoint(new(0, 1.5f, 0)), new(0.9f, 0.9f, 0.9f),
                lookout.Transform.Rotation, inTheWay, Layers.Mask(Layers.Climbable), Triggers.Ignore));
    }

    static IEnumerable<string> Named(PlaceKind kind) =>
        CityPlaces.Sites.Where(site => site.Kind == kind).Select(site => site.Name);

    static Lot Lot(string name) => Array.Find(CityLayout.Lots, lot => lot.Site?.Name == name)!;

    /// <summary>Corners in the frame of the lot: x to the right, y into it.</summary>
    void AssertFree(Lot lot, Vector2 from, Vector2 to, float height)
    {
        // The query wants half sizes. In the garage hall, x from -5.4 to 5.4 and a height of 3.3
        // give a middle at 0 and 1.95, and a box from 0.3 to 3.6.
        var center = lot.Ground.Point((from.X + to.X) / 2, (from.Y + to.Y) / 2, Floor + height / 2);
        PhysicsQuery.OverlapBox(center, new((to.X - from.X) / 2, height / 2, (to.Y - from.Y) / 2), Maths.Euler(0, lot.Ground.Yaw),
            inTheWay, triggers: Triggers.Ignore);
        // A gate opens for whoever comes, and one walks around a flower pot.
        inTheWay.RemoveAll(static thing => thing.TryFindAbove(out GarageDoors? _) || thing.Bounds.Size.Y < 0.5f);
        Assert.True(inTheWay.Count == 0, $"{inTheWay.Count} colliders stand in the room at {center}.");
    }

    static void AssertWayIn(Lot lot, Vector2 room)
    {
        var path = new NavigationPath();
        // Only half a metre of tolerance, lest a spot behind a wall be taken for the room; on the
        // street 1.5 m will do.
        Assert.True(NavigationMesh.SamplePosition(lot.Ground.Point(room.X, room.Y, 0.15f), 0.5f, out var inside));
        Assert.True(NavigationMesh.SamplePosition(lot.Ground.Point(0, -2, 0.15f), 1.5f, out var street));
        NavigationMesh.CalculatePath(street.Position, inside.Position, NavigationAreas.All, path);
        // A partial path, which ends short of the room, is not enough.
        Assert.Equal(NavigationPathStatus.Complete, path.Status);
    }
}
