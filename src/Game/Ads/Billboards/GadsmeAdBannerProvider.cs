namespace App.Util.Ads;

/// <summary>Brings the bay's own pictures to the boards in the street.</summary>
public sealed class GadsmeAdBannerProvider : AdBannerProvider
{
    public override Type? BannerType => typeof(GadsmeAdBanner);

    protected override void OnInitialize()
    {
        GadsmeEvents.PlacementLoadedEvent += OnLoaded;
        GadsmeEvents.PlacementFailedEvent += OnNothing;
        GadsmeEvents.PlacementNoAdEvent += OnNothing;
    }

    protected override void OnDeinitialize()
    {
        UnableToLoadAd = null;
        GadsmeEvents.PlacementLoadedEvent -= OnLoaded;
        GadsmeEvents.PlacementFailedEvent -= OnNothing;
        GadsmeEvents.PlacementNoAdEvent -= OnNothing;
    }

    static void OnLoaded(GadsmePlacement placement) => GadsmeCustomInteraction.GadsmeHasAds = true;

    /// <summary>The board goes on showing what it has.</summary>
    static void OnNothing(GadsmePlacement placement) { }
}
