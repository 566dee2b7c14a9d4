namespace App.Core;

/// <summary>Which way a lane runs.</summary>
public enum TrafficRoutePolarity
{
    /// <summary>From the road's first segment to its last.</summary>
    Positive = 0,
    Opposite = 1,
}
