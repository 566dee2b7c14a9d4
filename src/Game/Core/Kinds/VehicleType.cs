namespace App.Core;

/// <summary>What a vehicle is to its driver: how he gets in, sits and steers. A bike has a motor, a bicycle pedals.</summary>
public enum VehicleType
{
    Car = 0,
    Bike = 1,
    Helicopter = 2,
    Bicycle = 3,
    Gyroboard = 4,
    Tank = 5,
    Skateboard = 6,
    Mech = 7,
    Airplane = 8,
    Train = 9,
}
