namespace App.Spawn;

public sealed class HelicopterSpawner : RandomVehicleSpawner;
