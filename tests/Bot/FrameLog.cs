using System.Diagnostics;

namespace Bots;

/// <summary>Time and memory that frames took.</summary>
public sealed class FrameLog
{
    readonly List<(double Milliseconds, long Bytes)> frames = [];
    long start, memory;

    /// <summary>Of new memory, for each frame.</summary>
    public double MeanBytes => frames.Average(static frame => frame.Bytes);

    public long MostBytes => frames.Max(static frame => frame.Bytes);

    /// <summary>Frames that needed new memory.</summary>
    public int GreedyCount => frames.Count(static frame => frame.Bytes > 0);

    /// <summary>The part of the frames that needed none, 0 to 1.</summary>
    public double FrugalShare => 1 - GreedyCount / (double)frames.Count;

    public void Clear() => frames.Clear();

    public void Begin() => (start, memory) = (Stopwatch.GetTimestamp(), GC.GetAllocatedBytesForCurrentThread());

    public void End() =>
        frames.Add((Stopwatch.GetElapsedTime(start).TotalMilliseconds, GC.GetAllocatedBytesForCurrentThread() - memory));

    /// <summary>No slower than this is the given share of the frames.</summary>
    public double Milliseconds(double share) =>
        frames.Select(static frame => frame.Milliseconds).Order().ElementAt((int)(share * (frames.Count - 1)));
}
