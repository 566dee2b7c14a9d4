namespace App.Util.Ads;

/// <summary>Brings no pictures. Boards that ask for it first go on to the next one in their list.</summary>
public sealed class AdmixAdBannerProvider : AdBannerProvider
{
    public override Type? BannerType => null;
}
