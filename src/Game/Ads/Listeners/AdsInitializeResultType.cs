namespace App.Ads;

/// <summary>Whether whoever brings advertisements is ready.</summary>
public enum AdsInitializeResultType
{
    Failed = 1,
    Success = 2,
}
