namespace App.Spawn;

/// <summary>Sets helicopters down on some of the helipads.</summary>
public sealed class HelicopterSpawner : RandomVehicleSpawner
{
    protected override VehicleCategory Category => VehicleCategory.Helicopters;
}
