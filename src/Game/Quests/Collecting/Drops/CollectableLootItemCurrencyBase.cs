namespace App.Quests;

/// <summary>Money. How much, its loot table tells.</summary>
public abstract class CollectableLootItemCurrencyBase : CollectableLootItem, ICollectableCurrency
{
    public RewardBaseData rewardBaseData = new();

    public RewardBaseData RewardBaseData => rewardBaseData;

    protected override void SetLootSettings_Internal(ILootItemSettingsItem settings)
    {
        base.SetLootSettings_Internal(settings);
        // Whoever books it tells the amount.
        SetNameID(0);
        rewardBaseData.Initialize(settings.Amount, rewardBaseData.currencyType);
    }
}
