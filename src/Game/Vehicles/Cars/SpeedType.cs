namespace App.Vehicles;

/// <summary>In which unit a car's top speed is given.</summary>
public enum SpeedType
{
    MPH = 0,
    KPH = 1,
}
