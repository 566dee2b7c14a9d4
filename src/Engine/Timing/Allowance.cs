using System.Diagnostics;

namespace Engine.Timing;

/// <summary>
/// How much of a long job is done in one frame: as much as fits into so many milliseconds, or, where time runs by a script, always
/// the same amount.
/// </summary>
public struct Allowance(double milliseconds)
{
    /// <summary>Small ones, as most are.</summary>
    const double PiecesAMillisecond = 1000;

    readonly long start = Stopwatch.GetTimestamp();
    int pieces;

    /// <summary>Ask once before each piece of the job.</summary>
    public bool AllowsMore() => Time.IsScripted
        ? pieces++ < milliseconds * PiecesAMillisecond
        : Stopwatch.GetElapsedTime(start).TotalMilliseconds < milliseconds;
}
