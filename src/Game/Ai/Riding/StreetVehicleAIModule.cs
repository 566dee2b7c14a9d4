namespace App.AI;

/// <summary>Keeps a rider with his bicycle or board.</summary>
public sealed class StreetVehicleAIModule : AbstractAIScript
{
    public event Action? OnLooseVehicle { add { } remove { } } // open

    public VehicleComponents? MyVehicle { get; set; }
}
