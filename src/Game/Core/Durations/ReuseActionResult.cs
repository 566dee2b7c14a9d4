namespace App.Core;

/// <summary>What a look at a cycle found. The controller reuses it for the next look.</summary>
public sealed class ReuseActionResult
{
    public bool IsTargetReceived { get; private set; }

    /// <summary>Cycles that have ended.</summary>
    public int TargetReceivedCount { get; private set; }

    /// <summary>Ticks until the running cycle ends.</summary>
    public long TargetReceivedInTicks { get; private set; }

    internal ReuseActionResult Set(int count, long ticksLeft)
    {
        IsTargetReceived = count > 0;
        TargetReceivedCount = count;
        TargetReceivedInTicks = ticksLeft;
        return this;
    }
}
