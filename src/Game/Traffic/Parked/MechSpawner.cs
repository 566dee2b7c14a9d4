namespace App.Spawn;

/// <summary>Sets mechs down at some of their places.</summary>
public sealed class MechSpawner : RandomVehicleSpawner
{
    protected override VehicleCategory Category => VehicleCategory.Mech;
}
