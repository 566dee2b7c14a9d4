namespace App.Weapons;

/// <summary>A bullet too fast to be seen: it arrives in the moment of the shot, and only its trail stays for a while.</summary>
public sealed class RayShoot : DamageBase
{
    /// <summary>Pellets push a body harder.</summary>
    const string ShotgunBullet = "ShotgunBullet";
    const float ShotgunPush = 3;

    /// <summary>Where it can end.</summary>
    internal const int Mask = 1 << Layers.Default | 1 << Layers.Water | 1 << Layers.Impact | 1 << Layers.Player | 1 << Layers.Enemy
        | 1 << Layers.Climbable | 1 << Layers.Ground | 1 << Layers.Silhouette;

    /// <summary>In metres.</summary>
    public int Range = 10000;

    /// <summary>Shown at its end when nothing else is.</summary>
    public SceneObject? Explosion;
    public ProjectileImpactScheme? impactScheme;

    /// <summary>Stays where it hit something hard.</summary>
    public SceneObject? hole;

    /// <summary>Seconds for which the trail can be seen.</summary>
    public float LifeTime = 1;
    public LineRenderer? Trail;

    bool firstUpdate;

    /// <summary>Where it ended.</summary>
    public Vector3 AimPoint { get; private set; }

    /// <summary>Once a use; guns do it as soon as they have aimed it.</summary>
    public void Cast()
    {
        if (!firstUpdate)
            return;
        firstUpdate = false;
        if (Meets(Mask, out var hit) && (!IsOwnLimb(hit.Collider) || Meets(Mask & ~(1 << Layers.Silhouette), out hit)))
            Arrive(hit);
        else
            Vanish();
        if (Trail.Exists())
            (Trail.points[0], Trail.points[1]) = (Transform.Position, AimPoint);
        if (!TryFind(out Poolable? poolable))
            Object.Destroy(LifeTime);
        else if (poolable.autoPushTime <= 0)
            poolable.UpdatePushTime(LifeTime);
    }

    protected override void OnEnabled() => firstUpdate = true;

    protected override void OnFrame() => Cast();

    /// <summary>Past the player's eye, which feels water.</summary>
    bool Meets(int mask, out RayHit hit) => MeetsFrom(Transform.Position, mask, out hit)
        && (hit.Collider.Object.Tag != Tags.MainCamera || MeetsFrom(hit.Point + Transform.Forward * 0.01f, mask, out hit));

    bool MeetsFrom(Vector3 place, int mask, out RayHit hit) => PhysicsQuery.Ray(place, Transform.Forward, out hit, Range, mask);

    /// <summary>Whoever bends over his gun holds his arms before it.</summary>
    bool IsOwnLimb(Collider met) => IsLimb(met) && Source.OrNull() is { } source && met.Object.IsBelow(source);

    static bool IsLimb(Collider met) => met.Object.Layer == Layers.Silhouette;

    void Arrive(RayHit hit)
    {
        AimPoint = hit.Point;
        var who = WhoIs.Resolve(hit.Collider, WhoIs.Masks.BulletImpactResolving);
        if (!who.IsEmpty && hit.Collider.TryFind(out FragmentablePart? window))
        {
            window.Hit(hit.Point, hit.Normal, Damage);
            return;
        }
        if (who.Compare(WhoIs.Entities.Player) && IsEvaded())
            return;
        Hurt(who, hit.Collider);
        ShowImpact(hit, who.IsEmpty ? Surfaces.At(hit) : who);
    }

    void Vanish()
    {
        AimPoint = Transform.Position + Transform.Forward * Range;
        if (Explosion.Exists() && Pooler.Exists())
            HandOn(smartPooler!.Pop(Explosion, AimPoint, Transform.Rotation));
    }

    static bool IsEvaded()
    {
        var chance = ServiceLocator.GetPlayerModel().Agent.GetAttributeValuePercentual(AttributeType.BulletEvadeChance);
        return chance > 0 && Chance.Value <= chance;
    }

    void Hurt(WhoIsResult who, Collider collider)
    {
        Victims.Of(who, collider).OrNull()?.ApplyDamage(Damage, DamageTypes.Shot, Owner);
        if ((IsLimb(collider) ? collider.FindAbove<RagdollHelper>() : collider.Find<RagdollHelper>()).OrNull() is { } body)
            body.AddForceBody(Object.Name.StartsWith(ShotgunBullet, StringComparison.Ordinal) ? Damage * ShotgunPush : Damage);
    }

    static bool IsHard(WhoIsResult who) => who.IsEmpty || who.Compare(WhoIs.Masks.AllVehicles)
        || who.Compare(WhoIs.Entities.Breakable) || who.Compare(WhoIs.Entities.FallenVehiclePart);

    void ShowImpact(RayHit hit, WhoIsResult who)
    {
        var template = ImpactTemplateHelper.ResolveImpactTemplate(hit.Collider, Explosion, impactScheme, who, emitImpactParticles);
        if (!template.Exists() || !Pooler.Exists())
            return;
        var impact = smartPooler!.Pop(template, hit.Point, Maths.LookRotation(hit.Normal));
        impact.SetParent(hit.Collider.Object);
        HandOn(impact);
        if (hole.Exists() && IsHard(who))
            smartPooler.Pop(hole, hit.Point, impact.Transform.Rotation).SetParent(hit.Collider.Object);
    }
}
