/*
 * Loot that AirplaneCollectService accepts through ICollectableAirplane, booked by the inherited
 * vehicle id.
 */
namespace App.Quests;

public sealed class CollectableLootItemAirplane : CollectableLootItemVehicleIDBase, ICollectableAirplane
{
    public override LootCategory Category => LootCategory.Airplane;
}
