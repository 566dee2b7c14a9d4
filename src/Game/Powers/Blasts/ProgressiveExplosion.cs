namespace App.Powers;

/// <summary>An explosion whose front travels outwards: each target is hurt and thrown when the front gets there.</summary>
public sealed partial class ProgressiveExplosion : Component
{
    /// <summary>Windows burst at once.</summary>
    public bool IsAllowedDetectFragmentablePart;
    public float FragmentPartExplosionForce = 50, FragmentPartExplosionRadius = 5;

    /// <summary>Plants burst at once.</summary>
    public bool IsAllowedDetectVegetation;
    public float VegetationExplostionForce = 100, VegetationRadius = 5;

    /// <summary>Leaves marks on what it reaches.</summary>
    public bool IsAllowedDetectProjectilImpact;
    public ProjectileImpactScheme? ImpactScheme;

    /// <summary>Goes off by itself whenever its object appears.</summary>
    public bool ExplodeOnActiation;

    /// <summary>Metres.</summary>
    public float Radius = 3;

    /// <summary>Metres a second.</summary>
    public float Speed = 20;

    /// <summary>At the centre.</summary>
    public float Force = 200, Damage = 500;

    /// <summary>Whatever is hit is pushed away from a point so far above the ground; from below it flies up.</summary>
    public float VerticalOffset = -1;

    /// <summary>What is left of force and damage at the rim.</summary>
    public float MinDistanceScaleRatio = 0.25f;
    public float HumanMassMod = 0.5f, VehicleMassMod = 1.5f, BreakableObjMassMod = 0.5f;

    /// <summary>Metres a second for street furniture, times <see cref="BreakableObjMassMod"/>.</summary>
    const float PropPush = 12;

    Vector3 origin;
    float currentRadius, maxRadius;
    bool isRunning;

    /// <summary>Answers for the damage, and is spared with what he rides.</summary>
    public SceneObject? Owner { get; set; }

    /// <summary>Told of everybody who was hurt.</summary>
    public Action<Health>? TargetHit { get; set; }

    public void Explode(Vector3 position, SceneObject? owner)
    {
        (origin, Owner) = (position, owner);
        (currentRadius, maxRadius, isRunning) = (0, Radius, true);
        FindTargets();
    }

    protected override void OnEnabled()
    {
        if (ExplodeOnActiation)
            Explode(Transform.Position, Owner);
    }

    protected override void OnFrame()
    {
        if (!isRunning)
            return;
        if (currentRadius > maxRadius)
        {
            ForgetTargets();
            isRunning = false;
            return;
        }
        currentRadius += Speed * Time.Delta;
        ReachTargets();
        ReachProps();
        BreakPlants();
        BreakWindows();
    }

    void ReachTargets()
    {
        for (var i = healthTargets.Count - 1; i >= 0; i--)
        {
            var target = healthTargets[i];
            if (target.Exists() && Vector3.Distance(origin, target.Object.Whereabouts) > currentRadius)
                continue;
            healthTargets.RemoveAt(i);
            if (target.Exists() && Hurt(target))
                TargetHit?.Invoke(target);
        }
    }

    void ReachProps()
    {
        for (var i = propTargets.Count - 1; i >= 0; i--)
        {
            var prop = propTargets[i];
            if (prop.Exists() && Vector3.Distance(origin, prop.Object.Transform.Position) > currentRadius)
                continue;
            propTargets.RemoveAt(i);
            if (prop.Exists())
                prop.FlyFrom(origin, PropPush * BreakableObjMassMod);
        }
    }

    /// <summary>Answers whether it did any harm.</summary>
    bool Hurt(Health target)
    {
        var away = target.Object.Whereabouts - (origin + Vector3.UnitY * VerticalOffset);
        var scale = MathF.Max(1 - away.Length() / maxRadius, MinDistanceScaleRatio);
        if (scale * Damage <= 0)
            return false;
        target.ApplyDamage(scale * Damage, DamageTypes.Explosion, Owner);
        Push(target, Maths.SafeNormalize(away) * (scale * Force), scale * Force);
        return true;
    }

    void Push(Health target, Vector3 push, float strength)
    {
        if (push != Vector3.Zero && target.TryFind(out RagdollHelper? ragdoll) && ragdoll.pelvis.Exists())
        {
            ragdoll.Ragdolled = true;
            if (ragdoll.pelvis.TryFind(out Body? hips))
                hips.AddForce(push * (hips.mass * HumanMassMod), ForceMode.Impulse);
        }
        else if (strength > 0 && target.TryFind(out VehicleComponents? _) && target.TryFind(out Body? body))
            body.AddExplosionForce(body.mass * strength * VehicleMassMod, origin, maxRadius, upwardModifier: 2);
    }

    void BreakPlants()
    {
        foreach (var plant in destroyableVegetationTargets)
            if (plant.Exists())
                plant.Explode(VegetationExplostionForce, Transform.Position, VegetationRadius, 0, isBurning: false);
        destroyableVegetationTargets.Clear();
    }

    void BreakWindows()
    {
        foreach (var window in fragmentablePartTargets)
            if (window.Exists())
                window.Explode(origin, FragmentPartExplosionForce, FragmentPartExplosionRadius);
        fragmentablePartTargets.Clear();
    }
}
