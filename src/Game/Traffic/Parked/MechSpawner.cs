namespace App.Spawn;

public sealed class MechSpawner : RandomVehicleSpawner;
