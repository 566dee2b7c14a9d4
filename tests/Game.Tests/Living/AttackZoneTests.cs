namespace Game.Tests.Living;

public sealed class AttackZoneTests : GameTest
{
    [Fact]
    public void A_fighter_aims_at_the_nearest_of_those_alive()
    {
        var zone = new AttackZone { targetTags = [Tags.Enemy] };
        World.Place(new SceneObject("Fighter") { Children = { new SceneObject("Zone")
        {
            Components = { zone, new Body { isKinematic = true }, new BoxCollider { isTrigger = true, size = new(10, 10, 10) } },
        } } });
        var (near, far) = (Target(new(1, 4, 0)), Target(new(0, 0, 3)));
        Target(new(0.5f, 0, 0), tag: "Passer-by");
        Run(0.1f);
        Assert.Same(near, zone.TargetHealth);

        near.Kill(DamageTypes.Punch, null);
        Run(0.1f);
        Assert.Same(far, zone.TargetHealth);

        far.Transform.Position = new(50, 0, 0);
        Run(4);
        Assert.Null(zone.TargetHealth);
        Assert.True(zone.Object.Active);
    }

    static Health Target(Vector3 at, string tag = Tags.Enemy)
    {
        var health = new Health();
        World.Place(new SceneObject("Target")
        {
            Tag = tag, Transform = { LocalPosition = at }, Components = { health, new SphereCollider { radius = 0.3f } },
        });
        return health;
    }
}
