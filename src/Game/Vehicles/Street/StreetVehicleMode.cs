namespace App.Vehicles;

/// <summary>Who holds a bicycle, gyroboard or skateboard.</summary>
public enum StreetVehicleMode
{
    /// <summary>Held upright, while somebody gets on or off.</summary>
    EmptyStanding = 0,

    /// <summary>Lies and rolls as it likes.</summary>
    Free = 1,
    Player = 2,
    AI = 3,
}
