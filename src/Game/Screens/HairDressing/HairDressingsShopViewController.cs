/*
 * Runs one customer's visit to the chair. Showing the screen remembers his haircut, moves camera
 * and hero to the chair and takes the controls from the player; hiding it gives camera and
 * controls back. In between, left and right go through the haircuts, and messages about focus and
 * wearing carry the item's state into the view. Buying ends the visit with a rating, the result
 * screen and the customer's exit. Leaving without that puts his old haircut back and lets him wait
 * on.
 */
using App.Minigames.HairDressing;

namespace App.GUI;

/// <summary>The hero cuts hair: he stands behind the chair, and the player looks the customer in the face.</summary>
public sealed class HairDressingsShopViewController : BaseController<HairDressingShopScreenView, Customer>
{
    public ClothesKind defaultClothesKind = ClothesKind.Hair;

    CameraManager? cameraManager;
    HairDressingSaloonCamera camera = null!;
    HairCutResultManager hairCutResultManager = null!;
    HairDressingClothesItem? ownHaircut;
    ClothesKind selectedClothesKind;
    Vector3 initPosition;
    Quaternion initRotation;
    /// <summary>
    /// Tells OnHide whether the visit ended with a haircut or was broken off.
    /// </summary>
    bool isCut;

    static PlayerModel Player => ServiceLocator.GetPlayerModel();

    HairDressingClothesManager Clothes => context!.ClothesManager;

    protected override void OnInitialize()
    {
        cameraManager = ServiceLocator.Get<CameraManager>(showError: true);
        camera = ServiceLocator.Get<HairDressingSaloonCamera>(showError: true)!;
        hairCutResultManager = ServiceLocator.Get<HairCutResultManager>(showError: true)!;
        selectedClothesKind = defaultClothesKind;
        Hear(MessageID.InputSignal.ShopLeftClicked, () => Clothes.MoveLeft(selectedClothesKind));
        Hear(MessageID.InputSignal.ShopRightClicked, () => Clothes.MoveRight(selectedClothesKind));
        Hear(MessageID.InputSignal.ShopBuyClicked, OnShopBuyClicked);
        Hear(MessageID.Shop.ItemFocused, OnItemFocused);
        // Wearing an item changes the same three values as focusing one, so both messages share a
        // handler.
        Hear(MessageID.Shop.ItemEquiped, OnItemFocused);
    }

    protected override void OnShow(bool resume)
    {
        (isCut, ownHaircut) = (false, Clothes.Haircut);
        // Counterpart of WaitOn, which OnHide calls if the visit is broken off.
        context!.Cutting();
        InitializePlayers(active: true);
        view.monologTextControl.Initialize(context.Requirement!.GetRequirementText());
        view.monologTextControl.Show();
        // Fills the view for the item that is active already, before any message has come.
        OnItemFocused();
    }

    protected override void OnRefresh(bool force)
    {
        view.monologTextControl.Refresh();
        view.clothesKindLabel.text = ClothesKindTranslator.Translate(selectedClothesKind);
    }

    protected override void OnHide(bool suspend)
    {
        InitializePlayers(active: false);
        view.monologTextControl.Hide();
        // A finished customer keeps the new haircut and is already being sent out by
        // OnShopBuyClicked, so he must not be told to wait.
        if (isCut)
            return;
        // Whatever he has only tried on.
        if (ownHaircut.Exists())
            Clothes.Show(ownHaircut);
        context!.WaitOn();
    }

    void InitializePlayers(bool active)
    {
        if (active)
        {
            // The camera's pose is saved before it moves, as the other branch needs it to return.
            // Calls must therefore come in pairs: a second one with true would save the pose at
            // the chair instead.
            var chair = (BarberChair)context!.Chair;
            (initPosition, initRotation) = (camera.Transform.Position, camera.Transform.Rotation);
            camera.SetCamera(chair.CameraPosition, chair.CameraDirection);
            cameraManager.OrNull()?.SetHairDressingSaloonCamera();
            Player.Transform!.SetPose(chair.BarberPosition, Maths.LookRotation(chair.BarberDirection));
            Player.CharacterModesHandler.OrNull()?.TryStopAll();
        }
        else
        {
            camera.SetCamera(initPosition, initRotation);
            cameraManager.OrNull()?.SetPlayerCamera();
        }
        // The hero holds still while the player works at the chair.
        Player.PlayerController!.controlled = !active;
    }

    void OnItemFocused()
    {
        var item = Clothes.GetActiveItem(selectedClothesKind);
        // Without an active item the price is 0 and it counts as bought. It counts as worn if the
        // customer wears nothing of this kind, so having nothing on is treated as a choice like
        // the others.
        view.itemPrice.Value = item.OrNull()?.Price ?? 0;
        view.itemBought.Value = item.OrNull()?.IsBuyed ?? true;
        view.itemEquiped.Value = item.OrNull()?.IsWeared ?? !Clothes.GetWearedItem(selectedClothesKind).Exists();
    }

    /// <summary>Only a haircut that the customer has on his head can be his last.</summary>
    void OnShopBuyClicked()
    {
        if (Clothes.GetActiveItem(selectedClothesKind) is not HairDressingClothesItem item)
            return;
        if (!item.IsBuyed)
            Clothes.TryBuyCurrentItem(selectedClothesKind);
        Clothes.TryWearCurrentItem(selectedClothesKind);
        // Set before the result screen opens, because OnHide reads it: still false, it would put
        // the old haircut back on the customer.
        isCut = true;
        // Held in a local, so that the calls after the change of screen reach this customer
        // whatever becomes of context.
        var customer = context!;
        // Rated first, since the result screen takes the result as its context and the customer is
        // handed the same one.
        var result = hairCutResultManager.CheckResult(item, customer.Requirement!);
        viewsManager.ShowView(PanelType.HairDressingResult, result);
        customer.Finished(result);
        customer.Exit();
    }
}
