/*
 * Currency loot of category BlackJackMoney; what gets booked depends on
 * rewardBaseData.currencyType, not on Category.
 */
namespace App.Quests;

public sealed class CollectableLootItemBlackJackMoney : CollectableLootItemCurrencyBase
{
    public override LootCategory Category => LootCategory.BlackJackMoney;
}
