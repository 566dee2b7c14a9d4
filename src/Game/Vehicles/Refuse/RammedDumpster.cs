namespace App.Vehicles;

/// <summary>
/// A dumpster that its truck runs into at speed rolls along before that, and slows it down. Then it stands again, and the fork can take it.
/// </summary>
sealed class RammedDumpster(ContainerParameters dumpster)
{
    /// <summary>Metres a second up to which the truck just stops at it, and by how much it gets slower in a second behind it.</summary>
    const float Slow = 3, Braking = 16;

    /// <summary>Metres that have to be free before it.</summary>
    const float Ahead = 0.5f;

    static readonly int obstacles = Layers.Mask(Layers.Default, Layers.Climbable, Layers.Impact);
    static readonly Collider[] near = new Collider[16];

    Body? truck;
    bool rolls;

    /// <summary>Call it when its truck touches it.</summary>
    internal void Feel(in Collision hit)
    {
        var velocity = Maths.Flat(hit.RelativeVelocity);
        if (rolls || velocity.Length() < Slow || !IsWayFree(hit.OtherBody!, velocity))
            return;
        (truck, rolls) = (hit.OtherBody, true);
        BreakableItem.GiveWay(hit, GarbageSettings.LiftingDumpsterMass);
        dumpster.DeactivateCollider();
    }

    /// <summary>In each physics step.</summary>
    internal void Step()
    {
        if (!rolls)
            return;
        var velocity = Maths.Flat(truck.OrNull()?.Velocity ?? default);
        rolls = velocity.Length() > Slow && !dumpster.PhysicActivated && IsWayFree(truck!, velocity);
        if (!rolls)
        {
            dumpster.ActivateCollider();
            return;
        }
        truck!.Velocity -= Maths.SafeNormalize(velocity) * (Braking * Time.PhysicsStep);
        dumpster.Transform.Position += velocity * Time.PhysicsStep;
        dumpster.RollInto(truck.Transform);
    }

    bool IsWayFree(Body truck, Vector3 velocity)
    {
        var (room, place) = (dumpster.MainCollider, dumpster.Transform);
        var count = PhysicsQuery.OverlapBox(place.TransformPoint(room.center) + Maths.SafeNormalize(velocity) * Ahead, room.size / 2,
            place.Rotation, near, obstacles, Triggers.Ignore);
        for (var i = 0; i < count; i++)
            if (near[i] != room && near[i].Body != truck)
                return false;
        return true;
    }
}
