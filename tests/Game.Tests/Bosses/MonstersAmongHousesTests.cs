using App.Bosses;
using App.Shop.Slider;

namespace Game.Tests.Bosses;

public sealed class MonstersAmongHousesTests : GameTest
{
    public MonstersAmongHousesTests() => LoadQuietCity();

    /// <summary>Looking for one through half the city, again and again, would make the picture stutter.</summary>
    [Theory]
    [InlineData(407.5f, 0.2f, 820)]
    [InlineData(410.5f, 1, 609)]
    public void No_monster_looks_for_a_way_into_a_closed_garden_or_up_the_stairs_of_a_house(float x, float y, float z)
    {
        var legs = Resources.Load<SceneObject>("Bosses/Karcinomorph")!.Find<NavigationAgent>()!;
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
        RunUntil(() => !monster.Find<BossAIController>()!.BossBlackboard.IsRoaring);
        monster.NavMeshAgent.Warp(counter.TransformPoint(new(0, 0, -14)));
        Run(0.1f);

        hero.Transform.Position = counter.TransformPoint(new(0, 0.2f, -4.5f));
        RunUntil(() => Vector3.Distance(monster.Transform.Position, hero.Transform.Position) < 6, 10);

        hero.Transform.Position = counter.TransformPoint(new(0, 0.2f, 0));
        if (isDriving)
        {
            hero.Find<CarDriver>()!.RunDirectlySitting(Resources.Load<SceneObject>("Vehicles/hatchback")!
                .Instantiate(hero.Transform.Position, counter.Rotation).Find<VehicleComponents>()!);
            monster.NavMeshAgent.Warp(counter.TransformPoint(new(50, 0, -14)));
        }
        Run(10);
        Assert.InRange(Vector3.Distance(monster.Transform.Position, counter.Position), 10, 40);
    }
}
