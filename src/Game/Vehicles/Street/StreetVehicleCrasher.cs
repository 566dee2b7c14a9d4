namespace App.Vehicles;

/// <summary>Throws the rider off when his vehicle hits something hard.</summary>
public sealed class StreetVehicleCrasher : Component
{
    public event Action? OnCrash;

    public VehicleComponents Components => Find<VehicleComponents>()!;

    public void PreventCrash(float duration) { } // open
    public void Crash() => OnCrash?.Invoke(); // open
}
