namespace App.Vehicles;

/// <summary>Flies an aeroplane.</summary>
public sealed class AirplaneController : Component
{
    /// <summary>It cannot get away by itself.</summary>
    public bool IsStucked => false; // open
}
