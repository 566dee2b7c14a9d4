using App.Bosses;

namespace Game.Tests.Bosses;

public sealed class BossBelowARoofTests : GameTest
{
    /// <summary>Metres from which a boss throws at whoever stands on a roof.</summary>
    const float Reach = 65;

    /// <summary>Also when the hero stood on another one before, far away.</summary>
    [Fact]
    public void He_comes_round_the_corners_to_the_house_on_which_the_hero_stands()
    {
        LoadQuietCity();
        var hero = World.FindByTag(Tags.Player)!;
        hero.Find<Health>()!.maxHealth = 1e6f;
        LandOn(843, 829);
        var boss = World.Find<BossManager>()!.SpawnBoss("twinsting");
        RunUntil(() => boss.Object.Active);
        Run(5);
        LandOn(437, 753.7f);
        Assert.True(Distance() > 100);

        for (var second = 0; second < 40 && Distance() > Reach; second++)
            Run(1);
        Assert.True(Distance() <= Reach, $"He stays {Distance():0} m away.");

        float Distance() => Maths.Flat(boss.Transform.Position - hero.Transform.Position).Length();

        void LandOn(float x, float z)
        {
            Assert.True(PhysicsQuery.Ray(new(x, 80, z), -Vector3.UnitY, out var roof) && roof.Point.Y > 8);
            hero.Transform.Position = roof.Point + Vector3.UnitY * 0.1f;
        }
    }
}
