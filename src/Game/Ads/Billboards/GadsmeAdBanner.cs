namespace App.Util.Ads;

public sealed class GadsmeAdBanner : AdBanner;
