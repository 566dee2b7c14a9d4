namespace App.Spawn;

public sealed class SpecialVehicleSpawner : RandomVehicleSpawner;
