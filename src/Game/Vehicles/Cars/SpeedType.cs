namespace App.Vehicles;

public enum SpeedType
{
    MPH = 0,
    KPH = 1,
}
