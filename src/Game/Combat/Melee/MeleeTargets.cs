namespace App.Weapons;

/// <summary>Finds whom a swung weapon can reach: people who stand or lie, riders, and what they ride on.</summary>
static class MeleeTargets
{
    /// <summary>Who lies limp has only limbs that can be touched.</summary>
    static readonly WhoIsItemDefinition[] people = [.. WhoIs.Masks.AllHumans, WhoIs.Entities.RagdollableEnemy];

    static readonly Collider[] colliders = new Collider[64];

    /// <summary>Nobody hacks at a dead body while somebody else strikes him.</summary>
    public static Transform? Nearest(Transform holder, IMeleeWeapon weapon)
    {
        var reach = weapon.GetMaxDistance();
        (Transform? Who, float Distance) living = (null, reach), dead = living;
        var count = PhysicsQuery.OverlapSphere(holder.Position, reach, colliders, weapon.GetTargetLayerMask(), Triggers.Ignore);
        for (var i = 0; i < count; i++)
        {
            if (Candidate(colliders[i]).OrNull() is not { } candidate
                || !candidate.TryFind(out Health? health) || weapon.CanUseOnlyAgainstLiveEnemy() && health.Dead())
                continue;
            var distance = Vector3.Distance(holder.Position, candidate.Object.Whereabouts);
            ref var nearest = ref health.Dead() ? ref dead : ref living;
            if (distance <= nearest.Distance)
                nearest = (candidate, distance);
        }
        return living.Who.OrNull() ?? dead.Who;
    }

    static Transform? Candidate(Collider collider)
    {
        var person = WhoIs.Resolve(collider, people).Transform;
        if (person.Exists() && !VehicleComponents.IsAboard(person.Object))
            return person;
        var vehicle = WhoIs.Resolve(collider, WhoIs.Masks.AllVehicles);
        return !vehicle.IsEmpty && vehicle.Transform!.Find<VehicleComponents>().OrNull() is { } hub && hub.Driver.Exists()
            && (vehicle.Compare(WhoIs.Masks.AllStreetVehicles) || vehicle.Transform!.Find<MotorbikeControl>().Exists())
            ? vehicle.Transform : null;
    }
}
