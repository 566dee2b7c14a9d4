/*
 * Sends a hero with W held against single buildings and props, to see that what is solid agrees
 * with what is drawn. Some tests check only where he gets to. Others call PlaceWithLook, which
 * puts a copy of the drawn meshes far away as colliders, and then IsSeen, which casts the same ray
 * there and so meets only what one sees.
 */
using Content.City.Buildings;
using Content.City.Plan;
using Content.City.Props.Grounds;
using Content.Things;
using Game.Tests.Player;

namespace Game.Tests.City.Props;

public sealed class SolidThingsTests : HeroTest
{
    /// <summary>
    /// Far enough that neither the hero nor rays around him touch the copies.
    /// </summary>
    static readonly Vector3 away = new(1000, 0, 0);

    /// <summary>Each stands so that the middle of the part in question is three metres before him.</summary>
    [Theory]
    [InlineData("City/Props/Hangar", -9.8f, 14, 0)]
    [InlineData("City/Props/BusStop", 0, 4.95f, -90)]
    [InlineData("Casino", -8, 30.4f, 90)]
    [InlineData("Hospital", 10, 7.5f, 0)]
    [InlineData("Hospital", -10, 7.5f, 0)]
    [InlineData("Ring hall", 7.5f, Hall.Radius + 12.8f, -90)]
    [InlineData("Ring hall", -2.5f, Hall.Radius + 12.8f, -90)]
    [InlineData("Ring hall", 4, Hall.Radius + 5.2f, 0)]
    [InlineData("Ring hall", 2, Hall.Radius + 3.6f, 0)]
    [InlineData("City/Props/Terminal", 9.8f, 9.6f, 0)]
    [InlineData("City/Props/Terminal", 0, 9.6f, 0)]
    [InlineData("Ferris wheel", -7.6f, 8, 0)]
    [InlineData("Ferris wheel", 8, 7.4f, 0)]
    [InlineData("Ferris wheel", -8, 7.4f, 0)]
    public void Nobody_runs_through_hangar_doors_the_sides_of_bus_stops_booths_or_pillars(string name, float x, float z, float yaw)
    {
        // Build runs before At reads z, so the change it makes for the hospital counts here.
        World.Place(Build(name, ref z).At(x, 0, z, yaw));
        var hero = Meet();
        Hands.Hold(Key.W);
        // Looked at after every picture, since at the end he might be long past it. Coming within
        // 0.25 m of the middle of the part means that he is inside.
        for (var time = 0f; time < 3; time += Picture)
        {
            Run(Picture);
            Assert.True(Vector3.Distance(hero.Transform.Position, new(0, 0, 3)) > 0.25f, "He runs through it.");
        }
    }

    [Fact]
    public void Whoever_climbs_the_police_station_has_a_wall_before_him_that_one_sees()
    {
        PlaceWithLook(CityBuildings.Build(Array.Find(CityLayout.Lots, static lot => lot.Site?.Kind == PlaceKind.PoliceStation)!));
        var hero = Meet(new(-1, 0, 0));
        Hands.Hold(Key.W);
        // Above 1 m he has left the ground and hangs on the wall.
        RunUntil(() => hero.Transform.Position.Y > 1);
        // From a metre above his position something drawn must lie within 0.8 m ahead.
        Assert.True(IsSeen(hero.Transform.Position + Vector3.UnitY, Vector3.UnitZ, 0.8f), $"He climbs in the air at {hero.Transform.Position}.");
    }

    [Theory]
    [InlineData(0, 90)]
    [InlineData(1, 60)]
    public void Whoever_walks_over_a_heap_of_rubbish_has_it_under_his_feet(int kind, float yaw)
    {
        PlaceWithLook(Scrap.Heap(kind, 1).At(0, 0, 15, yaw));
        var hero = Meet();
        Hands.Hold(Key.W);
        // Lets him reach the heap before his footing is checked.
        RunUntil(() => hero.Transform.Position.Z > 5);
        // The condition itself plays 0.2 s and checks him, so he is tested all the way until he
        // has crossed the heap.
        RunUntil(() =>
        {
            Run(0.2f);
            // The ray starts 1 m above his feet, so the drawn surface may lie at most 0.4 m below
            // them.
            Assert.True(IsSeen(hero.Transform.Position + Vector3.UnitY, -Vector3.UnitY, 1.4f), $"He walks in the air at {hero.Transform.Position}.");
            return hero.Transform.Position.Z > 22;
        }, seconds: 5);
    }

