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

    [Fact]
    public void A_fire_bottle_does_not_burn_on_the_bottom_of_the_sea()
    {
        World.Place(new SceneObject("Sea")
        {
            Tag = Tags.Water, Layer = Layers.Water, Transform = { LocalPosition = new(0, 5, 30) },
            Components = { new BoxCollider { isTrigger = true, size = new(40, 10, 40) }, new Water() },
        });
        var template = Resources.Load<GunPrefabsAsset>("Settings/GunPrefabs")!.grenadePrefabs
            .First(thrown => thrown.gunType == GunType.Molotov).Object;
        var bottle = ServiceLocator.Get<SmartPooler>()!.Pop(template, new(0, 4, 30), Quaternion.Identity).Find<MolotovExplosion>()!;

        Run(bottle.explosionDelay + 0.5f);

        Assert.False(bottle.explosionObject.Active);
    }

    /// <summary>Some places lend him every weapon as he comes in.</summary>
    [Fact]
    public void Whoever_is_given_grenades_has_them_at_hand()
    {
        World.Place(new SceneObject("Givers") { Components = { new CollectServices() } });
        var hero = Meet();

        Run(0.1f);

        Assert.Equal(GunType.Grenade, Of<GrenadeThrowController>(hero).grenadeType);
    }
}
