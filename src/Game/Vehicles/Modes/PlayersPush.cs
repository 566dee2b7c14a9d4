namespace App.Vehicles;

/// <summary>Tells what the player moves with his vehicle from what others do with theirs: more gives way to him.</summary>
static class PlayersPush
{
    /// <summary>His car, tank or mech, or a parked car that his own pushes, be it through others.</summary>
    internal static bool IsBehind(Body? vehicle) => PlayerCarControl.Drives(vehicle) || CarStopper.PusherOf(vehicle).Exists()
        || vehicle.Exists() && VehiclePlayerHelper.IsPlayerIn(vehicle.Object);

    /// <summary>The one in which he sits, if that pushes this one; else this one itself.</summary>
    internal static Body Pusher(Body vehicle) => CarStopper.PusherOf(vehicle).OrNull() ?? vehicle;

    /// <summary>Where he wants to get with this vehicle, or with his car through this one; zero unless he keeps his foot down.</summary>
    internal static Vector3 DirectionOf(Body vehicle)
    {
        if (vehicle.Object.Tag != Tags.Vehicle)
            return Vector3.Zero;
        var own = Pusher(vehicle);
        return own.Transform.Forward * MathF.Sign(ThrottleOf(own));
    }

    static float ThrottleOf(Body vehicle)
    {
        if (vehicle.TryFind(out PlayerTankController? tank))
            return tank.Throttle;
        return vehicle.Find<VehicleModesHandler>().OrNull() is { Mode: VehicleMode.Player } && vehicle.TryFind(out IDrivenVehicle? controls)
            ? controls.AccelInput : 0;
    }
}
