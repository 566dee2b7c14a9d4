namespace App.Vehicles;

public static class GameHelper
{
    /// <summary>
    /// Throws the driver out of a vehicle, for explosions and powers. Null when the object is no vehicle, nobody drives it,
    /// or the rule refuses.
    /// </summary>
    public static SceneObject? TryKickOffDriver(this SceneObject target, Predicate<VehicleComponents>? mayKickOff = null) =>
        target.TryFind(out VehicleComponents? vehicle) && mayKickOff?.Invoke(vehicle) != false
            ? vehicle.KickOffCurrentDriver(relocateCharacter: true, relocateForward: true).OrNull()?.Object
            : null;
}
