namespace App.Spawn;

/// <summary>Removes a parked tank that the player has left behind, as other parked machines.</summary>
public sealed class DistantTankDestroyer : RandomVehicleDestroyer;
