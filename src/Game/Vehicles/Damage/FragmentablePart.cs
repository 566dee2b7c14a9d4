namespace App.Vehicles;

/// <summary>A vehicle's window. Hits crack it, and it bursts when it has had enough or its frame is bent.</summary>
public sealed class FragmentablePart : Component
{
    /// <summary>The strongest throw that a tilted pane gets, and what a quarter turn gives.</summary>
    const float MAX_ANGLE_FORCE_MODIFIER = 4;

    /// <summary>What it turns into.</summary>
    public FragmentableObject? Template;
    public float maxHealth = 50;

    /// <summary>How hard the pieces are thrown; exactly 1 leaves that to the tilt of the pane.</summary>
    public float throwForceMultiplier = 1;
    public bool destroyBroken;

    /// <summary>Instead of the usual crack and the usual burst.</summary>
    public SceneObject? impactDecalOverride, impactEffectOverride;

    /// <summary>Where the pieces are, in the pane's own frame.</summary>
    public Vector3 SpawnPosition, SpawnScale = Vector3.One;
    public Quaternion SpawnRotation = Quaternion.Identity;

    /// <summary>What holds the pane; it also bursts when that is bent so far.</summary>
    public ImpactDeformable? frame;
    public float frameLimit;

    float currentHealth;
    bool isFinished;

    /// <summary>The window that a collider belongs to, if any.</summary>
    public static FragmentablePart? TryGetFragmentablePart(Collider collider) =>
        collider.Object.Layer == Layers.Impact && collider.Object.Tag == Tags.Breakable ? collider.Find<FragmentablePart>() : null;

    protected override void OnCreated()
    {
        currentHealth = maxHealth;
        if (TryFind(out ImpactDeformable? own))
            own.OnDeform += Shatter;
        if (frame.Exists())
            frame.OnDeform += FeelFrame;
    }

    /// <summary>A broken pane stays gone, also when the rest is repaired.</summary>
    protected override void OnEnabled()
    {
        if (isFinished)
            Object.Active = false;
    }

    /// <summary>A new pane, for a vehicle that is used again.</summary>
    public void Renew()
    {
        isFinished = false;
        currentHealth = maxHealth;
        Object.Active = true;
    }

    public void Hit(Vector3 position, Vector3 direction, float damage)
    {
        if (isFinished)
            return;
        currentHealth -= damage;
        ShowHit(position, Maths.SafeNormalize(direction));
        if (currentHealth > 0 || Spawn().OrNull() is not { } pieces)
            return;
        var strength = MathF.Max(1, throwForceMultiplier == 1 ? TiltOf(pieces) * 0.5f : throwForceMultiplier);
        var outwards = Maths.SafeNormalize(Maths.Flat(pieces.Transform.Position - Object.Root.Transform.Position));
        pieces.Disintegrate(outwards * (strength * pieces.totalMass));
    }

    public void Explode(Vector3 direction, float forceMultiplier)
    {
        if (Spawn().OrNull() is { } pieces)
            pieces.Disintegrate(Maths.SafeNormalize(direction) * (pieces.totalMass * forceMultiplier));
    }

    public void Explode(Vector3 position, float force, float radius) => Spawn().OrNull()?.Explode(force, position, radius, 0);

    public void Disintegrate() => Spawn().OrNull()?.Disintegrate(0f);

    void FeelFrame(ImpactDeformable part)
    {
        if (!isFinished && part.StructuralDamage > frameLimit)
            Disintegrate();
    }

    void Shatter(ImpactDeformable part) => Disintegrate();

    /// <summary>Exchanges the pane for its pieces, once.</summary>
    FragmentableObject? Spawn()
    {
        if (isFinished)
            return null;
        isFinished = true;
        var pieces = !Template.Exists() ? null
            : ServiceLocator.Get<FragmentableObjectCache>(showError: true).OrNull()?.Get(Template);
        if (pieces.Exists())
        {
            pieces.Object.SetParent(Object);
            pieces.Transform.SetLocalPose(SpawnPosition, SpawnRotation);
            pieces.Transform.LocalScale = SpawnScale;
            pieces.Object.SetParent(null);
            pieces.Spawn();
        }
        Object.Active = false;
        if (destroyBroken)
            Object.Destroy();
        return pieces;
    }

    void ShowHit(Vector3 position, Vector3 direction)
    {
        var looks = SettingsManager.GameSettings.Misc.ProjectileImpacts;
        var isWhole = currentHealth > 0;
        var effect = isWhole
            ? impactDecalOverride.OrNull() ?? looks.glassImpactPrefab
            : impactEffectOverride.OrNull() ?? looks.glassImpactFxPrefab;
        if (!effect.Exists() || ServiceLocator.Get<SmartPooler>().OrNull() is not { } pooler)
            return;
        var shown = pooler.Pop(effect, position, Maths.LookRotation(direction));
        if (isWhole)
            shown.SetParent(Object);
    }

    static float TiltOf(FragmentableObject pieces)
    {
        var angles = pieces.Transform.LocalEulerAngles;
        var tilt = MathF.Abs(Maths.DeltaAngle(0, angles.X)) + MathF.Abs(Maths.DeltaAngle(0, angles.Z));
        return MathF.Min(tilt / 90 * MAX_ANGLE_FORCE_MODIFIER, MAX_ANGLE_FORCE_MODIFIER);
    }
}
