namespace App.Ads;

public enum AdsInitializeResultType
{
    Failed = 1,
    Success = 2,
}
