/*
 * Loot that MechCollectService accepts through ICollectableMech, booked by the inherited vehicle
 * id.
 */
namespace App.Quests;

public sealed class CollectableLootItemMech : CollectableLootItemVehicleIDBase, ICollectableMech
{
    public override LootCategory Category => LootCategory.Mech;
}
