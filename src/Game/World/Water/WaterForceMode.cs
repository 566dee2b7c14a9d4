namespace App.Util;

/// <summary>How water lifts a body that has its own lift.</summary>
public enum WaterForceMode
{
    /// <summary>At its centre of mass, calming its bobbing.</summary>
    Point = 0,

    /// <summary>The same, and lets it bob.</summary>
    Velocity = 1,
}
