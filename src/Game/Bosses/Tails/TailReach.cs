/*
 * Keeps the living characters, animals and vehicles that a boss's tail can pick from. Enter and
 * Leave follow single contacts with the zone, while RevalidateTargets throws the list away and
 * fills it anew from a physics query. Whoever is listed has DropDead hooked to OnDie, so entries
 * must come and go through Add, Remove and Clear. Choose indexes the list directly and needs
 * IsEmpty to be false.
 */
namespace App.Bosses;

/// <summary>Whom a tail could grab.</summary>
sealed class TailReach(BossTailController tail, BoxCollider zone, Health boss)
{
    /// <summary>While somebody only walks in, and when the tail looks around.</summary>
    const int MostByContact = 4, Most = 8;

    static readonly WhoIsItemDefinition[] targetsDef =
        WhoIsMasks.MergeMasks(WhoIs.Masks.AllHumans, WhoIs.Masks.AllAnimals, WhoIs.Masks.AllVehicles);

    readonly List<Health> targets = new(Most);
    readonly Collider[] rayCastResults = new Collider[64];

    public bool IsEmpty => targets.Count == 0;

    public bool Contains(Health target) => targets.Contains(target);

    /// <summary>The first or the last, with even chances.</summary>
    public Health Choose() => Chance.Value > 0.5f ? targets[0] : targets[^1];

    public void Enter(Collider collider)
    {
        // With four listed a newcomer is ignored; only a rebuild can fill places five to eight.
        if (targets.Count < MostByContact && !WhoIs.Resolve(collider, targetsDef).IsEmpty)
            Add(collider.Object);
    }

    public void Leave(Collider collider)
    {
        if (collider.Find<Health>().OrNull() is { } health)
            Remove(health);
    }

    public void Remove(Health health)
    {
        // Unhooks only if the health was really listed, so a repeated call does nothing.
        if (targets.Remove(health))
            health.OnDie -= DropDead;
    }

    public void RevalidateTargets()
    {
        Clear();
        var bounds = zone.Bounds;
        var count = PhysicsQuery.OverlapBox(bounds.Center, bounds.Extents, Quaternion.Identity, rayCastResults, Layers.Everything);
        // Several colliders of one body take one place, because Add refuses duplicates.
        for (var i = 0; i < count && targets.Count < Most; i++)
            if (rayCastResults[i].Object != tail.Object && WhoIs.Resolve(rayCastResults[i], targetsDef).GameObject.OrNull() is { } found)
                Add(found);
        // Later slots are already empty; clearing these stops the buffer from holding on to scene
        // objects.
        Array.Clear(rayCastResults, 0, count);
    }

    void Clear()
    {
        foreach (var target in targets)
            target.OnDie -= DropDead;
        targets.Clear();
    }

    void Add(SceneObject found)
    {
        // AddUnique stands last, so OnDie is hooked once for each entry.
        if (found.Find<Health>().OrNull() is { } health && !health.Dead() && health != boss && !found.Find<WreckDestroyer>().Exists()
            && targets.AddUnique(health))
            health.OnDie += DropDead;
    }

    void DropDead(SceneObject? killer, int damageType)
    {
        // Backwards, because Remove shifts the later entries down: dropping index 2 leaves 1 and 0
        // in place.
        for (var i = targets.Count - 1; i >= 0; i--)
            if (!targets[i].Exists() || targets[i].Dead())
                Remove(targets[i]);
    }
}
