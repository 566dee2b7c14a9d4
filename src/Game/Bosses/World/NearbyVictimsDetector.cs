namespace App.Bosses;

/// <summary>The boss turns on whoever comes too close, once in his life.</summary>
public sealed class NearbyVictimsDetector : Component
{
    readonly HashSet<Transform> usedTransforms = [];
    BossAIController owner = null!;

    protected override void OnCreated() => owner = FindAbove<BossAIController>()!;

    protected override void OnTriggerEnter(Contact contact)
    {
        if (!owner.CannotInterrupAnimation
            && WhoIs.Resolve(contact.Other, WhoIs.Masks.BossVictims, usedTransforms).GameObject.OrNull() is { } victim)
            owner.AttackOneTime(victim);
    }
}
