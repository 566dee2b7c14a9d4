namespace App.Effects;

/// <summary>Something to see that the game places in the world for a while and uses again later.</summary>
public class GameplayEffect : Component
{
    /// <summary>Seconds; 0 or less means until somebody ends it.</summary>
    public float deactivationTime;

    /// <summary>Lies around the place, and is as wide as what counts there.</summary>
    public Transform? ring;

    readonly DurationTimer timer = new();
    List<ParticleSystem> particles = [];
    SceneObject? parentOriginal;
    Action<GameplayEffect>? returnToCache;

    /// <summary>Once, by the cache that made it.</summary>
    public void Initialize(Action<GameplayEffect> returnToCacheCallback)
    {
        parentOriginal = Object.Parent;
        particles = FindAllBelow<ParticleSystem>();
        returnToCache = returnToCacheCallback;
        OnInitialize();
    }

    /// <param name="parentOverride">Carries the effect along.</param>
    public void Activate(Vector3 position, SceneObject? parentOverride = null)
    {
        if (parentOverride.Exists())
            Object.SetParent(parentOverride);
        Transform.Position = position;
        Object.Active = true;
        ActivateParticles(true);
        if (deactivationTime > 0)
            timer.Run(deactivationTime);
        OnActivate();
    }

    /// <param name="radius">In metres.</param>
    public void Encircle(float radius) => ring.OrNull()?.LocalScale = new(radius, 1, radius);

    /// <summary>Doing so twice does no harm.</summary>
    public void Deactivate()
    {
        if (!Object.Active)
            return;
        if (Object.Parent != parentOriginal)
            Object.SetParent(parentOriginal);
        timer.Stop();
        ActivateParticles(false);
        Object.Active = false;
        returnToCache?.Invoke(this);
        OnDeActivate();
    }

    /// <summary>Ends it so many seconds from now.</summary>
    public void Deactivate(float duration) => timer.Run(duration);

    public void ResetTimer() => timer.Run(deactivationTime);

    public void ActivateParticles(bool isActive)
    {
        foreach (var system in particles)
            if (!system.Exists())
                continue;
            else if (isActive)
                system.Play(withChildren: false);
            else
                system.Stop(withChildren: false);
    }

    protected virtual void OnInitialize() { }

    protected virtual void OnActivate() { }

    protected virtual void OnDeActivate() { }

    protected virtual void OnUpdate() { }

    protected override void OnFrame()
    {
        OnUpdate();
        if (timer.Done())
            Deactivate();
    }
}
