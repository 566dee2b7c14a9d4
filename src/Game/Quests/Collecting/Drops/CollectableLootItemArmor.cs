/*
 * Loot without data of its own: the interface alone leads it to ArmorCollectService.
 */
namespace App.Quests;

public sealed class CollectableLootItemArmor : CollectableLootItem, ICollectableArmor
{
    public override LootCategory Category => LootCategory.Armor;
}
