namespace App.Util.Ads;

public sealed class AdmixAdBannerProvider : AdBannerProvider
{
    public override Type? BannerType => null;
}