    [Fact]
    public void The_harbour_crane_is_climbed_to_its_girders_and_bears_nobody_between_them()
    {
        Resources.Load<SceneObject>("City/Props/HarbourCrane")!.Instantiate(new(-7, 0, 10), Quaternion.Identity);
        var hero = Meet();
        Hands.Hold(Key.W);
        // First he must get up to the girders. With W still held he then walks on between them,
        // and two seconds later he must have dropped by more than 2 m.
        RunUntil(() => hero.Transform.Position.Y > 26, 15);
        Run(2);
        Assert.True(hero.Transform.Position.Y < 24, $"He walks in the air at {hero.Transform.Position}.");
    }

    /// <summary>A place on the ship, and the height of what one sees there.</summary>
    [Theory]
    [InlineData(-22, 0, 4.66f)]
    [InlineData(31, 0, 4.66f)]
    [InlineData(5.2f, 3.8f, 9.8f)]
    [InlineData(5.2f, -1.25f, 12.4f)]
    [InlineData(-36.8f, 0, 9.1f)]
    public void Whoever_stands_on_the_freighter_stands_on_what_he_sees(float x, float z, float height)
    {
        // The ship is moved the opposite way, so that the wanted spot lies under the hero at the
        // origin, and raised by 5 m.
        World.Place(Resources.Load<SceneObject>("City/Props/Freighter")!.Copy().At(-x, 5, -z));
        var hero = Meet(new(0, height + 6, 0));
        Run(2);
        // He drops from a metre above the expected deck. For a height of 4.66 he must come to rest
        // between 9.56 and 9.76.
        Assert.InRange(hero.Transform.Position.Y, height + 4.9f, height + 5.1f);
    }

    [Fact]
    public void Whoever_runs_up_the_steps_of_the_bandstand_has_them_under_his_feet()
    {
        Resources.Load<SceneObject>("City/Props/Bandstand")!.Instantiate(new(0, 0, 9), Quaternion.Identity);
        var hero = Meet();
        Hands.Hold(Key.W);
        RunUntil(() => hero.Transform.Position.Z > 3.6f);
        // Still on the steps, so anything between their foot and the floor will do; further in he
        // must stand on the floor itself.
        Assert.InRange(hero.Transform.Position.Y, 0.2f, 0.8f);
        RunUntil(() => hero.Transform.Position.Z > 6);
        Assert.InRange(hero.Transform.Position.Y, 0.65f, 0.8f);
    }

    /// <summary>
    /// Houses are built by code, and any other name is taken as the path of a resource.
    /// </summary>
    static SceneObject Build(string name, ref float z)
    {
        switch (name)
        {
            case "Casino":
                return CasinoHouse.Build();
            case "Ring hall":
                return Hall.Build();
            case "Ferris wheel":
                return FerrisWheel.Build();
            case "Hospital":
                var lot = Array.Find(CityLayout.Lots, static lot => lot.Site?.Kind == PlaceKind.Hospital)!;
                // Takes the depth of the forecourt off, so that the distance counts from the house
                // and not from the edge of its lot.
                z -= lot.Forecourt;
                return CityBuildings.Build(lot);
            default:
                return Resources.Load<SceneObject>(name)!.Copy();
        }
    }

    /// <summary>What is drawn of it stands once more, far away, where rays find it and nobody comes.</summary>
    static void PlaceWithLook(SceneObject thing)
    {
        // The thing is placed first, so that its parts have their final poses. Position and
        // rotation are carried over, scale is not.
        foreach (var look in World.Place(thing).FindAllBelow<MeshRenderer>())
            World.Place(new SceneObject("Look") { Components = { new MeshCollider { mesh = look.mesh } } })
                .Transform.SetPose(look.Transform.Position + away, look.Transform.Rotation);
    }

    /// <summary>
    /// Works only after PlaceWithLook; without the copies nothing is there to be hit.
    /// </summary>
    static bool IsSeen(Vector3 eye, Vector3 way, float distance) => PhysicsQuery.Ray(eye + away, way, out _, distance);
}
