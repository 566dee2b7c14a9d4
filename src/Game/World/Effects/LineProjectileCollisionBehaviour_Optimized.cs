namespace App.Effects;

/// <summary>The look of a lasting beam: lines up to what it hits, an impact there, and an overlay on the thing hit.</summary>
public sealed class LineProjectileCollisionBehaviour_Optimized : Component, IBeamEffect
{
    public SceneObject? EffectOnHit;
    public AddMaterialOnHitEffect? EffectOnHiPrefab;

    /// <summary>Stretched along the beam.</summary>
    public SceneObject? ParticlesScale;
    public SceneObject? GoLight;

    /// <summary>The light stays halfway along the beam.</summary>
    public bool IsCenterLightPosition;
    public LineRenderer[] LineRenderers = [];

    public float MaxRange { get; set; } // open

    public float GetMaxRange() => MaxRange;

    public void SetMaxRange(float range) => MaxRange = range;
}
