/*
 * Previews heroes and colours on the dress stand and keeps only what is selected. Each step to
 * another hero runs StepOnStand again, which sets pose, colour lights and camera for the new one.
 * With a PlayerSwitch there are several heroes and the choice is saved through it; without one the
 * arrows are hidden and only the colour is chosen. Hiding the screen undoes the preview and puts
 * the heroes back at the remembered pose.
 */
using App.GUI.Buttons;

namespace App.GUI;

using static MessageID.InputSignal;

/// <summary>Lets the player look at one hero after the other, and at each in several colours, before he takes one.</summary>
public sealed class CharacterSelectorViewController : BaseController<CharacterSelectorView, IClothesShoppingContext>
{
    PlayerColorButton[] colorButtons = [];
    ControlZoneProvider? controlZoneProvider;
    PlayerSwitch? playerSwitch;
    CameraManager? cameraManager;
    ClothesShopCamera? clothesShopCamera;
    PlayerSaveEntity playerSave = null!;
    Vector3 initialPlayerPosition;
    Quaternion initialPlayerRotation;

    /// <summary>
    /// Asked for anew each time, because browsing can change who the player is.
    /// </summary>
    static PlayerModel Player => ServiceLocator.GetPlayerModel();

    protected override void OnInitialize()
    {
        Hear(SelectCharacterClicked, Select);
        Hear(ShopLeftClicked, () => Browse(static heroes => heroes.MoveLeft()));
        Hear(ShopRightClicked, () => Browse(static heroes => heroes.MoveRight()));
        // The message must carry the colour index as an int; null or another type would throw
        // here.
        Hear(PlayerColorClicked, color => Dye((int)color!));
        colorButtons = [.. FindAllBelow<PlayerColorButton>(includeInactive: true)];
        controlZoneProvider = ServiceLocator.Get<ControlZoneProvider>();
        playerSwitch = ServiceLocator.Get<PlayerSwitch>();
        cameraManager = ServiceLocator.Get<CameraManager>(showError: true);
        clothesShopCamera = ServiceLocator.Get<ClothesShopCamera>();
        playerSave = ServiceLocator.Get<SaveEntities>(showError: true)!.PlayerSave;
        view.IsNextButtonVisible.Value = view.IsPrevButtonVisible.Value = playerSwitch.Exists();
    }

    protected override void OnShow(bool resume)
    {
        // Must be read before StepOnStand moves the hero, as OnHide puts him back there.
        if (Player.Transform.Exists())
            (initialPlayerPosition, initialPlayerRotation) = (Player.Transform.Position, Player.Transform.Rotation);
        StepOnStand();
        cameraManager.OrNull()?.SetClothesShopCamera();
    }

    /// <summary>Whoever was only looked at goes.</summary>
    protected override void OnHide(bool suspend)
    {
        // Without a switch the saved colour is put on again. With 2 saved and 5 tried on, leaving
        // gives 2; after Select has stored 5, it gives 5.
        if (playerSwitch.Exists())
            playerSwitch.Revert();
        else
            Player.ColorManager.OrNull()?.SetColorIndex(playerSave.colorIndex);
        PlaceHeroes(initialPlayerPosition, initialPlayerRotation);
    }

    void Browse(Action<PlayerSwitch> step)
    {
        if (!playerSwitch.Exists())
            return;
        step(playerSwitch);
        StepOnStand();
    }

    void Dye(int color)
    {
        Player.ColorManager.OrNull()?.SetColorIndex(color);
        ShowColor();
    }

    void ShowColor()
    {
        // Without a ColorManager the comparison is with null, so all the lights go out.
        foreach (var button in colorButtons)
            button.light.SetActiveSafe(button.colorIndex == Player.ColorManager.OrNull()?.ColorIndex);
    }

    void Select()
    {
        if (playerSwitch.Exists())
        {
            playerSwitch.SaveCurrent();
            viewsManager.ShowView(PanelType.MainMenu);
            return;
        }
        // Stored before the view changes, because OnHide reads playerSave.colorIndex back. Without
        // a ColorManager the old index stays.
        playerSave.colorIndex = Player.ColorManager.OrNull()?.ColorIndex ?? playerSave.colorIndex;
        playerSave.Save();
        viewsManager.ShowView(PanelType.Game);
    }

    void StepOnStand()
    {
        var stand = context is null ? controlZoneProvider.OrNull()?.GetDressStand() : context.DressStand;
        if (!stand.Exists())
            return;
        ShowColor();
        PlaceHeroes(stand.Transform.Position, stand.Transform.Rotation);
        if (!clothesShopCamera.Exists())
            return;
        clothesShopCamera.DressStand = stand;
        clothesShopCamera.SetClothesKind(ClothesKind.Body, Player);
    }

    void PlaceHeroes(Vector3 position, Quaternion rotation)
    {
        Player.Transform.OrNull()?.SetPose(position, rotation);
        // The others are moved as well, so that whoever is switched to stands in the same place.
        // Without a switch the list is empty and the player alone is moved.
        foreach (var hero in playerSwitch.OrNull()?.players ?? [])
            hero.Transform.SetPose(position, rotation);
    }
}
