/*
 * Loot that TankCollectService accepts through ICollectableTank, booked by the inherited vehicle
 * id.
 */
namespace App.Quests;

public sealed class CollectableLootItemTank : CollectableLootItemVehicleIDBase, ICollectableTank
{
    public override LootCategory Category => LootCategory.Tank;
}
