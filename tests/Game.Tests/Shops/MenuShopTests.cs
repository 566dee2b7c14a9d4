/*
 * Buys a gun from the main menu's shop, without loading the city, and checks that the save holds
 * it with ammunition. The path goes through the shop button, a wait for the screen change, the
 * walk along the wall, the purchase and Escape back to the menu.
 */
using App.GUI.Buttons;
using App.Shop.Slider;

namespace Game.Tests.Shops;

/// <summary>What can be bought before the game begins.</summary>
public sealed class MenuShopTests : GameTest
{
    [Fact]
    public void A_gun_that_is_bought_in_the_main_menu_comes_loaded()
    {
        SceneLoader.Load(SceneNames.MenuScene);
        Run(1);
        var (save, views) = (World.Find<SaveEntities>()!.PlayerSave, World.Find<ViewsManager>()!);
        save.score = 1_000_000;
        World.Find<GunShopButton>()!.OnPointerClick(new PointerEvent());
        Run(ScreenChange);
        Assert.True(views.CompareActiveViewType(PanelType.GunShop));
        var wall = World.Find<ControlZoneProvider>()!.GetGunSlider()!;
        Assert.Equal(0, Vector3.Distance(Camera.Main!.Transform.Position, wall.TargetCameraPosition), 0.1f);
        // Presses D until the wanted gun has the focus; the limit of 20 steps turns a missing gun
        // into a failure instead of an endless loop.
        for (var step = 0; wall.FocusedItem is not GunShopItem { gunType: GunType.Qk47 }; step++)
        {
            Assert.True(step < 20);
            Press(Key.D);
        }
        Press(Key.Enter);
        var gun = save.GetGunSave(GunType.Qk47)!;
        Assert.True(gun.buyed && gun.ammo > 0 && save.score < 1_000_000);

        Press(Key.Escape);
        Run(ScreenChange);
        Assert.True(views.CompareActiveViewType(PanelType.MainMenu));
        Assert.Empty(Log.Errors);
    }
}
