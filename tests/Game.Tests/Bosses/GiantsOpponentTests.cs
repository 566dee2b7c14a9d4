/*
 * Checks whom the boss fights and how hard the blows between him and the hero are. The first tests
 * distract him with AttackOneTime, let the hero strike him and wait for Distraction, after which
 * he must be after the hero again. The others measure damage in both directions, from a tank and
 * against a rider. Citizens, hero and boss come from the base classes.
 */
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
        // The boss is set on the passer-by first, who then gets into a car, so his target is out
        // of reach when the hero strikes.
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
        // The boss is named as his own attacker, as when his stones hit him. This must not make
        // him a target for himself once the distraction is over.
        boss.Health!.ApplyDamage(10, DamageTypes.Explosion, boss.Object);
        boss.Health.ApplyDamage(10, DamageTypes.Punch, Hero);
        brain.AttackOneTime(Citizen("Civilian", new(60, 0, 15)));
        Run(Distraction);
        Assert.Equal(Hero, brain.CurrentTarget);
    }

    [Fact]
    public void What_the_hero_fires_from_a_tank_hurts_him_a_fifth_less()
    {
        Hero.Find<TankDriver>()!.RunDirectlySitting(Resources.Load<SceneObject>("Vehicles/tank")!
            .Instantiate(new Vector3(0, 0.5f, -6), Quaternion.Identity).Find<VehicleComponents>()!);
        var boss = Call("karcinomorph");

        // The hero, not the tank, is the attacker here. From inside the tank 800 of the 1000
        // arrive, so the reduction has to come from what he sits in.
        boss.Health!.ApplyDamage(1000, DamageTypes.Explosion, Hero);

        Assert.Equal(boss.Settings.health - 800, boss.Health.GetCurrentHealthNumeric(), 0.1f);
    }

    [Theory]
    [InlineData("bicycle")]
    [InlineData("skateboard")]
    [InlineData("motorbike")]
    public void His_blow_throws_a_rider_off_and_costs_him_no_more_than_a_walker(string id)
    {
        var brain = Call("gravelKing").Find<BossAIController>()!;
        // Mind and agent are switched off, so the boss neither walks nor strikes by himself and
        // the one blow below is the only harm.
        brain.Enabled = brain.NavMeshAgent!.Enabled = false;
        var ridden = Resources.Load<SceneObject>("Vehicles/" + id)!.Instantiate(new(0, 0.2f, -5), Quaternion.Identity)
            .Find<VehicleComponents>()!;
        Run(0.5f);
        // The right driver is chosen by the type of the vehicle, which lets one test serve
        // bicycle, skateboard and motorbike.
        new VehicleDrivers(Hero).For(ridden.type)!.RunDirectlySitting(ridden);
        Run(1);
        var (blow, health) = (brain.areaDamagePoint, HeroHealth.GetCurrentHealthNumeric());
        // The blow is put right onto the hero, so its reach of 3 m surely includes him and the
        // result does not depend on where the boss stands.
        blow.Transform.Position = Hero.Transform.Position;
        (blow.Damage, blow.Radius) = (40, 3);

        blow.HitNow(brain.Object);

        // Exactly the 40 of the blow may be missing. If the vehicle passed on harm of its own, the
        // rider would lose more than a walker.
        Assert.Equal(health - 40, HeroHealth.GetCurrentHealthNumeric(), 0.1f);
        // Thrown off means both: he lies as a ragdoll and is no longer attached to the vehicle.
        Assert.True(Hero.Find<App.Player.RagdollHelper>()!.Ragdolled && !Hero.Parent.Exists());
    }
}
