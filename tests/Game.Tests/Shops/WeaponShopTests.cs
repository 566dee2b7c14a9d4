/*
 * Opens the city's gun shop with the key and checks prices, ammunition, hasty presses, armour and
 * the hero's safety while he chooses. The constructor leaves the panel open for each test. Walk
 * then moves the focus along the wall with D until the wanted gun is in front, and the tests
 * either press Enter as a player would or call the item directly. Money and ammunition are read
 * back from the save, and refusals from the notices that HearNotices collects.
 */
using App.Shop.GunSlider;
using App.Shop.Slider;

namespace Game.Tests.Shops;

/// <summary>The shop in the city, with the hero before its counter.</summary>
public sealed class WeaponShopTests : GameTest
{
    public WeaponShopTests()
    {
        LoadQuietCity();
        var zone = World.FindAll<ShoppingZone>().Find(zone => zone.GetPanelType() == PanelType.GunShop)!;
        // He takes over the zone's rotation as well as its place, so that he faces the counter
        // when the key is tapped.
        ServiceLocator.GetPlayerModel().Transform!.SetPose(zone.Transform.Position + new Vector3(0, 0.2f, 0), zone.Transform.Rotation);
        Run(0.5f);
        Hands.Tap(Key.E);
        Run(0.1f);
    }

    static GunSliderControl Wall => World.Find<ControlZoneProvider>()!.GetGunSlider()!;

    static PlayerSaveEntity Save => World.Find<SaveEntities>()!.PlayerSave;

    static GunShopView View => World.Find<GunShopView>()!;

    [Fact]
    public void A_gun_costs_its_price_once_is_in_hand_at_once_and_then_takes_ammunition()
    {
        var item = Walk(GunType.Qk47);
        // One short of the price: the purchase is refused, the money stays, and the single notice
        // names the 1 that is missing.
        Save.score = item.Price - 1;
        var told = HearNotices();
        Press(Key.Enter);
        Assert.Equal((item.Price - 1, false), (Save.score, item.IsBuyed()));
        Assert.Contains(": 1 more", Assert.Single(told));
        // Somebody offers help.
        World.Find<ViewsManager>()!.BackNestedView();
        Run(0.1f);

        Save.score = item.Price + 200;
        Press(Key.Enter);
        Assert.Equal((200, true), (Save.score, item.IsBuyed()));
        // The same item now sells ammunition, so its label has changed with the purchase.
        Assert.Equal("90 ammo for Assault rifle", View.nameLabel!.text);
        Press(Key.Escape);
        Run(1);
        var gun = ServiceLocator.GetPlayerModel().ShotController!;
        Assert.True(gun.Running());
        // The new gun is already in his hands when the shop closes, with 30 rounds in it and 90 in
        // reserve.
        Assert.Equal((GunType.Qk47, 30, 90),
            (gun.GetWeapon()!.GetGunType(), gun.GetWeapon()!.GetAmmo(), gun.GetWeapon()!.GetAmmoReserve()));

        item.Select();
        item.Upgrade();
        item.Upgrade();
        // Over both calls together, 160 of the 200 is spent and the reserve grows by 90.
        Assert.Equal((40, 180), (Save.score, gun.GetWeapon()!.GetAmmoReserve()));
        Assert.Empty(Log.Errors);
    }

    [Fact]
    public void One_press_too_many_on_a_gun_buys_no_ammunition_but_a_later_one_does()
    {
        var item = Walk(GunType.Qk47);
        Save.score = item.Price + 1000;
        // The 1000 left over would pay for ammunition, so an accepted second press would show in
        // the money.
        Press(Key.Enter, Key.Enter);
        Assert.Equal((true, 1000), (item.IsBuyed(), Save.score));

        Run(0.5f);
        // Once the gun is owned and half a second has passed, both presses count, and each pays
        // for ammunition.
        Press(Key.Enter, Key.Enter);
        Assert.Equal(1000 - 2 * item.GetUpgradePrice(), Save.score);
    }

    [Fact]
    public void Whoever_buys_one_thing_and_goes_to_the_next_can_buy_that_at_once()
    {
        var first = Walk(GunType.Qk47);
        Save.score = 100_000;
        // Moving the focus must lift the block that follows a purchase, for the next gun is bought
        // only moments later. The doubled Enter there still buys it just once.
        Press(0.04f, Key.Enter, Key.D);
        var next = Wall.FocusedItem!;
        Press(0.04f, Key.Enter, Key.Enter);
        Assert.Equal((true, true, 100_000 - first.Price - next.Price), (first.IsBuyed(), next.IsBuyed(), Save.score));
    }

