namespace App.Util.Ads;

/// <summary>A picture that a <see cref="BannersManager"/> puts up in one place or another.</summary>
public abstract class AdBanner : Component
{
    public AspectRatio aspectRatio = new(1, 1);

    /// <summary>It is seen by whoever looks along its z axis.</summary>
    public bool isInverse;

    float minLifetime;

    public bool IsInitialized { get; private set; }

    /// <summary>Off once its network has nothing for it: it never comes back.</summary>
    public bool IsValid { get; private set; }

    /// <summary>Until then, in seconds since the scene was loaded, it stays where it is.</summary>
    public float Lifetime { get; private set; }

    /// <summary>Where it hangs, if anywhere.</summary>
    public BannerSpawnPoint? SpawnPoint { get; private set; }

    public bool IsSpawned => SpawnPoint.Exists();

    bool HasStayed => Time.SinceSceneLoaded >= Lifetime;

    protected override void OnCreated()
    {
        if (!IsInitialized)
            Object.Active = false;
    }

    public void Initialize(float lifetime)
    {
        OnInitialize();
        (minLifetime, IsInitialized, IsValid) = (lifetime, true, true);
    }

    public void Deinitialize()
    {
        if (IsInitialized)
            OnDeinitialize();
    }

    public bool TrySpawn(BannerSpawnPoint place)
    {
        if (IsSpawned || !TryPlaceBanner(place))
            return false;
        Occupy(place);
        Object.Active = true;
        OnSpawn();
        return true;
    }

    public bool Move(BannerSpawnPoint newPlace)
    {
        if (!IsSpawned || !HasStayed || !TryPlaceBanner(newPlace))
            return false;
        SpawnPoint!.OnMovedOut();
        Occupy(newPlace);
        OnMoved();
        return true;
    }

    /// <summary>Fits the picture into the place, if the place has room for one that is cut like this.</summary>
    public bool TryPlaceBanner(BannerSpawnPoint place)
    {
        if (!IsInitialized || !IsValid || place.GetSpecification(aspectRatio) is not { } room)
            return false;
        var forward = place.Transform.Forward;
        Transform.SetPose(place.Transform.Position, Maths.LookRotation(isInverse ? -forward : forward));
        Transform.LocalScale = new(room.Size, Transform.LocalScale.Z);
        return true;
    }

    /// <param name="force">Also when it has hung there for a moment only.</param>
    public void Despawn(bool force = false)
    {
        if (!IsInitialized || !IsSpawned || !force && !HasStayed)
            return;
        OnDespawn();
        Object.Active = false;
        SpawnPoint!.OnDespawned();
        SpawnPoint = null;
    }

    public void ForceDespawn() => Despawn(force: true);

    public void Invalidate()
    {
        IsValid = false;
        OnInvalidate();
    }

    protected virtual void OnInitialize() { }

    protected virtual void OnDeinitialize() { }

    protected virtual void OnSpawn() { }

    protected virtual void OnMoved() { }

    protected virtual void OnDespawn() { }

    protected virtual void OnInvalidate() { }

    void Occupy(BannerSpawnPoint place)
    {
        SpawnPoint = place;
        place.SetActiveBanner(this);
        Lifetime = Time.SinceSceneLoaded + minLifetime;
    }
}
