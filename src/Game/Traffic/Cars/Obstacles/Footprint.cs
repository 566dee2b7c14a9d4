namespace App.Traffic;

/// <summary>The ground that a car takes up. In its driver's mind it may stand anywhere.</summary>
sealed class Footprint(RoadSeeker seeker)
{
    /// <summary>Metres above the road: a wheel there touches a kerb, and the body whatever is higher.</summary>
    const float KerbHeight = 0.12f, Clearance = 0.25f, Height = 1.2f;

    /// <summary>Of the car's length within which its wheels stand.</summary>
    const float Base = 0.8f;

    /// <summary>Metres: half the height of the slab that feels for kerbs.</summary>
    const float Thin = 0.02f;

    const int Obstacles = Layers.Seen & ~(1 << Layers.Ground | 1 << Layers.Road | 1 << Layers.Water);

    static readonly Collider[] touched = new Collider[24];

    public Chassis Chassis { get; } = new(seeker);

    /// <summary>What was touched last; null for a kerb.</summary>
    public Collider? Blocker { get; private set; }

    /// <param name="rear">Of its rear axle, on the road.</param>
    /// <param name="distance">Metres that are left free on either side.</param>
    /// <param name="spared">Says what doesn't count.</param>
    public bool IsFree(Vector3 rear, Vector3 heading, float distance, Func<Collider, bool>? spared = null)
    {
        var half = new Vector3(seeker.width / 2 + distance, (Height - Clearance) / 2, seeker.length / 2 + distance / 2);
        var count = PhysicsQuery.OverlapBox(Middle(rear, heading, (Clearance + Height) / 2), half, Maths.LookRotation(heading), touched,
            Obstacles, Triggers.Ignore);
        for (var i = 0; i < count; i++)
            if (!touched[i].Object.IsBelow(seeker.ComponentsRoot.Object) && !IsLoosePart(touched[i])
                && spared?.Invoke(touched[i]) != true)
            {
                Blocker = touched[i];
                return false;
            }
        return true;
    }

    /// <param name="track">The share of the car's width within which its wheels stand.</param>
    public bool TouchesKerb(Vector3 rear, Vector3 heading, float track)
    {
        if (PhysicsQuery.OverlapBox(Middle(rear, heading, KerbHeight), new(seeker.width / 2 * track, Thin, seeker.length / 2 * Base),
                Maths.LookRotation(heading), touched, 1 << Layers.Ground, Triggers.Ignore) == 0)
            return false;
        Blocker = null;
        return true;
    }

    /// <summary>A lost bumper is driven over; a whole wreck isn't.</summary>
    static bool IsLoosePart(Collider thing) => thing.Object.Tag == Tags.FallenVehiclePart && !thing.TryFindAbove(out WreckDestroyer? _);

    Vector3 Middle(Vector3 rear, Vector3 heading, float height) => rear + heading * (Chassis.Wheelbase / 2) + Vector3.UnitY * height;
}
