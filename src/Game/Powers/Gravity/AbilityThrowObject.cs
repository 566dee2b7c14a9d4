/*
 * Lifts one body at a time and hurls it away when the power ends. Activation puts the aimed one,
 * or the rider of an aimed vehicle, into one of two reused targets, to which the target field then
 * points. Physics steps drive it; deactivation seeks a second aim, throws, and arms the hit that
 * hurts both sides. The field stays set during the flight, which blocks a new start and keeps the
 * object awake until the body is released.
 */
namespace App.Powers;

/// <summary>Takes whom or what one aims at into the air, and hurls it at the next.</summary>
public sealed class AbilityThrowObject : Ability
{
    const float FallSeconds = 2, GroundDepth = 50;

    /// <summary>Layers that are searched.</summary>
    public int layerMask = 1 << Layers.Impact | 1 << Layers.Enemy;

    /// <summary>Shares of their full health that the thrown one and the one he hits lose.</summary>
    public float humanImpactDamage = 0.5f, vehicleImpactDamage = 0.25f;
    /// <summary>
    /// GravityTarget multiplies these by the strength of gravity to get a velocity: at 9.81, a lift
    /// of 1.5 means about 14.7 m/s upward.
    /// </summary>
    public float vehicleLiftForceMultiplier = 3, humanLiftForceMultiplier = 1.5f, riderLiftForceMultiplier = 1.5f;
    public float vehicleThrowForceMultiplier = 5, humanThrowForceMultiplier = 4;

    /// <summary>Seconds in the air before it can be thrown.</summary>
    public float throwReadyDuration = 0.5f;

    /// <summary>Metres beside the middle of the view.</summary>
    public float targetSelectionRadius = 1.5f;

    /// <summary>Metres around the ground below it in which somebody is found to throw it at.</summary>
    public float throwRadius = 15;
    public AbilitySounds sounds = new();

    /// <summary>Shown around whatever is held.</summary>
    public SceneObject? grip;

    static readonly WhoIsItemDefinition[] vehiclesAndHumans = WhoIsMasks.MergeMasks(WhoIs.Masks.AllHumans, WhoIs.Masks.AllVehicles);

    readonly List<RayHit> hits = new(20);
    readonly List<Collider> colliders = new(64);
    readonly DurationTimer throwReadyTimer = new();
    HumanGravityTarget humanTarget = null!;
    VehicleGravityTarget vehicleTarget = null!;
    GravityTarget? target;

    protected override void OnInitialized()
    {
        // With ground and climbable surfaces included, a throw that misses everybody can still end
        // in a hit. The targets keep this mask, so a later change of layerMask affects the
        // searches alone.
        var hitMask = layerMask | 1 << Layers.Climbable | 1 << Layers.Ground;
        humanTarget = new(sounds.HumanImpacts) { HitMask = hitMask };
        vehicleTarget = new(sounds.VehicleImpacts) { HitMask = hitMask };
    }

    /// <summary>
    /// Both targets are reused: a new owner given to one still in flight would reset it in mid-air.
    /// </summary>
    protected override bool CanActivate() => target is null && base.CanActivate() && FindAimed().Exists();

    protected override void OnActivated(Vector3 position)
    {
        // The aim is searched afresh and may be gone by now. Then target stays null, and the next
        // physics step ends the power.
        if (FindAimed().OrNull() is not { } aimed)
            return;
        // A ridden vehicle loses its rider and isn't lifted itself.
        if (!aimed.TryFind(out VehicleComponents? _))
            Hold(humanTarget, aimed, humanLiftForceMultiplier);
        else if (ThrownRiders.ThrowOff(aimed).OrNull() is { } rider)
            Hold(humanTarget, rider, riderLiftForceMultiplier);
        else
            Hold(vehicleTarget, aimed, vehicleLiftForceMultiplier);
    }

    protected override bool CanDeactivate() => target is null || throwReadyTimer.Done();

    /// <summary>The object stays awake: what flies is watched until it is released.</summary>
    protected override void OnDeactivated()
    {
        if (target is not { Rigidbody: { } body } || !body.Exists())
            return;
        var aim = FindAimed();
        // The held body may itself be found as the aim. In that case, or if the aim is beyond the
        // final radius, somebody near the ground beneath the body is sought instead.
        if (!aim.Exists() || aim == target.Owner
            || Vector3.Distance(aim.Whereabouts, body.Transform.Position) > GetFinalRadius())
            aim = FindBelow(body.Transform.Position);
        var way = aim.Exists() ? aim.Whereabouts + Vector3.UnitY - body.Transform.Position : -Vector3.UnitY;
        // A hit doesn't release the body; the timer started here does.
        target.Fall(FallSeconds);
        target.Throw(Maths.SafeNormalize(way), target is HumanGravityTarget ? humanThrowForceMultiplier : vehicleThrowForceMultiplier);
        // Set only now, so that knocks while it is held hurt nobody.
        target.CollisionHit = Hit;
        target.PlayRandom(sounds.Throws);
        throwReadyTimer.Stop();
    }

