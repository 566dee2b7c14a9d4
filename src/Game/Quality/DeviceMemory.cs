namespace App.Core;

/// <summary>What the computer has to offer.</summary>
static class DeviceMemory
{
    const long Megabyte = 1024 * 1024;

    /// <summary>All of it, in megabytes.</summary>
    public static int Size { get; set; } = (int)(GC.GetGCMemoryInfo().TotalAvailableMemoryBytes / Megabyte);

    /// <summary>Almost nothing is left, as of the last time the garbage was collected.</summary>
    public static Func<bool> IsShort { get; set; } = static () =>
        GC.GetGCMemoryInfo() is var memory && memory.MemoryLoadBytes > memory.HighMemoryLoadThresholdBytes;
}
