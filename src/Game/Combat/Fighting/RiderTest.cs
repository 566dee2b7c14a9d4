namespace App.Fighting;

/// <summary>Knocks people off what they ride in the open: on a saddle nobody reels from a blow.</summary>
static class RiderTest
{
    /// <summary>Metres above the feet and ahead of the fighter, and around that point.</summary>
    const float Height = 1, Ahead = 0.8f, Radius = 0.6f;

    /// <summary>Metres a second.</summary>
    const float FallSpeed = 4;

    static readonly Collider[] around = new Collider[32];

    /// <summary>Null when nobody rides before his fists.</summary>
    public static Health? KnockOff(Transform fighter)
    {
        var fists = fighter.Position + Vector3.UnitY * Height + fighter.Forward * Ahead;
        var count = PhysicsQuery.OverlapSphere(fists, Radius, around, 1 << Layers.Impact, Triggers.Ignore);
        for (var i = 0; i < count; i++)
        {
            var ride = WhoIs.Resolve(around[i], WhoIs.Masks.AllVehicles).GameObject;
            if (!ride.Exists() || !ride.TryFind(out VehicleComponents? vehicle) || !vehicle.IsOpen
                || vehicle.KickOffCurrentDriver(relocateCharacter: false, relocateForward: false).OrNull() is not { } rider)
                continue;
            rider.Find<RagdollHelper>().OrNull()?.SetRagdollVelocity(fighter.Forward * FallSpeed);
            return rider.Find<Health>();
        }
        return null;
    }
}
