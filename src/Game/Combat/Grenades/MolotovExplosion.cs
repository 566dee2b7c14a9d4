/*
 * Turns a bottle into a fire once, by a hard collision or when its timer runs out. Explode makes
 * it intangible and, unless it is under water, swaps the bottle for the flames and goes once
 * through the colliders in the radius: people catch fire, plants burn, windows burst, and certain
 * vehicles are noted in targets. OnUpdate then hurts those at intervals. ResetStates makes the
 * bottle whole again for another use, and enabling it starts the timer anew.
 */
namespace App.Weapons;

/// <summary>A bottle of petrol: it breaks where it lands hard, or after a while, and the place burns.</summary>
public sealed class MolotovExplosion : BaseUnderwaterTrigger, IResetable
{
    /// <summary>In metres.</summary>
    public float explosionRadius = 10;

    /// <summary>Seconds until it bursts wherever it is.</summary>
    public float explosionDelay = 3;

    /// <summary>Newton seconds that break it.</summary>
    public float minimalExplosionImpulse = 5;

    /// <summary>Vehicles that stood in the fire lose so much every so many seconds, wherever they drive.</summary>
    public float damageInterval = 0.5f, damageOverTime = 100;

    /// <summary>The whole bottle, and the fire.</summary>
    public SceneObject unbreakedObject = null!, explosionObject = null!;

    /// <summary>The thrower.</summary>
    public SceneObject? owner;

    /// <summary>
    /// Shared by all bottles and filled, walked and cleared within SetOnFire. Nothing that Reach
    /// sets off may start another SetOnFire at once, since a list must not change during its
    /// foreach.
    /// </summary>
    static readonly List<Collider> around = [];

    readonly DurationTimer explosionTimer = new();
    readonly List<Health> targets = new(8);
    float damageTimer;
    bool isExploded;

    public void Explode()
    {
        if (isExploded)
            return;
        // Set before anything else happens, so that a further call from the timer or a collision
        // returns at once.
        isExploded = true;
        // First, or the bottle itself would be blackened.
        SetSolid(false);
        // Under water the bottle still counts as exploded, but it stays visible, lights nothing,
        // and OnUpdate deals no damage.
        if (!IsUnderWater)
            SetOnFire();
        explosionTimer.Stop();
        damageTimer = damageInterval;
    }

    public void ResetStates()
    {
        isExploded = false;
        owner = null;
        targets.Clear();
        SetSolid(true);
        unbreakedObject.Active = true;
        explosionObject.Active = false;
    }

    protected override void OnEnabled()
    {
        base.OnEnabled();
        explosionTimer.Run(explosionDelay);
    }

    protected override void OnCollisionEnter(Collision collision)
    {
        if (!isExploded && collision.Impulse >= minimalExplosionImpulse && collision.OtherObject != owner)
            Explode();
    }

    protected override void OnUpdate()
    {
        base.OnUpdate();
        if (explosionTimer.Done())
            Explode();
        if (!isExploded || IsUnderWater)
            return;
        damageTimer -= Time.Delta;
        if (damageTimer > 0)
            return;
        // Starts a whole interval again, so a long frame brings one round of damage and not
        // several. With 100 every 0.5 seconds a vehicle loses about 200 a second.
        damageTimer = damageInterval;
        // Backwards, so that removing an entry doesn't make the loop skip the next one.
        for (var i = targets.Count - 1; i >= 0; i--)
        {
            if (targets[i].Exists())
                targets[i].ApplyDamage(damageOverTime, DamageTypes.Explosion, owner);
            // Asked again, because the damage just dealt may have killed or destroyed it.
            if (!targets[i].Exists() || targets[i].Dead())
                targets.RemoveAt(i);
        }
    }

    void SetSolid(bool isSolid)
    {
        if (TryFind(out Body? body))
            body.isKinematic = !isSolid;
        if (TryFind(out Collider? collider))
            collider.isTrigger = !isSolid;
    }

    void SetOnFire()
    {
        PhysicsQuery.OverlapSphere(Transform.Position, explosionRadius, around, Layers.Everything);
        foreach (var collider in around)
            Reach(collider);
        around.Clear();
        unbreakedObject.Active = false;
        // However the bottle fell, its fires lie around it.
        explosionObject.Transform.Rotation = Quaternion.Identity;
        // Switched on before its decals are looked up, as that search doesn't ask for inactive
        // ones.
        explosionObject.Active = true;
        foreach (var fire in explosionObject.FindAllBelow<DecalInstanced>())
            fire.Ignition();
    }

    void Reach(Collider collider)
    {
        // Comes before the lookup, so that a window bursts even if its collider belongs to nothing
        // that WhoIs finds.
        BurstWindow(FragmentablePart.TryGetFragmentablePart(collider), collider);
        var found = WhoIs.Resolve(collider, WhoIs.Masks.MolotovExplosion);
        if (found.IsEmpty)
            return;
        if (found.Compare(WhoIs.Masks.AllRagdollableHumans))
            Ignite(found.GameObject);
        else if (found.Compare(WhoIs.Entities.DestroyableVegetation))
            Plants.At(collider).OrNull()?.Burn();
        else if (found.Transform!.TryFind(out VehicleComponents? vehicle))
            ReachVehicle(vehicle, collider);
    }

    void ReachVehicle(VehicleComponents vehicle, Collider collider)
    {
        if (collider.Object.Tag == Tags.VehicleCollider)
            BurstWindow(collider.Find<FragmentablePart>(), collider);
        Ignite(vehicle.GetPersonByCollider(collider));
        // A vehicle with several colliders in the radius is entered once; otherwise three of them
        // would triple its damage. Street vehicles are left out of the lasting damage, though
        // their windows and people are still reached.
        if (!vehicle.IsStreetVehicle && vehicle.TryFind(out Health? health))
            targets.AddUnique(health);
    }

    void Ignite(SceneObject? person) =>
        person.OrNull()?.Find<HumanFireManager>().OrNull()?.StartFire(owner, acidType: false);

    void BurstWindow(FragmentablePart? window, Collider at) =>
        window.OrNull()?.Explode(Transform.Position - at.Transform.Position, 1);
}
