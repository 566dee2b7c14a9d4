namespace App.Util.Ads;

// What editions note about their accounts with networks. The game speaks to none of them, so all of it stays empty.

public sealed class Oguryy : Component
{
    public Reklamaa? AdsManager;
    public SceneObject? LoadingStart;
    public string gameID_Android = "", gameID_IOS = "", InterstitialHigh = "", InterstitialMedium = "", InterstitialLow = "",
        OptinVideoHigh = "", OptinVideoMedium = "", OptinVideoLow = "";
}

public sealed class Ads : Component
{
    public string gameID_Android = "", gameID_IOS = "", InterstitialHigh = "", InterstitialMedium = "", InterstitialLow = "";
    public bool consentReady, OnAvailable;
}

public sealed class VideoAdsIdHolder : Component
{
    public string VideoAdsID = "";
}

public sealed class StartOFWad : Component;

public sealed class AdinCubeRek : Component;

public sealed class FyberOfferWall : Component;

public sealed class FyberRekl : Component;
