namespace App.Vehicles;

/// <summary>The player's pranks with the clown car.</summary>
public sealed class PlayerClownCarControl : Component; // open
