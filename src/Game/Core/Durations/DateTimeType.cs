namespace App.Core;

/// <summary>Which clock counts: the one on the player's wall, or the one that is the same everywhere.</summary>
public enum DateTimeType
{
    Local = 1,
    Utc = 2,
}
