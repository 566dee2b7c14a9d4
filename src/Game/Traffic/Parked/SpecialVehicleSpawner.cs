namespace App.Spawn;

public sealed class SpecialVehicleSpawner : RandomVehicleSpawner
{
    protected override VehicleCategory Category => VehicleCategory.Special;
}
