namespace App.Effects;

/// <summary>Lets an effect live for a while and fade in its last second.</summary>
public sealed class Q_FX_LifeTime : Q_FX_ScriptBase
{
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

    protected override void OnResetObject() => throw new NotImplementedException(); // open
}
