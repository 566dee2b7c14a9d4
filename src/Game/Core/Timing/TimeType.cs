namespace App.Core;

/// <summary>The clock a timer runs on.</summary>
public enum TimeType
{
    /// <summary>Game time, all but frozen under menus.</summary>
    Default = 0,
    /// <summary>The time of the latest physics step.</summary>
    Fixed = 1,
    /// <summary>Real time.</summary>
    Unscaled = 2,
}
