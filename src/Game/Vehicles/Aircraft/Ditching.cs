namespace App.Vehicles;

/// <summary>An aircraft that comes down in the sea is lost, and whoever flew it swims.</summary>
public sealed class Ditching : VehicleUnderwater
{
    VehicleComponents? vehicle;

    protected override void OnInitialize()
    {
        base.OnInitialize();
        vehicle = Find<VehicleComponents>();
    }

    protected override void OnUnderwaterOn()
    {
        base.OnUnderwaterOn();
        vehicle.OrNull()?.KickOffCurrentDriver(relocateCharacter: true, relocateForward: false);
    }
}
