namespace App.Traffic;

/// <summary>What a driver with a goal steers at.</summary>
public enum TargetMode
{
    /// <summary>A moving thing or a free point.</summary>
    Default = 0,

    /// <summary>A point on the lane that runs ahead of the car.</summary>
    Road = 1,

    /// <summary>The same, and the car has to come close to it.</summary>
    RoadPoint = 2,
}
