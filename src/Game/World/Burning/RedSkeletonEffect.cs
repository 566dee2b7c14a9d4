namespace App.Player.SkeletonEffect;

/// <summary>Lets a skeleton smoulder until it has cooled.</summary>
public sealed class RedSkeletonEffect : Component
{
    const float StartSize = 0.5f, SparkSize = 0.06f, ColdSize = 0.12f, StartLift = -0.2f;

    /// <summary>Seconds that the bones glow.</summary>
    const float GlowTime = 10;

    public PSMeshRendererUpdater? meshUpdater;
    public SceneObject? EffectMesh;

    /// <summary>Flames and sparks.</summary>
    public ParticleSystem[] Fire = [];
    public AudioSource? Audio;

    /// <summary>How much faster than usual it cools.</summary>
    public float multip = 1;
    public bool IsAcid;

    float glowLeft;
    bool hasEnded;

    public void destroyEffects()
    {
        meshUpdater.OrNull()?.Clear();
        hasEnded = true;
    }

    protected override void OnEnabled()
    {
        hasEnded = IsAcid;
        if (IsAcid)
            return;
        if (meshUpdater.Exists())
        {
            meshUpdater.Enabled = true;
            meshUpdater.UpdateMeshEffect(EffectMesh);
        }
        glowLeft = GlowTime;
        foreach (var system in Fire)
            system.Play();
        Fire[0].gravity = StartLift;
        Fire[0].startSize = StartSize;
        Fire[1].startSize = SparkSize;
        if (Audio.Exists())
            Audio.volume = 1;
    }

    protected override void OnFrame()
    {
        if (IsAcid)
            return;
        if (Fire[0].startSize.Most > ColdSize)
            Cool(Time.Delta * multip);
        else
            foreach (var system in Fire)
                system.Stop();
        glowLeft -= Time.Delta;
        if (glowLeft <= 0 && !hasEnded)
            destroyEffects();
    }

    /// <summary>After some six seconds the flames are small enough to go out, and the crackling is over.</summary>
    void Cool(float by)
    {
        Fire[0].startSize = Fire[0].startSize.Most - 0.062f * by;
        Fire[1].startSize = Math.Max(0, Fire[1].startSize.Most - 0.004f * by);
        Fire[0].gravity = Math.Min(0, Fire[0].gravity + 0.015f * by);
        if (Audio.Exists())
            Audio.volume = Math.Max(0, Audio.volume - 0.16f * by);
    }
}
