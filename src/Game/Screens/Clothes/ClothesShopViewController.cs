/*
 * Runs the clothes shop for the current hero. OnShow puts him on the stand, listens for input and
 * starts shopping with one kind; OnHide stops listening, reverts the piece being tried and ends
 * the shopping. In between, messages move through the pieces, buy or change the kind, and ShowItem
 * carries the piece in focus into the view. Most steps share editedClothesKind, which OnHide sets
 * to Unsorted to mark the shop as closed. Without a clothes manager or a dress stand, OnShow stops
 * early and OnHide does nothing.
 */
using App.GUI.Buttons;

namespace App.GUI;

using static MessageID.InputSignal;

/// <summary>Puts the hero on the stand and lets him try on, buy and wear, one kind of clothes after the other.</summary>
public sealed class ClothesShopViewController : BaseController<ClothesShopView, IClothesShoppingContext>
{
    public ClothesKind defaultClothesKind = ClothesKind.Skin;

    (string Message, Action<object?, object?> Answer)[] answers = [];
    ClothesKindButton[] clothesKindButtons = [];
    SceneObject[] players = [];
    ClothesManagerBase? clothesManager;
    CameraManager? cameraManager;
    ClothesShopCamera? clothesShopCamera;
    DressStand? dressStand;
    /// <summary>
    /// Kept from OnShow so that OnHide takes HandleFall off the same helper, even if the player has
    /// become another hero since.
    /// </summary>
    RagdollHelper? customer;
    ClothesKind editedClothesKind = ClothesKind.Skin;

    /// <summary>Was on show before another screen came over the shop.</summary>
    ClothesKind suspendedKind;
    /// <summary>
    /// Read once at initialization and only in menu scenes; in the game the heroes are left at the
    /// stand.
    /// </summary>
    Vector3 initialPlayerPosition;
    Quaternion initialPlayerRotation;

    static PlayerModel Player => ServiceLocator.GetPlayerModel();

    protected override void OnInitialize()
    {
        // Built once, so that OnHide can unsubscribe the very delegates that OnShow subscribed.
        // They read clothesManager and editedClothesKind when called, and so follow a change of
        // hero or kind.
        answers =
        [
            (ShopLeftClicked, (_, _) => clothesManager!.MoveLeft(editedClothesKind)),
            (ShopRightClicked, (_, _) => clothesManager!.MoveRight(editedClothesKind)),
            (ShopBuyClicked, (_, _) => BuyAndWear()),
            (ClothesKindClicked, (_, kind) => ChangeKind((ClothesKind)kind!)),
            (MessageID.Shop.ItemFocused, (_, _) => ShowItem()), (MessageID.Shop.ItemEquiped, (_, _) => ShowItem()),
        ];
        cameraManager = ServiceLocator.Get<CameraManager>(showError: true);
        clothesShopCamera = ServiceLocator.Get<ClothesShopCamera>();
        clothesKindButtons = [.. FindAllBelow<ClothesKindButton>(includeInactive: true)];
        players = ServiceLocator.Get<PlayerSwitch>().OrNull()?.players ?? [];
        if (app.sceneType.IsMenuScene() && Player.Transform.Exists())
            (initialPlayerPosition, initialPlayerRotation) = (Player.Transform.Position, Player.Transform.Rotation);
        // Unlike the answers, this stays subscribed while the shop is hidden. The direct call
        // after it covers the hero who is there already.
        ServiceLocator.SubscribeMessage(CharacterChanged, this, MeetHero);
        MeetHero();
    }

    protected override void OnShow(bool resume)
    {
        MeetHero();
        dressStand = context is null ? ServiceLocator.Get<DressStand>() : context.DressStand;
        if (!clothesManager.Exists() || !dressStand.Exists())
            return;
        foreach (var (message, answer) in answers)
            ServiceLocator.SubscribeMessage(message, this, answer);
        // Returning from another screen goes on with the kind left there, unless the present hero
        // doesn't have it; otherwise FirstKind tries the default and then the buttons in order.
        // Must precede StartShopping and ShowItem, which use the edited kind.
        Edit(resume && clothesManager.ContainsKind(suspendedKind) ? suspendedKind : FirstKind());
        PlaceHeroes(dressStand.Transform.Position, dressStand.Transform.Rotation);
        (customer = Player.RagdollHelper).OrNull()?.OnRaggdolled += HandleFall;
        Player.CharacterModesHandler.OrNull()?.TryStopAll();
        Player.SetShopping(true);
        if (clothesShopCamera.Exists())
            clothesShopCamera.DressStand = dressStand;
        cameraManager.OrNull()?.SetClothesShopCamera();
        clothesManager.StartShopping(editedClothesKind);
        ShowItem();
    }

