/*
 * Hurts whoever and whatever stays inside a trigger sphere while the storm rages. OnInitialized
 * sizes the sphere and leaves it off, subclasses switch it on through IsRaging when their casting
 * is done, and deactivation switches it off. OnTriggerStay resolves each contact to a person or a
 * vehicle, and checkedTransforms, emptied each physics step, keeps shocks and vehicle damage to
 * one for each body. The owner's death or his fall into a ragdoll ends the storm.
 */
namespace App.Powers;

/// <summary>A ball of lightning: whoever stands in it gets shocks, and cars suffer. Its owner is spared with what he rides.</summary>
public abstract class StormBase : Ability
{
    /// <summary>What a second in it does to a driver, who burns from 1 on, and to his vehicle.</summary>
    const float HumanHeatSpeed = 0.5f, VehicleDamagePerSec = 100;

    /// <summary>Each body once a physics step, however many colliders it has.</summary>
    readonly HashSet<Transform> checkedTransforms = [];

    RagdollHelper? ragdollHelper;
    SphereCollider targetDetector = null!;

    /// <summary>
    /// The collider's own switch is the state, so this can't be used before OnInitialized has found
    /// the collider.
    /// </summary>
    protected bool IsRaging
    {
        get => targetDetector.Enabled;
        set => targetDetector.Enabled = value;
    }

    protected override void OnInitialized()
    {
        ragdollHelper = Owner.Find<RagdollHelper>();
        targetDetector = Find<SphereCollider>()!;
        targetDetector.radius = GetFinalRadius();
        IsRaging = false;
    }

    protected override void OnActivated(Vector3 position)
    {
        IsRaging = false;
        // Paired with the removal in OnDeactivated; without that, a later activation would add the
        // handler a second time.
        if (ragdollHelper.Exists())
            ragdollHelper.OnRaggdolled += OnPlayerRagdollEvent;
    }

    protected override void OnDeactivated()
    {
        base.OnDeactivated();
        IsRaging = false;
        if (ragdollHelper.Exists())
            ragdollHelper.OnRaggdolled -= OnPlayerRagdollEvent;
    }

    protected override void OnOwnerDied() => Deactivate();

    protected override void OnPhysicsStep() => checkedTransforms.Clear();

    protected override void OnTriggerStay(Contact contact)
    {
        var collider = contact.Other;
        if (collider.Object.Tag == Tags.Player)
            return;
        var found = WhoIs.Resolve(collider, WhoIs.Masks.Flamethrower);
        // Spares the owner and also whatever he sits in or on, since he is below it in the
        // hierarchy.
        if (found.IsEmpty || Owner.IsBelow(found.GameObject!))
            return;
        // Comes before the early return because a vehicle's further colliders may still lead to a
        // person in it; isNew tells the lookup whether this is the first of them.
        var isNew = checkedTransforms.Add(found.Transform!);
        if (found.Transform!.TryFind(out VehicleComponents? vehicle))
            vehicle.GetPersonByCollider(collider, isNew).OrNull()?.Find<HumanFireManager>().OrNull()
                ?.Heat(HumanHeatSpeed * Time.PhysicsStep, Owner);
        if (!isNew)
            return;
        // Rates are for a second and scaled to the step: at 0.02 seconds a vehicle loses 100 *
        // 0.02 = 2 points each step.
        if (found.Compare(WhoIs.Masks.AllRagdollableHumans))
            Shock(found.GameObject!);
        else if (found.Compare(WhoIs.Masks.AllVehicles))
            found.GameObject!.Find<Health>().OrNull()?.ApplyDamage(VehicleDamagePerSec * Time.PhysicsStep, 0, Owner);
    }

    /// <summary>Hit points a second.</summary>
    protected abstract float DamageTo(Health person);

    protected virtual void ReportTarget(Health? health) { }

    void Shock(SceneObject person)
    {
        if (person.TryFind(out RagdollHelper? ragdoll) && !ragdoll.VeryRagdolled)
            ragdoll.Ragdolled = true;
        var health = person.Find<Health>();
        if (health.Exists() && person.TryFind(out HumanFireManager? fire))
            fire.StartElectricity(Owner, DamageTo(health) * Time.PhysicsStep);
        // Reported even when health is null, so overrides have to cope with that.
        ReportTarget(health);
    }

    void OnPlayerRagdollEvent(bool isRagdolled)
    {
        if (isRagdolled)
            Deactivate();
    }
}
