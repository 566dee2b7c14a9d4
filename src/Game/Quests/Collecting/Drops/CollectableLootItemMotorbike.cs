/*
 * Loot that MotorbikeCollectService accepts through ICollectableMotorbike, booked by the inherited
 * vehicle id.
 */
namespace App.Quests;

public sealed class CollectableLootItemMotorbike : CollectableLootItemVehicleIDBase, ICollectableMotorbike
{
    public override LootCategory Category => LootCategory.Motorbike;
}
