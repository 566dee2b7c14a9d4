namespace App.Vehicles;

/// <summary>The state of a tank.</summary>
public sealed class TankManager : Component; // open
