/*
 * Hands collectable items to CollectServices and checks what arrives in the player's save: money,
 * weapons with their rounds, and vehicles. The constructor places the save entities first and the
 * services after them, and the tests then call Collect directly, without a hero who walks over
 * anything. Weapons also report through CollectResultMessage, which depends on what the save held
 * before. The last test needs no services and only lets time pass over items that lie about.
 */
namespace Game.Tests.Collecting;

public sealed class CollectTests : GameTest
{
    readonly CollectServices services;
    readonly PlayerSaveEntity player;

    public CollectTests()
    {
        player = Place(new SaveEntities()).PlayerSave;
        services = Place(new CollectServices());
    }

    [Theory]
    [InlineData(CurrencyType.GameMoney, 500)]
    [InlineData(CurrencyType.GameDepositMoney, 500)]
    [InlineData(CurrencyType.RouletteMoney, 500)]
    [InlineData(CurrencyType.GameMoney, int.MaxValue)]
    public void Money_goes_where_its_currency_lives(CurrencyType currency, int amount)
    {
        (player.score, player.bankDeposit) = (1, 1);
        services.Collect(Place(new CollectableLootItemMoney
        {
            rewardBaseData = { money = amount, currencyType = currency },
        }), isSaveEntity: true);

        // The constructor's save is used as it comes for chips, while score and deposit were both
        // set to 1 above.
        var chips = player.currenciesSaveEntity.Record.GetCurrencyData(CurrencyType.RouletteMoney).ownedQuantity;
        // The sum is made as a long, so that it can't wrap: 500 gives 501, and int.MaxValue gives
        // 2147483648, which is cut back to int.MaxValue.
        var expected = (int)Math.Min(int.MaxValue, 1L + amount);
        // Chips were not set to 1 beforehand, so the last arm adds the 1 to compare with the same
        // number: 500 chips count as 501. This holds only while he starts with none. That arm is
        // worked out for roulette money alone, so its addition can't overflow in the row with
        // int.MaxValue.
        Assert.Equal(expected, currency switch
        {
            CurrencyType.GameMoney => player.score,
            CurrencyType.GameDepositMoney => player.bankDeposit,
            _ => chips + 1,
        });
    }

    [Fact]
    public void The_second_weapon_of_a_kind_gives_its_rounds()
    {
        var pistol = Place(new CollectableLootItemWeapon { gunLoad = new(GunType.Pistol, 12, 36) });
        services.Collect(pistol, isSaveEntity: true);
        var save = player.GetGunSave(GunType.Pistol)!;
        Assert.Equal((true, 12, 36), (save.buyed, save.ammo, save.ammoReserve));
        Assert.NotEmpty(pistol.CollectResultMessage);

        services.Collect(pistol, isSaveEntity: true);
        // All the rounds of the second pistol go to the reserve, 36 + 12 + 36 = 84, and the
        // magazine keeps its 12. The message names the 48 that were added.
        Assert.Equal((12, 84), (save.ammo, save.ammoReserve));
        Assert.StartsWith("+48 ", pistol.CollectResultMessage);
    }

    [Fact]
    public void Whoever_finds_a_blade_that_he_has_reads_that()
    {
        // With no rounds in it, a second blade has nothing to add, which is what leads to the
        // other message.
        var blade = Place(new CollectableLootItemWeapon { gunLoad = new(GunType.DoubleKatana, 0, 0) });
        services.Collect(blade, isSaveEntity: true);
        services.Collect(blade, isSaveEntity: true);
        Assert.Equal("You have that already", blade.CollectResultMessage);
    }

    [Fact]
    public void A_weapon_that_was_won_stays_with_whoever_had_only_borrowed_one()
    {
        // The lent gun comes first, so the second one meets an entry that is already in the save
        // and must still turn it into a bought one.
        foreach (var isLent in (bool[])[true, false])
            services.Collect(Place(new CollectableLootItemWeapon { gunLoad = new(GunType.SnowGun, 12, 36, isLent) }), isSaveEntity: true);
        Assert.True(player.GetGunSave(GunType.SnowGun)!.buyed);
    }

    [Fact]
    public void Vehicles_are_kept_once_each_but_an_aeroplane_only_once()
    {
        var (car, plane) = (Place(new CollectableLootItemCar { settingVehicleID = "racer" }),
            Place(new CollectableLootItemAirplane { settingVehicleID = "glider" }));
        for (var time = 0; time < 2; time++)
        {
            services.Collect(car, isSaveEntity: true);
            services.Collect(plane, isSaveEntity: true);
        }
        // Shared vehicles form a list that may hold the same id twice, whereas the aeroplanes'
        // list takes an id once.
        Assert.Equal(["racer", "racer"], OwnedItemsManager.Instance.GetSharedVehicleIDs());
        Assert.Equal(["glider"], player.buyedAirplanes);
        Assert.True(OwnedItemsManager.Instance.RemoveSharedVehicleID("racer"));
        // The glider is owned, but among the aeroplanes, so the list of shared vehicles has
        // nothing to remove and says so.
        Assert.False(OwnedItemsManager.Instance.RemoveSharedVehicleID("glider"));
    }

    [Fact]
    public void A_pickup_that_nobody_takes_disappears()
    {
        // A time of 0 stands for an item that stays for good.
        var (dropped, placed) = (Place(new CollectableItem { autoDestroyTime = 5 }), Place(new CollectableItem { autoDestroyTime = 0 }));
        Run(4.9f);
        // Time spent inactive must not count: 4.9 seconds and one more asleep leave the item
        // there, and the 0.1 after waking bring it to its 5.
        dropped.Object.Active = false;
        Run(1);
        Assert.True(dropped.Exists());
        dropped.Object.Active = true;
        Run(0.1f);
        Assert.False(dropped.Exists());
        Assert.True(placed.Exists());
    }
}
