/*
 * Loot that SkateboardCollectService accepts through ICollectableSkateboard, booked by the
 * inherited vehicle id.
 */
namespace App.Quests;

public sealed class CollectableLootItemSkateboard : CollectableLootItemVehicleIDBase, ICollectableSkateboard
{
    public override LootCategory Category => LootCategory.Skateboard;
}
