namespace App.Spawn;

/// <summary>A place at which a tank may stand.</summary>
public sealed class TankSpawnPoint : RandomVehicleSpawnPoint;
