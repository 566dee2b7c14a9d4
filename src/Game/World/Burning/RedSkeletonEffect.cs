namespace App.Player.SkeletonEffect;

/// <summary>Lets a skeleton smoulder until it has cooled.</summary>
public sealed class RedSkeletonEffect : Component
{
    public PSMeshRendererUpdater? meshUpdater;
    public SceneObject? EffectMesh;

    /// <summary>Flames and sparks.</summary>
    public ParticleSystem[] Fire = [];
    public AudioSource? Audio;

    /// <summary>How much faster than usual it cools.</summary>
    public float multip = 1;
    public bool IsAcid;

    public void destroyEffects() { } // open
}
