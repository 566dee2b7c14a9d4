/*
 * Checks in the loaded city where monsters and war machines may go and where they stop. Some tests
 * ask the navigation mesh directly, with the area mask and costs read from the Karcinomorph's
 * agent, and need no living monster. The others spawn a hunter, move the hero to a shop or garage
 * and measure the distance between them after a while. Coordinates are places in this city, so a
 * change to its map or mesh can break them.
 */
using App.Bosses;
using App.Shop.Slider;

namespace Game.Tests.Bosses;

public sealed class MonstersAmongHousesTests : GameTest
{
    /// <summary>
    /// xUnit makes a new instance for each case, so each starts with a freshly loaded city.
    /// </summary>
    public MonstersAmongHousesTests() => LoadQuietCity();

    /// <summary>Looking for one through half the city, again and again, would make the picture stutter.</summary>
    [Theory]
    [InlineData(407.5f, 0.2f, 820)]
    [InlineData(410.5f, 1, 609)]
    public void No_monster_looks_for_a_way_into_a_closed_garden_or_up_the_stairs_of_a_house(float x, float y, float z)
    {
        var legs = Resources.Load<SceneObject>("Bosses/Karcinomorph")!.Find<NavigationAgent>()!;
        // With no mask there is ground at this point. That makes the refusal below mean something:
        // it comes from the monster's own areas and not from a hole in the mesh.
        Assert.True(NavigationMesh.SamplePosition(new(x, y, z), 1, out _));
        Assert.False(NavigationMesh.SamplePosition(new(x, y, z), 1, legs.areaMask, out _));
    }

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void A_monster_comes_up_to_whoever_stands_before_a_shop_and_waits_in_the_street_for_whoever_goes_into_it(bool isDriving)
    {
        var counter = World.FindAll<ShoppingZone>().Find(zone => zone.GetPanelType() == PanelType.GunShop)!.Transform;
        var hero = World.FindByTag(Tags.Player)!;
        hero.Find<Health>()!.IsSafe = true;
        hero.Transform.Position = counter.TransformPoint(new(0, 0.2f, -8));
        var monster = World.Find<BossManager>()!.SpawnBoss("karcinomorph");
        RunUntil(() => monster.Object.Active);
        // It is moved after its roar, when it is ready to hunt.
        RunUntil(() => !monster.Find<BossAIController>()!.BossBlackboard.IsRoaring);
        monster.NavMeshAgent.Warp(counter.TransformPoint(new(0, 0, -14)));
        Run(0.1f);

        // The monster stands at -14 before the counter and the hero at -4.5, about 9.5 apart. To
        // get nearer than 6 it has to walk up to him.
        hero.Transform.Position = counter.TransformPoint(new(0, 0.2f, -4.5f));
        RunUntil(() => Vector3.Distance(monster.Transform.Position, hero.Transform.Position) < 6, 10);

        hero.Transform.Position = counter.TransformPoint(new(0, 0.2f, 0));
        if (isDriving)
        {
            hero.Find<CarDriver>()!.RunDirectlySitting(Resources.Load<SceneObject>("Vehicles/hatchback")!
                .Instantiate(hero.Transform.Position, counter.Rotation).Find<VehicleComponents>()!);
            // About 52 from the counter, which is outside the range checked below, so it has to
            // come back to the shop by itself.
            monster.NavMeshAgent.Warp(counter.TransformPoint(new(50, 0, -14)));
        }
        Run(10);
        // Nearer than 10 it would have followed him in, and farther than 40 it would have lost
        // him.
        Assert.InRange(Vector3.Distance(monster.Transform.Position, counter.Position), 10, 40);
    }

    /// <summary>In the corner of a garage, which is seen neither from the gate nor through a window.</summary>
    [Theory]
    [InlineData("enemyTank")]
    [InlineData("enemyMech")]
    public void A_machine_that_hunts_the_hero_waits_before_the_house_in_which_he_hides_and_does_not_fire_through_its_wall(string id)
    {
        var hero = World.FindByTag(Tags.Player)!;
        hero.Transform.Position = new(314.2f, 0.2f, 763.9f);
        var street = new Vector3(360, 0, 740);
        var machine = Resources.Load<SceneObject>($"Vehicles/{id}")!.Instantiate(street, Quaternion.Identity)
            .Find<WarMachineController>()!;
        machine.Initialize();
        machine.Spawn(street);
        // It starts some 52 from the hero, so it has to drive up before the ten seconds of waiting
        // begin.
        RunUntil(() => Away() < 20, 20);
        Run(10);
        Assert.InRange(Away(), 5, 20);
        // Health is a share of the maximum, so 1 means that not one shot has hurt him.
        Assert.Equal(1, hero.Find<Health>()!.GetCurrentHealth());

        float Away() => Vector3.Distance(machine.Transform.Position, hero.Transform.Position);
    }

    [Fact]
    public void A_monster_comes_along_the_road_and_not_through_the_houses_beside_it()
    {
        const float Step = 1, Body = 2, Middle = 3;
        var legs = Resources.Load<SceneObject>("Bosses/Karcinomorph")!.Find<NavigationAgent>()!;
        var path = new NavigationPath();
        Assert.True(NavigationMesh.CalculatePath(new(488, 0.2f, 874), new(542, 0.2f, 602), legs.areaMask, legs.AreaCosts, path));
        Assert.Equal(NavigationPathStatus.Complete, path.Status);

        var (inHouses, hits) = (0f, new Collider[1]);
        // Walks the path in steps of 1 and adds a metre for each step at which a sphere of radius
        // 2, held 3 above the ground, touches something climbable. The array has room for one
        // collider, so two houses at one place count once. MoveTowards ends exactly on the corner,
        // which is what lets the inner loop stop.
        for (var corner = 1; corner < path.Corners.Count; corner++)
            for (var place = path.Corners[corner - 1]; place != path.Corners[corner]; place =
                Maths.MoveTowards(place, path.Corners[corner], Step))
                inHouses += Step * PhysicsQuery.OverlapSphere(place + Vector3.UnitY * Middle, Body, hits, 1 << Layers.Climbable);
        Assert.InRange(inHouses, 0, 20);
    }

    [Fact]
    public void A_monster_passes_the_pond_of_the_park_on_the_grass()
    {
        var pond = World.FindAll<Water>().Find(water => water.Object.Name == "Pond")!.Transform.Position;
        var legs = Resources.Load<SceneObject>("Bosses/Karcinomorph")!.Find<NavigationAgent>()!;
        var path = new NavigationPath();
        Assert.True(NavigationMesh.CalculatePath(
            pond + new Vector3(-38, 0, 24), pond + new Vector3(38, 0, 24), legs.areaMask, legs.AreaCosts, path));
        // Start and end lie 24 beside the middle of the pond, so the path may bend 2 towards it.
        // Looking at the corners is enough, as the path is straight between them.
        Assert.All(path.Corners, corner => Assert.True(corner.Z > pond.Z + 22, $"He wades at {corner}."));
    }
}
