/*
 * Checks that an explosion spreads outwards over time, hurts less with distance and reports nobody
 * when it does no damage. Both tests let the scene run briefly before they detonate at the origin.
 */
using App.Powers;
using Game.Tests.Combat;

namespace Game.Tests.Powers;

public sealed class ProgressiveExplosionTests : CombatTest
{
    [Fact]
    public void Whoever_stands_near_is_hit_before_and_harder_than_others()
    {
        var explosion = Place(new ProgressiveExplosion { VerticalOffset = 0, Speed = 5 });
        var (near, far) = (Opponent(new(1.5f, 0, 0), health: 1000), Opponent(new(-2.9f, 0, 0), health: 1000));
        var hit = new List<SceneObject>();
        explosion.TargetHit = health => hit.Add(health.Object);
        Run(0.1f);

        explosion.Explode(Vector3.Zero, null);
        // At speed 5 a front needs 0.3 seconds to cover 1.5 units and 0.58 to cover 2.9, so 0.4
        // falls between the two hits.
        Run(0.4f);
        Assert.Equal([near], hit);
        RunUntil(() => hit.Count == 2);

        Assert.Equal(750, HealthOf(near), tolerance: 10f);
        Assert.Equal(875, HealthOf(far), tolerance: 10f);
    }

    [Fact]
    public void Without_damage_nobody_is_told_of()
    {
        var explosion = Place(new ProgressiveExplosion { Damage = 0, TargetHit = _ => Assert.Fail("Nobody was hurt.") });
        Opponent(new(1, 0, 0));
        Run(0.1f);
        explosion.Explode(Vector3.Zero, null);
        Run(1);
    }
}
