namespace App.Ads;

/// <summary>Whether an advertisement is there to be shown.</summary>
public enum AdItemLoadState
{
    None = 0,
    Loading = 1,
    Failed = 2,
    Ready = 3,
}
