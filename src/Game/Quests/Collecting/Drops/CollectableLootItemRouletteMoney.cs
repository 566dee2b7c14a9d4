/*
 * Currency loot of category RouletteMoney; what gets booked depends on
 * rewardBaseData.currencyType, not on Category.
 */
namespace App.Quests;

public sealed class CollectableLootItemRouletteMoney : CollectableLootItemCurrencyBase
{
    public override LootCategory Category => LootCategory.RouletteMoney;
}
