using App.Util.Performance;
using Monitor = App.Util.Performance.Monitor;

namespace App.Util.Ads;

/// <summary>
/// Hangs the banners below it where the camera sees them best, takes them along when it looks elsewhere, and all of them down while
/// the game runs slowly.
/// </summary>
[CreationOrder(WakeOrder.Screens)]
public sealed class BannersManager : Component
{
    /// <summary>Class names of networks, the preferred one first.</summary>
    public List<string> providerWaterfall = [];

    /// <summary>Off: the next network has its turn when the one before has nothing left.</summary>
    public bool allowMultiProviders = true;

    /// <summary>Places are looked at as far as the camera sees.</summary>
    public bool autoVisibleDistance = true;
    public float maxVisibleDistance = 80;

    /// <summary>Off, heights don't count.</summary>
    public bool use3DCalculation;

    /// <summary>Seconds for which a banner stays where it was put.</summary>
    public float minBannerLifetime = 10;

    /// <summary>Seconds from one look to the next.</summary>
    public float checkInterval = 1;

    /// <summary>From small computers to large ones.</summary>
    public List<Limit> limits = [];

    /// <summary>Nothing hangs before the game has run fast enough.</summary>
    public bool isFpsActivation;
    public FPSRequirements fpsActivation;

    /// <summary>Nothing hangs once the game has run too slowly.</summary>
    public bool isFpsDeactivation;
    public FPSRequirements fpsDeactivation;

    public List<FrameData> frameTemplates = new(8);

    /// <summary>The value of a place that has just got a banner, until the next look.</summary>
    const float Taken = -1;

    readonly List<BannerSpawnPoint> spawnPoints = new(32);
    readonly List<AdBannerProvider> providers = new(2);
    readonly List<BannerFrame> frames = new(16);
    SceneObject? bannerFramesParent;
    MaxFPSMonitor? maxFPSMonitor;
    MinFPSMonitor? minFPSMonitor;
    int maxBannersAtOnce;
    float timer;
    bool isInitialized, canShowBanners;

    protected override void OnCreated()
    {
        maxBannersAtOnce = GetMaxBannerCount(GetMemorySize());
        if (AdsUtils.IsBuyedNoAds(ServiceLocator.Get<SaveEntities>()) || maxBannersAtOnce == 0 || providerWaterfall.Count == 0)
            return;
        FindProviders();
        FindSpawnPoints();
        FindBanners();
        if (!providers.Exists(provider => provider.Banners.Count > 0))
            return;
        PrecacheFrames();
        WatchFrameRate();
        isInitialized = true;
    }

    protected override void OnFrame()
    {
        if (!isInitialized || !canShowBanners || providers.Count == 0)
            return;
        timer -= Time.Delta;
        if (timer > 0 || Camera.Main.OrNull() is not { } camera)
            return;
        timer = checkInterval;
        var sighting = Sighting.By(camera, autoVisibleDistance ? camera.farClip : maxVisibleDistance, isFlat: !use3DCalculation);
        foreach (var place in spawnPoints)
            place.Value = sighting.Rate(place.Transform);
        MoveBanners();
        TakeDownBeyond(sighting);
        PutUp();
    }

    protected override void OnDestroyed()
    {
        maxFPSMonitor?.Release();
        minFPSMonitor?.Release();
    }

    public int GetMemorySize() => DeviceMemory.Size;

    /// <param name="memory">In megabytes.</param>
    public int GetMaxBannerCount(int memory)
    {
        var count = 0;
        foreach (var limit in limits)
            if (limit.MemoryRequired <= memory)
                count = limit.MaxBannersCount;
        return count;
    }

    public int GetSpawnedBannersCount()
    {
        var count = 0;
        foreach (var place in spawnPoints)
            if (place.IsUsed)
                count++;
        return count;
    }

    /// <summary>The free place that is seen best, or the banner's own when none is better.</summary>
    public BannerSpawnPoint? GetBestSpawnPoint(AdBanner banner)
    {
        var best = banner.SpawnPoint;
        var most = best.Exists() ? best.Value : float.MinValue;
        foreach (var place in spawnPoints)
            if (!place.IsUsed && place.Value > 0 && place.Value > most && place.GetSpecification(banner.aspectRatio) is not null)
                (best, most) = (place, place.Value);
        return best;
    }

    public void ActivateBanners()
    {
        canShowBanners = true;
        minFPSMonitor?.Start(fpsDeactivation.Duration);
    }

    public void DespawnAllBanners()
    {
        foreach (var provider in providers)
            foreach (var banner in provider.Banners)
                banner.ForceDespawn();
    }

    public void OnMaxFPSReached(Monitor monitor) => ActivateBanners();

    public void OnMinFPSReached(Monitor monitor)
    {
        canShowBanners = false;
        DespawnAllBanners();
        maxFPSMonitor?.Start(fpsActivation.Duration);
    }

    /// <summary>A network has nothing for this banner.</summary>
    public void OnUnableToLoadAdBanner(AdBanner banner)
    {
        if (allowMultiProviders)
        {
            banner.Invalidate();
            banner.ForceDespawn();
        }
        else if (providers.Count > 0)
        {
            providers[0].InvalidateAndDespawnAllBanners();
            providers[0].Deinitialize();
            providers.RemoveAt(0);
            if (providers.Count > 0)
                providers[0].IsActive = true;
        }
    }

