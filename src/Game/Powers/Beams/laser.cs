namespace App.Powers;

#pragma warning disable CS8981 // The compiler warns of names in small letters alone: it may want them for itself one day.

/// <summary>A ray of the eyes. It never hurts the hero when it is his own.</summary>
public sealed class laser : Component
{
    /// <summary>Hit points in each physics step.</summary>
    const float EnemyDamage = 30, VehicleDamage = 5, PartDamage = 70, PlayerDamage = 15;

    readonly HashSet<Transform> struck = [];
    Transform owner = null!;
    bool isPlayerOwner;

    protected override void OnFirstFrame()
    {
        // The hero himself may hang below something, such as a vehicle.
        isPlayerOwner = TryFindAbove(out PlayerController? hero);
        owner = isPlayerOwner ? hero!.Transform : Object.Root.Transform;
    }

    protected override void OnPhysicsStep() => struck.Clear();

    protected override void OnTriggerStay(Contact contact)
    {
        var hit = contact.Other;
        _ = LaserHits.TryHit(hit, WhoIs.Entities.RagdollableEnemy, EnemyDamage, struck)
            || LaserHits.TryHitRider(hit, EnemyDamage, struck)
            || LaserHits.TryHitVehicle(hit, owner, VehicleDamage, PartDamage)
            || LaserHits.TryHitTrain(hit, VehicleDamage, struck)
            || LaserHits.TryHitVegetation(hit)
            || LaserHits.TryHitBreakableItem(hit)
            || LaserHits.TryRedierctHit(hit, PartDamage)
            || !isPlayerOwner && LaserHits.TryHit(hit, WhoIs.Entities.Player, PlayerDamage, struck);
    }
}
