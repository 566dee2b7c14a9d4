/*
 * Casts a ray along the object's forward axis each frame and fits the beam to what it finds.
 * OnFrame keeps the result in hit; Touch then compares its collider with oldCollider to tell a new
 * contact from a lasting one, and Stretch adjusts lines, light, arms and particles to the length.
 * Reach, layers and stand-off come from a PrefabSettings found from the parent upwards, and
 * without one OnFrame does nothing. Overlays on the thing hit come and go through IsVisible in
 * their own settings, which CollisionStay sets and CollisionLeave clears.
 */
namespace App.Effects;

/// <summary>The look of a lasting beam: lines up to what it hits, an impact there, and an overlay on the thing hit.</summary>
public sealed class LineProjectileCollisionBehaviour_Optimized : Component, IBeamEffect
{
    /// <summary>The ray looks a little farther than the beam reaches, in metres.</summary>
    const float LookAhead = 1;

    public SceneObject? EffectOnHit;
    public AddMaterialOnHitEffect? EffectOnHiPrefab;

    /// <summary>Stretched along the beam; two metres long at its own size.</summary>
    public SceneObject? ParticlesScale;
    public SceneObject? GoLight;

    /// <summary>The light stays halfway along the beam.</summary>
    public bool IsCenterLightPosition;
    public LineRenderer[] LineRenderers = [];

    /// <summary>They grope up to its end.</summary>
    public Tentacles? Arms;

    /// <summary>Blown along the beam, and gone at its end.</summary>
    public ParticleSystem[] Flurry = [];

    readonly List<ParticleSystem> effectOnHitParticles = new(64);
    readonly List<AddMaterialOnHitEffect> activeMaterials = new(64);
    readonly List<Renderer> renderers = new(64);
    PrefabSettings? effectSettings;
    EffectsManager? effectsManager;
    /// <summary>
    /// Keeps the last hit when a later ray finds nothing; its Distance is 0 until there has been
    /// one, which Stretch checks before it turns the impact.
    /// </summary>
    RayHit hit;
    Collider? oldCollider;

    /// <summary>
    /// Kept in the shared settings, so whatever else reads their MoveDistance sees a change.
    /// Without settings it reads 0, and a value set is dropped.
    /// </summary>
    public float MaxRange
    {
        get => Settings.OrNull()?.MoveDistance ?? 0;
        set => Settings.OrNull()?.MoveDistance = value;
    }

    PrefabSettings? Settings => effectSettings.Exists() ? effectSettings : effectSettings = GetEffectSettingsComponent(Transform);

    public float GetMaxRange() => MaxRange;

    public void SetMaxRange(float range) => MaxRange = range;

    protected override void OnFirstFrame()
    {
        if (EffectOnHit.Exists())
            EffectOnHit.FindAllBelow(effectOnHitParticles);
        if (!Settings.Exists())
            Log.Info("Prefab root or children have not script \"PrefabSettings\"");
    }

    protected override void OnEnabled() => effectsManager = ServiceLocator.Get<EffectsManager>();

    protected override void OnDisabled() => CollisionLeave();

    protected override void OnFrame()
    {
        if (!Settings.Exists())
            return;
        var (origin, direction) = (Transform.Position, Transform.Forward);
        var end = origin + direction * effectSettings!.MoveDistance;
        // With a MoveDistance of 20 the ray is 21 metres long: a wall at 20.5 is still hit and the
        // beam is drawn up to it, while in free space it ends at 20.
        if (PhysicsQuery.Ray(origin, direction, out var found, effectSettings.MoveDistance + LookAhead, effectSettings.LayerMask,
            Triggers.Ignore))
        {
            hit = found;
            end = hit.Point;
            Touch();
            EffectOnHit.OrNull()?.Transform.Position = end - direction * effectSettings.ColliderRadius;
        }
        else
            StopImpact();
        Stretch(origin, end);
    }

