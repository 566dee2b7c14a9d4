/*
 * Sells a loot box as an item that never counts as bought and so can be sold again: BuyItem takes
 * the price and hands the box to the collect service. Initialize fills in the name, and the price
 * if it comes from the box; the first frame fetches the save that IsAffordable and BuyItem read,
 * so neither may be called before it.
 */
using App.Shop.Slider;

namespace App.Quests;

/// <summary>Sells the box beside it. One can have any number of them.</summary>
public sealed class LootBoxShopItem : AbstractShopItem
{
    /// <summary>Price and name are those of the catalogue.</summary>
    public bool isUseLootBoxSettingsItem = true;

    /// <summary>The name otherwise.</summary>
    public int titleID;

    PlayerSaveEntity playerSave = null!;
    LootBoxCollectService lootBoxCollectService = null!;

    public ILootBoxSettingsItem? LootBoxSettingsItem => field ??= Find<LootBox>()!.LootBoxSettings;

    public bool IsAffordable => playerSave.score >= price;

    public void Initialize()
    {
        if (isUseLootBoxSettingsItem && LootBoxSettingsItem is { } box)
            (price, itemName) = (box.Price, box.Title);
        else
            itemName = LocalizationManager.GetLocalizedText(titleID);
    }

    public override bool IsBuyed() => false;

    public override bool IsSelected() => true;

    public override bool IsLocked() => false;

    protected override void OnFirstFrame()
    {
        playerSave = ServiceLocator.Get<SaveEntities>(showError: true)!.PlayerSave;
        // Without a registered service, one of its own works on the same save.
        lootBoxCollectService = ServiceLocator.Get<CollectServices>().OrNull()?.GetCollectService<LootBoxCollectService>()
            ?? new(playerSave);
    }

    protected override int GetUpgradeLevel() => 0;

    protected override bool SelectItem() => true;

    protected override bool BuyItem()
    {
        // The box is checked first, so nothing is paid when there is none. The payment is told not
        // to save, which is left to Collect below.
        if (LootBoxSettingsItem is not { } box || !playerSave.Pay(price, autoSave: false))
            return false;
        lootBoxCollectService.Collect(box, isSaveEntity: true);
        return true;
    }

    protected override bool UpgradeItem() => false;
}
