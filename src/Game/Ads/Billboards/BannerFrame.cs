namespace App.Util.Ads;

/// <summary>Comes around a banner, a little larger and a little behind it.</summary>
public sealed class BannerFrame : Component
{
    const float Larger = 1.1f, Behind = 0.2f;

    /// <summary>Of the banners that it fits.</summary>
    public List<AspectRatio> aspectRatios = [];

    Action<BannerFrame>? returnToCache;
    Vector3 ownScale;

    public bool IsSpawned { get; private set; }

    public void Initialize(Action<BannerFrame> returnToCache)
    {
        this.returnToCache = returnToCache;
        ownScale = Transform.LocalScale;
        Object.Active = false;
    }

    /// <param name="scale">Of the banner.</param>
    public void Spawn(Vector3 position, Vector2 scale, Vector3 forward)
    {
        Transform.LocalScale = new(scale * Larger, Transform.LocalScale.Z);
        Transform.SetPose(position - Vector3.Normalize(forward) * Behind, Maths.LookRotation(forward));
        Object.Active = IsSpawned = true;
    }

    public void Despawn()
    {
        Transform.LocalScale = ownScale;
        Object.Active = IsSpawned = false;
        returnToCache?.Invoke(this);
    }
}
