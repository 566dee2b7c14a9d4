/*
 * Checks that neither the key nor the mouse wheel brings out a gun in three scenes. The hero first
 * gets a bought and loaded pistol, since without one an Unknown gun would prove nothing. Tab is
 * tried before the wheel, and after each the inventory must still report Unknown.
 */
namespace Game.Tests.Screens;

public sealed class WeaponsOffTests : GameTest
{
    [Theory]
    [InlineData(SceneNames.PrisonFightClubScene)]
    [InlineData(SceneNames.Casino)]
    [InlineData(SceneNames.HairdressingSaloonScene)]
    public void The_mouse_wheel_draws_no_gun_where_the_key_draws_none(string scene)
    {
        SceneLoader.Load(scene);
        Run(0.5f);
        var pistol = World.Find<SaveEntities>()!.PlayerSave.GetGunSave(GunType.Pistol)!;
        (pistol.buyed, pistol.ammo) = (true, 30);
        pistol.Save();
        // Where there is a PrisonFightManager, a fight is started and its entrance skipped, so the
        // keys are tried during the fight.
        if (World.Find<PrisonFightManager>().OrNull() is { } fights)
        {
            fights.QuickFightEasy();
            fights.StartFightEntrance();
            fights.SkipEntrance();
            Run(1);
        }
        Hands.Tap(Key.Tab);
        Run(1);
        Assert.Equal(GunType.Unknown, World.Find<WeaponInventory>()!.GetCurrentRunningGunType());
        Hands.Scroll(1);
        Run(1);
        Assert.Equal(GunType.Unknown, World.Find<WeaponInventory>()!.GetCurrentRunningGunType());
    }
}
