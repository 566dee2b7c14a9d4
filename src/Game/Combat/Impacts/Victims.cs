namespace App.Weapons;

static class Victims
{
    /// <summary>
    /// Whom a hit on this hurts. Somebody who lies limp is met limb by limb. A train is no vehicle to ropes and storms, but breaks.
    /// </summary>
    public static Health? Of(WhoIsResult who, Collider met) => who.IsEmpty ? SplineTrainCarManager.HealthOf(met)
        : who.Compare(WhoIs.Entities.RagdollPart) ? who.Transform.OrNull()?.FindAbove<Health>() : who.Transform.OrNull()?.Find<Health>();
}
