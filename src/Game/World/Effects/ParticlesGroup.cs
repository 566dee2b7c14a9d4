namespace App.Particles;

/// <summary>All particle systems on an object and below it, as one.</summary>
public sealed class ParticlesGroup : Component
{
    ParticleSystem[]? systems;

    /// <summary>Was switched on and not yet played or stopped since.</summary>
    public bool Awaken { get; private set; }

    ParticleSystem[] Systems => systems ??= [.. FindAllBelow<ParticleSystem>()];

    /// <summary>Finds them now, and not when they are first to play.</summary>
    public void Init() => _ = Systems;

    public void Play()
    {
        foreach (var system in Systems)
            system.Play(withChildren: false);
        Awaken = false;
    }

    public void Stop()
    {
        foreach (var system in Systems)
            system.Stop(withChildren: false);
        Awaken = false;
    }

    public void Clear()
    {
        foreach (var system in Systems)
            system.Clear(withChildren: false);
    }

    /// <summary>From each system, whether it plays or not.</summary>
    public void Emit(int count)
    {
        foreach (var system in Systems)
            system.Emit(count);
    }

    protected override void OnCreated() => Init();

    protected override void OnEnabled() => Awaken = true;
}
