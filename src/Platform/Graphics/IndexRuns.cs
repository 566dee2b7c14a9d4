/*
 * Collects index ranges that GpuMesh.Draw submits in one call, merging a range only when it starts
 * exactly where the previously added one ended, so the order of adding matters.
 */
namespace Platform.Graphics;

/// <summary>Stretches of a mesh's indices; those that touch become one.</summary>
internal sealed class IndexRuns
{
    int[] counts = new int[64];
    nint[] offsets = new nint[64];
    int used, end;

    public int Total { get; private set; }

    public ReadOnlySpan<int> Counts => counts.AsSpan(0, used);

    /// <summary>In bytes.</summary>
    public ReadOnlySpan<nint> Offsets => offsets.AsSpan(0, used);

    public void Clear() => used = Total = 0;

    public void Add(int start, int count)
    {
        Total += count;
        // Clear leaves end stale, hence the test of used. Adding (0, 6), (6, 3), (12, 3) gives
        // counts 9, 3 and offsets 0, 48.
        if (used > 0 && start == end)
            counts[used - 1] += count;
        else
        {
            if (used == counts.Length)
            {
                Array.Resize(ref counts, used * 2);
                Array.Resize(ref offsets, used * 2);
            }
            (counts[used], offsets[used++]) = (count, start * sizeof(uint));
        }
        end = start + count;
    }
}
