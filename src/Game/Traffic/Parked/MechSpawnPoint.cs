namespace App.Spawn;

public sealed class MechSpawnPoint : RandomVehicleSpawnPoint;
