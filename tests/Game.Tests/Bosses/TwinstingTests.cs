using App.Bosses;

namespace Game.Tests.Bosses;

public sealed class TwinstingTests : BossTest
{
    static Boss CallFor(string attack)
    {
        var boss = Call("twinsting");
        boss.Find<BossAIController>()!.SpecialAttacksManager.debugSpecialAttack =
            Array.Find(boss.SpecialAttacks, one => one.ToString() == attack)!;
        return boss;
    }

    [Fact]
    public void A_tail_carries_a_passer_by_to_the_mouth_and_spits_him_out()
    {
        var victim = Citizen("Civilian", new(5, 0.02f, 9));
        victim.FindBelow<App.AI.AITransitions>()!.Enabled = false;
        Hero.Transform.Position = new(0, 0.02f, -14);
        var boss = CallFor("Tails");
        boss.Health!.ApplyDamage(1000, DamageTypes.Shot, null);
        var hurt = boss.Health.GetCurrentHealthNumeric();
        var highest = 0f;

        RunUntil(() =>
        {
            highest = MathF.Max(highest, victim.Find<RagdollHelper>()!.HipsTransform.Position.Y);
            return victim.Find<Health>()!.Dead() && boss.Health.GetCurrentHealthNumeric() > hurt;
        });

        Assert.True(highest > 2);
        RunUntil(() => victim.Find<RagdollHelper>()!.HipsTransform.Position.Y < 1);
    }

    [Fact]
    public void A_tail_throws_a_car_at_the_hero()
    {
        Hero.Transform.Position = new(0, 0.02f, -14);
        var car = Resources.Load<SceneObject>("Vehicles/saloon")!.Instantiate(new Vector3(5, 0.1f, 10), Quaternion.Identity);
        var full = HeroHealth.GetCurrentHealthNumeric();
        CallFor("Tails");

        RunUntil(() => car.Transform.Position.Y > 2);
        RunUntil(() => car.Find<Body>()!.Velocity.Z < -10);

        Assert.False(car.Parent.Exists() || car.Find<Body>()!.isKinematic);
        Assert.Equal(full, HeroHealth.GetCurrentHealthNumeric());
    }
}
