namespace App.Util.Ads;

/// <summary>A place for a banner. It hangs in the middle and looks the way the place does.</summary>
public sealed class BannerSpawnPoint : Component
{
    /// <summary>A frame comes around whatever hangs here.</summary>
    public bool spawnFrame;

    public List<Specification> specifications = new(2);

    Func<AspectRatio, BannerFrame?>? getFrame;

    /// <summary>How well the camera saw it at the last look; 0 and less is not at all.</summary>
    public float Value { get; set; }

    public BannerFrame? AttachedFrame { get; private set; }

    /// <summary>A banner hangs here.</summary>
    public bool IsUsed { get; private set; }

    public void Initialize(Func<AspectRatio, BannerFrame?> getFrame) => this.getFrame = getFrame;

    public Specification? GetSpecification(AspectRatio aspectRatio)
    {
        foreach (var specification in specifications)
            if (specification.AspectRatio == aspectRatio)
                return specification;
        return null;
    }

    public void OnSpawned(AdBanner banner) => SetActiveBanner(banner);

    public void OnMovedIn(AdBanner banner) => SetActiveBanner(banner);

    public void OnMovedOut() => SetActiveBanner(null);

    public void OnDespawned() => SetActiveBanner(null);

    public void SetActiveBanner(AdBanner? banner)
    {
        IsUsed = banner.Exists();
        ClearFrame();
        if (banner.Exists())
            SpawnFrame(banner);
    }

    public void SpawnFrame(AdBanner banner)
    {
        if (!spawnFrame || getFrame is null || getFrame(banner.aspectRatio).OrNull() is not { } frame)
            return;
        AttachedFrame = frame;
        var scale = banner.Transform.LocalScale;
        frame.Spawn(Transform.Position, new(scale.X, scale.Y), Transform.Forward);
    }

    public void ClearFrame()
    {
        AttachedFrame.OrNull()?.Despawn();
        AttachedFrame = null;
    }

    /// <summary>How large a banner is here that is cut like this.</summary>
    public sealed class Specification
    {
        public AspectRatio AspectRatio;

        /// <summary>Width and height in metres.</summary>
        public Vector2 Size;

        public void SetSizeKeepX() => Size.Y = Size.X * AspectRatio.Height / AspectRatio.Width;

        public void SetSizeKeepY() => Size.X = Size.Y * AspectRatio.Width / AspectRatio.Height;
    }
}
