namespace App.Ads;

public enum AdItemLoadState
{
    None = 0,
    Loading = 1,
    Failed = 2,
    Ready = 3,
}