    protected override void OnOwnerDied() => Deactivate();

    protected override float GetEnergyConsumationModifier() =>
        PlayerOwner.GetAttributeValuePercentual(AttributeType.AntigravitationEnergyCost);

    protected override void OnPhysicsStep()
    {
        // Winding down takes one stage per step: a released target is cleared, then a power still
        // running is ended, then the object sleeps.
        if (target is { IsActive: true })
            target.Update(Time.PhysicsStep);
        else if (target is not null)
            target = null;
        else if (IsRunning)
            Deactivate();
        else
            Object.Active = false;
    }

    protected override void OnFrame()
    {
        var held = target?.Rigidbody;
        grip.SetActiveSafe(held.Exists());
        if (held.Exists())
            grip!.Transform.Position = held.WorldCenterOfMass;
    }

    protected override void OnDestroyed() => target?.Deactivate();

    void Hold(GravityTarget target, SceneObject body, float lift)
    {
        this.target = target;
        // Must precede Lift, because setting the owner wipes what the target kept from last time.
        // If it has no Rigidbody afterwards, Lift does nothing, the target stays inactive and the
        // next step drops it.
        target.Owner = body;
        target.Lift(lift);
        target.PlayRandom(target is HumanGravityTarget ? target.KillSounds : target.ImpactSounds);
        throwReadyTimer.Run(throwReadyDuration);
    }

    /// <summary>The one nearest to the owner of all that stand in the middle of the view.</summary>
    SceneObject? FindAimed()
    {
        if (ServiceLocator.GetCamera().OrNull() is not { } view)
            return null;
        PhysicsQuery.SphereCastAll(view.Transform.Position, targetSelectionRadius, view.Transform.Forward, hits, GetFinalRange(), layerMask,
            Triggers.Ignore);
        SceneObject? nearest = null;
        foreach (var hit in hits)
            if (Resolve(hit.Collider).OrNull() is { } found && (!nearest.Exists() || IsNearer(found, nearest, OwnersPlace)))
                nearest = found;
        return nearest;
    }

    /// <summary>Somebody near the ground under a place.</summary>
    SceneObject? FindBelow(Vector3 place)
    {
        // With no ground within GroundDepth nobody is sought, and the throw goes straight down.
        if (!PhysicsQuery.Ray(place, -Vector3.UnitY, out var ground, GroundDepth, 1 << Layers.Climbable | 1 << Layers.Ground,
            Triggers.Ignore))
            return null;
        PhysicsQuery.OverlapSphere(ground.Point, throwRadius, colliders, layerMask, Triggers.Ignore);
        SceneObject? nearest = null;
        // The held one is left out, or it would be thrown at itself; this needs target to be set,
        // as OnDeactivated has checked.
        foreach (var collider in colliders)
            if (Resolve(collider).OrNull() is { } found && found != target!.Owner
                && (!nearest.Exists() || IsNearer(found, nearest, ground.Point)))
                nearest = found;
        return nearest;
    }

    /// <summary>Somebody who lies counts only while he lives, and the owner's own vehicle doesn't.</summary>
    SceneObject? Resolve(Collider collider)
    {
        var found = WhoIs.Resolve(collider, vehiclesAndHumans).GameObject;
        if (!found.Exists())
        {
            found = WhoIs.Resolve(collider, WhoIs.Masks.AllRagdollableHumans).GameObject;
            if (!found.Exists() || !found.TryFind(out Health? health) || health.Dead())
                return null;
        }
        return Owner.IsBelow(found) ? null : found;
    }

    /// <summary>
    /// Strictly nearer, so further colliders of a body already chosen change nothing.
    /// </summary>
    static bool IsNearer(SceneObject one, SceneObject other, Vector3 to) =>
        Vector3.DistanceSquared(one.Whereabouts, to) < Vector3.DistanceSquared(other.Whereabouts, to);

    void Hit(GravityTarget thrown, Collision collision)
    {
        // Arms and legs knock against their own body.
        if (collision.Other.Object.IsBelow(thrown.Owner!))
            return;
        // Only the first foreign contact counts. The return above comes earlier, so a knock
        // against itself doesn't use it up.
        thrown.CollisionHit = null;
        thrown.PlayRandom(thrown.ImpactSounds);
        thrown.PlayRandom(thrown.KillSounds);
        // A human with 100 health thrown at a vehicle with 400 loses 50, and the vehicle 400 *
        // 0.25 = 100.
        thrown.Hurt(thrown is HumanGravityTarget ? humanImpactDamage : vehicleImpactDamage, null);
        if (WhoIs.Resolve(collision.Other, WhoIs.Masks.AllVehicles).GameObject.OrNull() is { } vehicle)
            Hurt(vehicle, vehicleImpactDamage);
        else if (Resolve(collision.Other).OrNull() is { } human)
            Hurt(human, humanImpactDamage);
    }

    void Hurt(SceneObject victim, float share)
    {
        if (victim.TryFind(out Health? health))
            health.ApplyDamage(health.MaxHealth * share, damageType: 0, Owner);
    }
}
