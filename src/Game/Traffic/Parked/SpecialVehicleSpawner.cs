namespace App.Spawn;

/// <summary>Sets down what drives nowhere else in the city: the clown car.</summary>
public sealed class SpecialVehicleSpawner : RandomVehicleSpawner
{
    protected override VehicleCategory Category => VehicleCategory.Special;
}
