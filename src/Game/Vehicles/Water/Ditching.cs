namespace App.Vehicles;

/// <summary>What flies or walks is lost when the sea closes over it, and whoever sat in it swims.</summary>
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
