/*
 * Currency loot of category Money; the loot settings fill in the amount, while the currency type
 * stays as set on the object.
 */
namespace App.Quests;

public sealed class CollectableLootItemMoney : CollectableLootItemCurrencyBase
{
    public override LootCategory Category => LootCategory.Money;
}
