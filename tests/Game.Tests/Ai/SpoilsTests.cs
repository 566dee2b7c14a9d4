/*
 * Kills groups of eight and looks at what they leave to be picked up, where it lies and for how
 * long. The factories that make money, heal boxes and armour must be in the world before anybody
 * dies, so the constructor places them.
 */
namespace Game.Tests.Ai;

public sealed class SpoilsTests : StreetLifeTest
{
    public SpoilsTests() => World.Place(new("Factories")
    {
        Components =
        {
            new CollectableMoneyFactory { template = Pickup("Money") }, new HealBoxFactory { template = Pickup("HealBox") },
            new CollectableArmorFactory { template = Pickup("Armor") },
        },
    });

    [Fact]
    public void Who_carried_a_gun_leaves_things_to_pick_up_and_others_leave_none()
    {
        // Civilians go first, while the world holds nothing to pick up, so the empty result is
        // theirs.
        KillSome("Civilian");
        Assert.Empty(World.FindAll<CollectableItem>());

        KillSome("Gangster");
        var left = World.FindAll<CollectableItem>();
        // Eight of them die because one alone might leave no money.
        Assert.Contains(left, thing => thing is CollectableMoney { value: > 0 });
        Assert.All(left, thing => Assert.InRange(thing.Transform.Position.Z, 18, 22));
        // Longer than what falls from a pocket usually lies.
        Run(40);
        Assert.Equal(left.Count, World.FindAll<CollectableItem>().Count);
    }

    [Fact]
    public void Whoever_is_shot_in_the_air_leaves_them_on_the_ground_below_him()
    {
        for (var i = 0; i < 8; i++)
        {
            var man = Citizen("Gangster", new(i * 3 - 10, 0, 20));
            var ragdoll = man.Find<RagdollHelper>()!;
            ragdoll.Ragdolled = true;
            ragdoll.SetRagdollVelocity(new(0, 7, 12));
            // At 12 m/s he needs about 0.8 s for the 10 m to z = 30 and is still in the air then,
            // having started upwards at 7 m/s.
            RunUntil(() => ragdoll.Whereabouts.Z > 30);
            man.Find<Health>()!.Kill(DamageTypes.Shot, null);
        }
        var left = World.FindAll<CollectableItem>();
        Assert.NotEmpty(left);
        // The things must lie on the ground near z = 30, where his body was when he died, and not
        // at z = 20, where he was thrown from.
        Assert.All(left, static thing => Assert.True(
            thing.Transform.Position is { Z: > 29 and < 32, Y: > -0.1f and < 0.1f }, $"It lies at {thing.Transform.Position}."));
    }

    static void KillSome(string kind)
    {
        for (var i = 0; i < 8; i++)
            Citizen(kind, new(i * 3 - 10, 0, 20)).Find<Health>()!.Kill(DamageTypes.Punch, null);
    }

    static SceneObject Pickup(string name) => Resources.Load<SceneObject>($"Pickups/{name}")!;
}
