/*
 * Wraps the vehicles without a garage for saving as one record.
 */
namespace App.Save;

public sealed class OwnedItemsSaveData
{
    public VehiclesSaveData vehiclesSaveData = new();
}
