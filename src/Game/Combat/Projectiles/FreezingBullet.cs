/*
 * Bursts once a use, then stays behind, halted, while its ice lasts. OnCreated hands the settings
 * to the explosion, OnEnabled makes the bullet ready to fly, and the first physics step sets its
 * time limit and spares the shooter. A collision, a vehicle's trigger or a silhouette leads to
 * Explode, which starts the explosion; its victims come back through OnExplosionHit. OnDisabled
 * undoes the ice and the ignored collisions.
 */
namespace App.Weapons;

/// <summary>
/// Bursts into frost at the first thing it meets. Vehicles stand still and riders fall off for as long as the ice lasts; people are
/// locked up in it.
/// </summary>
public sealed class FreezingBullet : DamageBase
{
    /// <summary>For people; carries an <see cref="AbilityEffect"/>.</summary>
    public GameplayEffect? frozenEffect;

    /// <summary>For everything else.</summary>
    public AddMaterialOnHitEffect? effectTemplate;
    public ProgressiveExplosion? explosion;
    public AudioClip? m_ExplosionAudioClip;

    /// <summary>Metres.</summary>
    public float m_Radius = 10;

    /// <summary>Seconds.</summary>
    public float m_ParalyzeDuration = 3;
    public bool m_IsAllowedDetectFragmentablePart = true;
    public float m_FragmentPartExplosionForce = 50, m_FragmentPartExplosionRadius = 5;
    public bool m_IsAllowedDetectVegetation = true;
    public float m_VegetationExplostionForce = 100, m_VegetationRadius = 5;
    public bool m_IsAllowedDetectProjectilImpact = true;
    public ProjectileImpactScheme? m_ImpactScheme;

    /// <summary>Seconds after which one that meets nothing is gone.</summary>
    const float LifeTime = 5;

    readonly IceCoat ice = new();
    readonly List<Collider> spared = [];
    AudioSource? m_AudioSource;
    MoverMissile? mover;
    Body? body;
    /// <summary>
    /// Both count for one use: the first lets Explode through once, the second lets the setup in
    /// OnPhysicsStep run once.
    /// </summary>
    bool m_IsActivated, isReady;

    public void Explode()
    {
        if (m_IsActivated)
            return;
        m_IsActivated = true;
        Fly(false);
        if (explosion.Exists())
        {
            explosion.Object.Active = true;
            explosion.Explode(Transform.Position, Object);
        }
        if (m_ExplosionAudioClip is not null)
            m_AudioSource.OrNull()?.PlayOneShot(m_ExplosionAudioClip);
        // The bullet has to outlive its burst, because OnDisabled melts the ice.
        Object.Release(m_ParalyzeDuration);
    }

    /// <summary>
    /// The explosion gets its values once, here, so fields assigned later don't reach it. Without
    /// an explosion the bullet still halts and vanishes, but freezes nobody.
    /// </summary>
    protected override void OnCreated()
    {
        (m_AudioSource, mover, body) = (Find<AudioSource>(), Find<MoverMissile>(), Find<Body>());
        if (!explosion.Exists())
            return;
        (explosion.Radius, explosion.TargetHit) = (m_Radius, OnExplosionHit);
        explosion.IsAllowedDetectFragmentablePart = m_IsAllowedDetectFragmentablePart;
        (explosion.FragmentPartExplosionForce, explosion.FragmentPartExplosionRadius) =
            (m_FragmentPartExplosionForce, m_FragmentPartExplosionRadius);
        explosion.IsAllowedDetectVegetation = m_IsAllowedDetectVegetation;
        (explosion.VegetationExplostionForce, explosion.VegetationRadius) = (m_VegetationExplostionForce, m_VegetationRadius);
        (explosion.IsAllowedDetectProjectilImpact, explosion.ImpactScheme) = (m_IsAllowedDetectProjectilImpact, m_ImpactScheme);
    }

    protected override void OnEnabled()
    {
        // A pooled bullet comes back as its last use left it: burst, halted and with the explosion
        // switched on.
        m_IsActivated = isReady = false;
        Fly(true);
        explosion.OrNull()?.Object.Active = false;
    }

    /// <summary>The ice lasts as long as the projectile; somebody else may fire it next.</summary>
    protected override void OnDisabled()
    {
        ice.Melt();
        // Colliders destroyed since the shot are skipped; for the rest the pair collides again.
        if (TryFind(out Collider? own))
            foreach (var collider in spared)
                if (collider.Exists())
                    own.IgnoreCollision(collider, ignore: false);
        spared.Clear();
    }

    protected override void OnPhysicsStep()
    {
        if (!m_IsActivated && ReachSilhouette())
            Explode();
        if (isReady)
            return;
        isReady = true;
        // Only now it has been told who fired it.
        Object.Release(LifeTime);
        if (Source.OrNull() is not { } source || !TryFind(out Collider? own))
            return;
        // Any collision sets the bullet off, so it must pass through its shooter's colliders.
        // Inactive ones are included, as they may be switched on during the flight.
        source.FindAllBelow(spared, includeInactive: true);
        foreach (var collider in spared)
            own.IgnoreCollision(collider);
    }

    protected override void OnTriggerEnter(Contact contact)
    {
        // Triggers of anything but a street vehicle that meets the damage check are flown through.
        if (!m_IsActivated && WhoIs.Resolve(contact.Other, WhoIs.Masks.AllStreetVehicles).GameObject.OrNull() is { } vehicle
            && DoDamageCheck(vehicle))
            Explode();
    }

    protected override void OnCollisionEnter(Collision collision) => Explode();

    /// <summary>
    /// Halting switches the motor off too, because an enabled MoverMissile sets the velocity again
    /// at each physics step. The halted body is kinematic and without collisions, so it stays put
    /// and meets nothing.
    /// </summary>
    void Fly(bool isFlying)
    {
        mover.OrNull()?.Enabled = isFlying;
        Effect.SetActiveSafe(isFlying);
        if (!body.Exists())
            return;
        if (!isFlying)
            body.Velocity = Vector3.Zero;
        (body.isKinematic, body.detectCollisions) = (!isFlying, isFlying);
    }

    /// <summary>
    /// Enemies are locked in ice, the player is left alone, and anything else is coated and
    /// paralysed.
    /// </summary>
    void OnExplosionHit(Health target)
    {
        var thing = target.Object;
        if (thing.Tag == Tags.Enemy)
            FreezeHuman(thing);
        else if (thing.Tag != Tags.Player)
        {
            if (WhoIs.CompareGameObject(thing, WhoIs.Masks.AllVehicles))
                TryKickOffDriver(thing);
            ApplyFreezeMaterial(thing);
            Paralyze(thing);
        }
    }

    void FreezeHuman(SceneObject target) => IceCoat.Freeze(target, frozenEffect, Owner.OrNull() ?? Object);

    void ApplyFreezeMaterial(SceneObject target) => ice.Cover(target, effectTemplate);

    void Paralyze(SceneObject target) => IceCoat.Paralyze(target, m_ParalyzeDuration);

    /// <summary>Riders fall off; whoever sits in a car stays there.</summary>
    static void TryKickOffDriver(SceneObject target)
    {
        // A bike loses its rider whatever its mode, another street vehicle only in AI mode. With
        // no modes helper the comparison sees null and the driver stays.
        if (target.TryFind(out VehicleComponents? vehicle) && (vehicle.type == VehicleType.Bike
            || vehicle.IsStreetVehicle && vehicle.streetVehicleModesHelper.OrNull()?.Mode == StreetVehicleMode.AI))
            vehicle.KickOffCurrentDriver(relocateCharacter: true, relocateForward: true);
    }
}
