namespace App.Spawn;

public sealed class HelicopterSpawner : RandomVehicleSpawner
{
    protected override VehicleCategory Category => VehicleCategory.Helicopters;
}
