using System.Diagnostics;

namespace Benchmarks;

/// <summary>Timing that a busy machine disturbs little: the best of several rounds counts.</summary>
static class Measure
{
    public static double BestMilliseconds(int rounds, Action work)
    {
        work();
        var best = double.MaxValue;
        for (var i = 0; i < rounds; i++)
        {
            var start = Stopwatch.GetTimestamp();
            work();
            best = Math.Min(best, Stopwatch.GetElapsedTime(start).TotalMilliseconds);
        }
        return best;
    }

    /// <summary>Both sides take turns, so that what else the machine does meets them alike.</summary>
    public static double Ratio(int rounds, Action ours, Action bare)
    {
        double best = double.MaxValue, bestBare = double.MaxValue;
        for (var i = 0; i < rounds; i++)
        {
            bestBare = Math.Min(bestBare, BestMilliseconds(1, bare));
            best = Math.Min(best, BestMilliseconds(1, ours));
        }
        return best / bestBare;
    }
}
