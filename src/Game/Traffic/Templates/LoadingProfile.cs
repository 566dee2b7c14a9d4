namespace App.Spawn;

/// <summary>How many vehicle templates devices of one size hold.</summary>
public sealed class LoadingProfile
{
    public MemoryRange Memory;

    /// <summary>Seconds from one batch to the next.</summary>
    public int LoadingInterval = 30;

    /// <summary>Share of a category's vehicles in one batch.</summary>
    public float DefaultBatchSize = 0.33f;

    /// <summary>Share that is held at most; 0 or less for all.</summary>
    public float MaxLoadedSize;
    public BatchInfo[] CustomBatch = [];
}
