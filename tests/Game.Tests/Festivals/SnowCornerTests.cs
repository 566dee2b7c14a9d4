/*
 * Checks the corner that lends a snow gun and lays out things to collect. Each visit builds the
 * corner anew over a fresh SaveEntities, so what differs between visits comes from the saved
 * record and the clock.
 */
using Content.Festivals;

namespace Game.Tests.Festivals;

public sealed class SnowCornerTests() : FeastTest(new(2027, 1, 5, 12, 0, 0))
{
    static GunSaveEntity Gun => Save.GetGunSave(GunType.SnowGun)!;

    [Fact]
    public void Lends_a_snow_gun_that_works_and_takes_it_back()
    {
        World.Place(SnowCorner.Build());
        RunUntil(() => Things == 3);
        Run(2);
        var hero = Meet(World.FindAll<CollectableLootItemWeapon>().Single().Transform.Position with { Y = 0 });
        RunUntil(() => Gun.isFromGameEvent);
        Assert.False(Gun.buyed);
        var weapons = Of<WeaponInventory>(hero);
        // The order of the weapons isn't assumed: it switches up to five times until the snow gun
        // is in hand.
        for (var press = 0; press < 5 && weapons.GetCurrentRunningGunType() != GunType.SnowGun; press++)
        {
            weapons.SwitchGun();
            Run(0.5f);
        }
        Assert.Equal(GunType.SnowGun, weapons.GetCurrentRunningGunType());

        // The end must be saved before the scene changes, as the next SaveEntities is a new one.
        Record.SetIsTerminated(true);
        Save.Save();
        ChangeScene();
        Place(new SaveEntities());
        World.Place(SnowCorner.Build());
        Run(8);
        Assert.Equal((false, 0, 0, 0), (Gun.isFromGameEvent, Gun.ammo, Gun.ammoReserve, Things));
    }

    [Fact]
    public void Lays_out_more_when_the_player_comes_back_later_and_until_then_what_he_has_left_there()
    {
        // Hours since the last visit, things expected, things taken. One of three is taken, so an
        // hour later two are left; both go, and at once there are none. After 1.5 hours more there
        // are three again, and untaken ones don't pile up to six.
        foreach (var (hours, things, taken) in new[] { (0f, 3, 1), (1, 2, 2), (0, 0, 0), (1.5f, 3, 0), (3, 3, 0) })
        {
            Pass(hours / 24);
            World.Place(SnowCorner.Build());
            Run(10);
            Assert.Equal(things, Things);
            foreach (var thing in World.FindAll<CollectableLootItem>().Take(taken))
                thing.Collect();
            ChangeScene();
            Place(new SaveEntities());
        }
    }
}
