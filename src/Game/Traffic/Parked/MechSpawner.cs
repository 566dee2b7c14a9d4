namespace App.Spawn;

public sealed class MechSpawner : RandomVehicleSpawner
{
    protected override VehicleCategory Category => VehicleCategory.Mech;
}
