using System.Runtime.InteropServices;

namespace Platform.Graphics;

/// <summary>
/// Without a graphics card the driver asks for many megabytes for every picture and gives them back after it. Handing them to the
/// system and fetching them again takes longer than drawing a small scene, so the C library is told to keep them.
/// </summary>
internal static class DriverMemory
{
    const int TrimThreshold = -1, MapThreshold = -3;

    public static void Keep()
    {
        if (!OperatingSystem.IsLinux())
            return;
        try
        {
            SetAllocator(TrimThreshold, 256 << 20);
            SetAllocator(MapThreshold, 32 << 20);
        }
        catch (EntryPointNotFoundException)
        {
            // Another C library than the usual one; only speed is lost.
        }
    }

    [DllImport("libc", EntryPoint = "mallopt")]
    static extern int SetAllocator(int option, int value);
}
