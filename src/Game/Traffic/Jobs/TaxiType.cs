namespace App.Traffic;

/// <summary>Whom a vehicle carries.</summary>
public enum TaxiType
{
    Taxi = 0,
    Ambulance = 1,
    Bus = 2,
}
