namespace App.Core;

/// <summary>How many people and vehicles there are around the player.</summary>
public sealed class QualityScheme
{
    /// <summary>Counts for nothing yet.</summary>
    public HumanSpawnScheme humanSpawn = new();

    public VehicleSpawnScheme vehicleSpawn = new();
}
