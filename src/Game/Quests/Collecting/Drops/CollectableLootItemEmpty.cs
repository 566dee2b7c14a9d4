/*
 * A drop of category Nothing, which adds no vehicle id, weapon or money to the base item.
 */
namespace App.Quests;

/// <summary>Bad luck.</summary>
public sealed class CollectableLootItemEmpty : CollectableLootItem
{
    public override LootCategory Category => LootCategory.Nothing;
}
