namespace App.GUI;

/// <summary>Sells boxes, and in the vault opens those that the player has.</summary>
public sealed class LootSceneShopController : BaseController<LootShopView>
{
    [LocalizeID]
    public int buyTextID, openTextID, priceTextID, lootCountTextID, ownedBoxesTextID;
    public RarityTextColors rarityColors = null!;

    const int ChooseText = 360029;

    readonly List<LootItemDataRowHolder> lootItemHolders = new(8);
    LootBox? currentLootBox;
    LootBoxShopItem? currentshopItem;
    SceneType sceneType;
    Mode currentMode;
    LootSystemManager lootSystemManager = null!;

    /// <summary>
    /// The player has opened a gift and chosen no box since: the press that did it buys none. Whoever has bought this one means it.
    /// </summary>
    bool isUnpacking, hasBought;

    public enum Mode
    {
        Buy = 1,
        Open = 2,

        /// <summary>In the city nothing is opened.</summary>
        PernamentBuy = 3,
    }

    /// <summary>The vault has none: there the hero isn't about.</summary>
    static ShoppingZone? Counter => ServiceLocator.Get<ControlZoneProvider>().OrNull()?.ShoppingZone;

    protected override void OnInitialize()
    {
        sceneType = SceneHelper.GetActiveSceneType();
        lootSystemManager = LootSystemManager.Instance;
        view.OnExitAction = Exit;
        view.OnInfoAction = () => ShowContents(!view.gridView.Object.Active);
        Hear(MessageID.Shop.ItemFocused, Focus);
        Hear(MessageID.Shop.ItemBought, UpdateMode);
        Hear(MessageID.InputSignal.ShopBuyClicked, BuyOrOpen);
    }

    protected override void OnShow(bool resume)
    {
        Counter.OrNull()?.BeginShopping();
        // Nobody tells again of the box before which another screen came up.
        view.SetActiveControls(false);
        Focus(currentLootBox.OrNull());
        // Whoever hammers his way through an opened box pays for no other one.
        currentshopItem.OrNull()?.IgnoreHammering();
    }

    protected override void OnHide(bool suspend) => Counter.OrNull()?.EndShopping();

    void Focus(object? data)
    {
        if (data is not LootBox box)
            return;
        if (box != currentLootBox)
            isUnpacking = hasBought = false;
        currentLootBox = box;
        currentshopItem = box.Find<LootBoxShopItem>()!;
        currentshopItem.Initialize();
        UpdateMode();
        view.SetActiveControls(true);
        view.nameLabel.text =
            LocalizationManager.Instance.GetColoredText(currentshopItem.itemName, rarityColors.GetRarityColor(box.rarityType));
        view.priceLabel.text = Line(priceTextID, CurrencyType.GameMoney.GetFormat(currentshopItem.price));
        view.lootCount.text = Line(lootCountTextID, box.LootBoxSettings?.LootCount);
        LootBoxInfoBuilder.BuildInfo(box, lootItemHolders, InfoType.GroupByNameRarity);
        view.gridView.SetData(lootItemHolders);
        ShowContents(true);
        view.gridView.Reload();
        view.gridView.Refresh();
    }

    void UpdateMode()
    {
        if (!currentLootBox.Exists())
            return;
        var rarity = currentLootBox.rarityType;
        var owned = lootSystemManager.GetCountByRarity(rarity);
        currentMode = sceneType != SceneType.LootScene ? Mode.PernamentBuy : owned > 0 ? Mode.Open : Mode.Buy;
        if (currentMode == Mode.Open)
            currentLootBox.ChangeSettings(lootSystemManager.FindOwnedBox(rarity)!);
        view.boxCount.text = Line(ownedBoxesTextID, owned);
        view.buyLabel.text = LocalizationManager.GetLocalizedText(currentMode == Mode.Open ? openTextID : buyTextID);
    }

    void BuyOrOpen()
    {
        if (currentMode == Mode.Open)
        {
            isUnpacking = !hasBought;
            ServiceLocator.SendMessage(MessageID.LootSystem.OpenBox, this, currentLootBox);
        }
        // Whoever can't pay reads what is missing.
        else if (isUnpacking && currentshopItem.OrNull()?.IsAffordable == true)
            ServiceLocator.SendMessage(MessageID.GUI.ShowText, this, LocalizationManager.GetLocalizedText(ChooseText));
        else if (currentshopItem.OrNull() is { } item && !item.IsPressedTooOften())
        {
            hasBought = true;
            item.Buy();
        }
    }

    void Exit()
    {
        if (sceneType == SceneType.LootScene)
            LeaveButton.Leave();
        else
            ServiceLocator.SendMessage(MessageID.InputSignal.ShowMainViewClicked, this);
    }

    void ShowContents(bool isShown)
    {
        view.gridView.Object.Active = isShown;
        view.SetInfoButton(isShown);
    }

    static string Line(int textID, object? value) => $"{LocalizationManager.GetLocalizedText(textID)}: {value}";
}