    /// <summary>The nearest settings above the beam, or beside it. A ray that rests has its reach, too.</summary>
    static PrefabSettings? GetEffectSettingsComponent(Transform transform)
    {
        // Searches everything below one ancestor before climbing to the next, so settings on a
        // sibling win over those farther up.
        for (var above = transform.Object.Parent; above.Exists(); above = above.Parent)
            if (above.TryFindBelow(out PrefabSettings? settings, includeInactive: true))
                return settings;
        return null;
    }

    void Touch()
    {
        if (hit.Collider == oldCollider)
        {
            CollisionStay();
            return;
        }
        // Leaving comes first because it works on the old overlays and sets oldCollider to null.
        // Were the new collider stored before it, the next frame would take the same thing for a
        // new one and start the impact again.
        CollisionLeave();
        oldCollider = hit.Collider;
        CollisionEnter();
        foreach (var system in effectOnHitParticles)
            system.Play(withChildren: false);
    }

    void StopImpact()
    {
        foreach (var system in effectOnHitParticles)
            system.Stop(withChildren: false);
    }

    void Stretch(Vector3 origin, Vector3 end)
    {
        if (hit.Distance > 0)
            EffectOnHit.OrNull()?.Transform.LookAt(hit.Point + hit.Normal);
        if (IsCenterLightPosition)
            GoLight.OrNull()?.Transform.Position = (origin + end) / 2;
        foreach (var line in LineRenderers)
        {
            if (line.points.Length != 2)
                line.points = new Vector3[2];
            (line.points[0], line.points[1]) = (end, origin);
        }
        var length = Vector3.Distance(origin, end);
        ParticlesScale.OrNull()?.Transform.LocalScale = new(length * 0.5f, 1, 1);
        Arms.OrNull()?.length = length;
        // Life is distance over speed, so that even the fastest particle dies by the beam's end:
        // 10 metres at a top speed of 20 give 0.4 to 0.5 seconds.
        foreach (var blown in Flurry)
            blown.startLife = (length / blown.startSpeed.Most * 0.8f, length / blown.startSpeed.Most);
    }

    void CollisionEnter()
    {
        if (!EffectOnHiPrefab.Exists())
        {
            effectSettings!.OnCollisionHandler(hit);
            return;
        }
        activeMaterials.Clear();
        var target = hit.Collider.Object;
        target.FindAllBelow(activeMaterials);
        // Overlays already on the target are used again, so that it gets no second layer.
        if (activeMaterials.Count == 0)
            Cover(target);
        CollisionStay();
    }

    void Cover(SceneObject target)
    {
        renderers.Clear();
        target.FindAllBelow(renderers);
        foreach (var renderer in renderers)
        {
            // What never moves is drawn as one with its neighbours: houses don't begin to glow.
            if (renderer is not (MeshRenderer { isStatic: false } or SkinnedMeshRenderer))
                continue;
            var overlay = effectsManager.OrNull()?.GetEffect(EffectOnHiPrefab);
            if (!overlay.Exists())
                return;
            overlay.Activate(Vector3.Zero, renderer.Object);
            // Comes after Activate, which received a zero position and the new parent; this puts
            // the overlay at the renderer's own origin.
            overlay.Transform.LocalPosition = Vector3.Zero;
            overlay.UpdateMaterial(hit);
            activeMaterials.Add(overlay);
        }
    }

    void CollisionStay()
    {
        SetOverlays(isVisible: true);
        foreach (var overlay in activeMaterials)
            overlay.OrNull()?.MoveSpot(hit.Point);
    }

    void CollisionLeave()
    {
        // Must precede Clear, since the list is the way to reach the overlays that have to fade.
        SetOverlays(isVisible: false);
        activeMaterials.Clear();
        oldCollider = null;
    }

    void SetOverlays(bool isVisible)
    {
        foreach (var overlay in activeMaterials)
            if (overlay.Exists() && overlay.EffectSettings.Exists())
                overlay.EffectSettings.IsVisible = isVisible;
    }
}
