/*
 * Checks whom an attack zone picks as its target when opponents die, move away or stay behind
 * while it is switched off. Zone builds a fighter with a trigger box that reaches 5 units to each
 * side, Target places somebody with health and a small collider, and the game must run for a
 * moment before the zone knows of them.
 */
namespace Game.Tests.Living;

public sealed class AttackZoneTests : GameTest
{
    [Fact]
    public void A_fighter_aims_at_the_nearest_of_those_alive()
    {
        var zone = Zone();
        // The near one is 4 units up and so 4.1 away in a straight line, farther than 3. He must
        // still win, because on the plane he is only 1 away.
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

    /// <summary>Somebody who comes back to life elsewhere would strike at once, though his opponent is streets away.</summary>
    [Fact]
    public void A_fighter_who_begins_anew_has_nobody_within_his_reach_from_the_last_time()
    {
        var (zone, opponent) = (Zone(), Target(new(0, 0, 3)));
        RunUntil(() => zone.IsIn, 1);

        zone.Object.Active = false;
        // He leaves while the zone is off, so it can't notice him going and has to forget him by
        // itself.
        opponent.Transform.Position = new(50, 0, 0);
        Run(0.1f);
        zone.Object.Active = true;

        Assert.Null(zone.TargetHealth);
    }

    static AttackZone Zone()
    {
        var zone = new AttackZone { targetTags = [Tags.Enemy] };
        World.Place(new SceneObject("Fighter") { Children = { new SceneObject("Zone")
        {
            Components = { zone, new Body { isKinematic = true }, new BoxCollider { isTrigger = true, size = new(10, 10, 10) } },
        } } });
        return zone;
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
