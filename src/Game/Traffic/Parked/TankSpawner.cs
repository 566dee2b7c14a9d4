namespace App.Spawn;

public sealed class TankSpawner : RandomVehicleSpawner;