    protected override void OnHide(bool suspend)
    {
        // A second call finds Unsorted and returns, so nothing is reverted or ended twice.
        if (editedClothesKind == ClothesKind.Unsorted || !clothesManager.Exists() || !dressStand.Exists())
            return;
        // The answers go first, so a message sent during the reverting below no longer reaches
        // ShowItem.
        foreach (var (message, answer) in answers)
            ServiceLocator.UnsubscribeMessage(message, this, answer);
        customer.OrNull()?.OnRaggdolled -= HandleFall;
        clothesManager.RevertItem(editedClothesKind);
        Player.FittingRoom.OrNull()?.Leave();
        clothesManager.EndShopping();
        // Remembered before Unsorted overwrites it. ShowArmor comes after both, so that the vest
        // follows the hero's armour again and not the kind last looked at.
        suspendedKind = editedClothesKind;
        editedClothesKind = ClothesKind.Unsorted;
        ShowArmor();
        if (app.sceneType == SceneType.Game)
        {
            PlaceHeroes(dressStand.Transform.Position, dressStand.Transform.Rotation);
            Player.SetShopping(false);
            cameraManager.OrNull()?.SetPlayerCamera();
        }
        else if (app.sceneType.IsMenuScene())
            PlaceHeroes(initialPlayerPosition, initialPlayerRotation);
    }

    /// <summary>Whoever was knocked off the stand gets up on it again: the eye looks nowhere else.</summary>
    void HandleFall(bool isLimp)
    {
        // Only the end of being limp counts. The stand is set by then, as OnShow subscribes this
        // after checking it.
        if (!isLimp)
            PlaceHeroes(dressStand!.Transform.Position, dressStand.Transform.Rotation);
    }

    void MeetHero()
    {
        clothesManager = Player.ClothesManager;
        ShowKinds();
    }

    /// <summary>Not every hero wears everything.</summary>
    ClothesKind FirstKind() => clothesKindButtons.Select(static button => button.clothesKind).Prepend(defaultClothesKind)
        .FirstOrDefault(clothesManager!.ContainsKind, defaultClothesKind);

    void ChangeKind(ClothesKind kind)
    {
        // The old kind must be reverted before Edit overwrites it, or the piece tried on would not
        // be taken back.
        if (editedClothesKind != ClothesKind.Unsorted)
            clothesManager!.RevertItem(editedClothesKind);
        Edit(kind);
        clothesManager!.ChangeClothesKindInShop(kind);
        ShowItem();
    }

    void Edit(ClothesKind kind)
    {
        // Set first, because ShowArmor below reads it.
        editedClothesKind = kind;
        Player.FittingRoom.OrNull()?.LookAt(kind);
        ShowArmor();
        clothesShopCamera.OrNull()?.SetClothesKind(kind, Player);
        view.clothesKind.Value = ClothesKindTranslator.Translate(kind);
        foreach (var button in clothesKindButtons)
            button.light.SetActiveSafe(button.clothesKind == kind);
    }

    void BuyAndWear()
    {
        // With no active piece the pattern fails just as with a bought one, and buying is skipped.
        if (clothesManager!.GetActiveItem(editedClothesKind).OrNull() is { IsBuyed: false })
            clothesManager.TryBuyCurrentItem(editedClothesKind);
        // Somebody offers help to whoever has too little.
        if (editedClothesKind == ClothesKind.Unsorted)
            return;
        clothesManager.TryWearCurrentItem(editedClothesKind);
        Player.FittingRoom.OrNull()?.Keep(editedClothesKind);
    }

    void ShowItem()
    {
        var item = clothesManager!.GetActiveItem(editedClothesKind);
        var isThere = item.Exists();
        view.itemPrice.Value = isThere ? ClothesManagerBase.GetFinalClothesPrice(item!) : 0;
        view.itemBought.Value = !isThere || item!.IsBuyed;
        // Two missing pieces count as equal, so with nothing in focus and nothing worn the item
        // shows as equipped. A worn piece whose kind the fitting room reports as uncovered
        // doesn't, and the view then shows its button again. Without a fitting room this second
        // check doesn't stand in the way.
        view.itemEquiped.Value = item.OrNull() == clothesManager.GetWearedItem(editedClothesKind).OrNull()
            && Player.FittingRoom.OrNull()?.IsUncovered(editedClothesKind) != true;
    }

    void ShowKinds()
    {
        // Without a clothes manager the result is null and not true, so all the buttons are
        // hidden.
        foreach (var button in clothesKindButtons)
            button.Object.Active = clothesManager.OrNull()?.ContainsKind(button.clothesKind) == true;
    }

    /// <summary>Bare skin is looked at without it.</summary>
    void ShowArmor()
    {
        // Skin hides the vest and Armor shows it in any case. With other kinds it is there only
        // while armour is left, so a CurrentArmor of 0, or no Armor at all, hides it.
        if (clothesManager is ClothesManager { armorRenderer: var vest } && vest.Exists())
            vest.Object.Active = editedClothesKind != ClothesKind.Skin
                && (editedClothesKind == ClothesKind.Armor || Player.Armor.OrNull()?.CurrentArmor > 0);
    }

    void PlaceHeroes(Vector3 position, Quaternion rotation)
    {
        // Without a PlayerSwitch the list is empty, so the current hero is moved on his own.
        // Otherwise all are moved, and whoever is switched to stands there already.
        Player.Transform.OrNull()?.SetPose(position, rotation);
        foreach (var hero in players)
            hero.Transform.SetPose(position, rotation);
    }
}
