namespace App.Vehicles;

/// <summary>Tells what the player moves with his vehicle from what others do with theirs: more gives way to him.</summary>
static class PlayersPush
{
    /// <summary>His car, or a parked one that it pushes, be it through others.</summary>
    internal static bool IsBehind(Body? car) => PlayerCarControl.Drives(car) || CarStopper.PusherOf(car).Exists();

    /// <summary>He sits in this vehicle, or pushes it with his car, and keeps his foot down.</summary>
    internal static bool IsAtWork(Body vehicle) =>
        vehicle.Object.Tag == Tags.Vehicle && HasFootDown(CarStopper.PusherOf(vehicle).OrNull() ?? vehicle);

    static bool HasFootDown(Body vehicle) => vehicle.Find<PlayerTankController>().OrNull() is { IsFootDown: true }
        || vehicle.Find<VehicleModesHandler>().OrNull() is { Mode: VehicleMode.Player }
            && vehicle.Find<IDrivenVehicle>().OrNull() is not (null or { AccelInput: 0 });
}
