namespace App.Vehicles;

/// <summary>The player's keys at the wheel of a car.</summary>
public sealed class PlayerCarControl : Component, IPlayerVehicleController; // open
