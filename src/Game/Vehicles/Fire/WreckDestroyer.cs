namespace App.Vehicles;

/// <summary>Clears a wreck away.</summary>
public sealed class WreckDestroyer : Component; // open
