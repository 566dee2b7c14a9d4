using App.Weapons;

namespace Game.Tests.Combat;

public sealed class BladeTests : CombatTest
{
    [Theory]
    [InlineData(GunType.DoubleKatana)]
    [InlineData(GunType.DoubleKnives)]
    [InlineData(GunType.Chainsaw)]
    public void One_swing_cuts_once_with_each_blade_and_only_while_it_lasts(GunType type)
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

        Assert.InRange(cuts, 1, 2);
    }
}