    [Fact]
    public void Whoever_buys_a_gun_and_is_back_at_it_at_once_does_not_buy_ammunition_as_well()
    {
        var gun = Walk(GunType.Qk47);
        Save.score = gun.Price + 1000;
        // Going away with D and back with A must not make the last Enter count as a fresh press on
        // the gun just bought.
        Press(0.02f, Key.Enter, Key.D, Key.A, Key.Enter);
        Assert.Equal((gun, 1000), (Wall.FocusedItem, Save.score));
    }

    [Fact]
    public void Nobody_is_hurt_while_he_chooses()
    {
        var health = ServiceLocator.GetPlayerModel().Health!;
        // Damage has no effect while the shop is open. The same 50 after Escape does lower his
        // health, which proves that the blow itself is a real one.
        health.ApplyDamage(50, DamageTypes.Explosion, null);
        Assert.Equal(1, health.GetCurrentHealth());

        Press(Key.Escape);
        Run(0.5f);
        health.ApplyDamage(50, DamageTypes.Explosion, null);
        Assert.True(health.GetCurrentHealth() < 1);
    }

    [Fact]
    public void Whoever_wears_armour_is_told_so_and_offered_no_money()
    {
        var told = HearNotices();
        // Written straight into the save, so he wears armour without having paid for any.
        Save.armor = 1;
        while (Wall.FocusedItem is not GunShopItem { isArmor: true })
            Press(Key.D);
        Press(Key.Enter);
        Assert.Contains("already", Assert.Single(told));
        // The panel must still be the gun shop, not one that sells money, since money is not what
        // he lacks.
        Assert.True(World.Find<ViewsManager>()!.CompareActiveViewType(PanelType.GunShop));
    }

    [Fact]
    public void The_key_that_opens_the_shop_buys_nothing()
    {
        Press(Key.Escape);
        Run(1);
        Save.score = 100_000;
        // The first press opens the shop and the others fall on the open panel, where they must
        // spend nothing.
        for (var press = 0; press < 3; press++)
            Press(Key.E);
        Assert.Equal((true, 100_000), (World.Find<ViewsManager>()!.CompareActiveViewType(PanelType.GunShop), Save.score));
    }

    [Fact]
    public void Armour_and_blades_are_sold_once_and_grenades_and_rockets_by_the_piece()
    {
        Save.score = 100_000;
        // Both kinds are bought twice: the second Buy must leave the money as the first left it,
        // and nothing may be open to upgrade. Together they cost 800 and 2400.
        foreach (var item in Wall.FindAllBelow<GunShopItem>().Where(item => item.isArmor || item.gunType == GunType.DoubleKatana))
        {
            item.Buy();
            var left = Save.score;
            item.Buy();
            Assert.Equal((left, true, false), (Save.score, item.IsBuyed(), item.IsUpgradable()));
        }
        Assert.Equal((1, 100_000 - 800 - 2400), (Save.armor, Save.score));

        var (rockets, before) = (Wall.FindBelow<StickyRocketShopItem>()!, Save.GetGunSave(GunType.StickyRocket)!.ammo);
        // Three rockets cost 450, and three grenades below cost 200, which leaves 96150.
        rockets.Upgrade();
        Assert.Equal(before + 3, Save.GetGunSave(GunType.StickyRocket)!.ammo);
        before = Save.GetGunSave(GunType.Grenade)!.ammo;
        Wall.FindAllBelow<GunShopItem>().Find(item => item.gunType == GunType.Grenade)!.Upgrade();
        Assert.Equal((before + 3, 100_000 - 800 - 2400 - 450 - 200), (Save.GetGunSave(GunType.Grenade)!.ammo, Save.score));
    }

    /// <summary>
    /// The returned list keeps growing as notices arrive, so it has to be fetched before the key
    /// press that should cause one.
    /// </summary>
    List<string> HearNotices()
    {
        List<string> told = [];
        ServiceLocator.SubscribeMessage(MessageID.GUI.ShowText, this, (_, text) => told.Add((string)text!));
        return told;
    }

    /// <summary>Until it is in front, and never in circles.</summary>
    GunShopItem Walk(GunType type)
    {
        var place = ServiceLocator.GetPlayerModel().Transform!.Position;
        // The focus is checked before a key is pressed, so a gun already in front is returned at
        // once. After 20 tries the method throws instead of going round the wall for ever.
        for (var step = 0; step < 20; step++)
        {
            if (Wall.FocusedItem is GunShopItem item && item.gunType == type)
            {
                // The same keys would lead him away from the counter.
                Assert.Equal(0, Vector3.Distance(place, ServiceLocator.GetPlayerModel().Transform!.Position), 0.05f);
                return item;
            }
            Press(Key.D);
        }
        throw new InvalidOperationException($"There is no {type} on the wall.");
    }
}
