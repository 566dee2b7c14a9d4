namespace App.Vehicles;

/// <summary>Who drives a car-like vehicle.</summary>
public enum VehicleMode
{
    Empty = 0,
    Player = 1,
    AI = 2,
}
