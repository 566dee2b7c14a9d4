namespace App.Vehicles;

/// <summary>Loses its leaves when it falls.</summary>
public sealed class BreakableTree : BreakableItem; // open
