using App.Bosses;

namespace Game.Tests.Bosses;

public sealed class GiantsOpponentTests : BossTest
{
    /// <summary>Seconds within which he has lost interest in somebody who only came in his way.</summary>
    const float Distraction = BossTargetManager.MAX_TIME_ATTACK_NONPLAYER + 1;

    [Fact]
    public void He_turns_back_to_the_hero_who_strikes_him_when_somebody_else_has_driven_off()
    {
        var boss = Call("gravelKing");
        var (brain, man) = (boss.Find<BossAIController>()!, Citizen("Civilian", new(60, 0, 15)));
        brain.AttackOneTime(man);
        man.Find<CarDriver>()!.RunDirectlySitting(Resources.Load<SceneObject>("Vehicles/saloon")!
            .Instantiate(new Vector3(64, 0.05f, 15), Quaternion.Identity).Find<VehicleComponents>()!);
        boss.Health!.ApplyDamage(10, DamageTypes.Punch, Hero);
        Run(Distraction);
        Assert.Equal(Hero, brain.CurrentTarget);
    }

    [Fact]
    public void His_own_stones_do_not_make_him_his_own_enemy()
    {
        var boss = Call("gravelKing");
        var brain = boss.Find<BossAIController>()!;
        boss.Health!.ApplyDamage(10, DamageTypes.Explosion, boss.Object);
        boss.Health.ApplyDamage(10, DamageTypes.Punch, Hero);
        brain.AttackOneTime(Citizen("Civilian", new(60, 0, 15)));
        Run(Distraction);
        Assert.Equal(Hero, brain.CurrentTarget);
    }
}
