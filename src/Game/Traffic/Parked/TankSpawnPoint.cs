namespace App.Spawn;

public sealed class TankSpawnPoint : RandomVehicleSpawnPoint;
