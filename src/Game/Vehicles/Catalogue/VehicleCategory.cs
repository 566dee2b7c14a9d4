namespace App.Vehicles;

/// <summary>Under what a vehicle stands in the catalogue. Those that end with AI are driven by enemies.</summary>
public enum VehicleCategory
{
    CommonCar = 0,
    SportCar = 1,
    PoliceCar = 2,
    TaxiCar = 3,
    AmbulanceCar = 4,
    FiretruckCar = 5,
    GarbageTruckCar = 6,
    Motorbike = 7,
    Skateboard = 8,
    Bicycle = 9,
    Gyroboard = 10,
    Tank = 11,
    TankAI = 12,
    Mech = 13,
    MechAI = 14,
    Airplane = 15,
    AirplaneAI = 16,
    Special = 17,
    Helicopters = 18,
}
