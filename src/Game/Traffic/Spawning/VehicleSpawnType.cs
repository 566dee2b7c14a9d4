namespace App.Spawn;

/// <summary>The part that a vehicle of the traffic plays.</summary>
public enum VehicleSpawnType
{
    Default = 0,
    InFire = 1,
    Police = 2,
    Ambulance = 3,
    Firetruck = 4,
    GarbageTruck = 5,
}
