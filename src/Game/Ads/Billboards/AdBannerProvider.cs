namespace App.Util.Ads;

/// <summary>A network that fills banners of one class.</summary>
public abstract class AdBannerProvider
{
    static readonly Func<AdBannerProvider>[] known = [static () => new GadsmeAdBannerProvider(), static () => new AdmixAdBannerProvider()];

    /// <summary>Null: it serves none.</summary>
    public abstract Type? BannerType { get; }

    public Action<AdBanner>? UnableToLoadAd { get; set; }

    public bool IsActive { get; set; }

    public List<AdBanner> Banners { get; } = new(10);

    protected Camera? Camera { get; private set; }

    /// <summary>By the full name of its class; null for a name that nobody has.</summary>
    public static AdBannerProvider? Create(string name) =>
        known.Select(static create => create()).FirstOrDefault(provider => provider.GetType().FullName == name);

    public void Initialize(Camera? camera)
    {
        Camera = camera;
        Banners.Clear();
        OnInitialize();
    }

    public void Deinitialize() => OnDeinitialize();

    public void InvalidateAndDespawnAllBanners()
    {
        IsActive = false;
        foreach (var banner in Banners)
        {
            banner.Invalidate();
            banner.Despawn();
        }
    }

    protected virtual void OnInitialize() { }

    protected virtual void OnDeinitialize() { }
}
