/*
 * Answers from three different records, depending on the kind of vehicle. Engine and street
 * vehicles are judged by their mode handler, which must be in player mode; planes and helicopters
 * by whether the hub's driver is the player; mechs and tanks by the vehicle that the hero's
 * monitor reports. The checks on a search result first make sure that it isn't empty and is of the
 * right kind, and answer false otherwise.
 */
namespace App.Vehicles;

/// <summary>Whether the player sits in what a question has found.</summary>
public static class VehiclePlayerHelper
{
    /// <summary>Or is getting into or out of it.</summary>
    public static bool IsPlayerIn(SceneObject vehicle) =>
        ServiceLocator.GetPlayerModel().PlayerMonitor.OrNull()?.GetVehicle().OrNull()?.Object == vehicle;

    /// <summary>
    /// Stops at the first check that holds; only the middle four need the player, as the others
    /// read a mode.
    /// </summary>
    public static bool IsPlayerInAnyVehicles(WhoIsResult found, PlayerModel player) =>
        IsPlayerInVehicle(found) || IsPlayerInAirplane(found, player) || IsPlayerInHelicopter(found, player)
        || IsPlayerInMech(found, player) || IsPlayerInTank(found, player) || IsPlayerInStreetVehicles(found);

    public static bool IsPlayerInVehicle(WhoIsResult found) =>
        IsVehicle(found) && found.Transform!.Find<VehicleModesHandler>().OrNull() is { Mode: VehicleMode.Player };

    public static bool IsPlayerInAirplane(WhoIsResult found, PlayerModel player) =>
        HubOf(found).OrNull() is { type: VehicleType.Airplane } hub && IsDriver(player, hub);

    /// <summary>
    /// Goes by the helicopter manager on the hub, not by its type as the other checks do.
    /// </summary>
    public static bool IsPlayerInHelicopter(WhoIsResult found, PlayerModel player) =>
        HubOf(found).OrNull() is { } hub && hub.helicopterManager.Exists() && IsDriver(player, hub);

    public static bool IsPlayerInMech(WhoIsResult found, PlayerModel player) => IsPlayersOwn(found, player, VehicleType.Mech);

    public static bool IsPlayerInTank(WhoIsResult found, PlayerModel player) => IsPlayersOwn(found, player, VehicleType.Tank);

    public static bool IsPlayerInStreetVehicles(WhoIsResult found) =>
        IsPlayerInSkateboard(found) || IsPlayerInBicycle(found) || IsPlayerInGyroboard(found);

    public static bool IsPlayerInSkateboard(WhoIsResult found) => IsRidden(found, WhoIs.Entities.Skateboard);

    public static bool IsPlayerInBicycle(WhoIsResult found) => IsRidden(found, WhoIs.Entities.Bicycle);

    public static bool IsPlayerInGyroboard(WhoIsResult found) => IsRidden(found, WhoIs.Entities.Gyroboard);

    public static bool IsPlayerInStreetVehicle(SceneObject vehicle) =>
        vehicle.Find<StreetVehicleModesHelper>().OrNull() is { Mode: StreetVehicleMode.Player };

    static bool IsVehicle(WhoIsResult found) => !found.IsEmpty && found.Compare(WhoIs.Entities.Vehicle);

    /// <summary>
    /// Null for an empty result or another kind, so the transform is read only after both tests.
    /// </summary>
    static VehicleComponents? HubOf(WhoIsResult found) => IsVehicle(found) ? found.Transform!.Find<VehicleComponents>() : null;

    /// <summary>
    /// An empty seat is nobody's, whatever the player's transform is.
    /// </summary>
    static bool IsDriver(PlayerModel player, VehicleComponents hub) => hub.Driver.Exists() && hub.Driver == player.Transform;

    /// <summary>
    /// The hub isn't null by the time it is compared, so a missing hero or monitor gives false.
    /// </summary>
    static bool IsPlayersOwn(WhoIsResult found, PlayerModel player, VehicleType type) =>
        HubOf(found).OrNull() is { } hub && hub.type == type
        && player.HeroObject.OrNull()?.Find<PlayerMonitor>().OrNull()?.GetVehicle() == hub;

    static bool IsRidden(WhoIsResult found, WhoIsItemDefinition kind) =>
        !found.IsEmpty && found.Compare(kind) && IsPlayerInStreetVehicle(found.GameObject!);
}
