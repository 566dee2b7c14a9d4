using System.Runtime;

/// <summary>Measures what a deed takes of it.</summary>
static class NewMemory
{
    /// <summary>What other threads may take meanwhile.</summary>
    const long Room = 64 << 20;

    /// <summary>Nothing is collected meanwhile: a collection in the background makes the runtime count memory
    /// that nobody took.</summary>
    /// <returns>In bytes.</returns>
    public static long TakenBy(Action deed)
    {
        if (!GC.TryStartNoGCRegion(Room))
            throw new InvalidOperationException("The runtime can't do without a collection.");
        try
        {
            var before = GC.GetAllocatedBytesForCurrentThread();
            deed();
            return GC.GetAllocatedBytesForCurrentThread() - before;
        }
        finally
        {
            // Pictures and meshes outside the runtime may have forced one all the same.
            if (GCSettings.LatencyMode == GCLatencyMode.NoGCRegion)
                GC.EndNoGCRegion();
        }
    }
}