    public BannerFrame? GetOrCreateFrame(AspectRatio aspectRatio)
    {
        foreach (var frame in frames)
            if (!frame.IsSpawned && frame.aspectRatios.Contains(aspectRatio))
                return frame;
        foreach (var data in frameTemplates)
            if (data.Template.aspectRatios.Contains(aspectRatio))
                return CreateFrame(data);
        return null;
    }

    public void ReturnFrameToCache(BannerFrame frame)
    {
        if (!frames.Contains(frame))
            frames.Add(frame);
    }

    void FindProviders()
    {
        // Found by its tag: when a scene begins no camera is switched on yet.
        var camera = ServiceLocator.GetGameObject(Tags.MainCamera).OrNull()?.Find<Camera>();
        for (var i = 0; i < providerWaterfall.Count; i++)
        {
            if (AdBannerProvider.Create(providerWaterfall[i]) is not { } provider)
                continue;
            provider.Initialize(camera);
            provider.UnableToLoadAd = OnUnableToLoadAdBanner;
            provider.IsActive = i == 0 || allowMultiProviders;
            providers.Add(provider);
        }
    }

    void FindSpawnPoints()
    {
        FindAllBelow(spawnPoints);
        foreach (var place in spawnPoints)
            place.Initialize(GetOrCreateFrame);
    }

    void FindBanners()
    {
        foreach (var banner in FindAllBelow<AdBanner>(includeInactive: true))
        {
            banner.Object.Active = false;
            if (banner.FindAbove<BannerGroup>(includeInactive: true).OrNull() is { } group && group.requiredMemory > GetMemorySize())
                continue;
            if (providers.Find(provider => provider.BannerType == banner.GetType()) is not { } provider)
                continue;
            if (!banner.IsInitialized)
                banner.Initialize(minBannerLifetime);
            provider.Banners.Add(banner);
        }
    }

    void PrecacheFrames()
    {
        bannerFramesParent = new SceneObject("BannerFrames");
        Object.Children.Add(bannerFramesParent);
        foreach (var data in frameTemplates)
            for (var i = 0; i < data.PrecacheAmount; i++)
                CreateFrame(data);
    }

    BannerFrame CreateFrame(FrameData data)
    {
        var frame = data.Template.Object.Instantiate(bannerFramesParent).Find<BannerFrame>()!;
        frame.Transform.LocalPosition = Vector3.Zero;
        frame.Initialize(ReturnFrameToCache);
        frames.Add(frame);
        return frame;
    }

    void WatchFrameRate()
    {
        if (isFpsDeactivation)
        {
            minFPSMonitor = PerformanceMonitor.GetMonitor<MinFPSMonitor>();
            (minFPSMonitor.MinFPSThreshold, minFPSMonitor.Done) = (fpsDeactivation.FPSThreshold, OnMinFPSReached);
        }
        if (!isFpsActivation)
        {
            ActivateBanners();
            return;
        }
        maxFPSMonitor = PerformanceMonitor.GetMonitor<MaxFPSMonitor>();
        (maxFPSMonitor.MaxFPSThreshold, maxFPSMonitor.Done) = (fpsActivation.FPSThreshold, OnMaxFPSReached);
        maxFPSMonitor.Start(fpsActivation.Duration);
    }

    /// <summary>Those that nobody sees go where somebody does.</summary>
    void MoveBanners()
    {
        foreach (var provider in providers)
        {
            if (!provider.IsActive)
                continue;
            foreach (var banner in provider.Banners)
                if (banner.IsSpawned && banner.SpawnPoint!.Value <= 0
                    && GetBestSpawnPoint(banner).OrNull() is { } best && best != banner.SpawnPoint && banner.Move(best))
                    best.Value = Taken;
        }
    }

    void TakeDownBeyond(in Sighting sighting)
    {
        foreach (var provider in providers)
            foreach (var banner in provider.Banners)
                if (banner.IsSpawned && !sighting.Reaches(banner.Transform.Position))
                    banner.Despawn();
    }

    void PutUp()
    {
        var used = GetSpawnedBannersCount();
        foreach (var place in spawnPoints)
        {
            if (used >= maxBannersAtOnce)
                return;
            if (place.IsUsed || place.Value <= 0 || !TryFill(place))
                continue;
            place.Value = Taken;
            used++;
        }
    }

    bool TryFill(BannerSpawnPoint place)
    {
        foreach (var provider in providers)
        {
            if (!provider.IsActive)
                continue;
            foreach (var banner in provider.Banners)
                if (banner.TrySpawn(place))
                    return true;
        }
        return false;
    }

    /// <summary>A computer with at least that many megabytes shows at most that many banners at once.</summary>
    public readonly record struct Limit(int MemoryRequired, int MaxBannersCount);

    /// <summary>Frames a second, for so many seconds.</summary>
    public readonly record struct FPSRequirements(int FPSThreshold, float Duration);

    /// <param name="PrecacheAmount">Made beforehand.</param>
    public sealed record FrameData(BannerFrame Template, int PrecacheAmount);
}
