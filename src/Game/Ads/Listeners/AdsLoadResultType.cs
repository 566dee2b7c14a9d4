namespace App.Ads;

/// <summary>Whether an advertisement has come.</summary>
public enum AdsLoadResultType
{
    Failed = 1,
    Success = 2,
}
