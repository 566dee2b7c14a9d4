namespace App.Vehicles;

/// <summary>The player's work with a fire engine.</summary>
public sealed class PlayerFiretruckControl : Component; // open
