/*
 * Runs an effect against a clock that OnResetObject restarts. OnCreated collects particles and
 * faders where none are given and notes how bright each light is. From the time left, OnFrame dims
 * renderers and lights, sinks faders and tentacles, and finally spawns a successor, at most once
 * per reset.
 */
namespace App.Effects;

/// <summary>Lets an effect live for a while and fade in its last second.</summary>
public sealed class Q_FX_LifeTime : Q_FX_ScriptBase
{
    /// <summary>
    /// Seconds over which renderers and lights dim; FadeTime only shortens how long the particles
    /// emit, to 2 seconds with the defaults.
    /// </summary>
    const float Fading = 1;

    /// <summary>With which tentacles are drawn in at the end.</summary>
    const float TentacleSpeed = 15;

    /// <summary>The object is kept and shown again.</summary>
    public bool IsCacheMode;

    /// <summary>Seconds.</summary>
    public float LifeTime = 3, FadeTime = 1;
    public SceneObject? SpawnAfterDead;

    /// <summary>None given: all below.</summary>
    public ParticleSystem[] Particles = [];
    public Q_FX_FadeToGround[] Faders = [];
    public Renderer[] Renderers = [];
    public Light[] Lights = [];

    readonly MaterialOverrides block = new();
    Tentacles? tentacles;
    float[] brightness = [];
    float timeTemp;
    bool hasSpawned;

    protected override void OnCreated()
    {
        tentacles = Find<Tentacles>();
        if (Particles.Length == 0)
            Particles = [.. FindAllBelow<ParticleSystem>()];
        if (Faders.Length == 0)
            Faders = [.. FindAllBelow<Q_FX_FadeToGround>()];
        foreach (var system in Particles)
        {
            system.Stop();
            system.Clear();
            (system.duration, system.loop) = (LifeTime - FadeTime, false);
        }
        brightness = Array.ConvertAll(Lights, light => light.intensity);
    }

    protected override void OnResetObject()
    {
        timeTemp = Time.Now;
        hasSpawned = false;
        // With a successor the object must outlast LifeTime, so SpawnNext destroys it after
        // spawning.
        if (!IsCacheMode && !SpawnAfterDead.Exists())
            Object.Destroy(LifeTime);
        foreach (var system in Particles)
            system.Play();
    }

    protected override void OnFrame()
    {
        // With LifeTime 3, after 2.5 seconds 0.5 is left: alpha and cutoff are both 0.5, and the
        // lights are at half.
        var left = timeTemp + LifeTime - Time.Now;
        Show(Math.Clamp(left / Fading, 0, 1));
        if (left < Fading)
            SinkAway();
        if (left < 0 && !hasSpawned)
            SpawnNext();
    }

    void SinkAway()
    {
        tentacles.OrNull()?.End(TentacleSpeed);
        foreach (var fader in Faders)
            fader.OnDead();
    }

    void Show(float part)
    {
        (block.color, block.cutoff) = (Color.White with { A = part }, 1 - part);
        foreach (var renderer in Renderers)
            if (renderer.Overrides != block)
                renderer.Overrides = block;
        // Scales the brightness noted at creation, not the current one, or the dimming would
        // compound from frame to frame. Both arrays share their indices.
        for (var i = 0; i < Lights.Length; i++)
            if (Lights[i].Exists())
                Lights[i].intensity = brightness[i] * part;
    }

    void SpawnNext()
    {
        hasSpawned = true;
        if (!SpawnAfterDead.Exists())
            return;
        SpawnAfterDead.Instantiate(Transform.Position, SpawnAfterDead.Transform.Rotation);
        if (!IsCacheMode)
            Object.Destroy();
    }
}
