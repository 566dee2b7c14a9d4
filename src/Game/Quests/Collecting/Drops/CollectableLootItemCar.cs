/*
 * Loot that CarCollectService accepts through ICollectableCar, booked by the inherited vehicle id.
 */
namespace App.Quests;

public sealed class CollectableLootItemCar : CollectableLootItemVehicleIDBase, ICollectableCar
{
    public override LootCategory Category => LootCategory.Car;
}
