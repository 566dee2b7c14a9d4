using App.Weapons;

namespace Game.Tests.Combat;

public sealed class BladeTests : CombatTest
{
    [Theory]
    [InlineData(GunType.DoubleKatana)]
    [InlineData(GunType.DoubleKnives)]
    [InlineData(GunType.Chainsaw)]
    public void A_swing_cuts_and_only_while_it_lasts(GunType type)
    {
        Own(type, 0, 0);
        var (hero, victim) = (Meet(), Opponent(new(0, 0, 1), health: 10000));
        var cuts = 0;
        Of<Health>(victim).OnDamage += (_, _, by) => cuts += by == hero ? 1 : 0;
        Run(0.3f);
        Of<WeaponInventory>(hero).SetControllers(type);
        Run(1.5f);
        Assert.Equal(0, cuts);

        Press(Key.MouseLeft);
        Run(2);

        Assert.InRange(cuts, 1, 3);
    }

    [Fact]
    public void A_second_blade_hurts_again_until_it_counts_as_a_hit_of_its_own()
    {
        var (hero, victim) = (Meet(), Opponent(new(0, 0, 1)));
        var hits = Of<MeleeWeaponController>(hero);
        var (left, right) = (new SphereCollider(), new SphereCollider());
        Run(0.1f);

        hits.DoHitBaseEffect(victim, left, displayBlood: false);
        hits.DoHitBaseEffect(victim, right, displayBlood: false);
        Assert.Equal((true, false), (hits.IsTargetInTargetList(victim, left), hits.IsTargetInTargetList(victim, right)));

        Run(0.6f);
        hits.DoHitBaseEffect(victim, right, displayBlood: false);
        Assert.True(hits.IsTargetInTargetList(victim, right));
    }
}
