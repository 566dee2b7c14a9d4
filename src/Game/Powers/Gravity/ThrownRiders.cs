namespace App.Powers;

/// <summary>Whom a power throws off before it takes hold of his vehicle.</summary>
static class ThrownRiders
{
    static readonly Predicate<VehicleComponents> isOpen = static vehicle => CanKickDriver(vehicle, vehicle.streetVehicleModesHelper);

    /// <summary>Car drivers stay in their cars and go along.</summary>
    public static bool CanKickDriver(VehicleComponents vehicle, StreetVehicleModesHelper? streetVehicle) =>
        vehicle.type == VehicleType.Bike || vehicle.IsStreetVehicle && streetVehicle.OrNull()?.Mode == StreetVehicleMode.AI;

    public static SceneObject? ThrowOff(SceneObject vehicle) => vehicle.TryKickOffDriver(isOpen);
}
