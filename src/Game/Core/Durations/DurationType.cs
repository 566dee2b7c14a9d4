namespace App.Core;

/// <summary>A unit of time; any other value stands for ticks.</summary>
public enum DurationType
{
    Seconds = 1,
    Minutes = 2,
    Hours = 3,
    Days = 4,
}
