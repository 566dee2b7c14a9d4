namespace App.Ads;

public enum AdsLoadResultType
{
    Failed = 1,
    Success = 2,
}
