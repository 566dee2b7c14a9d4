namespace App.Vehicles;

/// <summary>The state of an aeroplane.</summary>
public sealed class AirplaneManager : Component; // open
