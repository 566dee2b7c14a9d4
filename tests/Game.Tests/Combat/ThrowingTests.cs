using App.Weapons;

namespace Game.Tests.Combat;

public sealed class ThrowingTests : CombatTest
{
    [Fact]
    public void A_grenade_is_spent_when_it_leaves_the_hand_and_bursts_where_it_lands_for_all_to_hear()
    {
        Own(GunType.Grenade, 3, 0);
        var (hero, save) = (Meet(), SaveOf(GunType.Grenade));
        var (near, far) = (Opponent(new(0, 0, 14), health: 1000), Opponent(new(0, 0, 60), health: 1000));
        Of<WeaponInventory>(hero).SwitchToGranade(GunType.Grenade);
        Run(0.3f);

        Of<GrenadeThrowController>(hero).Run();
        Assert.Equal(3, save.ammo);
        Until(() => !Of<GrenadeThrowController>(hero).Running());
        Assert.Equal(2, save.ammo);
        Run(5);

        Assert.True(HealthOf(near) < 1000);
        Assert.Equal(1000, HealthOf(far));
        Assert.True(Time.Now - AIScanner.LastNoiseTime < 5);
    }
}
