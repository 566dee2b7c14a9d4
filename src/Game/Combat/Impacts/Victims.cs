namespace App.Weapons;

static class Victims
{
    /// <summary>Whom a hit on this hurts. Somebody who lies limp is met limb by limb.</summary>
    public static Health? Of(WhoIsResult who) =>
        who.Compare(WhoIs.Entities.RagdollPart) ? who.Transform.OrNull()?.FindAbove<Health>() : who.Transform.OrNull()?.Find<Health>();
}
