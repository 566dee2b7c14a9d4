/*
 * Chooses parking places from one list, while the reservations themselves live in the places.
 * FindFor only proposes a place and leaves reserving it to the caller, though it may move another
 * vehicle's reservation on the way. ReservedFor reads the reservations back, and Clean drops them
 * all.
 */
namespace App.Garages;

/// <summary>Finds a place for each vehicle that is to come out of a garage.</summary>
public sealed class ParkingPlaces(List<GarageSpawnPoint> places)
{
    public IReadOnlyList<GarageSpawnPoint> All => places;

    /// <summary>When all else is out.</summary>
    public bool CanHold(VehicleSettingsItem vehicle) =>
        places.Exists(place => place.Contains(vehicle.type) && (!vehicle.isOversize || place is OversizeGarageSpawnPoint));

    public GarageSpawnPoint? FindFor(VehicleSettingsItem vehicle) =>
        vehicle.isOversize ? FindLarge(vehicle.type) : FindFree(vehicle.type).OrNull() ?? MakeRoom(vehicle.type);

    public GarageSpawnPoint? ReservedFor(VehicleSettingsItem vehicle) => places.Find(place => place.ReservedVehicle == vehicle);

    public void Clean()
    {
        foreach (var place in places)
            place.Clean();
    }

    GarageSpawnPoint? FindLarge(VehicleType type) =>
        places.Find(place => place is OversizeGarageSpawnPoint { IsReserved: false } && place.Contains(type));

    GarageSpawnPoint? FindFree(VehicleType type) => places.Find(place => !place.IsReserved && place.Contains(type));

    /// <summary>Somebody else can stand elsewhere as well.</summary>
    GarageSpawnPoint? MakeRoom(VehicleType type)
    {
        // Say place 1 takes types A and B and is reserved for an A, and free place 2 takes only A.
        // A request for B moves the A to place 2 and returns place 1, emptied. Oversize vehicles
        // are never moved, because FindFree doesn't look at size.
        foreach (var place in places)
            if (place.ReservedVehicle is { isOversize: false } other && place.Contains(type) && FindFree(other.type).OrNull() is { } free)
            {
                free.ReservedVehicle = other;
                place.Clean();
                return place;
            }
        return null;
    }
}
