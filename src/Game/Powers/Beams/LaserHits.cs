namespace App.Powers;

/// <summary>What a hot ray does to the things in it. Each answers whether the collider was one of its own.</summary>
static class LaserHits
{
    /// <summary>Newton seconds; a car in the ray shakes in every other step.</summary>
    const float Shaking = 250;

    /// <param name="struck">Those who were hit in this step already: somebody who lies in the ray has many limbs in it.</param>
    public static bool TryHit(Collider collider, WhoIsItemDefinition kind, float damage, HashSet<Transform> struck) =>
        WhoIs.Resolve(collider, kind, struck) is { IsEmpty: false } found && TryApplyDamage(found.GameObject!, damage);

    /// <summary>Somebody who rides in the open has no collider of his own.</summary>
    public static SceneObject? FindRider(Collider collider, HashSet<Transform> struck) =>
        WhoIs.Resolve(collider, WhoIs.Masks.AllVehicles) is { IsEmpty: false } found
        && found.GameObject!.TryFind(out VehicleComponents? vehicle) && vehicle.IsOpen
        && vehicle.GetPersonByCollider(collider).OrNull() is { } rider
        && WhoIs.CompareGameObject(rider, WhoIs.Entities.RagdollableEnemy, struck) ? rider : null;

    public static bool TryHitRider(Collider collider, float damage, HashSet<Transform> struck) =>
        FindRider(collider, struck).OrNull() is { } rider && TryApplyDamage(rider, damage);

    public static bool TryHitVehicle(Collider collider, Transform owner, float damage, float partDamage)
    {
        if (WhoIs.Resolve(collider, WhoIs.Entities.Vehicle) is not { IsEmpty: false } vehicle)
            return false;
        if (TryHitPart(collider.Find<FragmentablePart>(), owner, partDamage))
            return true;
        if (!TryApplyDamage(vehicle.GameObject!, damage))
            return false;
        if (Chance.OneIn(2))
            vehicle.GameObject!.Send("AddForceVehicle", Shaking);
        return true;
    }

    public static bool TryHitTrain(Collider collider, float damage, HashSet<Transform> struck)
    {
        if (SplineTrainCarManager.HealthOf(collider).OrNull() is not { } car)
            return false;
        if (struck.Add(car.Transform))
            car.ApplyNamelessDamage(damage, DamageTypes.Laser);
        return true;
    }

    public static bool TryHitVegetation(Collider collider)
    {
        if (!WhoIs.Compare(collider, WhoIs.Masks.Burnable))
            return false;
        Plants.At(collider).OrNull()?.Burn();
        return true;
    }

    /// <summary>Windows.</summary>
    public static bool TryHitPart(FragmentablePart? part, Transform owner, float damage)
    {
        if (!part.Exists())
            return false;
        var place = part.Transform.TransformPoint(part.SpawnPosition);
        part.Hit(place, owner.Position - place, damage);
        return true;
    }

    public static bool TryHitBreakableItem(Collider collider, bool isHot = true)
    {
        if (WhoIs.Resolve(collider, WhoIs.Entities.Breakable) is not { IsEmpty: false } prop)
            return false;
        prop.GameObject!.Find<BreakableItemInstantiate>().OrNull()?.OnLaserDamage();
        prop.GameObject!.Find<BreakableItem>().OrNull()?.OnLaserDamage(isHot);
        return true;
    }

    /// <summary>Parts of machines that name somebody else.</summary>
    public static bool TryRedierctHit(Collider collider, float damage)
    {
        if (collider.Object.Layer != Layers.Impact || !collider.TryFind(out ApplyDamageRedirect? redirect))
            return false;
        redirect.GetHealth().OrNull()?.ApplyNamelessDamage(damage, DamageTypes.Laser);
        return true;
    }

    public static bool TryApplyDamage(SceneObject target, float damage)
    {
        if (target.Find<Health>().OrNull() is not { } health)
            return false;
        health.ApplyNamelessDamage(damage, DamageTypes.Laser);
        return true;
    }
}
