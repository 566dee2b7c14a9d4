namespace App.Util.Ads;

/// <summary>The banners below it are left out on a small computer.</summary>
public sealed class BannerGroup : Component
{
    /// <summary>In megabytes.</summary>
    public int requiredMemory;
}
