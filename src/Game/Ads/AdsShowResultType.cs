namespace App.Ads;

/// <summary>How an advertisement ended.</summary>
public enum AdsShowResultType
{
    Skipped = 1,
    /// <summary>Watched to its end: only then is there something for it.</summary>
    Completed = 2,
    Error = 3,
    Unknown = 4,
    Start = 5,
}
