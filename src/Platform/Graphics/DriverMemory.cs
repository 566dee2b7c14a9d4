using System.Runtime.InteropServices;

namespace Platform.Graphics;

/// <summary>
/// Without a graphics card the driver asks for many megabytes for every picture and gives them back after it. Handing them to the
/// system and fetching them again takes longer than drawing a small scene, so the C library is told to keep them.
/// </summary>
internal static unsafe class DriverMemory
{
    /// <summary>The C library's own numbers: how much may lie free, and from which size on a block comes fresh from the system.</summary>
    const int TrimThreshold = -1, MapThreshold = -3;

    /// <summary>In bytes: enough for all that is fetched at first.</summary>
    const int MostFree = 256 << 20;

    /// <summary>Larger blocks always come fresh from the system. The house fronts, the largest texture, stay below.</summary>
    const int LargestKept = 32 << 20;

    public static void Keep()
    {
        if (!OperatingSystem.IsLinux())
            return;
        try
        {
            SetAllocator(TrimThreshold, MostFree);
            SetAllocator(MapThreshold, LargestKept);
            Fetch();
        }
        catch (EntryPointNotFoundException)
        {
            // Another C library than the usual one; only speed is lost.
        }
    }

    /// <summary>Touches the memory once, before anything moves on the screen: page by page it takes the system a while.</summary>
    static void Fetch()
    {
        // With the library's own notes beside it, each has to stay below the largest that is kept.
        const int blocks = 7, size = LargestKept - 4096;
        var fetched = stackalloc void*[blocks];
        for (var i = 0; i < blocks; i++)
        {
            fetched[i] = NativeMemory.Alloc(size);
            NativeMemory.Clear(fetched[i], size);
        }
        for (var i = 0; i < blocks; i++)
            NativeMemory.Free(fetched[i]);
    }

    [DllImport("libc", EntryPoint = "mallopt")]
    static extern int SetAllocator(int option, int value);
}
