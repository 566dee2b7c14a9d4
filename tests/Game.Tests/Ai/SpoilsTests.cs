namespace Game.Tests.Ai;

public sealed class SpoilsTests : StreetLifeTest
{
    [Fact]
    public void Who_carried_a_gun_leaves_things_to_pick_up_and_others_leave_none()
    {
        World.Place(new("Factories")
        {
            Components =
            {
                new CollectableMoneyFactory { template = Pickup("Money") }, new HealBoxFactory { template = Pickup("HealBox") },
                new CollectableArmorFactory { template = Pickup("Armor") },
            },
        });
        KillSome("Civilian");
        Assert.Empty(World.FindAll<CollectableItem>());

        KillSome("Gangster");
        var left = World.FindAll<CollectableItem>();
        Assert.Contains(left, thing => thing is CollectableMoney { value: > 0 });
        Assert.All(left, thing => Assert.InRange(thing.Transform.Position.Z, 19, 21));
        // Longer than what falls from a pocket usually lies.
        Run(40);
        Assert.Equal(left.Count, World.FindAll<CollectableItem>().Count);
    }

    static void KillSome(string kind)
    {
        for (var i = 0; i < 8; i++)
            Citizen(kind, new(i * 3 - 10, 0, 20)).Find<Health>()!.Kill(DamageTypes.Punch, null);
    }

    static SceneObject Pickup(string name) => Resources.Load<SceneObject>($"Pickups/{name}")!;
}
