namespace App.Powers;

/// <summary>Burns people, cuts cars open and sets trees on fire.</summary>
public sealed class LaserBeam : Beam
{
    /// <summary>What a vehicle and its windows take of the damage.</summary>
    const float VehicleShare = 0.1f, PartShare = 2;

    protected override void OnTriggerStay(Contact contact)
    {
        var (hit, owner) = (contact.Other, Owner.Exists() ? Owner.Transform : Transform);
        _ = LaserHits.TryHit(hit, WhoIs.Entities.RagdollableEnemy, Damage, struck)
            || LaserHits.TryHit(hit, WhoIs.Entities.Boss, Damage, struck)
            || LaserHits.TryHitRider(hit, Damage, struck)
            || LaserHits.TryHitVehicle(hit, owner, Damage * VehicleShare, Damage * PartShare)
            || LaserHits.TryHitTrain(hit, Damage * VehicleShare, struck)
            || LaserHits.TryHitVegetation(hit)
            || LaserHits.TryHitPart(FragmentablePart.TryGetFragmentablePart(hit), owner, Damage * PartShare)
            || LaserHits.TryHitBreakableItem(hit)
            || LaserHits.TryRedierctHit(hit, Damage);
    }
}
