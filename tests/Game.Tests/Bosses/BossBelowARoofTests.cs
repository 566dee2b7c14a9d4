using App.Bosses;
using Content.City.Plan;

namespace Game.Tests.Bosses;

public sealed class BossBelowARoofTests : GameTest
{
    /// <summary>Metres from which a boss throws at whoever stands on a roof.</summary>
    const float Reach = 65;

    [Fact]
    public void He_comes_round_the_corners_to_the_house_on_which_the_hero_stands()
    {
        LoadQuietCity();
        var hero = World.FindByTag(Tags.Player)!;
        hero.Find<Health>()!.maxHealth = 1e6f;
        Assert.True(PhysicsQuery.Ray(new(437, 80, 753.7f), -Vector3.UnitY, out var roof));
        hero.Transform.Position = roof.Point + Vector3.UnitY * 0.1f;
        var boss = World.Find<BossManager>()!.SpawnBoss("twinsting");
        RunUntil(() => boss.Object.Active);
        Assert.True(Distance() > 100);

        for (var second = 0; second < 36 && Distance() > Reach; second++)
            Run(1);
        Assert.True(Distance() <= Reach, $"He stays {Distance():0} m away.");

        float Distance() => Maths.Flat(boss.Transform.Position - roof.Point).Length();
    }
}
