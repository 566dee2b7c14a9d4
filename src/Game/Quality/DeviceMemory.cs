namespace App.Core;

/// <summary>What the computer has to offer.</summary>
public static class DeviceMemory
{
    const long Megabyte = 1024 * 1024;

    /// <summary>All of it, in megabytes.</summary>
    public static int Size { get; set; } = (int)(GC.GetGCMemoryInfo().TotalAvailableMemoryBytes / Megabyte);

    static int collections;
    static bool wasShort;

    /// <summary>Almost nothing is left, as of the last time the garbage was collected.</summary>
    public static Func<bool> IsShort { get; set; } = static () =>
    {
        if (collections == GC.CollectionCount(0))
            return wasShort;
        collections = GC.CollectionCount(0);
        var memory = GC.GetGCMemoryInfo();
        wasShort = memory.MemoryLoadBytes > memory.HighMemoryLoadThresholdBytes;
        return wasShort;
    };
}
