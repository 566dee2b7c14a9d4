namespace App.Spawn;

public sealed class DistantTankDestroyer : RandomVehicleDestroyer;
