namespace App.Vehicles;

public static class GameHelper
{
    /// <summary>
    /// Throws the driver out of a vehicle, for explosions and powers. He knows that it was the player, from whatever distance. Null
    /// when the object is no vehicle, nobody drives it, or the rule refuses.
    /// </summary>
    public static SceneObject? TryKickOffDriver(this SceneObject target, Predicate<VehicleComponents>? mayKickOff = null)
    {
        if (!target.TryFind(out VehicleComponents? vehicle) || mayKickOff?.Invoke(vehicle) == false
            || vehicle.KickOffCurrentDriver(relocateCharacter: true, relocateForward: true).OrNull() is not { } driver)
            return null;
        driver.FindBelow<IRobbedDriver>(includeInactive: true).OrNull()?.BlamePlayer(driver);
        return driver.Object;
    }
}
